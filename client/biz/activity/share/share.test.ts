/*
 * Plays both share dialogs against the test game. The first test follows one share from reward to
 * closing and through the wait until the next. The second claims a milestone and the collection's
 * reward, and checks when each button may be used.
 */
import { expect, it, onTestFinished, vi } from 'vitest';
import { Result } from '../../../../protocol/enums/result';
import {
  WeiXinInviteFriendsCollectDrawRewardRequest,
  WeiXinOnlineDrawRewardRequest,
} from '../../../../protocol/messages';
import { invitedBy } from '../../../../server/features/activity/share';
import { testGame } from '../../../../tests/testGame';

it('closes on a granted share, and lets the player share again after the wait', async () => {
  const game = await testGame('middle');
  await game.open('ActShareLayer');
  // The draw is requested directly and not by a tap, so the layer has to react to a reply it did
  // not ask for.
  await game.ask(WeiXinOnlineDrawRewardRequest);
  await game.view('RewardLayer');
  await game.seeNoMore('ActShareLayer');
  await game.closeRewards();
  await expect(game.ask(WeiXinOnlineDrawRewardRequest)).rejects.toThrow(`${Result.ActCannotGet}`);

  // A day less 90 seconds leaves about a minute and a half, so the label starts with 00:01. The 91
  // seconds passed below run beyond the end, and the button must come back by itself.
  await game.leap(86_400_000 - 90_000);
  const page = await game.open('ActShareLayer');
  await game.until(() => page.btn_share.disabled);
  expect(page.lab_time.text).toMatch(/^00:01:\d\d后可分享$/);
  await game.pass(91_000);
  expect([page.btn_share.disabled, page.lab_time.visible]).toEqual([false, false]);
});

it('pays milestones that are reached, and the collection only to who came from it', async () => {
  const game = await testGame('middle');
  // Three invited players are written straight into the server's record, which leaves the third
  // milestone at (3/5).
  game.onServer((player) => Object.assign(invitedBy(player), { count: 3 }));
  const page = await game.open('ActCollectLayer', [0]);
  await game.until(() => page.info);
  expect(page.btn_get.disabled).toBe(true);
  expect(game.text('ActCollectLayer list_array[2] lab_num')).toBe('(3/5)');

  // The page has already drawn itself without this scene, and showInfo is where it is read. The
  // milestone claimed next refreshes the page and so opens the collection's reward.
  vi.stubGlobal('enterOption', { scene: 1089 });
  // Registered as a finishing step, so the stub is undone even when an expectation fails.
  onTestFinished(() => void vi.stubGlobal('enterOption', undefined));
  await game.tap('ActCollectLayer list_array[0] btn_get');
  await game.view('RewardLayer');
  await game.closeRewards();
  // The claimed milestone has moved behind those still open.
  expect(page.info!.ifns.map(({ id }) => id)).toEqual([2, 3, 4, 1]);

  await game.tap(page.list_type.tab(1)!);
  await game.tap(page.btn_get);
  await game.until(() => page.info!.collect);
  expect(page.btn_get.disabled).toBe(true);
  await expect(game.ask(WeiXinInviteFriendsCollectDrawRewardRequest)).rejects.toThrow(`${Result.ActHadGet}`);
});
