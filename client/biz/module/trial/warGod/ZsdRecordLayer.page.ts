/*
 * Lays out the dialog of past victories as a titled panel with a one-column list. The row template
 * holds the texts, the heroes and a replay button, and a hint lies in the same panel for the case
 * that there are no records.
 */
import { UIText } from '../../../../core/text/UIText';
import { lab } from '../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../ui/parts/controls/buttons';
import { rewardList } from '../../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../../ui/parts/layout/hints';
import { panel } from '../../../../ui/parts/layout/panel';
import { listRow } from '../../../../ui/parts/layout/rows';
import { GOOD, Words } from '../../../../ui/parts/Words';

/**
 * Names given inside the row become fields of the list's cells, which the layer's renderer uses.
 * Rows are 168 high, so without gaps four of them take 672 of the list's 706.
 */
export const UI_zhanshendianjilu = DialogPage(
  'view/zhanshendian/UI_zhanshendianjilu',
  {},
  panel(
    UIText.TEXT_ZSD_RECORD_TITLE,
    { height: 790 },
    list(
      'list_record',
      { x: 26, y: 54, width: 548, height: 706, repeatX: 1 },
      listRow(
        168,
        lab('lab_name', { ...Words.head, fontSize: 24, x: 20, y: 14 }),
        lab('lab_date', { ...Words.note, right: 20, y: 18 }),
        lab('lab_power', { ...Words.note, x: 20, y: 50 }),
        lab('lab_evolve', { ...Words.note, color: GOOD, right: 20, y: 50 }),
        rewardList('list_hero', { x: 18, y: 86, width: 410, height: 70, size: 62, spaceX: 6 }),
        btnSmallGreen('btn_play', UIText.TEXT_ZSD_RECORD_BTN_LAB, { x: 436, y: 86 }),
      ),
    ),
    emptyHint('box_empty', UIText.TEXT_ZSD_RECORD_TIP, { centerX: 0, centerY: -20 }),
  ),
);
