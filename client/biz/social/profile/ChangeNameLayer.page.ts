/*
 * Lays out the rename dialog: a name field, the price and two buttons, over a background that
 * ChangeNameLayer can stretch past the stage. The button captions and the price stay blank here,
 * as that class fills them in.
 */
import { img, input, lab } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnGold, btnWood } from '../../../ui/parts/controls/buttons';
import { frame, titlePlate } from '../../../ui/parts/layout/panel';
import { BROWN, INK, Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * Shared by the dialog and its frame, so that the two keep the same bounds.
 */
const SIZE = { width: 540, height: 340 };

export const UI_gaiming = DialogPage(
  'view/jiaosexinxi/UI_gaiming',
  SIZE,
  img('imgbg', { centerX: 0, centerY: 0 }),
  frame(
    '',
    SIZE,
    titlePlate('修改名字'),
    img(
      '',
      { ...Kit.input, x: 70, y: 80, width: 400 },
      input('tit_name', { x: 16, width: 368, height: 64, fontSize: 26, color: INK, align: 'center' }),
    ),
    lab('', { ...Words.body, color: BROWN, text: '消耗', x: 196, y: 176 }),
    img('', { ...Kit.cur_gem, x: 248, y: 168, width: 40, height: 40 }),
    lab('lab_price', { ...Words.head, x: 294, y: 173 }),
    btnWood('btn_cancel', '', { x: 60, bottom: 34, width: 190 }),
    btnGold('btn_ok', '', { x: 290, bottom: 34, width: 190 }),
  ),
);
