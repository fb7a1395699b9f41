/** Heroes cut to a shape: heads on icons, busts on cards. */
import type { Look } from '../../draw/figure/look';
import { cardView, headView, type View } from '../../draw/figure/views';
import { clipped } from '../../draw/paint';
import { place } from '../../draw/shape';

const zoomed = ({ drawing, window: [x, y, width] }: View, left: number, top: number, size: number) => {
  const scale = size / width;
  return place(left - x * scale, top - y * scale, drawing, scale);
};

/** The head fills the square; what reaches over `shape` is cut off. */
export const head = (look: Look, left: number, top: number, size: number, shape: string) =>
  clipped(shape, zoomed(headView(look), left, top, size));

/** Head and shoulders, as wide as `width`. */
export const bust = (look: Look, left: number, top: number, width: number, height: number, shape: string) =>
  clipped(shape, zoomed(cardView(look, height / width), left, top, width));

/** Without a frame, for icons that may reach over their edge. */
export const looseHead = (look: Look, left: number, top: number, size: number) =>
  zoomed(headView(look), left, top, size);
