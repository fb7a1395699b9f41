import type { Bone } from '../draw/figure/rig';
import type { Clip } from './clip';
import type { Puppet, SkeletonPart } from './skeleton';

/** A drawing with a bone of its own. Its place counts from the thing that carries it, with y down. */
export interface Thing extends Partial<Pick<SkeletonPart, 'add' | 'detail' | 'hidden' | 'alternatives'>> {
  svg: string;
  x?: number;
  y?: number;
  on?: string;
}

/** Things in their drawing order, those that carry others before them. `unit`: points for each drawing unit. */
export function puppetOf(
  things: Readonly<Record<string, Thing>>,
  clips: Readonly<Record<string, Clip>>,
  unit = 1,
  scale = 2,
): Puppet {
  const bones: Bone[] = [{ name: 'root', x: 0, y: 0, rotation: 0 }];
  const parts = Object.entries(things).map(([name, { x = 0, y = 0, on = 'root', ...part }], z): SkeletonPart => {
    bones.push({ name, parent: on, x, y: -y, rotation: 0 });
    return { name, bone: name, z, ...part };
  });
  return { bones, parts, clips, unit, scale };
}
