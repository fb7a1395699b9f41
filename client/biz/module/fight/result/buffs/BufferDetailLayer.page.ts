/*
 * Lays out a dialog with three tabs, a list of buffs and a hint for when the list is empty. The
 * view class extends this page and fills the parts by the names given here, so renaming one breaks
 * the view.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../engine/pages/page';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { panel } from '../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../ui/parts/layout/rows';
import { tabRow } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';

/**
 * The order matters: the view compares the index of the tab with `resulttype`, so the second label
 * stands for 1 and the third for 2.
 */
const TABS = [UIText.TEXT_BUFF_DETAIL_LAB_1, UIText.TEXT_BUFF_DETAIL_LAB_2, UIText.TEXT_BUFF_DETAIL_LAB_3];

export const UI_buffxiangqing = DialogPage(
  'view/zhandou/UI_buffxiangqing',
  {},
  panel(
    '状态详情',
    { height: 600 },
    tabRow('tab_kind', TABS, { x: 26, y: 52 }),
    list(
      'list_buffs',
      { x: 26, y: 124, width: 548, height: 446 },
      listRow(
        96,
        img('img_buff', { width: 60, height: 60, x: 18, y: 18 }),
        lab('lab_name', { ...Words.head, fontSize: 24, x: 94, y: 16 }),
        lab('lab_describe', { ...Words.note, x: 94, y: 52, width: 436 }),
      ),
    ),
    emptyHint('box_none', '暂无状态', { centerX: 0, y: 240 }),
  ),
);
