/** Bodies and the ways they stand. Lengths are figure units: an ordinary hero is about 480 high. */

export interface Build {
  /** Size of the head. */
  head: number;
  /** From hip to neck. */
  T: number;
  /** Half widths of shoulders, waist and hips. */
  sh: number;
  wa: number;
  hp: number;
  /** Upper part, lower part, thickness. */
  arm: readonly [upper: number, lower: number, thick: number];
  leg: readonly [upper: number, lower: number, thick: number];
  /** Degrees that chest and head bend forward. */
  lean: number;
  nod: number;
  /** Half the distance of the feet. */
  step: number;
  /** Speed of the clips, weight of a landing, and the gait. */
  pace: number;
  heavy: number;
  walk: 'skip' | 'glide' | 'march' | 'waddle' | 'shuffle' | 'stomp';
}

const build = (
  head: number,
  [T, sh, wa, hp]: readonly [number, number, number, number],
  arm: Build['arm'],
  leg: Build['leg'],
  [lean, nod, step]: readonly [number, number, number],
  [pace, heavy, walk]: readonly [number, number, Build['walk']],
): Build => ({ head, T, sh, wa, hp, arm, leg, lean, nod, step, pace, heavy, walk });

export const builds = {
  child: build(0.98, [88, 40, 36, 42], [46, 42, 27], [46, 52, 31], [0, 3, 20], [0.85, 0.6, 'skip']),
  slender: build(0.74, [126, 46, 33, 42], [68, 62, 22], [108, 112, 27], [-3, 2, 17], [1, 0.7, 'glide']),
  standard: build(0.82, [118, 55, 44, 48], [61, 56, 29], [90, 96, 34], [2, 0, 27], [1, 1, 'march']),
  broad: build(0.78, [138, 84, 64, 62], [72, 64, 44], [80, 88, 48], [4, -2, 44], [1.1, 1.3, 'march']),
  plump: build(0.82, [124, 66, 96, 84], [62, 54, 38], [60, 66, 44], [-4, 3, 40], [1.1, 1.2, 'waddle']),
  old: build(0.84, [104, 48, 47, 50], [58, 52, 25], [66, 72, 30], [17, -10, 22], [1.15, 0.8, 'shuffle']),
  giant: build(0.62, [204, 130, 94, 84], [118, 108, 70], [82, 90, 66], [9, -6, 62], [1.3, 2, 'stomp']),
};
export type BuildName = keyof typeof builds;

export interface Stance {
  /** The arm with the weapon: degrees of its upper and lower part; 0 hangs, negative turns to the front. */
  armed: readonly [upper: number, lower: number];
  /** Direction of the weapon: 0 up, 90 to the front. */
  blade: number;
  free: readonly [upper: number, lower: number];
  /** How far apart the feet stand. */
  wide?: number;
  /** The weapon lies behind the body. */
  behind?: boolean;
}

export const stances = {
  guard: { armed: [-30, -52], blade: 24, free: [26, -22], wide: 1.5 },
  pole: { armed: [-38, -30], blade: 3, free: [30, -24] },
  shoulder: { armed: [-8, -118], blade: -48, free: [46, -104], behind: true, wide: 1.3 },
  low: { armed: [-40, 4], blade: 118, free: [34, -16], wide: 1.8 },
  raise: { armed: [-118, -38], blade: -22, free: [58, -40], wide: 1.7 },
  plant: { armed: [-26, -84], blade: 178, free: [24, -70] },
  across: { armed: [-16, -74], blade: 62, free: [22, -66], wide: 1.8 },
  back: { armed: [24, 14], blade: -150, free: [-30, -80], wide: 1.7 },
  aim: { armed: [-62, -22], blade: 8, free: [-6, -98], wide: 1.6 },
  cast: { armed: [-34, -82], blade: 8, free: [38, -30] },
  pray: { armed: [-22, -104], blade: 10, free: [10, -112] },
  open: { armed: [-62, -40], blade: 14, free: [64, 42] },
  fists: { armed: [-34, -92], blade: 20, free: [-8, -96], wide: 1.5 },
  hang: { armed: [-26, -16], blade: 150, free: [30, -14] },
  hip: { armed: [-32, -64], blade: 16, free: [54, -112] },
} as const satisfies Record<string, Stance>;
export type StanceName = keyof typeof stances;
