/*
 * Lays out the dialog that asks how many units to buy: the goods with name, price and limit on a
 * sheet above, the count between its minus and plus buttons, then the total and the two answers.
 * The named elements become the fields that the dialog's class fills and wires, so a renamed one
 * must be renamed there too.
 */
import { img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnAdd, btnGold, btnMinus, btnSmallGreen, btnWood } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { popup } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * The captions of btn_no and btn_ok stay empty here because ShopShowLayer sets them when it wires
 * the taps.
 */
export const UI_shangpu_goumaiban = DialogPage(
  'view/zhucheng/shangpu/UI_shangpu_goumaiban',
  {},
  popup(
    '购买',
    { height: 480 },
    img(
      '',
      { ...Kit.sheet, x: 30, y: 58, width: 480, height: 148 },
      itemGrid({ size: 112, x: 20, y: 16, scripts: [] }),
      lab('lab_name', { ...Words.head, x: 152, y: 22 }),
      img('img_price', { x: 150, y: 78, width: 40, height: 40 }),
      lab('lab_price', { ...Words.body, fontSize: 24, x: 196, y: 84 }),
      lab('lab_limit', { ...Words.note, right: 22, y: 88 }),
    ),
    btnMinus('btn_reduce', { x: 70, y: 240 }),
    img(
      '',
      { ...Kit.field, x: 126, y: 234, width: 170, height: 52 },
      lab('lab_count', { ...Words.head, centerX: 0, centerY: 0 }),
    ),
    btnAdd('btn_add', { x: 312, y: 240 }),
    btnSmallGreen('btn_max', '最大', { x: 378, y: 228 }),
    lab('lab_total', { ...Words.head, centerX: 0, y: 314 }),
    btnWood('btn_no', '', { x: 66, y: 372 }),
    btnGold('btn_ok', '', { x: 294, y: 372 }),
  ),
);
