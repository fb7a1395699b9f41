/*
 * Opens the revive dialog on a fetched run and taps the first hero to choose it; the nobody state
 * skips the tap.
 */
import { tour } from '../../../../../ui/view/tour';
import { askRun } from '../tourRun';

export default tour({
  account: 'middle',
  args: async (hand) => [await askRun(hand)],
  act: (_view, hand) => hand.tap('RelifeLayer lst_hero[0] img_bg'),
  states: { nobody: { account: 'rich', act: () => {} } },
});
