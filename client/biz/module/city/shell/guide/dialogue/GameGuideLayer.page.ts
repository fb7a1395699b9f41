/*
 * Lays out the guide's dialogue on a page of 640 by 1136: a shade over the stage, and near the
 * bottom a box with a figure and a name plate on either side, the text and a hint.
 * `GameGuideLayer` extends this page and fills the nodes by their names. The shade takes the taps,
 * while the box is closed to the mouse. The timeline moves the small arrow down 8 and back within
 * 900 ms, and ends where it began so that it can loop without a jump.
 */
import { box, clip, html, img, lab } from '../../../../../../engine/pages/elements';
import { DialogPage, timeLine } from '../../../../../../engine/pages/page';
import { SOFT, Words } from '../../../../../../ui/parts/Words';

/** The speakers stand behind the box, which hides their feet. */
const FIGURE = { y: 80, scaleY: 2.15 };
/**
 * The negative y lifts the plate over the upper edge of the box. The two plates mirror each other:
 * 36 is left free on the left, and 640 - 374 - 230 = 36 on the right.
 */
const PLATE = { skin: 'guide_talk/plate.png', y: -34, width: 230, height: 64 };
/**
 * As wide as the plate, so that centring the text centres it on the plate. Change the two widths
 * together.
 */
const NAME = { ...Words.title, fontSize: 34, stroke: 6, y: 11, width: 230, align: 'center' } as const;

export const UI_xinshouyindao = DialogPage(
  'view/xinshou/UI_xinshouyindao',
  { width: 640, height: 1136 },
  img('imgbg', { skin: 'guide_talk/shade.png', sizeGrid: '2,2,2,2', centerX: 0, centerY: 0, mouseEnabled: true }),
  box(
    'box_talk',
    { y: 770, width: 640, height: 250, mouseEnabled: false },
    // As they are drawn, heroes look to the left.
    clip('ani_left', { ...FIGURE, x: 170, scaleX: -FIGURE.scaleY }),
    clip('ani_right', { ...FIGURE, x: 470, scaleX: FIGURE.scaleY }),
    img('', { skin: 'guide_talk/box.png', width: 640, height: 250 }),
    img('img_title_left', { ...PLATE, x: 36 }, lab('lab_name_left', NAME)),
    img('img_title_right', { ...PLATE, x: 374 }, lab('lab_name_right', NAME)),
    html('html_text', { ...Words.head, fontSize: 27, leading: 10, x: 58, y: 54, width: 524 }),
    lab('lab_hint', { ...Words.note, color: SOFT, right: 88, y: 190 }),
    img('img_next', { skin: 'guide_talk/next.png', x: 558, y: 188, width: 28, height: 24 }),
  ),
  timeLine('ani_hint', [
    { node: 'img_next', at: 0, values: { y: 186 } },
    { node: 'img_next', at: 450, values: { y: 194 }, ease: 'cubicInOut' },
    { node: 'img_next', at: 900, values: { y: 186 }, ease: 'cubicInOut' },
  ]),
);
