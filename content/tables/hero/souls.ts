import { AttrType } from '../../../protocol/enums/hero';
import { Item } from '../goods/itemIds';
import { costs, goodsIn } from '../ledger';
import { keyed, listed } from '../table';
import { type AttributeValue, attribute, type GoodsRow, gold, type ItemValue, item, traitOf } from '../values';

/** A kind of soul jade. */
export interface SoulRow extends GoodsRow {
  rank: number;
  trait: string;
  /** What compounding makes, -1 for none; the gold for it, and the chance with two to five jades in 1/10000. */
  upgradeid: number;
  upheave: number;
  upcost: number;
  rate2: number;
  rate3: number;
  rate4: number;
  rate5: number;
  /** 1 when it can be refined, -1 for the kind that refining makes. */
  fineheave: number;
  /** What a jade of this kind rolls: so many lines, and so many skills of books at this level. */
  lines: number;
  skills: number;
  skillLevel: number;
  recostValue: ItemValue[];
  resolveValue: ItemValue[];
}

export interface SoulAttributeRow {
  id: number;
  attributeValue: AttributeValue[];
}

export interface SoulRefineRow {
  id: number;
  describe: string[];
  itemValue: ItemValue[];
}

/** Name, rank, gold to compound, dew and gold to recast. */
const JADES: readonly [string, number, number, number, number][] = [
  ['初级魂玉', 1, 5000, 5, 4000],
  ['普通魂玉', 3, 100000, 25, 50000],
  ['精致魂玉', 4, 500000, 120, 250000],
  ['无暇魂玉', 5, 2500000, 600, 1200000],
  ['浑然魂玉', 6, 12500000, 3000, 6000000],
  ['完美魂玉', 7, 62500000, 15000, 30000000],
];
/** Lines, skills and their level. The last is what refining makes of the one before. */
const ROLLS: readonly [number, number, number][] = [
  [2, 0, 0],
  [2, 0, 0],
  [3, 1, 1],
  [3, 1, 2],
  [4, 2, 2],
  [5, 2, 3],
];
const FIRST = 101;
const REFINED = JADES.length;

export const souls = keyed(
  'souldata',
  'id',
  JADES.map(([name, rank, upcost, dew, coins], index): SoulRow => {
    const quality = index + 1;
    const compounds = quality < REFINED - 1;
    const chance = (rate: number) => (quality < REFINED ? rate : 0);
    const [lines, skills, skillLevel] = ROLLS[index]!;
    return {
      id: FIRST + index,
      name,
      icon: `item/hunyu_${quality}.png`,
      quality,
      rank,
      describe: '英雄的魂魄凝于玉中，佩戴者可得其力。',
      typedes: '魂玉',
      effect: '佩戴后提升英雄属性，并可能附带功法技能',
      trait: traitOf(quality),
      upgradeid: quality < REFINED ? FIRST + index + 1 : -1,
      upheave: compounds ? 1 : -1,
      upcost,
      rate2: chance(2000),
      rate3: chance(4000),
      rate4: chance(7000),
      rate5: chance(10000),
      fineheave: compounds ? 0 : quality < REFINED ? 1 : -1,
      lines,
      skills,
      skillLevel,
      recostValue: [item(Item.dew, dew), gold(coins)],
      resolveValue: [item(Item.soulCrystal, 5 * 4 ** index)],
    };
  }),
);

/** What a line of a jade may raise, with its value on the lowest jade and the factor to the next. */
const LINES: readonly [AttrType, number, number][] = [
  [AttrType.LIFE, 200, 2.4],
  [AttrType.ATTACK, 50, 2.4],
  [AttrType.DEFENCE, 20, 2.4],
  [AttrType.SPEED, 4, 1.6],
  [AttrType.CRIT, 100, 1.5],
  [AttrType.CRIT_RESIST, 100, 1.5],
  [AttrType.DAMAGE_BONUS, 80, 1.5],
  [AttrType.DAMAGE_REDUCE, 80, 1.5],
];

/** A refined jade has the lines of the kind that it was; those of life, attack, defence and speed count twice on it. */
export const REFINED_SOUL = FIRST + REFINED - 1;

/** The id is the jade's kind followed by the line. */
export const soulAttributeId = (jade: number, line: number) => Math.min(jade, REFINED_SOUL - 1) * 100 + line + 1;
export const SOUL_LINES = LINES.length;

export const soulAttributes = listed(
  'soulatt',
  souls.rows.slice(0, -1).flatMap((jade, index) =>
    LINES.map(
      ([type, first, factor], line): SoulAttributeRow => ({
        id: soulAttributeId(jade.id, line),
        attributeValue: [attribute(type, Math.round(first * factor ** index))],
      }),
    ),
  ),
);

export const soulRefining = listed('soulrefine', [
  {
    id: 1,
    describe: ['固定属性增加100%', '增加一条属性', '技能等级+1'],
    itemValue: [item(Item.soulCharm, 100), item(Item.soulCrystal, 300)],
  },
] satisfies SoulRefineRow[]);

export const refiningCosts = costs('Refining a jade', () => goodsIn(soulRefining));
