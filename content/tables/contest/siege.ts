/** The defence of the city: its rules, and what it pays. */
import { RewardType } from '../../../protocol/enums/reward';
import { SiegeTreasure } from '../../../protocol/enums/siege';
import { Item } from '../goods/itemIds';
import { goodsIn, source } from '../ledger';
import { rankBands } from '../social/rankBands';
import { listed } from '../table';
import { diamonds, gold, item, money } from '../values';

export const ingots = (count: number) => money(RewardType.TYPE_金锭, count);

/** Cool-downs and times are seconds; what an action does is in 1/10000 of the guard's life, or of the damage. */
export const SIEGE = {
  id: 1,
  /** As parts of the first day of a round. */
  opentime: 12 / 24,
  endtime: 21 / 24,
  treatmentcd: 300,
  treatmen: 1500,
  treatmenttime: 120,
  rescuecd: 60,
  rescue: 100,
  raidcd: 60,
  raid: 1000,
  inspirecd: 60,
  inspire: 100,
  inspiremax: 10000,
  /** Each attack adds to the cool-down, and is allowed while that is below the limit. */
  assaultcd: 30,
  assaultcdmax: 90,
  /** In diamonds. */
  assaultreset: 100,
  /** A guard's heroes have so many times their life. */
  hpmultiple: 25,
};

export const siegeRules = listed('guarddate', [SIEGE]);

export const SIEGE_PAY = { guard: [ingots(2000)], attack: [ingots(2), gold(2000)] };

const BAND_INGOTS = [1500, 1200, 1000, 850, 750, 650, 600, 550, 500, 450, 350, 200];

export const siegeBands = listed(
  'guardreward',
  rankBands([1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 20, 50], (index) => {
    const count = BAND_INGOTS[index]!;
    return [ingots(count), diamonds(count / 5), gold(count * 200)];
  }),
);

export const siegeTreasures = [
  { id: SiegeTreasure.ATTACKERS, name: '攻方宝藏', itemValue: [ingots(300), diamonds(100), gold(100000)] },
  {
    id: SiegeTreasure.GUARDS,
    name: '守方宝藏',
    itemValue: [ingots(600), diamonds(300), item(Item.soulCrystal, 40), gold(300000)],
  },
];

export const siegeSource = source('HonorMainLayer', () => [
  ...SIEGE_PAY.guard,
  ...SIEGE_PAY.attack,
  ...goodsIn(siegeBands, { rows: siegeTreasures }),
]);
