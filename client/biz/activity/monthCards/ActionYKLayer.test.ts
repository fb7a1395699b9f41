/*
 * Follows the noble card through a whole cycle on a new account: payments up to its start, the
 * daily gift, the thirtieth day, the end and a second start. Requests sent directly check the
 * server's refusals, while texts and the red point check what the client shows.
 */
import { expect, it } from 'vitest';
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ActMonthCardDrawRewardRequest, ActMonthCardInfoRequest } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { getIsRed } from '../../../core/general/redPoints';
import { DAY } from '../../../core/utils/durations';
import { payAndGoOn } from '../parts/tourPayment';

const EIGHTEEN_YUAN = 90004;
const NOBLE = 'ActionYKLayer list_array[0]';

it('starts a card by payments, pays once on each of thirty days, and then counts anew', async () => {
  const game = await testGame('new');
  const isLit = () => getIsRed(RedPointId.活动_月卡奖励);
  const claim = () => game.ask(ActMonthCardDrawRewardRequest, { group: 1 });
  const cards = async () => (await game.ask(ActMonthCardInfoRequest)).mcs;
  await game.open('ActionBgLayer', [ActHubType.TYPE_福利, ActType.TYPE_尊贵月卡]);
  await payAndGoOn(game, EIGHTEEN_YUAN);
  expect(game.text(`${NOBLE} prg_num lab_num`)).toBe('当前充值:18/30');
  await expect(claim()).rejects.toThrow(`${Result.PayBuyMonthCart}`);

  // 18 + 18 = 36 passes the 30 needed, so the card starts and its first gift waits.
  await payAndGoOn(game, EIGHTEEN_YUAN);
  expect(isLit()).toBe(true);
  await game.tap(`${NOBLE} btn_receive`);
  await game.closeRewards();
  expect([isLit(), game.text(`${NOBLE} btn_receive lab_text`)]).toEqual([false, '已领取']);
  await expect(claim()).rejects.toThrow(`${Result.ActHadGet}`);

  // The starting day counts as the first, so 29 days later is the thirtieth and last.
  await game.leap(29 * DAY);
  await game.until(isLit);
  await payAndGoOn(game, EIGHTEEN_YUAN);
  expect((await claim()).display).toMatchObject([{ number: 120 }]);
  // The second card has counted all three payments, 3 * 18 = 54, and still has not started.
  expect(await cards()).toMatchObject([
    // The days between came by letter.
    { canget: 2, getdays: 30 },
    { canget: 3, vipexp: 54 },
  ]);

  await game.leap('day');
  // The payment made on the last day of the running card does not count towards the next one,
  // which begins at 0 and again needs two payments.
  expect((await cards())[0]).toMatchObject({ canget: 3, vipexp: 0 });
  await payAndGoOn(game, EIGHTEEN_YUAN, EIGHTEEN_YUAN);
  expect((await cards())[0]).toMatchObject({ canget: 1, getdays: 0 });
});
