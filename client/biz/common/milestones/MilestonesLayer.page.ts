/*
 * Describes a dialog with one list, whose rows each hold a title, a list of rewards and, at the
 * right, a lock and a claim button in the same place. It holds layout alone; the names given to
 * the nodes are what code can find them by.
 */
import { img, lab } from '../../../engine/pages/elements';
import { DialogPage, list } from '../../../engine/pages/page';
import { btnSmallGold } from '../../../ui/parts/controls/buttons';
import { rewardList } from '../../../ui/parts/goods/itemCell';
import { panel } from '../../../ui/parts/layout/panel';
import { listRow } from '../../../ui/parts/layout/rows';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * Lock and button share the centre x 468 (444 + 24 and 406 + 62). The button comes later among the
 * children and so lies on top; swapping them would put the lock over it.
 */
export const UI_tongguanjiangli = DialogPage(
  'view/guaji/UI_tongguanjiangli',
  {},
  panel(
    '通关奖励',
    { height: 830 },
    list(
      'lst_item',
      { x: 26, y: 52, width: 548, height: 748 },
      listRow(
        140,
        lab('lab_title', { ...Words.head, fontSize: 24, x: 20, y: 12 }),
        rewardList('list_reward', { x: 18, y: 48, width: 370, height: 80, size: 78 }),
        // The button covers it once the goal is reached.
        img('', { ...Kit.lock, x: 444, y: 62, width: 48, height: 48, alpha: 0.55 }),
        btnSmallGold('btn_get', '', { x: 406, y: 56, width: 124 }),
      ),
    ),
  ),
);
