/*
 * Opens the ranking after a fight, to show an account with a place.
 */
import { tour } from '../../../../ui/view/tour';
import { fightInTheAfternoon } from './tourWorldBoss';

export default tour({
  account: 'rich',
  states: { placed: { prepare: fightInTheAfternoon } },
});
