/*
 * Opens the workshop, waits until the first chain entry is there, then taps the one-key fusion
 * button.
 */
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { tour } from '../../../../../ui/view/tour';

export default tour({
  account: 'rich',
  open: async (hand) => {
    ServiceHub.ui.showView('GongFangLayer');
    await hand.see('GongFangLayer list_chain[0]');
    await hand.tap('GongFangLayer btn_autoMix');
  },
});
