/*
 * Opens the skill popup on the ninth of the rich account's artifact entries.
 */
import { NiuBeeRequest } from '../../../../../../../protocol/messages';
import { tour } from '../../../../../../ui/view/tour';
import { entriesOf } from '../../shenqiTables';

export default tour({
  account: 'rich',
  args: async (hand) => [[entriesOf((await hand.ask(NiuBeeRequest)).niubees)[8]]],
});
