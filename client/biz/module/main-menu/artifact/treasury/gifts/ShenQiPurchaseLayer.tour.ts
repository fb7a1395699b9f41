/*
 * Opens the purchase page through its tab in the treasury, and waits for the reply that reveals
 * it.
 */
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { tour } from '../../../../../../ui/view/tour';
import type { ShenQiPurchaseLayer } from './ShenQiPurchaseLayer';

export default tour<ShenQiPurchaseLayer>({
  account: 'rich',
  open: (hand) => {
    ServiceHub.ui.showView('ShenQiTreasureLayer');
    return hand.tap('ShenQiTreasureLayer list_tab[1]');
  },
  ready: ({ img_page }) => img_page.visible,
});
