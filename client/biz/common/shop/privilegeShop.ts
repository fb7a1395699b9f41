import { ActType } from '../../../../../../protocol/enums/activity';
import { RechargeTabType } from '../../../../../core/enums/tabs';
import { getActState } from '../../../../../core/general/activities';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';

export const sellsPrivileges = (): boolean => getActState(ActType.TYPE_特权商城);

/** False while that shop is closed. */
export function openPrivilegeShop(): boolean {
  if (!sellsPrivileges()) return false;
  const page = [RechargeTabType.TYPE_TQSC];
  ViewMgr.createUIByName(UIName.UI_Name_ChongZhi, UI_SHOW_TYPE.TYPE_POPUP_TRUE, UI_ZORDER.ZORDER_1st_UI, page);
  return true;
}
