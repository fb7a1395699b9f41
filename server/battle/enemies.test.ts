/*
 * Checks that generated opponents are as strong as their order says. Seeded fights show that the
 * factor decides who wins and how long even teams last. Sample players are measured against a
 * generated team of their level and size. A boss order is followed into the line-up that the
 * client gets.
 */
import { expect, test } from 'vitest';
import { monsterIds } from '../../content/tables/hero/heroData';
import { FightResult } from '../../protocol/enums/fight';
import { FormatType } from '../../protocol/kinds';
import { armyOf } from '../rules/battle/army';
import { formationPower } from '../rules/hero/heroes';
import { TestPlayer } from '../testPlayer';
import { testServer } from '../testServer';
import { enemyTeam, heroPool } from './enemies';
import { lineupOf } from './playback';
import { simulate } from './simulate';
import { powerOf, teamOf } from './team';

const server = testServer();
const FIGHTS = 100;

test.each([1, 10, 45, 120, 200])('at level %i the factor decides, and even teams end in 3 to 6 rounds', (level) => {
  for (const pool of [monsterIds, heroPool(level)]) {
    const outcomes = (factor: number) =>
      Array.from({ length: FIGHTS }, (_, seed) => {
        // The prefix keeps the sides apart: the seed steers the draw and is part of each hero
        // code, so a shared one would repeat the codes.
        const left = enemyTeam({ seed: `steady${seed}`, level, pool: heroPool(level) });
        return simulate({ left, right: enemyTeam({ seed, level, factor, pool }), rounds: 20, seed });
      });
    const won = (factor: number) => outcomes(factor).filter(({ result }) => result === FightResult.WIN).length / FIGHTS;
    expect(won(0.8)).toBeGreaterThanOrEqual(0.9);
    expect(won(1.25)).toBeLessThanOrEqual(0.1);
    expect(outcomes(1).filter(({ rounds }) => rounds >= 3 && rounds <= 6).length / FIGHTS).toBeGreaterThan(0.8);
  }
});

test.each(['new', 'middle', 'rich', 'all'])(
  '"%s" stands near the curve and fights with its shown power',
  async (name) => {
    const { code } = await TestPlayer.join(server, name);
    server.game.turn((turn) => {
      const player = turn.player(code);
      const team = teamOf(player, player.formats[FormatType.NORMAL]!);
      expect(powerOf(team)).toBe(formationPower(armyOf(player)));
      // Takes the player's own hero count, since a full six would outweigh a smaller team.
      const even = enemyTeam({ seed: 1, level: player.profile.level, size: team.heroes.length });
      expect(Math.abs(powerOf(team) / powerOf(even) - 1)).toBeLessThan(0.2);
    });
  },
);

test('a boss stands before its escort with the life that is left to it; a small pool is used again', () => {
  const [boss, escort] = monsterIds as [number, number];
  // Slot 4 uses up the pool of one row, so slot 0 has to draw that row again.
  const right = enemyTeam({
    seed: 1,
    level: 30,
    size: 3,
    pool: [escort],
    boss: { dataId: boss, life: 7e9, left: 1234 },
  });
  // The slice drops the lone left hero. The boss's life travels as the part 1234 / 7e9, which
  // times 7e9 rounds back to 1234.
  expect(lineupOf({ left: enemyTeam({ seed: 2, level: 30, size: 1 }), right }).format.slice(1)).toMatchObject([
    { position: 21, dataId: escort },
    { position: 22, dataId: boss, hpc: 1234, hpu: 7e9 },
    { position: 25, dataId: escort },
  ]);
});
