/*
 * Builds the page on which a favourite hero stands above two summon buttons, with only the
 * backdrop left to the caller. It starts in the state without a favourite: the figure, its name
 * box and the icon in the slot are hidden, and `img_none` holds their place until `showFavourite`
 * swaps them. `showStage.ts` takes its node types from this function's result, so the names here
 * and the code there must change together.
 */
import { UIText } from '../../../../core/text/UIText';
import type { Button } from '../../../../engine/controls/button';
import { box, btn, html, img, lab, skeleton } from '../../../../engine/pages/elements';
import type { Props } from '../../../../engine/pages/page';
import { btnAdd, btnHelp } from '../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { ON_DARK, Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';
import { UISkin } from '../../../../ui/tables/UISkin';
import { banner } from '../../parts/scene';

/** Where the favourite stands; the stages are painted around it. */
const FEET = { x: 320, y: 636 };
/**
 * Shared by the slot, its frame and its circle, so that they cover each other. The icon of 92 sits
 * 4 inside on every side.
 */
const SLOT = { width: 100, height: 100 };
/**
 * Has no `y`, since each caption goes just below its own picture: at 104 under the slot of 100, at
 * 98 under the chest of 96.
 */
const CAPTION = { ...Words.art, centerX: 0 };
/**
 * One line for the four labels at the bottom, two captions each followed by its time; only `x` and
 * the colour vary.
 */
const FOOT = { ...Words.art, fontSize: 18, stroke: 4, y: 852 };

/**
 * The parts have the same names in both buttons, so `showSummon` looks for them inside the button
 * it is given. `props` comes last and places the button: at x 26 and 330 with a width of 284, a
 * gap of 20 stays between the two.
 */
const summonButton = <const N extends string>(name: N, tone: 'gold' | 'red', props: Props<Button>) =>
  btn(
    name,
    pressable({ ...Kit[`btn_${tone}`], y: 772, width: 284, ...props }),
    lab('', { ...Words.button, fontSize: 28, name: 'lab_text', x: 24, width: 134, align: 'center', centerY: -3 }),
    img('', { name: 'img_icon', x: 158, y: 11, width: 44, height: 44 }),
    lab('', { ...Words.button2, name: 'lab_num', x: 202, centerY: -3 }),
  );

/** The whole page of a pool with a favourite hero, on the backdrop of that name. `showStage.ts` fills it. */
export const heroStage = (backdrop: string) =>
  banner(
    backdrop,
    img('img_halo', { skin: 'xinyi/halo.png', x: FEET.x, y: 440, width: 520, height: 520, anchorX: 0.5, anchorY: 0.5 }),
    img('img_none', { skin: 'xinyi/nobody.png', centerX: 0, y: FEET.y - 400, width: 340, height: 420 }),
    skeleton('ani_role', { ...FEET, scaleX: 1.6, scaleY: 1.6, visible: false, mouseEnabled: false }),
    box(
      'box_hero',
      { x: 170, y: 648, width: 300, height: 76, visible: false },
      img('', { ...Kit.ribbon, width: 300, height: 60 }),
      img('img_rolecamp', { x: 40, y: 3, width: 44, height: 44 }),
      lab('lab_name', { ...Words.name, centerX: 10, y: 10 }),
      img('img_rolestar', { centerX: 0, y: 50 }),
    ),
    html('html_tip', { ...Words.art, x: 24, y: 206, width: 420 }),
    img(
      '',
      { ...Kit.glass, x: 150, y: 728, width: 340, height: 38 },
      html('html_tip2', { ...Words.art, shades: ON_DARK, y: 8, width: 340, align: 'center' }),
    ),
    img(
      '',
      { ...Kit.glass, x: 404, y: 120, width: 150, height: 44 },
      img('img_value', { x: 2, width: 44, height: 44 }),
      lab('lab_value', { ...Words.art, fontSize: 24, text: '0', x: 44, width: 64, align: 'center', centerY: 0 }),
      btnAdd('btn_add', { right: 2, y: 2 }),
    ),
    btnHelp('btn_info', { right: 12, y: 186 }),
    box(
      'img_select1',
      { x: 22, y: 600, ...SLOT },
      img('', { skin: UISkin.COLOR_FRAME[4], ...SLOT }),
      img('', { skin: UISkin.ICON_NONE, centerX: 0, centerY: 0, width: 56, height: 56 }),
      img('img_favourite', { name: 'img_icon', x: 4, y: 4, width: 92, height: 92, visible: false }),
      img('', { skin: UISkin.COLOR_CIRCLE[4], ...SLOT }),
      img('ui_select', { ...Kit.cell_light, x: 50, y: 50, anchorX: 0.5, anchorY: 0.5, visible: false }),
      lab('', { ...CAPTION, text: '心仪英雄', y: 104 }),
    ),
    btn(
      'btn_lookreward',
      pressable({ ...Kit.chest_open, x: 522, y: 606, width: 96, height: 96 }),
      lab('', { ...CAPTION, text: UIText.TEXT_ZHUGONGFU_YULAN_INFO1, y: 98 }),
    ),
    summonButton('btn_summon1', 'gold', { x: 26 }),
    summonButton('btn_summon10', 'red', { x: 330 }),
    lab('lab_info1', { ...FOOT, text: UIText.TEXT_ACT_SMKC_JIANGLIN_INFO1, x: 36 }),
    lab('lab_time', { ...FOOT, color: '#b6ff8a', x: 122 }),
    lab('lab_info2', { ...FOOT, text: UIText.TEXT_ACT_SMKC_JIANGLIN_INFO2, x: 310 }),
    lab('lab_time2', { ...FOOT, color: '#ffe9a0', x: 396 }),
  );
