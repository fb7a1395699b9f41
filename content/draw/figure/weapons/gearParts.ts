/** What weapons share. The grip is at 0,0 and they point up. */
import { dark } from '../../colour';
import { blob, edge, line, lock } from '../../shape';
import { GOLD, gem } from '../materials';

/**
 * The bands at -34 and 30 are fixed around the grip, so `y0` must lie above the first and `y1`
 * below the second, or they float off the pole.
 */
export const pole = (y0: number, y1: number, colour: string = '#7a2c22', w = 11) =>
  blob(`M${-w / 2},${y0} h${w} v${y1 - y0} h${-w} z`, colour, { rim: 4.5 }) +
  [y0 + 8, -34, 30, y1 - 10].map((y) => edge(`M${-w / 2 - 1},${y} h${w + 2}`, 5)).join('');

/**
 * `w` is half the guard's width; the handle keeps its size whatever `w` is.
 */
export const hilt = (accent: string, w = 32) =>
  blob(`M${-w},-28 Q0,-14 ${w},-28 L${w - 4},-12 Q0,-2 ${-w + 4},-12 Z`, GOLD, { rim: 4 }) +
  gem(0, -18, 6, accent) +
  blob('M-7,-12 h14 v46 h-14 z', dark(accent, 0.3), { rim: 4 }) +
  gem(0, 40, 8, GOLD) +
  line('M0,48 q-8,24 2,50', accent, 6);

export const tassel = (y: number, colour: string = '#d8382e') =>
  blob([lock(-9, y, -34, y + 56, 16, 4), lock(9, y, 34, y + 56, 16, -4), lock(0, y, 0, y + 66, 22, 0)], colour, {
    rim: 4,
  });

/**
 * Options for `blob`, with `d` as the path of the bright streak.
 */
export const shining = (d: string) => ({ lights: [d], lightAlpha: 0.9, bottom: 0.1 });
