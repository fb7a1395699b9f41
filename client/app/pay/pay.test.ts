/*
 * Takes purchases from the order to the goods and checks what the player and the selling pages are
 * told. `told` gathers it in order: the start and end of the wait, the rewards, and the event with
 * the order's `acttype`. A purchase begins with `placed` and ends with `end`, which posts an
 * outcome to the test server as `payInTest` does; `game.until` then waits for the news to reach
 * the client.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GoodsOrderNotify, OrderResponse } from '../../../protocol/messages';
import { type TestGame, testGame } from '../../../tests/testGame';
import { GameConfig } from '../../core/config/GameConfig';
import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent, PayEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { commandParse } from '../../net/commandParse';
import { type PayOrder, PayOrderMgr } from './PayOrderMgr';

const GOODS = 90003;
let game: TestGame;
let told: unknown[];

beforeEach(async () => {
  game = await testGame('new');
  told = [];
  SystemEvents.on(PayEvent.ORDER_INFO, told, (order: PayOrder | null) => told.push(order ? 'waiting' : 'over'));
  DataEvents.on(GameEvent.Event_GOODS_ORDER, told, (acttype: number) => told.push(`goods of ${acttype}`));
  ServiceHub.ui.showRewardPanel = (rewards) => void told.push(`${rewards.length} rewards`);
});

/** As a channel does: the order comes back with what starts the payment. */
function order(goodsid: number): Promise<PayOrder> {
  // Stays pending when `PayOrderMgr` refuses the order, because the callback is not called then.
  return new Promise((resolve) =>
    PayOrderMgr.payOrder({ channel: 'kroqa', goodsid, system: 1 }, {}, ({ orderinfo }) =>
      resolve(JSON.parse(orderinfo)),
    ),
  );
}
async function placed(goodsid = GOODS): Promise<PayOrder> {
  let found: PayOrder | undefined;
  void order(goodsid).then((one) => (found = one));
  await game.until(() => found);
  return found!;
}
const end = ({ myorderid: orderid }: PayOrder, outcome: string) =>
  fetch(new URL('pay', game.server.url), { method: 'POST', body: JSON.stringify({ orderid, outcome }) });

// `report` shows the goods and emits their event before it clears the current order, so "over"
// comes last. Without goods to display, both of those steps drop out.
test.each([
  ['pay', ['waiting', '2 rewards', 'goods of 0', 'over']],
  ['cancel', ['waiting', 'over']],
  ['fail', ['waiting', 'over']],
])('a payment that ends with "%s" ends the order', async (outcome, steps) => {
  await end(await placed(), outcome);
  await game.until(() => told.includes('over'));
  expect(told).toEqual(steps);
});

// The 60 seconds exceed `PATIENCE`, so `giveUp` ends the wait, but the order stays in `open`. The
// late report still finds its `acttype` there, and adds no second "over" because no order is
// current.
test('goods that come after the wait are shown all the same', async () => {
  const late = await placed();
  await game.pass(60_000);
  expect([told, game.toasts]).toEqual([['waiting', 'over'], ['暂未收到支付结果，到账后会自动发放']]);
  await end(late, 'pay');
  await game.until(() => told.includes('2 rewards'));
  expect(told).toEqual(['waiting', 'over', '2 rewards', 'goods of 0']);
});

// The setter of `currOrder` returns early for the second order, hence a single "waiting". Its
// report does not match the current id, so only the end of the first one brings "over".
test('a second order is paid, but the first one is waited for', async () => {
  const first = await placed();
  const second = await placed(GOODS + 1);
  await end(second, 'pay');
  await game.until(() => told.includes('2 rewards'));
  await end(first, 'cancel');
  await game.until(() => told.includes('over'));
  expect(told).toEqual(['waiting', '2 rewards', 'goods of 0', 'over']);
});

test('nobody pays for somebody else, and who leaves waits no more', async () => {
  const start = vi.fn();
  PayOrderMgr.payOrder({ channel: 'kroqa', goodsid: GOODS + 1, system: 1 }, start, start);
  const orderinfo = JSON.stringify({ myorderid: 'x', playercode: 'somebody else' });
  // Feeds in an answer with a foreign player code; `takeOrder` returns false before it stores
  // anything.
  commandParse.parseMsg(OrderResponse.proto, OrderResponse.encode(OrderResponse.of({ orderinfo })));
  expect([start.mock.calls.length, told, game.toasts]).toEqual([0, [], ['订单不属于当前角色，未发起支付']]);
  await placed();
  // Switching the layer's scripts off runs `onDisable`, which ends the wait synchronously, so
  // nothing has to be waited for here.
  GameData.gameBaseLayer!.active = false;
  expect(told).toEqual(['waiting', 'over']);
  commandParse.parseMsg(GoodsOrderNotify.proto, GoodsOrderNotify.encode(GoodsOrderNotify.of({ orderid: 'x' })));
  expect(told).toHaveLength(2);
});

test('without a payment of the channel or the local server there is none', async () => {
  GameConfig.host.pay = { url: 'https://pay.example/' };
  ServiceHub.sdk.pay({ id: GOODS, name: '60仙玉' });
  await game.until(() => told.includes('over'));
  expect(game.toasts).toEqual(['支付失败，请重新支付']);
});

test('a payment that ends while the line is down is shown once, and the page that sells hears of it', async () => {
  const paid = vi.fn();
  DataEvents.on(GameEvent.Event_GOODS_ORDER, paid, paid);
  const order = await placed();
  // Begun before the payment and awaited after it, so that the outcome falls into the gap.
  // `askOpen` asks for it later.
  const cut = game.cut();
  await end(order, 'pay');
  await cut;
  await game.until(() => told.includes('over'));
  // Leaves time for a second report to show up, which `askOrder` drops once the order has left
  // `open`.
  await game.pass(2000);
  expect([told, paid.mock.calls.length]).toEqual([['waiting', '2 rewards', 'goods of 0', 'over'], 1]);
});

test('an order whose payment was closed without a word is handed out again', async () => {
  const first = await placed();
  // Ends the wait on the client alone: the order stays in `open`, and the server hears nothing.
  PayOrderMgr.currOrder = null;
  expect((await placed()).myorderid).toBe(first.myorderid);
});
