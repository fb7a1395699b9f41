/*
 * Lays out the jade picker as a titled panel holding a grid of jades, a hint for when there are
 * none, and a confirm button. The names given to the parts are what the class built on this page
 * uses to reach them. Filling the grid and switching the hint are left to that class.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * Three cells of 184 make up the list width of 552, so a change to one of these numbers needs the
 * other two checked.
 */
export const UI_hunyuxuanze = DialogPage(
  'view/gongfang/UI_hunyuxuanze',
  {},
  panel(
    UIText.TEXT_WORKSHOP_LONGHUN_INFO7,
    { height: 780 },
    list(
      'list_jade',
      { x: 27, y: 56, width: 552, height: 602, repeatX: 3 },
      cell(
        { width: 184, height: 112 },
        img('img_row', { ...Kit.row, width: 178, height: 106 }),
        itemGrid({ size: 86, x: 12, y: 10, scripts: [] }),
        img('img_check', { ...Kit.check_off, x: 104, y: 21 }),
      ),
    ),
    emptyHint('box_none', '暂无可合成的魂玉', { x: 100, y: 240 }),
    btnGold('btn_ok', '确定', { x: 180, width: 240, bottom: 32 }),
  ),
);
