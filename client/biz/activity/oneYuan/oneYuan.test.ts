/*
 * Plays the one-yuan gift on a test game, with taps on the client and requests to the server in
 * one run. The first test goes from the missing purchase through claims and refusals to the letter
 * after the end, the second checks the daily greeting.
 */
import { expect, test } from 'vitest';
import { oneYuanGifts } from '../../../../content/tables/activity/packs/oneYuanGift';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { OneYuanGiftRewardRequest } from '../../../../protocol/messages';
import { DAY } from '../../../../server/game/time/periods';
import { mailboxOf } from '../../../../server/rules/social/letters';
import { testGame } from '../../../../tests/testGame';
import { purchase } from '../../../../tests/testPurchase';
import { getIsRed } from '../../../core/general/redPoints';
import { ServiceHub } from '../../../core/hub/ServiceHub';

const GIFT = 'ActOneYuanGiftLayer';

test('a milestone needs the purchase and the power, and what is left at the end comes by letter', async () => {
  const game = await testGame('middle');
  const isLit = () => getIsRed(RedPointId.活动_一元礼包);
  const claim = (id: number) => game.ask(OneYuanGiftRewardRequest, { id });
  await game.leap(7 * DAY);
  await game.tap('MainCityView btn_yylb');
  // The power is there but not the purchase, so the tip has to name the purchase.
  await game.tap(`${GIFT} lst_item[0] btn_notavailable`);
  await game.until(() => game.toasts.includes('玩家未购买礼包'));
  await expect(claim(2)).rejects.toThrow(`${Result.ActNOFinish}`);
  expect(isLit()).toBe(false);

  await purchase(game, `${GIFT} btn_buy`);
  expect([game.find(`${GIFT} btn_buy`), isLit()]).toEqual([undefined, true]);
  await game.tap(`${GIFT} lst_item[0] btn_available`, 2);
  await game.closeRewards();
  await game.see(`${GIFT} lst_item[0] img_received`);
  // Three refusals with three reasons: id 1 is no milestone to claim, id 2 was just taken through
  // the first row, and id 7 is not reached although the gift is bought.
  await expect(claim(1)).rejects.toThrow(`${Result.ParamError}`);
  await expect(claim(2)).rejects.toThrow(`${Result.ActHadGet}`);
  await expect(claim(7)).rejects.toThrow(`${Result.ActNOFinish}`);

  // Skips the first two table rows, the second of which is already claimed, and keeps the
  // milestones within the player's power.
  const left = oneYuanGifts.rows.slice(2).filter(({ condition }) => condition <= ServiceHub.player.info.power);
  await game.leap(8 * DAY);
  const letters = game.onServer((player) => mailboxOf(player).letters.filter(({ title }) => title === '一元礼包'));
  // The outer array has one element: all unclaimed rewards must come in a single letter, in table
  // order.
  expect(letters.map(({ goods }) => goods)).toEqual([left.map(({ reward }) => reward)]);
  await expect(claim(3)).rejects.toThrow(`${Result.ActNoOpen}`);
});

test('it greets the player once a day', async () => {
  const game = await testGame('new', { popups: true });
  await game.gm('levelUp_5');
  await game.leap(7 * DAY);
  await game.reload();
  await game.see(`${GIFT} btn_buy`);
  await game.reload();
  // Time has to pass before the check, or a window that opens late would go unnoticed.
  await game.pass(2000);
  expect(game.find(GIFT)).toBeUndefined();
});
