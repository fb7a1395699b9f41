/** The four ways in which an artifact grows: stars, strengthening, forging and talent. */

import { AttrType } from '../../../protocol/enums/hero';
import { Item } from '../goods/itemIds';
import { costs, goodsIn } from '../ledger';
import { keyed } from '../table';
import { type AttributeValue, artifactShard, attribute, gold, type ItemValue, item } from '../values';
import { artifactSkillId, artifacts, STAR_SHARDS } from './artifacts';

export interface ArtifactStarRow {
  id: number;
  /** The star. */
  order: number;
  skillId: number;
  /** What it gives at this star, and what each level of strengthening adds to that, entry by entry. */
  basicAttributes: AttributeValue[];
  upAttribute: AttributeValue[];
  /** What reaching this star costs; its own shards stand first. */
  upStar: ItemValue[];
  basicScore: number;
  upScore: number;
}

export interface ArtifactLevelRow {
  id: number;
  /** What the next level costs; nothing at the top. */
  itemValue: ItemValue[];
}

export interface ArtifactForgingRow {
  forgingLevel: number;
  /** The level of strengthening that this level needs. */
  forgingLimit: number;
  /** What the next level costs. */
  itemValue: ItemValue;
  /** The totals at this level. */
  forgingAttribute: AttributeValue[];
  forgingScore: number;
}

export interface ArtifactTalentRow {
  id: number;
  talentLv: number;
  /** The infusions that complete it, what one costs, and the level of strengthening that they need. */
  frequency: number;
  consume: ItemValue;
  lvLimit: number;
  /** One of the two. Talents add up; a skill holds for the heroes that meet its condition. */
  talentAttribute?: AttributeValue[];
  talentSkill?: AttributeValue;
  /** With those of the talents below. */
  talentScore: number;
}

export interface AttributeConditionRow {
  id: number;
  /** 0 holds for every hero, 4 for those of the camp `value`. */
  conditionType: 0 | 4;
  value: number;
}

const QUALITIES = [2, 3, 4];
const CAMPS = [1, 2, 3, 5, 6];
const TOP_LEVEL = 50;
const TOP_FORGING = 10;

const starKey = (id: number, star: number) => id * 100 + star;
const levelKey = (level: number, quality: number) => level * 100 + quality;
const upTo = (last: number) => Array.from({ length: last + 1 }, (_, index) => index);

/** Attack and the life that goes with it. Each point of attack is then worth four of power, and so of score. */
const might = (attack: number) => [attribute(AttrType.ATTACK, attack), attribute(AttrType.LIFE, attack * 4)];

/** By star, in units that grow with the quality. */
const BASE_UNITS = [5, 14, 26, 41, 62, 89];

export const artifactStars = keyed(
  'weaponculture',
  'id',
  artifacts.rows.flatMap(({ id, quality }) =>
    STAR_SHARDS.map((shards, index): ArtifactStarRow => {
      const star = index + 1;
      const unit = 4 + quality;
      const [base, perLevel] = [unit * BASE_UNITS[index]!, star < 4 ? unit : unit * 2];
      return {
        id: starKey(id, star),
        order: star,
        skillId: artifactSkillId(id, star),
        basicAttributes: might(base),
        upAttribute: might(perLevel),
        upStar: [artifactShard(id, shards)],
        basicScore: base * 4,
        upScore: perLevel * 4,
      };
    }),
  ),
);

export const artifactLevels = keyed(
  'weaponup',
  'id',
  upTo(TOP_LEVEL).flatMap((level) =>
    QUALITIES.map(
      (quality): ArtifactLevelRow => ({
        id: levelKey(level, quality),
        itemValue:
          level < TOP_LEVEL ? [item(Item.artifactIron, quality * (level + 2)), gold(quality * 1000 * (level + 1))] : [],
      }),
    ),
  ),
);

export const artifactForging = keyed(
  'weaponforging',
  'forgingLevel',
  upTo(TOP_FORGING).map(
    (level): ArtifactForgingRow => ({
      forgingLevel: level,
      forgingLimit: (level * TOP_LEVEL) / TOP_FORGING,
      itemValue: item(Item.forgingFlame, 10 * (level + 1)),
      forgingAttribute: [attribute(AttrType.ATTACK_GROWTH, 50 * level), attribute(AttrType.LIFE_GROWTH, 50 * level)],
      forgingScore: 150 * level,
    }),
  ),
);

const ofCamp = (camp: number) => 400 + camp;

export const attributeConditions = keyed<AttributeConditionRow, 'attributeCondition'>('attributeCondition', 'id', [
  { id: 0, conditionType: 0, value: 0 },
  ...CAMPS.map((camp): AttributeConditionRow => ({ id: ofCamp(camp), conditionType: 4, value: camp })),
]);

/** The last talent of an artifact favours one camp; the camps take turns. */
const talentsOf = (id: number, quality: number): Pick<ArtifactTalentRow, 'talentAttribute' | 'talentSkill'>[] => [
  { talentAttribute: [attribute(AttrType.LIFE, 80 * quality)] },
  { talentAttribute: [attribute(AttrType.DEFENCE, 10 * quality)] },
  { talentAttribute: might(25 * quality) },
  { talentSkill: attribute(AttrType.SPEED, quality) },
  {
    talentSkill: {
      type: AttrType.ATTACK_GROWTH,
      condition: ofCamp(CAMPS[(id - 1) % CAMPS.length]!),
      count: 200 * quality,
    },
  },
];

export const artifactTalents = keyed(
  'weapontalent',
  'id',
  artifacts.rows.flatMap(({ id, quality }) =>
    talentsOf(id, quality).map((gain, index): ArtifactTalentRow => {
      const level = index + 1;
      return {
        id: starKey(id, level),
        talentLv: level,
        frequency: 5 * level,
        consume: item(Item.talentSpirit, quality + index),
        lvLimit: 10 * level - 5,
        ...gain,
        talentScore: 20 * quality * level * (level + 1),
      };
    }),
  ),
);

export const artifactStarRow = (id: number, star: number) => artifactStars.find(starKey(id, star));
export const artifactLevelRow = (level: number, quality: number) => artifactLevels.find(levelKey(level, quality));
export const artifactTalentRow = (id: number, level: number) => artifactTalents.find(starKey(id, level));

export const artifactCosts = costs('A level or forging of an artifact', () => goodsIn(artifactLevels, artifactForging));
