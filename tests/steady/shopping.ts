/** The habits that spend: all goes for stars, which are what a player lacks most. */

import { essenceFor } from '../../content/tables/city/sacrifice';
import { debris } from '../../content/tables/goods/debris';
import { Item } from '../../content/tables/goods/itemIds';
import { lineIdOf } from '../../content/tables/hero/heroLines';
import { strategyBooks } from '../../content/tables/hero/strategies';
import { ANY_CAMP } from '../../content/tables/shopGoods/kinds';
import { type ItemValue, item, times } from '../../content/tables/values';
import type { RequestClass } from '../../protocol/codec';
import { ActType } from '../../protocol/enums/activity';
import { FuncModule } from '../../protocol/enums/funcModule';
import { CampType } from '../../protocol/enums/hero';
import { RewardType } from '../../protocol/enums/reward';
import { ItemShopPage } from '../../protocol/enums/shop';
import * as m from '../../protocol/messages';
import { guildOf, membershipOf } from '../../server/rules/guild/guilds';
import { campOf, fieldedHeroes } from './raising';
import type { Habit, SteadyPlayer } from './SteadyPlayer';

/**
 * Turns a reward record of the protocol into the form that the purse checks take: `dataId` becomes
 * `id`, and `number` becomes `count`.
 */
const goodsOf = ({ type, dataId, number }: m.RewardRecord): ItemValue => ({
  type: type as RewardType,
  id: dataId,
  count: number,
});

/** Items, and the stock up to which they are bought. */
const STOCKS: ReadonlyMap<number, number> = new Map([
  [Item.superSummonToken, 100],
  [Item.campToken, 100],
  [Item.starStone, 1000],
  [Item.stageJade, 2000],
  [Item.sealMarrow, 20],
  [Item.sealCinnabar, 2],
  [Item.arenaTicket, 6],
  [Item.treasureCompass, 1],
  [Item.vaultKey, 2],
  ...strategyBooks.map(({ id }) => [id, 3] as const),
]);

/** The wares that are worth their price, the best first. Diamonds go only for bargains and for the day's tickets. */
function wanted(me: SteadyPlayer, wares: readonly m.ShopGoods[]): m.ShopGoods[] {
  const team = me.look(fieldedHeroes);
  // Compared by line, so another form of a fielded hero counts as its own too.
  const isOwn = (id: number) => team.some(({ dataId }) => lineIdOf(dataId) === lineIdOf(id));
  // The result is only a rank for the sort, and 0 means that the ware is not bought at all.
  function worth({ purchase, cost, rebate }: m.ShopGoods): number {
    const { type, id } = goodsOf(purchase!);
    // A rebate from 1 to 8 lets a diamond price pass; 0 and 9 do not. Arena tickets pass at any
    // rebate, but their stock limit still applies below.
    if (cost!.type === RewardType.TYPE_DIAMOND && !(rebate > 0 && rebate <= 8) && id !== Item.arenaTicket) return 0;
    // Has to come before the general item rule, which would give 0 because this item has no entry
    // in STOCKS.
    if (type === RewardType.TYPE_ITEM && id === Item.goldenCompass) return 5;
    if (type === RewardType.TYPE_HERO) return isOwn(id) ? 4 : 0;
    // With 999 star stones the ware is wanted, with 1000 it is not. The stock is judged once,
    // before buying begins, so several units of one ware may carry it past the limit.
    if (type === RewardType.TYPE_ITEM) return STOCKS.has(id) && !me.holds(item(id, STOCKS.get(id)!)) ? 2 : 0;
    if (type !== RewardType.TYPE_碎片) return 0;
    const { star, power } = debris.find(id)!;
    if (isOwn(id)) return 4;
    // Shards of a stranger are worth buying only for five-star heroes, of any camp or of one that
    // the team has.
    return star === 5 && (power === ANY_CAMP || team.some((hero) => campOf(hero) === power)) ? 3 : 0;
  }
  // Wares of equal worth keep their order on the shelf, since the sort is stable.
  return wares
    .filter(({ sellout }) => !sellout)
    .map((ware) => ({ ware, worth: worth(ware) }))
    .filter((one) => one.worth > 0)
    .sort((a, b) => b.worth - a.worth)
    .map(({ ware }) => ware);
}

type Reply = { result: m.ResultInfo | null };
/**
 * The shape that the list requests in COUNTERS share, so that one loop can serve every counter.
 */
type List = RequestClass<object, Reply & { goods: m.ShopGoods[] }>;
type Buy = RequestClass<{ id: number; num: number }, Reply>;

const { TYPE_商铺: SHOPS, TYPE_主公府: MANSION } = FuncModule;
const at = (module: FuncModule) => (me: SteadyPlayer) => me.mayEnter(module);
const inGuild = (me: SteadyPlayer) => me.look(membershipOf).code !== '';

/** A shop is visited once its currency can be earned. */
const COUNTERS: readonly [name: string, isOpen: (me: SteadyPlayer) => boolean, list: List, buy: Buy][] = [
  ['hero', at(SHOPS), m.HeroShopRequest, m.HeroShopBuyRequest],
  ['star', at(SHOPS), m.ChipShopRequest, m.ChipShopBuyRequest],
  ['book', at(SHOPS), m.StrategyShopRequest, m.StrategyShopBuyRequest],
  ['gauntlet', at(FuncModule.TYPE_过关斩将), m.CreditConquestShopRequest, m.CreditConquestShopBuyRequest],
  ['arena', at(FuncModule.TYPE_竞技场), m.CreditArenaShopRequest, m.CreditArenaShopBuyRequest],
  ['hunt', at(FuncModule.TYPE_寻宝), m.CreditRobShopRequest, m.CreditRobShopBuyRequest],
  ['guild', inGuild, m.CreditUnionShopRequest, m.CreditUnionShopBuyRequest],
  ['guild battle', inGuild, m.UnionWarShopRequest, m.UnionWarShopBuyRequest],
  ['samsara', at(MANSION), m.SamsaraShopRequest, m.SamsaraShopBuyRequest],
  ['mansion', at(MANSION), m.HeroConvertRequest, m.HeroConvertBuyRequest],
  ['exchange', (me) => me.takesPart(ActType.TYPE_限时兑换), m.ActExchangeShopRequest, m.ActExchangeShopBuyRequest],
  ['world boss', at(FuncModule.TYPE_七擒孟获), m.WorldBossShopRequest, m.WorldBossShopBuyRequest],
  ['ladder', at(FuncModule.TYPE_天梯争霸), m.StairwayShopRequest, m.StairwayShopBuyRequest],
  ['siege', at(FuncModule.TYPE_守卫洛阳), m.GuardShopRequest, m.GuardShopBuyRequest],
];

/** The most units of one ware in a day. */
const UNITS = 5;

export async function buyFrom(me: SteadyPlayer, name: string, wares: readonly m.ShopGoods[], buy: Buy): Promise<void> {
  // Without a guild the level is 0.
  const guildLevel = me.look((player) => guildOf(player.turn, player.code)?.level ?? 0);
  // Only the guild battle shop uses `param` as a required guild level: at level 3 a ware with 3 is
  // allowed and one with 4 is not. In other shops `param` is ignored.
  const allowed = wares.filter(({ param }) => buy !== m.UnionWarShopBuyRequest || param <= guildLevel);
  // Units are bought one by one, with the purse checked before each. An empty purse or a refusal
  // ends only this ware, and the next may still be cheap enough or cost another currency.
  for (const { id, cost } of wanted(me, allowed))
    for (let units = 0; units < UNITS && me.canPay(goodsOf(cost!)) && (await me.ask(buy, { id, num: 1 })); units++) {
      me.note(`${name} shop`);
      // The last of a rolled shelf brings a new one.
      if (buy === m.HeroShopBuyRequest) return;
    }
}

export const shop: Habit = async (me) => {
  if (!me.mayEnter(SHOPS) || !me.isFirstToday('shops')) return;
  // Not among the COUNTERS, because this list request needs a page and theirs take no fields.
  await buyFrom(
    me,
    'item',
    (await me.ask(m.ItemShopRequest, { type: ItemShopPage.PAGE1 }))!.goods,
    m.ItemShopBuyRequest,
  );
  // Essence that finds nothing on the shelf pays for another.
  if (me.holds(...times([essenceFor(5)], 7))) await me.ask(m.HeroShopUpdateRequest);
  // Comes before the counters, so that the book counter lists the renewed shelf.
  await me.ask(m.StrategyShopUpdateRequest);
  // The check has to come first: a list request that brought no reply would break on `.goods`.
  // Each list is fetched just before buying from it.
  for (const [name, isOpen, list, buy] of COUNTERS)
    if (isOpen(me)) await buyFrom(me, name, (await me.ask(list))!.goods, buy);
};

/** One free shelf in each visit. */
export const visitMarket: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_市集)) return;
  const { goods } = (await me.ask(m.MerchantUpdateRequest))!;
  // `index` is the place on the full shelf, not in the sorted choice: if the best ware stands
  // third, 2 is sent. `wanted` hands back the same objects, which is what lets `indexOf` find
  // them.
  for (const ware of wanted(me, goods))
    if (await me.ask(m.MerchantBuyRequest, { id: ware.id, index: goods.indexOf(ware) })) me.note('market');
};

/** At the card of the camp that most of the line-up belong to. */
export const recruit: Habit = async (me) => {
  if (!me.mayEnter(MANSION)) return;
  const camps = me.look(fieldedHeroes).map(campOf);
  const count = (camp: number) => camps.filter((one) => one === camp).length;
  // Equal counts keep the order written here. With 2, 3 and 1 heroes the second camp is chosen;
  // heroes of other camps have no say.
  const [camp] = [CampType.TYPE_REN, CampType.TYPE_YAO, CampType.TYPE_XIAN].sort((a, b) => count(b) - count(a));
  // The card's type is one above the camp's number. Drawing goes on until a request is refused.
  while (await me.ask(m.OfficeSummonRequest, { type: camp! + 1 })) me.note('mansion');
};

/** The free draw, and the tokens. */
export const drawTreasures: Habit = async (me) => {
  if (!me.mayEnter(FuncModule.TYPE_神器宝库) || !me.isFirstToday('treasury')) return;
  // The first draw is asked for without looking for a token, as it may be free. Only the further
  // ones need a token in the bag.
  do if (await me.ask(m.NiuBeeTreasureDrawRequest, { times: 1 })) me.note('treasury');
  while (me.canPay(item(Item.artifactToken, 1)));
};
