/*
 * Lays out the dialog that tells where to get a thing: its picture, name, number and a short text,
 * and below them a list with a row for each way. A row has the name of the way, the level that it
 * still needs and a button to go there.
 */
import { img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnSmallGreen } from '../../parts/controls/buttons';
import { itemGrid } from '../../parts/goods/itemCell';
import { popupNamed } from '../../parts/layout/panel';
import { BROWN, Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';

/**
 * The height of 500 is for the start, as `TipGoLayer` fits the board to its list: two rows of 84
 * give 196 + 168 + 30 = 394. Row pictures are 76 high in cells of 84, which keeps rows 8 apart.
 */
export const UI_huoqutujing = DialogPage(
  'view/UI_huoqutujing',
  {},
  popupNamed(
    'img_board',
    '获取途径',
    { height: 500 },
    itemGrid({ size: 112, x: 34, y: 62, scripts: [], name: 'img_bg' }, 'img_frame'),
    lab('lab_name', { ...Words.head, fontSize: 28, x: 166, y: 60 }),
    lab('lab_num', { ...Words.body, color: BROWN, right: 36, y: 64 }),
    lab('lab_info', { ...Words.note, x: 166, y: 102, width: 340, wordWrap: true }),
    list(
      'list_go',
      { x: 34, y: 196, width: 472 },
      cell(
        { width: 472, height: 84 },
        img(
          '',
          { ...Kit.row, width: 472, height: 76 },
          lab('lab_name', { ...Words.head, fontSize: 24, x: 24, centerY: 0 }),
          lab('lab_limit', { ...Words.note, right: 146, centerY: 0 }),
          btnSmallGreen('btn_go', '前往', { x: 346, y: 6, width: 112 }),
        ),
      ),
    ),
  ),
);
