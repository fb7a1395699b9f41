/*
 * Enters the guild hall first, since the shop reads the guild's level there.
 */
import { tour } from '../../../../../ui/view/tour';
import { enterHall } from '../tourBattle';

export default tour({ account: 'all', prepare: enterHall });
