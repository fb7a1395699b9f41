/*
 * Lays out a popup about a player: head, name, rank, VIP, power, server and union on top, the
 * lineup on a sheet below, and two buttons at the foot. The lineup is one list in two rows, while
 * the headings of the rows are separate boxes at fixed places to its left. Three cells of 100 with
 * gaps of 24 take 348 of its 350 in width, and two rows with a gap of 12 fill its 212 in height.
 * Whoever changes the cells or gaps must move the headings too.
 */
import { box, img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnGreen, btnWood } from '../../parts/controls/buttons';
import { itemGrid } from '../../parts/goods/itemCell';
import { headCell } from '../../parts/heroes/heroes';
import { popup } from '../../parts/layout/panel';
import { BROWN, Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';

/**
 * For the words before a value: lab_info11 stands 62 to the left of lab_server, and lab_info1 as
 * far from lab_union, so a longer caption would run into its value.
 */
const caption = { ...Words.body, color: BROWN };
/**
 * For the headings of the two rows. Their boxes are as high as a cell, so centerY sets each beside
 * the middle of its row.
 */
const row = { ...Words.head, fontSize: 22 };

/** The lineup lies as it fights: the front row above the back row. */
export const UI_gerenxinxi = DialogPage(
  'view/jiaosexinxi/UI_gerenxinxi',
  {},
  popup(
    '修士信息',
    { height: 604 },
    headCell({ x: 38, y: 62, size: 108 }),
    lab('lab_name', { ...Words.head, fontSize: 28, x: 166, y: 56 }),
    lab('lab_rank', { ...Words.note, right: 36, y: 62 }),
    img(
      'img_vip',
      { ...Kit.vip, x: 166, y: 102 },
      lab('', { ...Words.power, fontSize: 18, text: 'VIP', x: 12, centerY: -1 }),
      lab('fot_vip', { ...Words.power, fontSize: 20, x: 46, width: 26, align: 'center', centerY: -1 }),
    ),
    img(
      '',
      { ...Kit.power_back, x: 264, y: 100, width: 200 },
      img('', { skin: 'tongyong/zhanli.png', width: 36, height: 36, x: 4, centerY: 0 }),
      lab('fot_fight', { ...Words.power, fontSize: 24, x: 50, centerY: -1 }),
    ),
    lab('lab_info11', { ...caption, x: 166, y: 144 }),
    lab('lab_server', { ...Words.body, x: 228, y: 144 }),
    lab('lab_info1', { ...caption, x: 318, y: 144 }),
    lab('lab_union', { ...Words.body, x: 380, y: 144 }),
    img('', { ...Kit.sheet, x: 28, y: 196, width: 484, height: 284 }),
    lab('lab_info3', { ...Words.head, centerX: 0, y: 208 }),
    box('', { x: 46, y: 252, height: 100 }, lab('lab_info4', { ...row, centerY: 0 })),
    box('', { x: 46, y: 362, height: 100 }, lab('lab_info5', { ...row, centerY: 0 })),
    list(
      'list_array',
      { x: 126, y: 252, width: 350, height: 212, direction: 'horizontal', repeatY: 2, spaceX: 24, spaceY: 12 },
      cell(
        { width: 100, height: 100 },
        img('img_fomatframe', { ...Kit.cell_empty, width: 100, height: 100 }),
        itemGrid(),
      ),
    ),
    btnWood('btn_addblack', '加黑名单', { x: 42, bottom: 30, width: 210 }),
    btnGreen('btn_addfriend', '加为道友', { x: 288, bottom: 30, width: 210 }),
  ),
);
