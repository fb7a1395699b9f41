/**
 * A rig is a list of bones and a list of parts, each drawn in the space of its bone. Bones follow the skeleton format
 * (y up, turns counter-clockwise); drawings have y down.
 */

export interface Bone {
  name: string;
  parent?: string;
  x: number;
  y: number;
  rotation: number;
}

export interface Part {
  name: string;
  bone: string;
  /** Higher ones lie in front. */
  z: number;
  svg: string;
  /** Other pictures of the same part: expressions of a face. */
  alternatives?: Readonly<Record<string, string>>;
  hidden?: boolean;
}

export interface Change {
  x?: number;
  y?: number;
  turn?: number;
  scaleX?: number;
  scaleY?: number;
}

export type Matrix = readonly [number, number, number, number, number, number];

const DEGREE = Math.PI / 180;

const multiply = (m: Matrix, n: Matrix): Matrix => [
  m[0] * n[0] + m[2] * n[1],
  m[1] * n[0] + m[3] * n[1],
  m[0] * n[2] + m[2] * n[3],
  m[1] * n[2] + m[3] * n[3],
  m[0] * n[4] + m[2] * n[5] + m[4],
  m[1] * n[4] + m[3] * n[5] + m[5],
];

function matrix(x: number, y: number, turn: number, scaleX: number, scaleY: number): Matrix {
  const cos = Math.cos(turn * DEGREE);
  const sin = Math.sin(turn * DEGREE);
  return [cos * scaleX, sin * scaleX, -sin * scaleY, cos * scaleY, x, y];
}

/** Where each bone is. `change` may move bones from their resting place. Parents stand before their children. */
export function placeBones(bones: readonly Bone[], change?: (bone: string) => Change | undefined) {
  const places = new Map<string, Matrix>();
  for (const { name, parent, x, y, rotation } of bones) {
    const by = change?.(name) ?? {};
    const own = matrix(x + (by.x ?? 0), y + (by.y ?? 0), rotation + (by.turn ?? 0), by.scaleX ?? 1, by.scaleY ?? 1);
    places.set(name, parent ? multiply(places.get(parent)!, own) : own);
  }
  return places;
}

export const angleOf = (place: Matrix) => Math.atan2(place[1], place[0]) / DEGREE;

const transform = (m: Matrix) =>
  `matrix(${[m[0], -m[1], -m[2], m[3], m[4], -m[5]].map((value) => Number(value.toFixed(4))).join(',')})`;

/** The whole resting figure, its feet at 0,0. */
export function figure(bones: readonly Bone[], parts: readonly Part[]): string {
  const places = placeBones(bones);
  return [...parts]
    .sort((a, b) => a.z - b.z)
    .filter((part) => !part.hidden)
    .map((part) => `<g transform="${transform(places.get(part.bone)!)}">${part.svg}</g>`)
    .join('');
}

/** Turns of the two halves of a limb so that it reaches a point; the knee goes to the front unless `bend` is -1. */
export function reach(dx: number, dy: number, upper: number, lower: number, bend = 1): [upper: number, lower: number] {
  const distance = Math.min(Math.max(Math.hypot(dx, dy), Math.abs(upper - lower) + 1), upper + lower - 0.5);
  const direction = Math.atan2(dx, -dy);
  const atRoot = Math.acos((upper * upper + distance * distance - lower * lower) / (2 * upper * distance));
  const atEnd = Math.acos((lower * lower + distance * distance - upper * upper) / (2 * lower * distance));
  return [(direction - bend * atRoot) / DEGREE, (bend * (atRoot + atEnd)) / DEGREE];
}
