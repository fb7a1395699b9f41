/** The pools of the summoning circle. The rate lists show the very rows that the server draws from. */

import { CampType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import { SummonPoolType } from '../../../protocol/enums/shop';
import { Item } from '../goods/itemIds';
import { sharedOut } from '../goods/odds';
import { formId, type HeroLine, heroLines } from '../hero/heroLines';
import { source } from '../ledger';
import { listed } from '../table';
import { diamonds, heroExp, type ItemValue, item, money, shard } from '../values';

const { TYPE_NORMAL, TYPE_SUPER, TYPE_FRIEND, TYPE_SCORE } = SummonPoolType;

/** What the draws of a pool cost and bring. */
export interface SummonTermsRow {
  id: number;
  type: SummonPoolType;
  name: string;
  /** One draw, in the pool's own currency, and in diamonds where they may stand in. */
  itemCostValue: ItemValue;
  moneyCostValue?: ItemValue;
  /** So many draws are a pack, and this is the price of each of them. */
  packCount?: number;
  packItemCostValue?: ItemValue;
  packMoneyCostValue?: ItemValue;
  /** What each draw brings beside its hero. */
  getValue: ItemValue[];
  /** From one free draw to the next. */
  freeHours?: number;
  /** A hero of five stars comes within so many draws. */
  bingoCount?: number;
}

/** The heroes of one star in one pool. */
export interface SummonPoolRow {
  id: number;
  pool: string;
  type: SummonPoolType;
  /** The star. */
  quality: number;
  herosort: number;
  /** That of all its heroes together. */
  weight: number;
  /** The probability is in percent, among all rows of the pool. */
  rewardValue: { id: number; weight: number; probability: number }[];
}

const score = (count: number) => money(RewardType.TYPE_招募积分, count);
const paidWith = (cost: ItemValue) => ({ itemCostValue: cost, packCount: 10, packItemCostValue: cost });
const EXPERIENCE = heroExp(500);

const TERMS: Omit<SummonTermsRow, 'id'>[] = [
  {
    type: TYPE_NORMAL,
    name: '普通召唤',
    ...paidWith(item(Item.summonToken, 1)),
    getValue: [score(1), EXPERIENCE],
    freeHours: 8,
  },
  {
    type: TYPE_SUPER,
    name: '高级召唤',
    ...paidWith(item(Item.superSummonToken, 1)),
    moneyCostValue: diamonds(220),
    packMoneyCostValue: diamonds(200),
    getValue: [score(15), EXPERIENCE],
    freeHours: 24,
    bingoCount: 20,
  },
  {
    type: TYPE_FRIEND,
    name: '友情召唤',
    ...paidWith(money(RewardType.TYPE_友情点, 100)),
    getValue: [score(2), EXPERIENCE],
  },
  { type: TYPE_SCORE, name: '积分召唤', itemCostValue: score(1000), getValue: [shard(8015, 50), EXPERIENCE] },
];

export const summonTerms = listed(
  'summonpooldate',
  TERMS.map((row): SummonTermsRow => ({ id: row.type, ...row })),
);

/** Percent by star. */
const COMMON = { 5: 0.24, 4: 2.43, 3: 4.87, 2: 19.47, 1: 72.99 };
const RATES = [
  [TYPE_NORMAL, COMMON],
  [TYPE_SUPER, { 5: 10, 4: 13, 3: 77 }],
  [TYPE_FRIEND, COMMON],
] as const;

/** Gods and devils seldom answer the call. */
const readiness = ({ camp }: HeroLine) => (camp > CampType.TYPE_YI ? 1 : 4);

export const summonPools = listed(
  'summonpool',
  RATES.flatMap(([type, rates]) =>
    Object.entries(rates)
      .reverse()
      .map(([star, percent], herosort): SummonPoolRow => {
        const quality = Number(star);
        const lines = heroLines.filter(({ stars }) => stars[0] === quality);
        const odds = sharedOut(percent, lines.map(readiness));
        return {
          id: type * 100 + herosort + 1,
          pool: `${summonTerms.find(type)!.name}${star}星`,
          type,
          quality,
          herosort,
          weight: odds.reduce((sum, { weight }) => sum + weight, 0),
          rewardValue: lines.map((line, index) => ({ id: formId(line, quality), ...odds[index]! })),
        };
      }),
  ),
);

export const summonSource = source('SummonLayer', () => summonTerms.rows.flatMap(({ getValue }) => getValue));
