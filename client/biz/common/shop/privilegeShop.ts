/*
 * Opens the recharge view on one tab, provided that the activity behind it is on.
 */
import { ActType } from '../../../../protocol/enums/activity';
import { RechargeTabType } from '../../../core/enums/tabs';
import { getActState } from '../../../core/general/activities';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIName } from '../../../ui/tables/UIName';

/**
 * Asked anew at each call, so a button shown earlier can still get false from openPrivilegeShop.
 */
export const sellsPrivileges = (): boolean => getActState(ActType.TYPE_特权商城);

/** Above what is open. False while that shop is closed. */
export function openPrivilegeShop(): boolean {
  if (!sellsPrivileges()) return false;
  ServiceHub.ui.openAsGuest(UIName.UI_Name_ChongZhi, [RechargeTabType.TYPE_TQSC]);
  return true;
}
