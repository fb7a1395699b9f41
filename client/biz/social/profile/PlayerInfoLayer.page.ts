/*
 * Describes the player's page from top to bottom: portrait and name, gang and region, the line-up
 * of heroes, and a row of buttons. Small builders make the parts that occur more than once, while
 * PlayerInfoLayer and RegionChooser add texts and behaviour through the element names.
 */
import { btn, img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnSmallGreen, btnSmallRed, btnSmallWood } from '../../../ui/parts/controls/buttons';
import { pressable } from '../../../ui/parts/controls/pressable';
import { itemTemplate } from '../../../ui/parts/goods/itemCell';
import { panel } from '../../../ui/parts/layout/panel';
import { BROWN, Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

const caption = { ...Words.body, color: BROWN };
/**
 * A mark that sticks out 6 beyond the upper right corner and stays hidden until the layer shows
 * it. The const type parameter keeps the name a literal, so that it is not widened to string.
 */
const dot = <const N extends string>(name: N) => img(name, { ...Kit.dot, right: -6, top: -6, visible: false });
const entry = (sign: string, x: number) =>
  pressable({ skin: `jiaosexinxi/${sign}.png`, x, y: 592, width: 80, height: 80 });
/**
 * The label is 40 wider than the button and starts 20 further left, so both share a centre: for x
 * 160 the label runs from 140 to 260 and the button from 160 to 240.
 */
const entryName = (x: number) => ({ ...Words.note, x: x - 20, y: 676, width: 120, align: 'center' }) as const;

/**
 * The arrow is turned by 90 about its middle, so that it points down, the way the list opens.
 */
const chooser = <const B extends string, const L extends string>(button: B, label: L, x: number) =>
  btn(
    button,
    pressable({ ...Kit.input, x, y: 342, width: 190, height: 56 }),
    lab(label, { ...Words.body, x: 16, centerY: 0 }),
    img('', { ...Kit.arrow_right, width: 36, height: 36, anchorX: 0.5, anchorY: 0.5, x: 164, y: 28, rotation: 90 }),
  );

/**
 * The top at 398 is the lower edge of the chooser, 342 plus 56. The rows must keep the name
 * img_bg, because RegionChooser knows a press on a row by it.
 */
const dropDown = <const N extends string, const L extends string>(name: N, choices: L, x: number) =>
  img(
    name,
    { ...Kit.row, x, y: 398, width: 190, height: 310, visible: false },
    list(
      choices,
      { x: 8, y: 10, width: 174, height: 290 },
      cell(
        { width: 174, height: 52 },
        img(
          'img_bg',
          { ...Kit.field, width: 174, height: 48 },
          lab('lab_1', { ...Words.body, centerX: 0, centerY: 0 }),
        ),
      ),
    ),
  );

/**
 * The drop-downs come last so that they are drawn over the heroes and buttons they cover when
 * open. The hero list is as wide as six cells of 84 with five gaps of 6, which is 534.
 */
export const UI_jiaosexinxi = DialogPage(
  'view/jiaosexinxi/UI_jiaosexinxi',
  {},
  panel(
    '修士信息',
    { height: 770 },
    img('', { skin: 'res/ui/jiaose_shanshui.png', x: 26, y: 48, width: 548, height: 220 }),
    img(
      'img_changehead',
      pressable({ ...Kit.row_on, x: 48, y: 88, width: 140, height: 140 }),
      img('img_head', { x: 10, y: 10, width: 120, height: 120 }),
      dot('img_headRed'),
    ),
    img('', { ...Kit.glass, x: 200, y: 78, width: 354, height: 160 }),
    lab('lab_name', { ...Words.art, fontSize: 27, x: 216, y: 98 }),
    btnSmallGreen('btn_gaiming', '改名', { x: 448, y: 86 }),
    lab('lab_2', { ...Words.art, fontSize: 22, x: 216, y: 146 }),
    lab('lab_lv', { ...Words.power, fontSize: 24, x: 284, y: 144 }),
    lab('lab_id', { ...Words.art, fontSize: 22, x: 216, y: 190 }),
    btnSmallWood('btn_copyid', '复制', { x: 448, y: 166 }),

    img('', { ...Kit.sheet, x: 26, y: 280, width: 548, height: 134 }),
    lab('lab_3', { ...caption, x: 46, y: 300 }),
    lab('lab_gangname', { ...Words.body, x: 112, y: 300 }),
    lab('lab_4', { ...caption, x: 310, y: 300 }),
    lab('lab_server', { ...Words.body, x: 442, y: 300 }),
    lab('lab_sheng', { ...caption, x: 46, y: 358 }),
    chooser('btn_sheng', 'lab_sheng2', 102),
    lab('lab_shi', { ...caption, x: 310, y: 358 }),
    chooser('btn_shi', 'lab_shi2', 366),

    img('', { ...Kit.heading_left, x: 60, y: 438, width: 176 }),
    lab('lab_1', { ...Words.head, fontSize: 24, centerX: 0, y: 432 }),
    img('', { ...Kit.heading_right, x: 364, y: 438, width: 176 }),
    list(
      'lst_hero',
      { x: 33, y: 474, width: 534, height: 96, direction: 'horizontal', spaceX: 6 },
      itemTemplate({ size: 84 }),
    ),

    btn('btn_xingxiang', entry('xingxiang', 160), dot('img_avatarRed')),
    lab('lab_5', entryName(160)),
    btn('btn_chenghao', entry('chenghao', 260), dot('img_titleRed')),
    lab('lab_6', entryName(260)),
    btn('btn_sound', entry('shengyin', 360)),
    lab('lab_sound', entryName(360)),
    btnSmallWood('btn_switch', '', { x: 28, y: 602, width: 124 }),
    btnSmallRed('btn_quit', '', { x: 448, y: 602, width: 124 }),
    lab('lab_qq', { ...Words.note, centerX: 0, y: 714 }),

    dropDown('img_sheng', 'lst_sheng', 102),
    dropDown('img_shi', 'lst_shi', 366),
  ),
);
