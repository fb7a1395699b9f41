/**
 * Gradients and clip paths. Drawing code only sees references; a definition is named by its content, so the same
 * drawing is always the same text, and `definitionsFor` brings what a finished picture refers to.
 */

export type Stop = readonly [at: number, colour: string, alpha?: number];

const definitions = new Map<string, string>();

/** Two rounds of FNV with different seeds: 64 bits are enough for every definition of the game. */
function nameOf(content: string): string {
  let a = 2166136261;
  let b = 84696351;
  for (let i = 0; i < content.length; i++) {
    const code = content.charCodeAt(i);
    a = Math.imul(a ^ code, 16777619);
    b = Math.imul(b ^ code, 709607);
  }
  return `d${(a >>> 0).toString(36)}${(b >>> 0).toString(36)}`;
}

/** Registers an element that others refer to; gives `url(#id)`. */
export function define(tag: string, attributes: string, content: string): string {
  const id = nameOf(`${tag} ${attributes} ${content}`);
  if (!definitions.has(id)) definitions.set(id, `<${tag} id="${id}" ${attributes}>${content}</${tag}>`);
  return `url(#${id})`;
}

const stopsOf = (stops: readonly Stop[]) =>
  stops
    .map(([at, colour, alpha]) => {
      const opacity = alpha === undefined ? '' : ` stop-opacity="${alpha}"`;
      return `<stop offset="${at}" stop-color="${colour}"${opacity}/>`;
    })
    .join('');

/** From top to bottom, unless told otherwise; in parts of the painted shape. */
export const gradient = (stops: readonly Stop[], x1 = 0, y1 = 0, x2 = 0, y2 = 1) =>
  define('linearGradient', `x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"`, stopsOf(stops));

export const radial = (stops: readonly Stop[], x = 0.5, y = 0.5, radius = 0.5) =>
  define('radialGradient', `cx="${x}" cy="${y}" r="${radius}"`, stopsOf(stops));

/** The same in the coordinates of the drawing, for several shapes under one light. */
export const radialAt = (stops: readonly Stop[], x: number, y: number, radius: number) =>
  define('radialGradient', `gradientUnits="userSpaceOnUse" cx="${x}" cy="${y}" r="${radius}"`, stopsOf(stops));

/** Shows the content only inside the paths. */
export function clipped(paths: string | readonly string[], content: string): string {
  // One element for each path: the renderer cuts holes where paths of one element overlap.
  const shapes = [paths].flat().map((d) => `<path d="${d}"/>`);
  return `<g clip-path="${define('clipPath', '', shapes.join(''))}">${content}</g>`;
}

/** The definitions that a drawing needs, also those that other definitions refer to. */
export function definitionsFor(drawing: string): string {
  const needed = new Map<string, string>();
  const collect = (text: string) => {
    for (const [, id] of text.matchAll(/url\(#(d[0-9a-z]+)\)/g)) {
      const definition = definitions.get(id!);
      if (!definition || needed.has(id!)) continue;
      needed.set(id!, definition);
      collect(definition);
    }
  };
  collect(drawing);
  return needed.size > 0 ? `<defs>${[...needed.values()].join('')}</defs>` : '';
}
