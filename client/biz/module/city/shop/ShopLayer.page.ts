/*
 * Lays out the shop dialog: two page tabs on top, a row of group tabs, the shelves, and a foot
 * with purse, notes and refresh button. There are two cabinets in the same place, one plain and
 * one with a further row of tabs, and the view shows the one that suits the chosen group. Texts,
 * skins and visibility that depend on the shop are set by the view.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, btn, img, lab } from '../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../engine/pages/page';
import { arrowLeft, arrowRight, btnAdd, btnHelp } from '../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { panel } from '../../../../ui/parts/layout/panel';
import { GOOD, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { cabinet, goodsList, purse } from '../../../common/shop/shelves';

/**
 * Shared by both cabinets, so that changing between them moves nothing. They end at 748, just
 * above the foot at 752.
 */
const SHELVES = { y: 176, height: 572 };
/**
 * Everything in the foot is placed from this line, so the row moves as one.
 */
const FOOT = 752;
const NOTE = { ...Words.note, fontSize: 18 };
const ON_BUTTON = { ...Words.button2, fontSize: 22, strokeColor: '#1f5a1a', centerY: -3 };

/**
 * Starts with the face of a tab that is not chosen; the view changes the skin. At a width of 272
 * the first ends at 298 and the second begins at 302.
 */
const pageTab = <const B extends string, const L extends string>(button: B, label: L, text: string, x: number) =>
  btn(button, { ...Kit.tab_off, x, y: 46, width: 272 }, lab(label, { ...Words.head, text, centerX: 0, centerY: 3 }));

/** The view gives it its face, by whether it is the chosen one. */
const tab = (width: number, height: number, fontSize: number) =>
  cell(
    { width, height },
    img(
      'btn_tab',
      { sizeGrid: '0,24,0,24', x: 2, width: width - 4, height },
      lab('lab_tab', { ...Words.button2, fontSize, stroke: 4, centerX: 0, centerY: -2 }),
    ),
  );

/**
 * Five group tabs of 108 fill the list of 540, a number the view relies on for its arrows. The
 * arrows only hint at more tabs and take no taps. In the second cabinet the goods begin at 94
 * instead of 40, below the tabs that end at 92.
 */
export const UI_shangpu = DialogPage(
  'view/zhucheng/shangpu/UI_shangpu',
  {},
  panel(
    '坊市',
    { height: 842 },
    btnHelp('btn_info', { x: -14, y: -16 }),
    pageTab('btn_base', 'lab_info1', UIText.TEXT_SHOP_INFO1, 26),
    pageTab('btn_battle', 'lab_info2', UIText.TEXT_SHOP_INFO2, 302),
    img('', { ...Kit.sheet, x: 24, y: 108, width: 552, height: 84 }),
    list('list_type', { x: 30, y: 116, width: 540, height: 52, direction: 'horizontal' }, tab(108, 52, 20)),
    arrowLeft('btn_left', { x: -12, y: 110, mouseEnabled: false, visible: false }),
    arrowRight('btn_right', { x: 548, y: 110, mouseEnabled: false, visible: false }),
    cabinet('img_list', SHELVES, goodsList('list_shop', { top: 40 })),
    cabinet(
      'img_listex',
      SHELVES,
      goodsList('list_shopex', { top: 94 }),
      list('list_typeex', { x: 12, y: 48, width: 528, height: 44, direction: 'horizontal' }, tab(132, 44, 20)),
    ),
    purse({ x: 30, y: FOOT + 8 }),
    btnAdd('btn_add', { x: 180, y: FOOT + 12, visible: false }),
    box(
      'box_notes',
      { x: 214, y: FOOT + 21, width: 180, height: 22 },
      lab('lab_info3', { ...NOTE, text: UIText.TEXT_SHOP_INFO3 }),
      lab('lab_time', { ...NOTE, color: GOOD, x: 80 }),
      lab('lab_info4', { ...NOTE, text: UIText.TEXT_SHOP_INFO7 }),
      lab('lab_flushtime', { ...NOTE, color: GOOD, x: 80 }),
    ),
    lab('lab_info5', { ...Words.note, text: UIText.TEXT_GANG_BATTLE_SHOP_INFO6, right: 36, y: FOOT + 20 }),
    btn(
      'btn_flush',
      pressable({ ...Kit.btn_small_green, x: 380, y: FOOT, width: 194 }),
      lab('lab_text', { ...ON_BUTTON, text: UIText.TEXT_SHOP_INFO4, x: 16 }),
      lab('lab_free', { ...ON_BUTTON, fontSize: 19, x: 72, visible: false }),
      img('img_icon', { x: 70, y: 11, width: 36, height: 36 }),
      lab('lab_num', { ...ON_BUTTON, x: 110 }),
    ),
  ),
);
