/** The guild's and the world's events go on while the server stands still, and pay once. */
import { expect, it } from 'vitest';
import { UnionWarState } from '../../protocol/enums/guild';
import { Result } from '../../protocol/enums/result';
import { SiegeState } from '../../protocol/enums/siege';
import * as m from '../../protocol/messages';
import { DAY, HOUR, MINUTE, weekly } from '../../server/game/time/periods';
import { siegeRounds } from '../../server/rules/contest/siege/round';
import { membersOf } from '../../server/rules/guild/guilds';
import { expel } from '../../server/rules/guild/members';
import { guildFor } from '../../server/rules/guild/rights';
import { mailboxOf } from '../../server/rules/social/letters';
import { TestPlayer } from '../../server/testPlayer';
import { testServer } from '../../server/testServer';

/**
 * The clock starts on a Sunday at one in the morning, UTC+8, whatever day the tests run on. Each
 * test first passes to the turn of a week or of a siege round and counts its hours from there.
 */
const server = testServer({ now: () => Date.parse('2030-01-06T01:00+08:00') });

/**
 * Restarts the server after it has stood still for the given time, then logs the named players in
 * again so that they can go on asking. With 0 no time goes by, and the restart tests only what is
 * kept; with more, whatever fell due meanwhile has to be made up for.
 */
async function stop(stillFor: number, ...players: TestPlayer[]): Promise<void> {
  await server.restart(stillFor);
  for (const player of players) await player.logIn(server);
}

/**
 * Titles are listed with their repeats, so an event that pays twice shows up as a longer list.
 */
const lettersOf = (who: TestPlayer, event: string) => who.letters(event).map(({ title }) => title);

it('a guild battle begins, keeps its blows and ends in chests', async () => {
  const player = await TestPlayer.join(server, 'rich.soldier');
  const war = () => player.ask(m.UnionWarRequest);
  server.pass(weekly);
  expect((await war()).state).toBe(UnionWarState.NONE);

  // The battle is due to begin while the server stands still, and is found a minute after its
  // beginning.
  await stop(12 * HOUR + MINUTE, player);
  const { code } = (await war()).oppoForts.at(-1)!;
  await player.ask(m.UnionWarChanllengeRequest, { code, star: 1 });
  const fought = await war();
  expect(fought).toMatchObject({ state: UnionWarState.WAR, times: 1 });
  // No time passes here, so any difference between the two replies is something that the restart
  // lost.
  await stop(0, player);
  expect(await war()).toEqual(fought);

  await stop(8 * HOUR, player);
  const settling = await war();
  // At 20 hours and a minute the battle is being settled, but its letter is not sent yet; that
  // comes during the next two hours.
  expect([settling.state, settling.oppo!.star > 0, lettersOf(player, '宗门战')]).toEqual([
    UnionWarState.SETTLE,
    true,
    [],
  ]);

  await stop(2 * HOUR, player);
  // Both chests are picked before the restart, and neither has been opened. The second is
  // therefore refused because the player has already had a chest, not because this one is empty.
  const [first, second] = (await player.ask(m.UnionWarBoxRequest)).box.filter(({ reward }) => !reward);
  expect((await player.ask(m.UnionWarBoxGetRequest, first)).rewards).toHaveLength(1);
  await stop(0, player);
  expect((await player.ask(m.UnionWarBoxGetRequest, second)).result?.number).toBe(Result.UnionWarBoxHasGet);
  expect([(await war()).state, lettersOf(player, '宗门战')]).toEqual([UnionWarState.NONE, ['宗门战排名奖励']]);
});

it('the red cliff keeps a battle and its levels, and pays its week', async () => {
  const player = await TestPlayer.join(server, 'all.climber');
  const finished = async () => (await player.ask(m.ChibiMainRequest)).boss[0]!.finish;
  server.pass(weekly);
  // Letters that the turn of the week has brought are thrown away, so the list at the end holds
  // just what comes later.
  server.game.turn((turn) => void (mailboxOf(turn.player(player.code)).letters.length = 0));
  await player.ask(m.ChibiChanllengeRequest, { id: 101 });
  // The battle is fought but not yet cleared when the server stops. The clear that follows names
  // it by this code, so it succeeds only if the server has kept the battle.
  const battleCode = (await player.ask(m.ChibiChanllengeExecuteRequest)).battleResp!.playback!.battlecode;
  await stop(5 * MINUTE, player);
  await player.ask(m.ChibiChanllengeBattleClearRequest, { battleCode });
  expect([await finished(), (await player.ask(m.ChibiMainRequest)).times]).toEqual([1, 19]);

  await stop(7 * DAY, player);
  // A second restart without any time between would show a reward that is paid again at each
  // start.
  await stop(0, player);
  expect([await finished(), lettersOf(player, '仙界讨伐')]).toEqual([0, ['仙界讨伐排名奖励']]);
});

it('both bosses keep their wounds, and their letters come', async () => {
  const player = await TestPlayer.join(server, 'rich.hunter');
  const bosses = async () => [await player.ask(m.WorldBossUIRequest), await player.ask(m.UnionBossRequest)];
  server.pass(weekly);
  await stop(DAY + 9 * HOUR, player);
  await player.ask(m.WorldBossChanllengeRequest);
  await player.ask(m.UnionBossChanllengeExecuteRequest);
  const wounded = await bosses();
  expect(wounded).toMatchObject([{ times: 1 }, { times: 2 }]);
  await stop(0, player);
  expect(await bosses()).toEqual(wounded);

  // With the 33 hours before, this makes 7 days and 9 hours, so the week has turned while the
  // server stood still.
  await stop(6 * DAY, player);
  await stop(0, player);
  expect([lettersOf(player, '讨伐魔王'), lettersOf(player, '宗门首领')]).toEqual([
    ['讨伐魔王伤害奖励', '讨伐魔王排名奖励'],
    ['宗门首领击杀奖励', '宗门首领排名奖励'],
  ]);
});

it('the siege chooses its guards, is fought, and has one winner', async () => {
  const [guard, attacker] = [await TestPlayer.join(server, 'all'), await TestPlayer.join(server, 'rich')];
  const siege = () => attacker.ask(m.GuardUIRequest);
  server.pass(siegeRounds);
  // The turn of the round may itself have brought this letter, so only the increase is checked at
  // the end.
  const before = lettersOf(guard, '当选仙界守将').length;
  server.pass(2 * DAY);
  expect((await siege()).state).toBe(SiegeState.VACANT);
  // Two days into the round the posts are vacant. The choice falls into this standstill, which
  // ends at three days and one hour.
  await stop(DAY + HOUR, guard, attacker);
  expect((await siege()).state).toBe(SiegeState.CHOSEN);

  await stop(11 * HOUR, guard, attacker);
  await attacker.ask(m.GuardChanllengeRequest);
  const running = await siege();
  expect(running.info!.my!.damage).toBeGreaterThan(0);
  await stop(0, guard, attacker);
  expect(await siege()).toEqual(running);

  await stop(10 * HOUR, guard, attacker);
  const { state } = await siege();
  // Asking for the reward also takes it, so a second call for the same player is expected to bring
  // nothing.
  const opens = async (who: TestPlayer) => (await who.ask(m.GuardRewardRequest)).rewards.length > 0;
  // Who wins is left to the battle. The state says which side it was, and the reward has to go to
  // that side and not to the other.
  expect([await opens(guard), await opens(attacker)]).toEqual([state === SiegeState.HELD, state === SiegeState.TAKEN]);
  await stop(0, guard, attacker);
  expect([await opens(guard), await opens(attacker)]).toEqual([false, false]);
  expect([lettersOf(guard, '当选仙界守将').length - before, lettersOf(attacker, '保卫仙界')]).toEqual([
    1,
    ['保卫仙界排名奖励'],
  ]);
});

it('a guild that is too small when its battle begins has no opponent', async () => {
  const leader = await TestPlayer.join(server, 'all.few');
  server.pass(weekly);
  server.pass(12 * HOUR - MINUTE);
  server.game.turn((turn) => {
    const player = turn.player(leader.code);
    const guild = guildFor(player);
    // The slice is a list of its own, so expelling members does not disturb the loop. The first
    // member stays.
    for (const { code } of membersOf(turn, guild).slice(1)) expel(player, guild, code);
  });
  // The standstill runs from a minute before the twelfth hour to 59 minutes after it, so the
  // battle begins for a guild that has already shrunk.
  await stop(HOUR, leader);
  expect((await leader.ask(m.UnionWarRequest)).state).toBe(UnionWarState.BYE);
});
