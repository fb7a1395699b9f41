import { clipped } from '../../draw/paint';
import { path, roundRect } from '../../draw/shape';
import type { Picture } from '../picture';

/** A scene in a golden frame, as it stands at the head of a panel. */
export function framed(address: string, width: number, height: number, scene: () => string): Picture {
  const shape = roundRect(3, 3, width - 6, height - 6, 14);
  const draw = () =>
    clipped(shape, scene()) +
    path(shape, { stroke: '#2a1408', width: 5 }) +
    path(roundRect(6, 6, width - 12, height - 12, 11), { stroke: '#f0c04a', width: 3 });
  return { address, width, height, scale: 1.5, room: 320, draw };
}
