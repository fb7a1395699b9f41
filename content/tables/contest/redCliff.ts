/** The red cliff: five camps, each with a guardian and a ladder of levels. */

import { SkillSlot, skillId } from '../battle/skills';
import { steadyPower } from '../battle/steadyPower';
import { Item } from '../goods/itemIds';
import { formId, lineNamed } from '../hero/heroLines';
import { goodsIn, source } from '../ledger';
import { rankBands } from '../social/rankBands';
import { keyed, listed } from '../table';
import { diamonds, gold, type ItemValue, item, summed } from '../values';

export interface CliffCampRow {
  id: number;
  /** The camp of its guards. */
  type: number;
  showlist: string;
  /** The guardian's row of the hero table. */
  name: number;
  /** When it is open, for the days on which it is not. */
  notopen: string;
  restraint: string;
  skillid: number[];
}

export interface CliffLevelRow {
  id: number;
  type: number;
  rank: number;
  /** The level of the steady player whom its guards match, and their power. */
  match: number;
  dps: number;
  /** So many heroes of this camp must be fielded. */
  race: number;
  heronumber: number;
  /** Once a week for the win, and for each sweep. */
  itemValueFirst: ItemValue[];
  itemValueSecond: ItemValue[];
}

export const CLIFF_PURCHASES = 5;

/** In the order of their weekdays. */
const CAMPS = [
  ['人族', '周瑜', '守卫擅长法术，宜用刺客抢先击破'],
  ['妖族', '牛魔王', '守卫皮糙肉厚，宜用法师越过前排'],
  ['仙族', '吕洞宾', '守卫剑势凌厉，宜以护盾稳住阵脚'],
  ['神族', '祝融', '守卫火势凶猛，宜带治疗以保周全'],
  ['魔族', '幽都夜主', '守卫咒术阴狠，宜以控制封其怒技'],
] as const;

export const cliffCamps = listed(
  'chibishow',
  CAMPS.map(([people, guardian, restraint], day): CliffCampRow => {
    const line = lineNamed(guardian);
    return {
      id: day + 1,
      type: line.camp,
      showlist: `${people}阵营`,
      name: formId(line, line.stars[0]!),
      notopen: `周${'一二三四五'[day]}、周末开启`,
      restraint,
      skillid: [SkillSlot.rage, SkillSlot.active].map((slot) => skillId(line.id, slot, 1)),
    };
  }),
);

export const CLIFF_LADDER = [
  { match: 40, heronumber: 1 },
  { match: 55, heronumber: 1 },
  { match: 70, heronumber: 2 },
  { match: 85, heronumber: 2 },
  { match: 100, heronumber: 2 },
  { match: 120, heronumber: 3 },
  { match: 140, heronumber: 3 },
  { match: 165, heronumber: 3 },
  { match: 190, heronumber: 4 },
] as const;

const sealGoods = (marrow: number, cinnabar: number) =>
  summed([item(Item.sealMarrow, marrow), item(Item.sealCinnabar, cinnabar)]);

export const cliffLevels = keyed(
  'chibidate',
  'id',
  cliffCamps.rows.flatMap(({ type }) =>
    CLIFF_LADDER.map((step, index): CliffLevelRow => {
      const rank = index + 1;
      return {
        id: type * 100 + rank,
        type,
        rank,
        ...step,
        dps: steadyPower(step.match),
        race: type,
        itemValueFirst: [diamonds(10), ...sealGoods(3 + rank, Math.ceil(rank / 3))],
        itemValueSecond: [gold(4000 * rank), ...sealGoods(Math.ceil(rank / 2), rank >= 7 ? 1 : 0)],
      };
    }),
  ),
);

const BAND_SHARES = [30, 24, 20, 15, 12, 9, 6, 3];

export const cliffBands = listed(
  'chibirankreward',
  rankBands([1, 2, 3, 10, 20, 50, 100, 999], (index) => {
    const share = BAND_SHARES[index]!;
    return [diamonds(20 * share), ...sealGoods(10 * share, share)];
  }),
);

export const cliffSource = source('HonorMainLayer', () => [
  ...cliffLevels.rows.flatMap(({ itemValueFirst, itemValueSecond }) => [...itemValueFirst, ...itemValueSecond]),
  ...goodsIn(cliffBands),
]);
