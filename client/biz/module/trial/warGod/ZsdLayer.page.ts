/*
 * Lays out a dialog with six thrones and a bar of conditions below them. One builder makes the box
 * of each throne, with the picture, the holder's skeleton, a title and a name plate; another makes
 * the pair of labels for a tier. Skins, names and figures are left empty here, because the layer
 * class finds them by box name and child name and fills them.
 */
import { UIText } from '../../../../core/text/UIText';
import { box, img, lab, skeleton } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { btnClose, btnHelp } from '../../../../ui/parts/controls/buttons';
import { scene } from '../../../../ui/parts/layout/scene';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

/**
 * Side of the square picture before scaling. Half of it, scaled, is taken from x to centre the box
 * on its holder: seat 1 gets 320 - 100 * 1.2 = 200.
 */
const THRONE = 200;
/**
 * How far down the box the holder stands. The scaled value is taken from y: seat 1 gets 436 - 180
 * * 1.2 = 220.
 */
const FEET = 180;

/** `x` and `y` are where its holder stands. */
const seat = <const N extends number>(n: N, x: number, y: number, scale: number) =>
  box(
    `box_seat${n}`,
    {
      x: x - (THRONE / 2) * scale,
      y: y - FEET * scale,
      width: THRONE,
      height: THRONE + 16,
      scaleX: scale,
      scaleY: scale,
    },
    img('', { name: 'img_throne', width: THRONE, height: THRONE }),
    skeleton('', { name: 'sk_holder', x: THRONE / 2, y: FEET, scaleX: 0.58, scaleY: 0.58 }),
    img('', { name: 'img_title', centerX: 0, y: -14, width: 152, height: 38 }),
    img('', { ...Kit.glass, centerX: 0, y: 184, width: 150, height: 32 }),
    lab('', { ...Words.art, name: 'lab_name', stroke: 3, centerX: 0, y: 189 }),
  );

/**
 * The number becomes part of both label names, so it must be a level whose labels the layer fills:
 * 1, 2 or 4. The const type parameter keeps the names literal, and the tuple is spread among the
 * bar's children.
 */
const condition = <const N extends number>(n: N, x: number) =>
  [
    lab(`lab_condition${n}`, { ...Words.art, fontSize: 18, stroke: 3, x, y: 14, width: 170, align: 'center' }),
    lab(`lab_rank${n}`, { ...Words.power, fontSize: 22, stroke: 3, x, y: 40, width: 170, align: 'center' }),
  ] as const;

export const UI_zhanshendian = DialogPage(
  'view/zhanshendian/UI_zhanshendian',
  {},
  scene(
    'res/ui/zsd_bg.jpg',
    img(
      '',
      { ...Kit.plate, x: 160, y: 106, width: 320 },
      lab('', { ...Words.title, text: UIText.TEXT_ZSD_TITLE, centerX: 0, centerY: 0 }),
    ),
    btnHelp('img_help', { x: 14, y: 116 }),
    btnClose({ right: 14, top: 116 }),
    seat(1, 320, 436, 1.2),
    seat(2, 176, 650, 1),
    seat(3, 464, 650, 1),
    seat(4, 112, 868, 0.9),
    seat(5, 320, 868, 0.9),
    seat(6, 528, 868, 0.9),
    img(
      '',
      { ...Kit.glass, x: 10, y: 916, width: 620, height: 78 },
      lab('', {
        ...Words.power,
        fontSize: 24,
        text: UIText.TEXT_ZSD_LAB_1,
        x: 20,
        centerY: 0,
        width: 56,
        wordWrap: true,
      }),
      ...condition(1, 84),
      ...condition(2, 262),
      ...condition(4, 440),
    ),
  ),
);
