/** The endless trial and the solo ride: their stages, and what these pay. */

import { artifacts } from '../artifact/artifacts';
import { leaderAt } from '../battle/leaders';
import { campShard } from '../goods/debris';
import { Item } from '../goods/itemIds';
import { goodsIn, source } from '../ledger';
import { rankBands } from '../social/rankBands';
import { listed } from '../table';
import { artifactShard, diamonds, gold, heroExp, type ItemValue, item, shard, summed } from '../values';

export interface SeriesStageRow {
  id: number;
  /** The number of the stage, as its id. */
  level: number;
  name: string;
  /** The hero who leads its enemies. */
  main: number;
}

/** The chest for the first victory over a stage. Its id is its stage. */
export interface FirstClearRow {
  id: number;
  level: number;
  itemValue: ItemValue[];
}

export interface SeriesRewardRow {
  id: number;
  name: string;
  /** 1 is a line of the preview, 2 what each stage pays. */
  type: 1 | 2;
  itemValue: ItemValue[];
}

export interface SeriesDesign {
  /** The levels of the steady players whom the first and the last stage match. */
  levels: readonly [first: number, last: number];
  /** The enemies of a stage: how many, and how strong against the curve. Wounds add up, so they are weak. */
  size: number;
  factor: number;
  /** Each stage pays `stagePay` once a day; every `stride`th also `stridePay`, and a chest once ever. */
  stagePay: ItemValue[];
  stride: number;
  stridePay: ItemValue[];
  chest(stage: number): ItemValue[];
}

export const LAST_STAGE = 200;
/** Every such stage has a chest worth twice the others. */
const MILESTONE = 50;

const worth = (stage: number) => (stage % MILESTONE === 0 ? 2 : 1);
const greatShards = (count: number) => shard(campShard(100, 5), count);

export const ENDLESS: SeriesDesign = {
  levels: [15, 200],
  size: 6,
  factor: 0.55,
  stagePay: [gold(2000), heroExp(1000)],
  stride: 5,
  stridePay: [item(Item.platformStone, 2)],
  chest: (stage) => [
    diamonds(30 * worth(stage)),
    greatShards(5 * worth(stage)),
    item(Item.artifactToken, worth(stage)),
  ],
};

export const SOLO_RIDE: SeriesDesign = {
  levels: [20, 200],
  size: 2,
  factor: 0.22,
  stagePay: [gold(1500), heroExp(1500)],
  stride: 10,
  stridePay: [greatShards(1), item(Item.banditTicket, 1)],
  chest: (stage) => [
    diamonds(60 * worth(stage)),
    artifactShard(artifacts.rows[(stage / 10 - 1) % artifacts.rows.length]!.id, 10 * worth(stage)),
    item(Item.platformStone, 20 * worth(stage)),
  ],
};

export const levelOfStage = ({ levels: [first, last] }: SeriesDesign, stage: number): number =>
  first + ((last - first) * (stage - 1)) / (LAST_STAGE - 1);

export const stageOfLevel = ({ levels: [first, last] }: SeriesDesign, level: number): number =>
  Math.min(Math.floor(1 + ((level - first) * (LAST_STAGE - 1)) / (last - first)), LAST_STAGE);

/** For the stages after one, up to another. */
export const payBetween = (design: SeriesDesign, after: number, upTo: number): ItemValue[] =>
  summed(
    Array.from({ length: upTo - after }, (_, index) =>
      (after + index + 1) % design.stride === 0 ? [...design.stagePay, ...design.stridePay] : design.stagePay,
    ).flat(),
  );

const stagesOf = (design: SeriesDesign) =>
  Array.from({ length: LAST_STAGE }, (_, index): SeriesStageRow => {
    const id = index + 1;
    return { id, level: id, name: `第${id}波`, main: leaderAt(levelOfStage(design, id), id + design.stride) };
  });

const chestsOf = ({ stride, chest }: SeriesDesign) =>
  Array.from({ length: LAST_STAGE / stride }, (_, index): FirstClearRow => {
    const level = (index + 1) * stride;
    return { id: level, level, itemValue: chest(level) };
  });

const previewOf = ({ stride, chest, stagePay, stridePay }: SeriesDesign, first: ItemValue[]): SeriesRewardRow[] => [
  { id: 1, name: '首通奖励', type: 1, itemValue: chest(stride) },
  { id: 2, name: `日常${stride}波奖励`, type: 1, itemValue: [...stagePay, ...stridePay] },
  { id: 3, name: '排行奖励', type: 1, itemValue: first },
  { id: 4, name: '副本奖励', type: 2, itemValue: stagePay },
];

export const endlessStages = listed('infinite', stagesOf(ENDLESS));
export const endlessFirstClears = listed('infinitefirstreward', chestsOf(ENDLESS));
export const endlessBands = listed(
  'infiniterankreward',
  rankBands([1, 2, 3, 10, 20, 50], (index) => [
    diamonds([200, 150, 120, 80, 50, 30][index]!),
    item(Item.artifactToken, [3, 2, 2, 1, 1, 1][index]!),
    item(Item.platformStone, 30 - 5 * index),
  ]),
);
export const endlessRewards = listed('infinitereward', previewOf(ENDLESS, endlessBands.rows[0]!.itemValue));

export const soloRideStages = listed('soloride', stagesOf(SOLO_RIDE));
export const soloRideFirstClears = listed('soloridefirstreward', chestsOf(SOLO_RIDE));
export const soloRideBands = listed(
  'soloriderankreward',
  rankBands([1, 2, 3, 10, 20, 50, 100, 999], (index) => [
    diamonds([200, 150, 120, 80, 60, 40, 30, 20][index]!),
    greatShards([10, 8, 6, 5, 4, 3, 2, 1][index]!),
    gold(10_000 * (8 - index)),
  ]),
);
export const soloRideRewards = listed('soloridereward', previewOf(SOLO_RIDE, soloRideBands.rows[0]!.itemValue));

export const seriesSource = source('DungeonLayer', () => [
  ...[ENDLESS, SOLO_RIDE].flatMap((design) => payBetween(design, 0, LAST_STAGE)),
  ...goodsIn(endlessFirstClears, endlessBands, soloRideFirstClears, soloRideBands),
]);
