/*
 * Reaches the gift page through the treasury's third tab, and waits for the reply that reveals it.
 */
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { tour } from '../../../../../../ui/view/tour';
import type { ShenQiGift2Layer } from './ShenQiGift2Layer';

export default tour<ShenQiGift2Layer>({
  account: 'rich',
  open: (hand) => {
    ServiceHub.ui.showView('ShenQiTreasureLayer');
    // Counts the tabs on show, so both tabs before it must be open.
    return hand.tap('ShenQiTreasureLayer list_tab[2]');
  },
  ready: ({ img_page }) => img_page.visible,
});
