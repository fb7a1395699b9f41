import { RewardType } from '../../../protocol/enums/reward';
import { curveAt } from '../battle/curve';
import { steadyPower } from '../battle/steadyPower';
import { Item } from '../goods/itemIds';
import { dutyOf, heroData } from '../hero/heroData';
import { type Duty, formId, heroLines } from '../hero/heroLines';
import { goodsIn, source } from '../ledger';
import { listed } from '../table';
import { diamonds, gold, type ItemValue, item, money, summed } from '../values';

export interface GauntletStageRow {
  /** Counts on through the difficulties. */
  id: number;
  difficulty: number;
  /** Its place on the map, from 1. */
  level: number;
  /** Of the leader, who is the first of `heroid`. */
  name: string;
  icon: string;
  herolv: number;
  dps: number;
  heroid: number[];
  itemValue: ItemValue[];
}

export interface GauntletChestRow {
  /** The stage that opens it. */
  id: number;
  difficulty: number;
  /** Its place on the map, from 1. */
  order: number;
  itemValue: ItemValue[];
}

export interface GauntletDifficultyRow {
  id: number;
  type: number;
  /** The power that it asks for. */
  condition?: number;
  /** All that a whole run gives. */
  itemValue: ItemValue[];
}

const STAGES = 15;
const CHEST_STEP = 3;
/** For each difficulty the level of the steady player whom it is made for. */
const LEVELS = [26, 60, 130];
const LINEUP: readonly Duty[] = ['tank', 'warrior', 'warrior', 'assassin', 'mage', 'healer'];

export const gauntletLevel = (difficulty: number): number => LEVELS[difficulty - 1]!;

/** Six different heroes, one for each duty of the line-up; they take turns to lead. */
function lineupOf(id: number, star: number): number[] {
  const forms = heroLines
    .filter((line) => line.rank >= 3 && line.stars[0]! <= star && star <= line.top)
    .map((line) => formId(line, line.stars.findLast((first) => first <= star)!));
  const heroes = LINEUP.map((duty, place) => {
    const fit = forms.filter((form) => dutyOf(form) === duty);
    return fit[(id * 7 + place) % fit.length]!;
  });
  return [...heroes.splice(id % CHEST_STEP, 1), ...heroes];
}

function stage(difficulty: number, level: number): GauntletStageRow {
  const id = (difficulty - 1) * STAGES + level;
  const { star, heroLevel } = curveAt(gauntletLevel(difficulty));
  const heroid = lineupOf(id, star);
  const { name, icon } = heroData.find(heroid[0]!)!;
  // Wounds add up, so even the last stage stays below an even fight.
  const dps = steadyPower(gauntletLevel(difficulty), 0.3 + 0.026 * level);
  const itemValue = [
    money(RewardType.TYPE_过关斩将积分, (10 + 2 * level) * (difficulty + 1)),
    gold((4000 + 500 * level) * difficulty ** 2),
  ];
  return { id, difficulty, level, name, icon, herolv: heroLevel, dps, heroid, itemValue };
}

function chest({ id, difficulty, level }: GauntletStageRow): GauntletChestRow {
  const order = level / CHEST_STEP;
  const itemValue = [
    item(Item.sealMarrow, (1 + order) * difficulty),
    item(Item.soulCharm, (1 + order) * difficulty),
    item(Item.sealCinnabar, (order - 1) * difficulty),
    diamonds(level === STAGES ? 30 * difficulty : 0),
  ];
  return { id, difficulty, order, itemValue: summed(itemValue) };
}

export const gauntletStages = listed(
  'running',
  LEVELS.flatMap((_, index) => Array.from({ length: STAGES }, (_, place) => stage(index + 1, place + 1))),
);

export const gauntletChests = listed(
  'runningbox',
  gauntletStages.rows.filter(({ level }) => level % CHEST_STEP === 0).map(chest),
);

export const gauntletDifficulties = listed(
  'runningdate',
  LEVELS.map((level, index): GauntletDifficultyRow => {
    const type = index + 1;
    const rows = [...gauntletStages.rows, ...gauntletChests.rows].filter(({ difficulty }) => difficulty === type);
    const gate = index > 0 && { condition: Math.round(steadyPower(level, 0.85) / 1000) * 1000 };
    return { id: type, type, ...gate, itemValue: summed(rows.flatMap(({ itemValue }) => itemValue)) };
  }),
);

export const gauntletSource = source('DungeonLayer', () => goodsIn(gauntletStages, gauntletChests));
