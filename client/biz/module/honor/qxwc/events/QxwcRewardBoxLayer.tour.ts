/*
 * Opens the chest pop-up on a chest event of the current raid.
 */
import { WuchaoEventType } from '../../../../../../protocol/enums/raid';
import { tour } from '../../../../../ui/view/tour';
import { findEvent } from '../tourPopups';

export default tour({ account: 'rich', args: async (hand) => [await findEvent(hand, WuchaoEventType.Chest)] });
