/*
 * Turns a move's list of poses into a clip for one creature's skeleton. Each pose is merged into
 * the numbers carried from the poses before it, written out for the bones the move names, and used
 * to place the whole skeleton. From those places the legs are solved so that their feet reach
 * their targets. Leg keys are differences from the rotations the rig holds now, so the rig must
 * already be standing.
 */
import { angleOf, placeBones, reach } from '../../draw/figure/rig';
import type { Clip, Key } from '../../skeleton/clip';
import { letHang } from '../../skeleton/hang';
import { clipOf } from '../animate';
import { lengthOf, type Move, type Pose } from '../move';
import { type CreatureRig, SOLE } from './rig';

/** A bone's numbers in a pose: turn, x, y, width, height. */
const REST = [0, 0, 0, 1, 1];

/** Poses of a creature name its bones; "@leg" is where a foot goes. */
export function creatureClip(rig: CreatureRig, move: Move): Clip {
  const { size, legs } = rig;
  const keys: Record<string, Key[]> = {};
  const moved = new Set(move.poses.flatMap((pose) => Object.keys(pose.parts)));
  // A bone named in one pose gets a key in all of them. "@" names match no bone here and are read
  // with the legs instead.
  const bones = rig.bones.map((bone) => bone.name).filter((name) => moved.has(name));
  let now: Pose['parts'] = {};
  for (const pose of move.poses) {
    // A rest pose drops everything carried so far, foot targets too, and ignores its own parts.
    now = pose.rest ? {} : { ...now, ...pose.parts };
    const key = (bone: string, change: Omit<Key, 'at' | 'ease'>) =>
      (keys[bone] ??= []).push({ at: pose.at, ease: pose.ease, ...change });
    const changeOf = (name: string) => {
      const [turn = 0, x = 0, y = 0, scaleX = 1, scaleY = 1] = now[name] ?? REST;
      return { turn, x: x * size, y: y * size, scaleX, scaleY };
    };
    for (const name of bones) key(name, changeOf(name));
    const places = placeBones(rig.bones, changeOf);
    const body = places.get('body')!;
    for (const { name, foot, upper, lower, bend } of legs) {
      const [stepX = 0, stepY = 0] = now[`@${name}`] ?? [];
      const [x, y] = [foot + stepX * size, SOLE + stepY * size];
      const joint = places.get(name)!;
      // The foot target goes through the body's matrix: a foot follows when the body shifts or
      // squashes, but stays planted when just the hip moves.
      const toX = body[0] * x + body[2] * y + body[4] - joint[4];
      const toY = body[1] * x + body[3] * y + body[5] - joint[5];
      const [thigh, knee] = reach(toX, toY, upper, lower, bend);
      const bone = rig.find(name);
      const turn = thigh - angleOf(places.get(bone.parent!)!) - bone.rotation;
      // Takes the shorter way round: 350 becomes -10, so the leg doesn't spin between two keys.
      key(name, { turn: turn - Math.round(turn / 360) * 360 });
      key(`${name}2`, { turn: knee - rig.find(`${name}2`).rotation });
    }
  }
  return letHang(clipOf(move, keys), rig.bones, rig.loose);
}

/** The same move in another time. */
export const stretched = (move: Move, length: number): Move => {
  // From length 1.6 to 2 the pace is 1.25, and a pose at 0.8 moves to 1.
  const pace = length / lengthOf(move);
  return { ...move, poses: move.poses.map((pose) => ({ ...pose, at: pose.at * pace })) };
};

/** A loop that follows functions of 0..1. */
export const wave = (length: number, steps: number, at: (part: number) => Record<string, readonly number[]>): Move => ({
  loop: true,
  poses: Array.from({ length: steps + 1 }, (_, i) => ({
    at: (length * i) / steps,
    rest: false,
    parts: at(i / steps),
  })),
});
/**
 * The phase is a share of a full turn: a phase of 0.25 starts at 1.
 */
export const sin = (part: number, phase = 0) => Math.sin((part + phase) * 2 * Math.PI);

/** Where a foot is in a step: on the ground for half of it, then in the air. */
export function stepping(part: number, stride: number, lift: number): readonly number[] {
  // The foot goes from -stride at 0 to stride at 0.5, then back through the air, highest at 0.75.
  // The part must not be negative, because % keeps the sign.
  const way = part % 1;
  if (way < 0.5) return [-stride + 4 * stride * way, 0];
  return [stride - 4 * stride * (way - 0.5), lift * Math.sin((way - 0.5) * 2 * Math.PI)];
}
