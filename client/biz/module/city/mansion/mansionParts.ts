/*
 * Builds the pieces that the pages of the mansion share: pictures, a backdrop, square tool
 * buttons, a purse and the arched row of five cards. Everything here only describes elements;
 * state and clicks are added by the classes that run the pages. The caller's `props` are spread
 * last, so they override the defaults for place, size and scale.
 */
import type { Node } from '../../../../engine/nodes/node';
import type { Picture } from '../../../../engine/nodes/picture';
import { box, btn, img, lab } from '../../../../engine/pages/elements';
import type { AnyEl, Props } from '../../../../engine/pages/page';
import { pressable } from '../../../../ui/parts/controls/pressable';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

export const SCREEN = { width: 640, height: 1136, mouseThrough: true };
export const CARD = { width: 120, height: 340 };

export const mansionPicture = (name: string) => `zhugongfu/${name}.png`;

/**
 * The picture is 144 taller than the 1136 of `SCREEN`, so -72 lets it stick out equally above and
 * below.
 */
export const backdrop = (skin: string) => img('', { skin, y: -72, width: 640, height: 1280 });

/**
 * The name is also the picture's file name: `btn_super` shows `zhugongfu/btn_super.png`, so the
 * two change together.
 */
export const tool = <const N extends string, const K extends readonly AnyEl[]>(
  name: N,
  x: number,
  y: number,
  ...kids: K
) => btn(name, pressable({ skin: mansionPicture(name), x, y, width: 92, height: 92 }), ...kids);

/** How much of something the player has: `img_token` and `lab_token` for "token". */
export const amount = <const N extends string>(name: N, props: Props<Picture>) =>
  img(
    '',
    { ...Kit.purse, width: 154, ...props },
    img(`img_${name}`, { width: 40, height: 40 }),
    lab(`lab_${name}`, { ...Words.art, fontSize: 18, stroke: 3, x: 36, width: 114, align: 'center', centerY: 0 }),
  );

/**
 * Cards 120 wide leave a gap of 5, and the last one ends at 4 * 125 + 120 = 620, the width of the
 * box.
 */
const STEP = 125;
/** How far each card hangs below the middle one. */
const ARCH = [30, 8, 0, 8, 30];

/** The five cards of the camps, 620 wide, each with what `extras` puts on it. `CampCards` marks the chosen one. */
export const campCards = (props: Props<Node>, extras: () => readonly AnyEl[]) =>
  box(
    'box_cards',
    { width: 620, height: CARD.height + 30, ...props },
    ...ARCH.map((drop, position) =>
      box(
        '',
        { ...CARD, x: position * STEP, y: drop },
        box(
          '',
          { ...CARD, name: 'box_lift' },
          img('', { name: 'img_select', skin: mansionPicture('img_chosen'), ...CARD, visible: false }),
          img('', { name: 'img_icon', skin: mansionPicture(`img_card${position + 1}`), ...CARD }),
          img('', { name: 'img_shade', skin: mansionPicture('img_shade'), ...CARD, visible: false }),
          ...extras(),
        ),
      ),
    ),
  );
