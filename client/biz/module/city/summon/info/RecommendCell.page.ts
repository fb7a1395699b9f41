/*
 * Lays out one recommended line-up: a title row with its button, a row of six heroes, and below
 * them an explanation that starts hidden.
 */
import { img, lab } from '../../../../../engine/pages/elements';
import { cell, list, Page } from '../../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/**
 * The frame is tied to top and bottom, so it grows with the height the cell is given. The
 * explanation starts at y 182, the height of a closed cell, and ends at 384, inside the opened
 * height of 405. Six hero cells of 86 fill the list's 516 exactly.
 */
export const UI_tuijianzhenrong_cell = Page(
  'view/zhucheng/zhaomu/UI_tuijianzhenrong_cell',
  { width: 548 },
  img('', { ...Kit.row, width: 548, top: 0, bottom: 6 }),
  lab('lab_title', { ...Words.head, x: 22, y: 18 }),
  lab('lab_label2', { ...Words.note, x: 146, y: 24 }),
  btnSmallGreen('btn_magnifier', '', { x: 432, y: 2, width: 104 }),
  list(
    'list_hero',
    { x: 16, y: 62, width: 516, height: 112, repeatX: 6, repeatY: 1 },
    cell(
      { width: 86, height: 112 },
      itemGrid({ size: 72, x: 7, y: 4, scripts: [] }),
      lab('lab_name', { ...Words.body, fontSize: 18, centerX: 0, y: 84 }),
    ),
  ),
  img(
    'img_magnifier',
    { ...Kit.field, x: 18, y: 182, width: 512, height: 202, visible: false },
    img('img_leader', { x: 10, y: 6, width: 136, height: 190 }),
    lab('lab_explain2', { ...Words.body, x: 160, y: 10, width: 336, height: 182, valign: 'middle', wordWrap: true }),
  ),
);
