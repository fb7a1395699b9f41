/*
 * Tests the pack pages by playing them on a test game, where purchases go through the client's
 * buttons and the results are read from the server's player. A table-driven test buys every pack
 * of seven pages up to its limit; the others cover broken payments, the greeting windows, the free
 * gift, resets and refusals. The helpers above the tests find a row by its goods id and compare
 * holdings before and after.
 */
import { expect, it } from 'vitest';
import { charges } from '../../../../content/tables/goods/charges';
import { ActHubType, ActType, ALL_DAILY_SPECIALS } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import type { RewardType } from '../../../../protocol/enums/reward';
import { GetDayGiftRequest, OrderResponse, type RewardRecord } from '../../../../protocol/messages';
import { buy } from '../../../../server/rules/activity/testActivity';
import { owned } from '../../../../server/rules/goods/goods';
import { paidOrders, placeOrder } from '../../../../server/rules/goods/orders';
import { type TestGame, testGame } from '../../../../tests/testGame';
import { purchase, tapPrice } from '../../../../tests/testPurchase';
import { getIsRed } from '../../../core/general/redPoints';
import { GameData } from '../../../core/state/GameData';
import { DAY, HOUR } from '../../../core/utils/durations';
import type { Button } from '../../../engine/controls/button';
import type { List } from '../../../engine/controls/list';
import type { Node } from '../../../engine/nodes/node';
import type { Label } from '../../../engine/text/label';
import { ShowLayer } from '../../module/city/shell/ShowLayer';

const { TYPE_每日特惠, TYPE_每日礼包, TYPE_每周特惠, TYPE_每月特惠, TYPE_材料特惠, TYPE_限时抢购, TYPE_限时礼包 } =
  ActType;

type Row = Node & { list_reward: List; btn_buy: Button; lab_limit: Label; img_sold: Node };

const openHub = (game: TestGame, type: ActType) => game.open('ActionBgLayer', [ActHubType.TYPE_礼包, type]);
/**
 * Asks the server's rule directly, past the client, so a refusal can be checked even when the
 * button is hidden or disabled.
 */
const buyOnServer = (game: TestGame, goodsid: number) => buy(game.server.game, GameData.gameData.playerCode, goodsid);
/**
 * The amounts come back in the order of the rewards, which lets the tests compare by index.
 */
const holdings = (game: TestGame, rewards: readonly RewardRecord[]) =>
  game.onServer((player) => rewards.map(({ type, dataId }) => owned(player, type as RewardType, dataId)));
const recordsOf = <T>(list: List) => list.array as readonly T[];

/**
 * Finds a row by goods id and not by position, since the order may change between answers. The
 * list is scrolled first, because a pack out of view may have no cell; then the visible cell with
 * that index is awaited.
 */
async function rowOf(game: TestGame, list: List, goodsid: number): Promise<Row> {
  await game.settle();
  const index = recordsOf<{ goodsid: number }>(list).findIndex((pack) => pack.goodsid === goodsid);
  list.scrollTo(index);
  return game.until(() => list.cells.find((cell) => cell.visible && cell.index === index) as Node as Row);
}

/**
 * Rows of the daily packs wrap each reward in an object with `cur`, other lists hold the record
 * itself; both come out as plain records.
 */
const rewardsOn = (row: Pick<Row, 'list_reward'>) =>
  recordsOf<RewardRecord | { cur: RewardRecord }>(row.list_reward).map((one) => ('cur' in one ? one.cur : one));

// Each case gives the path of the list, the activity, the number of packs and the pattern of the
// limit text. The captured number is the limit; where the pattern is undefined, one purchase is
// taken as the limit. In the flash sale's pattern, \1 demands that the total after the slash
// equals the limit named before it.
it.each([
  ['ActJRTHLayer list_array', TYPE_每日特惠, 3, undefined],
  ['ActMRLBLayer list_mrlb_mrlblist', TYPE_每日礼包, 4, undefined],
  ['ActionMZTHLayer list_array', TYPE_每周特惠, 8, /^剩余:(\d+)$/],
  ['ActionMYTHLayer list_array', TYPE_每月特惠, 13, /^剩余:(\d+)$/],
  ['ActionDataDiscountLayer list_array', TYPE_材料特惠, 5, /^剩余:(\d+)$/],
  ['ActionXSQGLayer list_array', TYPE_限时抢购, 6, /^限购(\d+)个（0\/\1）$/],
  ['ActXSLBLayer list_array', TYPE_限时礼包, 3, /^限购0\/(\d+)$/],
])(
  'every pack of %s gives what its row shows, and stops at its limit',
  async (path, type, count, limitText) => {
    const game = await testGame('middle');
    // The limited packs are reached from a button of the main city and not through the hub.
    if (type === TYPE_限时礼包) {
      await game.leap(14 * DAY);
      await game.tap('MainCityView btn_xslb');
    } else await openHub(game, type);
    const list = await game.see<List>(path);
    await game.until(() => list.array?.length);
    expect(list.array).toHaveLength(count);

    // Loops over a copy, since each purchase can bring a new answer that replaces or sorts the
    // list's records.
    for (const { goodsid } of [...recordsOf<{ goodsid: number }>(list)]) {
      const row = await rowOf(game, list, goodsid);
      const rewards = rewardsOn(row);
      const before = holdings(game, rewards);
      // Read before the first purchase, while the text still shows the full allowance.
      const limit = limitText ? Number(limitText.exec(row.lab_limit.text)![1]) : 1;
      expect(row.btn_buy.find<Label>('lab_text')!.text).toBe(charges.find(goodsid)!.dismoney);
      expect(rewards.length).toBeGreaterThan(1);

      // The row is looked up again for each purchase, as the last one may have redrawn or moved
      // it.
      for (let bought = 0; bought < limit; bought++) await purchase(game, (await rowOf(game, list, goodsid)).btn_buy);
      // Every reward must have grown by limit times its number: 5 held, 10 a pack and a limit of 3
      // make 35. This works as long as no pack lists the same goods twice.
      expect(holdings(game, rewards)).toEqual(rewards.map(({ number }, index) => before[index]! + limit * number));
      const button = (await rowOf(game, list, goodsid)).btn_buy;
      // Only the material packs keep a live button at the limit.
      expect(button.visible && !button.disabled).toBe(type === TYPE_材料特惠);
      // Whatever the button looks like, the server itself must refuse one more.
      expect(buyOnServer(game, goodsid)).toBe(Result.PayCannotBuy);
    }
  },
  120_000,
);

it.each(['cancel', 'fail'] as const)('a payment that ends with "%s" changes nothing', async (outcome) => {
  const game = await testGame('middle');
  await openHub(game, TYPE_每日特惠);
  const paid = () => game.onServer((player) => paidOrders(player).length);
  const before = paid();
  await tapPrice(game, 'ActJRTHLayer list_array[0] btn_buy', outcome);
  await game.pass(2000);
  // The one order response shows that an order was really made, so it is the payment's outcome
  // that left the paid orders unchanged and brought no reward.
  expect([game.received(OrderResponse).length, paid(), game.find('RewardLayer')]).toEqual([1, before, undefined]);
  // The broken payment must not stand in the way of a later purchase.
  await purchase(game, 'ActJRTHLayer btn_buyall');
});

it('sells the daily specials all at once or one by one, never both ways', async () => {
  const game = await testGame('middle');
  const view = await game.open('ActJRTHLayer');
  const rewards = view.list_array.cells.flatMap(rewardsOn);
  const before = holdings(game, rewards);
  await purchase(game, 'ActJRTHLayer btn_buyall');
  // Several cards may give the same goods, so the gains are added up by kind: 10 on one card and
  // 20 on another make 30 for both entries.
  const sumOf = (kind: RewardRecord) =>
    rewards.reduce(
      (sum, { type, dataId, number }) => sum + (type === kind.type && dataId === kind.dataId ? number : 0),
      0,
    );
  expect(holdings(game, rewards)).toEqual(rewards.map((kind, index) => before[index]! + sumOf(kind)));
  // All three cards carry the stamp after the one purchase.
  expect([game.findAll('ActJRTHLayer img_receive').length, view.btn_buyall.disabled]).toEqual([3, true]);
  expect(buyOnServer(game, 92301)).toBe(Result.PayCannotBuy);

  await game.leap('day');
  // Places an order for a single special without paying; that alone is enough to hold back the
  // purchase of all.
  game.onServer((player) => placeOrder(player, 92302));
  expect(buyOnServer(game, ALL_DAILY_SPECIALS)).toBe(Result.PayDuplicate);
  await game.leap(HOUR);
  view.close();
  const next = await game.open('ActJRTHLayer');
  await purchase(game, 'ActJRTHLayer list_array[0] btn_buy');
  expect([game.findAll('ActJRTHLayer btn_buy').length, next.btn_buyall.disabled]).toEqual([2, true]);
  // With a single special actually bought, the refusal is no longer PayDuplicate but PayCannotBuy.
  expect(buyOnServer(game, ALL_DAILY_SPECIALS)).toBe(Result.PayCannotBuy);
});

it('greets with announcement, daily special and idle rewards; the special is page and window in any order', async () => {
  const game = await testGame('middle', { popups: true });
  await game.leap(7 * HOUR);
  await game.logOut();
  // Gives the announcement a picture to show at the next login.
  ShowLayer.pages = ['res/ui/huodong_qiandao.jpg'];
  await game.logIn();
  // The windows come one after another, so each has to be closed before the next can be awaited.
  (await game.view('ShowLayer')).close();
  await game.tap('ActJRTHLayer close');
  (await game.view('GjsyLayer')).close();

  // Two rounds, so that the window follows the page and the page also follows the window.
  for (let round = 0; round < 2; round++) {
    await openHub(game, TYPE_每日特惠);
    await game.see('ActionBgLayer ActJRTHLayer btn_buy');
    // Inside the hub the special must not show a close button of its own.
    expect(game.find('ActJRTHLayer close')).toBeUndefined();
    await game.tap('ActionBgLayer close');
    await game.seeNoMore('ActJRTHLayer');
    await game.open('ActJRTHLayer');
    // The first tap must leave the window open, the second, lower one must close it.
    await game.tap({ x: 320, y: 905 });
    await game.see('ActJRTHLayer');
    await game.tap({ x: 320, y: 970 });
    await game.seeNoMore('ActJRTHLayer');
  }
  // Closing the special outside the greeting must not bring up the idle rewards again.
  expect(game.find('GjsyLayer')).toBeUndefined();
});

it('gives the free gift once a day, and leads to the shop', async () => {
  const game = await testGame('middle');
  // Pairs the red point state with the number of dots drawn, so a state that changes without a
  // redraw is noticed.
  const marks = () => [getIsRed(RedPointId.活动_每日礼包赠送奖励), game.findAll('btn_mrlb_free img_red').length];
  expect(game.findAll('btn_czlb img_red')).toHaveLength(1);
  await openHub(game, TYPE_每日礼包);
  expect(marks()).toEqual([true, 1]);
  await game.tap('ActMRLBLayer btn_mrlb_free', 2);
  await game.closeRewards();
  expect([...marks(), game.find<Button>('btn_mrlb_free')!.disabled]).toEqual([false, 0, true]);
  await expect(game.ask(GetDayGiftRequest)).rejects.toThrow(`${Result.ActHadGet}`);
  await game.leap('day');
  // The page stays open over the change of day and has to renew itself, dot and button both.
  await game.until(() => marks()[1] && !game.find<Button>('btn_mrlb_free')!.disabled);
  await game.tap('ActMRLBLayer btn_mrlb_free');
  await game.closeRewards();
  await game.tap('ActMRLBLayer btn_mrlb_jxsd');
  await game.view('ShopLayer');
});

it('counts the week down, and fills the allowance anew on the open page', async () => {
  const game = await testGame('middle');
  await game.leap('week');
  // A week less six days and 23 hours leaves one hour, which reads as 59 minutes and some seconds
  // once the page is up.
  await game.leap(6 * DAY + 23 * HOUR);
  await openHub(game, TYPE_每周特惠);
  expect(game.text('ActionMZTHLayer lab_time')).toMatch(/^00:59:\d\d$/);
  await purchase(game, 'ActionMZTHLayer list_array[0] btn_buy');
  expect(game.text('ActionMZTHLayer list_array[0] lab_limit')).toBe('剩余:2');
  // The page is not opened again here, so the allowance has to go from 2 back to 3 on the view
  // already shown.
  await game.leap('week');
  await game.pass(2000);
  expect(game.text('ActionMZTHLayer list_array[0] lab_limit')).toBe('剩余:3');
});

it('tells why a material pack with none left starts no payment', async () => {
  const game = await testGame('middle');
  // Three payments use up the whole allowance of this pack before the page is opened.
  for (let bought = 0; bought < 3; bought++) await game.pay(93039).then(() => game.closeRewards());
  await openHub(game, TYPE_材料特惠);
  expect(game.text('ActionDataDiscountLayer lab_time')).toMatch(/^\d天\d+小时$/);
  // The button still answers with none left, and the toast must give the reason.
  await tapPrice(game, 'ActionDataDiscountLayer list_array[0] btn_buy', 'pay');
  await game.until(() => game.toasts.includes('该商品暂时无法购买'));
});

it('counts an open order against the flash sale, and refuses a page left open past its end', async () => {
  const game = await testGame('middle');
  // An order that is placed but not paid locks the only unit, so the row is stamped as sold while
  // its text still counts 0 of 1.
  game.onServer((player) => placeOrder(player, 92106));
  await openHub(game, TYPE_限时抢购);
  const list = await game.see<List>('ActionXSQGLayer list_array');
  const row = await rowOf(game, list, 92106);
  expect([row.img_sold.visible, row.lab_limit.text]).toEqual([true, '限购1个（0/1）']);
  // The sale ends while the page is open, so its rows still offer packs and the refusal has to
  // come when one is tapped.
  await game.leap(4 * DAY);
  await tapPrice(game, (await rowOf(game, list, 92101)).btn_buy, 'pay');
  await game.until(() => game.toasts.includes('活动尚未开启'));
});
