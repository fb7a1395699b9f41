/*
 * Lays out the one-yuan gift dialog: a tip and one goods cell on top, the buy button under them,
 * and a list of milestone rows below. The names given to the nodes here are the fields that the
 * layer class reads, so a node renamed here must be renamed there too.
 */
import { UIText } from '../../../core/text/UIText';
import { img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnClose, btnGold, btnSmallGold, btnSmallWood } from '../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

/**
 * The wooden and the golden button share this spot in a row, so the renderer must show at most one
 * of them.
 */
const ACTION = { x: 370, y: 16, width: 124 };

/**
 * The buy button starts hidden, until an answer says that the gift is not bought yet.
 */
export const UI_1yuanlibao = DialogPage(
  'view/UI_1yuanlibao',
  {},
  img(
    '',
    { skin: 'res/ui/yiyuanlibao_bg.png', width: 600, height: 900 },
    lab('lab_tip1', { ...Words.power, fontSize: 24, text: UIText.TEXT_ACT_ONEYUAN_INFO1, centerX: 0, y: 186 }),
    itemGrid({ size: 104, x: 248, y: 238 }),
    btnGold('btn_buy', '1元购买', { x: 200, y: 384, width: 200, visible: false }),
    list(
      'lst_item',
      { x: 44, y: 478, width: 512, height: 384, repeatX: 1 },
      cell(
        { width: 512, height: 102 },
        img('', { ...Kit.row, width: 512, height: 96 }),
        itemGrid({ size: 74, x: 16, y: 11 }),
        lab('lab_con', { ...Words.head, fontSize: 24, x: 106, y: 34 }),
        btnSmallWood('btn_notavailable', '', ACTION),
        btnSmallGold('btn_available', '领取', ACTION),
        img('img_received', { ...Kit.stamp_got, x: 378, y: 16 }),
      ),
    ),
    btnClose({ right: 0, top: 20 }),
  ),
);
