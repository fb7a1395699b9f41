import { img, lab } from '../../../../../engine/pages/elements';
import type { KeyEl } from '../../../../../engine/pages/page';
import { pressable } from '../../../../../ui/parts/controls/pressable';
import { Words } from '../../../../../ui/parts/Words';

export const MAX_ADD_HERO_COUNT = 10;
export const ROUND = 24_000;
/** Of the buttons in the board's lowest line. */
export const BUTTONS_Y = 404;

/** A picture on the scene that is a button, with its word below. */
export const tool = <const N extends string>(name: N, picture: string, word: string, x: number) =>
  img(
    name,
    pressable({ skin: `jitan/${picture}.png`, x, y: 410, width: 72, height: 72 }),
    lab('', { ...Words.art, fontSize: 18, text: word, centerX: 0, y: 66 }),
  );

/** It stands with its foot at `y`, and `flickering` moves it. */
export const fire = (picture: string, y: number, width: number) =>
  img('img_fire', { skin: `jitan/${picture}.png`, anchorX: 0.5, anchorY: 1, x: 320, y, width, height: width * 0.75 });

const HEIGHTS = [1, 1.08, 0.94, 1.05, 0.97, 1.1, 0.92, 1.04];
const FLICKER_MS = 300;

export const flickering = (): KeyEl[] =>
  Array.from({ length: ROUND / FLICKER_MS + 1 }, (_, step) => {
    const scaleY = HEIGHTS[step % HEIGHTS.length]!;
    return { node: 'img_fire', at: step * FLICKER_MS, values: { scaleY, scaleX: 1.5 - scaleY / 2 } };
  });
