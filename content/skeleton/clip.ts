/** What a skeleton does, written as the poses that matter; the times between them follow from their easing. */

/** The way into a pose. */
export const EASES = {
  /** Starts and ends gently. */
  soft: [0.4, 0, 0.6, 1],
  out: [0.1, 0.65, 0.35, 1],
  in: [0.65, 0, 0.95, 0.5],
  /** Late and hard: a blow. */
  hit: [0.7, 0, 1, 0.7],
  /** A little too far, then back. */
  over: [0.25, 0.6, 0.45, 1.25],
  even: null,
  /** At once, when its time has come. */
  jump: 'stepped',
} as const satisfies Record<string, readonly number[] | null | 'stepped'>;
export type Ease = keyof typeof EASES;

/** A bone at a moment (seconds), told from its rest: shifts in drawing units with y up, degrees against the clock. */
export interface Key {
  at: number;
  ease?: Ease;
  x?: number;
  y?: number;
  turn?: number;
  scaleX?: number;
  scaleY?: number;
}

export interface Shade {
  at: number;
  ease?: Ease;
  alpha: number;
  /** "ffcc88" lies over the part's own colours. */
  tint?: string;
}

export interface Clip {
  /** Seconds. */
  length: number;
  loop?: boolean;
  bones: Record<string, Key[]>;
  /** By part: which of its pictures shows; null is none. */
  pictures?: Record<string, { at: number; name: string | null }[]>;
  shades?: Record<string, Shade[]>;
  labels?: { at: number; name: string; int?: number }[];
}
