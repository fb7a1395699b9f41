/** What the three pages of the temple are made of. */
import type { Button } from '../../../../../engine/controls/button';
import type { Node } from '../../../../../engine/nodes/node';
import { box, btn, img, lab, skeleton } from '../../../../../engine/pages/elements';
import type { Props } from '../../../../../engine/pages/page';
import { btnAdd } from '../../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

export const SCREEN = { width: 640, height: 1136 };
/** Below the scene, for a page that needs no more. */
export const SHEET = { x: 10, y: 690, width: 620, height: 326 };

const PLACE = { y: 294, width: 200, height: 260 };
/** The room above each pedestal: of the hero as it is, and as it will be. */
export const BEFORE = { ...PLACE, x: 50 };
export const AFTER = { ...PLACE, x: 390 };
const FIGURE = 0.92;
const PLUS = { skin: 'tongyong/img_jia.png', width: 56, height: 56, centerX: 0 };

/** The backdrop with its wheel, which is mirrored to turn backwards in the rooms of the rollbacks. */
export const room = (name: 'qixing' | 'zhihuan' | 'gaoji') =>
  [
    img('', { skin: `res/ui/shendian_${name}.jpg`, y: -72, width: 640, height: 1280, mouseEnabled: true }),
    box(
      '',
      { x: 320, y: 384, scaleX: name === 'zhihuan' ? 1 : -1 },
      img('img_wheel', { skin: `shendian/lun_${name}.png`, width: 236, height: 236, anchorX: 0.5, anchorY: 0.5 }),
    ),
    img('img_result', { ...AFTER, skin: 'shendian/guangzhu.png' }),
    img('img_unknown', { ...AFTER, skin: 'shendian/xuying.png' }),
    img('', { skin: 'shendian/jiantou.png', x: 274, y: 534, width: 96, height: 44 }),
  ] as const;

/** The left pedestal while nobody stands on it. */
export const vacancy = <const N extends string>(name: N) =>
  img(name, { ...BEFORE, skin: 'shendian/xuying.png' }, img('', { ...PLUS, y: 150 }));

type StandNames = readonly [stand: string, figure: string, name: string, camp: string, star: string, level: string];

/** A hero on a pedestal, his weapon turned away from what lies between the two. */
const stand = <const N extends StandNames>(names: N, place: typeof BEFORE, facing: number) =>
  box(
    names[0] as N[0],
    { ...place, visible: false, mouseEnabled: false },
    skeleton(names[1] as N[1], { x: 100, y: 254, scaleX: FIGURE * facing, scaleY: FIGURE }),
    img('', { ...Kit.glass, x: 6, y: -28, width: 188, height: 42 }),
    lab(names[2] as N[2], { ...Words.name, fontSize: 24, stroke: 5, centerX: 16, y: -23 }),
    img(names[3] as N[3], { x: 0, y: -31, width: 48, height: 48 }),
    img(
      names[4] as N[4],
      { centerX: 0, y: 266, scaleX: 1.25, scaleY: 1.25 },
      lab('', { ...Words.count, name: 'lab_starnum', centerX: 0, centerY: 1 }),
    ),
    lab(names[5] as N[5], { ...Words.power, fontSize: 24, centerX: 0, y: 322 }),
  );

/** Both pedestals, with these names for their figures; `showPedestals` fills them. */
export const pedestals = <const B extends string, const A extends string>(before: B, after: A) =>
  [
    stand(['img_role', before, 'lab_name', 'img_camp', 'img_curstar', 'lab_curlv'], BEFORE, 1),
    stand(['img_next', after, 'lab_nextname', 'img_nextcamp', 'img_nextstar', 'lab_nextlv'], AFTER, -1),
  ] as const;

/** How much the player has of what the page costs, and the way to more. */
export const purse = <const I extends string, const L extends string>(icon: I, count: L) =>
  img(
    '',
    { ...Kit.glass, x: 230, y: 194, width: 180, height: 44 },
    img(icon, { x: 2, y: -2, width: 48, height: 48 }),
    lab(count, { ...Words.art, fontSize: 22, centerX: 2, centerY: 0 }),
    btnAdd('btn_add', { x: 138, y: 2 }),
  );

/** The deed, with its price before its word. */
export const pricedButton = <const N extends string>(name: N, text: string, props: Props<Button>) =>
  btn(
    name,
    pressable({ ...Kit.btn_red, width: 236, ...props }),
    img('img_icon', { x: 36, width: 42, height: 42, centerY: -3 }),
    lab('lab_num', { ...Words.button2, x: 80, centerY: -3 }),
    lab('lab_text', { ...Words.button, strokeColor: '#7a1c10', text, x: 132, centerY: -3 }),
  );

/** A cell that may be empty, and then shows a plus if it is `asking` for something; `showSlot` fills it. */
export const slot = <const N extends string>(name: N, props: Props<Node>, asking = false) =>
  box(
    name,
    { width: 100, height: 100, ...props },
    itemGrid({ name: 'img_bg' }, ''),
    ...(asking ? [img('', { ...PLUS, name: 'img_add', centerY: 0 })] : []),
  );
