import { Item } from '../goods/itemIds';
import { keyed } from '../table';
import { diamonds, gold, type ItemValue, item } from '../values';

/** What a VIP level grants. Bonuses are in hundredths of a percent. */
export interface VipRow {
  viplv: number;
  /** The whole experience at which the next level is reached, and the part of it that belongs to this level. */
  vipexp: number;
  needexp: number;
  /** The highest level shown to players of this one. */
  displaylv: number;
  /** Bonus on player experience, idle gold and idle hero experience. */
  var1: number;
  var2: number;
  var3: number;
  /** More hours of idle rewards, bonus on gold conversion, room for heroes to buy. */
  var4: number;
  var5: number;
  var6: number;
  /** Tries to buy in the tower. */
  var7: number;
  var8: number;
  /** More room for intelligence. */
  meetNumber: number;
  /** The gift of the level, its price and its former price in diamonds. */
  shopValue: ItemValue[];
  spend: number;
  originalprice: number;
  /** What the month card adds each day. */
  cardValue: ItemValue[];
}

const LEVELS: readonly [
  vipexp: number,
  var1: number,
  idle: number,
  var4: number,
  var5: number,
  var6: number,
  var7: number,
  spend: number,
  originalprice: number,
][] = [
  [60, 0, 0, 0, 0, 25, 1, 0, 200],
  [180, 1000, 1000, 2, 2000, 50, 1, 240, 900],
  [500, 1500, 1500, 3, 3000, 75, 1, 690, 3000],
  [980, 2000, 2000, 4, 4000, 100, 2, 990, 4300],
  [1980, 2500, 3000, 5, 6000, 125, 2, 1890, 8900],
  [3960, 3000, 4000, 6, 8000, 150, 3, 2290, 11000],
  [6960, 3500, 5000, 7, 10000, 175, 3, 2890, 19000],
  [9980, 4000, 6000, 8, 12000, 200, 4, 4190, 21000],
  [19980, 4500, 7000, 9, 14000, 230, 4, 4690, 24000],
  [29980, 5000, 8000, 10, 16000, 260, 5, 4890, 27000],
  [59960, 5500, 9000, 11, 18000, 290, 5, 5690, 30000],
  [100000, 6000, 10000, 12, 20000, 320, 6, 6790, 33000],
  [150000, 6500, 11000, 13, 22000, 350, 6, 7090, 36000],
  [200000, 7000, 12000, 14, 24000, 380, 7, 7630, 39000],
  [400000, 7500, 13000, 15, 26000, 410, 7, 7800, 42000],
  [800000, 8000, 14000, 16, 28000, 440, 8, 11900, 45000],
  [0, 9000, 15000, 17, 30000, 470, 8, 12800, 48000],
];

export const vip = keyed(
  'vipdata',
  'viplv',
  LEVELS.map(
    ([vipexp, var1, idle, var4, var5, var6, var7, spend, originalprice], viplv): VipRow => ({
      viplv,
      vipexp,
      needexp: vipexp && vipexp - (LEVELS[viplv - 1]?.[0] ?? 0),
      displaylv: viplv > 10 ? 16 : 10,
      var1,
      var2: idle,
      var3: idle,
      var4,
      var5,
      var6,
      var7,
      var8: 0,
      meetNumber: viplv * 20,
      shopValue: [
        item(Item.superSummonToken, 1 + viplv * 2),
        item(Item.stageJade, 100 * (viplv + 1)),
        gold(50000 * (viplv + 1)),
      ],
      spend,
      originalprice,
      cardValue: [diamonds(10 + viplv * 10), gold(20000 * (viplv + 1))],
    }),
  ),
);
