import type { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIName } from '../../../ui/tables/UIName';

/** The `open` of the tour of a page of the hub. */
export const inHub = (tab: ActHubType, type: ActType) => () =>
  ServiceHub.ui.showView(UIName.UI_Name_ActionBg, [tab, type]);
