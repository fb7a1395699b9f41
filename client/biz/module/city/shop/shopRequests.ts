/*
 * Ties each kind of shop to the messages that list its goods, buy from it and, for three of them,
 * refresh it. The shop view can thus treat all kinds alike and look up what to send. The table is
 * partial, so a lookup can give undefined and must be checked.
 */
import { ItemShopPage, ShopType } from '../../../../../protocol/enums/shop';
import {
  ChipShopBuyRequest,
  ChipShopRequest,
  CreditArenaShopBuyRequest,
  CreditArenaShopRequest,
  CreditConquestShopBuyRequest,
  CreditConquestShopRequest,
  CreditPrimeShopBuyRequest,
  CreditPrimeShopRequest,
  CreditRobShopBuyRequest,
  CreditRobShopRequest,
  CreditRobShopUpdateRequest,
  CreditUnionShopBuyRequest,
  CreditUnionShopRequest,
  GuardShopBuyRequest,
  GuardShopRequest,
  HeroShopBuyRequest,
  HeroShopRequest,
  HeroShopUpdateRequest,
  ItemShopBuyRequest,
  ItemShopRequest,
  StrategyShopBuyRequest,
  StrategyShopRequest,
  StrategyShopUpdateRequest,
  WorldBossShopBuyRequest,
  WorldBossShopRequest,
} from '../../../../../protocol/messages';
import type { BuyRequest, ListRequest } from '../../../common/shop/shopReplies';

/**
 * What one shop needs for its traffic with the server. list and buy are required, as each shop
 * shown has both.
 */
export interface ShopRequests {
  list: ListRequest;
  /** Of the list's request. */
  fields?: object;
  buy: BuyRequest;
  /**
   * Absent where the shop has no refresh request; here the hero, rob and strategy shops have one.
   */
  refresh?: ListRequest;
}

/**
 * Both item pages share one list request and are told apart by its type field. They also share the
 * buy request, which is given no page here, so the goods' id has to suffice.
 */
const itemPage = (type: ItemShopPage) => ({ list: ItemShopRequest, fields: { type }, buy: ItemShopBuyRequest });

/** The requests of each kind that the shop view shows. */
export const SHOP_REQUESTS: Partial<Record<ShopType, ShopRequests>> = {
  [ShopType.ITEM]: itemPage(ItemShopPage.PAGE1),
  [ShopType.ITEM2]: itemPage(ItemShopPage.PAGE2),
  [ShopType.HERO]: { list: HeroShopRequest, buy: HeroShopBuyRequest, refresh: HeroShopUpdateRequest },
  [ShopType.CREDIT_CONQUEST]: { list: CreditConquestShopRequest, buy: CreditConquestShopBuyRequest },
  [ShopType.CREDIT_ARENA]: { list: CreditArenaShopRequest, buy: CreditArenaShopBuyRequest },
  [ShopType.CREDIT_UNION]: { list: CreditUnionShopRequest, buy: CreditUnionShopBuyRequest },
  [ShopType.CREDIT_ROB]: {
    list: CreditRobShopRequest,
    buy: CreditRobShopBuyRequest,
    refresh: CreditRobShopUpdateRequest,
  },
  [ShopType.CREDIT_PRIME]: { list: CreditPrimeShopRequest, buy: CreditPrimeShopBuyRequest },
  [ShopType.CHIP]: { list: ChipShopRequest, buy: ChipShopBuyRequest },
  [ShopType.STRATEGY]: { list: StrategyShopRequest, buy: StrategyShopBuyRequest, refresh: StrategyShopUpdateRequest },
  [ShopType.WORLD_BOSS]: { list: WorldBossShopRequest, buy: WorldBossShopBuyRequest },
  [ShopType.GUARD]: { list: GuardShopRequest, buy: GuardShopBuyRequest },
};
