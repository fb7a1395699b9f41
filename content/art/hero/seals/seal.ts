/** A seal: a block of precious stone on a golden foot, a sign cut into each face, and a beast for its handle. */
import { colours, dark, light, mix } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { icon } from '../../../draw/icon';
import { gradient } from '../../../draw/paint';
import { blob, circle, ellipse, line, path, place, rect } from '../../../draw/shape';
import { label } from '../../../draw/text';

export interface SealLook {
  stone: string;
  /** The icon that is carved on top, and its colour. */
  beast: string;
  beastColour: string;
  sides: number;
  /** In parts of a side; at 0 a corner points to the viewer. */
  turn: number;
  /** One for each face that is seen, from the left. */
  signs: string;
  cord: string;
}

export const SEAL_SIZE = 320;
const MIDDLE = SEAL_SIZE / 2;
/** How flat a circle on the ground looks. */
const TILT = 0.27;

type Point = readonly [x: number, y: number];
/** Draws on a face as if it were flat. */
type Carving = (width: number, height: number, index: number, colour: string) => string;

function prism(
  { sides, turn }: SealLook,
  radius: number,
  top: number,
  height: number,
  colour: string,
  carve?: Carving,
) {
  const corners = Array.from({ length: sides }, (_, index): Point => {
    const angle = ((index + turn) * 2 * Math.PI) / sides;
    return [MIDDLE + radius * Math.sin(angle), top + radius * TILT * Math.cos(angle)];
  });
  const seen = corners
    .map((from, index) => [from, corners[(index + 1) % sides]!] as const)
    .filter(([from, to]) => to[0] - from[0] > 1)
    .sort(([a], [b]) => a[0] - b[0]);
  const rim = { stroke: dark(colour, 0.72), width: 3.5 };
  const faces = seen.map(([[x0, y0], [x1, y1]], index) => {
    const lit = mix(light(colour, 0.22), dark(colour, 0.34), (x0 + x1) / 2 / SEAL_SIZE);
    const fill = gradient([
      [0, light(lit, 0.25)],
      [1, dark(lit, 0.25)],
    ]);
    const width = x1 - x0;
    const face =
      rect(0, 0, width, height, { fill, ...rim }) +
      line(`M4,4 H${width - 4}`, light(colour, 0.75), 2, 0.8) +
      (carve?.(width, height, index, lit) ?? '');
    return `<g transform="matrix(1,${(y1 - y0) / width},0,1,${x0},${y0})">${face}</g>`;
  });
  const lid = gradient([
    [0, light(colour, 0.15)],
    [1, light(colour, 0.6)],
  ]);
  return faces.join('') + path(`M${corners.join(' L')} Z`, { fill: lid, ...rim });
}

/** A band of square spirals. */
const fret: Carving = (width, height, _index, colour) => {
  const count = Math.max(1, Math.round((width - 8) / 17));
  const hooks = Array.from(
    { length: count },
    (_, at) => `M${6 + (at * (width - 8)) / count},${height - 4} v-9 h11 v6 h-6`,
  );
  return line(hooks.join(' '), dark(colour, 0.55), 1.8);
};

const inscription =
  (signs: string): Carving =>
  (width, height, index, colour) =>
    rect(9, 11, width - 18, height - 22, { fill: dark(colour, 0.3), stroke: dark(colour, 0.6), width: 2 }) +
    line(`M9,${height - 9} H${width - 7} V11`, light(colour, 0.6), 1.6, 0.8) +
    place(
      width / 2,
      height / 2 + 19,
      label(signs[index] ?? '', 0, 0, 'title', { size: 58, fill: '#ffe9a0', stroke: dark(colour, 0.75), width: 5 }),
      Math.min(1.15, (width - 20) / 62),
      0,
      1,
    );

const tassel = (colour: string) =>
  line('M186,158 C246,150 296,150 298,200', dark(colour, 0.65), 8) +
  line('M186,158 C246,150 296,150 298,200', colour, 4.5) +
  blob('M292,214 H304 L312,268 Q298,275 284,268 Z', colour, { rim: 4 }) +
  line('M294,224 L291,266 M298,224 V268 M302,224 L305,266', dark(colour, 0.4), 1.4) +
  circle(298, 207, 9, { fill: colours.gold, stroke: dark(colours.gold, 0.65), width: 2.5 });

export const seal = (look: SealLook): string =>
  prism(look, 134, 258, 19, colours.gold, fret) +
  prism(look, 120, 172, 86, look.stone, inscription(look.signs)) +
  prism(look, 92, 152, 18, colours.gold, fret) +
  tassel(look.cord) +
  ellipse(MIDDLE, 154, 56, 12, { fill: colours.rim, alpha: 0.3 }) +
  icon(look.beast, MIDDLE - 82, 4, 164, look.beastColour, look.stone) +
  glow(74, 180, 16, '#ffffff', 0.9);
