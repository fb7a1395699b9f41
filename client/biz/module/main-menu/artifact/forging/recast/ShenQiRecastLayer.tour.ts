/*
 * Opens the recast popup on the rich account's third artifact record.
 */
import { NiuBeeRequest } from '../../../../../../../protocol/messages';
import { tour } from '../../../../../../ui/view/tour';

export default tour({
  account: 'rich',
  args: async (hand) => [[(await hand.ask(NiuBeeRequest)).niubees[2]]],
});
