import { artifactSkillId } from '../../content/tables/artifact/artifacts';
import { openSkills } from '../../content/tables/battle/skills';
import { FULL_LIFE } from '../../protocol/enums/fight';
import type { AttrType } from '../../protocol/enums/hero';
import type { Player } from '../game/player';
import type { Format } from '../game/state';
import { type Army, armyOf } from '../rules/battle/army';
import { powerOfValues } from '../rules/battle/attributes';
import { ARTIFACT_SLOTS, HERO_SLOTS } from '../rules/hero/heroes';

/** A hero or monster as it goes into battle. */
export interface Member {
  /** 0 to 2 are the front row from the top, 3 to 5 the back row. */
  slot: number;
  code: string;
  dataId: number;
  star: number;
  level: number;
  values: readonly (readonly [AttrType, number])[];
  skills: readonly number[];
  /** The part of its life that it enters with, from 0 to 1; all of it without. The dead stay away. */
  life?: number;
  /** What it enters with, in place of the usual. */
  anger?: number;
  /** Makes it a boss, with this as its full life. */
  bossLife?: number;
}

export interface TeamArtifact {
  /** 0 to 2. */
  slot: number;
  dataId: number;
  star: number;
  level: number;
  skill: number;
}

/** One side of a battle. Plain data, which can be stored until the battle is fought. */
export interface Team {
  name: string;
  head: number;
  heroes: readonly Member[];
  artifacts: readonly TeamArtifact[];
}

/** How a fighter came out of a battle. */
export interface Remains {
  slot: number;
  code: string;
  life: number;
  maxLife: number;
  anger: number;
}

/** From 0 to `FULL_LIFE`. The living never round down to the dead. */
export const lifeLeft = ({ life, maxLife }: Remains): number =>
  life > 0 ? Math.max(1, Math.round((life / maxLife) * FULL_LIFE)) : 0;

/** The team that an army sends in a formation. Codes that it no longer has leave their slots empty. */
export function fielded(army: Army, format: Format, { name, head }: Pick<Team, 'name' | 'head'>): Team {
  const heroes = HERO_SLOTS.flatMap((place, slot): Member[] => {
    const hero = army.heroes.find(({ code }) => code === format[place]);
    if (!hero) return [];
    const { code, dataId, star } = hero;
    const level = army.lent?.get(code) ?? hero.level;
    const skills = openSkills(hero).map(({ id }) => id);
    return [{ slot, code, dataId, star, level, values: [...army.valuesOf(hero, format)], skills }];
  });
  const artifacts = ARTIFACT_SLOTS.flatMap((place, slot): TeamArtifact[] => {
    const artifact = army.artifacts.find(({ code }) => code === format[place]);
    if (!artifact) return [];
    const { dataId, star, strong } = artifact;
    return [{ slot, dataId, star, level: strong, skill: artifactSkillId(dataId, star) }];
  });
  return { name, head, heroes, artifacts };
}

export const teamOf = (player: Player, format: Format): Team =>
  fielded(armyOf(player), format, { name: player.profile.nickname, head: player.profile.head });

/** The sum of what the heroes' cards show; camp bonds and wounds do not count. */
export const powerOf = ({ heroes }: Team): number =>
  heroes.reduce((sum, { values }) => sum + powerOfValues(new Map(values)), 0);

/** The team for its next battle, with the life and anger that the last one left it. */
export const carriedOver = (team: Team, remains: readonly Remains[]): Team => ({
  ...team,
  heroes: team.heroes.map((hero) => {
    const left = remains.find(({ slot }) => slot === hero.slot);
    return left ? { ...hero, life: left.life / left.maxLife, anger: left.anger } : hero;
  }),
});
