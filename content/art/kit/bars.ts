/** Bars, inputs and check boxes. */
import { colours, dark, light } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { circle, path, place, roundRect } from '../../draw/shape';
import { roundButton } from './buttons';
import { field } from './frames';
import { tick } from './marks';

export const barColours = { green: '#58b53c', gold: '#f2a51f', red: '#e8402e', blue: '#3aa0ec' } as const;

/**
 * The ends are half circles. The inner shape is inset by 2 and its radius is smaller by the same
 * 2, so the rim keeps one width around the bend: at a height of 24 the radii are 12 and 10.
 */
export const barBack = (w: number, h: number) =>
  path(roundRect(0, 0, w, h, h / 2), { fill: colours.rim }) +
  path(roundRect(2, 2, w - 4, h - 4, h / 2 - 2), { fill: '#4b3226', stroke: '#d9a650', width: 1.6 });

/** Lies 3.5 inside the back. */
export const barFill = (w: number, h: number, colour: string) =>
  path(roundRect(0, 0, w, h, h / 2), {
    fill: gradient([
      [0, light(colour, 0.45)],
      [0.45, colour],
      [1, dark(colour, 0.35)],
    ]),
  }) + path(roundRect(h * 0.3, h * 0.14, w - h * 0.6, h * 0.22, h * 0.1), { fill: '#fff', alpha: 0.4 });

export const input = (w: number, h: number) => field(w, h, '#fffaf0', 12);

/** Drawn 40 large in a touch area of 64. */
export const checkBox = (checked: boolean) =>
  path(roundRect(12, 12, 40, 40, 9), { fill: colours.rim }) +
  path(roundRect(14, 14, 36, 35, 7), { fill: '#fffaf0', stroke: '#c79a58', width: 3 }) +
  (checked ? place(14, 8, tick(), 0.875) : '');

/**
 * The pale disc sits 1 higher than the rim behind it, so more of the rim shows below and the
 * button looks raised. It fills 40 of the same 64 as the check box.
 */
export const radio = (chosen: boolean) =>
  circle(32, 32, 20, { fill: colours.rim }) +
  circle(32, 31, 17, { fill: '#fffaf0', stroke: '#c79a58', width: 3 }) +
  (chosen
    ? circle(32, 31, 10, { fill: '#46a63e', stroke: '#143c10', width: 2.5 }) +
      circle(29, 28, 3, { fill: '#fff', alpha: 0.7 })
    : '');

/**
 * At 52 the gold ring of `roundButton` is already slightly narrower than on larger discs.
 */
export const sliderKnob = () => roundButton(52, '#f2a51f');

/**
 * Track and knob share the same x and width, so the knob lies exactly on the track.
 */
export const scrollBack = () => path(roundRect(2, 0, 8, 60, 4), { fill: '#5b3a22', alpha: 0.35 });
/**
 * Starts at 1 and is 58 high, so its outline stays within the 60 of the track.
 */
export const scrollKnob = () => path(roundRect(2, 1, 8, 58, 4), { fill: '#c4852a', stroke: '#7a4a14', width: 1.5 });
