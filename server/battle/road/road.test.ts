/*
 * Plays the battle road from the client's side, by requests to a test server whose clock moves
 * only when a test passes time. The usual path is a challenge, an execute that fights and returns
 * a playback, and a clear that pays. The cases vary what happens between these steps: time,
 * repeated requests, a new challenge or a new start of the game. A series is tested on a small
 * mode made for it, and the later cases cover reports, formations and the tower's guards. The
 * server is shared, so its clock runs on from case to case, and each player joins under a fresh
 * account.
 */
import { afterEach, describe, expect, it } from 'vitest';
import { challenges } from '../../../content/tables/activity/goals/challenge';
import { floors } from '../../../content/tables/trial/tower';
import { gold } from '../../../content/tables/values';
import { FightResult, FightType, Position } from '../../../protocol/enums/fight';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { FormatType } from '../../../protocol/kinds';
import {
  ActChanllengeExecuteRequest,
  ActChanllengeRequest,
  BattleClearRequest,
  BattlePlayRequest,
  BattleReq,
  TowerChanllengeRequest as Challenge,
  TowerChanllengeBattleClearRequest as Clear,
  TowerChanllengeExecuteRequest as Execute,
  FormatInfoRequest,
  FormatSaveRequest,
  GetItemNotification,
  LineupEntry,
  type Playback,
  TowerChanllengeQuickRequest as Quick,
  StartGameRequest,
  TestFightRequest,
  TowerFloorRequest,
} from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { DAY, MINUTE } from '../../game/time/periods';
import { owned } from '../../rules/goods/goods';
import { addHero, heroRoom } from '../../rules/hero/heroes';
import { mailboxOf } from '../../rules/social/letters';
import { guardsOf } from '../../rules/trial/tower';
import { towerOf } from '../../rules/trial/towerFloor';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';
import { enemyTeam } from '../enemies';
import { powerOf } from '../team';
import { fightAtOnce } from './fight';
import { seriesMode } from './series';
import { savedTeam } from './teams';

const server = testServer();
const joined: TestPlayer[] = [];
let accounts = 0;
afterEach(() => {
  // `splice(0)` empties the list as it hands the players over, so nobody is asked to leave again
  // after a later test.
  for (const one of joined.splice(0)) one.leave();
});

const goldOf = (who: TestPlayer) => who.onServer((player) => owned(player, RewardType.TYPE_GOLD, -1));
const goldOfFloor = (floor: number) =>
  floors.find(floor)!.rewardValue.find(({ type }) => type === RewardType.TYPE_GOLD)!.count;

/** Of level 45, with so many floors passed. */
async function climber(floor = 0, account = 'middle'): Promise<TestPlayer> {
  const who = await TestPlayer.join(server, `${account}.road${accounts++}`);
  joined.push(who);
  // Sets the passed floors directly, so no battle is fought and no report number is used up on the
  // way.
  who.onServer((player) => Object.assign(towerOf(player), { floor }));
  return who;
}

/**
 * Stops before the clear: the battle is fought but unpaid, and no time has passed since its start.
 */
async function fought(who: TestPlayer, floor: number): Promise<Playback> {
  await who.ask(Challenge, { floor });
  return (await who.ask(Execute)).battleResp!.playback!;
}
const clear = (who: TestPlayer, { battlecode }: Playback) => who.ask(Clear, { battleCode: battlecode });
/**
 * `pass` takes a duration, while playbacks hold points in time. The target must not lie behind the
 * clock.
 */
const passTo = (time: number) => server.pass(time - server.game.now());
const replay = (who: TestPlayer, battleCode: string) => who.ask(BattlePlayRequest, { battleCode });

describe('a single battle', () => {
  it('is fought as it was challenged, whatever is sent or changed meanwhile, and paid once', async () => {
    const who = await climber();
    const before = goldOf(who);
    const { battle } = await who.ask(Challenge, { floor: 1 });
    // The team is changed between challenge and execute. The playback must still show the format
    // of the challenge.
    who.onServer(({ roster }) => Object.assign(roster.heroes[0]!, { level: 1 }));
    const format = battle!.format.map((entry) => ({ ...entry, anger: 12, hpc: 1 }));
    const playback = (await who.ask(Execute, { battleReq: { format } })).battleResp!.playback!;
    expect(playback.format).toEqual(battle!.format);
    // With the clock moved on, a battle fought anew would start at another time, so an equal
    // playback means that the first one was kept.
    server.pass(MINUTE * 5);
    expect((await who.ask(Execute)).battleResp!.playback).toEqual(playback);
    expect(goldOf(who)).toBe(before);

    expect(await clear(who, playback)).toMatchObject({ result: { number: 0 }, info: playback, floor: 1, bestfloor: 1 });
    // The code was given to this player for this type but names no open battle any more, which
    // tells "settled" from "expired".
    expect((await clear(who, playback)).result!.number).toBe(Result.BattleHasSettled);
    // An execute after the clear must neither open the battle again nor pay it; the next two
    // checks would show either.
    await who.ask(Execute);
    expect((await who.ask(StartGameRequest)).battles).toEqual([]);
    expect(goldOf(who)).toBe(before + goldOfFloor(1));
  });

  it.each([
    ['a defeat', 249, 250, FightResult.LOSE],
    ['a floor that was passed', 5, 2, FightResult.WIN],
  ])('pays nothing for %s', async (_, passed, floor, result) => {
    const who = await climber(passed);
    const playback = await fought(who, floor);
    // Waits for the end, so that the clear is not refused as too early.
    passTo(playback.endtime);
    expect(await clear(who, playback)).toMatchObject({ info: { result }, rewards: [], floor, bestfloor: passed });
  });

  it('refuses what the player has no right to', async () => {
    const [who, other, young] = [await climber(3), await climber(), await climber(0, 'new')];
    const theirs = await fought(other, 1);
    // A battle of the player's own, but of another type. `wasFought` compares the type as well as
    // the owner, so a tower clear with this code is answered as expired and not as settled.
    const mirror = who.onServer((player) => {
      const left = savedTeam(player);
      return fightAtOnce(player, FightType.TYPE_ARENA, { left, right: left }, () => []).playback.battlecode;
    });
    // The first execute has to come before any challenge of this player succeeds. With 3 floors
    // passed, floor 5 would leave out floor 4. The last code has an "@", so it is looked up among
    // the pinned reports, where the part before the "@" must equal the report's own code.
    const refusals = [
      [await who.ask(Execute), Result.BattleRecordExpired],
      [await who.ask(Challenge, { floor: 5 }), Result.TowerChanllengeFloor],
      [await who.ask(Quick, { floor: 0 }), Result.TowerChanllengeFloor],
      [await young.ask(Challenge, { floor: 1 }), Result.FunctionNotOpen],
      [await clear(who, theirs), Result.BattleRecordExpired],
      [await who.ask(Clear, { battleCode: mirror }), Result.BattleRecordExpired],
      [await who.ask(Clear), Result.BattleRecordExpired],
      [await replay(who, 'x@../y'), Result.BattleRecordExpired],
    ] as const;
    expect(refusals.map(([{ result }]) => result!.number)).toEqual(refusals.map(([, code]) => code));
  });

  it('is not finished in its first third, unless the player may skip', async () => {
    // One floor apart, to fix the limit: with 50 floors passed a battle can be cleared at once,
    // with 49 it cannot.
    const [who, senior] = [await climber(49), await climber(50)];
    const playback = await fought(who, 1);
    expect(await clear(who, playback)).toMatchObject({
      result: { number: Result.BattleIsNotFinished },
      info: playback,
    });
    // Rounded up to reach the limit: of a duration of 10000, 3333 would still be too early and
    // 3334 is enough.
    server.pass(Math.ceil((playback.endtime - playback.starttime) / 3));
    expect((await clear(who, playback)).result!.number).toBe(0);
    expect((await clear(senior, await fought(senior, 1))).result!.number).toBe(0);
  });

  it('is settled by the next challenge, which may build on it', async () => {
    const who = await climber();
    const first = await fought(who, 1);
    // Only floor 1 was fought, and not cleared. Floor 2 can be asked for because the new challenge
    // settles the old battle first.
    expect((await who.ask(Quick, { floor: 2 })).floor).toBe(1);
    // No clear reply carries these rewards, so the player is told of them by a notification.
    expect(who.all(GetItemNotification)).toMatchObject([
      { items: expect.arrayContaining([expect.objectContaining({ number: goldOfFloor(1) })]) },
    ]);
    expect((await clear(who, first)).result!.number).toBe(Result.BattleHasSettled);
    expect(who.onServer(towerOf).floor).toBe(1);
  });

  it('comes with the start of the game, or is paid by it half an hour after its end', async () => {
    const who = await climber();
    const before = goldOf(who);
    const playback = await fought(who, 1);
    // A battle counts as old from exactly 30 minutes after its end. At 29 it is handed back to the
    // client; the one minute passed below settles it.
    passTo(playback.endtime + 29 * MINUTE);
    expect((await who.ask(StartGameRequest)).battles).toEqual([playback]);
    server.pass(MINUTE);
    const { battles, currency } = await who.ask(StartGameRequest);
    expect(battles).toEqual([]);
    // The reply already holds the gold, so the old battle has to be settled before the currencies
    // are read.
    expect(currency.find(({ type }) => type === RewardType.TYPE_GOLD)!.number).toBe(before + goldOfFloor(1));
  });

  it('of a mode without a clear is paid by its execute, once; a hero without room comes by letter', async () => {
    const who = await climber();
    const { id, itemValue } = challenges.rows[0]!;
    const [hero, coins] = [RewardType.TYPE_HERO, RewardType.TYPE_GOLD].map(
      (type) => itemValue.find((one) => one.type === type)!,
    );
    const before = goldOf(who);
    who.onServer((player) => {
      // Leaves no room at all, so that even a single hero among the rewards has to go by letter.
      while (heroRoom(player) > 0) addHero(player, 2140105);
    });
    await who.ask(ActChanllengeRequest, { id });
    const first = await who.ask(ActChanllengeExecuteRequest);
    expect(first.battleResp!.playback!.skip).toBe(true);
    // The reply lists every reward, including the hero that was mailed.
    expect(first.rewards).toHaveLength(itemValue.length);
    expect(await who.ask(ActChanllengeExecuteRequest)).toEqual(first);
    expect(goldOf(who)).toBe(before + coins!.count);
    expect(JSON.stringify(who.onServer(mailboxOf))).toContain(String(hero!.id));
  });
});

describe('a series', () => {
  const beaten = (player: Player) => player.doc('beaten', (): number[] => []);
  // Made once for the whole block, since `addMode` throws when a battle type gets a second mode.
  const series = seriesMode({
    type: FightType.TYPE_剿匪,
    clear: BattleClearRequest,
    match3: true,
    // Powers of ten make a sum show which stages it holds: stages 0 and 1 give 11, stages 0 to 3
    // give 1111.
    pays: (_, stage: number) => [gold(10 ** stage)],
    won: (player, stage) => beaten(player).push(stage),
  });
  const [WEAK, STRONG] = [0.45, 9];
  // `about` is the stage number. `first` lets foes who are added later go on counting where the
  // run stopped.
  const foes = (factors: number[], first = 0) =>
    factors.map((factor, index) => ({ right: enemyTeam({ seed: index, level: 45, factor }), about: first + index }));
  const run = (who: TestPlayer, ...factors: number[]) =>
    who.onServer((player) => series.start(player, () => ({ left: savedTeam(player), foes: foes(factors) })));
  const end = (who: TestPlayer, { playback }: ReturnType<typeof run>[number]) =>
    who.ask(BattleClearRequest, { battleCode: playback.battlecode });
  /** A third of its time is the least that a show takes. */
  function see(who: TestPlayer, { battlecode, endtime }: Pick<Playback, 'battlecode' | 'endtime'>, ...more: number[]) {
    // The clock may already be past this end, and must not be turned back.
    passTo(Math.max(endtime, server.game.now()));
    return who.onServer((player) => series.see(player, battlecode, (last) => foes(more, last + 1)).battleResp);
  }
  const own = <Entry extends { position?: number }>({ format }: { format: readonly Entry[] }) =>
    format.filter(({ position }) => position! <= Position.BDL);

  it('carries wounds and time from battle to battle, up to the first defeat', async () => {
    const who = await climber();
    // The third foe wins, so the fourth is never fought and three playbacks come back.
    const sent = run(who, WEAK, WEAK, STRONG, WEAK);
    const reports = sent.map(({ playback }) => playback);
    expect(reports.map(({ result }) => result)).toEqual([1, 1, 2]);
    expect(reports.slice(1).map(({ starttime }) => starttime)).toEqual(reports.slice(0, 2).map((one) => one.endtime));
    const [fresh, worn] = reports.map((report) => own(report).reduce((sum, { hpc }) => sum + hpc!, 0));
    expect(worn).toBeLessThan(fresh!);
    // Each battle carries what the run had earned before it: nothing, then 1, then 1 + 10.
    expect(sent.map(({ rewards }) => rewards[0]?.number)).toEqual([undefined, 1, 11]);
    for (const { playback } of sent.slice(0, 2)) see(who, playback);
    // A lost battle has no goods, and `see` refuses it whatever the time.
    expect(() => see(who, reports[2]!)).toThrow();
    expect((await end(who, sent[2]!)).rewards).toMatchObject([{ number: 11 }]);
    expect((await end(who, sent[2]!)).result!.number).toBe(Result.BattleHasSettled);
  });

  it('pays the victories that were seen, and goes on in time', async () => {
    const who = await climber();
    const before = goldOf(who);
    const sent = run(who, WEAK, WEAK, WEAK, WEAK);
    const reports = sent.map(({ playback }) => playback);
    // Asked at the very start of the first battle, which is too early to have seen it.
    expect(() => who.onServer((player) => series.see(player, reports[0]!.battlecode, () => []))).toThrow();
    // One of four battles is seen and three are still to be shown, more than the stock of two, so
    // the offered foe is not fought.
    expect(see(who, reports[0]!, WEAK)).toEqual([]);
    // Now two are left, so the foe is fought. Its battle starts where the fourth ends, with all
    // four victories in its rewards.
    const [next] = see(who, reports[1]!, WEAK);
    expect(next).toMatchObject({ playback: { starttime: reports[3]!.endtime }, rewards: [{ number: 1111 }] });
    await end(who, next!);
    // Five battles were fought but only two were seen, so the payment is 1 + 10 and just the
    // stages 0 and 1 are noted.
    expect([goldOf(who) - before, who.onServer(beaten)]).toEqual([11, [0, 1]]);
  });

  it('that gets no clear is paid all the same', async () => {
    const who = await climber();
    const before = goldOf(who);
    see(who, run(who, WEAK, WEAK)[0]!.playback);
    // Starting again settles the run before, which pays 1 for its one seen victory. This new run
    // is never seen, so the next start settles it for nothing.
    run(who, WEAK);
    expect(goldOf(who)).toBe(before + 1);
    expect((await who.ask(StartGameRequest)).battles).toEqual([]);
    see(who, run(who, WEAK)[0]!.playback);
    server.pass(DAY);
    // The last run is a day old by now, so the start of the game settles it and adds the second 1.
    await who.ask(StartGameRequest);
    expect([goldOf(who) - before, who.onServer(beaten)]).toEqual([2, [0, 0]]);
  });

  it("takes the match-3 anger that the time allows, which the day's quick challenges inherit", async () => {
    const who = await climber();
    const angers = (report: { format: readonly { position?: number; anger?: number }[] }) =>
      report.format.map(({ anger }) => anger ?? 0);
    const challenge = () =>
      who.onServer((player) => series.challenge(player, () => ({ left: savedTeam(player), foes: foes([1]) })));
    const usual = angers(challenge());
    // The challenge before was never executed, so it has no end time and nothing to settle; this
    // one simply replaces it.
    const { format: lineup } = challenge();
    const format = lineup.map((entry, index) => LineupEntry.of({ ...entry, anger: [99, -4, 7][index] ?? 12 }));
    const execute = () => who.onServer((player) => series.execute(player, BattleReq.of({ format })));
    // No time has passed since the challenge: 99 is cut to 12, -4 comes out as 2, 7 stays, the
    // fourth gets 7 of the 12 it asks for, and the last two get 2. The entries after the sixth
    // keep their usual anger.
    expect(angers(execute()[0]!.playback)).toEqual([12, 2, 7, 7, 2, 2, ...usual.slice(6)]);
    challenge();
    server.pass(10_000);
    const sent = execute();
    expect(angers(sent[0]!.playback)).toEqual([12, 2, 7, 12, 12, 12, ...usual.slice(6)]);
    // The first execute emptied the waiting foes, so a second one returns the battles sent before
    // instead of fighting.
    expect(execute()).toEqual(sent);

    const quick = async () => angers((await who.ask(Quick, { floor: 1 })).battleResp!.playback!).slice(0, 3);
    expect(await quick()).toEqual([12, usual[1], 7]);
    server.pass(DAY);
    expect(await quick()).toEqual(usual.slice(0, 3));
  });
});

it('keeps the last twenty reports, and those that a record names until it is broken', async () => {
  const who = await climber(60, 'all');
  const stronger = who.onServer((player) => savedTeam(player));
  const playback = await fought(who, 7);
  await clear(who, playback);
  const { bestPower } = await who.ask(TowerFloorRequest, { floor: 7 });
  expect(bestPower!.value).toBe(powerOf(stronger));
  // The fight on floor 7 is report 1 and these are 2 to 20. A report lies at its number modulo 20,
  // so number 21 is the first to take the place of number 1.
  for (let more = 0; more < 19; more++) await who.ask(TestFightRequest, { id: more % 2 ? 'self' : '30' });
  expect((await replay(who, playback.battlecode)).playback!.battle).toBe(playback.battle);
  await who.ask(TestFightRequest, { id: 'self' });
  expect((await replay(who, playback.battlecode)).result!.number).toBe(Result.BattleRecordExpired);

  const weaker = await climber(60);
  // The record's code leads to the pinned copy, which outlives the player's own twenty.
  expect((await replay(weaker, bestPower!.battleCode)).playback!.battle).toBe(playback.battle);
  // A win by the weaker team breaks the record. Its report is pinned at the same place, so the old
  // code no longer matches what lies there.
  await clear(weaker, await fought(weaker, 7));
  expect((await replay(weaker, bestPower!.battleCode)).result!.number).toBe(Result.BattleRecordExpired);
});

it('lets only a game master try a fight', async () => {
  const who = await climber();
  const tried = async (gm: boolean, id: string) => {
    who.onServer(({ profile }) => Object.assign(profile, { gm }));
    return (await who.ask(TestFightRequest, { id })).result!.number;
  };
  // '1e9' would read as a number in JavaScript, yet it is refused just like the empty id.
  expect([
    await tried(false, 'self'),
    await tried(true, ''),
    await tried(true, '1e9'),
    await tried(true, '80'),
  ]).toEqual([Result.ModuleNotOpen, Result.ParamError, Result.ParamError, 0]);
});

it('fights with the general formation until the mode has one of its own', async () => {
  const who = await climber();
  const type = FormatType.TAIL_TOWER;
  const { format } = await who.ask(FormatInfoRequest, { type });
  expect(format).toEqual((await who.ask(FormatInfoRequest, { type: FormatType.NORMAL })).format);
  // Saves a single hero for the tower, so the battle below can only match if it uses this
  // formation and not the general one.
  await who.ask(FormatSaveRequest, { type, format: { BM: format!.FU } });
  const { battle } = await who.ask(Challenge, { floor: 1 });
  expect(battle!.format.map(({ position }) => position).filter((slot) => slot < Position.FUR)).toEqual([Position.BML]);
});

it('guards each floor with the leader and the power that its row shows', () => {
  // Runs through the whole table, so a row whose shown power or leader differs from its guards
  // fails here.
  for (const row of floors.rows) {
    const guards = guardsOf(row);
    expect([powerOf(guards), guards.heroes[1]!.dataId]).toEqual([row.dps, row.main]);
  }
});
