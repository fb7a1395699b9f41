/*
 * Plays the growth fund from before the purchase to the last claim open at level 20, through the
 * real page and against the server. Requests sent directly check the server's refusals, while taps
 * check the button, the order of the rows and the red point.
 */
import { expect, it } from 'vitest';
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ActCzjjDrawRewardRequest, ActCzjjDrawRewardResponse } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { purchase } from '../../../../tests/testPurchase';
import { closePopups } from '../../../app/dev/play/enterGame';
import { getIsRed } from '../../../core/general/redPoints';

it('pays each reached level once after the purchase, and lists the taken ones last', async () => {
  const game = await testGame('new');
  // Lit while a reward waits to be claimed.
  const isLit = () => getIsRed(RedPointId.活动_成长基金奖励);
  const claim = (id: number) => game.ask(ActCzjjDrawRewardRequest, { id });
  await game.gm('levelUp_20');
  await closePopups(game);
  await game.open('ActionBgLayer', [ActHubType.TYPE_福利, ActType.TYPE_成长基金]);
  const page = await game.view('ActionCZJJLayer');
  expect([game.text('ActionCZJJLayer btn_buy'), isLit()]).toEqual(['￥98元购买', false]);
  // Level 1 is reached by now, yet without the purchase the server refuses it just like a level
  // not reached.
  await expect(claim(1)).rejects.toThrow(`${Result.ActNOFinish}`);

  await purchase(game, 'ActionCZJJLayer btn_buy');
  expect([page.btn_buy.visible, isLit()]).toEqual([false, true]);
  // The slice is taken once, before any claim reorders the levels. Each claimed level sinks to the
  // end, so the next one to claim is again in row 0.
  for (const { leftcur, rightcur } of page.info!.czjjinfos.slice(0, 2)) {
    await game.tap('ActionCZJJLayer list_array[0] btn_receive', 2);
    await game.closeRewards();
    expect([leftcur, rightcur]).toMatchObject(game.received(ActCzjjDrawRewardResponse).at(-1)!.display);
  }
  expect(page.info!.czjjinfos.map(({ id }) => id)).toEqual([3, 4, 5, 6, 7, 8, 9, 10, 1, 2]);
  // Row 0 now holds level 3, which is not reached, so its button is disabled and no red point is
  // left.
  expect([page.list_array.cells[0]!.btn_receive.disabled, isLit()]).toEqual([true, false]);
  await expect(claim(1)).rejects.toThrow(`${Result.ActHadGet}`);
  await expect(claim(3)).rejects.toThrow(`${Result.ActNOFinish}`);
});
