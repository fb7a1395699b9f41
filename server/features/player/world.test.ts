/*
 * Checks what a connected client is told about the world level, activities, finished tasks and the
 * clock. The tests share one server, so days passed in one are gone for the next, and each player
 * leaves at the end. Most tests act through a request and then look at the notifications that came
 * besides the reply.
 */
import { expect, it } from 'vitest';
import { Goal, tasks } from '../../../content/tables/tasks';
import { ActType } from '../../../protocol/enums/activity';
import { Result } from '../../../protocol/enums/result';
import {
  ActiveOpenAndCloseNotification,
  ChatNotification,
  GachaHeroRequest,
  HeartbeatResponse,
  HerosRequest,
  PlayerGMOrderRequest,
  StartGameRequest,
  TipsDialogNotification,
  WorldLevelNotification,
} from '../../../protocol/messages';
import { daily, HOUR, MINUTE } from '../../game/time/periods';
import { post, TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

/**
 * The start is a fixed moment, because which activities are open depends on the day and the tests
 * expect exact states.
 */
const server = testServer({ now: () => Date.UTC(2030, 0, 1) });

it('tells who is in the game when the world level rises and when activities come and go', async () => {
  const player = await TestPlayer.join(server, 'middle');
  const { worldlevel, actopens } = await player.ask(StartGameRequest);
  const state = (type: ActType) => actopens.find(({ acttype }) => acttype === type)!.state;
  expect([worldlevel, state(ActType.TYPE_点金冲榜), state(ActType.TYPE_副本冲榜)]).toEqual([127, 1, 0]);

  // The twenty highest are invented, at 125 to 130, until this one takes the place of the last.
  const told = () => player.all(WorldLevelNotification).map(({ worldlevel }) => worldlevel);
  const before = told();
  // Level 120 lies below the lowest invented leader at 125, so the mean does not move and nothing
  // is told.
  await player.ask(PlayerGMOrderRequest, { order: 'levelUp_120' });
  expect(told()).toEqual(before);
  // At 185 the player replaces a leader of 125, which adds 60 to the sum and 60 / 20 = 3 to the
  // mean: 127 becomes 130.
  await player.ask(PlayerGMOrderRequest, { order: 'levelUp_185' });
  expect(told().at(-1)).toBe(130);

  server.pass(daily);
  await player.ask(HerosRequest);
  // The whole list is compared, so an activity told without a change of state would fail the test
  // as well.
  expect(player.all(ActiveOpenAndCloseNotification).map(({ actopens }) => ({ ...actopens }))).toEqual([
    { acttype: ActType.TYPE_养成礼包, state: 0 },
    { acttype: ActType.TYPE_等级礼包限时, state: 0 },
    { acttype: ActType.TYPE_点金冲榜, state: 0 },
    { acttype: ActType.TYPE_副本冲榜, state: 1 },
  ]);
  player.leave();
});

it('opens activities for a player who has come far enough', async () => {
  const player = await TestPlayer.join(server, 'new');
  const { actopens } = await player.ask(StartGameRequest);
  expect(actopens.find(({ acttype }) => acttype === ActType.TYPE_每日首充)?.state).toBe(0);
  await player.ask(PlayerGMOrderRequest, { order: 'levelUp_10' });
  // The notification is sent after the reply to the order, so the reply alone does not mean that
  // it has arrived.
  await player.next(ActiveOpenAndCloseNotification);
  const news = player.all(ActiveOpenAndCloseNotification).map(({ actopens }) => actopens!);
  expect(news).toContainEqual(expect.objectContaining({ acttype: ActType.TYPE_每日首充, state: 1 }));
  player.leave();
});

it('tells who finishes a task, and counts the daily ones anew each day', async () => {
  const player = await TestPlayer.join(server, 'rich.tasks');
  // Runs the act, then waits for the dialog and returns its numbers, the first of which is the id
  // of the finished task.
  const finished = async (act: () => Promise<unknown>) => {
    await act();
    return (await player.next(TipsDialogNotification)).intListPram;
  };
  const summon = () => player.ask(GachaHeroRequest, { type: 4, times: 1 });
  await player.ask(StartGameRequest);
  const today = await finished(summon);
  expect(tasks.find(today[0]!)).toMatchObject({ type: 0, finish: Goal.summon });
  await summon();
  server.pass(daily);
  // The same ids a day later show that the task could be finished anew.
  expect(await finished(summon)).toEqual(today);
  player.leave();
});

it("moves the clock on at the operator's order: the client is told the time, and due jobs run", async () => {
  const player = await TestPlayer.join(server, 'new.waiting');
  const pass = async (fields: object) =>
    (await post<{ result: number }>(server, 'operator', { order: 'pass', ...fields })).result;
  const before = server.game.now();
  // The wrong orders have no time at all, a negative one, a text, one too far ahead, and a name
  // that every plain object inherits and a careless lookup would find. The exact timestamp
  // expected below also shows that none of them moved the clock.
  for (const wrong of [{}, { ms: -1 }, { ms: '5' }, { ms: 1e15 }, { to: 'constructor' }])
    expect(await pass(wrong)).toBe(Result.ParamError);
  expect(await pass({ ms: HOUR })).toBe(0);
  expect((await player.next(HeartbeatResponse)).timestamp).toBe(before + HOUR);
  // Each minute one of the invented players says something, not always where this one hears it.
  for (let minute = 0; minute < 7; minute++) await pass({ ms: MINUTE });
  await player.next(ChatNotification);
  await pass({ to: 'week' });
  // The server's week starts at midnight eight hours ahead of UTC, which is Sunday 16:00 UTC.
  // Adding the eight hours makes the UTC text show Monday 00:00.
  expect(new Date(server.game.now() + 8 * HOUR).toUTCString()).toMatch(/^Mon.* 00:00:00/);
  player.leave();
});
