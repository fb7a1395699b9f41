/** Battles for tests, tours and measurements. */
import { ARTIFACT_STARS, artifactSkillId, artifacts } from '../../content/tables/artifact/artifacts';
import { heroData } from '../../content/tables/hero/heroData';
import { FightType } from '../../protocol/enums/fight';
import { AttrType } from '../../protocol/enums/hero';
import { Playback } from '../../protocol/messages';
import { Random } from '../game/random';
import { enemyTeam, heroPool } from './enemies';
import { playbackOf } from './playback';
import { type Battle, simulate } from './simulate';
import type { Team } from './team';

/**
 * Builds battles from the enemy tables and turns them into reports. Both builders draw a side with
 * enemyTeam, alter the heroes in a copy and add artifacts through withArtifacts; testReport
 * simulates the finished battle and passes the playback through encode and decode. In randomBattle
 * one seeded Random makes the choices, so the order of its calls is part of the result: adding or
 * moving one changes the battle that a seed stands for.
 */
const ROUNDS = 20;

/**
 * The skill is looked up from the same id and star that are stored, so the two must change
 * together. Slots count from 0 in the order of the ids.
 */
const withArtifacts = (team: Team, ids: readonly number[], star: number): Team => ({
  ...team,
  artifacts: ids.map((dataId, slot) => ({ slot, dataId, star, level: 0, skill: artifactSkillId(dataId, star) })),
});

/** Heroes or monsters, some of them wounded or angry, with up to three artifacts; now and then a boss. */
export function randomBattle(seed: number): Battle {
  const random = new Random('test battle', seed);
  const level = random.pick([15, 50, 100, 200]);
  const team = (name: string, boss?: { life?: number }): Team => {
    const pool = random.chance(0.75) ? heroPool(level) : heroData.rows.map(({ id }) => id);
    const size = random.chance(0.75) ? 6 : random.between(1, 5);
    const drawn = enemyTeam({ seed: `${name}${seed}`, level, pool, size, boss, name });
    const heroes = drawn.heroes.map((hero) =>
      random.chance(0.2) ? { ...hero, life: random.between(1, 100) / 100, anger: random.between(0, 12) } : hero,
    );
    const ids = random.shuffled(artifacts.rows.map(({ id }) => id)).slice(0, random.between(0, 3));
    return withArtifacts({ ...drawn, heroes }, ids, random.between(1, ARTIFACT_STARS));
  };
  // An empty object still counts as a boss: it is truthy, so the battle lasts 5 rounds instead of
  // 20, and only the right side receives it.
  const boss = random.chance(0.1) ? {} : undefined;
  return { left: team('青云'), right: team('赤霄', boss), rounds: boss ? 5 : ROUNDS, seed };
}

/** Twelve different heroes, long-lived and full of anger, whose rage skills strike and buff whole sides, and six artifacts. */
export function heaviestBattle(): Battle {
  const level = 200;
  const team = (name: string, names: string, ids: readonly number[]): Team => {
    // A name that the pool for this level lacks drops out without an error and leaves fewer heroes
    // to draw from.
    const pool = heroPool(level).filter((id) => names.split(' ').includes(heroData.find(id)!.name));
    const drawn = enemyTeam({ seed: name, level, pool, name });
    const heroes = drawn.heroes.map((hero) => ({
      ...hero,
      anger: 12,
      values: hero.values.map(([type, count]) => [type, type === AttrType.LIFE ? count * 4 : count] as const),
    }));
    return withArtifacts({ ...drawn, heroes }, ids, 1);
  };
  return {
    left: team('青云', '曹操 韩信 周瑜 诸葛亮 后羿 西王母', [6, 2, 3]),
    right: team('赤霄', '蚩尤 应龙 祝融 相柳 嫦娥 南极仙翁', [8, 4, 5]),
    rounds: ROUNDS,
    seed: 1,
  };
}

/** The report of a battle as a client receives it. */
export const testReport = (battle: Battle, type: number = FightType.TYPE_征战, now = 0): Playback =>
  Playback.decode(Playback.encode(playbackOf(battle, simulate(battle), { type, code: `test${battle.seed}`, now })));
