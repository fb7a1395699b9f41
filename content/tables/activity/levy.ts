/** Gold conversion. */
import { source } from '../ledger';
import { listed } from '../table';
import { diamonds, gold, type ItemValue } from '../values';

export interface LevyKindRow {
  id: number;
  type: number;
  /** How often between two refreshes. */
  maximum: number;
  /** The price. */
  itemValue: ItemValue;
}

/** The gold of a kind from a player level on. */
export interface LevyRow {
  id: number;
  type: number;
  level: number;
  itemValue: ItemValue;
}

/** The hours at which the counters are refreshed. */
export const LEVY_HOURS = [0, 9, 19] as const;

export const levyKinds = listed('levydate', [
  { id: 101, type: 1, maximum: 3, itemValue: diamonds(0) },
  { id: 102, type: 2, maximum: 10, itemValue: diamonds(20) },
  { id: 103, type: 3, maximum: 10, itemValue: diamonds(50) },
] satisfies LevyKindRow[]);

/** The gold of the free kind by level; the others bring so many times as much. */
const FREE_GOLD = [
  [1, 125_000],
  [30, 131_600],
  [60, 138_900],
  [90, 147_100],
  [120, 156_300],
  [150, 166_700],
  [180, 178_600],
  [200, 192_300],
  [220, 208_300],
  [240, 227_300],
  [260, 250_000],
  [280, 277_800],
  [300, 312_500],
] as const;
const FACTORS = [1, 2, 5];

export const levies = listed(
  'levy',
  FACTORS.flatMap((factor, kind) =>
    FREE_GOLD.map(
      ([level, count], step): LevyRow => ({
        id: 101 + kind * FREE_GOLD.length + step,
        type: kind + 1,
        level,
        itemValue: gold(count * factor),
      }),
    ),
  ),
);

export const levySource = source('JinBiLayer', () => levies.rows.map(({ itemValue }) => itemValue));
