/*
 * Shows the one-key pop-up for the rich account's third artifact entry, with strengthening first
 * and with infusion at its largest count as another state.
 */
import { NiuBeeRequest } from '../../../../../../../protocol/messages';
import { tour } from '../../../../../../ui/view/tour';
import { entriesOf } from '../../shenqiTables';

export default tour({
  account: 'rich',
  args: async (hand) => [[0, entriesOf((await hand.ask(NiuBeeRequest)).niubees)[2]]],
  states: {
    infusion: {
      args: async (hand) => [[2, entriesOf((await hand.ask(NiuBeeRequest)).niubees)[2]]],
      act: (_, hand) => hand.tap('ShenQiUpLayer btn_max'),
    },
  },
});
