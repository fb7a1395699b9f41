import { RewardType } from '../../../protocol/enums/reward';
import { ShopType } from '../../../protocol/enums/shop';
import { Item } from '../goods/itemIds';
import { costs, goodsIn } from '../ledger';
import { keyed } from '../table';
import { diamonds, type ItemValue, item, money } from '../values';

/** One shop: a page of the shop view, or the market. */
export interface ShopRow {
  id: number;
  /** The page of the view, the group of tabs on it, and the labels of both tabs, "-1" for none. */
  pagetype: number;
  group: number;
  name: string;
  pagename: string;
  shoptype: ShopType;
  /** Refreshes: above 0 when they are counted, how many a day, the free ones and the seconds to the next. */
  refresh: number;
  renum: number;
  refreenum: number;
  refreetime: number;
  /** The price of a refresh; a shop without it has none. */
  itemValue?: ItemValue;
}

interface Refresh {
  renum: number;
  refreetime: number;
  refreenum: number;
  itemValue: ItemValue;
}
const NO_REFRESH = { refresh: -1, renum: -1, refreetime: -1, refreenum: -1 };

const row = (
  id: number,
  pagetype: number,
  shoptype: ShopType,
  name: string,
  group: number,
  pagename = '-1',
  refresh?: Refresh,
): ShopRow => ({
  id,
  pagetype,
  group,
  name,
  pagename,
  shoptype,
  ...(refresh ? { refresh: 1, ...refresh } : NO_REFRESH),
});

export const shops = keyed('shop', 'id', [
  row(101, 1, ShopType.ITEM, '道具', 1),
  row(102, 1, ShopType.HERO, '英雄', 2, '-1', {
    renum: 1000,
    refreetime: -1,
    refreenum: -1,
    itemValue: money(RewardType.TYPE_武将精魄, 5000),
  }),
  row(103, 1, ShopType.CREDIT_CONQUEST, '积分', 3, '仙境闯关'),
  row(104, 1, ShopType.CREDIT_ARENA, '积分', 3, '论道会'),
  row(105, 1, ShopType.CREDIT_UNION, '积分', 3, '宗门'),
  row(108, 1, ShopType.CHIP, '星辰', 4),
  row(109, 1, ShopType.STRATEGY, '功法', 5, '-1', {
    renum: 20,
    refreetime: 18000,
    refreenum: 3,
    itemValue: item(Item.dew, 200),
  }),
  row(110, 1, ShopType.CREDIT_ROB, '积分', 3, '寻宝', {
    renum: 1000,
    refreetime: 18000,
    refreenum: 1,
    itemValue: money(RewardType.TYPE_锦盒积分, 50),
  }),
  row(201, 2, ShopType.WORLD_BOSS, '魔王商店', 1),
  row(202, 2, ShopType.GUARD, '保卫仙界', 2),
  row(9999, 999, ShopType.MARKET, '神秘商人', 999, '-1', {
    renum: 100,
    refreetime: 14400,
    refreenum: 6,
    itemValue: diamonds(20),
  }),
]);

export const refreshCosts = costs('Refreshing a shop', () => goodsIn(shops));
