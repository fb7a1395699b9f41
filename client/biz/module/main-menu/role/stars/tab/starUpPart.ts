/*
 * Lays out the star tab: the two stars on top, then the gains, the materials, and the price with
 * its button. It holds no logic; StarUpPanel and showGains find the nodes by name and fill them.
 * The whole part starts hidden. Some nodes are alternatives that share a place: box_allskills,
 * lab_noskill and box_skillup within the gains, and img_valuebg with box_altar beside the
 * materials. The code has to show one of each group at a time, or they would be drawn over each
 * other.
 */
import { UIText } from '../../../../../../core/text/UIText';
import { box, btn, img, lab } from '../../../../../../engine/pages/elements';
import { redDot } from '../../../../../../ui/parts/controls/marks';
import { pressable } from '../../../../../../ui/parts/controls/pressable';
import { GOOD, Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';
import { ROLE_SHEET } from '../../hero/roleSheet';
import { materialList } from '../materials/materialList';

/**
 * Has no name, as nothing changes it at run time; the caller gives just its place.
 */
const arrow = (x: number, y: number) => img('', { skin: 'tongyong/img_jiantou.png', x, y, width: 30, height: 22 });
/**
 * Both stars hold such a label. The name is therefore set as a plain property, with the first
 * argument left empty, instead of giving the page two elements of one name.
 */
const starNumber = () => lab('', { ...Words.count, name: 'lab_starnum', centerX: 0, centerY: 0 });
const before = { ...Words.body, fontSize: 20 };
/**
 * Spread from `before`, so that old and new values keep the same font and size and differ only in
 * colour.
 */
const after = { ...before, color: GOOD };

/**
 * The const type parameter keeps `now` and `next` as literal types, so that the names built from
 * them, such as img_skillnow and lab_skillnext, stay known to the compiler where showGains uses
 * them.
 */
const skill = <const S extends string>(side: S, x: number) =>
  img(
    `img_skill${side}`,
    { x, y: 5, width: 58, height: 58 },
    lab(`lab_skill${side}`, { ...Words.count, fontSize: 18, right: -2, bottom: -2 }),
  );

/** What the next star brings, and what it takes. */
export const starUpPart = () =>
  box(
    'img_starup',
    { ...ROLE_SHEET, visible: false },
    box('', { x: 0, width: 256, height: 40 }, img('img_starnow', { right: 0, centerY: 0 }, starNumber())),
    arrow(269, 9),
    box('', { x: 312, width: 256, height: 40 }, img('img_starnext', { left: 0, centerY: 0 }, starNumber())),
    img(
      'box_gains',
      { ...Kit.field, x: 4, y: 44, width: 560, height: 68 },
      lab('', { ...Words.note, text: UIText.TEXT_ROLE_STARUP_INFO1, x: 16, y: 10 }),
      lab('lab_capnow', { ...before, x: 120, y: 10 }),
      arrow(164, 9),
      lab('lab_capnext', { ...after, x: 204, y: 10 }),
      lab('', { ...Words.note, text: UIText.TEXT_ROLE_STARUP_INFO2, x: 16, y: 38 }),
      lab('lab_growth', { ...after, x: 170, y: 38 }),
      box(
        'box_allskills',
        { x: 320, width: 240, height: 68 },
        lab('', { ...Words.note, text: UIText.TEXT_ROLE_STARUP_INFO3, y: 24 }),
        lab('lab_allnow', { ...before, x: 100, y: 24 }),
        arrow(142, 23),
        lab('lab_allnext', { ...after, x: 182, y: 24 }),
      ),
      lab('lab_noskill', { ...Words.note, text: UIText.TEXT_ROLE_STARUO_SHOW_INFO3, x: 402, y: 24 }),
      box('box_skillup', { x: 364, width: 180, height: 68 }, skill('now', 0), arrow(73, 23), skill('next', 118)),
    ),
    materialList('list_starcost', { x: 2, y: 116 }),
    img(
      'img_valuebg',
      { ...Kit.field, x: 400, y: 132, width: 164, height: 44 },
      img('img_valueicon', { x: 8, y: 4, width: 36, height: 36 }),
      lab('lab_total', { ...Words.body, x: 52, centerY: 0 }),
    ),
    box(
      'box_altar',
      { x: 400, y: 124, width: 164, height: 56 },
      lab('', { ...Words.body, color: GOOD, text: UIText.TEXT_ROLE_STARUP_INFO7, centerX: 0, y: 14 }),
      img('', { ...Kit.divider, x: 2, y: 42 }),
    ),
    btn(
      'btn_starup',
      pressable({ ...Kit.btn_big, x: 400, y: 184, width: 164 }),
      lab('lab_starup', { ...Words.button, strokeColor: '#8a4a0c', text: UIText.TEXT_ROLE_STARUP_INFO5, centerX: 0 }),
      box(
        'box_starprice',
        { centerX: 0, y: 44, width: 80, height: 28 },
        img('img_starprice', { width: 28, height: 28 }),
        lab('lab_starprice', { ...Words.count, x: 32, centerY: 0 }),
      ),
      redDot(),
    ),
    lab('', { ...Words.note, fontSize: 18, text: UIText.TEXT_ROLE_STARUP_INFO4, centerX: 0, y: 282 }),
  );
