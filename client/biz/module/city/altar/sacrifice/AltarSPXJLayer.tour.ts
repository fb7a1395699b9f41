/*
 * Opens the altar on its shard tab, as a tour with the middle account.
 */
import { AltarTab } from '../../../../../core/enums/tabs';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { tour } from '../../../../../ui/view/tour';

export default tour({ account: 'middle', open: () => ServiceHub.ui.showView('AltarLayer', [AltarTab.SPXJ]) });
