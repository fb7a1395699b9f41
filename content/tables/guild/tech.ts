/*
 * Lays out the technology lines of a guild and prices their nodes. A line holds six nodes, each
 * named by the attribute that it raises, and that attribute is also the key into the price table.
 * `nodePrice` joins the two: it takes an attribute and a level and works out the goods to pay.
 * Prices depend on the attribute and level alone, so the same attribute costs the same in every
 * line.
 */
import { AttrType } from '../../../protocol/enums/hero';
import { RewardType } from '../../../protocol/enums/reward';
import { costs } from '../ledger';
import { listed } from '../table';
import { type AttributeValue, diamonds, type ItemValue } from '../values';

export interface TechLineRow {
  id: number;
  /** The class that it serves, and its tab from 1. */
  type: number;
  title: string;
  lvmax: number;
  icon: string[];
  /** So many levels above another line it is held back. */
  limitLevel: number;
  /** Its nodes, each with its gain for a level. */
  attributeValue: AttributeValue[];
}

const { LIFE_GROWTH, ATTACK_GROWTH, DEFENCE_GROWTH, CRIT, CRIT_RESIST, CRIT_DAMAGE_BONUS, CRIT_DAMAGE_REDUCE } =
  AttrType;

/**
 * The place in this list gives a line its id, tab and `condition`: the third line gets 103, 3 and
 * 1033. An attribute used here needs a row in `techPrices` too, or `nodePrice` cannot price it.
 */
const NODES: readonly (readonly AttrType[])[] = [
  [LIFE_GROWTH, ATTACK_GROWTH, CRIT, CRIT_DAMAGE_BONUS, DEFENCE_GROWTH, AttrType.PHYSICAL_BONUS],
  [LIFE_GROWTH, ATTACK_GROWTH, CRIT, CRIT_DAMAGE_BONUS, DEFENCE_GROWTH, AttrType.MAGIC_BONUS],
  [LIFE_GROWTH, ATTACK_GROWTH, CRIT_DAMAGE_REDUCE, CRIT_RESIST, DEFENCE_GROWTH, AttrType.CONTROL_RESIST],
  [LIFE_GROWTH, ATTACK_GROWTH, CRIT, CRIT_DAMAGE_BONUS, DEFENCE_GROWTH, AttrType.PHYSICAL_BONUS],
];

/**
 * Icons and gains are both mapped from `nodes`, so the two arrays keep the same order and share an
 * index.
 */
export const techLines = listed(
  'unionskill',
  NODES.map(
    (nodes, index): TechLineRow => ({
      id: 101 + index,
      type: 1 + index,
      title: '%d重天',
      lvmax: 100,
      icon: nodes.map((type) => `lianmeng_keji/node${type}.png`),
      limitLevel: 10,
      attributeValue: nodes.map((type) => ({ type, condition: 1031 + index, count: 20 })),
    }),
  ),
);

export interface TechPriceRow {
  /** The attribute that a node raises. */
  id: number;
  skilltype: number;
  /** `addcount` more for each level of the line. */
  itemValue: { type: RewardType; id: number; basecount: number; addcount: number }[];
}

export const techPrices = listed(
  'unionskillupcost',
  [121, 122, 123, 124, 125, 126, 129, 130, 131, 132, 133, 134, 135, 136, 151, 152, 153].map(
    (id): TechPriceRow => ({
      id,
      skilltype: id,
      itemValue: [
        { type: RewardType.TYPE_联盟积分, id: -1, basecount: 80, addcount: 80 },
        { type: RewardType.TYPE_GOLD, id: -1, basecount: 60_000, addcount: 60_000 },
      ],
    }),
  ),
);

/**
 * Levels count from 0, where the base price stands alone. At level 3 the first price is 80 + 80 *
 * 3 = 320 and the gold 60,000 + 60,000 * 3 = 240,000.
 */
export const nodePrice = (attribute: number, level: number): ItemValue[] =>
  techPrices
    .find(attribute)!
    .itemValue.map(({ type, id, basecount, addcount }) => ({ type, id, count: basecount + addcount * level }));

export const TECH_RESET_PRICE = diamonds(100);

/**
 * A level changes the counts but not the kinds of goods, so level 0 is enough to show what is
 * spent.
 */
export const techCosts = costs('guild technology', () => techPrices.rows.flatMap(({ id }) => nodePrice(id, 0)));
