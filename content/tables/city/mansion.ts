/** The mansion's prices and pools. Its preview shows the very rows that the server draws from. */
import { CampType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import { Item } from '../goods/itemIds';
import type { Prize } from '../goods/itemPools';
import { sharedOut } from '../goods/odds';
import { formId, heroLines } from '../hero/heroLines';
import { goodsIn, source } from '../ledger';
import { listed } from '../table';
import { type ItemValue, item, money, shard } from '../values';

const { TYPE_REN, TYPE_YAO, TYPE_XIAN, TYPE_SHEN, TYPE_MO } = CampType;

export interface MansionPriceRow {
  id: number;
  name: string;
  /** 1 for the recruitment, 2 for a conversion. */
  type: number;
  /** Of a conversion: the star of the hero. */
  subtype: number;
  costValue: ItemValue;
  /** What each recruitment brings beside its prize. */
  getValue: ItemValue[];
}

export interface RecruitPoolRow {
  id: number;
  pool: string;
  /** The place of its card, from 1. */
  type: number;
  /** 1 for four stars, 2 for five. */
  quality: number;
  /**
   * The sum of the weights in itemValue, so it follows the prizes and is not set by hand.
   */
  weight: number;
  /**
   * 0 for four stars, 1 for five: one less than quality.
   */
  herosort: number;
  /** The probability is among both rows of the type. */
  itemValue: Prize[];
}

export interface SuperPoolRow {
  id: number;
  pool: string;
  type: number;
  weight: number;
  itemValue: (ItemValue & { weight: number })[];
  costValue: ItemValue;
  viplimit: number;
}

/**
 * Conversion stones are an item with an id; fairy stones are a currency, known by its reward type
 * alone.
 */
const stones = (count: number) => item(Item.conversionStone, count);
const fairyStones = (count: number) => money(RewardType.TYPE_仙石, count);

export const recruitment: MansionPriceRow = {
  id: 1,
  name: '寻仙',
  type: 1,
  subtype: 0,
  costValue: item(Item.campToken, 1),
  getValue: [stones(30), money(RewardType.TYPE_招贤积分, 1), fairyStones(50)],
};

export const conversions: readonly MansionPriceRow[] = [
  { id: 2, name: '4星英雄置换', type: 2, subtype: 4, costValue: stones(20), getValue: [] },
  { id: 3, name: '5星英雄置换', type: 2, subtype: 5, costValue: stones(100), getValue: [] },
];

export const mansionPrices = listed('conscriptldate', [recruitment, ...conversions]);

/** The fourth card is sealed; gods and devils share the fifth. */
const CARDS: readonly { type: number; name: string; camps: readonly CampType[]; superPrice: number }[] = [
  { type: 1, name: '人族', camps: [TYPE_REN], superPrice: 1000 },
  { type: 2, name: '妖族', camps: [TYPE_YAO], superPrice: 1000 },
  { type: 3, name: '仙族', camps: [TYPE_XIAN], superPrice: 1000 },
  { type: 5, name: '神魔', camps: [TYPE_SHEN, TYPE_MO], superPrice: 2000 },
];

/**
 * Goes by the first star of a line, so a hero who starts at four and can rise to five stays out of
 * the five-star pools.
 */
const formsBornWith = (star: number, camps: readonly CampType[]) =>
  heroLines.filter(({ camp, stars }) => stars[0] === star && camps.includes(camp)).map((line) => formId(line, star));

const hero = (id: number): ItemValue => ({ type: RewardType.TYPE_HERO, id, count: 1 });
const halfAHero = (id: number) => shard(id, 25);

/**
 * Gives each good an equal share of the percent. The odds are spread last and bring the weight
 * that weightOf adds up. The calls for one card must come to 100 together: 70 for four stars, then
 * 10 and 20 for five.
 */
function evenly(percent: number, goods: readonly ItemValue[]): Prize[] {
  const odds = sharedOut(percent, Array(goods.length).fill(1));
  return goods.map((one, index) => ({ ...one, ...odds[index]! }));
}

const weightOf = (prizes: readonly Prize[]) => prizes.reduce((sum, { weight }) => sum + weight, 0);

/**
 * Two rows for each card, four stars before five, since the place in the array gives herosort,
 * quality, name and id. The second row of type 5 gets herosort 1, id 5 * 10 + 1 + 1 = 52 and the
 * name 神魔5星.
 */
export const recruitPools = listed(
  'conscript',
  CARDS.flatMap(({ type, name, camps }) => {
    // Used twice: the same five-star heroes are prizes whole and as 25 shards.
    const best = formsBornWith(5, camps);
    return [
      evenly(70, formsBornWith(4, camps).map(hero)),
      [...evenly(10, best.map(hero)), ...evenly(20, best.map(halfAHero))],
    ].map(
      (itemValue, herosort): RecruitPoolRow => ({
        id: type * 10 + herosort + 1,
        pool: `${name}${herosort + 4}星`,
        type,
        quality: herosort + 1,
        weight: weightOf(itemValue),
        herosort,
        itemValue,
      }),
    );
  }),
);

/**
 * Here the id counts the cards, so 神魔 has id 4 but type 5. Each hero weighs 1, which makes the
 * row's weight the number of its heroes. At 50 fairy stones a recruitment, a price of 1000 takes
 * 20 recruitments and 2000 takes 40.
 */
export const superPools = listed(
  'superconscript',
  CARDS.map(({ type, name, camps, superPrice }, index): SuperPoolRow => {
    const itemValue = formsBornWith(5, camps).map((id) => ({ ...hero(id), weight: 1 }));
    return {
      id: index + 1,
      pool: `${name}5星`,
      type,
      weight: itemValue.length,
      itemValue,
      costValue: fairyStones(superPrice),
      viplimit: 5,
    };
  }),
);

/**
 * What each recruitment brings beside its prize stands in no pool, so it is added on its own.
 */
export const mansionSource = source('ZhuGongFuLayer', () => [
  ...recruitment.getValue,
  ...goodsIn(recruitPools, superPools),
]);
