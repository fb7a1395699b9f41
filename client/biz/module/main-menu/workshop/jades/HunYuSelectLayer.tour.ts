/*
 * Opens the picker with a rich account's own jades, two of them already chosen, and once more with
 * nothing to choose.
 */
import { SoulsRequest } from '../../../../../../protocol/messages';
import { HunYuSelectMode } from '../../../../../core/enums/popups';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'rich',
  args: async (hand) => {
    const jades = (await hand.ask(SoulsRequest)).souls.toSorted((a, b) => a.dataId - b.dataId);
    // The outer array is the argument list; the inner one is the single tuple the constructor
    // unpacks.
    return [[HunYuSelectMode.COMPOUND, jades, [jades[0], jades[2], undefined]]];
  },
  states: { none: { args: [[HunYuSelectMode.COMPOUND, [], []]] } },
});
