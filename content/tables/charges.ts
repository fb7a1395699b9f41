import { listed } from './table';

/** Something that is bought with money. */
export interface ChargeRow {
  id: number;
  name: string;
  /** 0 the packs of the recharge window; the other values group the goods of activities. */
  type: number;
  /** The price in fen, and as the button shows it. */
  money: number;
  dismoney: string;
  /** The value without the discount, in yuan. */
  original: number;
  diamond: number;
  /** Diamonds on top, and those on top at the first purchase. */
  give: number;
  frgive: number;
  icon: string;
  vipexp: number;
}

/** The recharge packs in yuan; a yuan buys ten diamonds. */
const PACKS = [6, 18, 50, 98, 198, 488, 998, 1998, 2998];
const FIRST_PACK = 90003;

export const charges = listed(
  'charge',
  PACKS.map((yuan, index): ChargeRow => {
    const diamond = yuan * 10;
    return {
      id: FIRST_PACK + index,
      name: `${diamond}仙玉`,
      type: 0,
      money: yuan * 100,
      dismoney: `${yuan}元`,
      original: 100,
      diamond,
      give: yuan,
      frgive: diamond,
      icon: `item/cz_yuanbao${index + 1}.png`,
      vipexp: diamond,
    };
  }),
);
