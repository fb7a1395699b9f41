/*
 * Drives the tournament through player requests on a single test server, whose clock the tests
 * move from one phase to the next. Where a result has to be certain, a test writes into the stored
 * season or entry first, such as a rival in the same group or a score that leads it, and then lets
 * requests and the calendar do the rest. The server is shared, so time runs on from test to test,
 * and each test joins players of its own before it moves to the state it needs.
 */
import { expect, test } from 'vitest';
import { placings } from '../../../../content/tables/contest/tournament';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import { KowLevel, KowState } from '../../../../protocol/enums/tournament';
import {
  BattlePlayRequest,
  KowFinalFanRequest,
  KowFinalInfoRequest,
  KowFinalUIRequest,
  KowGroupChanllengeRequest,
  KowGroupInfoRequest,
  KowGroupRefreshRequest,
  KowGroupUIRequest,
  KowKingFanRequest,
  KowRecordRequest,
  KowUIRequest,
} from '../../../../protocol/messages';
import { DAY, daily, weekly } from '../../../game/time/periods';
import { entryOf, storedSeason, tournamentCalendar } from '../../../rules/contest/tournament/state';
import { owned } from '../../../rules/goods/goods';
import { mailboxOf } from '../../../rules/social/letters';
import { codeOf, type TestPlayer } from '../../../testPlayer';
import { testServer } from '../../../testServer';

const server = testServer();
const isLit = (who: TestPlayer) => who.isLit(RedPointId.跨服战_天下第一);
const purse = (who: TestPlayer, type: RewardType) => who.onServer((player) => owned(player, type, -1));
const letters = (who: TestPlayer, title: string) =>
  who.onServer((player) => mailboxOf(player).letters.filter((letter) => letter.title === title));

const { join } = server;

/**
 * Passes at least one phase before it looks, so asking for the state that is already running leads
 * to the same state of a later season. It ends only on an exact match, so the state must be one
 * that the calendar reaches.
 */
function passTo(state: KowState): void {
  do server.pass(tournamentCalendar.phases);
  while (server.game.turn((turn) => tournamentCalendar.now(turn).state) !== state);
}

test('each state lets through what belongs to it, and tells a time to come', async () => {
  const [rich, middle] = [await join('rich.states'), await join('middle.states')];
  const { KowNoGroup, KowGroupNotStart, KowFinalNotStart, Success } = Result;
  const finals = [KowGroupNotStart, Success, Success];
  // Rows are picked by the number of the state, columns are the group page, the list of group 8
  // and the bracket. Row 1 shows the difference between the first two: the list can be read once
  // groups are drawn, while the page waits for state 2.
  const expected = [
    [KowNoGroup, KowNoGroup, KowFinalNotStart],
    [KowGroupNotStart, Success, KowFinalNotStart],
    [Success, Success, KowFinalNotStart],
    ...[finals, finals, finals, finals],
  ];
  for (const state of Object.values(KowState)) {
    passTo(state);
    const overview = await rich.ask(KowUIRequest);
    // This player neither fights nor bets, so the light stays on in state 2 for the unused tries
    // and in states 3 to 5 for the rounds without a bet. The four kings are there from the start,
    // before a season has been played to its end.
    expect([overview.state, overview.king.length, isLit(rich)]).toEqual([state, 4, state >= 2 && state <= 5]);
    expect(overview.nextTime).toBeGreaterThan(rich.onServer(({ turn }) => turn.now));
    expect([
      await codeOf(rich.ask(KowGroupUIRequest)),
      await codeOf(rich.ask(KowGroupInfoRequest, { group: 8 })),
      await codeOf(rich.ask(KowFinalUIRequest)),
    ]).toEqual(expected[state]);
  }
  expect(await rich.ask(KowUIRequest)).toMatchObject({ nowLevel: KowLevel.OUT, bestLevel: KowLevel.OUT });
  expect(await codeOf(middle.ask(KowUIRequest))).toBe(Result.FunctionNotOpen);
  passTo(KowState.GROUP);
  // The groups are drawn before this player joins, so its entry holds group 0, which is refused
  // although the stage is running.
  expect(await codeOf((await join('rich.late')).ask(KowGroupUIRequest))).toBe(Result.KowNoIn);
});

test('two players of a group fight within their tries, and both find it in score and records', async () => {
  const [strong, away] = [await join('all.group'), await join('rich.group')];
  passTo(KowState.GROUP);
  // Brings both players into one group without relying on the draw: unless the rival is there
  // already, its code takes the tenth place. Group numbers count from 1 and the stored array from
  // 0, hence the minus one. The offer is written as well, because a challenge is accepted only
  // against a code in it.
  const group = strong.onServer((player) => {
    const entry = entryOf(player);
    const { groups } = storedSeason(player.turn);
    expect(new Set(groups.flat()).size).toBe(80);
    if (!groups[entry.group - 1]!.includes(away.code)) groups[entry.group - 1]![9] = away.code;
    entry.offered = [away.code];
    return entry.group;
  });
  const challenge = (code?: string) => strong.ask(KowGroupChanllengeRequest, { code });
  const { battleResult, fighterA, fighterB } = await challenge(away.code);
  // The loser's record below shows a change of -3, so its 97 came from 100.
  expect([battleResult, fighterA?.score, fighterB?.score]).toEqual([1, 110, 97]);
  // A win draws new opponents and leaves out those just offered, so the same code is no longer a
  // valid target.
  expect(await codeOf(challenge(away.code))).toBe(Result.ArenaTargetNotOppo);
  expect((await away.ask(KowRecordRequest)).records).toMatchObject([
    { attack: false, result: 1, score: -3, oppoInfo: { playerCode: strong.code } },
  ]);

  // The group page is asked before each fight, since a win changes the offer and the page tells
  // who stands in it now.
  const next = async () => challenge((await strong.ask(KowGroupUIRequest)).oppos[0]!.playerInfo!.playerCode);
  // Nine fights after the first one make ten, which is the day's number of tries. The eleventh
  // names a valid opponent, so it gets past that check and fails on the tries alone.
  for (let fights = 1; fights < 10; fights++) await next();
  expect([await codeOf(next()), isLit(strong)]).toEqual([Result.ArenaTimesLack, false]);

  const diamonds = purse(strong, RewardType.TYPE_DIAMOND);
  for (let made = 0; made < 7; made++) await strong.ask(KowGroupRefreshRequest);
  // Seven refreshes add up to 400 diamonds from six prices, as the first of the day adds nothing.
  // The last two cost the same, so the price stops rising at 100.
  expect(diamonds - purse(strong, RewardType.TYPE_DIAMOND)).toBe(20 + 40 + 60 + 80 + 100 + 100);

  // Sums the whole group, because the growth looked for below may come from any member.
  const total = async () =>
    (await strong.ask(KowGroupInfoRequest, { group })).players.reduce((sum, { groupScore }) => sum + groupScore, 0);
  const before = await total();
  server.pass(daily);
  // No player asks for a fight between the two sums, so the gain comes from the passing of the day
  // itself.
  expect(await total()).toBeGreaterThan(before);
  expect(await strong.ask(KowGroupUIRequest)).toMatchObject({ times: 10, refresh: 0 });
});

test('the champion is crowned and paid once, bets are settled, and the seasons go on through a long stop', async () => {
  server.pass(weekly);
  const [champion, fan] = [await join('all.crown'), await join('rich.fan')];
  passTo(KowState.GROUP);
  champion.onServer(({ turn, code }) => {
    // Puts the champion far ahead of its group without a fight. It has to be written while the
    // group stage runs, before the step to TOP8 settles who goes on.
    storedSeason(turn).fought[code] = 1000;
  });
  passTo(KowState.TOP8);
  const { finalInfo } = await fan.ask(KowFinalInfoRequest);
  const { finalCode } = finalInfo.find(({ players }) =>
    players.some(({ playerInfo }) => playerInfo?.playerCode === champion.code),
  )!;
  const bet = (match: number, code: string) => codeOf(fan.ask(KowFinalFanRequest, { finalCode: match, code }));
  const gold = purse(fan, RewardType.TYPE_GOLD);
  // The bets run one after another, as each await ends before the next begins. The fan is no side
  // of the match, and match 7 does not have the champion to bet on, so both are refused before any
  // payment. The third is taken, and the fourth meets the bet just made.
  expect([
    await bet(finalCode, fan.code),
    await bet(7, champion.code),
    await bet(finalCode, champion.code),
    await bet(finalCode, champion.code),
  ]).toEqual([Result.ParamError, Result.ParamError, Result.Success, Result.KowFansHasVoted]);
  // Four attempts cost one stake of 500,000, and a single bet in the round is enough to put the
  // light out.
  expect([gold - purse(fan, RewardType.TYPE_GOLD), isLit(fan)]).toEqual([500_000, false]);

  passTo(KowState.TOP4);
  // The fan has also bet on this match already, but a decided match is reported first.
  expect(await bet(finalCode, champion.code)).toBe(Result.KowFansFinalOver);
  const { players } = await fan.ask(KowFinalUIRequest);
  const matches = (await fan.ask(KowFinalInfoRequest)).finalInfo;
  // Turns a place in the bracket into its first-round pair: places 1 and 2 give 1, places 3 and 4
  // give 2, places 7 and 8 give 4.
  const pairOf = (code?: string) => Math.ceil(players.find((one) => one.playerInfo?.playerCode === code)!.group / 2);
  // The round open for bets is listed first, so the first two entries are matches 5 and 6. Winners
  // of pairs 1 and 3 meet in one and those of pairs 2 and 4 in the other.
  expect(
    matches
      .slice(0, 2)
      .map((match) => [match.finalCode, ...match.players.map((side) => pairOf(side.playerInfo?.playerCode))]),
  ).toEqual([
    [5, 1, 3],
    [6, 2, 4],
  ]);
  // The third entry comes after the two open matches and has been fought, so it has a record to
  // play back, and the playback must name the same winner as the bracket.
  const { playback } = await fan.ask(BattlePlayRequest, { battleCode: matches[2]!.record });
  expect(playback?.result === 1).toBe(matches[2]!.battleResult === 1);

  server.pass(5 * DAY);
  const { king, bestLevel, nowLevel } = await champion.ask(KowUIRequest);
  expect([king.map(({ level }) => level), king[0]?.playerInfo?.playerCode]).toEqual([[1, 2, 3, 3], champion.code]);
  // By now the level of the running season is back to NONE, while the best level of the career
  // stays.
  expect([bestLevel, nowLevel]).toEqual([KowLevel.CHAMPION, KowLevel.NONE]);
  const worship = (who: TestPlayer, code = champion.code) => codeOf(who.ask(KowKingFanRequest, { code }));
  // The last case fails because the fan is not a king. Only the first worship is taken, which is
  // why the count below is 1.
  expect([await worship(fan), await worship(fan), await worship(champion), await worship(champion, fan.code)]).toEqual([
    Result.Success,
    Result.WorshipDone,
    Result.WorshipSelf,
    Result.ParamError,
  ]);
  expect((await champion.ask(KowUIRequest)).fans).toBe(1);

  // A won bet returns twice the stake of 500,000. The match on a list of one also fails if a
  // second letter was sent, so it proves that the payment came once.
  expect(letters(fan, '天下第一竞猜奖励')).toMatchObject([{ goods: [{ count: 1_000_000 }] }]);
  expect(letters(champion, '天下第一赛季奖励')).toMatchObject([{ goods: placings.rows[0]!.itemValue }]);
  // No request comes in during these thirty days, so the seasons must be played and new kings
  // crowned by the calendar alone.
  server.pass(30 * DAY);
  expect((await fan.ask(KowUIRequest)).king.map(({ playerInfo }) => playerInfo?.playerCode)).not.toContain(
    champion.code,
  );
});
