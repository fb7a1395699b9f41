import type { CurveFile } from './channel';

interface Key {
  time?: number;
  curve?: CurveFile;
}

/** What the skeletons' JSON holds. Places are in units with y upwards, turns in degrees against the clock. */
export interface SkeletonFile {
  bones: readonly {
    name: string;
    parent?: string;
    x?: number;
    y?: number;
    rotation?: number;
    scaleX?: number;
    scaleY?: number;
    shearX?: number;
    shearY?: number;
    transform?: string;
  }[];
  /** In drawing order. */
  slots: readonly { name: string; bone: string; color?: string; attachment?: string | null; blend?: string }[];
  /** By skin, slot and name. */
  skins: Readonly<Record<string, Readonly<Record<string, Readonly<Record<string, AttachmentFile>>>>>>;
  events?: Readonly<Record<string, { int?: number }>>;
  animations: Readonly<Record<string, ClipFile>>;
  /** Where the pictures lie in the skeleton's own one: x, y, width, height. */
  regions: Readonly<Record<string, readonly number[]>>;
}

export interface AttachmentFile {
  type?: string;
  path?: string;
  x?: number;
  y?: number;
  rotation?: number;
  scaleX?: number;
  scaleY?: number;
  width: number;
  height: number;
  color?: string;
}

export interface ClipFile {
  bones?: Readonly<
    Record<
      string,
      {
        rotate?: readonly (Key & { angle?: number })[];
        translate?: readonly (Key & { x?: number; y?: number })[];
        scale?: readonly (Key & { x?: number; y?: number })[];
        shear?: readonly (Key & { x?: number; y?: number })[];
      }
    >
  >;
  slots?: Readonly<
    Record<
      string,
      {
        attachment?: readonly { time?: number; name: string | null }[];
        color?: readonly (Key & { color: string })[];
      }
    >
  >;
  drawOrder?: readonly { time?: number; offsets?: readonly { slot: string; offset: number }[] }[];
  events?: readonly { time?: number; name: string; int?: number }[];
}
