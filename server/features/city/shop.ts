/*
 * Binds the shop requests to Shop objects, one for each kind of shop, which hold the rules of
 * stock, limits and refreshing. Most kinds need no more than answerShop with a stock and the
 * function that opens them. The item shop and the hero shop are wired by hand, the first for its
 * VIP check and pages, the second because its last sale restocks it. The Shop objects serve all
 * players, so each call is given the player it acts for.
 */
import { itemShop } from '../../../content/tables/shopGoods/city';
import { exchangeStock, samsaraStock } from '../../../content/tables/shopGoods/mansion';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { Result } from '../../../protocol/enums/result';
import { ItemShopPage, ShopType } from '../../../protocol/enums/shop';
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
  HeroConvertBuyRequest,
  HeroConvertRequest,
  HeroShopBuyRequest,
  HeroShopRequest,
  HeroShopUpdateRequest,
  ItemShopBuyRequest,
  ItemShopRequest,
  SamsaraShopBuyRequest,
  SamsaraShopRequest,
  StrategyShopBuyRequest,
  StrategyShopRequest,
  StrategyShopUpdateRequest,
  WorldBossShopBuyRequest,
  WorldBossShopRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { refuse } from '../../game/refusal';
import { answerShop, ofKind, Shop } from '../../rules/city/shop';
import { vipLevel } from '../../rules/player/levels';

const opens = FuncModule.TYPE_商铺;
/**
 * Adds the common gate to a kind's own settings. The gate is spread last, so it wins over an opens
 * that ofKind might bring.
 */
const page = (kind: ShopType) => ({ ...ofKind(kind), opens });
/** Of the kinds that have no row in the shop table. */
const unstocked = { stock: { number: 0, wares: [] }, opens };

const items = new Shop({
  ...page(ShopType.ITEM),
  // Wares hold no vip that is read here, so the level comes from the shop table by id. Each ware
  // of this shop must therefore have a row there.
  check({ purse }, { id }) {
    if (vipLevel(purse) < itemShop.find(id)!.vip) refuse(Result.NoViplv);
  },
});
/**
 * The second page exists and lists nothing, whereas a type missing from this map is a bad
 * parameter.
 */
const itemPages = new Map<number, Shop>([
  [ItemShopPage.PAGE1, items],
  [ItemShopPage.PAGE2, new Shop(unstocked)],
]);
answer(ItemShopRequest, ({ req: { type }, player }) => (itemPages.get(type) ?? refuse(Result.ParamError)).list(player));
// A purchase names no page, so it goes to the one page that has goods.
answer(ItemShopBuyRequest, ({ req: { id, num }, player }) => items.buy(player, id, num));

const heroes = new Shop(page(ShopType.HERO));
answer(HeroShopRequest, ({ player }) => heroes.list(player));
answer(HeroShopUpdateRequest, ({ player }) => heroes.refresh(player));
answer(HeroShopBuyRequest, ({ req: { id, num }, player }) => {
  const bought = heroes.buy(player, id, num);
  // Asked after the purchase, so that the sale just made counts. With two offers left, the first
  // sale gives false and the second gives true and fills the shelf anew. The reply still describes
  // the ware bought, as bought was taken before the restock.
  const needRefresh = heroes.isSoldOut(player);
  if (needRefresh) heroes.restock(player);
  return { ...bought, needRefresh };
});

answerShop(page(ShopType.CREDIT_CONQUEST), CreditConquestShopRequest, CreditConquestShopBuyRequest);
answerShop(page(ShopType.CREDIT_ARENA), CreditArenaShopRequest, CreditArenaShopBuyRequest);
answerShop(page(ShopType.CREDIT_UNION), CreditUnionShopRequest, CreditUnionShopBuyRequest);
// The fourth request, where given, is the one that refreshes the shop; kinds without it offer no
// refresh request.
answerShop(page(ShopType.CREDIT_ROB), CreditRobShopRequest, CreditRobShopBuyRequest, CreditRobShopUpdateRequest);
answerShop(unstocked, CreditPrimeShopRequest, CreditPrimeShopBuyRequest);
answerShop(page(ShopType.CHIP), ChipShopRequest, ChipShopBuyRequest);
answerShop(page(ShopType.STRATEGY), StrategyShopRequest, StrategyShopBuyRequest, StrategyShopUpdateRequest);
answerShop(page(ShopType.WORLD_BOSS), WorldBossShopRequest, WorldBossShopBuyRequest);
answerShop(page(ShopType.GUARD), GuardShopRequest, GuardShopBuyRequest);

// These two take their stock directly instead of by kind, and open with another function than the
// shops above.
answerShop({ stock: samsaraStock, opens: FuncModule.TYPE_主公府 }, SamsaraShopRequest, SamsaraShopBuyRequest);
answerShop({ stock: exchangeStock, opens: FuncModule.TYPE_主公府 }, HeroConvertRequest, HeroConvertBuyRequest);
