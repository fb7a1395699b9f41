/** What the goods of every shop stand on. */
import { colours, dark, light } from '../../../draw/colour';
import { gradient } from '../../../draw/paint';
import { blob, circle, edge, ellipse, line, path, place, rect, repeated, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';

/**
 * The stall takes its boards and counter from this colour too, so a change here shows on both
 * pages.
 */
export const WOOD = '#9a5a2c';
const DARK_WOOD = '#4e2a1a';
/**
 * Used with some transparency, for what falls below a hem or a shelf and under the cushion.
 */
const SHADE = '#1a0d14';
const CREAM = '#fff0cf';

/**
 * The colour is the same at both stops and only its strength runs out, so the shadow ends without
 * an edge on whatever lies behind.
 */
const fading = (alpha: number) =>
  gradient([
    [0, SHADE, alpha],
    [1, SHADE, 0],
  ]);

/** Upright boards, so that it can be as high as a page needs it. */
export const cabinet = (w: number, h: number) =>
  blob(roundRect(2, 2, w - 4, h - 4, 8), DARK_WOOD, {
    top: 0,
    bottom: 0,
    inside:
      repeated(12, (i) => rect(i * 46, 0, 44, h, { fill: light(DARK_WOOD, 0.03 * ((i * 5) % 4)) })) +
      repeated(12, (i) => line(`M${i * 46 - 1},0 V${h}`, dark(DARK_WOOD, 0.5), 2)),
  }) + path(roundRect(4, 4, w - 8, h - 8, 6), { stroke: WOOD, width: 5 });

/** Striped cloth with a scalloped hem, hanging from a rod. */
export function valance(w: number, h: number, colour: string, stripes = 13): string {
  // Four points stay free at each side. At a width of 568 the 13 stripes are about 43.1 wide each;
  // an odd count lets both ends have the main colour.
  const step = (w - 8) / stripes;
  // The second curve mirrors the first, which rounds the hem: it sinks from h - 22 to h - 8 in the
  // middle of the stripe and rises again. The rod, drawn last, covers the straight tops.
  const flap = (i: number) => `M${4 + i * step},6 h${step} V${h - 22} q0,14 ${-step / 2},14 t${-step / 2},-14 Z`;
  return (
    rect(8, h - 24, w - 16, 24, { fill: fading(0.6) }) +
    repeated(stripes, (i) => blob(flap(i), i % 2 ? CREAM : colour, { rim: 2.5, rimColour: dark(colour, 0.6) })) +
    edge(`M5,7 H${w - 5}`, 6)
  );
}

/** Its ends are cut straight: the boards of neighbours make one shelf. */
export const shelf = (w: number, h: number) =>
  rect(0, h - 16, w, 16, { fill: fading(0.7) }) +
  rect(0, 0, w, 16, { fill: light(WOOD, 0.32) }) +
  rect(0, 16, w, 28, {
    fill: gradient([
      [0, WOOD],
      [1, dark(WOOD, 0.35)],
    ]),
  }) +
  line(`M0,1 H${w} M0,44 H${w}`, dark(WOOD, 0.7), 2.5) +
  line(`M0,16 H${w}`, light(WOOD, 0.6), 2);

/**
 * The upper corners are round, the foot is square, and the inner line stays open there. The pale
 * oval follows the width but not the height: at 164 x 190 it lies from 12 to 152 across and from
 * 40 to 156 down.
 */
export const card = (w: number, h: number) =>
  blob(`M3,${h - 2} V20 Q3,3 20,3 H${w - 20} Q${w - 3},3 ${w - 3},20 V${h - 2} Z`, '#fbeccb', {
    rim: 3.5,
    rimColour: '#6a3a1a',
    bottom: 0.1,
    inside: ellipse(w / 2, 98, 70, 58, { fill: '#e8c88c', alpha: 0.35 }),
  }) + line(`M9,${h - 6} V21 Q9,9 21,9 H${w - 21} Q${w - 9},9 ${w - 9},21 V${h - 6}`, '#d2a860', 1.6);

/** Red lacquer in a golden rim. */
export const priceTag = (w: number, h: number) =>
  blob(roundRect(3, 3, w - 6, h - 8, 18), colours.gold, { rim: 3.5 }) +
  blob(roundRect(7, 7, w - 14, h - 16, 14), '#b8382a', { rim: 1.5, top: 0.25 });

/**
 * The colours come first and the size later, so that the result can be handed on as a drawing that
 * still awaits its width and height. Both states of the sign thus share one outline.
 */
export const sign = (colour: string, rim: string) => (w: number, h: number) =>
  blob(`M12,3 H${w - 12} L${w - 3},12 V${h - 13} L${w - 12},${h - 4} H12 L3,${h - 13} V12 Z`, colour, { rim: 3.5 }) +
  line(`M14,8 H${w - 14} L${w - 8},14 V${h - 15} L${w - 14},${h - 9} H14 L8,${h - 15} V14 Z`, rim, 1.8);

/**
 * Takes a single size, so its picture must be square; a height passed along with the width is
 * ignored.
 */
export function rosette(size: number): string {
  const middle = size / 2;
  // Even corners lie 2 inside the edge and odd ones 7, which makes 12 points out of 24 steps of 15
  // degrees. At size 56 the first two corners are 54.0,28.0 and 48.3,33.4.
  const corner = (i: number) => {
    const [radius, angle] = [middle - (i % 2 ? 7 : 2), (i * Math.PI) / 12];
    // The space at the end parts one corner from the next. After the M, a path reads further pairs
    // as lines, so no L is needed.
    return `${(middle + radius * Math.cos(angle)).toFixed(1)},${(middle + radius * Math.sin(angle)).toFixed(1)} `;
  };
  // The golden ring, 9 inside the edge, stays within the inner corners at 7.
  return (
    blob(`M${repeated(24, corner)}Z`, '#ee4a2a', { rim: 2.5, top: 0.3 }) +
    circle(middle, middle, middle - 9, { stroke: '#ffd86a', width: 1.6 })
  );
}

/** On paper of its own, so that it can be read over any picture. */
export const soldOut = (w: number, h: number) =>
  place(
    w / 2,
    h / 2,
    blob(roundRect(-54, -22, 108, 44, 6), CREAM, { rim: 4, rimColour: '#c5301f', bottom: 0.08 }) +
      path(roundRect(-49, -17, 98, 34, 3), { stroke: '#c5301f', width: 1.5 }) +
      label('已售完', 0, 10, 'head', { size: 27, fill: '#c5301f' }),
    1,
    -12,
  );

/**
 * Only the shadow follows the height. The cushion itself lies between about 3 and 48 whatever h
 * is, so at 56 the shadow, from 33 to 55, shows below it. A much lower picture would cut the
 * cushion off.
 */
export const cushion = (w: number, h: number) =>
  ellipse(w / 2, h - 12, w / 2 - 2, 11, { fill: SHADE, alpha: 0.4 }) +
  blob(`M18,6 Q${w / 2},0 ${w - 18},6 Q${w - 10},22 ${w - 5},42 Q${w / 2},54 5,42 Q10,22 18,6 Z`, '#e0a838', {
    rim: 3,
  });
