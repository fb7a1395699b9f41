/*
 * Lays out the full-screen show of a drawn hero and the timeline of its entrance. The nodes stand
 * at their final places, and the timeline brings them there: white fades, the figure lands, and
 * then name, stars, skills and marks follow. The helpers stamped and slid write the keys for the
 * two kinds of movement, so a node's entry needs just a start time and its distances.
 */
import { box, img, lab, skeleton } from '../../../../../engine/pages/elements';
import { type KeyEl, list, Page, timeLine } from '../../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../../ui/parts/controls/buttons';
import { Words } from '../../../../../ui/parts/Words';
import { skillCell } from '../../../../../ui/popups/hero/skillCell';
import { Kit } from '../../../../../ui/tables/Kit';
import { SCENE, STAR_HEIGHT, summonPicture, summonSkeleton } from '../summonArt';

/**
 * The aura and the arrival effect share this centre, and the figure stands on its x.
 */
const WHEEL = { x: 320, y: 530 };
/**
 * The figure's y both in the layout and at the end of its fall, so the two must stay one value.
 */
const FEET = 766;
const FIGURE = 1.85;
/**
 * Scaling and turning go round the middle of the node; without it a stamped picture would drift
 * from its place as it shrinks.
 */
const CENTRED = { anchorX: 0.5, anchorY: 0.5 };
const STARS = [0, 1, 2, 3, 4];
/**
 * Both axes get the same factor, so nothing is stretched.
 */
const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

const banner = <const N extends string>(name: N, picture: string) =>
  img(name, { skin: summonPicture(picture), width: 88, height: 250 });

/** It falls onto the page like a seal. */
const stamped = (node: string, at: number, from = 3): KeyEl[] => [
  { node, at: 0, values: { ...scaled(from), alpha: 0 } },
  { node, at, values: { ...scaled(from), alpha: 0 } },
  { node, at: at + 140, values: { ...scaled(0.9), alpha: 1 }, ease: 'cubicIn' },
  { node, at: at + 240, values: { ...scaled(1), alpha: 1 } },
];
/**
 * The start values are given twice, at 0 and at the start time, so the node waits unseen instead
 * of creeping in from the beginning. With 560, 150 and 172 the band waits at y 150 until 560 and
 * rests at 172 by 860. The last y must be the one in the layout.
 */
const slid = (node: string, at: number, fromY: number, y: number): KeyEl[] => [
  { node, at: 0, values: { y: fromY, alpha: 0 } },
  { node, at, values: { y: fromY, alpha: 0 } },
  { node, at: at + 300, values: { y, alpha: 1 }, ease: 'cubicOut' },
];

/**
 * Later nodes lie over earlier ones, so the white covers the scene and img_dim covers that once it
 * is shown. In the timeline the white is gone by 480 and the figure lands at 520, when the first
 * star begins. Stars follow 110 apart: the fifth starts at 520 + 4 × 110 = 960 and rests at 1200,
 * together with the skills. The mark img_new comes last and ends at 1390.
 */
export const UI_wujiang_dh = Page(
  'view/dh/wujiang_dh',
  {},
  box(
    '',
    { width: 640, height: 1136, centerX: 0, centerY: 0, mouseThrough: true },
    img('img_click', { ...SCENE, skin: STAR_HEIGHT }),
    skeleton('sk_aura', { ...WHEEL, ...scaled(1.15) }),
    skeleton('ani_role', { x: WHEEL.x, y: FEET, ...scaled(FIGURE), autoPlay: false }),
    box('box_rank', { x: 14, y: 250 }, banner('box_quality3', 'img_quality3'), banner('box_quality4', 'img_quality4')),
    img(
      'img_board',
      { ...CENTRED, skin: summonPicture('img_name'), x: 320, y: 112, width: 520, height: 112 },
      img('img_camp', { x: 40, y: 18, width: 76, height: 76 }),
      lab('lab_name', { ...Words.name, fontSize: 54, color: '#ffe9a0', stroke: 9, centerX: 12, centerY: 0 }),
    ),
    img(
      'img_band',
      { skin: summonPicture('img_band'), x: 130, y: 172, width: 380, height: 44 },
      lab('lab_title', { ...Words.power, centerX: 0, centerY: -1 }),
    ),
    img('img_new', {
      ...CENTRED,
      skin: summonPicture('img_new'),
      x: 560,
      y: 262,
      width: 128,
      height: 128,
      rotation: 12,
    }),
    img('img_famous', {
      ...CENTRED,
      skin: summonPicture('img_famous'),
      x: 58,
      y: 556,
      width: 96,
      height: 96,
      rotation: -10,
    }),
    box(
      'img_star',
      { centerX: 0, y: 812, height: 80 },
      ...STARS.map((index) =>
        img(`img_star${index}`, {
          ...CENTRED,
          skin: summonPicture('img_star'),
          x: 36 + index * 72,
          y: 40,
          width: 80,
          height: 80,
        }),
      ),
    ),
    box(
      'box_skills',
      { y: 916, width: 640, height: 110, mouseThrough: true },
      list('list_skill', { x: 60, width: 520, height: 110, repeatX: 5, repeatY: 1, spaceX: 25 }, skillCell()),
    ),
    lab('lab_tip', { ...Words.art, fontSize: 22, text: '点击任意位置继续', centerX: 0, y: 1066 }),
    btnSmallGreen(
      'btn_share',
      '',
      { x: 490, y: 1018, width: 132 },
      img(
        'img_gold',
        { ...Kit.glass, x: 8, y: 66, width: 116, height: 40 },
        img('', { ...Kit.cur_gem, x: 16, y: 4, width: 32, height: 32 }),
        lab('lab_num', { ...Words.art, x: 54, centerY: 0 }),
      ),
    ),
    skeleton('ani_effect', { ...WHEEL, source: summonSkeleton('arrival'), autoPlay: false }),
    img('img_white', { ...SCENE, skin: summonPicture('img_white'), alpha: 0 }),
    img('img_dim', { ...SCENE, skin: 'tongyong/heidi1.png', alpha: 0.8, visible: false, mouseEnabled: true }),
  ),
  timeLine('ani_enter', [
    { node: 'img_white', at: 0, values: { alpha: 1 } },
    { node: 'img_white', at: 100, values: { alpha: 1 } },
    { node: 'img_white', at: 480, values: { alpha: 0 }, ease: 'cubicOut' },
    { node: 'ani_role', at: 0, values: { ...scaled(0.8), y: FEET - 150 } },
    { node: 'ani_role', at: 100, values: { ...scaled(0.8), y: FEET - 150 } },
    { node: 'ani_role', at: 520, values: { ...scaled(FIGURE), y: FEET }, ease: 'backOut' },
    ...stamped('img_board', 380, 2.2),
    ...slid('img_band', 560, 150, 172),
    ...slid('box_rank', 560, 170, 250),
    ...STARS.flatMap((index) => stamped(`img_star${index}`, 520 + index * 110)),
    ...slid('box_skills', 900, 956, 916),
    ...stamped('img_famous', 1000),
    ...stamped('img_new', 1150),
  ]),
);
