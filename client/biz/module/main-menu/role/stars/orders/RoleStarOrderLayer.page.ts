/*
 * Lays out one tall frame with two faces: box_order, which holds the details of an order, and
 * box_empty, a hint that the order is not open yet. What depends on the order is left blank here:
 * the title, the info texts, the list rows, the cost and the caption of the button.
 * RoleStarOrderLayer extends the page, reaches the elements by the names given here, fills them
 * and shows one of the two faces, so a renamed element has to be renamed there too.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { box, html, img, lab } from '../../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../../engine/pages/page';
import { btnClose, btnGold } from '../../../../../../ui/parts/controls/buttons';
import { costSlot } from '../../../../../../ui/parts/goods/costs';
import { emptyHint } from '../../../../../../ui/parts/layout/hints';
import { frame, heading, titlePlate } from '../../../../../../ui/parts/layout/panel';
import { BAD, GOOD, Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { materialList } from '../materials/materialList';

/**
 * In a gain row the columns are set from both sides: lab_before ends at 324 - 108 = 216, the arrow
 * runs from 228 to 258, and lab_after ends at 312. The list is 144 high, which is three rows of
 * 48. The x of list_cost is a starting point, since the layer centres that list again by the
 * number of slots.
 */
export const UI_xingjiejihuo = DialogPage(
  'view/wujiang/UI_xingjiejihuo',
  {},
  frame(
    '',
    { height: 740 },
    box(
      'box_order',
      { width: 600, height: 740, mouseThrough: true },
      html('lab_info', { x: 50, y: 60, width: 500, align: 'center' }),
      img(
        '',
        { skin: 'view_assets/hero/img/img_xingjie.png', x: 36, y: 98, width: 168, height: 168 },
        img('', { skin: 'view_assets/hero/img/img_liangxing.png', x: 32, y: 18, width: 104, height: 104 }),
        lab('lab_order', { ...Words.art, fontSize: 24, strokeColor: '#0c1030', centerX: 0, y: 124 }),
      ),
      img('', { ...Kit.field, x: 212, y: 98, width: 352, height: 168 }),
      list(
        'list_gains',
        { x: 228, y: 110, width: 324, height: 144, repeatX: 1 },
        cell(
          { width: 324, height: 48 },
          lab('lab_name', { ...Words.body, centerY: 0 }),
          lab('lab_before', { ...Words.body, right: 108, centerY: 0 }),
          img('img_arrow', { skin: 'tongyong/img_jiantou.png', x: 228, width: 30, height: 22, centerY: 0 }),
          lab('lab_after', { ...Words.body, color: GOOD, right: 12, centerY: 0 }),
        ),
      ),
      lab('lab_warning', { ...Words.note, color: BAD, centerX: 0, y: 280 }),
      heading(UIText.TEXT_ROLE_STAR_ORDER_INFO_4, { centerX: 0, y: 322 }),
      materialList('list_cost', { x: 104, y: 360 }),
      lab('', { ...Words.note, fontSize: 18, text: UIText.TEXT_ROLE_STAR_ORDER_INFO_5, centerX: 0, y: 528 }),
      box(
        'box_cost',
        { x: 160, y: 568, width: 280, height: 48 },
        lab('', { ...Words.body, text: '消耗:', centerY: 0 }),
        costSlot({ x: 62, width: 218 }),
      ),
      btnGold('btn_active', '', { width: 220, centerX: 0, bottom: 34 }),
    ),
    emptyHint('box_empty', '该星阶尚未开放', { centerX: 0, centerY: 0 }),
    titlePlate('', 400, 'lab_title'),
    btnClose(),
  ),
);
