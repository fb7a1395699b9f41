/*
 * Plays the hall of seats through requests, with two strong players who fight for the same seat
 * and two others who are turned away. The main test is one story: each challenge builds on the
 * seats, evolutions and waiting time left by the one before. Titles and power are read from the
 * player card, as other players would see them.
 */
import { expect, test } from 'vitest';
import { seats } from '../../../content/tables/trial/warGod';
import { Result } from '../../../protocol/enums/result';
import { GodWarChanllengeExecuteRequest, GodWarRequest, PlayerInfoRequest } from '../../../protocol/messages';
import { MINUTE } from '../../game/time/periods';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

const challenge = async (client: TestPlayer, id: number, evolve = 1) =>
  (await client.ask(GodWarChanllengeExecuteRequest, { id, evolve })).result?.number;
const cardOf = async (client: TestPlayer) =>
  (await client.ask(PlayerInfoRequest, { playerCode: client.code })).playerInfo!;

test('a player holds one seat, whose title counts and leaves with it', async () => {
  const [first, second] = [await TestPlayer.join(server, 'all.first'), await TestPlayer.join(server, 'all.second')];
  const bare = await cardOf(first);
  const hall = async () =>
    (await first.ask(GodWarRequest)).info.map(({ evolve, occupant }) => [evolve, occupant?.nickname]);

  // Only steps of 1, 5 and 10 are allowed. This refusal starts no waiting time, so the next
  // challenge goes through at once.
  expect(await challenge(first, 204, 3)).toBe(Result.ParamError);
  await challenge(first, 204, 5);
  expect(await challenge(first, 206)).toBe(Result.GodWarCoolDown);
  // Exactly the waiting time is enough, as the rule refuses only before that moment.
  server.pass(3 * MINUTE);
  await challenge(first, 206);
  // Seat 204 is empty again but keeps its evolution of 5; seat 206 went from 0 to 1.
  expect(await hall()).toMatchObject({ 3: [5, undefined], 5: [1, bare.nickname] });
  const seated = await cardOf(first);
  expect(seated.title).toBe(seats.find(206)!.itemValue.id);
  expect(seated.power).toBeGreaterThan(bare.power);

  await challenge(second, 206, 10);
  // The evolution adds up across holders: 1 from the first player and 10 from the second.
  expect((await hall())[5]).toEqual([11, (await cardOf(second)).nickname]);
  expect(await cardOf(first)).toMatchObject({ title: bare.title, power: bare.power });
});

test('a rank below the limit may not challenge', async () => {
  expect(await challenge(await TestPlayer.join(server, 'middle'), 205)).toBe(Result.GodWarArenaRankNotFit);
});

test('a beginner is not shown the hall', async () => {
  const { result } = await (await TestPlayer.join(server, 'new')).ask(GodWarRequest);
  expect(result?.number).toBe(Result.FunctionNotOpen);
});
