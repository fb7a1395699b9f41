/*
 * Checks the campaign's rules through the server's messages and its balance through simulated
 * battles. fightStage plays one stage as a client would, while chance skips the server and fights
 * a team against a stage many times. The balance tests run over the real stage tables, so a change
 * to enemies, gear or levels can fail them.
 */
import { afterEach, expect, it } from 'vitest';
import { CLOSING_STAGE, intelBands, LAST_STAGE, produce, stages } from '../../../content/tables/campaign/campaign';
import { gearAt, stageEnemies, stageLevel } from '../../../content/tables/campaign/stageFights';
import { FightResult } from '../../../protocol/enums/fight';
import { Result } from '../../../protocol/enums/result';
import {
  ConquestEnemyRequest as Challenge,
  ConquestEnemyBattleClearRequest as Clear,
  ConquestEnemyExecuteRequest as Execute,
  HeroEquipChangeFastRequest,
} from '../../../protocol/messages';
import { enemyTeam, heroPool } from '../../battle/enemies';
import { savedTeam } from '../../battle/road/teams';
import { simulate } from '../../battle/simulate';
import type { Team } from '../../battle/team';
import { Deed, doneEver } from '../../game/deeds';
import { campaignOf } from '../../rules/campaign/campaign';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();
const joined: TestPlayer[] = [];
let accounts = 0;
afterEach(() => {
  // splice(0) empties the list as it hands out the players, so the next test starts with none.
  for (const one of joined.splice(0)) one.leave();
});

async function join(account: string, mapId?: number): Promise<TestPlayer> {
  const who = await TestPlayer.join(server, `${account}.campaign${accounts++}`);
  joined.push(who);
  // Moves the player straight to a stage, without the levels or rewards that winning the way there
  // would bring.
  if (mapId) who.onServer((player) => Object.assign(campaignOf(player), { mapId }));
  return who;
}

async function fightStage(who: TestPlayer) {
  await who.ask(Challenge);
  const { battlecode, endtime } = (await who.ask(Execute)).battleResp!.playback!;
  // Moves the clock to the end of the battle before it is cleared, as a client would wait for the
  // playback.
  server.pass(endtime - server.game.now());
  return who.ask(Clear, { battleCode: battlecode });
}

/** Of so many battles, the part that is won. */
function chance(left: Team, stage: number, battles: number): number {
  const right = enemyTeam(stageEnemies(stages.find(stage)!));
  // The seeds run from 0 to battles - 1, so the same teams give the same share on every run and a
  // failure can be repeated.
  const outcomes = Array.from({ length: battles }, (_, seed) => simulate({ left, right, rounds: 20, seed }).result);
  return outcomes.filter((result) => result === FightResult.WIN).length / battles;
}

it('gives a new player a level with each of the first three victories, and counts them', async () => {
  const who = await join('new');
  // The player starts at stage 1, so the three wins reach 2, 3 and 4, and the level must keep
  // step.
  for (const reached of [2, 3, 4]) expect(await fightStage(who)).toMatchObject({ mapId: reached, level: reached });
  expect(who.onServer((player) => doneEver(player, Deed.winStages))).toBe(3);
});

it('lets the starting team win five stages with any luck, but not the first chapter', async () => {
  const team = (await join('new')).onServer((player) => savedTeam(player));
  // A share of 1 means that none of the 500 seeds loses, on any of the five stages.
  expect([1, 2, 3, 4, 5].map((stage) => chance(team, stage, 500))).toEqual([1, 1, 1, 1, 1]);
  expect(chance(team, 20, 50)).toBe(0);
});

it('shows a kind of enemy every five stages that was not met in the ten before', () => {
  // Both ends are inclusive stage numbers, counted from 1. For stage 1 the range before it is -9
  // to 0, which the guard turns into an empty slice.
  const kindsOf = (from: number, to: number) =>
    stages.rows
      .slice(Math.max(from, 1) - 1, to)
      .flatMap((stage) => enemyTeam(stageEnemies(stage)).heroes.map(({ dataId }) => dataId));
  const dull = stages.rows.filter(({ id }) => {
    const known = kindsOf(id - 10, id - 1);
    // Looks at the blocks starting at 1, 6, 11 and so on. For 11, the kinds of stages 11 to 15 are
    // compared with those of 1 to 10, and the block is dull if all of them are known.
    return id % 5 === 1 && id <= LAST_STAGE && kindsOf(id, id + 4).every((kind) => known.includes(kind));
  });
  expect(dull.map(({ id }) => id)).toEqual([]);
});

it('has no stage that stops a player who is a little ahead of the curve and has the usual gear', () => {
  const hard = stages.rows.slice(0, LAST_STAGE).filter(({ id }) => {
    const level = stageLevel(id);
    // The team has the stage's own level and a tenth more than its usual gear factor. A stage
    // counts as hard if all six battles are lost, so one win is enough.
    return chance(enemyTeam({ seed: 'steady', level, factor: 1.1 * gearAt(id), pool: heroPool(level) }), id, 6) === 0;
  });
  expect(hard.map(({ id }) => id)).toEqual([]);
});

it.each(['middle', 'rich'])('lets "%s" mostly win its stage as it comes', async (account) => {
  const who = await join(account);
  const mapId = who.onServer((player) => campaignOf(player).mapId);
  // More than 0.8 of 50 battles means at least 41 wins.
  expect(chance(who.onServer(savedTeam), mapId, 50)).toBeGreaterThan(0.8);
});

it('asks for the level of the next row, as the button does', async () => {
  const who = await join('new', 4);
  expect((await who.ask(Challenge)).result!.number).toBe(Result.Success);
  // At stage 4 the level asked for is that of row 5, which a new player meets. At stage 5 it is
  // that of row 6, which is too high without the levels from victories.
  who.onServer((player) => Object.assign(campaignOf(player), { mapId: 5 }));
  expect((await who.ask(Challenge)).result!.number).toBe(Result.PlayerLevelLimit);
});

it('ends behind the last stage, where drops and intelligence go on', async () => {
  const who = await join('all');
  // Puts gear on each hero of the saved team before the last stage is fought.
  for (const { code } of who.onServer(savedTeam).heroes) await who.ask(HeroEquipChangeFastRequest, { code });
  expect((await fightStage(who)).mapId).toBe(CLOSING_STAGE);
  expect((await who.ask(Challenge)).result!.number).toBe(Result.ConquestAllWon);
  // Each stage id must lie in exactly one band of both tables: a gap would give 0 rows and an
  // overlap 2.
  for (const { rows } of [produce, intelBands])
    for (const { id } of stages.rows)
      expect(rows.filter(({ levelmin, levelmax }) => levelmin <= id && id <= levelmax)).toHaveLength(1);
});
