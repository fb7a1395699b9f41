/*
 * Lays out the view in which artifacts are cultivated. The altar with the chosen artifact fills
 * the upper part, with the list of all artifacts to the left and the tools to the right; the frame
 * below holds the tabs and one sheet. The panels of all tabs lie on that same sheet, and the view
 * class decides which of them is shown.
 */
import { box, img, lab } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnClose, btnRound } from '../../../../../ui/parts/controls/buttons';
import { redDot } from '../../../../../ui/parts/controls/marks';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { frame } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { artifactAltar } from '../altar';
import { forgingPicture, panels, SHEET } from './panels/panelParts';

/**
 * Shared by the item and its dark cover, so that the cover fits exactly. The mark of choice is 92
 * wide, which leaves a border of 8 around the 76 of the icon.
 */
const ICON = { x: 8, y: 8, width: 76, height: 76 };
const TAB = { width: 134, height: 64 };
const LEVEL = { ...Words.art, fontSize: 18, stroke: 0, x: 24 };

/**
 * box_detail comes first, so it lies behind the icon, and it starts at the icon's place with alpha
 * 0. The view slides it out to the right, for which the cell is 190 wide and not just 92.
 */
const artifact = () =>
  cell(
    { width: 190, height: 92 },
    img(
      'box_detail',
      { ...Kit.glass, x: 8, y: 8, width: 122, height: 76, alpha: 0 },
      lab('lab_strong', { ...LEVEL, y: 5 }),
      lab('lab_forging', { ...LEVEL, y: 27 }),
      lab('lab_talent', { ...LEVEL, y: 49 }),
    ),
    img('img_chosen', { skin: forgingPicture('img_xuanzhong'), width: 92, height: 92 }),
    itemGrid({ size: ICON.width, x: ICON.x, y: ICON.y, scripts: [] }),
    img('img_cover', { ...ICON, skin: forgingPicture('img_an') }),
    redDot({ x: 64, y: 0, right: null, top: null }),
  );

/**
 * The skin given here is only the start; the view swaps it for each row by whether the tab is
 * chosen.
 */
const tab = () =>
  cell(
    TAB,
    img(
      'img_tab',
      { ...Kit.tab_off, ...TAB },
      lab('lab_text', { ...Words.head, centerX: 0, centerY: 4 }),
      redDot({ right: 0, top: -4 }),
    ),
  );

/**
 * A round button with its caption below. The const type parameter keeps the name as a literal type
 * instead of widening it to string.
 */
const tool = <const N extends string>(name: N, picture: string, text: string, x: number, y: number) =>
  box(
    '',
    { x, y, width: 64, height: 88 },
    btnRound(name, forgingPicture(picture)),
    lab('', { ...Words.art, text, centerX: 0, y: 60 }),
  );

/** The bars of the game stay in sight above and below it. */
export const UI_shenqiyangcheng = DialogPage(
  'view/shenqi2/UI_shenqiyangcheng',
  {},
  artifactAltar(
    img('img_flare', { skin: forgingPicture('img_guang'), x: 320, y: 314, anchorX: 0.5, anchorY: 0.5, alpha: 0 }),
    box('btn_weapon', { x: 200, y: 190, width: 240, height: 260 }),
    img('', { ...Kit.plate, x: 200, y: 106, width: 240 }, lab('lab_name', { ...Words.title, centerX: 0, centerY: 0 })),
    img('', { ...Kit.glass, x: 6, y: 116, width: 96, height: 394 }),
    list('list_shenqi', { x: 8, y: 120, width: 190, height: 386, repeatX: 1 }, artifact()),
    tool('btn_switch', 'img_xiangqing', '详情', 562, 400),
    tool('btn_prepare', 'img_shangzhen', '上阵', 562, 208),
    tool('btn_recast', 'img_chongzhu', '重铸', 562, 304),
    btnClose({ right: 14, top: 116 }),
    frame(
      '',
      { x: 20, y: 514, height: 486 },
      list('list_tab', { x: 26, y: 22, width: SHEET.width, height: TAB.height, spaceX: 4, repeatX: 4 }, tab()),
      img('', { ...Kit.sheet, ...SHEET, x: 26, y: 84 }, ...panels()),
    ),
  ),
);
