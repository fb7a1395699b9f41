/** The two treasure hunts: what a draw costs, what may lie on the turntable, and the boxes along the luck bar. */
import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { source } from '../ledger';
import { anyShards, firstSet, jade } from '../shopGoods/kinds';
import { listed } from '../table';
import { diamonds, gold, heroExp, type ItemValue, item, money } from '../values';

export interface HuntRow {
  id: number;
  type: number;
  name: string;
  /** The single draw: how many it makes, the VIP level for it, its price. */
  frequency1: number;
  VIPcondition1: number;
  oneCostValue: ItemValue;
  /** The same for the batch. */
  frequency2: number;
  VIPcondition2: number;
  tenCostValue: ItemValue;
  refreshCostValue: ItemValue;
  /** Seconds from one free refresh to the next. */
  refreshfree: number;
  /** What each draw brings beside its prize. */
  getValue: [luck: ItemValue, points: ItemValue];
}

export interface LuckBoxRow {
  id: number;
  type: number;
  /** The luck that opens it. */
  condition: number;
  itemValue: ItemValue;
}

/** Its weight counts twice: for getting onto the turntable, and for being won there. */
export interface HuntPrize extends ItemValue {
  weight: number;
}

const LUCKY = 1;
const RICH = 2;

const BOTH = { frequency1: 1, VIPcondition1: 0, VIPcondition2: 2, refreshCostValue: diamonds(30) };

const HUNTS: HuntRow[] = [
  {
    ...BOTH,
    id: 1,
    type: LUCKY,
    name: '普通寻宝',
    oneCostValue: item(Item.treasureCompass, 1),
    frequency2: 15,
    tenCostValue: item(Item.treasureCompass, 12),
    refreshfree: 3 * 3600,
    getValue: [money(RewardType.TYPE_普通寻宝幸运值, 10), money(RewardType.TYPE_锦盒积分, 10)],
  },
  {
    ...BOTH,
    id: 2,
    type: RICH,
    name: '高级寻宝',
    oneCostValue: item(Item.goldenCompass, 1),
    frequency2: 10,
    tenCostValue: item(Item.goldenCompass, 10),
    refreshfree: 12 * 3600,
    getValue: [money(RewardType.TYPE_高级寻宝幸运值, 10), money(RewardType.TYPE_锦盒积分, 50)],
  },
];
export const hunts = listed('actturntabledate', HUNTS);

const boxes = (type: number, goods: readonly ItemValue[]): LuckBoxRow[] =>
  [100, 300, 500, 700, 1000].map((condition, index) => ({
    id: type * 100 + index + 1,
    type,
    condition,
    itemValue: goods[index]!,
  }));

export const luckBoxes = listed('actturntablereward', [
  ...boxes(LUCKY, [
    item(Item.summonToken, 3),
    anyShards(4, 30),
    item(Item.superSummonToken, 2),
    item(Item.goldenCompass, 2),
    anyShards(5, 25),
  ]),
  ...boxes(RICH, [
    item(Item.superSummonToken, 1),
    anyShards(5, 20),
    item(Item.campToken, 1),
    item(Item.artifactToken, 5),
    anyShards(5, 100),
  ]),
]);

const weighing = (weight: number, ...goods: ItemValue[]): HuntPrize[] => goods.map((one) => ({ ...one, weight }));

export const huntPrizes: Readonly<Record<number, { common: HuntPrize[]; rare: HuntPrize[] }>> = {
  [LUCKY]: {
    common: [
      ...weighing(20, gold(30_000), heroExp(20_000), item(Item.stageJade, 40), item(Item.artifactIron, 20)),
      ...weighing(14, item(Item.summonToken, 2), anyShards(4, 5), item(Item.dew, 20), item(Item.sealMarrow, 10)),
    ],
    rare: [...weighing(3, item(Item.superSummonToken, 1), anyShards(5, 10)), ...weighing(2, ...firstSet(3))],
  },
  [RICH]: {
    common: [
      ...weighing(20, gold(150_000), heroExp(100_000), item(Item.stageJade, 200), item(Item.starStone, 10)),
      ...weighing(14, item(Item.superSummonToken, 1), anyShards(5, 4), item(Item.artifactToken, 1), jade(103)),
    ],
    rare: [...weighing(3, anyShards(5, 50), item(Item.campToken, 1)), ...weighing(2, ...firstSet(5))],
  },
};

export const huntSource = source('ActXUNBAOLayer', () => [
  ...HUNTS.flatMap(({ getValue }) => getValue),
  ...Object.values(huntPrizes).flatMap(({ common, rare }) => [...common, ...rare]),
]);
