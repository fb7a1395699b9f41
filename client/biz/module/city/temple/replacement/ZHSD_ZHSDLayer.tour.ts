/*
 * Shows the replacement page with a hero and three copies chosen.
 */
import { ZhsdTab } from '../../../../../core/enums/tabs';
import { tour } from '../../../../../ui/view/tour';
import { openTemple, pickHeroes } from '../room/tourTemple';

export default tour({
  account: 'rich',
  open: openTemple(ZhsdTab.ZHSD),
  states: {
    chosen: {
      async act(_view, hand) {
        await hand.tap('ZHSD_ZHSDLayer btn_shu');
        await hand.tap('ZHSD_ZHSDLayer list_array[0] img_bg');
        // Needs the hero tapped before it, as the slot only gives a tip without one.
        await pickHeroes(hand, 'ZHSD_ZHSDLayer img_select', [0, 1, 2]);
      },
    },
  },
});
