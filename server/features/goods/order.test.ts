/*
 * Follows orders from the request through payment to delivery, against one server that all the
 * tests share. Goods made up for the tests are offered at the top, beside the real pack they copy
 * their charge from. Each test joins with a new account, so purchases and open orders of one do
 * not count in another, while the clock and the variable round carry over. The small helpers ask
 * as the client would, post to the 'pay' endpoint, or look straight into the player's state on the
 * server.
 */
import { afterEach, expect, it } from 'vitest';
import { charges } from '../../../content/tables/goods/charges';
import { gold, type ItemValue } from '../../../content/tables/values';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { GoodsOrderNotify, GoodsOrderRequest, OrderRequest, StartGameRequest } from '../../../protocol/messages';
import { Deed, doneEver } from '../../game/deeds';
import { refuse } from '../../game/refusal';
import { DAY, MINUTE } from '../../game/time/periods';
import { offer } from '../../rules/goods/offers';
import { addHero, heroRoom } from '../../rules/hero/heroes';
import { mailboxOf } from '../../rules/social/letters';
import { post, TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

const PACK = 90003;
const [GIFT, HERO_GIFT] = [1, 2];
const hero: ItemValue = { type: RewardType.TYPE_HERO, id: 2140105, count: 1 };
/**
 * The offer below reads these fields through functions, so a test can change gold, start or open
 * after an order was placed.
 */
const round = { start: 0, open: true, gold: 100 };
offer(
  { ...charges.find(PACK)!, id: GIFT, money: 3000 },
  {
    acttype: 124,
    goods: () => [gold(round.gold)],
    limit: 2,
    since: () => round.start,
    check: () => round.open || refuse(Result.ActNoOpen),
  },
);
offer({ ...charges.find(PACK)!, id: HERO_GIFT }, { acttype: 125, goods: () => [gold(5), hero] });

/**
 * Eleven goods, ids 10 to 20: one more than may be open at once.
 */
const MANY = Array.from({ length: 11 }, (_, place) => 10 + place);
for (const id of MANY) offer({ ...charges.find(PACK)!, id }, { acttype: 126, goods: () => [gold(5)] });

let buyer: TestPlayer;
let buyers = 0;
const join = async () => (buyer = await TestPlayer.join(server, `new.${buyers++}`));
afterEach(() => buyer.leave());

const owned = (type: RewardType) => buyer.onServer(({ purse }) => purse[type] ?? 0);
const ask = (goodsid: number) => buyer.ask(OrderRequest, { goodsid });
const refusal = async (goodsid: number) => (await ask(goodsid)).result.number;
/**
 * The order's details come as JSON text inside the reply, so they are parsed a second time here.
 */
const order = async (goodsid: number): Promise<string> => JSON.parse((await ask(goodsid)).orderinfo).myorderid;
/**
 * The id is of unknown type so that a test can send a malformed one.
 */
const pay = async (orderid: unknown, outcome = 'pay') =>
  (await post<{ result: number }>(server, 'pay', { orderid, outcome })).result;
const state = async (orderid: string) => (await buyer.ask(GoodsOrderRequest, { orderid })).result.number;
const awaited = async () => JSON.parse((await buyer.ask(StartGameRequest)).orderids);

it('hands out the goods once, when they are paid', async () => {
  await join();
  const orderid = await order(PACK);
  // An order still waiting for its payment answers PayNullOrderInfo, not a failure.
  expect([await state(orderid), owned(RewardType.TYPE_DIAMOND)]).toEqual([Result.PayNullOrderInfo, 0]);
  expect(await pay(orderid)).toBe(0);
  expect(await buyer.next(GoodsOrderNotify)).toMatchObject({ orderid, result: { number: 0 } });
  expect(await pay(orderid)).toBe(Result.PayOrderInfoFinish);
  // Still 120 and 60 after the second payment: the repeat added nothing.
  expect([await state(orderid), owned(RewardType.TYPE_DIAMOND), owned(RewardType.TYPE_VIP经验)]).toEqual([0, 120, 60]);
});

it('ends without goods when the payment is cancelled', async () => {
  await join();
  const orderid = await order(PACK);
  expect(await awaited()).toEqual([orderid]);
  expect(await pay(orderid, 'cancel')).toBe(0);
  expect(await buyer.next(GoodsOrderNotify)).toMatchObject({ display: [], result: { number: Result.PayFail } });
  expect([await awaited(), await state(orderid), owned(RewardType.TYPE_DIAMOND)]).toEqual([[], Result.PayFail, 0]);
});

it('knows only the goods that are offered and the orders that were placed', async () => {
  await join();
  expect(await refusal(7)).toBe(Result.PayNoGoods);
  // An object whose toString is a number cannot be turned into a string, so it has to be refused
  // before it is used as one.
  expect(await pay({ toString: 1 })).toBe(Result.ParamError);
  for (const id of ['nobody-1', `${buyer.code}-1`]) expect(await pay(id)).toBe(Result.PayNullOrderInfo);
});

it('hands an order out again whose payment was closed without a word, and delivers it however late it is paid', async () => {
  await join();
  const orderid = await order(PACK);
  // Asking again for goods with an unpaid order returns that order rather than a second one.
  expect(await order(PACK)).toBe(orderid);
  server.pass(DAY);
  // After a day the order is no longer listed at the start of the game, but its id is still handed
  // out.
  expect([await awaited(), await order(PACK)]).toEqual([[], orderid]);
  server.pass(DAY);
  expect([await pay(orderid), owned(RewardType.TYPE_DIAMOND)]).toEqual([0, 120]);
  // Once paid, the order is used up, and the same goods get a new id.
  expect(await order(PACK)).not.toBe(orderid);
});

it('keeps ten orders open at most, until they lapse', async () => {
  await join();
  for (const goodsid of MANY.slice(0, -1)) await order(goodsid);
  expect(await refusal(MANY.at(-1)!)).toBe(Result.PayCannotBuy);
  server.pass(10 * MINUTE);
  expect(await refusal(MANY.at(-1)!)).toBe(0);
});

it('sells within limit and condition, and delivers an order as it was placed', async () => {
  await join();
  const first = JSON.parse((await ask(GIFT)).orderinfo);
  expect(first).toMatchObject({ goodsid: GIFT, goodsprice: 3000, acttype: 124, playercode: buyer.code });
  await pay(first.myorderid);
  const second = await order(GIFT);

  // The second order is placed but unpaid at this point, so a lower amount and a closed offer must
  // not touch it.
  Object.assign(round, { open: false, gold: 1 });
  expect(await refusal(GIFT)).toBe(Result.ActNoOpen);
  await pay(second);
  // Both orders bring the 100 gold of their placing, 200 together, and the money adds up to 2 ×
  // 3000.
  expect([owned(RewardType.TYPE_GOLD), buyer.onServer((player) => doneEver(player, Deed.pay))]).toEqual([200, 6000]);

  round.open = true;
  server.pass(60 * MINUTE);
  expect(await refusal(GIFT)).toBe(Result.PayCannotBuy);
  // With the start moved to now, the two purchases lie before it and no longer use up the limit of
  // 2.
  round.start = buyer.onServer(({ turn }) => turn.now);
  expect(await refusal(GIFT)).toBe(0);
});

it('takes no order for a hero without room, and sends one by letter that lost its room since', async () => {
  await join();
  const orderid = await order(HERO_GIFT);
  buyer.onServer((player) => {
    while (heroRoom(player) > 0) addHero(player, hero.id);
  });
  // Refused although an unpaid order for these goods exists: room is asked for before that order
  // is handed out again.
  expect(await refusal(HERO_GIFT)).toBe(Result.HeroCountUpper);
  expect(await pay(orderid)).toBe(0);
  expect(buyer.onServer(mailboxOf).letters.at(-1)!.goods).toEqual([gold(5), hero]);
  // The gold travels in the letter with the hero, so the purse has none yet, while the VIP
  // experience is credited at once.
  expect([await state(orderid), owned(RewardType.TYPE_GOLD), owned(RewardType.TYPE_VIP经验)]).toEqual([0, 0, 60]);
});
