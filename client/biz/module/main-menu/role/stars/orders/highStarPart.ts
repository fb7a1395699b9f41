/*
 * Builds the sky in which the four orders stand as stars joined by lines, with positions taken
 * from one table. PLACES holds five points, the hero at index 0 and order n at index n, so the
 * line to an order runs from index order - 1 to index order. Moving a point moves its star and the
 * ends of its lines together. The box starts hidden, and the images of orders and pips get no skin
 * here, so both are left to the code that shows it.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { format } from '../../../../../../core/utils/string';
import { box, btn, img, lab } from '../../../../../../engine/pages/elements';
import { redDot } from '../../../../../../ui/parts/controls/marks';
import { pressable } from '../../../../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../../../ui/parts/Words';
import { ROLE_SHEET } from '../../hero/roleSheet';

/**
 * The literals are kept by as const, so Order is the union of 1 to 4 and PLACES[order] is known to
 * exist.
 */
export const ORDERS = [1, 2, 3, 4] as const;
type Order = (typeof ORDERS)[number];

/** The constellation begins at the hero and runs through the four orders. */
const PLACES = [
  [96, 140],
  [232, 178],
  [312, 72],
  [414, 162],
  [504, 62],
] as const;

/**
 * Lays a bar from the point before to the point of the order, turned around half its height. Order
 * 1 goes from (96, 140) to (232, 178), which gives a length of about 141 and a turn of about 15.6
 * degrees. The named image inside has the same size and turns with its parent, so showing or
 * hiding it needs no geometry.
 */
function link<const K extends Order>(order: K) {
  const [[x, y], [toX, toY]] = [PLACES[order - 1]!, PLACES[order]];
  const rotation = (Math.atan2(toY - y, toX - x) * 180) / Math.PI;
  const line = { width: Math.hypot(toX - x, toY - y), height: 24 };
  return img(
    '',
    { ...line, skin: 'view_assets/hero/img/img_xinggui1.png', x, y, anchorY: 0.5, rotation },
    img(`img_link${order}`, { ...line, skin: 'view_assets/hero/img/img_xinggui2.png' }),
  );
}

/**
 * The 84-wide image is centred on the point by the shift of 42; the button is 108 high to take in
 * the label below.
 */
function star<const K extends Order>(order: K) {
  const [x, y] = PLACES[order];
  const text = format(UIText.TEXT_ROLE_STAR_ORDER_INFO_3, order);
  return btn(
    `btn_order${order}`,
    pressable({ x: x - 42, y: y - 42, width: 84, height: 108 }),
    img(`img_order${order}`, { width: 84, height: 84 }),
    lab('', { ...Words.art, strokeColor: '#0c1030', text, centerX: 0, y: 82 }),
    redDot({ right: -2, top: 2 }),
  );
}

/**
 * The pips stand 34 apart, from x 348 for order 1 to x 450 for order 4.
 */
const pip = <const K extends Order>(order: K) => img(`img_pip${order}`, { x: 314 + order * 34, y: 266 });

/** The four orders of a high star, as a constellation in the night sky. */
export const highStarPart = () =>
  box(
    'img_highstarup',
    { ...ROLE_SHEET, visible: false },
    img('', { skin: 'view_assets/hero/img/img_xingkong.png', width: 568, height: 312 }),
    link(1),
    link(2),
    link(3),
    link(4),
    itemGrid({ x: PLACES[0][0] - 50, y: PLACES[0][1] - 50 }, 'item_starhero'),
    star(1),
    star(2),
    star(3),
    star(4),
    lab('', { ...Words.art, strokeColor: '#0c1030', text: '激活全部四个星阶即可升星', x: 88, y: 270 }),
    pip(1),
    pip(2),
    pip(3),
    pip(4),
  );
