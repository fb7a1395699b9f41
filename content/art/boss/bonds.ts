/** What holds a boss down. */
import { disc, line, path, place } from '../../draw/shape';
import { talisman } from '../common/tokens';

const LINK = 22;

/** Hangs between two points, `sag` below the straight line. */
export function chain(x0: number, y0: number, x1: number, y1: number, sag: number, iron = '#a8a4b8'): string {
  const count = Math.round(Math.hypot(x1 - x0, y1 - y0) / LINK);
  const link = (index: number) => {
    const way = index / count;
    const turn = (Math.atan2(y1 - y0 + 4 * sag * (1 - 2 * way), x1 - x0) * 180) / Math.PI;
    const shape = index % 2 ? 'M-13,0 H13' : disc(0, 0, 14, 9);
    const drawing = path(shape, { stroke: '#241828', width: 10 }) + line(shape, iron, 5);
    return place(x0 + (x1 - x0) * way, y0 + (y1 - y0) * way + 4 * sag * way * (1 - way), drawing, 1, turn);
  };
  const all = Array.from({ length: count + 1 }, (_, index) => index);
  // The links that are seen from their edge lie over the others.
  return all
    .sort((a, b) => (a % 2) - (b % 2))
    .map(link)
    .join('');
}

/** A paper charm that hangs from a point. */
export const charm = (x: number, y: number, size: number, turn: number) =>
  place(x, y, place(-56, -8, talisman()), size, turn);
