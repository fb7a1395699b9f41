/** Pictures of things from two open icon sets, brought into the game's style. Both stand in CREDITS.md. */
import { createRequire } from 'node:module';
import { dark, light } from './colour';
import { define, gradient } from './paint';
import { path, place } from './shape';

interface IconSet {
  width?: number;
  icons: Record<string, { body: string; width?: number }>;
  aliases?: Record<string, { parent: string }>;
}
const load = createRequire(import.meta.url);
const shapes = load('@iconify-json/game-icons/icons.json') as IconSet;
const things = load('@iconify-json/noto/icons.json') as IconSet;

const bevel = () =>
  define(
    'filter',
    'x="-10%" y="-10%" width="120%" height="125%"',
    '<feGaussianBlur in="SourceAlpha" stdDeviation="7" result="b"/>' +
      '<feSpecularLighting in="b" surfaceScale="9" specularConstant="1.15" specularExponent="22" ' +
      'lighting-color="#fff6dc" result="s"><feDistantLight azimuth="235" elevation="48"/></feSpecularLighting>' +
      '<feComposite in="s" in2="SourceAlpha" operator="in" result="s2"/>' +
      '<feComposite in="SourceGraphic" in2="s2" operator="arithmetic" k2="1" k3=".75"/>',
  );

function outlineOf(name: string): string {
  const body = shapes.icons[name]?.body;
  if (!body) throw new Error(`There is no icon "${name}".`);
  return [...body.matchAll(/d="([^"]+)"/g)].map((match) => match[1]).join(' ');
}

/** The bare sign, for where it is shown very small. */
export const flatIcon = (name: string, x: number, y: number, size: number, colour: string) =>
  place(x, y, path(outlineOf(name), { fill: colour }), size / 512);

/** A one-coloured sign with rim, bevel and shadow; `size` is the side of its square. */
export function icon(name: string, x: number, y: number, size: number, colour: string, foot = colour): string {
  const d = outlineOf(name);
  const face = gradient(
    [
      [0, light(colour, 0.62)],
      [0.45, colour],
      [1, dark(foot, 0.42)],
    ],
    0,
    0,
    0.35,
    1,
  );
  const rim = dark(colour, 0.82);
  return place(
    x,
    y,
    place(8, 18, path(d, { fill: '#000', alpha: 0.35 })) +
      path(d, { fill: rim, stroke: rim, width: 26 }) +
      `<g filter="${bevel()}">${path(d, { fill: face })}</g>`,
    size / 512,
  );
}

const darkRim = () =>
  define(
    'filter',
    'x="-10%" y="-10%" width="120%" height="125%"',
    '<feMorphology in="SourceAlpha" operator="dilate" radius="2" result="d"/><feFlood flood-color="#2a1410"/>' +
      '<feComposite in2="d" operator="in" result="o"/><feOffset in="o" dx="1" dy="3" result="s"/>' +
      '<feComponentTransfer in="s" result="t"><feFuncA type="linear" slope=".4"/></feComponentTransfer>' +
      '<feMerge><feMergeNode in="t"/><feMergeNode in="o"/><feMergeNode in="SourceGraphic"/></feMerge>',
  );

/** A colourful thing with the dark rim of the game. */
export function thing(name: string, x: number, y: number, size: number): string {
  const found = things.icons[name] ?? things.icons[things.aliases?.[name]?.parent ?? ''];
  if (!found) throw new Error(`There is no icon "${name}".`);
  // Its inner names get the icon's own, so that several things fit into one picture.
  const own = `n-${name}-`;
  const body = found.body
    .replace(/id="([^"]+)"/g, `id="${own}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${own}$1)`)
    .replace(/href="#([^"]+)"/g, `href="#${own}$1"`);
  const scale = size / (found.width ?? things.width ?? 128);
  return `<g filter="${darkRim()}">${place(x, y, body, scale)}</g>`;
}
