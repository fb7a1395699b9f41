import { DailyDungeonFunc } from '../../../protocol/enums/funcModule';
import { RewardType } from '../../../protocol/enums/reward';
import { steadyPower } from '../battle/steadyPower';
import { Item } from '../goods/itemIds';
import { goodsIn, source } from '../ledger';
import { functions } from '../player/functions';
import { listed } from '../table';
import { diamonds, gold, heroExp, type ItemValue, item, shard } from '../values';

export interface DungeonRow {
  /** The theme in the hundreds, then the stage from 1. */
  id: number;
  /** Of the theme. */
  name: string;
  icon: string;
  picture: string;
  /** The badge: its picture and its text, with colour and outline. */
  difficultyicon: string;
  difficulty: string;
  color: string;
  stroke: string;
  /** The power and the level that a challenge needs; the enemies have that power. */
  dps: number;
  leave: number;
  /** For the first victory and for each sweep. */
  itemValue: ItemValue[];
}

/** Each theme has so many a day. */
export const FREE_SWEEPS = 2;
export const sweepPrice = (bought: number) => diamonds(30 + 10 * bought);

const GRADES = [
  ['简单', '#e6ffd8', '#17501a'],
  ['普通', '#dcf0ff', '#143a70'],
  ['困难', '#f4e0ff', '#451a6c'],
  ['地狱', '#fff0cc', '#7a3606'],
  ['深渊', '#ffe0d8', '#6a0e10'],
] as const;
const STEPS = 3;
const STAGES = GRADES.length * STEPS;
const TOP_LEVEL = 190;

const jade = (id: number): ItemValue => ({ type: RewardType.TYPE_魂玉, id, count: 1 });

/** What each theme pays at a stage from 1 to 15. */
const LOOT: readonly ((stage: number) => ItemValue[])[] = [
  (stage) => [gold(15_000 + 5000 * stage * (stage + 1))],
  (stage) => [heroExp(8000 + 3000 * stage * (stage + 1))],
  (stage) => [shard(8014, 3 + 2 * stage), shard(8013, 15 + 5 * stage)],
  (stage) => [
    item(Item.artifactIron, 20 + 20 * stage),
    item(Item.forgingFlame, 3 + 2 * stage),
    item(Item.talentSpirit, Math.ceil(stage / 2)),
  ],
  (stage) => [jade(101 + Math.floor(stage / 6)), item(Item.dew, 10 * stage), item(Item.soulCrystal, stage)],
];

function ladder(modular: number, index: number): DungeonRow[] {
  const { name, playerlv } = functions.find(10000 + modular)!;
  const theme = index + 1;
  return Array.from({ length: STAGES }, (_, step) => {
    const grade = Math.floor(step / STEPS);
    const [word, color, stroke] = GRADES[grade]!;
    const leave = Math.round(playerlv + (TOP_LEVEL - playerlv) * (step / (STAGES - 1)) ** 1.4);
    return {
      id: theme * 100 + step + 1,
      name,
      icon: `view_assets/dungeon/theme_${theme}.png`,
      picture: `res/ui/fuben_${theme}.png`,
      difficultyicon: `view_assets/dungeon/grade_${grade + 1}.png`,
      difficulty: `${word}${(step % STEPS) + 1}`,
      color,
      stroke,
      // Whoever comes to a new theme can clear its first stage at once.
      dps: Math.round(steadyPower(leave, step === 0 ? 0.15 : 0.8) / 100) * 100,
      leave,
      itemValue: LOOT[index]!(step + 1),
    };
  });
}

export const dungeonStages = listed('bubblebattle', DailyDungeonFunc.flatMap(ladder));

export const dungeonSource = source('DailyDungeonLayer', () => goodsIn(dungeonStages));
