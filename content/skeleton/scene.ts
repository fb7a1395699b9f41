import type { Clip, Key, Shade } from './clip';
import { puppetOf, type Thing } from './puppet';
import type { Puppet } from './skeleton';
import type { Drawing } from './takeApart';

/** Takes out of a still picture what moves, and adds it to the scene together with light and smoke. */
export type Life = (scene: Scene, drawing: Drawing) => void;

interface Motion {
  bone?: Key[];
  shade?: Shade[];
}

/** A skeleton under construction: things that each move by themselves, in one loop. */
export class Scene {
  /** Seconds of the loop. */
  readonly length: number;
  private readonly _things: Record<string, Thing> = {};
  private readonly _clip: Clip & Required<Pick<Clip, 'shades'>>;

  constructor(length: number) {
    this.length = length;
    this._clip = { length, loop: true, bones: {}, shades: {} };
  }

  /** Adds a drawing above what was added before. The name it gets can carry other things. */
  add(svg: string, x = 0, y = 0, { bone, shade }: Motion = {}, more: Omit<Thing, 'svg' | 'x' | 'y'> = {}): string {
    const name = `p${Object.keys(this._things).length}`;
    this._things[name] = { svg, x, y, ...more };
    if (bone) this._clip.bones[name] = bone;
    if (shade) this._clip.shades[name] = shade;
    return name;
  }

  /** What stands still lies behind everything. `unit`: points for each drawing unit. */
  puppet(still: string, unit = 1, scale = 2): Puppet {
    return puppetOf({ still: { svg: still }, ...this._things }, { ani_stand: this._clip }, unit, scale);
  }
}
