import { img, lab } from '../../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../../engine/pages/page';
import { btnClose, btnGold } from '../../../../../../ui/parts/controls/buttons';
import { emptyHint } from '../../../../../../ui/parts/layout/hints';
import { frame } from '../../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { pickerList } from './pickerList';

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
    pickerList(),
    emptyHint('box_empty', '暂无符合条件的英雄', { centerX: 0, y: 210 }),
    lab('lab_tip', { ...Words.note, text: '只能选择同一位英雄', centerX: 0, y: 574 }),
    lab('lab_select', { ...Words.head, fontSize: 24, x: 52, y: 636 }),
    btnGold('btn_select', '', { width: 200, right: 40, bottom: 32 }),
  ),
);
