/*
 * Drives the ladder through its requests, with a clock that jumps to the phases of its week. Each
 * test begins by passing to a new week and joins under names of its own. Where a place or an arena
 * score is needed, it is written to the board directly; the answers, the badge, the diamonds and
 * the letters then show what followed from it.
 */
import { expect, test } from 'vitest';
import { ladderBands } from '../../../../content/tables/contest/ladder';
import { parameters } from '../../../../content/tables/parameters';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import {
  ArenaChanllengeStartRequest,
  ArenaChanllengeUIRequest,
  BattlePlayRequest,
  StairwayChanllengeQuickRequest,
  StairwayChanllengeRequest,
  StairwayPurchaseRequest,
  StairwayRankRequest,
  StairwayRankWorshipRequest,
  StairwayRecordRequest,
  StairwayUIRequest,
} from '../../../../protocol/messages';
import { DAY, daily, HOUR, weekly } from '../../../game/time/periods';
import { arenaBoard, careerOf } from '../../../rules/contest/arena/arena';
import { ladderBoard, ladderWeek } from '../../../rules/contest/ladder';
import { grant } from '../../../rules/goods/goods';
import { keepsLook } from '../../../rules/player/looks';
import { mailboxOf } from '../../../rules/social/letters';
import { codeOf, TestPlayer } from '../../../testPlayer';
import { testServer } from '../../../testServer';

const { Success, StairwayNotOpen, StairwayArenaRankNotFit, StairwayCantChanllenge, StairwayTimesOut } = Result;

const server = testServer();
const isLit = (who: TestPlayer) => who.isLit(RedPointId.跨服战_天梯争雄);
const quick = (who: TestPlayer) => codeOf(who.ask(StairwayChanllengeQuickRequest));
const challenge = (who: TestPlayer, rank: number) => who.ask(StairwayChanllengeRequest, { rank });

/**
 * Two steps, since the ladder is still closed when the week begins and opens with its next phase.
 */
function beginWeek(): void {
  server.pass(weekly);
  server.pass(ladderWeek.phases);
}

test('it takes the open week, a place among the arena’s hundred and an offered opponent; a refusal costs nothing', async () => {
  server.pass(weekly);
  const me = await TestPlayer.join(server, 'rich.gates');
  const closed = await me.ask(StairwayUIRequest);
  expect([closed.open, await quick(me), isLit(me)]).toEqual([false, StairwayNotOpen, false]);
  server.pass(ladderWeek.phases);
  expect([me.onServer(({ turn }) => ladderWeek.now(turn).start), isLit(me)]).toEqual([closed.updateTime, true]);

  const { rank } = (await me.ask(StairwayUIRequest)).show[0]!;
  const codes = [];
  // Place 1 was not offered, and a place that was fought for leaves the offer, so the same target
  // fails the second time.
  for (const target of [1, rank, rank]) codes.push(await codeOf(challenge(me, target)));
  expect(codes).toEqual([StairwayCantChanllenge, Success, StairwayCantChanllenge]);

  // This score drops the player out of the arena's first hundred.
  me.onServer(({ turn, code }) => arenaBoard.note(turn, code, 900));
  const { show, times } = await me.ask(StairwayUIRequest);
  // Two refusals and one fight leave 5 - 1 = 4 tries. The badge is dark because the page just
  // asked for has noted the new arena place.
  expect([show.length, times, isLit(me)]).toEqual([5, 4, false]);
  expect([await quick(me), await codeOf(challenge(me, show[0]!.rank))]).toEqual(Array(2).fill(StairwayArenaRankNotFit));
  me.leave();
});

test('five tries a day are free, and twenty are sold at rising prices', async () => {
  beginWeek();
  const me = await TestPlayer.join(server, 'rich.tries');
  const before = me.diamonds();
  expect(await codeOf(me.ask(StairwayPurchaseRequest, { times: -1 }))).toBe(Result.ParamError);
  // The quick challenge buys a try by itself once the free ones are gone: 5 free and 20 bought
  // make 25.
  for (let done = 0; done < 25; done++) expect(await quick(me)).toBe(Success);
  expect(await quick(me)).toBe(StairwayTimesOut);
  expect(before - me.diamonds()).toBe(50 + 80 + 100 + 120 + 150 + 15 * 200);
  // Both counts are fresh the next day. The place is still 0, as a quick challenge pays like a win
  // but moves nobody.
  server.pass(daily);
  expect(await me.ask(StairwayUIRequest)).toMatchObject({ rank: 0, times: 5, buytimes: 20 });
  me.leave();
});

test('a week of free tries leads `rich` into the first hundred, and is paid once, also after a stop', async () => {
  beginWeek();
  const me = await TestPlayer.join(server, 'rich.week');
  for (let day = 0; day < 7; day++) {
    if (day > 0) server.pass(DAY);
    // The page is asked anew before each fight, and the five free fights of a day go to the first
    // through the fifth opponent shown.
    for (let fight = 0; fight < 5; fight++) await challenge(me, (await me.ask(StairwayUIRequest)).show[fight]!.rank);
  }
  const { rank } = await me.ask(StairwayUIRequest);
  expect(rank).toSatisfy((place: number) => place >= 1 && place <= 100);
  // Twenty days cross at least two more ends of the week, so a repeated payment would show as a
  // second match below.
  server.pass(20 * DAY);
  expect((await me.ask(StairwayRankRequest)).my?.rank).toBe(0);
  const letters = me.onServer((player) => JSON.stringify(mailboxOf(player)));
  expect(letters.match(/天梯争霸中位列第\d+名/g)).toEqual([`天梯争霸中位列第${rank}名`]);
  // The player's own place need not have earned the first row, so its goods are granted outright
  // to see that the frame among them is kept.
  me.onServer((player) => grant(player, ladderBands.rows[0]!.itemValue));
  expect(me.onServer((player) => keepsLook(player, RewardType.TYPE_头像框, 114))).toBe(true);
  me.leave();
});

test('a king who is away is liked once a day, loses the place, and finds the fight in the records', async () => {
  beginWeek();
  const me = await TestPlayer.join(server, 'all.usurper');
  const king = await TestPlayer.join(server, 'rich.king');
  king.onServer((player) => ladderBoard.win(player, 1));
  me.onServer((player) => ladderBoard.win(player, 3));
  king.leave();
  const likes = [];
  // Place 3 is the player's own, and 4 lies past the three kings.
  for (const rank of [1, 1, 3, 4]) likes.push(await codeOf(me.ask(StairwayRankWorshipRequest, { rank })));
  expect(likes).toEqual([Success, Result.WorshipDone, Result.WorshipSelf, Result.ParamError]);

  expect((await me.ask(StairwayUIRequest)).show.map(({ rank }) => rank)).toEqual([1, 2, 4, 5, 6]);
  // Both targets come from the one offer above. Beating place 5 from place 3 changes no place, so
  // the older record says 3; beating place 1 then sends the king down to 3.
  await challenge(me, 5);
  await challenge(me, 1);
  expect((await me.ask(StairwayRecordRequest)).records).toMatchObject([
    { attack: true, result: 1, rank: 1, fighter: { playerCode: king.code } },
    { attack: true, result: 1, rank: 3 },
  ]);
  const back = await TestPlayer.join(server, 'rich.king');
  const { records } = await back.ask(StairwayRecordRequest);
  expect(records).toMatchObject([{ attack: false, result: 0, rank: 3, fighter: { playerCode: me.code } }]);
  expect(await codeOf(back.ask(BattlePlayRequest, { battleCode: records[0]!.record }))).toBe(Success);
});

test('three won fights a day in the arena open the ladder by Wednesday from the second week on, and no badge calls before', async () => {
  server.pass(weekly);
  const me = await TestPlayer.join(server, 'rich.climber');
  me.onServer((player) => {
    careerOf(player).opening = parameters.arenaInitialScore;
    arenaBoard.note(player.turn, player.code, parameters.arenaInitialScore);
  });
  server.pass(weekly);
  // Day 1 is the first of its week, so day 10 is the third day of the week after.
  for (let day = 1; day <= 10; day++) {
    if (day > 1) server.pass(daily);
    // The ladder opens in the morning.
    server.pass(12 * HOUR);
    // The badge is read before the arena's page is asked, so it must already be right by the place
    // last seen.
    expect(isLit(me)).toBe((await me.ask(ArenaChanllengeUIRequest)).rank <= 100);
    for (let fights = 0; fights < 3; fights++) {
      const { oppo } = await me.ask(ArenaChanllengeUIRequest);
      await me.ask(ArenaChanllengeStartRequest, { code: oppo[1]!.playerInfo!.playerCode });
    }
  }
  expect([isLit(me), await quick(me)]).toEqual([true, Success]);
  me.leave();
});
