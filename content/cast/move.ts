/** Moves as tables of poses, one line each. */
import { EASES, type Ease } from '../skeleton/clip';
import type { TrailName } from './trails';

export interface Pose {
  at: number;
  ease?: Ease;
  /** Takes everything back to the stance. */
  rest: boolean;
  face?: Face;
  /** Numbers by the name of what they move. What a pose does not name stays as it was. */
  parts: Readonly<Record<string, readonly number[]>>;
}

const FACES = ['calm', 'shut', 'shout'] as const;
type Face = (typeof FACES)[number];

/** Light behind a weapon: from and to when, its turn at both ends, and its size; a negative one is upside down. */
export type Trail = readonly [name: TrailName, from: number, to: number, turn: number, lastTurn: number, size: number];

export interface Move {
  poses: readonly Pose[];
  loop?: boolean;
  /** The moments of contact: each carries one number of damage. */
  hits?: readonly number[];
  trails?: readonly Trail[];
  /** Ends on the ground. */
  falls?: boolean;
  /** When the eyes close for a moment. */
  blinkAt?: number;
}

/**
 * Poses of people name: hip=x,y, chest, head and blade in degrees (the blade's 0 points up, 90 to the front), armed and
 * free=upper,lower for the arm with the weapon and the other one (0 hangs, negative turns to the front), far and near=x,y
 * for the feet, and body=x,y,turn,width,height for the whole figure.
 */
export type FightMoves = Readonly<Record<'ani_attack' | 'ani_skill' | 'ani_skill2', Move>>;

export const lengthOf = (move: Move) => move.poses.at(-1)!.at;

function readPose(line: string): Pose {
  const [at, ...words] = line.trim().split(/\s+/);
  const pose = { at: Number(at), rest: false, parts: {} as Record<string, number[]> } as Pose & { parts: object };
  if (Number.isNaN(pose.at)) throw new Error(`A pose begins with its time: "${line}"`);
  for (const word of words) {
    const [name = '', numbers] = word.split('=');
    if (numbers) Object.assign(pose.parts, { [name]: numbers.split(',').map(Number) });
    else if (name === 'rest') pose.rest = true;
    else if (name in EASES) pose.ease = name as Ease;
    else if (FACES.includes(name as Face)) pose.face = name as Face;
    else throw new Error(`"${word}" is no part of a pose: "${line}"`);
  }
  return pose;
}

/**
 * Each line: the time, the easing into the pose, then what moves, such as "0.37 hit hip=-40,-20 chest=22 shout".
 */
export const poses = (table: string): Pose[] => table.trim().split('\n').map(readPose);
