/*
 * Lays out the catalogue of looks as a row of four tabs over three sheets that share one place.
 * Heads and frames use the first sheet with its preview, figures the second with an animation, and
 * titles the third with rows alone. Sheets and main buttons start hidden, and ChangeLayer shows
 * those that fit the tab.
 */
import { img, lab, skeleton } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { btnGold } from '../../../../ui/parts/controls/buttons';
import { panel } from '../../../../ui/parts/layout/panel';
import { tabRow } from '../../../../ui/parts/layout/tabs';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

const SHEET = { ...Kit.sheet, x: 26, y: 110, width: 548, height: 634, visible: false };
/**
 * Both main buttons stand here, so they must not be shown together.
 */
const FOOT = { x: 190, y: 756, width: 220 };
/**
 * Anchors the selection mark in its middle, so that it grows evenly on all sides when it pulses; x
 * and y then give its centre.
 */
const middle = { anchorX: 0.5, anchorY: 0.5 };

/**
 * Serves heads, frames and figures. Four cells of 130 fill the 520 of a row. The 94 wide picture
 * leaves 3 on either side within the 100 wide frame: it runs from 18 to 112, the frame from 15 to
 * 115.
 */
const lookCell = () =>
  cell(
    { width: 130, height: 152 },
    img(
      'img_bg',
      { width: 130, height: 152 },
      img('img_select', { ...Kit.pictab_on, ...middle, x: 65, y: 68, width: 116, height: 116 }),
      img('img_head', { x: 18, y: 21, width: 94, height: 94 }),
      // Crowns and flames rise above their frame.
      img('img_kuang', { skin: 'txkuang/txkuang.png', x: 15, y: 18, width: 100, height: 100 }),
      img('img_selected', { ...Kit.tick, x: 78, y: 78 }),
      img('img_new', { ...Kit.tag_new, x: 8, y: 10 }),
      lab('lab_name', { ...Words.note, centerX: 0, y: 126 }),
    ),
  );

/**
 * The last two labels hold up to two attributes of the title. The mark's centre at 258 and 56 is
 * half of 516 by 112, so at rest it covers the row exactly.
 */
const titleRow = () =>
  cell(
    { width: 528, height: 120 },
    img(
      'img_bg',
      { ...Kit.row, x: 6, y: 4, width: 516, height: 112 },
      img('img_select', { ...Kit.row_on, ...middle, x: 258, y: 56, width: 516, height: 112 }),
      img('img_icon', { x: 22, y: 16, width: 190, height: 48 }),
      lab('lab_jihuo', { ...Words.body, x: 22, y: 72, width: 190, align: 'center' }),
      lab('lab_con', { ...Words.body, x: 232, y: 24 }),
      lab('lab_0', { ...Words.note, x: 232, y: 66 }),
      lab('lab_1', { ...Words.note, x: 362, y: 66 }),
    ),
  );

export const UI_genghuan = DialogPage(
  'view/jiaosexinxi/UI_genghuan',
  {},
  panel(
    '更换形象',
    { height: 856 },
    tabRow('tab_sel', ['', '', '', ''], { x: 26, y: 48 }),
    img(
      'img_1',
      SHEET,
      img('', { skin: 'res/ui/jiaose_shanshui.png', width: 548, height: 220 }),
      img('img_1_head', { x: 34, y: 48, width: 124, height: 124 }),
      img('img_1_kuang', { x: 30, y: 44, width: 132, height: 132 }),
      img('', { ...Kit.glass, x: 182, y: 30, width: 346, height: 160 }),
      lab('lab_name', { ...Words.art, fontSize: 28, x: 200, y: 44 }),
      lab('lab_3', { ...Words.power, fontSize: 20, x: 200, y: 90 }),
      lab('lab_fangshi', { ...Words.art, x: 300, y: 90, width: 222, wordWrap: true }),
      lab('lab_2', { ...Words.power, fontSize: 20, x: 200, y: 148 }),
      lab('lab_time', { ...Words.art, x: 300, y: 148 }),
      list('lst_head', { x: 14, y: 226, width: 520, height: 400, repeatX: 4, spaceY: 6 }, lookCell()),
    ),
    img(
      'img_2',
      SHEET,
      img('', { skin: 'res/ui/jiaose_xiantai.png', width: 548, height: 400 }),
      skeleton('ani_hero', { x: 274, y: 322, scaleX: 0.95, scaleY: 0.95 }),
      img('', { ...Kit.glass, x: 14, y: 346, width: 520, height: 42 }),
      lab('lab_con1', { ...Words.art, x: 34, y: 356 }),
      lab('lab_com1', { ...Words.art, x: 220, y: 356 }),
      lab('lab_con2', { ...Words.art, right: 34, y: 356 }),
      lab('lab_com2', { ...Words.art, x: 330, y: 356 }),
      list('lst_xingxiang', { x: 14, y: 406, width: 520, height: 220, repeatX: 4 }, lookCell()),
    ),
    img('img_3', SHEET, list('lst_chenghao', { x: 10, y: 10, width: 528, height: 614 }, titleRow())),
    btnGold('btn_chenghao', '', { ...FOOT, visible: false }),
    btnGold('btn_change', '', { ...FOOT, visible: false }),
  ),
);
