/** What the three pages of the altar share: a scene above, a board below. */
import { img } from '../../../../engine/pages/elements';
import type { AnyEl, KeyEl } from '../../../../engine/pages/page';
import { frame } from '../../../../ui/parts/layout/panel';

export const SCREEN = { width: 640, height: 1136 };
export const MIDDLE = { anchorX: 0.5, anchorY: 0.5 };

export const backdrop = (scene: string) =>
  img('', { skin: `res/ui/jitan_${scene}.jpg`, y: -72, width: 640, height: 1280 });

export const board = <const K extends readonly AnyEl[]>(...kids: K) =>
  frame('', { x: 6, y: 508, width: 628, height: 500 }, ...kids);

/** The wheel of the eight signs, which `turning` turns. */
export const wheel = (y: number, size: number) =>
  img('img_wheel', { skin: 'jitan/lun.png', ...MIDDLE, x: 320, y, width: size, height: size });

export const turning = (ms: number): KeyEl[] => [
  { node: 'img_wheel', at: 0, values: { rotation: 0 } },
  { node: 'img_wheel', at: ms, values: { rotation: 360 } },
];
