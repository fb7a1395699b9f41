/*
 * Lays out the pop-up for choosing a favourite hero: a grid of hero cells above one button.
 * `FavouriteChoice` fills and marks the cells by the node names given here.
 */
import { UIText } from '../../../../core/text/UIText';
import { img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { btnGold } from '../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../ui/parts/goods/itemCell';
import { popup } from '../../../../ui/parts/layout/panel';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

const hero = () =>
  cell(
    { width: 124, height: 156 },
    img('img_select', { ...Kit.row_on, width: 124, height: 152 }),
    itemGrid({ x: 12, y: 10 }),
    lab('lab_hero', { ...Words.body, centerX: 0, y: 120 }),
    img('img_tick', { ...Kit.tick, x: 80, y: -2 }),
  );

/**
 * Four cells fill the width exactly: 4 × 124 + 3 × 4 = 508. `FavouriteChoice` narrows it to 380
 * for rows of three, 3 × 124 + 2 × 4.
 */
export const UI_shenmokachi_renwuxiangqing1 = DialogPage(
  'view/huodong/shenmokachi/UI_shenmokachi_renwuxiangqing1',
  {},
  popup(
    '选择心仪英雄',
    { width: 580, height: 506 },
    list('list_array', { x: 36, y: 66, width: 508, height: 320, repeatX: 4, spaceX: 4, spaceY: 6 }, hero()),
    btnGold('btn_ok', UIText.TEXT_BUTTON_OK, { centerX: 0, y: 400 }),
  ),
);
