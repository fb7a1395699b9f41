/** The pool of gods and demons. */
import { ANY_CAMP, campShard, wholeHero } from '../../goods/debris';
import { Item } from '../../goods/itemIds';
import { listed } from '../../table';
import { gold, type ItemValue, item, shard } from '../../values';

export interface GhostPoolRow {
  id: number;
  /** Every so many summons the favourite is certain. */
  idealcondition: number;
  costValue: ItemValue;
  /** The heroes to choose from, and the numbers by which a choice names them. */
  idealValue: Prize[];
  indicia: number[];
  /** What all other summons draw from, with the favourite among it. */
  itemValue: Prize[];
}

type Prize = ItemValue & { weight: number };

export const GODS = 5;
export const DEMONS = 6;
const FAVOURITES = ['女娲', '东皇太一', '伏羲', '真武大帝', '蚩尤', '旱魃', '血影罗刹', '幽都夜主'];

/** Beside 100 of all other prizes together. */
const FAVOURITE_WEIGHT = 1;

const PRIZES: readonly (readonly [ItemValue, number])[] = [
  [shard(campShard(GODS, 5), 10), 2],
  [shard(campShard(DEMONS, 5), 10), 2],
  [shard(campShard(ANY_CAMP, 5), 10), 6],
  [shard(campShard(GODS, 4), 30), 6],
  [shard(campShard(DEMONS, 4), 30), 6],
  [shard(campShard(ANY_CAMP, 4), 30), 14],
  [item(Item.superSummonToken, 1), 10],
  [item(Item.starStone, 10), 8],
  [item(Item.sealCinnabar, 10), 10],
  [item(Item.stageJade, 200), 18],
  [gold(200_000), 18],
];

export const ghostPool: GhostPoolRow = {
  id: 101,
  idealcondition: 40,
  costValue: item(Item.adventToken, 1),
  idealValue: FAVOURITES.map((hero) => ({ ...wholeHero(hero), weight: FAVOURITE_WEIGHT })),
  indicia: FAVOURITES.map((_, index) => index + 1),
  itemValue: PRIZES.map(([goods, weight]) => ({ ...goods, weight })),
};

export const ghostPools = listed('actghost', [ghostPool]);
