/*
 * Opens the map first, since the shop takes the shown map layer as its argument.
 */
import { tour } from '../../../../../ui/view/tour';
import { openMap, shownMap } from '../tourPopups';

export default tour({ account: 'rich', prepare: (hand) => openMap(hand), args: () => [shownMap()] });
