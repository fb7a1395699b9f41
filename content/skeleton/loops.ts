/** Motions without an end. All take the length of the loop, in which their rounds fit without a seam. */
import type { Key, Shade } from './clip';

type Bone = Omit<Key, 'at' | 'ease'>;

/** To and fro between two states, gently. */
export function between<T extends object>(length: number, rounds: number, one: T, other: T): (T & { at: number })[] {
  return Array.from({ length: rounds * 2 + 1 }, (_, i) => ({
    at: (length * i) / (rounds * 2),
    ease: 'soft',
    ...(i % 2 ? other : one),
  }));
}

/** Round and round; a negative number of rounds goes with the clock. */
export const around = (length: number, rounds: number): Key[] =>
  Array.from({ length: Math.abs(rounds) * 4 + 1 }, (_, i) => ({
    at: (length * i) / (Math.abs(rounds) * 4),
    ease: 'even',
    turn: i * 90 * Math.sign(rounds),
  }));

/** Like a flame: never the same twice in a row. */
export const flicker = (length: number, seed: number, low: number, high: number): Shade[] => {
  const steps = Math.round(length * 6);
  return Array.from({ length: steps + 1 }, (_, i) => ({
    at: (length * i) / steps,
    alpha: low + (high - low) * (0.5 + 0.5 * Math.sin((i % steps) * 2.4 + seed * 1.7) * Math.cos((i % steps) * 1.1)),
  }));
};

export interface Way {
  /** From where it appears to where it is gone. */
  from: Bone;
  to: Bone;
  /** How clearly it is seen on its way. */
  alpha?: number;
}

const mixed = (from: number, to: number, part: number) => from + (to - from) * part;
const FIELDS = ['x', 'y', 'turn', 'scaleX', 'scaleY'] as const;

function along({ from, to }: Way, part: number): Bone {
  const state: Bone = {};
  for (const field of FIELDS) {
    const rest = field.startsWith('scale') ? 1 : 0;
    if (from[field] !== undefined || to[field] !== undefined)
      state[field] = mixed(from[field] ?? rest, to[field] ?? rest, part);
  }
  return state;
}

/** Fades in and out at the ends of the way. */
const EDGES = [0, 0.2, 0.65, 1];
const seen = (part: number, alpha: number) => alpha * Math.min(1, part / EDGES[1]!, (1 - part) / (1 - EDGES[2]!));

/** Goes a way again and again, such as smoke, sparks and petals; `begun` is how far it is at the start of the loop. */
export function stream(length: number, rounds: number, begun: number, way: Way): { bone: Key[]; shade: Shade[] } {
  const alpha = way.alpha ?? 1;
  const time = length / rounds;
  const bone: Key[] = [{ at: 0, ...along(way, begun) }];
  const shade: Shade[] = [{ at: 0, alpha: seen(begun, alpha) }];
  for (let round = 0; round <= rounds; round++) {
    const start = (round - begun) * time;
    for (const edge of EDGES) {
      const at = start + edge * time;
      if (at > 0.001 && at < length - 0.001) shade.push({ at, ease: 'even', alpha: seen(edge, alpha) });
    }
    const end = start + time;
    if (end <= 0.001 || end >= length - 0.001) continue;
    bone.push({ at: end, ease: 'even', ...along(way, 1) }, { at: end + 0.02, ease: 'jump', ...along(way, 0) });
  }
  bone.push({ at: length, ease: 'even', ...along(way, begun) });
  shade.push({ at: length, ease: 'even', alpha: seen(begun, alpha) });
  return { bone, shade };
}
