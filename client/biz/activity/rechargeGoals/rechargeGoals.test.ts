/*
 * Plays two payment goal pages against the test game. One adds up all payments of a round, the
 * other counts days on which a single payment was large enough. Both tests pay, claim from the
 * first row, and compare the row's label and the red point with what the server has counted.
 */
import { expect, it } from 'vitest';
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ActMrlcDrawRewardRequest, ActMrlcInfoRequest } from '../../../../protocol/messages';
import { placeOrder } from '../../../../server/rules/goods/orders';
import { endPayment } from '../../../../server/rules/goods/payments';
import { testGame } from '../../../../tests/testGame';
import { getIsRed } from '../../../core/general/redPoints';
import { now } from '../../../core/utils/time';
import { payAndGoOn } from '../parts/tourPayment';

const SIX_YUAN = 90003;
const FUND = 91017;

// The claim on the first row leaves its stamp, while goal 4 is still refused as unfinished. The
// red point stays lit after that claim.
it('sums up diamonds and packs, closes the hub with the round, and begins anew', async () => {
  const game = await testGame('middle');
  const row = 'ActionMRLCLayer list_array[0]';
  await payAndGoOn(game, SIX_YUAN, FUND);
  await game.open('ActionBgLayer', [ActHubType.TYPE_活动, ActType.TYPE_每日累充]);
  await game.tap(`${row} btn_go`);
  await game.closeRewards();
  await game.see(`${row} img_received`);
  expect(game.text(`${row} lab_num`)).toBe('（6/6）');
  await expect(game.ask(ActMrlcDrawRewardRequest, { id: 4 })).rejects.toThrow(`${Result.ActNOFinish}`);
  expect(getIsRed(RedPointId.活动_每日累冲奖励)).toBe(true);

  const { endTime } = (await game.view('ActionMRLCLayer')).info!;
  // Stops five seconds short of the round's end to see the row still there. The six seconds that
  // pass next cross the end, which must take the whole hub away.
  await game.leap(endTime - now() - 5000);
  await game.see(row);
  await game.pass(6000);
  await game.seeNoMore('ActionBgLayer');
  const { payamount, mrlcinfo } = await game.ask(ActMrlcInfoRequest);
  expect([payamount, mrlcinfo[0]!.canget, getIsRed(RedPointId.活动_每日累冲奖励)]).toEqual([0, 3, false]);
});

it('counts a day once, and only for one payment of six yuan', async () => {
  const game = await testGame('middle');
  const row = 'ActionLCHLLayer list_array[0]';
  await game.open('ActionBgLayer', [ActHubType.TYPE_活动, ActType.TYPE_累充好礼]);
  // Two payments on one day may add only one day, as the （1/2） below confirms.
  await payAndGoOn(game, SIX_YUAN, SIX_YUAN);
  await game.leap('day');
  // Neither 300 nor 599 counts for the second day, though together they make 899, so the payments
  // of a day are not added up.
  for (const price of [300, 599]) {
    // Object.assign writes the test's price over the placed order and returns that same order,
    // whose id is then paid.
    const orderid = game.onServer((player) => Object.assign(placeOrder(player, SIX_YUAN), { price }).id);
    endPayment(game.server.game, { orderid, outcome: 'pay' });
    await game.closeRewards();
  }
  // Claiming puts the red point out, so its return after the next payment can only come from the
  // second day.
  await game.tap(`${row} btn_go`);
  await game.closeRewards();
  expect([game.text(`${row} lab_num`), getIsRed(RedPointId.活动_累冲天数奖励)]).toEqual(['（1/2）', false]);
  await payAndGoOn(game, SIX_YUAN);
  expect([game.text(`${row} lab_num`), getIsRed(RedPointId.活动_累冲天数奖励)]).toEqual(['（2/2）', true]);
});
