/** The demon king whom the whole server fights, and what that pays. */
import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { formId, lineNamed } from '../hero/heroLines';
import { goodsIn, source } from '../ledger';
import { rankBands } from '../social/rankBands';
import { keyed, listed } from '../table';
import { diamonds, gold, type ItemValue, item, money } from '../values';

export interface WorldBossRow {
  id: number;
  /** The form of a hero. */
  front: number;
  level: number;
  /** It takes so many times the usual damage, which lets a server's day count in hundreds of millions. */
  frailty: number;
  /** The diamonds that one more fight costs. */
  spend: number;
  /** For each fight. */
  itemValue: ItemValue[];
}

export interface DamageGoalRow {
  id: number;
  /** The damage of all players together. */
  condition: number;
  itemValue: ItemValue[];
}

export const pacification = (count: number) => money(RewardType.TYPE_平叛积分, count);

export const worldBosses = keyed('menghuoboss', 'id', [
  {
    id: 1,
    front: formId(lineNamed('罗睺'), 5),
    level: 100,
    frailty: 12,
    spend: 50,
    itemValue: [pacification(60), gold(30_000)],
  } satisfies WorldBossRow,
]);

const HUNDRED_MILLION = 100_000_000;

export const worldBossGoals = listed(
  'menghuoreward',
  [10, 8, 7, 6, 5, 4, 3, 2, 1].map(
    (size, index): DamageGoalRow => ({
      id: index + 1,
      condition: size * HUNDRED_MILLION,
      itemValue: [pacification(10 + 5 * size), gold(10_000 * size), ...(size >= 5 ? [item(Item.starStone, 2)] : [])],
    }),
  ),
);

const BAND_DIAMONDS = [200, 160, 140, 120, 100, 80, 60, 50, 40, 30, 20, 10];
const VANGUARD: ItemValue = { type: RewardType.TYPE_称号, id: 9, count: 1 };

export const worldBossBands = listed(
  'menghuorankreward',
  rankBands([1, 2, 3, 5, 10, 20, 50, 100, 200, 500, 1000, 99_999], (index) => [
    diamonds(BAND_DIAMONDS[index]!),
    pacification(4 * BAND_DIAMONDS[index]!),
    ...(index === 0 ? [VANGUARD] : []),
  ]),
);

export const worldBossSource = source('HonorMainLayer', () => goodsIn(worldBosses, worldBossGoals, worldBossBands));
