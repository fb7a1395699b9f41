/*
 * Draws buttons as layers from back to front and returns them as strings. A caller gives one
 * colour, and `light` and `dark` derive the face, the lower edge and the studs from it. `button`
 * is the bare plate, and `wordButton` sets a word on it. `roundButton` is the disc on which the
 * close, back, help, add and minus buttons put their signs; a sign is added unscaled, so it has to
 * be drawn in the coordinates of the finished size.
 */
import { colours, dark, light } from '../../draw/colour';
import { gradient, radial } from '../../draw/paint';
import { blob, circle, faded, line, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { goldStops } from './frames';

/**
 * `tones` needs the same keys: `wordButton` takes its key from there and looks up both tables with
 * it.
 */
export const buttonColours = {
  gold: '#f2a51f',
  green: '#46a63e',
  red: '#d84430',
  wood: '#b0713a',
  off: '#8d8478',
} as const;

/** How far the studs are from the ends, so that four letters fit between them on a button of 180. */
const STUD = 17;

export function button(w: number, h: number, colour: string): string {
  // Grows with the height up to 20, which it reaches at about 67. The shine uses r - 8, so a
  // height below about 27 would make that radius negative.
  const r = Math.min(20, h * 0.3);
  // The two middle stops are close together, which gives a sharp line across the face instead of a
  // smooth passage.
  const face = gradient([
    [0, light(colour, 0.55)],
    [0.46, light(colour, 0.1)],
    [0.5, colour],
    [1, dark(colour, 0.2)],
  ]);
  // A diamond centred 3 above the middle, since the raised face also sits higher than the whole
  // button.
  const stud = (x: number) =>
    path(`M${x - 7},${h / 2 - 3} l7,-7 l7,7 l-7,7 z`, {
      fill: light(colour, 0.7),
      stroke: dark(colour, 0.55),
      width: 2,
    });
  // The dark plate ends 2.5 above the bottom and the face 8.5, so a strip of 6 remains visible as
  // the thickness of the button. Studs appear only from a height of 72.
  return (
    path(roundRect(0, 2, w, h - 2, r), { fill: colours.rim }) +
    path(roundRect(2.5, 4, w - 5, h - 6.5, r - 2), { fill: dark(colour, 0.5) }) +
    path(roundRect(2.5, 4.5, w - 5, h - 13, r - 2), { fill: face }) +
    faded(0.7, path(roundRect(5, 7, w - 10, h - 18, r - 4), { stroke: '#fff6c8', width: 2 })) +
    path(roundRect(9, 9, w - 18, h * 0.3 - 2, r - 8), { fill: '#fff', alpha: 0.25 }) +
    (h >= 72 ? stud(STUD) + stud(w - STUD) : '')
  );
}

/** Letters on a button have a rim in its own dark tone, as those that pages write on theirs. */
const tones = { gold: '#8a4a0c', green: '#1f5a1a', red: '#7a1c10', wood: '#4a2814', off: '#4c463e' } as const;

/** A button that is one picture with its word. */
export const wordButton = (w: number, h: number, colour: keyof typeof tones, word: string, size = 30) =>
  button(w, h, buttonColours[colour]) +
  label(word, w / 2, h * 0.46 + size * 0.36, 'button', { size, stroke: tones[colour], width: size * 0.19 });

/** A lacquered disc in gold, as large as `size`, with a sign on it. */
export function roundButton(size: number, colour: string, sign = ''): string {
  const middle = size / 2;
  const face = radial(
    [
      [0, light(colour, 0.35)],
      [0.7, colour],
      [1, dark(colour, 0.5)],
    ],
    0.5,
    0.35,
    0.65,
  );
  // The gold ring is 9 less the rim for discs of 56 and more, and shrinks in proportion below. At
  // 64 the face has a radius of 23, at 40 about 13.6, so small buttons keep enough room for the
  // sign.
  return (
    circle(middle, middle + 1, middle - 1, { fill: colours.rim }) +
    circle(middle, middle - 1, middle - 3, { fill: gradient(goldStops, 0, 0, 0.6, 1) }) +
    circle(middle, middle - 1, middle - 9 * Math.min(1, size / 56), { fill: face, stroke: '#3a1a08', width: 2.5 }) +
    path(
      `M${size * 0.24},${size * 0.38} A${size * 0.3},${size * 0.3} 0 0 1 ${size * 0.76},${size * 0.38} ` +
        `Q${middle},${size * 0.24} ${size * 0.24},${size * 0.38} Z`,
      { fill: '#fff', alpha: 0.3 },
    ) +
    sign
  );
}

/**
 * The same line is drawn twice, first in the shade and 1.7 times as wide. With a width of 6.5 that
 * leaves a dark border of about 2.3 on either side.
 */
const engraved = (d: string, width: number, shade: string, face = colours.cream as string) =>
  line(d, shade, width * 1.7) + line(d, face, width);

/**
 * The cross is centred on 32,31 because the face of the disc lies 1 above the middle.
 */
export const closeButton = () => roundButton(64, '#cf3b2b', engraved('M22,21 L42,41 M42,21 L22,41', 6.5, '#5a120c'));
export const backButton = () => roundButton(64, '#b0713a', engraved('M36,18 L22,31 L36,44 M23,31 H45', 6.5, '#3a1d08'));
export const helpButton = () =>
  roundButton(64, '#2f6f8c', label('?', 32, 44, 'button', { size: 36, stroke: '#0c2c3c' }));
/**
 * Drawn for a disc of 40, so the strokes meet at 20,19, and the face is white in place of the
 * usual cream.
 */
export const addButton = () => roundButton(40, '#3fa54a', engraved('M13,19 H27 M20,12 V26', 4.4, '#123c14', '#fff'));
export const minusButton = () => roundButton(40, '#c8742a', engraved('M13,19 H27', 4.4, '#4a2408', '#fff'));

/** Points left; mirrored for the other direction. */
export const arrow = (direction: 1 | -1) =>
  place(
    32,
    32,
    blob('M-14,0 L10,-24 L16,-16 L4,0 L16,16 L10,24 Z', '#ffd04a', {
      rim: 6,
      lights: ['M-10,0 L10,-20 L12,-16 L-4,0 Z'],
      lightAlpha: 0.8,
    }),
    direction,
  );
