/** The upper part of a figure: on a card, as a head. */
import type { Window } from '../raster';
import { human } from './human';
import type { Look } from './look';
import { figure, placeBones } from './rig';

export interface View {
  drawing: string;
  /** The part of the drawing to show, in figure units. */
  window: Window;
}

/** Parts that a portrait never reaches, so that the renderer need not work on them. */
const BELOW = /^(leg|shin|ride|lower|skirt2|cape3|hair3)/;

function portrait(look: Look) {
  const { bones, parts, build } = human(look);
  const drawing = figure(
    bones,
    parts.filter((part) => look.headless || !BELOW.test(part.name)),
  );
  const at = placeBones(bones).get(look.headless ? 'chest' : 'head')!;
  if (look.headless) return { drawing, x: at[4], y: -(at[5] + build.T * 0.5), size: 0.9 };
  return { drawing, x: at[4] + 2 * build.head, y: -(at[5] + 84 * build.head), size: build.head };
}

/** Head and shoulders for a card; `ratio` is height by width. */
export function cardView(look: Look, ratio = 1.36): View {
  const { drawing, x, y, size } = portrait(look);
  const width = 300 * size ** 0.8;
  return { drawing, window: [x - width * 0.5, y - width * 0.66, width, width * ratio] };
}

export function headView(look: Look): View {
  const { drawing, x, y, size } = portrait(look);
  const radius = 128 * size;
  return { drawing, window: [x - radius, y - radius * 1.02, 2 * radius, 2 * radius] };
}
