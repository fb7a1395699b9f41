import { SkillClass } from '../../../protocol/enums/skill';
import { ARTIFACTS } from '../../names/artifacts';
import { ARTIFACT_BLOWS } from '../battle/blows';
import type { Skill } from '../battle/skillRow';
import { ARTIFACT_SKILLS } from '../recipes/artifactRecipes';
import { keyed } from '../table';
import { chainTaskIds } from '../tasks';
import type { GoodsRow } from '../values';

export interface ArtifactRow {
  id: number;
  name: string;
  /** The place in the chain by which artifacts are unlocked, -1 for the others. */
  order: number;
  /** The tasks that unlock it there. */
  taskid: number[];
  quality: number;
  skillId: number;
  /** The spirit power that the skill takes in battle, and its rounds of rest. */
  consume: number;
  skillCd: number;
  animation: string;
  /** For a cell, for a round frame, large and bare, and the card behind that. */
  icon: string;
  circularIcon: string;
  bigIcon: string;
  exhibitionPic: string;
  describe: string;
}

export interface ArtifactShardRow extends GoodsRow {
  /** It has its artifact's picture, so a cell marks it as a shard. */
  isPatch: true;
  /** 1: the shard of one artifact, whose id it has. */
  type: number;
  /** How many unlock the artifact, and how many a second one falls into. */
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
  '九龙交纽的大印，一印落下，山岳俯首。',
  '补天剩下的五色石，至今温热。',
  '阴阳流转，化作金桥，定地水火风。',
  '伞开则天昏地暗，伞合则乾坤入囊。',
  '一扇息火，二扇生风，三扇落雨。',
  '曾在东海定波的神铁，大小随心。',
  '九日应弦而落，弓身犹带余温。',
  '七宝莲心，一点灯火照彻三界。',
  '脱手如电，去而复返，撼海摇山。',
  '左轮生风，右轮喷火，瞬息万里。',
  '瓶中一滴甘露，可令枯木回春。',
  '幡影一摇，三魂七魄不由自主。',
  '五色毫光，每一颗都有四海之重。',
  '两条蛟龙所化，头并头，尾交尾。',
  '戟锋所指，怒海成冰。',
  '榜上有名者，皆得神位。',
];

export const ARTIFACT_STARS = 6;
/** So many artifacts are unlocked by tasks, one after the other. */
export const CHAIN = chainTaskIds.length;
/** The shards that the stars cost; the first star is the artifact itself. */
export const STAR_SHARDS = [20, 40, 60, 80, 120, 180] as const;

/** The skill of an artifact at a star. The ids lie between those of monsters and of books. */
export const artifactSkillId = (id: number, star: number): number => (40000 + id) * 100 + star;

export const artifacts = keyed(
  'weapon',
  'id',
  ARTIFACTS.map((name, index): ArtifactRow => {
    const id = index + 1;
    const quality = id <= 2 ? 2 : id <= 8 ? 3 : 4;
    return {
      id,
      name,
      order: id <= CHAIN ? id : -1,
      taskid: chainTaskIds[index] ?? [],
      quality,
      skillId: artifactSkillId(id, 1),
      consume: 2 + (id % 2),
      skillCd: 4,
      animation: `res/ani/shenqi/${id}/skeleton.json`,
      icon: `shenqi/${id}.png`,
      circularIcon: `shenqi/round/${id}.png`,
      bigIcon: `shenqi/big/${id}.png`,
      exhibitionPic: `view_assets/artifact/img/zhanshi${quality}.png`,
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
      isPatch: true,
      synthesis: STAR_SHARDS[0],
      describe: `集齐${STAR_SHARDS[0]}个可以唤醒神器${name}。`,
      type: 1,
      typedes: '神器碎片',
      effect: `唤醒与升星${name}`,
    }),
  ),
);

/** The player level from which each place for an artifact in the line-up is open. */
export const artifactSlots = keyed('weaponenter', 'id', [
  { id: 1, lv: 4 },
  { id: 2, lv: 45 },
  { id: 3, lv: 70 },
] satisfies ArtifactSlotRow[]);
