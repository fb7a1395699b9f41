/*
 * Plays arena seasons with real accounts on one server whose clock the tests move forward.
 * inNewSeason() gives a test a board of its own time and lets its players leave when it ends.
 * Fights go through offered() and fight(), since an opponent must have been offered before being
 * challenged. Replies are checked together with the badges, the letters and the records that
 * follow from the fights.
 */
import { expect, onTestFinished, test } from 'vitest';
import { arenaSeasonBands } from '../../../../content/tables/contest/arena';
import { Item } from '../../../../content/tables/goods/itemIds';
import { bandOfRank } from '../../../../content/tables/social/rankBands';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { RewardType } from '../../../../protocol/enums/reward';
import { FormatType } from '../../../../protocol/kinds';
import {
  ArenaChanllengePurchaseRequest,
  ArenaChanllengeRecordRequest,
  ArenaChanllengeStartRequest,
  ArenaChanllengeUIRequest,
  ArenaRankRequest,
  ArenaRankWorshipRequest,
  ArenaTreasureChestRequest,
  BattlePlayRequest,
} from '../../../../protocol/messages';
import { DAY, daily, weekly } from '../../../game/time/periods';
import { seasonOf } from '../../../rules/contest/arena/arena';
import { emptyFormat } from '../../../rules/hero/heroes';
import { codeOf, TestPlayer } from '../../../testPlayer';
import { testServer } from '../../../testServer';

const server = testServer();

/** Each test has a season to itself, in which the players of the others are away. */
async function inNewSeason(...names: string[]) {
  // Players of the previous test may still be leaving. Anyone online when the week turns would
  // enter the new season too.
  await expect.poll(() => server.game.turn(({ online }) => online), { timeout: 20_000 }).toEqual([]);
  server.pass(weekly);
  const players = [];
  for (const name of names) players.push(await TestPlayer.join(server, name));
  // The type promises two players for convenience; a caller that passes one name must take just
  // the first.
  const joined = players as [TestPlayer, TestPlayer];
  // Registered as a hook so that the players also leave when a check fails, otherwise the next
  // test would wait in vain for an empty server.
  onTestFinished(() => {
    for (const one of joined) one.leave();
  });
  return joined;
}

const offered = async (who: TestPlayer) =>
  (await who.ask(ArenaChanllengeUIRequest)).oppo.map(({ playerInfo }) => playerInfo!.playerCode);
/**
 * Asks for the opponents again each time, because a fight replaces them. The default -1 picks the
 * last one offered.
 */
const fight = async (who: TestPlayer, index = -1) =>
  who.ask(ArenaChanllengeStartRequest, { code: (await offered(who)).at(index) });

test('three fights are free, then each takes a ticket; a refusal costs nothing', async () => {
  const [me] = await inNewSeason('middle.tries');
  // Without tickets, the free fights are all that is left to spend.
  me.onServer((player) => delete player.bag[RewardType.TYPE_ITEM]![Item.arenaTicket]);
  const code = (await offered(me))[2];
  expect(me.isLit(RedPointId.主城_竞技场挑战次数)).toBe(true);
  const codes = [];
  // 'r0' was never offered. The second try on the same code fails as well, because the fight just
  // won or lost drew new opponents without it.
  for (const target of ['r0', code, code])
    codes.push(await codeOf(me.ask(ArenaChanllengeStartRequest, { code: target })));
  for (let more = 0; more < 3; more++) codes.push(await codeOf(fight(me)));
  const { Success, ArenaTargetNotOppo, ArenaTimesLack, ParamError } = Result;
  // Three successes in spite of two refusals before the last: neither refusal used up a free
  // fight.
  expect(codes).toEqual([ArenaTargetNotOppo, Success, ArenaTargetNotOppo, Success, Success, ArenaTimesLack]);
  expect(me.isLit(RedPointId.主城_竞技场挑战次数)).toBe(false);

  // Just outside the range of 1 to 999, on both sides.
  for (const itemNum of [-1, 0, 1000])
    expect(await codeOf(me.ask(ArenaChanllengePurchaseRequest, { itemNum }))).toBe(ParamError);
  await me.ask(ArenaChanllengePurchaseRequest, { itemNum: 8 });
  const chest = () => codeOf(me.ask(ArenaTreasureChestRequest, { weekbox: 101 }));
  // Three free fights and these six make 9, one short of the chest's 10. The next one completes it
  // and leaves 8 - 7 = 1 ticket.
  for (let more = 0; more < 6; more++) await fight(me);
  expect(await chest()).toBe(ArenaTimesLack);
  await fight(me);
  expect(await me.ask(ArenaChanllengeUIRequest)).toMatchObject({ times: 0, itemNum: 1, weektimes: 10 });
  expect(me.isLit(RedPointId.主城_竞技场建筑)).toBe(true);
  expect([await chest(), await chest()]).toEqual([Success, Result.ArenaBoxRewarded]);
  expect(me.isLit(RedPointId.主城_竞技场建筑)).toBe(false);
});

test('a player who is away defends with the arena formation, and both find the fight in their records', async () => {
  const [me, other] = await inNewSeason('middle.attacker', 'middle.defender');
  other.onServer(({ formats, roster }) => {
    // A single hero makes the arena formation far weaker than the usual one, which the power check
    // below relies on.
    formats[FormatType.ARENA] = { ...emptyFormat(), FM: roster.heroes[0]!.code };
  });
  const before = (await other.ask(ArenaChanllengeUIRequest)).score;
  // The defender has to be offline, so that the team is built from what was saved.
  other.leave();
  const { battleResult, fighterA, fighterB } = await fight(me, 0);
  // The changes need not cancel out: the winner gains 25 while the loser gives up 13.
  expect([battleResult, fighterA!.change, fighterB]).toMatchObject([1, 25, { code: other.code, score: before - 13 }]);

  await other.enter(server);
  const [mine] = (await me.ask(ArenaChanllengeRecordRequest)).records;
  const [theirs] = (await other.ask(ArenaChanllengeRecordRequest)).records;
  expect([mine, theirs]).toMatchObject([
    { attack: true, result: 1, score: 25, oppoInfo: { code: other.code } },
    { attack: false, result: 1, score: -13, oppoInfo: { code: me.code } },
  ]);
  const { playback } = await other.ask(BattlePlayRequest, { battleCode: theirs!.record });
  const [attacker, defender] = playback!.playerInfo;
  // Less than a third of the attacker's power shows that the lone arena hero defended and not the
  // full team.
  expect(defender!.power).toBeLessThan(attacker!.power / 3);
  expect((await other.ask(ArenaChanllengeUIRequest)).score).toBe(before - 13);
});

test('a beginner finds opponents to beat, and the guide gives one sure win against anybody', async () => {
  const [me] = await inNewSeason('new.beginner');
  expect(await codeOf(me.ask(ArenaChanllengeUIRequest))).toBe(Result.FunctionNotOpen);
  me.onServer(({ profile }) => Object.assign(profile, { level: 8 }));
  const results = [];
  // The day passes after each round of three, so all six fights are free. At least four must be
  // won.
  for (let day = 0; day < 2; day++, server.pass(daily))
    for (let tried = 0; tried < 3; tried++) results.push((await fight(me)).battleResult);
  expect(results.filter((result) => result === 1).length).toBeGreaterThan(3);

  const againstTheBest = async () => {
    // 'r0' is put into the offer by hand, and again before the second try, because each fight
    // draws anew.
    me.onServer((player) => Object.assign(seasonOf(player), { offered: ['r0'] }));
    return (await me.ask(ArenaChanllengeStartRequest, { code: 'r0', guide: true })).battleResult === 1;
  };
  // Same opponent, same request: the guide's help works the first time and is used up after that.
  expect([await againstTheBest(), await againstTheBest()]).toEqual([true, false]);
});

test('who has fought is paid each evening and at the end, once, also after a stop; the best account comes first', async () => {
  const [best, idle] = await inNewSeason('all.best', 'middle.idle');
  for (let fights = 0; fights < 3; fights++) await fight(best);
  expect((await best.ask(ArenaChanllengeUIRequest)).rank).toBe(1);
  expect(best.isLit(RedPointId.排行榜_膜拜_竞技场)).toBe(false);
  // Jumps past the end of the season in one go. Seven daily letters and one for the season must
  // still arrive, and none for the days after it.
  server.pass(16 * DAY);
  expect(best.letters('论道会').map(({ title }) => title.slice(3, 5))).toEqual([...Array(7).fill('每日'), '赛季']);
  expect(best.letters('论道会').at(-1)!.goods).toEqual(bandOfRank(arenaSeasonBands.rows, 1)!.itemValue);
  // The idle player stood on the board as well but never fought, so nothing is sent.
  expect(idle.letters('论道会')).toEqual([]);
  expect(await best.ask(ArenaChanllengeUIRequest)).toMatchObject({ weektimes: 0, times: 3 });
});

test('five likes a day, each person once and never oneself', async () => {
  const [me] = await inNewSeason('rich.fan');
  const badges = () => [RedPointId.主城_竞技场排行榜膜拜, RedPointId.排行榜_膜拜_竞技场].map((id) => me.isLit(id));
  const like = (rank: number) => codeOf(me.ask(ArenaRankWorshipRequest, { rank }));
  const own = (await me.ask(ArenaRankRequest)).my!.rank;
  expect(badges()).toEqual([true, true]);
  const { Success, ParamError, WorshipSelf, WorshipDone, WorshipTimesOut } = Result;
  // Sent in this order. The last two show that a second like for the same person is refused and
  // not counted.
  expect([await like(own), await like(101), await like(1), await like(1)]).toEqual([
    WorshipSelf,
    ParamError,
    Success,
    WorshipDone,
  ]);
  expect(badges()).toEqual([true, false]);
  // With rank 1 these make five, so rank 6 meets the daily limit. The account has to rank below
  // them, as a like for oneself would be refused.
  for (const rank of [2, 3, 4, 5]) await like(rank);
  expect([await like(6), ...badges()]).toEqual([WorshipTimesOut, false, false]);
  // Positions 4 and 5 are ranks 5 and 6: the last like that counted and the one refused.
  expect((await me.ask(ArenaRankRequest)).rank.slice(4, 6)).toMatchObject([{ liked: true, fans: 1 }, { liked: false }]);
});
