import { lab } from '../../../engine/pages/elements';
import type { AnyEl } from '../../../engine/pages/page';
import { btnSmallGold, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { listRow } from '../../../ui/parts/layout/rows';
import { Words } from '../../../ui/parts/Words';

export const ROW_BUTTON = { x: 406, y: 50, width: 124 };

/** What a goal asks, how far it is, and what it pays. The buttons are the page's. */
export const goalRow = <const K extends readonly AnyEl[]>(...buttons: K) =>
  listRow(
    128,
    lab('lab_title', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
    lab('lab_num', { ...Words.note, x: 378, y: 18, width: 180, align: 'center' }),
    rewardList('list_reward', { x: 18, y: 48, width: 370, height: 68, size: 68 }),
    ...buttons,
  );

/** One in the place of the other; `showGetOrGo` chooses. */
export const getOrGo = (place = ROW_BUTTON) =>
  [btnSmallGreen('btn_go', '', place), btnSmallGold('btn_get', '', place)] as const;
