import type { Stop } from '../../../draw/paint';
import type { Cover, Surface } from './surfaces';

type Hills = readonly [top: string, foot: string];

/** How a part of the world looks; its road, its battlefield and its place on the world map are all drawn from this. */
export interface Land {
  name: string;
  sky: readonly Stop[];
  /** With its rays it reaches 300 to each side, which must stay within the road's picture. */
  sun: readonly [x: number, y: number, radius: number, colour: string];
  clouds: string;
  hills: readonly [far: Hills, near: Hills];
  lawn: string;
  cover: Cover;
  road: string;
  surface: Surface;
  /** What grows or stands beside the road, on 0,0. */
  plant(seed: number): string;
  landmark(): string;
  /** What the air carries. */
  air(w: number, h: number): string;
}
