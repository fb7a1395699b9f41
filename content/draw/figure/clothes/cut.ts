/** How clothes are cut: on the joints of a build, from the hip upward and downward. */
import { dark } from '../../colour';
import { blob, disc, edge, line, lock } from '../../shape';
import type { Build } from '../builds';
import { GOLD, gem } from '../materials';

/**
 * After the starting point all steps are relative and multiplied by s, as is the stroke, so a
 * cloud keeps its proportions at any size.
 */
export const cloud = (x: number, y: number, s: number, colour: string, alpha = 0.9) =>
  line(
    `M${x},${y} c${6 * s},${-14 * s} ${24 * s},${-10 * s} ${20 * s},${4 * s} c${-2 * s},${9 * s} ${-14 * s},${7 * s} ${-12 * s},${-1 * s} M${x + 20 * s},${y + 2 * s} c${10 * s},${-10 * s} ${24 * s},${-2 * s} ${17 * s},${9 * s} M${x - 6 * s},${y + 10 * s} h${40 * s}`,
    colour,
    3.4 * s,
    alpha,
  );

/**
 * The lower edge sags to 18 in the middle, so the torso reaches past the hip line and leaves no
 * gap above a skirt.
 */
const trunk = (build: Build) =>
  `M${-build.hp},12 C${-build.wa - 6},${-build.T * 0.3} ${-build.sh - 2},${-build.T * 0.62} ${-build.sh},${-build.T + 26} Q${-build.sh * 0.62},${-build.T - 2} 0,${-build.T - 6} Q${build.sh * 0.62},${-build.T - 2} ${build.sh},${-build.T + 26} C${build.sh + 2},${-build.T * 0.62} ${build.wa + 6},${-build.T * 0.3} ${build.hp},12 Q0,24 ${-build.hp},12 Z`;

/**
 * The left side swells further than the right, by 30 against 16 at the lower control points, so
 * the outline is lopsided.
 */
const belly = (build: Build) =>
  `M${-build.hp},12 C${-build.wa - 30},${-build.T * 0.2} ${-build.wa - 10},${-build.T * 0.72} ${-build.sh},${-build.T + 24} Q0,${-build.T - 16} ${build.sh},${-build.T + 24} C${build.wa + 4},${-build.T * 0.72} ${build.wa + 16},${-build.T * 0.2} ${build.hp},12 Q0,30 ${-build.hp},12 Z`;

/**
 * Both limits are strict: 95 for build.wa with 140 for build.T gives the belly, while exactly 90
 * or exactly 150 falls back to the trunk.
 */
export const body = (build: Build) => (build.wa > 90 && build.T < 150 ? belly(build) : trunk(build));

export const shade = (build: Build) => [
  `M${build.sh * 0.45},${-build.T - 10} H${build.sh + 60} V40 H${build.hp * 0.35} Q${build.sh * 0.75},${-build.T * 0.5} ${build.sh * 0.45},${-build.T - 10} Z`,
];

/**
 * Buckle and gem share one centre, and 11 lies within the band, which runs from 1 to 24 in the
 * middle.
 */
export const belt = (build: Build, colour: string, accent: string) =>
  blob(`M${-build.hp - 3},-6 Q0,8 ${build.hp + 3},-6 L${build.hp + 4},16 Q0,32 ${-build.hp - 4},16 Z`, colour, {
    rim: 4.5,
  }) +
  blob(disc(-build.hp * 0.12, 11, 15, 14), GOLD, { rim: 4 }) +
  gem(-build.hp * 0.12, 11, 7, accent);

/**
 * Returns curve segments without a starting M, so the pen must already stand at x0,y. From 0 to
 * 100 at y 50 with n 2 and amp 16 it gives Q25,66 50,50 Q75,66 100,50. A scallop reaches half of
 * amp, here 58, and a negative amp bows it upward.
 */
export const hemline = (x0: number, x1: number, y: number, n: number, amp: number) =>
  Array.from(
    { length: n },
    (_, i) => `Q${x0 + ((x1 - x0) * (i + 0.5)) / n},${y + amp} ${x0 + ((x1 - x0) * (i + 1)) / n},${y}`,
  ).join(' ');

/**
 * The left side runs down, hemline carries the pen across and the right side runs back up, so
 * hemline has to start exactly where the first curve ends.
 */
export const cone = (build: Build, L: number, flare: number, n = 4, amp = 16) => {
  const w = build.hp * flare;
  return `M${-build.hp},-6 C${-build.hp - 4},${L * 0.35} ${-w},${L * 0.7} ${-w - 4},${L} ${hemline(-w - 4, w + 4, L, n, amp)} C${w},${L * 0.7} ${build.hp + 4},${L * 0.35} ${build.hp},-6 Z`;
};

/**
 * Sits 5 above the cone's lower edge and 4 further in on either side. Pass the same n and amp as
 * for the cone, or the scallops will not match.
 */
export const hem = (build: Build, L: number, flare: number, n = 4, amp = 16) => {
  const w = build.hp * flare;
  return `M${-w},${L - 5} ${hemline(-w, w, L - 5, n, amp)}`;
};

/**
 * The thin line repeats the path of the first band and comes last, so the second band cannot break
 * it where they cross.
 */
export const collar = (build: Build, colour: string, edgeC: string = GOLD) =>
  `<path d="M${-build.sh * 0.5},${-build.T} L${-8},${-build.T * 0.55} L${build.sh * 0.42},${-build.T - 2} Z" fill="#f8ead8"/>` +
  edge(`M${build.sh * 0.46},${-build.T} L${-build.sh * 0.38},${-build.T * 0.16}`, 15, colour) +
  edge(`M${-build.sh * 0.5},${-build.T + 2} L${-4},${-build.T * 0.46}`, 15, colour) +
  line(`M${build.sh * 0.46},${-build.T} L${-build.sh * 0.38},${-build.T * 0.16}`, edgeC, 3);

export const muscles = (build: Build, skin: string) =>
  line(
    `M${-build.sh * 0.7},${-build.T * 0.62} Q${-build.sh * 0.3},${-build.T * 0.48} ${-6},${-build.T * 0.6} Q${build.sh * 0.3},${-build.T * 0.48} ${build.sh * 0.66},${-build.T * 0.62} M-6,${-build.T * 0.58} V${-build.T * 0.12} M${-build.wa * 0.4},${-build.T * 0.36} h${build.wa * 0.7} M${-build.wa * 0.36},${-build.T * 0.2} h${build.wa * 0.62}`,
    dark(skin, 0.45),
    4,
    0.65,
  );

export const furTrim = (x0: number, x1: number, y: number, colour: string, n = 7, drop = 34) =>
  blob(
    Array.from({ length: n }, (_, i) => {
      const x = x0 + ((x1 - x0) * (i + 0.5)) / n;
      // Locks are 1.7 slots wide so that neighbours overlap, and odd ones hang 10 lower to break
      // up the edge. From -70 to 70 with n 7 a slot is 20, the width 34, and the first lock leans
      // from -60 to -70.5.
      return lock(x, y - 10, x + (i - n / 2) * 3, y + drop + (i % 2) * 10, ((x1 - x0) / n) * 1.7, 0);
    }),
    colour,
    { rim: 5 },
  );
