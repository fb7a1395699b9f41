/*
 * Lays out the dialog in which a number is chosen: the thing and its name, a row with minus,
 * number, plus and maximum, and the button that confirms. `ItemUseLayer` writes the number and
 * gives `btn_ok` its label, which differs for items and shards.
 */
import { img, lab } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnAdd, btnGold, btnMinus, btnSmallGreen } from '../../parts/controls/buttons';
import { itemGrid } from '../../parts/goods/itemCell';
import { namePlate } from '../../parts/goods/namePlate';
import { popup } from '../../parts/layout/panel';
import { Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';

/**
 * The number field ends at 124 + 180 = 304, which leaves 16 before the plus at 320.
 */
export const UI_hechengban = DialogPage(
  'view/UI_hechengban',
  {},
  popup(
    '选择数量',
    { height: 424 },
    itemGrid({ size: 112, x: 214, y: 62, scripts: [], name: 'img_bg' }, 'img_show'),
    namePlate('lab_name', { centerX: 0, y: 189 }),
    btnMinus('btn_minus', { x: 68, y: 246 }),
    img(
      '',
      { ...Kit.field, x: 124, y: 238, width: 180, height: 56 },
      lab('lab_num', { ...Words.head, fontSize: 28, centerX: 0, centerY: 0 }),
    ),
    btnAdd('btn_add', { x: 320, y: 246 }),
    btnSmallGreen('btn_max', '最大', { x: 376, y: 234 }),
    btnGold('btn_ok', '使用', { width: 230, centerX: 0, bottom: 30 }),
  ),
);
