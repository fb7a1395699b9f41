/** A creature under construction: bones, parts and legs, all as large as the creature. */
import { beastHead } from '../../draw/figure/beasts/beastHead';
import { features, type Mood } from '../../draw/figure/head/face';
import type { Look } from '../../draw/figure/look';
import { angleOf, type Bone, type Part, placeBones, reach } from '../../draw/figure/rig';
import { place } from '../../draw/shape';
import type { Loose } from '../../skeleton/hang';
import type { Move } from '../move';

export type CreatureMoves = Readonly<Record<string, Move>>;

/** A leg of two parts that keeps its foot on the ground. */
interface Leg {
  name: string;
  foot: number;
  upper: number;
  lower: number;
  /** 1: the knee goes to the front. */
  bend: number;
}

const MOODS = ['shut', 'shout'] as const satisfies readonly Mood[];
const SOLE = 8;

export class CreatureRig {
  readonly bones: Bone[] = [
    { name: 'root', x: 0, y: 0, rotation: 0 },
    { name: 'body', parent: 'root', x: 0, y: 0, rotation: 0 },
  ];
  readonly parts: Part[] = [];
  readonly legs: Leg[] = [];
  loose: Loose = {};
  readonly size: number;

  constructor(size: number) {
    this.size = size;
  }

  bone(name: string, parent: string, x = 0, y = 0, rotation = 0): void {
    this.bones.push({ name, parent, x: x * this.size, y: y * this.size, rotation });
  }

  part(name: string, bone: string, z: number, svg: string | undefined, alternatives?: Record<string, string>): void {
    if (!svg) return;
    const sized = (drawing: string) => (this.size === 1 ? drawing : place(0, 0, drawing, this.size));
    const others = alternatives && {
      alternatives: Object.fromEntries(Object.entries(alternatives).map(([key, drawing]) => [key, sized(drawing)])),
    };
    this.parts.push({ name, bone, z, svg: sized(svg), ...others });
  }

  leg(name: string, parent: string, x: number, y: number, foot: number, upper: number, lower: number, bend = 1): void {
    this.bone(name, parent, x, y);
    this.bone(`${name}2`, name, 0, -upper);
    this.legs.push({ name, foot: foot * this.size, upper: upper * this.size, lower: lower * this.size, bend });
  }

  /** Once all bones are there: turns the legs so that their feet stand on the ground. */
  standUp(): void {
    const places = placeBones(this.bones);
    for (const { name, foot, upper, lower, bend } of this.legs) {
      const [bone, shin] = [this.find(name), this.find(`${name}2`)];
      const joint = places.get(name)!;
      const [thigh, knee] = reach(foot - joint[4], SOLE - joint[5], upper, lower, bend);
      bone.rotation = thigh - angleOf(places.get(bone.parent!)!);
      shin.rotation = knee;
    }
  }

  find(name: string): Bone {
    return this.bones.find((bone) => bone.name === name)!;
  }

  /** An animal's head, its neck at the bone's point. */
  wearBeastHead(look: Look, bone: string, z: number, size: number, [x, y]: readonly [number, number] = [0, 0]): void {
    const head = beastHead(look);
    const on = (drawing: string) => drawing && place(-236 * size + x, -292 * size + y, drawing, size);
    this.part('mane', bone, z - 1, on(head.rear));
    this.part('head', bone, z, on(head.skull));
    this.part(
      'face',
      bone,
      z + 0.1,
      on(head.features('rest')),
      moods((mood) => on(head.features(mood))),
    );
    this.part('top', bone, z + 0.2, on(head.top));
  }

  /** Only eyes, brows and mouth, for things without a head of their own. */
  wearFace(look: Look, bone: string, z: number, size: number, y = 0): void {
    const on = (mood: Mood) => place(-226 * size, y - 230 * size, features(look, mood), size);
    this.part('face', bone, z, on('rest'), moods(on));
  }
}

export const moods = (draw: (mood: Mood) => string) => Object.fromEntries(MOODS.map((mood) => [mood, draw(mood)]));
export { SOLE };
