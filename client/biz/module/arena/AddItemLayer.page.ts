/*
 * Describes the layout of a purchase dialog: the goods cell with its name, a count between minus
 * and plus, a button for the most, the price and the button that buys. It holds no behaviour; the
 * class built on it fills the labels and binds the buttons.
 */
import { UIText } from '../../../core/text/UIText';
import { img, lab } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnAdd, btnGold, btnMinus, btnSmallGreen } from '../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { popup } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * The gem hangs 46 to the left of the price, so the label is shifted by half of that, 23, to keep
 * both centred together.
 */
export const UI_goumaicishu = DialogPage(
  'view/jingjichang/UI_goumaicishu',
  {},
  popup(
    UIText.TEXT_ADDITEM_TITLE,
    { height: 470 },
    itemGrid({ size: 112, x: 214, y: 62, scripts: [], name: 'img_bg' }, 'img_show'),
    lab('lab_name', { ...Words.head, centerX: 0, y: 186 }),
    btnMinus('btn_minus', { x: 68, y: 240 }),
    img(
      '',
      { ...Kit.field, x: 124, y: 232, width: 180, height: 56 },
      lab('lab_num', { ...Words.head, fontSize: 28, centerX: 0, centerY: 0 }),
    ),
    btnAdd('btn_add', { x: 320, y: 240 }),
    btnSmallGreen('btn_max', '最大', { x: 376, y: 228 }),
    lab(
      'lab_price',
      { ...Words.head, centerX: 23, y: 315 },
      img('', { ...Kit.cur_gem, x: -46, y: -6, width: 40, height: 40 }),
    ),
    btnGold('btn_ok', UIText.TEXT_ADDITEM_BTN_LAB, { width: 230, centerX: 0, bottom: 30 }),
  ),
);
