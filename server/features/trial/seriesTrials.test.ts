/*
 * Tests the endless trial and the solo ride through client requests on one shared server. A run
 * gives its battles in advance, but a victory counts only once the battle has ended on the
 * server's clock and the client has reported it as shown. The helpers follow that order: start a
 * run, advance the clock battle by battle, report each one, then quit with a clear request. Pay is
 * checked against the content table instead of fixed numbers.
 */
import { describe, expect, it } from 'vitest';
import { ENDLESS, endlessBands, LAST_STAGE, payBetween } from '../../../content/tables/trial/seriesTrials';
import { FightResult, Position } from '../../../protocol/enums/fight';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  type BattleResp,
  InfiniteChanllengeBattleClearRequest as Clear,
  GetItemNotification,
  InfiniteChanllengeExecuteRequest,
  InfiniteChanllengeRequest,
  InfiniteFirstRewardRequest,
  InfiniteRankRequest,
  InfiniteShownRequest,
  type InfiniteShownResponse,
  InfiniteUIRequest,
  SoloRideChanllengeExecuteRequest,
  SoloRideFirstRewardRequest,
  SoloRideSelectHeroRequest,
  SoloRideUIRequest,
} from '../../../protocol/messages';
import { tipsOf } from '../../game/redPoints';
import { daily } from '../../game/time/periods';
import { reward } from '../../rules/goods/goods';
import { mailboxOf } from '../../rules/social/letters';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

/** An account that wins far beyond the record it is given. */
async function champion(name: string, best: number) {
  // The first part of the name picks the strongest prepared account, so its battles are won while
  // the record is set by hand.
  const who = await TestPlayer.join(server, `all.${name}`);
  // Replaces the prepared record; with `taken` empty, the chests up to `best` wait again.
  who.onServer((player) => Object.assign(player.find('endless')!, { best, taken: [] }));
  return who;
}

/**
 * Starts a run and gives its first battles, not yet shown.
 */
async function run(who: TestPlayer): Promise<BattleResp[]> {
  await who.ask(InfiniteChanllengeRequest);
  return (await who.ask(InfiniteChanllengeExecuteRequest)).battleResp;
}

/** Sees the first battles to their end. Gives the last answer. */
async function see(who: TestPlayer, battles: BattleResp[], count = battles.length) {
  let answer: InfiniteShownResponse | undefined;
  for (const { playback } of battles.slice(0, count)) {
    // Moves the clock to the end of this battle, as an earlier report is refused. A battle that
    // has already ended needs no time, hence the floor of 0.
    server.pass(Math.max(playback!.endtime - server.game.now(), 0));
    answer = await who.ask(InfiniteShownRequest, { battleCode: playback!.battlecode });
  }
  return answer;
}

/** Quits after so many victories. */
async function quitAfter(who: TestPlayer, count: number) {
  // The run is started afresh on each call, and a count of 0 quits before any victory is reported.
  const battles = await run(who);
  await see(who, battles, count);
  return who.ask(Clear, { battleCode: battles[0]!.playback!.battlecode });
}
/**
 * The pay for the stages after the first number up to and including the second, so `pay(7, 14)`
 * covers stages 8 to 14.
 */
const pay = (after: number, upTo: number) => payBetween(ENDLESS, after, upTo).map(reward);

describe('a run', () => {
  it('pays the stages before its start and those won before a quit, each once a day', async () => {
    const who = await champion('daily', 12);
    // With a best of 12 the run starts at stage 6, and the chests of stages 5 and 10 wait.
    expect(await who.ask(InfiniteUIRequest)).toMatchObject({ start: 6, today: 0, best: 12, box: [5, 10] });
    // Stages 1 to 5 lie before the start and are paid along with the two victories at 6 and 7.
    expect((await quitAfter(who, 2)).rewards).toMatchObject(pay(0, 7));
    // This run wins stage 6 only, which was already paid today.
    expect((await quitAfter(who, 1)).rewards).toEqual([]);
    // Nine victories from stage 6 reach 14; the stages up to 7 have been paid, so 8 to 14 remain.
    expect((await quitAfter(who, 9)).rewards).toMatchObject(pay(7, 14));
    expect(await who.ask(InfiniteUIRequest)).toMatchObject({ start: 6, today: 14, best: 14 });
    server.pass(daily);
    // On a new day the stages before the start are paid again, even without a victory.
    expect((await quitAfter(who, 0)).rewards).toMatchObject(pay(0, 5));
  });

  it('opens its chests as it goes, and has its next ten battles before the last of ten is shown', async () => {
    const who = await champion('onward', 0);
    const first = await run(who);
    // Seven reports bring no new battles yet; the eighth, below, brings the next ten while two are
    // still to be shown.
    expect(await see(who, first, 7)).toMatchObject({ battleResp: [], box: [5], best: 7 });
    const { battleResp } = (await see(who, first, 8))!;
    expect(battleResp).toHaveLength(10);
    await see(who, first.slice(8));
    await see(who, battleResp, 3);
    // Ten victories of the first batch and three of the second make 13. The quit names the fourth
    // battle of the second batch, which has not been shown.
    expect((await who.ask(Clear, { battleCode: battleResp[3]!.playback!.battlecode })).rewards).toMatchObject(
      pay(0, 13),
    );
  });

  it('counts only what can have been seen', async () => {
    const who = await champion('hasty', 0);
    const battles = await run(who);
    for (const { playback } of battles)
      expect((await who.ask(InfiniteShownRequest, { battleCode: playback!.battlecode })).result!.number).toBe(
        Result.BattleIsNotFinished,
      );
    // Now the battles have ended, yet none was reported as shown, so time alone gives no progress.
    server.pass(battles.at(-1)!.playback!.endtime - server.game.now());
    expect(await who.ask(InfiniteUIRequest)).toMatchObject({ today: 0, best: 0 });
  });

  it('that was left is paid by the next state request, and takes nothing from a later day', async () => {
    const who = await champion('left', 0);
    await see(who, await run(who), 4);
    server.pass(daily);
    // The four victories raise the best but count for the day before, so `today` is 0 and the new
    // day's pay is still to be had.
    expect(await who.ask(InfiniteUIRequest)).toMatchObject({ today: 0, best: 4 });
    expect(who.all(GetItemNotification)).toMatchObject([{ items: pay(0, 4) }]);
    await who.ask(InfiniteUIRequest);
    // The second state request brings no goods, so a run that was left is paid once.
    expect(who.all(GetItemNotification)).toEqual([]);
  });

  it('ends with the last stage', async () => {
    const who = await champion('top', LAST_STAGE);
    const battles = await run(who);
    // The run starts four stages below the last one, so it has five battles instead of ten.
    expect(battles.map(({ playback }) => playback!.result)).toEqual(Array(5).fill(FightResult.WIN));
    expect(await see(who, battles)).toMatchObject({ battleResp: [] });
    expect(await who.ask(InfiniteUIRequest)).toMatchObject({ today: LAST_STAGE });
  });
});

it('gives a chest once, and not before its stage', async () => {
  const who = await champion('chest', 12);
  const claim = (stage: number) => who.ask(InfiniteFirstRewardRequest, { stage });
  // Best is 12, so chests 5 and 10 wait; taking the first leaves 10.
  expect(await claim(5)).toMatchObject({ box: [10], rewards: ENDLESS.chest(5).map(reward) });
  // Chest 5 is taken by now, stage 15 lies beyond the best of 12, and stage 7 has no chest.
  for (const [stage, code] of [
    [5, Result.InfiniteBoxHasRewarded],
    [15, Result.InfiniteBoxCantReward],
    [7, Result.ParamError],
  ] as const)
    expect((await claim(stage)).result?.number).toBe(code);
});

it('mails the band of the place at midnight; beyond the last band there is no place', async () => {
  const [who, last] = [await TestPlayer.join(server, 'middle'), await TestPlayer.join(server, 'new')];
  expect((await last.ask(InfiniteUIRequest)).result?.number).toBe(Result.FunctionNotOpen);
  // A high level opens the trial for the new account, which can then take part without earning a
  // place.
  last.onServer((player) => Object.assign(player.profile, { level: 200 }));
  await quitAfter(last, 0);
  const { rank, my } = await who.ask(InfiniteRankRequest);
  // The player's own entry stands in the list at its own rank, while a player without a place sees
  // rank 0.
  expect([rank[my!.rank - 1], (await last.ask(InfiniteUIRequest)).rank]).toEqual([my, 0]);
  server.pass(daily);
  const letters = (of: TestPlayer) =>
    of.onServer((player) => mailboxOf(player).letters.filter(({ title }) => title.includes('灵台试炼')));
  // The mail carries the goods of the last band, and the player without a place gets none.
  expect([letters(who), letters(last)]).toMatchObject([[{ goods: endlessBands.rows.at(-1)!.itemValue }], []]);
});

it('sends one own hero on the solo ride, proposes it next time, and puts the red point out', async () => {
  const who = await TestPlayer.join(server, 'rich');
  const isLit = () => who.onServer((player) => tipsOf(player)[RedPointId.历练_千里走单骑切页]);
  const { heros, hero } = await who.ask(SoloRideSelectHeroRequest);
  expect([hero, isLit()]).toEqual(['', true]);
  // A code that is not one of the player's heroes is refused before a run starts.
  expect((await who.ask(SoloRideChanllengeExecuteRequest, { hero: 'h0' })).result?.number).toBe(Result.DataError);
  const rider = heros[2]!;
  const { battleResp, box } = await who.ask(SoloRideChanllengeExecuteRequest, { hero: rider.code });
  // Keeps the six positions of the player's own side, where the rider must stand alone.
  const own = battleResp[0]!.playback!.format.filter(
    ({ position }) => position >= Position.FUL && position < Position.FUL + 6,
  );
  expect(own).toMatchObject([{ dataId: rider.dataId }]);
  expect((await who.ask(SoloRideSelectHeroRequest)).hero).toBe(rider.code);
  expect(box).toEqual([100]);
  // Takes the chests that still wait, as the red point would otherwise stay lit.
  for (const stage of (await who.ask(SoloRideUIRequest)).box) await who.ask(SoloRideFirstRewardRequest, { stage });
  expect(isLit()).toBe(false);
});
