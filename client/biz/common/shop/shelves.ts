/** The parts of a shop's page. `GoodsList` fills the list. */
import type { List } from '../../../engine/controls/list';
import type { Picture } from '../../../engine/nodes/picture';
import { img, lab } from '../../../engine/pages/elements';
import { type AnyEl, cell, list, type Props } from '../../../engine/pages/page';
import { pressable } from '../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../ui/parts/goods/namePlate';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { SHELF, shopPicture } from './shelfSizes';

/**
 * Three places of 180 make 540. Both the list and the board under the goods take this width, so
 * the board drawn by the first cell of a row reaches under the other two.
 */
const SHELVES = SHELF.place * SHELF.places;
/**
 * The margins of 8 on both sides fill the place: 8 + 164 + 8 = 180. The card ends at 14 + 190 =
 * 204, which is 12 below the top edge of the board at 192.
 */
const CARD = { x: 8, y: 14, width: 164, height: 190 };
/**
 * Shared by the limit's caption and its number, which therefore stand on one line. An item of size
 * 96 placed at 62 ends at 158, above this line at 172; with no limit shown, it may sit lower, at
 * 74.
 */
const NOTE = { ...Words.note, fontSize: 18, y: 172 };

/** Tells of a discount, in its label "lab_text". */
export const discountBadge = <const N extends string, const L extends string = ''>(
  name: N,
  props: Props<Picture>,
  label: L = '' as L,
) =>
  img(
    name,
    { skin: shopPicture('img_discount'), width: 56, height: 56, ...props },
    lab(label, { ...Words.art, name: 'lab_text', strokeColor: '#7a1408', centerX: 0, centerY: -1 }),
  );

/**
 * The caller's props come last and can replace the skin or the size. In a goods cell an x of 28
 * centres it: 28 + 124 + 28 = 180.
 */
export const soldStamp = (props: Props<Picture>) =>
  img('img_none', { skin: shopPicture('img_sold'), width: 124, height: 72, ...props });

/**
 * One cell holds the parts for every state, and GoodsList.showCell fills, hides or greys them by
 * name, so a part renamed here must be renamed there too. The board stays visible only in the
 * first cell of each row. Its 192 + 60 make up the full height of 252, so the rows follow each
 * other without a gap as long as the list adds no space between them.
 */
const goodsCell = () =>
  cell(
    { width: SHELF.place, height: SHELF.height },
    img('img_shelf', { skin: shopPicture('img_shelf'), sizeGrid: '0,8,0,8', y: 192, width: SHELVES, height: 60 }),
    img('img_card', { ...CARD, skin: shopPicture('img_card') }),
    lab('lab_name', { ...Words.body, fontSize: 19, x: 10, y: 28, width: 160, align: 'center' }),
    itemGrid({ size: 96, x: 42, y: SHELF.item, scripts: [] }),
    lab('lab_limit', NOTE),
    lab('lab_limitnum', NOTE),
    lab('lab_vip', { ...Words.power, fontSize: 22, centerX: 0, y: 96 }),
    namePlate('lab_terms', { fontSize: 16, color: Words.art.color, centerX: 0, y: 3 }),
    discountBadge('img_cost', { x: 124, y: 50 }),
    img(
      'img_buy',
      pressable({ skin: shopPicture('img_price'), x: 18, y: 198, width: 144, height: 48 }),
      img('img_gold', { x: 12, y: 5, width: 36, height: 36 }),
      lab('lab_goldnum', { ...Words.button2, fontSize: 22, x: 44, width: 90, align: 'center', centerY: -2 }),
    ),
    soldStamp({ x: 28, y: 74 }),
  );

/** Goods on shelves, three abreast, inside a `cabinet`. */
export const goodsList = <const N extends string>(name: N, props: Props<List> = {}) =>
  list(name, { x: 6, width: SHELVES, top: 30, bottom: 6, repeatX: SHELF.places, ...props }, goodsCell());

/** Dark wood under an awning, as wide as the inside of a panel. */
export const cabinet = <const N extends string, const K extends readonly AnyEl[]>(
  name: N,
  props: Props<Picture> & { height: number },
  ...kids: K
) =>
  img(
    name,
    { skin: shopPicture('img_cabinet'), sizeGrid: '40,0,20,0', x: 24, width: 552, ...props },
    ...kids,
    img('', { skin: shopPicture('img_awning'), x: -8, y: -6, width: 568, height: 50 }),
  );

/** What the player has of a shop's currency. */
export const purse = (props: Props<Picture>) =>
  img(
    'img_goldframe',
    { ...Kit.field, width: 170, height: 48, ...props },
    img('img_curicon', { x: 8, y: 4, width: 40, height: 40 }),
    lab('lab_curgold', { ...Words.body, text: '0', x: 54, centerY: 0 }),
  );
