import { img, lab } from '../../../engine/pages/elements';
import { type AnyEl, cell } from '../../../engine/pages/page';
import { Kit } from '../../tables/Kit';
import { btnSmallGold, btnSmallGreen } from '../controls/buttons';
import { rewardList } from '../goods/itemCell';
import { Words } from '../Words';

/** Width of the rows in a page's list. */
const WIDTH = 548;
/** Between two rows; it belongs to the row, so that lists need no space of their own. */
const GAP = 8;

/** A row of a page's list with anything on it: `list('list_mail', { … }, listRow(104, lab('lab_name', …), …))`. */
export const listRow = <const K extends readonly AnyEl[]>(height: number, ...kids: K) =>
  cell({ width: WIDTH, height: height + GAP }, img('img_row', { ...Kit.row, width: WIDTH, height }, ...kids));

/** A goal with its rewards, and a button to go there or to take them. `showTask` fills it. */
export const taskRow = <const K extends readonly AnyEl[] = []>(...more: K) =>
  listRow(
    132,
    lab('lab_title', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
    lab('lab_progress', { ...Words.note, right: 22, y: 18 }),
    rewardList('list_reward', { x: 18, y: 50, width: 370, height: 68, size: 68 }),
    btnSmallGreen('btn_go', '前往', { x: 406, y: 54, width: 124 }),
    btnSmallGold('btn_get', '领取', { x: 406, y: 54, width: 124 }),
    img('img_got', { ...Kit.stamp_got, x: 414, y: 52 }),
    ...more,
  );

/** A pack that is sold: what is in it, how often it may be bought, and its price. */
export const packRow = <const K extends readonly AnyEl[] = []>(...more: K) =>
  listRow(
    132,
    lab('lab_name', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
    lab('lab_limit', { ...Words.note, right: 22, y: 18 }),
    rewardList('list_reward', { x: 18, y: 50, width: 370, height: 68, size: 68 }),
    btnSmallGold('btn_buy', '', { x: 406, y: 54, width: 124 }),
    img('img_sold', { ...Kit.stamp_sold, x: 414, y: 52, visible: false }),
    img(
      'img_off',
      { ...Kit.tag, x: 396, y: 42, width: 66, visible: false },
      lab('lab_off', { ...Words.art, x: 12, centerY: -2 }),
    ),
    ...more,
  );
