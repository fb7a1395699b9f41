import { img, lab } from '../../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../../engine/pages/page';
import { btnClose, btnGold } from '../../../../../../ui/parts/buttons';
import { emptyHint } from '../../../../../../ui/parts/hints';
import { itemGrid } from '../../../../../../ui/parts/itemCell';
import { frame } from '../../../../../../ui/parts/panel';
import { Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { UISkin } from '../../../../../../ui/tables/UISkin';

const square = { width: 100, height: 100 };

/** Both pickers of heroes stand on this page. */
export const UI_shengxingxuanzhong = DialogPage(
  'view/UI_shengxingxuanzhong',
  {},
  frame(
    '',
    { width: 580, height: 720 },
    img(
      '',
      { ...Kit.plate, width: 340, centerX: 0, top: -38 },
      img('img_title', { skin: 'word/bt_wujiang.png', centerX: 0, centerY: 0 }),
    ),
    btnClose(),
    img('', { ...Kit.field, x: 30, y: 58, width: 520, height: 504 }),
    list(
      'list_array',
      { x: 38, y: 64, width: 504, height: 492, repeatX: 4 },
      cell(
        { width: 126, height: 114 },
        itemGrid({ x: 13, y: 12 }),
        img('img_lock', { ...Kit.lock, x: 39, y: 36, mouseEnabled: false }),
        img('img_select', { ...Kit.cell_chosen, x: 13, y: 12, mouseEnabled: false }),
        img(
          'img_add',
          { ...square, skin: UISkin.COLOR_FRAME[0], x: 13, y: 12, visible: false },
          img('', { ...square, skin: UISkin.COLOR_CIRCLE[0] }),
          img('', { skin: 'tongyong/img_jia.png', width: 56, height: 56, centerX: 0, centerY: 0 }),
        ),
      ),
    ),
    emptyHint('box_empty', '暂无符合条件的英雄', { centerX: 0, y: 210 }),
    lab('lab_tip', { ...Words.note, text: '只能选择同一位英雄', centerX: 0, y: 574 }),
    lab('lab_select', { ...Words.head, fontSize: 24, x: 52, y: 636 }),
    btnGold('btn_select', '', { width: 200, right: 40, bottom: 32 }),
  ),
);
