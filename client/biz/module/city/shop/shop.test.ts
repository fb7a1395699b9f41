/*
 * Plays the shops through their views against a test game with its own server. Most tests log in
 * with a prepared account, open a shop, tap as a player would and then compare labels, requests
 * sent and server state. The helper buy carries a purchase from the shelf to the closed dialog,
 * and texts reads several labels at once. Expected numbers rest on the accounts and the stock
 * tables, so a change to either can move them.
 */
import { expect, test } from 'vitest';
import { itemStock, strategyStock } from '../../../../../content/tables/shopGoods/city';
import { conquestStock } from '../../../../../content/tables/shopGoods/credit';
import { exchangeStock } from '../../../../../content/tables/shopGoods/mansion';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { RewardType } from '../../../../../protocol/enums/reward';
import { ShopType } from '../../../../../protocol/enums/shop';
import {
  HeroShopRequest,
  HeroShopResponse,
  ItemShopBuyRequest,
  SamsaraShopBuyRequest,
  ShopGoods,
  StrategyShopRequest,
} from '../../../../../protocol/messages';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { HOUR } from '../../../../core/utils/durations';
import { leaderArgs } from '../../main-menu/role/hero/tourHero';

const DIALOG = 'ShopShowLayer';

/**
 * Reads the named labels below one node, in the order given.
 */
const texts = (game: TestGame, within: string, ...names: string[]) =>
  names.map((name) => game.text(`${within} ${name}`));

/**
 * Makes a whole purchase: opens the dialog from the cell, taps the extra buttons in order,
 * confirms, and dismisses the reward. Waiting for the dialog to go matters, since it closes only
 * on success and the next purchase opens one of the same name.
 */
async function buy(game: TestGame, cell: string, ...buttons: string[]): Promise<void> {
  await game.tap(`${cell} img_buy`);
  for (const button of [...buttons, 'btn_ok']) await game.tap(`${DIALOG} ${button}`);
  await game.tap('RewardLayer img_click');
  await game.seeNoMore(DIALOG);
}

test('several are bought, then the rest up to the limit, and the next day has them again', async () => {
  const game = await testGame('middle');
  const jade = 'ShopLayer list_shop[2]';
  const { list_shop } = await game.open('ShopLayer');
  // The count starts at 1, and btn_reduce leaves it there; two taps on btn_add make it 3.
  await buy(game, jade, 'btn_reduce', 'btn_add', 'btn_add');
  expect(texts(game, jade, 'lab_limit', 'lab_limitnum')).toEqual(['每日限购：', '3/5']);
  // Of 5 a day 3 are bought, so btn_max gives 2, and btn_add cannot go beyond it. The requests
  // therefore carry 3 and then 2.
  await buy(game, jade, 'btn_max', 'btn_add');
  expect(game.sent(ItemShopBuyRequest).map(({ num }) => num)).toEqual([3, 2]);
  await game.see(`${jade} img_none`);
  // Neither tap leads to a purchase: the sold-out goods and those for a higher VIP level each
  // answer with a toast, in this order.
  await game.tap(`${jade} img_buy`);
  await game.tap('ShopLayer list_shop[13] img_card');
  expect([game.toasts, game.text('ShopLayer list_shop[13] lab_vip')]).toEqual([
    ['已售完', 'VIP4以上可购买'],
    'VIP4专属',
  ]);

  // The list is polled, because the new day's goods come some time after the leap.
  await game.leap('day');
  await game.until(() => !list_shop.array![2].sellout);
});

test('after scrolling no price lies behind a shelf', async () => {
  const game = await testGame('middle');
  const { list_shop } = await game.open('ShopLayer');
  await game.until(() => list_shop.cells.length > 0);
  list_shop.scrollTo(99);
  // A cell's place among its parent's children serves as its depth, so every cell with a visible
  // shelf must come before every cell without one.
  const depths = (withShelf: boolean) =>
    list_shop.cells
      .filter(({ img_shelf }) => img_shelf.visible === withShelf)
      .map((cell) => cell.parent!.children.indexOf(cell));
  expect(Math.max(...depths(true))).toBeLessThan(Math.min(...depths(false)));
});

test('a purchase whose reply is lost with the line counts once, closes its dialog and is shown', async () => {
  const game = await testGame('middle');
  const { list_shop } = await game.open('ShopLayer');
  await game.tap('ShopLayer list_shop[2] img_buy');
  // Started after the dialog is open, so that the one closed connection hits the purchase and not
  // the listing.
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap(`${DIALOG} btn_ok`);
  await game.closeRewards();
  // A sell of 1 shows that the purchase was neither lost nor counted twice.
  expect([list_shop.array![2].sell, game.find(DIALOG)]).toEqual([1, undefined]);
});

test('without the money the dialog stays, and the player is told where to get it', async () => {
  const game = await testGame('middle');
  await game.open('ShopLayer', [0, 4]);
  await game.tap('ShopLayer list_shop[0] img_buy');
  // The purse does not cover even one, but the maximum is never below one, so the purchase is
  // still sent off and refused.
  await game.tap(`${DIALOG} btn_max`);
  await game.tap(`${DIALOG} btn_ok`);
  await game.see('TipGoLayer');
  expect(game.text(`${DIALOG} lab_count`)).toBe('1');

  // Going on to another shop must also take away the dialog that the refusal left open.
  ServiceHub.ui.linkGo('ShopLayer', [ShopType.CREDIT_UNION]);
  await game.see('ShopLayer lab_info5');
  await game.seeNoMore(DIALOG);
});

test('the city, the book page and the gauntlet lead to their shops', async () => {
  const game = await testGame('middle');
  // Tells which shop has opened by its first goods: an id of 8001 gives 8. The array is read only
  // once the first cell is seen, and the shop is closed so that the next way in starts afresh.
  const firstGoods = async (list: 'list_shop' | 'list_shopex') => {
    const shop = await game.view('ShopLayer');
    const { id } = await game.see(`ShopLayer ${list}[0]`).then(() => shop[list].array![0]);
    await game.tap('ShopLayer close');
    return Math.floor(id / 1000);
  };
  await game.tap('MainCityView building_shangpu');
  expect(await firstGoods('list_shop')).toBe(itemStock.number);

  // This shop shows its goods in the second list, list_shopex.
  await (await game.open('DungeonLayer')).openDungeonUIByID(FuncModule.TYPE_过关斩将);
  await game.tap('GgzjLayer btn_shop');
  expect(await firstGoods('list_shopex')).toBe(conquestStock.number);

  // The book page is reached with another account, by way of the last tab of the role view.
  await game.logOut();
  await game.logIn('rich');
  const { list_tab } = await game.open('RoleLayer', ...(await leaderArgs(game)));
  await game.tap(`RoleLayer list_tab[${list_tab.array!.length - 1}]`);
  await game.tap('RoleLayer btn_bookshop');
  expect(await firstGoods('list_shop')).toBe(strategyStock.number);
});

test('the dialog counts up to what is affordable, what is left, and 999', async () => {
  const game = await testGame('middle');
  // Each row tells its own bound. 950 / 100 rounds down to 9, and a limit of 0 does not bind
  // although 7 are sold. 50 / 100 rounds down to 0 and is raised to 1. 500,000 at a price of 1 is
  // cut to 999. 1000 / 100 would allow 10, but 5 - 3 leaves 2.
  for (const [owned, price, limit, sell, most] of [
    [950, 100, 0, 7, 9],
    [50, 100, 0, 0, 1],
    [500_000, 1, 0, 0, 999],
    [1000, 100, 5, 3, 2],
  ] as const) {
    const cost = { type: RewardType.TYPE_GOLD, number: price };
    const goods = ShopGoods.of({ purchase: cost, cost, limit, sell });
    const dialog = await game.open(DIALOG, [goods, owned, { BuyItem() {} }]);
    await game.tap(`${DIALOG} btn_max`);
    expect(texts(game, DIALOG, 'lab_count', 'lab_total')).toEqual([`${most}`, `总价:${most * price}`]);
    // An emptied purse lowers the maximum to 1, and the count already chosen must come down with
    // it.
    dialog.follow(goods, 0);
    expect(texts(game, DIALOG, 'lab_count')).toEqual(['1']);
    await game.tap(`${DIALOG} btn_no`);
    await game.seeNoMore(DIALOG);
  }
});

test('every tab leads to a shop that sells', async () => {
  const game = await testGame('all');
  // The start lies in a credit shop, where the tabs of list_typeex can be tapped.
  ServiceHub.ui.linkGo('ShopLayer', [ShopType.CREDIT_UNION]);
  await game.see('ShopLayer lab_info5');
  const { list_shop, list_shopex, img_list } = await game.view('ShopLayer');
  const visited = [];
  const subs = [0, 1, 2, 3].map((index) => `list_typeex[${index}]`);
  // The order counts, because btn_battle and btn_base change what is on show: list_type[0] is
  // tapped between them and leads to shop 10.
  for (const tab of [
    ...subs,
    'list_type[3]',
    'list_type[4]',
    'list_type[1]',
    'btn_battle',
    'list_type[0]',
    'btn_base',
  ]) {
    await game.tap(`ShopLayer ${tab}`);
    // Decided anew after each tab, as the shops are spread over two lists and only one is in use
    // at a time.
    const list = img_list.visible ? list_shop : list_shopex;
    await buy(game, `ShopLayer ${list.name}[0]`);
    expect(list.array![0].sell).toBe(1);
    visited.push(Math.floor(list.array![0].id / 1000));
  }
  // One number for each tab in the order tapped, so list_type[3] leads to shop 8 and btn_base to
  // shop 1.
  expect(visited).toEqual([3, 4, 5, 6, 8, 9, 2, 11, 10, 1]);
});

test('a refresh is free, then has its price, until the countdown brings a free one', async () => {
  const game = await testGame('middle');
  await game.open('ShopLayer', [0, 4]);
  // The label tells what is left before the tap: 3, 2 and 1 of 3. The third tap uses up the last,
  // after which the price of 200 takes its place and 3 of 20 refreshes are counted.
  for (const free of [3, 2, 1]) {
    await game.pass(300);
    expect(game.text('ShopLayer btn_flush lab_free')).toBe(`免费（${free}/3）`);
    await game.tap('ShopLayer btn_flush');
  }
  await game.see('ShopLayer btn_flush lab_num');
  expect([texts(game, 'ShopLayer', 'btn_flush lab_num', 'lab_flushtime'), game.toasts.at(-1)]).toEqual([
    ['200', '3/20'],
    '刷新成功',
  ]);
  // Stops about a minute short of five hours, so that the free label can be seen to be still away
  // before the last minute brings it.
  await game.leap(5 * HOUR - 60_000);
  await game.pass(3000);
  const asked = game.sent(StrategyShopRequest).length;
  await game.seeNoMore('ShopLayer btn_flush lab_free');
  await game.pass(60_000);
  expect(game.text('ShopLayer btn_flush lab_free')).toBe('免费（1/3）');
  // More requests than before show that the view asked the server by itself when the countdown
  // ended.
  expect(game.sent(StrategyShopRequest).length).toBeGreaterThan(asked);
});

test('the hero shop fills its shelves when they are bought empty', async () => {
  const game = await testGame('rich');
  const { list_shop } = await game.open('ShopLayer', [0, 1]);
  // Bought goods keep their places until the shelves are filled again, so the six indexes reach
  // six different goods.
  for (const index of [0, 1, 2, 3, 4, 5]) await buy(game, `ShopLayer list_shop[${index}]`);
  expect(list_shop.array!.filter(({ sellout }) => !sellout)).toHaveLength(6);
});

test('the late goods of a shop that was left are not shown in another', async () => {
  const game = await testGame('middle');
  const { list_shop, list_type } = await game.open('ShopLayer');
  const shown = new Set<number>();
  // Fires the click directly, so that the second tab can be chosen before the first one's goods
  // arrive.
  const tab = (index: number) => list_type.cell(index)!.btn_tab.event('click');
  // Notes how many goods are listed whenever the hero shop's reply comes in. It must be set up
  // before the first tab, or the reply could be missed.
  ServiceHub.net.listenResponse(HeroShopResponse, { thisObj: shown, func: () => shown.add(list_shop.array!.length) });
  tab(1);
  await game.until(() => game.sent(HeroShopRequest).length > 0);
  tab(3);
  await game.until(() => list_shop.array!.length > 0);
  // The single 0 means that the list was still empty when the late reply came; the goods shown
  // afterwards belong to the second tab.
  expect([[...shown], list_shop.array![0].id]).toEqual([[0], 8001]);
});

test('the exchange lists the heroes of a camp and hands one over', async () => {
  const game = await testGame('middle');
  const { list_shop } = await game.open('SjdhShopLayer');
  await game.until(() => list_shop.array?.length === 30);
  // Turns ids into places in the stock table, counted from its first ware.
  const places = () => list_shop.array!.map(({ id }) => id - exchangeStock.wares[0]!.id);
  // With all camps listed the sort values mix them, so the places jump instead of running 0, 1, 2.
  expect(places().slice(0, 6)).toEqual([0, 7, 14, 20, 25, 1]);
  await game.tap('SjdhShopLayer btn_mo');
  await buy(game, 'SjdhShopLayer list_shop[1]');
  // The chosen camp has places 25 to 29. The second cell is therefore place 26, whose hero the
  // server must have added last.
  expect([places(), game.text('SjdhShopLayer lab_curgold')]).toEqual([[25, 26, 27, 28, 29], '19万']);
  expect(game.onServer(({ roster }) => roster.heroes.at(-1)!.dataId)).toBe(exchangeStock.wares[26]!.purchase.id);
});

test('of two open shops only the one that asked for the count buys', async () => {
  const game = await testGame('rich');
  await game.open('ShopLayer');
  await game.open('LunhuiShopLayer');
  await buy(game, 'LunhuiShopLayer list_shop[0]');
  // Both views can host the dialog, and the purchase must go to the one it was opened from.
  expect([game.sent(SamsaraShopBuyRequest).length, game.sent(ItemShopBuyRequest).length]).toEqual([1, 0]);
  expect(game.text('LunhuiShopLayer list_shop[0] lab_limitnum')).toBe('1/2');
});
