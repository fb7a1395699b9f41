/*
 * Plays the gauntlet through client requests against a test server, then checks its rules for
 * wounds and defenders directly. The server and its clock are shared by the tests, so each test
 * joins under a name of its own, whose first part picks the kind of prepared account. Where a test
 * needs a special state, it writes the run or the record on the server before it sends requests.
 */
import { expect, it } from 'vitest';
import { gauntletChests, gauntletLevel, gauntletStages } from '../../../content/tables/trial/gauntlet';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  FortDefeatBoxRequest as Box,
  FortDefeatChanllengeBattleClearRequest as Clear,
  FortDefeatRequest as Entry,
  FortDefeatChanllengeQuickRequest as Quick,
  FortDefeatReviveRequest as Revive,
  FortDefeatMapRequest as RunMap,
} from '../../../protocol/messages';
import { enemyTeam, heroPool } from '../../battle/enemies';
import { simulate } from '../../battle/simulate';
import { powerOf } from '../../battle/team';
import { daily, MINUTE } from '../../game/time/periods';
import {
  defendersOf,
  gauntletRecordOf,
  noteWounds,
  type Run,
  runOf,
  stagesOf,
  withWounds,
} from '../../rules/trial/gauntlet';
import { testServer } from '../../testServer';

const server = testServer();
/**
 * A run at difficulty 1 with nothing finished and nobody hurt, for the tests that need no server.
 */
const freshRun = (): Run => ({ type: 1, finish: 0, box: [], hps: {}, revived: 0 });

/**
 * Joins a player and binds the usual requests to it. `begin` starts a quick battle, `clear`
 * settles it by its battle code, and `fight` does both with a pause between them.
 */
async function join(name: string) {
  const client = await server.join(name);
  const { onServer } = client;
  // A copy, so that a test which leaves a slot empty does not touch the player's saved format.
  const format = onServer(({ formats }) => ({ ...formats[1]! }));
  const begin = (fortId: number, fields = {}) => client.ask(Quick, { fortId, format: { ...format, ...fields } });
  const clear = ({ battleResp }: Awaited<ReturnType<typeof begin>>) =>
    client.ask(Clear, { battleCode: battleResp!.playback!.battlecode });
  async function fight(fortId: number, fields = {}) {
    const reply = await begin(fortId, fields);
    // Lets the battle play out on the server's clock before it is cleared.
    server.pass(5 * MINUTE);
    return { playback: reply.battleResp!.playback!, ...(await clear(reply)) };
  }
  return { client, onServer, format, begin, clear, fight, map: (type = 1) => client.ask(RunMap, { type }) };
}

it('the first map of a day fixes a difficulty that is unlocked and within the power', async () => {
  const novice = await join('new');
  expect((await novice.map()).result.number).toBe(Result.FunctionNotOpen);
  novice.onServer((player) => {
    // At this level the map no longer answers that the function is closed, so the refusals below
    // come from the difficulty itself.
    player.profile.level = 30;
    gauntletRecordOf(player).cleared = 1;
  });
  const refusals = [];
  // With difficulty 1 cleared, 0 is not in the table, 2 is unlocked but asks for more power, and 3
  // is still locked because 3 > 1 + 1.
  for (const type of [0, 2, 3]) refusals.push((await novice.map(type)).result.number);
  expect(refusals).toEqual([
    Result.FortDefeatDifficultError,
    Result.FortDefeatLowPower,
    Result.FortDefeatDifficultCantSelect,
  ]);
  // No difficulty was fixed by the refused requests, so there is no next stage to fight.
  expect((await novice.begin(1)).result.number).toBe(Result.FortDefeatStageError);

  const { client, map } = await join('rich.choice');
  expect(await map(2)).toMatchObject({ type: 2, rewards: [{ number: 0 }, { number: 0 }] });
  // Asking for 1 after 2 changes nothing, because the day's first choice stands until the next
  // period.
  expect((await map(1)).type).toBe(2);
  server.pass(daily);
  expect(await client.ask(Entry)).toMatchObject({ type: 0, select: [1, 2] });
});

it('a whole run goes in order, pays each chest once, and unlocks the next difficulty', async () => {
  const { client, onServer, map, begin, fight } = await join('all.run');
  const isRed = () => client.isLit(RedPointId.历练_过关斩将切页);
  const open = async (box: number) => (await client.ask(Box, { box })).result.number;
  // An `all` account starts with three difficulties cleared; going back to 1 lets this run show
  // that clearing difficulty 2 unlocks 3.
  onServer((player) => (gauntletRecordOf(player).cleared = 1));
  const reds = [isRed()];
  await map(2);
  reds.push(isRed());
  // Stage 1 belongs to another difficulty, and 17 would skip the first stage of this one.
  for (const id of [1, 17]) expect((await begin(id)).result.number).toBe(Result.FortDefeatStageError);
  expect(await open(18)).toBe(Result.FortDefeatBoxCantReward);
  let points = 0;
  for (const { id } of stagesOf(2)) points += (await fight(id)).rewards[0]!.number;
  reds.push(isRed());
  // After the last stage no next one is left: 30 is already won and 31 belongs to difficulty 3.
  for (const id of [30, 31]) expect((await begin(id)).result.number).toBe(Result.FortDefeatStageError);
  for (const { id } of gauntletChests.rows.slice(5, 10)) expect(await open(id)).toBe(Result.Success);
  // Chest 18 was taken in the loop above; chest 3 is of difficulty 1 and so stays out of reach in
  // this run.
  expect([await open(18), await open(3)]).toEqual([Result.FortDefeatBoxRewarded, Result.FortDefeatBoxCantReward]);
  // The red point is lit before the run begins, goes out once a difficulty is fixed, is lit again
  // by the waiting chests, and goes out when they are taken.
  expect([...reds, isRed()]).toEqual([true, false, true, false]);
  expect((await map()).rewards[0]).toMatchObject({ type: RewardType.TYPE_过关斩将积分, number: points });
  expect((await client.ask(Entry)).select).toEqual([1, 2, 3]);
});

it('wounds go into a battle and outlast a defeat; the dead stay away until they are paid for', async () => {
  const { client, onServer, format, map, begin, fight } = await join('middle.wounds');
  const { FU, FD, BU, BM, BD } = format;
  const revive = async (...codes: string[]) => (await client.ask(Revive, { codes })).result.number;
  const diamonds = () => client.diamonds();
  // Stage 8 is the next one, so the refusal comes from the dead hero in FM.
  expect((await begin(8)).result.number).toBe(Result.ParamError);
  // Moves the run to the last stage of difficulty 3, which this team loses, while the wounds in
  // `hps` stay as prepared.
  onServer((player) => Object.assign(runOf(player), { type: 3, finish: 44 }));
  const { playback, rewards } = await fight(45, { FM: '' });
  const { hpc, hpu } = playback.format[0]!;
  const after = await map();
  // The prepared 4200 is in ten-thousandths, so the hero enters the battle at 42 percent of full
  // life.
  expect([Math.round((100 * hpc) / hpu), rewards, after.finish, after.format!.FM]).toEqual([42, [], 44, '']);
  expect(after.hps.map(({ hp }) => hp)).toEqual([0, 0, 0, 0, 0, 0]);

  const before = diamonds();
  const others = after.heros.map(({ code }) => code).filter((code) => !after.hps.some((one) => one.code === code));
  // A seventh dead hero, so that the last refusal below can only come from the number of codes.
  onServer((player) => (runOf(player).hps[others[0]!] = 0));
  // Refused are an empty list, a hero named twice, a hero who is not dead, and seven dead at once.
  // The second FU fails because the first has already been taken off the list of wounds.
  for (const codes of [[], [FU, FU], [FU, others[1]!], [FU, format.FM, FD, BU, BM, BD, others[0]!]])
    expect(await revive(...codes)).toBe(Result.ParamError);
  // The difference of 370 also shows that the refused requests above cost nothing in the end.
  expect([await revive(FU, FD, BU), before - diamonds()]).toEqual([0, 100 + 120 + 150]);
  // The price stays at 200 from the fourth revival on, so seven cost 370 + 800 = 1170 diamonds.
  expect([await revive(format.FM, BM, BD, others[0]!), before - diamonds()]).toEqual([0, 370 + 4 * 200]);
  expect(await map()).toMatchObject({ hps: [], revived: 7 });
});

it('a battle that is cleared after midnight pays, and leaves the new run alone', async () => {
  const { map, begin, clear } = await join('rich.late');
  await map();
  const begun = await begin(1);
  server.pass(daily);
  server.pass(5 * MINUTE);
  // Starts the new day's run before the old battle is cleared, so a wrongly noted victory would
  // show in `finish`.
  await map(2);
  expect((await clear(begun)).rewards).toHaveLength(2);
  expect(await map()).toMatchObject({ type: 2, finish: 0, hps: [] });
});

it('the living never round to nothing', () => {
  const run = freshRun();
  // One life of a million is 0.01 ten-thousandths and would round to 0, which stands for dead; it
  // is kept as 1 instead.
  noteWounds(run, [{ slot: 0, code: 'a', life: 1, maxLife: 1e6, anger: 0 }]);
  expect(run.hps).toEqual({ a: 1 });
});

it('the defenders are those that the table shows', () => {
  for (const row of gauntletStages.rows) {
    const team = defendersOf(row);
    const ids = new Set(team.heroes.map(({ dataId }) => dataId));
    expect([ids, ids.size, team.name, powerOf(team)]).toEqual([new Set(row.heroid), 6, row.name, row.dps]);
  }
});

it.each([1, 2, 3])(
  'at difficulty %d a steady team reaches the third chest by itself, but loses heroes on the way',
  (type) => {
    const level = gauntletLevel(type);
    const runs = [1, 2, 3, 4, 5].map((seed) => {
      const team = enemyTeam({ seed, level, pool: heroPool(level) });
      const run = freshRun();
      // The index of the first lost stage equals the number of stages cleared. The callback also
      // changes `run`, so each battle starts with the wounds of the one before.
      const lost = stagesOf(type).findIndex((stage) => {
        const outcome = simulate({ left: withWounds(team, run), right: defendersOf(stage), seed, rounds: 20 });
        // Noted before the result is looked at, so those who fall in the lost battle count among
        // the dead.
        noteWounds(run, outcome.left);
        return outcome.result !== 1;
      });
      // `findIndex` gives -1 when no stage is lost, which means all 15 were cleared.
      return { cleared: lost < 0 ? 15 : lost, dead: Object.values(run.hps).filter((hp) => hp === 0).length };
    });
    // Three of the five seeds are enough, as single battles may turn out badly.
    expect(runs.filter(({ cleared }) => cleared >= 9).length).toBeGreaterThanOrEqual(3);
    expect(runs.filter(({ dead }) => dead > 0).length).toBeGreaterThanOrEqual(3);
  },
);
