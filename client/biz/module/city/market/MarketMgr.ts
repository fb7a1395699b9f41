import { MerchantBuyRequest, MerchantUpdateRequest } from '../../../../../protocol/messages';
import type { CfgKey } from '../../../../core/cfg/CfgTable';
import { bareOperation, operation } from '../../../../net/operation';
import { ShopMgr } from '../shop/ShopMgr';

/** The requests of the travelling merchant, and the table that has his row. */
export const MarketMgr = {
  getTable: (key: 'SHOP' = 'SHOP') => ShopMgr.getTable(key),
  getCfg: (value: CfgKey, key: 'SHOP' = 'SHOP', field?: string) => ShopMgr.getCfg(value, key, field),

  getMerchantUpdateRequest: bareOperation(MerchantUpdateRequest),
  getMerchantBuy: operation(MerchantBuyRequest),
};
