/** What is drawn by luck, at what price and at which rates. The previews show the very rows that the server draws from. */

import { ItemPoolKind } from '../../../protocol/enums/activity';
import { RewardType } from '../../../protocol/enums/reward';
import { artifactShards } from '../artifact/artifacts';
import { source } from '../ledger';
import { keyed } from '../table';
import { artifactShard, diamonds, gold, heroExp, type ItemValue, item, money, shard } from '../values';
import { ANY_CAMP, campShard, wholeHero } from './debris';
import { Item } from './itemIds';

export interface Prize extends ItemValue {
  weight: number;
  /** In percent, among all pools that are drawn from together. */
  probability: number;
}

export interface ItemPoolRow {
  id: number;
  rewardValue: Prize[];
}

export interface ItemPoolTypeRow {
  id: number;
  type: ItemPoolKind;
  /** The lowest and the highest player level that draw from these pools. */
  lvLimit: [number, number];
  routinePool: number[];
}

export interface ItemPoolDateRow {
  type: ItemPoolKind;
  name: string;
  /** One draw, in items or else in diamonds. */
  itemCostValue: ItemValue;
  moneyCostValue: ItemValue;
  /** So many draws are a pack, and this is the price of each of them. */
  packCount: number;
  packItemCostValue: ItemValue;
  packMoneyCostValue: ItemValue;
  /** What each draw brings beside its prize. */
  getValue: ItemValue[];
  /** The pool of the grand prizes. */
  Jackpot: number;
}

type Weighted = readonly [goods: ItemValue, weight: number];

/** Pools that are drawn from together, by their ids. */
function drawnTogether(pools: Readonly<Record<number, readonly Weighted[]>>): ItemPoolRow[] {
  const total = Object.values(pools)
    .flat()
    .reduce((sum, [, weight]) => sum + weight, 0);
  return Object.entries(pools).map(([id, prizes]) => ({
    id: Number(id),
    rewardValue: prizes.map(([goods, weight]) => ({
      ...goods,
      weight,
      probability: Math.round((weight / total) * 10_000) / 100,
    })),
  }));
}

/** Shards of each artifact whose quality has a weight: so many, or as many as the whole artifact falls into. */
const shardsBy = (weights: Readonly<Record<number, number>>, count?: number): Weighted[] =>
  artifactShards.rows
    .filter(({ quality }) => quality in weights)
    .map(({ id, quality, synthesis }) => [artifactShard(id, count ?? synthesis), weights[quality]!]);

const TREASURY = drawnTogether({
  101: [
    [item(Item.artifactIron, 50), 1800],
    [item(Item.forgingFlame, 10), 1200],
    [item(Item.talentSpirit, 10), 1000],
  ],
  102: shardsBy({ 2: 500, 3: 300, 4: 120 }, 5),
  103: shardsBy({ 2: 160, 3: 80, 4: 30 }),
});
const SCORE_SUMMON = drawnTogether({ 104: shardsBy({ 4: 1 }) });

/** Of 10,000 draws so many bring the favourite by luck. */
const FAVOURITE_WEIGHT = 100;

/** The ordinary prizes and the heroes to choose from. Only the favourite is in the draw, so each has the same rate. */
function wishPools(id: number, heroes: readonly string[], materials: readonly Weighted[]) {
  const routine: Weighted[] = [
    [shard(campShard(ANY_CAMP, 5), 10), 400],
    [shard(campShard(ANY_CAMP, 5), 5), 1000],
    [shard(campShard(ANY_CAMP, 4), 30), 1500],
    [item(Item.superSummonToken, 1), 1000],
    ...materials,
  ];
  const beside = (hero: string) => drawnTogether({ [id]: routine, [id + 1]: [[wholeHero(hero), FAVOURITE_WEIGHT]] });
  const grand: ItemPoolRow = { id: id + 1, rewardValue: heroes.flatMap((hero) => beside(hero)[1]!.rewardValue) };
  return { routine: beside(heroes[0]!)[0]!, grand };
}

const WEEKLY_CARD = wishPools(
  601,
  ['镇元子', '白泽', '广成子', '曹操', '烛龙'],
  [
    [item(Item.stageJade, 200), 1800],
    [item(Item.sealMarrow, 60), 1200],
    [item(Item.dew, 100), 1200],
    [heroExp(150_000), 1800],
  ],
);
const FLIP_CARD = wishPools(
  701,
  ['铁扇公主', '六耳猕猴', '项羽', '玉鼎真人', '应龙'],
  [
    [item(Item.stageJade, 200), 1800],
    [item(Item.artifactIron, 60), 1200],
    [item(Item.soulCrystal, 30), 1200],
    [gold(200_000), 1800],
  ],
);

export const itemPools = keyed('itemPool', 'id', [
  ...TREASURY,
  ...SCORE_SUMMON,
  ...Object.values(WEEKLY_CARD),
  ...Object.values(FLIP_CARD),
]);

const POOL_TYPES: ItemPoolTypeRow[] = [
  { id: 1, type: ItemPoolKind.TREASURY, lvLimit: [1, 999], routinePool: TREASURY.map(({ id }) => id) },
  { id: 6, type: ItemPoolKind.WEEKLY_CARD, lvLimit: [1, 999], routinePool: [WEEKLY_CARD.routine.id] },
  { id: 7, type: ItemPoolKind.FLIP_CARD, lvLimit: [1, 999], routinePool: [FLIP_CARD.routine.id] },
];
export const itemPoolTypes = keyed('itemPoolType', 'id', POOL_TYPES);

const wishTerms = (type: ItemPoolKind, name: string, charm: number, grand: ItemPoolRow): ItemPoolDateRow => ({
  type,
  name,
  itemCostValue: item(charm, 1),
  moneyCostValue: diamonds(220),
  packCount: 10,
  packItemCostValue: item(charm, 1),
  packMoneyCostValue: diamonds(200),
  getValue: [],
  Jackpot: grand.id,
});

/** In both pools of wishes the favourite is certain at every so many draws. */
export const WISH_CERTAIN_AT = 50;

const POOL_DATES: ItemPoolDateRow[] = [
  {
    type: ItemPoolKind.TREASURY,
    name: '神器招募',
    itemCostValue: item(Item.artifactToken, 1),
    moneyCostValue: diamonds(220),
    packCount: 5,
    packItemCostValue: item(Item.artifactToken, 1),
    packMoneyCostValue: diamonds(220),
    getValue: [money(RewardType.TYPE_神器召唤积分, 20)],
    Jackpot: SCORE_SUMMON[0]!.id,
  },
  wishTerms(ItemPoolKind.WEEKLY_CARD, '祈福寻仙', Item.prayerCharm, WEEKLY_CARD.grand),
  wishTerms(ItemPoolKind.FLIP_CARD, '天命之选', Item.destinyCharm, FLIP_CARD.grand),
];
export const itemPoolDates = keyed('itemPooldate', 'type', POOL_DATES);

export const treasurySource = source('ShenQiTreasureLayer', () => [
  ...[...TREASURY, ...SCORE_SUMMON].flatMap(({ rewardValue }) => rewardValue),
  ...itemPoolDates.find(ItemPoolKind.TREASURY)!.getValue,
]);
