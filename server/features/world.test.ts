/*
 * Checks the two things the world tells players unasked: a new world level, and activities that
 * open or close. The clock is a variable of the test, so levels and days pass only when it is
 * moved.
 */
import { expect, it } from 'vitest';
import { ActType } from '../../protocol/enums/activity';
import {
  ActiveOpenAndCloseNotification,
  PlayerGMOrderRequest,
  StartGameRequest,
  WorldLevelNotification,
} from '../../protocol/messages';
import { TestPlayer } from '../testPlayer';
import { testServer } from '../testServer';

let now = Date.UTC(2030, 0, 1);
const server = testServer({ now: () => now });

it('tells who is in the game when the world level rises and when activities come and go', async () => {
  const player = await TestPlayer.join(server, 'middle');
  const { worldlevel, actopens } = await player.ask(StartGameRequest);
  const state = (type: ActType) => actopens.find(({ acttype }) => acttype === type)!.state;
  expect([worldlevel, state(ActType.TYPE_点金冲榜), state(ActType.TYPE_副本冲榜)]).toEqual([35, 1, 0]);

  await player.ask(PlayerGMOrderRequest, { order: 'levelUp_80' });
  now += 1000;
  // The world stays 10 behind its strongest player: 80 - 10 = 70.
  expect((await player.next(WorldLevelNotification)).worldlevel).toBe(70);

  now += 24 * 3600_000;
  await player.next(ActiveOpenAndCloseNotification);
  // One message for each state that changed; activities that stayed as they were are not
  // mentioned.
  expect(player.all(ActiveOpenAndCloseNotification).map(({ actopens }) => ({ ...actopens }))).toEqual([
    { acttype: ActType.TYPE_点金冲榜, state: 0 },
    { acttype: ActType.TYPE_副本冲榜, state: 1 },
  ]);
  player.leave();
});
