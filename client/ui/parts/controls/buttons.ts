import type { Button } from '../../../engine/controls/button';
import { btn, img, lab } from '../../../engine/pages/elements';
import type { AnyEl, Props } from '../../../engine/pages/page';
import { Kit, type KitName } from '../../tables/Kit';
import { Words } from '../Words';
import { redDot } from './marks';
import { pressable } from './pressable';

type Face = (typeof Kit)[KitName];

/** The face of a button is a little above its middle, since its lower edge is thick. */
const RAISED = -3;

const labelled =
  (face: Face, strokeColor: string, words: object = Words.button) =>
  <const N extends string, const K extends readonly AnyEl[] = []>(
    name: N,
    label: string,
    props: Props<Button> = {},
    ...kids: K
  ) =>
    btn(
      name,
      pressable({ ...face, ...props }),
      lab('', { ...words, strokeColor, name: 'lab_text', text: label, centerX: 0, centerY: RAISED }),
      redDot(),
      ...kids,
    );

/** The rims of their words. */
export const tones = { gold: '#8a4a0c', green: '#1f5a1a', red: '#7a1c10', wood: '#4a2814' } as const;

// Normal buttons are 180 x 72, small ones 96 x 64; all of them stretch sideways.

/** The one main action of a page; at the right or in the middle of its lowest line. */
export const btnGold = labelled(Kit.btn_gold, tones.gold);
/** Go somewhere, equip, arrange. */
export const btnGreen = labelled(Kit.btn_green, tones.green);
/** Costs money, or cannot be undone. */
export const btnRed = labelled(Kit.btn_red, tones.red);
/** Cancel, second choice. */
export const btnWood = labelled(Kit.btn_wood, tones.wood);
export const btnSmallGold = labelled(Kit.btn_small_gold, tones.gold, Words.button2);
export const btnSmallGreen = labelled(Kit.btn_small_green, tones.green, Words.button2);
export const btnSmallRed = labelled(Kit.btn_small_red, tones.red, Words.button2);
export const btnSmallWood = labelled(Kit.btn_small_wood, tones.wood, Words.button2);
/** Start, fight: 88 high. */
export const btnBig = labelled(Kit.btn_big, tones.gold, { ...Words.button, fontSize: 38 });

/** Closes its view without a line of code. On a panel it sits on the upper right corner. */
export const btnClose = (props: Props<Button> = {}) =>
  btn('btn_close', { ...Kit.btn_close, right: -14, top: -16, ...props });

// Pictures that are buttons: 64 x 64, or drawn smaller in a field of that size.
const pictured =
  (face: Face) =>
  <const N extends string>(name: N, props: Props<Button> = {}) =>
    btn(name, pressable({ ...face, ...props }), redDot());

/** Explains the page; `ServiceHub.ui.showFuncDesc` or `UIHelper.openInfo` answers. */
export const btnHelp = pictured(Kit.btn_help);
export const btnBack = pictured(Kit.btn_back);
/** More of an amount, and less. They are smaller than a finger, so they take taps from around them. */
const around = { hitArea: { x: -12, y: -12, width: 64, height: 64 } };
export const btnAdd = pictured({ ...Kit.btn_add, ...around });
export const btnMinus = pictured({ ...Kit.btn_minus, ...around });
export const arrowLeft = pictured(Kit.arrow_left);
export const arrowRight = pictured(Kit.arrow_right);

/** A tool on a picture: a round button with a sign of 36 to 44 on it. */
export const btnRound = <const N extends string>(name: N, skin: string, props: Props<Button> = {}) =>
  btn(
    name,
    pressable({ ...Kit.btn_round, ...props }),
    img('', { skin, name: 'img_icon', width: 40, height: 40, centerX: 0, centerY: -1 }),
    redDot({ right: -6, top: -6 }),
  );
