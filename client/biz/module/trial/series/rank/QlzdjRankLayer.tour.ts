/*
 * Shows the second tab of the ranking and scrolls its reward bands by a drag.
 */
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'middle',
  states: {
    bands: {
      async act(_view, hand) {
        await hand.tap('QlzdjRankLayer tab_kind[1]');
        await hand.drag('QlzdjRankLayer list_band[4]', 'QlzdjRankLayer list_band[2]');
      },
    },
  },
});
