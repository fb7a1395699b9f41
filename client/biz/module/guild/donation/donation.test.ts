/*
 * Plays one day of donating against a test server: a chest refused before the donation, a look at
 * another, the donation itself, then a chest claimed. Progress and experience are set on the
 * server beforehand so that a single donation carries the guild over a level.
 */
import { expect, test } from 'vitest';
import { UnionContributeBonusRequest, UnionContributeRequest } from '../../../../../protocol/messages';
import { donatedToday } from '../../../../../server/rules/guild/growth';
import { guildFor } from '../../../../../server/rules/guild/rights';
import { testGame } from '../../../../../tests/testGame';
import type { Picture } from '../../../../engine/nodes/picture';
import { UISkin } from '../../../../ui/tables/UISkin';

const chest = (number: number) => `GangJuanXianLayer box_${number} img_box`;

test('a donation raises the guild in both views and opens the way to the chests', async () => {
  const game = await testGame('all');
  const setProgress = (progress: number) =>
    game.onServer((player, turn) => (donatedToday(turn, guildFor(player)).progress = progress));
  setProgress(750);
  game.onServer((player) => (guildFor(player).exp = 35_900));
  await game.tap('MainMenuLayer btn_gang');
  await game.see('GangMainLayer btn_donate img_red');
  await game.tap('GangMainLayer btn_donate');
  const view = await game.view('GangJuanXianLayer');
  await game.tap(chest(1));
  await game.pass(1000);
  // Chest 1 is within reach at 750, yet without a donation the tap ends in a tip and no request is
  // sent.
  expect([game.toasts.at(-1), game.sent(UnionContributeBonusRequest)]).toEqual(['先捐献才能领取宝箱', []]);
  await game.tap(chest(2));
  await game.tap('PublicReceiveLayer btn_receive');

  // Two taps, one request. From 750 the progress rises by 220 to 970, and 35,900 experience passes
  // into level 4 with 200 left over.
  await game.tap(view.btn_donate3, 2);
  expect(game.sent(UnionContributeRequest)).toHaveLength(1);
  expect([view.lab_progress.text, view.lab_exp.text, view.lab_sizeNext.text]).toEqual([
    '捐献进度:970',
    '200/84000',
    '60',
  ]);
  expect([view.btn_donate1.disabled, game.text('GangMainLayer lab_level')]).toEqual([true, '4级']);

  // Changed on the server's side, so that a refused claim can be seen too.
  setProgress(0);
  await game.tap(chest(1));
  await game.until(() => game.toasts.includes('捐献积分还不够'));
  setProgress(970);
  await game.pass(2000);
  await game.tap(chest(1));
  await game.closeRewards();
  expect(game.find<Picture>(chest(1))!.skin).toBe(UISkin.BOX_SKIN[2]);
  expect(game.find('GangMainLayer btn_donate img_red')).toBeUndefined();
});
