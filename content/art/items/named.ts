import { icon, thing } from '../../draw/icon';
import { place } from '../../draw/shape';
import type { Picture } from '../picture';

/** What an item shows within its cell of 100. */
export type Thing = () => string;

export const sign =
  (name: string, colour: string): Thing =>
  () =>
    icon(name, 14, 12, 72, colour);
export const emoji =
  (name: string): Thing =>
  () =>
    thing(name, 17, 15, 66);
/** Our own drawings fill a box of 100; in a cell they are smaller. */
export const own =
  (draw: () => string): Thing =>
  () =>
    place(12, 10, draw(), 0.76);

export const inCells = (folder: string, things: Readonly<Record<string, Thing>>): Picture[] =>
  Object.entries(things).map(([name, draw]) => ({ address: `${folder}/${name}.png`, width: 100, height: 100, draw }));
