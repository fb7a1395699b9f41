import { SkillClass } from '../../protocol/enums/skill';
import { ARTIFACTS } from '../names/artifacts';
import { ARTIFACT_BLOWS } from './blows';
import { ARTIFACT_SKILLS } from './recipes/artifactRecipes';
import type { Skill } from './skillRow';
import { keyed } from './table';
import type { GoodsRow } from './values';

export interface ArtifactRow {
  id: number;
  name: string;
  /** The place in the chain by which artifacts are unlocked, -1 for the others. */
  order: number;
  quality: number;
  skillId: number;
  /** The spirit power that the skill takes in battle, and its rounds of rest. */
  consume: number;
  skillCd: number;
  animation: string;
  icon: string;
  circularIcon: string;
  bigIcon: string;
  exhibitionPic: string;
  describe: string;
}

export interface ArtifactShardRow extends GoodsRow {
  /** How many unlock the artifact. */
  synthesis: number;
}

export interface ArtifactSlotRow {
  id: number;
  lv: number;
}

const DESCRIPTIONS = [
  '人皇所佩之剑，一面日月星辰，一面山川草木。',
  '照见过去未来的古镜。',
  '钟声响处，天地寂然。',
  '劈开混沌的那一斧，余威至今未散。',
  '壶中自有天地，能收万妖。',
  '九层宝塔，镇压一方。',
  '弦动心动，万物皆醉。',
  '百草千炼，鼎中有生机。',
];

export const ARTIFACT_STARS = 6;

/** The skill of an artifact at a star. The ids lie between those of monsters and of books. */
export const artifactSkillId = (id: number, star: number): number => (40000 + id) * 100 + star;

export const artifacts = keyed(
  'weapon',
  'id',
  ARTIFACTS.map((name, index): ArtifactRow => {
    const id = index + 1;
    return {
      id,
      name,
      order: id <= 5 ? id : -1,
      quality: id <= 2 ? 2 : 3,
      skillId: artifactSkillId(id, 1),
      consume: 2 + (id % 2),
      skillCd: 4,
      animation: `res/ani/shenqi/${id}/skeleton.json`,
      icon: `shenqi/${id}.png`,
      circularIcon: `shenqi/${id}.png`,
      bigIcon: `shenqi/${id}.png`,
      exhibitionPic: `shenqi/${id}.png`,
      describe: DESCRIPTIONS[index]!,
    };
  }),
);

export const artifactSkills = artifacts.rows.flatMap(({ id, name, icon }) =>
  Array.from(
    { length: ARTIFACT_STARS },
    (_, index): Skill => ({
      ...ARTIFACT_SKILLS[name]!,
      id: artifactSkillId(id, index + 1),
      icon,
      skillclass: SkillClass.神器技能,
      condition: 0,
      level: index + 1,
      levelmax: ARTIFACT_STARS,
      blows: ARTIFACT_BLOWS,
    }),
  ),
);

export const artifactShards = keyed(
  'weapondebris',
  'id',
  artifacts.rows.map(
    ({ id, name, icon, quality }): ArtifactShardRow => ({
      id,
      name: `${name}碎片`,
      icon,
      quality,
      synthesis: 20,
      describe: `集齐20个可以唤醒神器${name}。`,
      typedes: '神器碎片',
      effect: `唤醒与升星${name}`,
    }),
  ),
);

/** The player level from which each place for an artifact in the line-up is open. */
export const artifactSlots = keyed('weaponenter', 'id', [
  { id: 1, lv: 25 },
  { id: 2, lv: 45 },
  { id: 3, lv: 70 },
] satisfies ArtifactSlotRow[]);
