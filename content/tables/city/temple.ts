import { RewardType } from '../../../protocol/enums/reward';
import { campShard } from '../goods/debris';
import { Item } from '../goods/itemIds';
import { formId, type HeroLine } from '../hero/heroLines';
import { type ItemValue, item, shard } from '../values';

/** What the temple does for a hero at one star. */
export interface TempleColumns {
  /** It may go back to five stars: for this price, and it leaves itself with its copies, then random shards. */
  backoff: boolean;
  dropCostValue?: ItemValue;
  dropGetValue?: [itself: ItemValue, shards: ItemValue];
  /** Above 0 when it may go back to nine stars. */
  seniorbackoff: number;
  seniorDropCostValue?: ItemValue;
  /** Above 0 when it may become another hero, of whom it takes so many copies. */
  barter: number;
  bartercostheronum: number;
  barterCostValue?: ItemValue;
}

/** Where the two rollbacks end. */
export const BASE_STAR = 5;
export const SENIOR_STAR = 9;

/** By star. The shards make half of the other five-star heroes that went into it, since those may have been cheap ones. */
const ROLLBACKS: Record<number, { price: number; itself: number; shards: number }> = {
  7: { price: 1, itself: 2, shards: 75 },
  8: { price: 2, itself: 2, shards: 175 },
  9: { price: 3, itself: 3, shards: 275 },
};

/** By star. A replacement takes no fewer copies than the rollbacks would return of the new hero. */
const HIGH_STARS: Record<number, { rollback: number; replacement: number; copies: number }> = {
  10: { rollback: 5, replacement: 10, copies: 5 },
  11: { rollback: 8, replacement: 14, copies: 7 },
  12: { rollback: 12, replacement: 18, copies: 9 },
  13: { rollback: 16, replacement: 22, copies: 11 },
  14: { rollback: 20, replacement: 30, copies: 15 },
  15: { rollback: 25, replacement: 40, copies: 20 },
};

export function templeColumns(line: HeroLine, star: number): TempleColumns {
  const low = ROLLBACKS[star];
  const high = HIGH_STARS[star];
  return {
    backoff: low !== undefined,
    seniorbackoff: high ? 1 : 0,
    barter: high ? 1 : 0,
    bartercostheronum: high?.copies ?? 0,
    ...(low && {
      dropCostValue: item(Item.dragonCharm, low.price),
      dropGetValue: [
        { type: RewardType.TYPE_HERO, id: formId(line, BASE_STAR), count: low.itself },
        shard(campShard(line.camp, BASE_STAR), low.shards),
      ],
    }),
    ...(high && {
      seniorDropCostValue: item(Item.fateStone, high.rollback),
      barterCostValue: item(Item.fateStone, high.replacement),
    }),
  };
}
