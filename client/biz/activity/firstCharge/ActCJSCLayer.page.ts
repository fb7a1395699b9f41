/*
 * Lays out the dialog of an offer: tabs on top, two heroes on the stage, a row of day cards and
 * the button below. The small builders make the parts that repeat, and the dialog puts them in
 * place. Everything but the close button lies in box_offer, so the offer can be hidden as a whole
 * while the dialog can still be closed.
 */
import { box, btn, img, lab, skeleton } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnClose } from '../../../ui/parts/controls/buttons';
import { redDot } from '../../../ui/parts/controls/marks';
import { pressable } from '../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../ui/parts/goods/itemCell';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

const SIZE = { width: 600, height: 900 };
/**
 * Both hero boxes use this same frame, so the second covers the first. mouseThrough lets taps pass
 * its empty parts and reach the lens of the first hero.
 */
const STAGE = { y: 190, width: 600, height: 340, mouseThrough: true };
const FIGURE = 1.12;
/**
 * Three cards with gaps of 8 fill the list exactly: 3 * 180 + 2 * 8 = 556.
 */
const DAY = { width: 180, height: 150 };

const tabWords = () => lab('', { ...Words.button2, name: 'lab_text', centerX: 0, centerY: 0 });
/**
 * Two buttons lie on one spot, one for each look, and both have a lab_text to fill. Four tabs of
 * 132 with gaps of 4 fill the 540 of the list.
 */
const tierTab = () =>
  cell(
    { width: 132, height: 64 },
    btn('btn_tab1', Kit.tab_off, tabWords()),
    btn('btn_tab2', Kit.tab_on, tabWords()),
    img('img_red', { ...Kit.dot, right: -2, top: -2 }),
  );

/**
 * The veil covers y 48 to 150, the items but not the day above them. Veil and stamp ignore the
 * mouse, so the items under them can still be tapped.
 */
const dayCard = () =>
  cell(
    DAY,
    img('', { skin: 'shouchong/day.png', ...DAY }),
    lab('lab_day', { ...Words.art, fontSize: 22, centerX: 0, y: 12 }),
    itemGrid({ size: 76, x: 11, y: 58 }, 'img_reward1'),
    itemGrid({ size: 76, x: 93, y: 58 }, 'img_reward2'),
    img('img_black', { ...Kit.glass, y: 48, width: DAY.width, height: 102, mouseEnabled: false }),
    img('img_complete', { ...Kit.stamp_got, centerX: 0, y: 66, mouseEnabled: false }),
  );

/** A hero's name at its feet, and the lens that opens its page in the book. */
const nameSign = <const S extends string, const N extends string, const L extends string>(
  [sign, name, look]: readonly [S, N, L],
  x: number,
) =>
  img(
    sign,
    { ...Kit.glass, x, y: 296, width: 170, height: 40, anchorX: 0.5 },
    lab(name, { ...Words.name, fontSize: 24, centerX: -10, centerY: 0 }),
    img(look, pressable({ skin: 'shouchong/look.png', x: 132, y: -10, width: 56, height: 56 })),
  );

/**
 * Name signs are anchored at their middle, so 150 and 450 are the centres of the two halves of the
 * 600 wide stage.
 */
export const UI_chaozhishouchong = DialogPage(
  'view/UI_chaozhishouchong',
  {},
  img(
    '',
    { skin: 'res/ui/shouchong_super.png', ...SIZE },
    box(
      'box_offer',
      SIZE,
      list('list_btn', { x: 30, y: 116, width: 540, height: 64, direction: 'horizontal', spaceX: 4 }, tierTab()),
      img('img_icon', { x: 30, y: 350, width: 540, height: 140 }),
      box(
        'box_reward1',
        STAGE,
        skeleton('ani_effect1', { scaleX: -FIGURE, scaleY: FIGURE }),
        nameSign(['img_name1', 'lab_name1', 'img_look'], 150),
      ),
      box(
        'box_reward2',
        STAGE,
        skeleton('ani_effect2', { x: 450, scaleX: FIGURE, scaleY: FIGURE }),
        nameSign(['img_name2', 'lab_name2', 'img_look2'], 450),
      ),
      img('img_title1', { x: 20, y: 536, width: 560, height: 72 }),
      list('list_reward', { x: 22, y: 614, width: 556, height: 150, direction: 'horizontal', spaceX: 8 }, dayCard()),
      btn('btn_go', pressable({ x: 200, y: 776, width: 200, height: 72 }), redDot()),
      img('img_tip1', { skin: 'shouchong/sale.png', x: 402, y: 776, width: 176, height: 68 }),
      lab('lab_gold', { ...Words.art, color: Words.power.color, centerX: 0, y: 856 }),
    ),
    btnClose(),
  ),
);
