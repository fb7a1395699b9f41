import { buyGifts, commonGifts, gearGifts } from './artifactGifts';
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

const RECHARGE = 0;
const ARTIFACT_GIFTS = 20;

function pack(yuan: number, index: number): ChargeRow {
  const diamond = yuan * 10;
  return {
    id: FIRST_PACK + index,
    name: `${diamond}仙玉`,
    type: RECHARGE,
    money: yuan * 100,
    dismoney: `${yuan}元`,
    original: 100,
    diamond,
    give: yuan,
    frgive: diamond,
    icon: `item/cz_yuanbao${index + 1}.png`,
    vipexp: diamond,
  };
}

/** Goods whose content stands in another table. */
const gift = (id: number, type: number, { name, price }: { name: string; price: number }): ChargeRow => ({
  id,
  name,
  type,
  money: price * 100,
  dismoney: `${price}元`,
  original: price,
  diamond: 0,
  give: 0,
  frgive: 0,
  icon: '-1',
  vipexp: price * 10,
});

export const charges = listed('charge', [
  ...PACKS.map(pack),
  ...commonGifts.rows.map((row) => gift(row.id, ARTIFACT_GIFTS, row)),
  ...[...gearGifts, ...buyGifts].map((row) => gift(row.chargeId, ARTIFACT_GIFTS, row)),
]);
