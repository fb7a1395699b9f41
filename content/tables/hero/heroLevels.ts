import { AttrType } from '../../../protocol/enums/hero';
import { Item } from '../goods/itemIds';
import { costs, goodsIn } from '../ledger';
import { listed } from '../table';
import { type AttributeValue, attribute, gold, heroExp, type ItemValue, item } from '../values';
import { formId, heroLines } from './heroLines';

export interface HeroLevelRow {
  id: number;
  lv: number;
  /** The most levels that one press asks for. */
  operationmax: number;
  /** Gold and hero experience for the next level. */
  itemValue: ItemValue[];
}

export interface HeroStageRow {
  id: number;
  /** The highest level at this stage. */
  condition: number;
  /** The stars that the next stage asks for, if any. */
  star?: number;
  /** What the next stage costs; empty at the last. */
  itemValue: ItemValue[];
  /** All that the stages up to this one have brought. */
  attributeValue: AttributeValue[];
}

export interface HeroGradeRow {
  id: number;
  stagemax: number;
}

/** The highest level of any hero, with all its stars. */
const TOP_HERO_LEVEL = 350;

/** From level 100 to 160 a price grows to so many times its own: else all that a new star allows is bought in a day. */
const dearer = (level: number, times: number) => 1 + ((times - 1) * Math.min(Math.max(level - 100, 0), 60)) / 60;

export const heroLevels = listed(
  'herolvcost',
  Array.from({ length: TOP_HERO_LEVEL - 1 }, (_, index): HeroLevelRow => {
    const lv = index + 1;
    return {
      id: lv,
      lv,
      operationmax: lv < 20 ? 1 : lv < 100 ? 5 : 10,
      itemValue: [
        gold(Math.round(30 * lv ** 1.5 * dearer(lv, 15))),
        heroExp(Math.round(50 * lv ** 1.6 * dearer(lv, 6))),
      ],
    };
  }),
);

/** Level cap, then jade, gold and stars for the next stage. */
const STAGES: readonly [condition: number, jade: number, coins: number, star?: number][] = [
  [20, 20, 5000],
  [30, 40, 15000],
  [40, 80, 30000],
  [60, 200, 100000],
  [80, 500, 300000, 5],
  [100, 0, 0],
];

export const heroStages = listed(
  'herostagecost',
  STAGES.map(
    ([condition, jade, coins, star], id): HeroStageRow => ({
      id,
      condition,
      ...(star && { star }),
      itemValue: jade > 0 ? [item(Item.stageJade, jade), gold(coins)] : [],
      attributeValue: [
        attribute(AttrType.LIFE, 110 * id * (id + 1)),
        attribute(AttrType.ATTACK, 30 * id * (id + 1)),
        attribute(AttrType.DEFENCE, 12 * id * (id + 1)),
        attribute(AttrType.SPEED, 3 * id),
      ],
    }),
  ),
);

/**
 * By the star that a form begins with. One of four stars sees the last stage, which waits for its fifth. No later form
 * adds a stage: its hero would fall back to that stage's cap when it evolves.
 */
const STAGE_MAX: Record<number, number> = { 1: 1, 2: 2, 3: 3, 4: 5, 5: 5, 10: 5 };

export const heroGrades = listed(
  'herograde',
  heroLines.flatMap((line) =>
    line.stars.map((star): HeroGradeRow => ({ id: formId(line, star), stagemax: STAGE_MAX[star]! })),
  ),
);

export const raisingCosts = costs('A level or stage of a hero', () => goodsIn(heroLevels, heroStages));

/** The last stage that a form can reach with these stars. */
export function reachableStage({ dataId, star }: { dataId: number; star: number }): number {
  const last = heroGrades.find(dataId)?.stagemax ?? 0;
  return heroStages.rows.find((row) => row.id < last && star < (row.star ?? 0))?.id ?? last;
}
