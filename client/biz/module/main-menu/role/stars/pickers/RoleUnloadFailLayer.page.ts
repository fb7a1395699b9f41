/*
 * Lays out a notice, a list with a row for each formation, and a button to dismiss them.
 * RoleUnloadFailLayer fills the name and description of a row. lab_tip has no x here, because it
 * follows the name and so depends on the width of its text.
 */
import { lab } from '../../../../../../engine/pages/elements';
import { DialogPage, list } from '../../../../../../engine/pages/page';
import { btnGold, btnSmallGreen } from '../../../../../../ui/parts/controls/buttons';
import { panel } from '../../../../../../ui/parts/layout/panel';
import { listRow } from '../../../../../../ui/parts/layout/rows';
import { BAD, Words } from '../../../../../../ui/parts/Words';

/**
 * The list is 336 high, enough for three rows of 104 with 24 to spare.
 */
export const UI_wujiangxiexiashibai = DialogPage(
  'view/wujiang/UI_wujiangxiexiashibai',
  {},
  panel(
    '卸下失败',
    { height: 560 },
    lab('', { ...Words.body, text: '该英雄未能从以下玩法中卸下，请前往调整阵容', centerX: 0, y: 62 }),
    list(
      'list_format',
      { x: 26, y: 106, width: 548, height: 336, repeatX: 1 },
      listRow(
        104,
        lab('lab_name', { ...Words.head, x: 24, y: 18 }),
        lab('lab_tip', { ...Words.note, color: BAD, text: '(卸下失败)', y: 22 }),
        lab('lab_desc', { ...Words.note, x: 24, y: 60 }),
        btnSmallGreen('btn_go', '前往', { x: 406, y: 20, width: 124 }),
      ),
    ),
    btnGold('btn_sure', '确定', { centerX: 0, bottom: 32 }),
  ),
);
