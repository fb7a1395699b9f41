/*
 * Lays out the drop dialog as a titled panel with a list, whose rows hold a heading and a strip of
 * reward cells.
 */
import { box, lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { rewardList } from '../../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../ui/parts/layout/rows';
import { Words } from '../../../../../ui/parts/Words';

/**
 * DropInfoLayer shortens box_board and lst_item by the same amount, so their heights belong
 * together. At 616 the list has room for four rows of 146, which take 584.
 */
export const UI_diaoluo = DialogPage(
  'view/guaji/UI_diaoluo',
  {},
  box(
    'box_board',
    { width: 600, height: 692 },
    panel(
      '掉落信息',
      { top: 0, bottom: 0, height: 692 },
      list(
        'lst_item',
        { x: 26, y: 54, width: 548, height: 616 },
        listRow(
          146,
          lab('lab_title', { ...Words.head, fontSize: 24, x: 20, y: 12 }),
          rewardList('list_reward', { x: 18, y: 48, width: 512, height: 88, size: 82 }),
        ),
      ),
    ),
  ),
);
