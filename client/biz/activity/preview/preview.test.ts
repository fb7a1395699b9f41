/*
 * Checks both preview layers against a test game: how the flip-card pool is ordered and thinned,
 * and which mode of the reward preview sends a request. The first test hands the view a made-up
 * reply, the second compares the list with what the server really sent.
 */
import { expect, it } from 'vitest';
import { ActType } from '../../../../protocol/enums/activity';
import { RewardType } from '../../../../protocol/enums/reward';
import { ActFlopCardJackpotResponse, ActGhostGachaHeroJackpotResponse } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { RewardPreviewType } from './ActRewardPreviewLayer';

it('lists a prize of the pool once, the highest row first', async () => {
  const game = await testGame('middle');
  // A mode other than FLIP_CARD, so the constructor sends no request and no real reply can replace
  // the made-up one.
  const NO_POOL = 1;
  const view = await game.open('ActItemPreviewLayer', [NO_POOL]);
  const row = (id: number, number: number) => ({ id, display: { type: RewardType.TYPE_GOLD, dataId: -1, number } });
  // By falling id the numbers are 90, 50, 70, 50; the last equals the second in type, dataId and
  // number, so three remain.
  const jackpot = [row(1, 50), row(3, 50), row(2, 70), row(4, 90)];
  view.showInfo(Object.assign(new ActFlopCardJackpotResponse(), { jackpot }));
  expect(view.list_array.array).toMatchObject([{ number: 90 }, { number: 50 }, { number: 70 }]);
});

it('asks for the pool of gods and demons in that mode alone', async () => {
  const game = await testGame('middle');
  await game.gm(`activity_${ActType.TYPE_神魔卡池}_1`);
  const empty = await game.open('ActRewardPreviewLayer', [RewardPreviewType.GHOST_HEROES]);
  expect([empty.list_array.array, game.received(ActGhostGachaHeroJackpotResponse)]).toEqual([[], []]);
  empty.close();
  // The first layer must be gone before the next one opens, or the wait for `list_array[0]` could
  // look at the old view.
  await game.seeNoMore('ActRewardPreviewLayer');
  const view = await game.open('ActRewardPreviewLayer', [RewardPreviewType.GHOST_POOL]);
  // The reply comes after the opening, so the list is compared once its first cell is there.
  await game.see('ActRewardPreviewLayer list_array[0]');
  expect(view.list_array.array).toMatchObject(game.received(ActGhostGachaHeroJackpotResponse)[0]!.display);
});
