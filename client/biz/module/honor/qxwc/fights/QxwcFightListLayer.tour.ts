/*
 * Shows the choice of heroes to a rich account, as it opens and after the automatic choice.
 */
import { tour } from '../../../../../ui/view/tour';
import { askRaid } from '../tourRaid';

export default tour({
  account: 'rich',
  args: async (hand) => [await askRaid(hand)],
  states: { chosen: { act: (_view, hand) => hand.tap('QxwcFightListLayer btn_auto') } },
});
