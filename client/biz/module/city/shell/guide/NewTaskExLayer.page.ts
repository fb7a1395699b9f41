/*
 * Lays out the guide's page: a background that takes the mouse, the ring, the hand with its tap
 * area, the tip and the skip button. Finger moves these parts about, so the ring, hand and tip
 * start hidden and their offsets must agree with those it uses.
 */
import { box, img, input, lab, skeleton } from '../../../../../engine/pages/elements';
import { Page } from '../../../../../engine/pages/page';
import { btnSmallWood } from '../../../../../ui/parts/controls/buttons';
import { INK, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { FINGER_OFF, RING_OFF } from './offsets';

/**
 * Side of the square around the fingertip that takes the tap. It is centred on the target: with
 * the target at x 300 it spans 225 to 375.
 */
const REACH = 150;
const TIP_HEIGHT = 76;

/**
 * A hidden number box in the row at y 110; the callers space them 156 apart, which leaves gaps of
 * 12.
 */
const field = <const N extends string>(name: N, prompt: string, x: number) =>
  input(name, { ...Kit.input, ...Words.body, prompt, x, y: 110, width: 144, visible: false });

export const xinshouex = Page(
  'view/dh/xinshouex',
  {},
  img('img_bg', { centerX: 0, centerY: 0, mouseEnabled: true }),
  box(
    'ui_effect',
    { visible: false },
    skeleton('', {
      source: 'view_assets/effect_ui/guangquan/skeleton.json',
      x: RING_OFF - FINGER_OFF,
      y: RING_OFF - FINGER_OFF,
    }),
  ),
  box(
    'ani_finger',
    { x: 375, y: 623, visible: false },
    skeleton('sk_hand', {
      source: 'view_assets/effect_ui/shouzhi/skeleton.sk',
      x: -FINGER_OFF,
      y: -FINGER_OFF,
    }),
    box('img_click', { x: -FINGER_OFF - REACH / 2, y: -FINGER_OFF - REACH / 2, width: REACH, height: REACH }),
  ),
  box(
    'img_tip',
    { visible: false },
    img(
      'imgTipTarget',
      { skin: 'yindao/img_tip.png', sizeGrid: '0,44,0,44', height: TIP_HEIGHT, anchorX: 0.5, anchorY: 0.5 },
      lab('lab_text', { ...Words.head, color: INK, centerX: 0, centerY: -2 }),
    ),
  ),
  // Clear of the top bar, and of all that a lesson points at.
  btnSmallWood('btn_skip', '跳过', { x: 6, y: 660, width: 88 }),
  field('ip_finger1', '手指-X', 14),
  field('ip_finger2', '手指-Y', 170),
  field('ip_tip1', '提示-X', 326),
  field('ip_tip2', '提示-Y', 482),
);
