/** A fight whose reply is lost with the line counts once, and its view shows so when the line is back. */
import { expect, test } from 'vitest';
import { enterHall } from '../../client/biz/module/guild/battle/tourBattle';
import { siegeAt } from '../../client/biz/module/honor/bwly/tourSiege';
import { SiegeState } from '../../protocol/enums/siege';
import { clearLevel } from '../../server/rules/contest/redCliff';
import { type TestGame, testGame } from '../testGame';

/**
 * One row of the table: approach leaves the game a single tap short of the fight, start is that
 * tap, and shows names a text that must not fit its pattern before the fight and must fit it
 * after.
 */
interface Fight {
  name: string;
  /** Up to the last tap before the fight. */
  approach(game: TestGame): Promise<unknown>;
  start: string;
  shows: [path: string, text: RegExp];
}

async function tapAll(game: TestGame, ...paths: string[]): Promise<void> {
  for (const path of paths) await game.tap(path);
}

const FIGHTS: Fight[] = [
  {
    name: 'a fort',
    async approach(game) {
      await game.leapToWeekday(0, 12);
      // The token has run out meanwhile, and would not bring the line back.
      await game.reload();
      await enterHall(game);
      await tapAll(game, 'GangMainLayer btn_battle', 'GangBattleMapLayer box_fort10');
    },
    start: 'GangBattleFightInfoLayer btn_level1',
    shows: ['GangBattleMapLayer lab_times', /1\/2$/],
  },
  {
    name: 'the guild boss',
    async approach(game) {
      await enterHall(game);
      await tapAll(game, 'GangMainLayer btn_boss', 'GangBossLayer btn_fight', 'BuZhenLayer btn_save');
      // The formation's save starts a first fight over a whole line. Its view is closed here, so
      // the fight whose reply gets lost is the sweep that follows.
      (await game.view('GangBossFightLayer')).close();
    },
    start: 'GangBossLayer btn_sweep',
    shows: ['GangBossLayer lab_times', /^1$/],
  },
  {
    name: 'the world boss',
    async approach(game) {
      await game.leapToWeekday(1, 9);
      await game.reload();
      await game.open('HonorMainLayer');
      await game.tap('HonorMainLayer list_modes[1] img_bg');
    },
    start: 'WorldBossLayer btn_fight',
    shows: ['WorldBossLayer lab_times', /^1\/2$/],
  },
  {
    name: 'a camp',
    async approach(game) {
      await game.leapToWeekday(0, 9);
      // The level is cleared on the server behind the client's back, so the reload has to come
      // after it.
      game.onServer((player) => clearLevel(player, { type: 1, rank: 1 }));
      await game.reload();
      await game.open('HonorMainLayer');
      await tapAll(game, 'HonorMainLayer list_modes[3] img_bg', 'HscbMainLayer img_1 img_bg');
    },
    start: 'HscbDetailLayer list_level[0] btn_sweep',
    shows: ['HscbDetailLayer lab_times', /^19\/20$/],
  },
  {
    name: 'a guard',
    async approach(game) {
      await siegeAt(game, SiegeState.RUNNING);
      await game.open('HonorMainLayer');
      await tapAll(game, 'HonorMainLayer list_modes[2] img_bg', 'BwlyBeginLayer btn_battle');
    },
    start: 'BwlyBattleLayer btn_attack',
    shows: ['BwlyBattleLayer lab_ownDamage', /^[1-9]/],
  },
];

test.each(FIGHTS)('against $name', async ({ approach, start, shows: [path, text] }) => {
  const game = await testGame('rich');
  await approach(game);
  await game.see(start);
  await game.settle();
  // A pattern that already fitted would let the test pass without any fight having counted.
  expect(game.text(path)).not.toMatch(text);
  // Only one reply is lost, so the line that comes next can answer.
  game.server.game.mischief.start('closeBeforeReply', { times: 1 });
  await game.tap(start);
  await game.until(() => text.test(game.text(path) ?? ''), 30_000);
  // Five more seconds leave time for a fight that was sent twice to count twice: the camp's 19/20
  // would then move on and no longer fit.
  await game.pass(5000);
  expect(game.text(path)).toMatch(text);
});
