/*
 * Plays the contests side by side on a test server and checks what must survive a restart: the
 * player's standing, the running seasons and the letters that pay rewards. The first test moves
 * the clock through more than a week, mostly while the server stands still, and counts letters by
 * title, so the hours passed matter as much as the requests. The second checks that two real
 * players both appear in the rankings.
 */
import { expect, test } from 'vitest';
import { KowState } from '../../../protocol/enums/tournament';
import {
  ArenaChanllengeRecordRequest,
  ArenaChanllengeStartRequest,
  ArenaChanllengeUIRequest,
  ArenaRankRequest,
  BattlePlayRequest,
  KowFinalFanRequest,
  KowFinalInfoRequest,
  KowUIRequest,
  PlainsArenaChanllengeRequest,
  PlainsArenaMainRequest,
  StairwayChanllengeRequest,
  StairwayRankRequest,
  StairwayUIRequest,
  WuchaoFormatRequest,
  WuchaoPoisonRequest,
  WuchaoRankRequest,
  WuchaoUIRequest,
} from '../../../protocol/messages';
import { DAY, HOUR, weekly } from '../../game/time/periods';
import { ladderBoard } from '../../rules/contest/ladder';
import { raidRanking } from '../../rules/contest/raid/raidRanking';
import { storedSeason } from '../../rules/contest/tournament/state';
import { mailboxOf } from '../../rules/social/letters';
import type { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

const { join } = server;

/** One fight in arena, ladder and plains, and one fallen guard in the vault. */
async function playEverywhere(who: TestPlayer): Promise<void> {
  const { oppo } = await who.ask(ArenaChanllengeUIRequest);
  await who.ask(ArenaChanllengeStartRequest, { code: oppo[0]!.playerInfo!.playerCode });
  await who.ask(StairwayChanllengeRequest, { rank: (await who.ask(StairwayUIRequest)).show[0]!.rank });
  await who.ask(PlainsArenaChanllengeRequest, { rank: (await who.ask(PlainsArenaMainRequest)).show[0]!.rank });
  // The vault's page is asked twice, as the enemy to poison is read after the team has been set.
  await who.ask(WuchaoFormatRequest, { heros: [(await who.ask(WuchaoUIRequest)).heros[0]!.code] });
  await who.ask(WuchaoPoisonRequest, { code: (await who.ask(WuchaoUIRequest)).event[0]!.code });
}

async function standingOf(who: TestPlayer) {
  return {
    arenaFights: (await who.ask(ArenaChanllengeUIRequest)).weektimes,
    onLadder: (await who.ask(StairwayUIRequest)).rank > 0,
    plainsWins: (await who.ask(PlainsArenaMainRequest)).win,
    raidEnemies: (await who.ask(WuchaoUIRequest)).event.filter(({ hp }) => hp > 0).length,
    tournament: (await who.ask(KowUIRequest)).state,
  };
}

test('all contests outlast a restart, go on while the server stands still, and pay each reward once', async () => {
  server.pass(weekly);
  let who = await join('all.restart');
  // The player joins again under the same name, and `who` moves on to the new client; `paid` reads
  // it at the time of the call.
  const restart = async (stillFor: number) => {
    await server.restart(stillFor);
    who = await join('all.restart');
  };
  // Counts letters by the start of their titles, in the order of `contests`, so a title may go on
  // after the name.
  const paid = () =>
    server.game.turn((turn) => {
      const titles = mailboxOf(turn.player(who.code)).letters.map(({ title }) => title);
      const contests = ['论道会每日', '论道会赛季', '天梯争霸', '修罗试炼', '天下第一竞猜', '天下第一赛季'];
      return contests.map((name) => titles.filter((title) => title.startsWith(name)).length);
    });

  // Ladder and plains are still closed when the week begins; thirteen hours later both take
  // challenges.
  server.pass(13 * HOUR);
  await playEverywhere(who);
  // Written straight into the stored season, so that the tournament has a letter to send this
  // player at its end.
  server.game.turn((turn) => {
    storedSeason(turn).fought[who.code] = 1000;
  });
  await restart(HOUR);
  const played = { arenaFights: 1, onLadder: true, plainsWins: 1 };
  expect(await standingOf(who)).toEqual({ ...played, raidEnemies: 4, tournament: KowState.GROUP });

  await restart(3 * DAY);
  expect(await standingOf(who)).toEqual({ ...played, raidEnemies: 0, tournament: KowState.TOP8 });
  const [match] = (await who.ask(KowFinalInfoRequest)).finalInfo;
  await who.ask(KowFinalFanRequest, { finalCode: match!.finalCode, code: match!.players[0]!.playerInfo!.playerCode });
  // It is 14:00 on the fourth day: the arena's evening at 21:00 has passed three times, and no
  // week has ended.
  expect(paid()).toEqual([3, 0, 0, 0, 0, 0]);

  await restart(4 * DAY);
  await restart(HOUR);
  // Four more days add four evenings, 3 + 4 = 7, and one end of the week for the others. The
  // second restart, an hour later, must add nothing.
  expect(paid()).toEqual([7, 1, 1, 1, 1, 1]);
  expect(await standingOf(who)).toMatchObject({
    arenaFights: 0,
    onLadder: false,
    plainsWins: 0,
    tournament: KowState.GROUP,
  });
  // The fight of the week before is still on record, and its stored battle must replay to the same
  // result.
  const [record] = (await who.ask(ArenaChanllengeRecordRequest)).records;
  expect((await who.ask(BattlePlayRequest, { battleCode: record!.record })).playback?.result).toBe(record!.result);
});

test('two real players see each other in the rankings of arena, ladder and vault', async () => {
  const both = [await join('all.one'), await join('all.other')];
  // Ladder and vault standings are written directly; the arena lists both players although neither
  // has fought.
  server.game.turn((turn) => {
    for (const [index, { code }] of both.entries()) {
      ladderBoard.win(turn.player(code), index + 1);
      raidRanking.note(turn, code, 1500);
    }
  });
  const codes = both.map(({ code }) => code);
  for (const who of both) {
    const lists = [
      await who.ask(ArenaRankRequest),
      await who.ask(StairwayRankRequest),
      await who.ask(WuchaoRankRequest),
    ];
    for (const { rank } of lists)
      expect(rank.map(({ playerInfo }) => playerInfo?.playerCode)).toEqual(expect.arrayContaining(codes));
  }
});
