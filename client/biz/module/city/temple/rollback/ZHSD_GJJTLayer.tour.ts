/*
 * Shows the page with a hero chosen, and again after the rollback.
 */
import { ZhsdTab } from '../../../../../core/enums/tabs';
import { tour } from '../../../../../ui/view/tour';
import { openTemple, pickHeroes } from '../room/tourTemple';

export default tour({
  account: 'rich',
  open: openTemple(ZhsdTab.GJJT),
  states: {
    chosen: { account: 'all', act: (_view, hand) => pickHeroes(hand, 'ZHSD_GJJTLayer img_add', [0]) },
    done: {
      async act(_view, hand) {
        await pickHeroes(hand, 'ZHSD_GJJTLayer img_add', [0]);
        // Works only after the pick, since the button gives a tip while the pedestal is empty.
        await hand.tap('ZHSD_GJJTLayer btn_back');
      },
    },
  },
});
