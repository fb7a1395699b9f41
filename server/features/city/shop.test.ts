/*
 * Checks the shops through real requests against one test server: prices, purchase limits,
 * refreshes, closed shops and the merchant. The server and its clock are shared by all tests,
 * while each test joins players under fresh names, so holdings do not leak from one to the next.
 * Tests move the clock with server.pass and compare the player's holdings before and after a
 * refusal.
 */
import { afterEach, expect, test } from 'vitest';
import { stages } from '../../../content/tables/campaign/campaign';
import { firstWinReward } from '../../../content/tables/campaign/stageFights';
import { Item } from '../../../content/tables/goods/itemIds';
import { itemStock } from '../../../content/tables/shopGoods/city';
import { conquestStock } from '../../../content/tables/shopGoods/credit';
import { exchangeStock } from '../../../content/tables/shopGoods/mansion';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { LimitType } from '../../../protocol/enums/shop';
import {
  CreditConquestShopBuyRequest,
  CreditConquestShopRequest,
  CreditPrimeShopRequest,
  HeroConvertBuyRequest,
  HeroShopBuyRequest,
  HeroShopRequest,
  ItemShopBuyRequest,
  ItemShopRequest,
  MerchantBuyRequest,
  MerchantRequest,
  MerchantUpdateRequest,
  type ResultInfo,
  SamsaraShopRequest,
  StrategyShopRequest,
  StrategyShopUpdateRequest,
} from '../../../protocol/messages';
import { Deed, doneToday } from '../../game/deeds';
import { daily, HOUR, monthly, weekly } from '../../game/time/periods';
import { owned } from '../../rules/goods/goods';
import { heroRoom } from '../../rules/hero/heroes';
import { codeOf, TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();
const { TYPE_DIAMOND, TYPE_GOLD, TYPE_ITEM } = RewardType;

let me: TestPlayer;
let joined = 0;
/**
 * The running number keeps names unique on the shared server; the part before the dot names the
 * kind of prepared account.
 */
const join = async (kind: string) => (me = await TestPlayer.join(server, `${kind}.${joined++}`));
/**
 * A string snapshot, so that two states compare by value even though the live objects are changed
 * in place. Heroes enter it by number alone.
 */
const holdings = () => me.onServer(({ purse, bag, roster }) => JSON.stringify([purse, bag, roster.heroes.length]));
afterEach(() => me.leave());

const TOKENS = itemStock.wares.find(({ purchase }) => purchase.id === Item.summonToken)!;
/**
 * A limit of 0 means no limit, which lets the cases below reach the checks on number and cost.
 */
const UNLIMITED = itemStock.wares.find(({ limit }) => limit === 0)!;
const FOR_VIP_4 = itemStock.wares.find(({ param }) => param === 4)!;

test('several units cost and give as much, and count as one deed', async () => {
  await join('middle');
  const state = () =>
    me.onServer((player) => [player.purse[TYPE_DIAMOND]!, owned(player, TYPE_ITEM, Item.summonToken)] as const);
  const [diamonds, tokens] = state();
  const { purchase, goods } = await me.ask(ItemShopBuyRequest, { id: TOKENS.id, num: 3 });
  // Three units cost three times the price of one and add three tokens; the deed counter below
  // still says 1, because it counts purchases and not units.
  expect(state()).toEqual([diamonds - 3 * TOKENS.cost.count, tokens + 3]);
  expect([purchase, goods]).toMatchObject([[{ dataId: Item.summonToken, number: 3 }], { sell: 3, sellout: false }]);
  expect(me.onServer((player) => doneToday(player, Deed.buyInShop))).toBe(1);
});

// The cases fix the edges of the number: 0, -1 and 1000 are invalid in themselves, while 999
// passes as a number and fails on cost.
test.each([
  ['no unit', UNLIMITED.id, 0, Result.ParamError],
  ['fewer than none', UNLIMITED.id, -1, Result.ParamError],
  ['a thousand', UNLIMITED.id, 1000, Result.ParamError],
  ['the goods of another shop', conquestStock.wares[0]!.id, 1, Result.ParamError],
  ['more than the limit', TOKENS.id, TOKENS.limit + 1, Result.ShopSellLimitOut],
  ['above the VIP level', FOR_VIP_4.id, 1, Result.NoViplv],
  ['more than the purse pays for', UNLIMITED.id, 999, Result.CostFail],
])('%s is refused and changes nothing', async (_, id, num, result) => {
  await join('middle');
  const before = holdings();
  expect([await codeOf(me.ask(ItemShopBuyRequest, { id, num })), holdings()]).toEqual([result, before]);
});

test('heroes for whom there is no room cost nothing', async () => {
  await join('middle');
  // Asks for exactly one hero more than fits, the smallest number that must be refused.
  const [before, num] = [holdings(), me.onServer(heroRoom) + 1];
  const result = await codeOf(me.ask(HeroConvertBuyRequest, { id: exchangeStock.wares[0]!.id, num }));
  expect([result, holdings()]).toEqual([Result.HeroCountUpper, before]);
});

test('shops are closed before their function, and kinds without a row have no goods', async () => {
  await join('new');
  for (const request of [HeroShopRequest, MerchantRequest, SamsaraShopRequest] as const)
    expect(await codeOf(me.ask<object, { result: ResultInfo }>(request))).toBe(Result.FunctionNotOpen);
  // The next join replaces me, and afterEach lets just the last player leave, so the first one has
  // to leave here.
  me.leave();
  await join('middle');
  for (const reply of [await me.ask(CreditPrimeShopRequest), await me.ask(ItemShopRequest, { type: 2 })])
    expect(reply).toMatchObject({ result: { number: 0 }, goods: [] });
});

test.each([
  [LimitType.DAILY, daily],
  [LimitType.WEEKLY, weekly],
  [LimitType.MONTHLY, monthly],
])('a limit of type %i holds to the end of its period', async (type, cycle) => {
  server.pass(cycle);
  await join('middle');
  const { id, limit } = conquestStock.wares.find(({ limitype }) => limitype === type)!;
  const buy = (num: number) => me.ask(CreditConquestShopBuyRequest, { id, num });
  expect((await buy(limit)).goods).toMatchObject({ sell: limit, sellout: true });
  // Moves to one hour before the period ends, where the ware must still be sold out. The further
  // hour below reaches the end exactly, and the count is back at 0.
  server.pass(me.onServer(({ turn }) => turn.period(cycle).end - turn.now) - HOUR);
  expect(await codeOf(buy(1))).toBe(Result.ShopSellOut);
  server.pass(HOUR);
  const { goods } = await me.ask(CreditConquestShopRequest);
  expect(goods.find((one) => one.id === id)).toMatchObject({ sell: 0, sellout: false });
});

test('refreshes are free, then paid, then over for the day; the free ones come back one by one', async () => {
  server.pass(daily);
  await join('rich');
  const dew = () => me.onServer((player) => owned(player, TYPE_ITEM, Item.dew));
  // A known stock of dew makes the amount after each refresh exact.
  me.onServer(({ bag }) => Object.assign(bag[TYPE_ITEM]!, { [Item.dew]: 10_000 }));
  const refresh = () => me.ask(StrategyShopUpdateRequest);
  // Three free refreshes count down to 0 and leave the dew untouched.
  for (const resetFree of [2, 1, 0]) expect([(await refresh()).resetFree, dew()]).toEqual([resetFree, 10_000]);
  // Seventeen more cost 200 dew each, so the last leaves 10,000 - 3,400 = 6,600 and brings
  // resetTimes to 20. The next one is refused.
  for (let paid = 1; paid <= 17; paid++)
    expect([(await refresh()).resetTimes, dew()]).toEqual([3 + paid, 10_000 - 200 * paid]);
  expect(await codeOf(refresh())).toBe(Result.ShopRefreshTimesAchieveUpperLimit);

  const { goods } = await me.ask(StrategyShopRequest);
  server.pass(7 * HOUR);
  const later = await me.ask(StrategyShopRequest);
  // One free refresh returns every five hours: after seven hours one is back, and the second, due
  // at ten, is three hours away.
  expect([later.resetFree, Math.round(later.resetFreeTime / HOUR)]).toEqual([1, 3]);
  server.pass(weekly);
  server.pass(daily);
  // A long wait restores the free refreshes and clears the day's count, but the goods stay as they
  // were: time alone does not restock this shop.
  expect(await me.ask(StrategyShopRequest)).toMatchObject({ goods, resetFree: 3, resetFreeTime: 0, resetTimes: 0 });
});

test('the hero shop sells only what it shows, and rolls anew with its last sale', async () => {
  await join('rich');
  const { goods } = await me.ask(HeroShopRequest);
  // Picks an id from the shop's range that is not on the shelf at present; this needs the shelf to
  // show fewer than all seven.
  const absent = [2001, 2002, 2003, 2004, 2005, 2006, 2007].find((id) => !goods.some((one) => one.id === id));
  expect(await codeOf(me.ask(HeroShopBuyRequest, { id: absent, num: 1 }))).toBe(Result.ParamError);
  // The flag must stay false until the last offer is sold, since that sale is what fills the shelf
  // again.
  for (const one of goods)
    expect((await me.ask(HeroShopBuyRequest, { id: one.id, num: 1 })).needRefresh).toBe(one === goods.at(-1));
  // Comparing with a list of equal length also checks that the new shelf holds as many offers as
  // the old one.
  expect((await me.ask(HeroShopRequest)).goods.map(({ sellout }) => sellout)).toEqual(goods.map(() => false));
});

test('the merchant has six to eight offers, the first for the gold of one victory, and sells each once', async () => {
  await join('rich');
  // The gold from the first win of the first stage is the most that the first offer may cost.
  const purse = firstWinReward(stages.rows[0]!).find(({ type }) => type === TYPE_GOLD)!.count;
  const counts = new Set<number>();
  // The number of offers is random, so thirty rolls are made to see each of the sizes 6, 7 and 8
  // at least once.
  for (let rolls = 0; rolls < 30; rolls++) {
    const { goods } = await me.ask(MerchantUpdateRequest);
    counts.add(goods.length);
    expect(new Set(goods.map(({ id }) => id)).size).toBe(goods.length);
    expect(goods[0]!.cost!.type === TYPE_GOLD && goods[0]!.cost!.number <= purse).toBe(true);
  }
  expect([...counts].sort()).toEqual([6, 7, 8]);
  const { id } = (await me.ask(MerchantRequest)).goods[2]!;
  const results = [];
  // The id belongs to offer 2. Index 1 holds another ware and 99 holds none, so both are refused;
  // index 2 succeeds once and is then sold out.
  for (const index of [1, 99, 2, 2]) results.push(await codeOf(me.ask(MerchantBuyRequest, { id, index })));
  expect(results).toEqual([Result.ParamError, Result.ParamError, 0, Result.ShopSellOut]);
});

test('the merchant calls while a refresh is free', async () => {
  await join('middle');
  const isLit = () => me.isLit(RedPointId.商店_市集_免费刷新);
  // This account starts with six free refreshes. The light must burn before each is used, go out
  // after the sixth, and return once four hours have given one back.
  for (let free = 6; free > 0; free--) {
    expect(isLit()).toBe(true);
    await me.ask(MerchantUpdateRequest);
  }
  expect(isLit()).toBe(false);
  server.pass(4 * HOUR);
  expect(isLit()).toBe(true);
});
