/*
 * Lays out the pop-up in which a number of steps is chosen: the count on top, a slider between its
 * buttons, the costs and the confirming button. It holds looks and places only; the class built on
 * it reaches the parts by their names and gives them content and behaviour.
 */
import { img, lab, slider } from '../../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../../engine/pages/page';
import { btnAdd, btnGold, btnMinus, btnSmallWood } from '../../../../../../ui/parts/controls/buttons';
import { costSlot } from '../../../../../../ui/parts/goods/costs';
import { panelNamed } from '../../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';

/**
 * Title, count, slider maximum and the caption of btn_sure are filled in when the pop-up opens.
 * list_cost has no x here because it depends on the number of costs.
 */
export const UI_yijianpeiyang = DialogPage(
  'view/shenqi2/UI_yijianpeiyang',
  {},
  panelNamed(
    'lab_title',
    340,
    { height: 420 },
    img('', { ...Kit.sheet, x: 26, y: 56, width: 548, height: 238 }),
    lab('lab_count', { ...Words.head, fontSize: 28, centerX: 0, y: 80 }),
    btnMinus('btn_minus', { x: 52, y: 144 }),
    slider('slider_count', {
      ...Kit.bar_back,
      barSkin: Kit.bar_gold.skin,
      barGrid: Kit.bar_gold.sizeGrid,
      knobSkin: Kit.slider_knob.skin,
      x: 106,
      y: 138,
      width: 290,
      height: 52,
      min: 1,
    }),
    btnAdd('btn_add', { x: 410, y: 144 }),
    btnSmallWood('btn_max', '最大', { x: 464, y: 132 }),
    list(
      'list_cost',
      { y: 220, width: 400, height: 48, spaceX: 40, repeatX: 2 },
      cell({ width: 180, height: 48 }, costSlot({ x: -14, width: 208 })),
    ),
    btnGold('btn_sure', '', { x: 185, y: 312, width: 230 }),
  ),
);
