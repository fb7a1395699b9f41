import { box, img } from '../../../engine/pages/elements';
import type { AnyEl } from '../../../engine/pages/page';

/** It is drawn for the longest phone. */
export const backdrop = <const N extends string = ''>(skin: string, name: N = '' as N) =>
  img(name, { skin, width: 640, height: 1280, centerY: 0 });

/** A whole screen before a picture. */
export const screen = <const K extends readonly AnyEl[]>(skin: string, ...kids: K) =>
  box('', { width: 640 }, backdrop(skin), ...kids);

/** The same, with places as on the shortest phone. */
export const scene = <const K extends readonly AnyEl[]>(skin: string, ...kids: K) =>
  screen(skin, box('', { width: 640, height: 1136, centerY: 0 }, ...kids));
