/*
 * Covers the month fund from both sides of its condition. Without the noble card, the buy button
 * leads to the cards and the server refuses a payment as well. With it, the fund is bought and its
 * rewards gather over the days on which the player logs in, until one claim takes them all.
 */
import { expect, it } from 'vitest';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ActMonthFundDrawRewardRequest, OrderRequest } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { purchase } from '../../../../tests/testPurchase';
import { getIsRed } from '../../../core/general/redPoints';
import { DAY } from '../../../core/utils/durations';
import type { Label } from '../../../engine/text/label';
import { payAndGoOn } from '../parts/tourPayment';

const FIFTY_YUAN = 90005;
const TIER = 'ActYJJLayer img_128';

it('sends who has no noble card to the cards, and takes no order', async () => {
  const game = await testGame('middle');
  await game.tap('MainCityView btn_yjj');
  await game.see(`${TIER} btn_get`);
  await game.tap('ActYJJLayer img_type2');
  await game.tap('ActYJJLayer btn_preview');
  const preview = await game.view('ActRewardPreviewLayer');
  expect(preview.list_array.array).toHaveLength(30);
  // The preview lies over the dialog, so it is closed before the next tap.
  preview.close();
  await game.tap('ActYJJLayer img_328 btn_get');
  await game.view('ActionYKLayer');
  await game.until(() => game.toasts.includes('请先激活尊贵月卡'));
  await game.tap('ActionBgLayer close');
  await game.seeNoMore('ActionBgLayer');
  await game.see('ActYJJLayer img_328 btn_get');
  // The client stopped before placing an order. The payment after it goes past the client, to show
  // that the server keeps the same rule.
  expect(game.sent(OrderRequest)).toEqual([]);
  await expect(game.pay(91014)).rejects.toThrow(`${Result.PayBuyMonthCart}`);
});

it('pays for the days of logging in from the purchase on, which wait until they are claimed', async () => {
  const game = await testGame('middle');
  const isLit = () => getIsRed(RedPointId.活动_超值月基金奖励);
  const claim = (type: number) => game.ask(ActMonthFundDrawRewardRequest, { type });
  // Time passes while the player is logged out, so a stay of any length adds only the one day of
  // the return.
  const stayAway = async (days: number) => {
    await game.logOut();
    game.server.pass(days * DAY);
    await game.logIn();
  };
  // This login comes before the purchase and must not count: the total further down is 2, for the
  // day of the purchase and the day of the return.
  await stayAway(1);
  await payAndGoOn(game, FIFTY_YUAN);
  await game.open('ActYJJLayer');
  await purchase(game, `${TIER} btn_get`);
  await game.see('ActYJJLayer img_type1 img_red');
  // The first tier cannot be bought twice, and the second, not bought yet, has nothing to claim.
  await expect(game.pay(91013)).rejects.toThrow(`${Result.PayCannotBuy}`);
  await expect(claim(2)).rejects.toThrow(`${Result.ActCannotGet}`);

  // The card has run out by then.
  await stayAway(40);
  await game.open('ActYJJLayer');
  await game.see(`${TIER} lab_countday`);
  const shown = () => ['lab_countday', 'btn_get lab_text'].map((node) => game.text(`${TIER} ${node}`));
  const view = await game.view('ActYJJLayer');
  const amount = () => view.img_128.img_bg.find<Label>('lab_num')!.text;
  expect([isLit(), amount(), ...shown()]).toEqual([true, '350', '当前累计:2天', '领 取']);
  await game.tap(`${TIER} btn_get`);
  await game.closeRewards();
  // While rewards wait, the earliest is shown, here 350 for the first day. After the claim nothing
  // waits, so the last one taken is shown, the 3 of the second day.
  expect([isLit(), amount(), ...shown()]).toEqual([false, '3', '当前累计:2天', '已领取']);
  await expect(claim(1)).rejects.toThrow(`${Result.ActHadGet}`);
});
