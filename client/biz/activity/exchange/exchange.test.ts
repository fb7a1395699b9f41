/*
 * Checks the limited exchange from a dropped point to a purchase, and through the calendar of its
 * rounds. The first test goes through the views to see that shop and page show the same balance;
 * the second uses requests and leaps over the days. Prices, limits and drops are written out as
 * numbers, so a change to them shows up here.
 */
import { expect, it } from 'vitest';
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { Result } from '../../../../protocol/enums/result';
import {
  ActExchangeShopBuyRequest,
  ActExchangeShopRequest,
  ActLimitExchangeConquestSweepOnceRequest,
  ActLimitExchangeInfoRequest,
} from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { GameData } from '../../../core/state/GameData';
import { DAY } from '../../../core/utils/durations';

/**
 * Reads the client's own state, so a test may have to wait for it to follow the server.
 */
const points = () => GameData.gameData.game.xsdhNum;

it('spends what a sweep dropped, and both the shop and the page below it follow', async () => {
  const game = await testGame('middle');
  const before = points();
  await game.ask(ActLimitExchangeConquestSweepOnceRequest);
  await game.open('ActionBgLayer', [ActHubType.TYPE_活动, ActType.TYPE_限时兑换]);
  const page = await game.view('ActionXSDHLayer');
  await game.tap('ActionXSDHLayer btn_go');
  await game.tap('ActionShopLayer list_shop[5] img_buy');
  await game.tap('ShopShowLayer btn_max');
  await game.tap('ShopShowLayer btn_ok');
  await game.closeRewards();
  // The sweep drops 60 points and the largest purchase is two wares at 100: a balance of 500 would
  // become 360.
  const left = `${before + 60 - 2 * 100}`;
  expect([page.lab_name.text, page.lab_num.text]).toEqual(['吕洞宾', left]);
  expect(game.text('ActionShopLayer lab_curgold')).toBe(left);
  expect(game.text('ActionShopLayer list_shop[5] lab_limitnum')).toBe('2/2');
  await game.tap('ActionShopLayer list_shop[5] img_buy');
  await game.until(() => game.toasts.includes('已售完'));
});

it('drops nothing in its last two days, takes the points at its end, and begins each round fresh', async () => {
  const game = await testGame('rich');
  const firstGoods = async () => (await game.ask(ActExchangeShopRequest)).goods[0]!;
  const { id, purchase } = await firstGoods();
  const buy = () => game.ask(ActExchangeShopBuyRequest, { id, num: 1 });
  // Counted from the start, day 7 ends the drops while the shop still sells, day 9 closes the
  // shop, and by day 14 round 2 is on.
  await game.leap(7 * DAY);
  await game.until(() => GameData.ActStatus[ActType.TYPE_限时兑换] === 5);
  await expect(game.ask(ActLimitExchangeConquestSweepOnceRequest)).rejects.toThrow(`${Result.ActNoOpen}`);
  expect((await buy()).goods!.sell).toBe(1);

  await game.leap(2 * DAY);
  await expect(buy()).rejects.toThrow(`${Result.ActNoOpen}`);
  await game.until(() => points() === 0);
  await game.leap(5 * DAY);
  expect((await game.ask(ActLimitExchangeInfoRequest)).round).toBe(2);
  expect((await firstGoods()).purchase).not.toEqual(purchase);
  // 14 + 42 = 56 days are four rounds of 14, so the count is back at round 1 and the same ware is
  // unsold again.
  await game.leap(42 * DAY);
  expect((await game.ask(ActLimitExchangeInfoRequest)).round).toBe(1);
  expect(await firstGoods()).toMatchObject({ id, sell: 0 });
});
