/** Marks: small signs that tell the state of a thing. */
import { colours, dark, light } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { blob, circle, faded, line, path, place, rect, roundRect } from '../../draw/shape';
import { label, textWidth } from '../../draw/text';

/** 100 x 100. */
export const padlock = () => {
  // The bow ends at 44, just under the body's upper edge at 42, so the body hides its open ends.
  // It is stroked twice: the dark line of 18 under the light one of 9 leaves an outline of 4.5 on
  // either side.
  const bow = 'M30,44 V28 Q30,10 50,10 Q70,10 70,28 V44';
  return (
    line(bow, colours.rim, 18) +
    line(bow, '#d5dde4', 9) +
    blob('M18,42 H82 V88 Q50,96 18,88 Z', colours.gold, { rim: 7 }) +
    circle(50, 62, 8, { fill: '#5a2a08' }) +
    path('M46,64 h8 v14 h-8 z', { fill: '#5a2a08' })
  );
};

/** 48 x 48. */
export const tick = () => line('M8,25 L20,37 L41,10', '#143c10', 14) + line('M8,25 L20,37 L41,10', '#7bea5a', 8);

/** 28 x 30. */
export const redDot = () =>
  circle(14, 15, 13.5, { fill: colours.rim }) +
  circle(14, 14, 12.5, { fill: '#fff' }) +
  circle(14, 14, 10, { fill: '#e8281e' }) +
  path('M7,11 Q14,3 21,11 Q14,8 7,11 Z', { fill: '#fff', alpha: 0.6 });

/** A small flag, 30 high. */
export const tag = (word: string, colour = '#e03a28', w = textWidth(word, 18) + 20) =>
  path(`M2,2 H${w} L${w - 7},15 L${w},28 H2 Z`, { fill: colour, stroke: '#4a120c', width: 2.5 }) +
  faded(0.45, line(`M6,7 H${w - 9}`, '#fff', 2.5)) +
  (word ? label(word, w / 2 - 1, 22, 'count', { size: 18, stroke: undefined }) : '');

/** Over the upper left corner of a picture, 84 x 84. */
export const cornerRibbon = (word: string, colour: string) =>
  path('M1.500,46 L46,1.500 H82 L1.500,82 Z', { fill: colour, stroke: '#4a120c', width: 2.5 }) +
  line('M5,50 L50,5', '#ffd98a', 2.5) +
  place(
    0,
    0,
    `<g transform="rotate(-45 33 33)">${label(word, 33, 39, 'count', { size: 20, width: 4, stroke: '#6a120c' })}</g>`,
  );

/** 108 x 64. */
export const stamp = (word: string, colour = '#b3261c') =>
  `<g transform="rotate(-14 52 30)">${
    rect(6, 8, 92, 44, { fill: '#fff', alpha: 0.55 }) +
    path(roundRect(4, 6, 96, 48, 8), { stroke: colour, width: 5 }) +
    path(roundRect(10, 12, 84, 36, 4), { stroke: colour, width: 1.8 }) +
    label(word, 52, 42, 'title', { size: 34, fill: colour, stroke: undefined })
  }</g>`;

/**
 * Ten points, 36 degrees apart, lie in turn on the radius r and on r * waist. With r 14 the inner
 * ones are 6.44 from the centre; a smaller waist makes the rays thinner.
 */
export function starPath(x: number, y: number, r: number, waist = 0.46): string {
  const points = Array.from({ length: 10 }, (_, i) => {
    // A quarter turn back from the right, which is straight up as y grows downwards, so that the
    // star stands on two rays.
    const angle = -Math.PI / 2 + (i * Math.PI) / 5;
    const at = i % 2 ? r * waist : r;
    // One decimal moves a point by 0.05 at most, which only matters if a star is drawn tiny and
    // then enlarged a lot.
    return `${(x + at * Math.cos(angle)).toFixed(1)},${(y + at * Math.sin(angle)).toFixed(1)}`;
  });
  return `M${points.join(' L')} Z`;
}

export const starColours = { on: '#ffc928', off: '#6b5a50', high: '#c05af0', top: '#ff8a2a' } as const;

/**
 * The outline grows with the star, 3.08 wide at r 14, so large and small ones look alike. The
 * second star, at 0.55 of the radius, is the shine and has to lie on top.
 */
export const star = (x: number, y: number, r: number, colour: string = starColours.on) =>
  path(starPath(x, y, r), {
    fill: gradient([
      [0, light(colour, 0.7)],
      [0.5, colour],
      [1, dark(colour, 0.3)],
    ]),
    stroke: '#5a2a08',
    width: r * 0.22,
  }) + path(starPath(x, y, r * 0.55), { fill: '#fff', alpha: 0.45 });

/**
 * Centred on x: three stars of r 10 stand at -17.5, 0 and 17.5 from it, and two at -8.75 and 8.75.
 * A count of 0 gives an empty string.
 */
export const starRow = (count: number, x: number, y: number, r: number, colour?: string) =>
  Array.from({ length: count }, (_, i) => star(x + (i - (count - 1) / 2) * r * 1.75, y, r, colour)).join('');

/** Sign of a thing that is only a part of something, 36 x 36. */
export const shard = () =>
  place(
    4,
    3,
    blob('M3,4 L22,1 L18,12 L28,17 L12,29 L11,18 L1,16 Z', '#6fe0b0', {
      rim: 3,
      lights: ['M5,5 L18,3 L12,12 Z'],
      lightAlpha: 0.9,
    }),
  );
