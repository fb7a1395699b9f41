/** The bars that always stand at the top and the bottom of the screen. */
import { colours } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { circle, line, path, rect, roundRect } from '../../draw/shape';
import { goldStops } from '../kit/frames';

/** Wood of the top bar, 88 high with its shade below. */
export const topBoard = (w: number) =>
  rect(0, 88, w, 12, { fill: '#140a08', alpha: 0.28 }) +
  rect(0, 0, w, 86, {
    fill: gradient([
      [0, '#7a4828'],
      [0.7, '#51301a'],
      [1, '#37200f'],
    ]),
  }) +
  rect(0, 1.5, w, 3, { fill: '#a86c40' }) +
  rect(0, 82, w, 8, { fill: colours.rim }) +
  rect(0, 83.5, w, 4, { fill: colours.gold }) +
  rect(0, 83.9, w, 1.2, { fill: colours.goldHigh });

/** Wood of the menu bar, from 26 down. */
export const menuBoard = (w: number) =>
  rect(0, 16, w, 12, { fill: '#140a08', alpha: 0.3 }) +
  rect(0, 26, w, 106, {
    fill: gradient([
      [0, '#8a5430'],
      [0.25, '#5f381f'],
      [1, '#33190c'],
    ]),
  }) +
  rect(0, 24, w, 8, { fill: colours.rim }) +
  rect(0, 25.7, w, 4.6, { fill: colours.gold }) +
  rect(0, 26.2, w, 1.2, { fill: colours.goldHigh });

export const menuLine = () =>
  rect(0, 0, 2.6, 76, { fill: colours.rim }) + rect(2.6, 0, 1.4, 76, { fill: '#a5683a', alpha: 0.6 });

export const menuLight = () =>
  path('M3,107 V20 Q47,0 91,20 V107 Z', { fill: '#ffcf5a', alpha: 0.28 }) + glow(47, 38, 54, '#ffe08a', 0.95);

/** A golden frame with two jades; the head shows through its hole, or lies on its warm ground. */
export const headFrame = () =>
  path(`${roundRect(1, 2, 100, 99, 25)} ${roundRect(9, 9, 84, 84, 18)}`, { fill: colours.rim }).replace(
    '/>',
    ' fill-rule="evenodd"/>',
  ) +
  path(roundRect(6, 6, 90, 90, 21), { stroke: gradient(goldStops, 0, 0, 1, 1), width: 7 }) +
  path(roundRect(9.5, 9.5, 83, 83, 18), { stroke: '#4a1d08', width: 2.5 }) +
  [10, 92].map((x) => circle(x, 10, 6, { fill: '#36b083', stroke: '#4a1d08', width: 2 })).join('');

export const headLevel = () =>
  path('M8,2 H60 L66,15 L60,28 H8 L2,15 Z', { fill: '#8a2414', stroke: '#ffd66a', width: 2.5 });

export const powerBack = (w: number) =>
  path(roundRect(1, 1, w - 2, 34, 8), { fill: '#2a100c', stroke: '#c48e3c', width: 2 });

export const purse = (w: number) =>
  path(roundRect(14, 3, w - 16, 34, 17), { fill: '#1f0f0a', stroke: '#c48e3c', width: 2 });

/** Under "VIP" and the level. */
export const vipPlate = (w: number) =>
  path(`M3,16 L12,3 H${w - 12} L${w - 3},16 L${w - 12},29 H12 Z`, { fill: '#7a2ab0', stroke: '#ffd66a', width: 2.5 }) +
  line(`M14,7.500 H${w - 14}`, '#d8a8ff', 1.8, 0.7);
