/*
 * Lays out the sale of equipment: the piece and its name, a count between a minus and a plus
 * button, the gold it brings and the button that sells.
 */
import { img, input, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnAdd, btnGold, btnMinus } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { namePlate } from '../../../../ui/parts/goods/namePlate';
import { popup } from '../../../../ui/parts/layout/panel';
import { BROWN, INK, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * The square (214 + 56) and the field (180 + 90) both have their middle at x 270, so a new width
 * needs a new x. The field takes up to 7 characters of any kind; EquipSellLayer makes a valid
 * count of them.
 */
export const UI_zhuangbeichushou = DialogPage(
  'view/beibao/UI_zhuangbeichushou',
  {},
  popup(
    '出售装备',
    { height: 490 },
    itemGrid({ size: 112, x: 214, y: 62, scripts: [] }),
    namePlate('lab_name', { centerX: 0, y: 192 }),
    btnMinus('btn_minus', { x: 124, y: 252 }),
    img(
      '',
      { ...Kit.field, x: 180, y: 244, width: 180, height: 56 },
      input('input_num', { width: 180, height: 56, fontSize: 28, color: INK, align: 'center', maxChars: 7 }),
    ),
    btnAdd('btn_add', { x: 376, y: 252 }),
    lab('', { ...Words.body, color: BROWN, text: '出售可得', x: 140, y: 328 }),
    img('', { ...Kit.cur_gold, x: 240, y: 321, width: 40, height: 40 }),
    lab('lab_price', { ...Words.head, x: 288, y: 325 }),
    btnGold('btn_sell', '出售', { width: 230, centerX: 0, bottom: 30 }),
  ),
);
