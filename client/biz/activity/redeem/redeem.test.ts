/*
 * Checks the redeeming of codes, first through the page and then by direct requests. It covers
 * spelling, repeated use, unknown and expired codes, and the pause after too many wrong guesses.
 */
import { expect, it } from 'vitest';
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { Result } from '../../../../protocol/enums/result';
import { ActRedeemCodeDrawRewardRequest } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { HOUR } from '../../../core/utils/durations';

it('redeems a code once however it is written, and keeps what was typed', async () => {
  const game = await testGame('new');
  // A week goes by first, so that KAIFU7DAYS is refused as expired at the end of the loop.
  await game.leap(7 * 24 * HOUR);
  await game.open('ActionBgLayer', [ActHubType.TYPE_福利, ActType.TYPE_兑换码]);
  const page = await game.view('ActionDHMLayer');
  const enter = async (code: string) => {
    await game.type('ActionDHMLayer edit_num', code);
    await game.tap('ActionDHMLayer btn_receive');
    expect(page.edit_num.text).toBe(code);
  };
  // The leading space and the small letters still redeem the code, and LIUJIE888 below is then
  // refused as already taken.
  await enter(' liujie888');
  await game.closeRewards();
  // The name constructor is inherited by plain objects, so a bare property lookup would find
  // something under it; it must count as unknown.
  for (const [code, toast] of [
    ['LIUJIE888', '奖励已领取'],
    ['constructor', '兑换码不存在'],
    ['KAIFU7DAYS', '已失效'],
  ] as const) {
    await enter(code);
    await game.until(() => game.toasts.includes(toast));
  }
});

it('takes no code for an hour from a player who guesses', async () => {
  const game = await testGame('new');
  const redeem = (redeemcode: string) => game.ask(ActRedeemCodeDrawRewardRequest, { redeemcode });
  // The guesses 0 to 9 use up ten tries. The eleventh request carries a valid code and is refused
  // all the same, until the hour is over.
  for (let guess = 0; guess < 10; guess++)
    await expect(redeem(`${guess}`)).rejects.toThrow(`${Result.ActNoRedeemCode}`);
  await expect(redeem('LIUJIE888')).rejects.toThrow(`${Result.ActRedeemTooOften}`);
  await game.leap(HOUR);
  expect((await redeem('LIUJIE888')).display).toHaveLength(3);
});
