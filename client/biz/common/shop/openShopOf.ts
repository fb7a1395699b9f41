import { FuncModule } from '../../../../protocol/enums/funcModule';
import type { ShopType } from '../../../../protocol/enums/shop';
import { checkFunctionIsOpen } from '../../../core/general/functions';
import { getShopInfo } from '../../../core/general/lookUps';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UIName } from '../../../ui/tables/UIName';

/** Opens the shop view on the page of this shop, above what is open, or tells from when it is open. */
export function openShopOf(kind: ShopType): void {
  if (!checkFunctionIsOpen(FuncModule.TYPE_商铺, true)) return;
  const { type, index, index2 } = getShopInfo(kind);
  ServiceHub.ui.openAsGuest(UIName.UI_Name_Shop, [type, index, index2]);
}
