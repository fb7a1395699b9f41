/*
 * Lays out the betting pop-up and builds its two timelines. Three multiplier pictures circle
 * behind a clipped window, slow down and stop with img_middle in the centre, which then grows
 * before a turning shine. On the way the spin passes the label "change", where QxwcBetLayer puts
 * in the multiplier that was drawn. The second timeline moves the markers over the stakes.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { DialogPage, type KeyEl, timeLine } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { panel } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { popupPicture } from '../chamberPlan';
import { chamber } from '../popupParts';
import { multiplierSkin } from './betPictures';

/**
 * The strip is cut off at these edges. A 120 wide picture three halves to the left has its centre
 * at 165 - 225 = -60, so it ends exactly at 0.
 */
const WINDOW = { x: 109, y: 72, width: 330, height: 110 };
/** Half the way from one multiplier to the next. Three halves from the middle they are out of sight. */
const HALF = 75;
/**
 * A full round is 6 halves, so 42 make seven rounds and each picture ends where it began. A count
 * that is no multiple of 6 would break both the start places and the stop in the middle.
 */
const SPIN = { halves: 42, ms: 2200 };
const xAt = (halves: number) => WINDOW.width / 2 + halves * HALF;
/** The strip slows down evenly. */
const timeAt = (halves: number) => SPIN.ms * (1 - Math.sqrt(1 - halves / SPIN.halves));
/** The middle picture is about to come in for the last time. */
const CHANGE = timeAt(SPIN.halves - 3);

const multiplier = <const N extends string>(name: N, index: number) =>
  img(name, {
    skin: multiplierSkin(index),
    width: 120,
    height: 90,
    anchorX: 0.5,
    anchorY: 0.5,
    x: xAt(2 * index - 2),
    y: 52,
  });

/** It leaves at the left and comes back at the right. */
const rounds = (node: string, index: number): KeyEl[] =>
  Array.from({ length: SPIN.halves + 1 }, (_, gone) => {
    // Adding the 42 halves keeps the remainder from going negative. For index 1, gone 0 gives 45 %
    // 6 - 3 = 0, the middle; gone 3 gives -3, where two keys at the same moment make the jump to
    // the right side.
    const place = ((2 * index + 1 - gone + SPIN.halves) % 6) - 3;
    return (place === -3 ? [-3, 3] : [place]).map((halves) => ({ node, at: timeAt(gone), values: { x: xAt(halves) } }));
  }).flat();

/**
 * At the change the two neighbours stand one half from the middle, in full view, so they have to
 * fade out before they are hidden.
 */
const fading = (node: string): KeyEl[] => [
  { node, at: CHANGE - 200, values: { alpha: 1 } },
  { node, at: CHANGE, values: { alpha: 0 } },
];

/**
 * The order of the names gives rounds its index, which must match the index passed to multiplier
 * below.
 */
const spin: KeyEl[] = [
  ...['img_left', 'img_middle', 'img_right'].flatMap(rounds),
  ...['img_left', 'img_right'].flatMap(fading),
  { node: 'img_middle', at: SPIN.ms, values: { scaleX: 1, scaleY: 1 } },
  { node: 'img_middle', at: SPIN.ms + 250, values: { scaleX: 1.45, scaleY: 1.45 }, ease: 'backOut' },
  { node: 'img_shine', at: SPIN.ms, values: { alpha: 0, rotation: 0 } },
  { node: 'img_shine', at: SPIN.ms + 200, values: { alpha: 1 } },
  { node: 'img_shine', at: SPIN.ms + 800, values: { rotation: 30 } },
];

const MARKER = { y: -22, rise: 14, ms: 300 };

/**
 * The marker has two names: the numbered one is for the timeline, while the shared one lets
 * QxwcBetLayer find it inside any of the buttons.
 */
const stake = <const I extends 0 | 1 | 2 | 3>(index: I) =>
  img(
    `btn_stake${index}`,
    pressable({ ...Kit.sheet, x: 30 + index * 136, y: 338, width: 132, height: 124 }),
    img('', { name: 'img_icon', x: 6, y: 16, width: 120, height: 64 }),
    lab('', { ...Words.head, fontSize: 24, name: 'lab_num', centerX: 0, y: 84 }),
    img(`img_marker${index}`, {
      skin: 'qxwc/jiantou.png',
      name: 'img_marker',
      x: 48,
      y: MARKER.y,
      width: 36,
      height: 36,
    }),
  );

/**
 * The heights run -36, -22, -36 over 600 ms; equal ends let the loop repeat without a jerk.
 */
const bobbing = [0, 1, 2, 3].flatMap((index) =>
  [MARKER.rise, 0, MARKER.rise].map(
    (rise, step): KeyEl => ({ node: `img_marker${index}`, at: step * MARKER.ms, values: { y: MARKER.y - rise } }),
  ),
);

export const UI_qxwc_touzhu = DialogPage(
  'view/zhucheng/rongyaozhanchang/qixiwuchao/UI_qxwc_touzhu',
  {},
  panel(
    UIText.TEXT_QXWC_BET_TITLE,
    { height: 630 },
    chamber(
      'touzhu',
      box(
        '',
        { ...WINDOW, clipped: true },
        img('img_shine', {
          skin: popupPicture('guang'),
          width: 300,
          height: 300,
          anchorX: 0.5,
          anchorY: 0.5,
          x: xAt(0),
          y: 55,
          alpha: 0,
        }),
        multiplier('img_left', 0),
        multiplier('img_middle', 1),
        multiplier('img_right', 2),
      ),
      img('', { skin: popupPicture('touzhu_kuang'), x: 84, y: 22, width: 380, height: 190 }),
    ),
    stake(0),
    stake(1),
    stake(2),
    stake(3),
    lab('', { ...Words.note, text: UIText.TEXT_QXWC_BET_LAB_TIP, centerX: 0, y: 480 }),
    btnGold('btn_bet', UIText.TEXT_QXWC_BET_BTN_LAB, { x: 190, y: 522, width: 220 }),
  ),
  timeLine('ani_spin', spin, { change: CHANGE }),
  timeLine('ani_marker', bobbing),
);
