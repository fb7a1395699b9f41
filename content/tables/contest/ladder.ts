/** The ladder's tries, and what it pays: for a fight, for a like, and for a place. */
import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import { goodsIn, source } from '../ledger';
import { rankBands } from '../social/rankBands';
import { keyed, listed } from '../table';
import { gold, type ItemValue, item, money } from '../values';
import { LADDER_HONOURS } from './crossServer';

/** So many tries a day are free, and so many are sold. */
export const ladderTries = keyed('sportsdate', 'id', [{ id: 1, freenum: 5, buynum: 20 }]);

const points = (count: number) => money(RewardType.TYPE_天梯积分, count);

/**
 * All three outcomes pay points, and only a win adds gold, so the winner's goods alone cover every
 * kind for the source below.
 */
export const LADDER_PAY = { won: [points(60), gold(10_000)], lost: [points(30)], liked: [points(20)] };

/**
 * Bands run by rising last place. The first three must stay single places, because the looks of
 * the top three are matched to them by index.
 */
const BANDS: readonly (readonly [last: number, points: number, tokens: number])[] = [
  [1, 10_000, 10],
  [2, 8000, 8],
  [3, 7000, 7],
  [10, 6000, 6],
  [20, 5000, 5],
  [50, 4000, 4],
  [100, 3000, 3],
  [200, 2500, 2],
  [300, 2000, 1],
  [600, 1500, 1],
  [1000, 1000, 0],
];

const TITLE_OF_THE_HUNDRED: ItemValue = { type: RewardType.TYPE_称号, id: 6, count: 1 };

/**
 * BANDS serves twice: its first column gives the band ends, and the index handed back finds the
 * rest of the same entry.
 */
export const ladderBands = listed(
  'sportsrankreward',
  rankBands(
    BANDS.map(([last]) => last),
    (index) => {
      const [last, count, tokens] = BANDS[index]!;
      // Index 0 gives 10,000 points, 10 tokens, the winner's title and frame, and the title of the
      // hundred. From index 3 on there are no looks to find, hence the empty list; the last band
      // has 0 tokens and leaves the item out rather than listing it with a count of 0.
      return [
        points(count),
        ...(tokens > 0 ? [item(Item.superSummonToken, tokens)] : []),
        ...(LADDER_HONOURS[index] ?? []),
        ...(last <= 100 ? [TITLE_OF_THE_HUNDRED] : []),
      ];
    },
  ),
);

export const ladderSource = source('KuaFuZhanLayer', () => [...LADDER_PAY.won, ...goodsIn(ladderBands)]);
