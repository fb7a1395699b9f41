/** Shapes as SVG text. Every drawing function of the game gives such text. */
import { colours, dark, light } from './colour';
import { clipped, gradient } from './paint';

export interface Style {
  fill?: string;
  stroke?: string;
  /** Of the stroke. */
  width?: number;
  alpha?: number;
  dash?: string;
}

function attributes({ fill, stroke, width, alpha, dash }: Style): string {
  let text = ` fill="${fill ?? (stroke ? 'none' : '#000')}"`;
  if (stroke) text += ` stroke="${stroke}" stroke-width="${width ?? 2}"`;
  if (alpha !== undefined) text += ` opacity="${alpha}"`;
  if (dash) text += ` stroke-dasharray="${dash}"`;
  return text;
}

export const path = (d: string, style: Style) => `<path d="${d}"${attributes(style)}/>`;
export const circle = (x: number, y: number, r: number, style: Style) =>
  `<circle cx="${x}" cy="${y}" r="${r}"${attributes(style)}/>`;
export const ellipse = (x: number, y: number, rx: number, ry: number, style: Style) =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}"${attributes(style)}/>`;
export const rect = (x: number, y: number, width: number, height: number, style: Style) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}"${attributes(style)}/>`;
export const line = (d: string, stroke: string, width = 2.5, alpha?: number) => path(d, { stroke, width, alpha });

/** Paths for `path` and `blob`. */
export const roundRect = (x: number, y: number, w: number, h: number, r: number) =>
  `M${x + r},${y} H${x + w - r} Q${x + w},${y} ${x + w},${y + r} V${y + h - r} Q${x + w},${y + h} ${x + w - r},${y + h} ` +
  `H${x + r} Q${x},${y + h} ${x},${y + h - r} V${y + r} Q${x},${y} ${x + r},${y} Z`;
export const disc = (x: number, y: number, rx: number, ry = rx) =>
  `M${x - rx},${y} a${rx},${ry} 0 1 1 ${2 * rx},0 a${rx},${ry} 0 1 1 ${-2 * rx},0 Z`;

/** A drawing elsewhere, larger, turned or mirrored (a negative scale). */
export function place(x: number, y: number, drawing: string, scale = 1, turn = 0, scaleY = Math.abs(scale)): string {
  const rotate = turn ? ` rotate(${turn})` : '';
  const size = scale === 1 && scaleY === 1 ? '' : ` scale(${scale},${scaleY})`;
  return `<g transform="translate(${x},${y})${rotate}${size}">${drawing}</g>`;
}
/** So many drawings, one over the other. */
export const repeated = (count: number, draw: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => draw(index)).join('');

/** So many drawings, turned about the origin in equal steps; `first` is the turn of the first, in degrees. */
export const around = (count: number, draw: (index: number) => string, first = 0) =>
  repeated(count, (index) => place(0, 0, draw(index), 1, first + (index * 360) / count));

export const faded = (alpha: number, drawing: string) => `<g opacity="${alpha}">${drawing}</g>`;

export interface BlobStyle {
  /** Width of the rim; 0 leaves it out. */
  rim?: number;
  rimColour?: string;
  /** Paths that lie on the shape as shade or light, clipped to it. */
  shades?: readonly string[];
  lights?: readonly string[];
  shadeAlpha?: number;
  lightAlpha?: number;
  /** How far the gradient turns light at the top and dark at the bottom. */
  top?: number;
  bottom?: number;
  /** Any drawing clipped to the shape. */
  inside?: string;
}

/** The brush stroke of the whole game: several paths that read as one shape, with rim, light and shade. */
export function blob(paths: string | readonly string[], colour: string, style: BlobStyle = {}): string {
  const { rim = 5, rimColour = dark(colour, 0.63), shades = [], lights = [], inside = '' } = style;
  const all = [paths].flat();
  const face = gradient(
    [
      [0, light(colour, style.top ?? 0.17)],
      [0.55, colour],
      [1, dark(colour, style.bottom ?? 0.3)],
    ],
    0,
    0,
    0.25,
    1,
  );
  const on =
    shades.map((d) => path(d, { fill: dark(colour, 0.75), alpha: style.shadeAlpha ?? 0.3 })).join('') +
    lights.map((d) => path(d, { fill: light(colour, 0.75), alpha: style.lightAlpha ?? 0.38 })).join('') +
    inside;
  return (
    (rim > 0 ? all.map((d) => path(d, { fill: rimColour, stroke: rimColour, width: rim })).join('') : '') +
    all.map((d) => path(d, { fill: face })).join('') +
    (on ? clipped(all, on) : '')
  );
}

/** A metal or silk edge: dark rim, colour, thin light. */
export const edge = (d: string, width = 7, colour: string = colours.gold) =>
  line(d, dark(colour, 0.6), width + 3) + line(d, colour, width) + line(d, light(colour, 0.6), width * 0.3, 0.8);

/** A bent strand for hair, ribbons and horns: from a base of a width to a tip, bent sideways. */
export function lock(x0: number, y0: number, x1: number, y1: number, width: number, bend = 0, tip = 0): string {
  const dx = x1 - x0;
  const dy = y1 - y0;
  const length = Math.hypot(dx, dy) || 1;
  const nx = -dy / length;
  const ny = dx / length;
  const half = width / 2;
  const mx = x0 + dx * 0.55 + nx * bend;
  const my = y0 + dy * 0.55 + ny * bend;
  const point = (x: number, y: number, side: number) => `${(x + nx * side).toFixed(1)},${(y + ny * side).toFixed(1)}`;
  return (
    `M${point(x0, y0, half)} Q${point(mx, my, half * 0.95)} ${point(x1, y1, tip)} ` +
    `L${point(x1, y1, -tip)} Q${point(mx, my, -half * 0.95)} ${point(x0, y0, -half)} Z`
  );
}

export type Strand = Parameters<typeof lock>;
/** Many strands at once, as the paths of one blob. */
export const locks = (strands: readonly Readonly<Strand>[]) => strands.map((strand) => lock(...strand));
