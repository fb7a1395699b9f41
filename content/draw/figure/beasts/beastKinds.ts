import type { Drawing } from '../look';
import { hooved } from './hooved';
import { hunters } from './hunters';
import { scaled } from './scaled';

export type Spot = readonly [x: number, y: number];

export interface BeastKind {
  /** Skull and muzzle. */
  base: Drawing;
  /** Behind the head. */
  rear?: Drawing;
  /** Over the eyes. */
  top?: Drawing;
  mouth: Spot | null;
  eyeAt?: readonly [far: Spot, near: Spot];
  /** A long muzzle. */
  long?: 1;
  /** A mouth as wide as the head, as a path. */
  wide?: string;
  /** Eyes that are only lights; eyes that belong to the skull. */
  glow?: 1;
  blank?: 1;
}
export type BeastHeads = Readonly<Record<string, BeastKind>>;

export const beastKinds: BeastHeads = { ...hunters, ...hooved, ...scaled };
