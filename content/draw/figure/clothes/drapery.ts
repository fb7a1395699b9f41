/** What hangs from the clothes, and what some have instead of legs. */
import { dark } from '../../colour';
import { blob, edge, line, lock } from '../../shape';
import { taper } from '../../strands';
import type { Build } from '../builds';
import type { Look } from '../look';
import { gem } from '../materials';
import { hemline } from './cut';

/**
 * Gives an empty string when hero.cape is unset or empty, so the result can be joined to other
 * markup without a check. The trim repeats the hem's four scallops slightly inside the border.
 */
export const cape = (build: Build, hero: Look) => {
  // The length counts build.T as well as the legs, since y 0 is the cape's upper edge here and not
  // the hip.
  const L = build.T + build.leg[0] + build.leg[1] * 0.6,
    w = build.sh;
  return hero.cape
    ? blob(
        `M${-w * 0.8},0 C${-w * 1.5},${L * 0.4} ${-w * 1.7},${L * 0.8} ${-w * 1.8},${L} ${hemline(-w * 1.8, w * 2.3, L, 4, 22)} C${w * 2.1},${L * 0.7} ${w * 1.5},${L * 0.3} ${w * 0.8},0 Z`,
        hero.cape,
        { bottom: 0.45 },
      ) +
        line(
          `M${-w * 0.4},30 L${-w * 0.9},${L} M${w * 0.1},30 L${w * 0.2},${L} M${w * 0.6},30 L${w * 1.4},${L}`,
          dark(hero.cape, 0.5),
          4,
          0.6,
        ) +
        edge(`M${-w * 1.76},${L - 4} ${hemline(-w * 1.76, w * 2.26, L - 4, 4, 22)}`, 7)
    : '';
};

/**
 * For any other hero.wear the result is an empty string. The gem hangs just below the tip of the
 * longer strip, at 0.98 against 0.95 of build.leg[0].
 */
export const sash = (build: Build, hero: Look) =>
  ['robe', 'gown', 'official', 'light'].includes(hero.wear)
    ? blob(
        [lock(-4, 0, -16, build.leg[0] * 0.95, 16, 5, 6), lock(10, 0, 18, build.leg[0] * 0.84, 14, -5, 5)],
        hero.accent,
        { rim: 4.5 },
      ) + gem(-16, build.leg[0] * 0.98, 8, '#7fe0b0')
    : '';

/**
 * Draws a tapering body in place of legs: a fish tail for fish, a coil for any other value.
 */
export function lowerBody(build: Build, hero: Look) {
  const L = build.leg[0] + build.leg[1],
    c = hero.lowerColor ?? hero.second,
    fish = hero.lower === 'fish';
  // The numbers are x and y in turn. Heights scale with the leg length while sideways swings are
  // fixed, so longer legs stretch the shape downward alone. It starts at -14, above the hip line,
  // to tuck in under the torso's edge.
  const { d, at } = fish
    ? taper(
        [0, -14, 30, L * 0.4, -70, L * 0.5, -30, L * 0.76, 0, L * 0.94, 70, L * 0.9, 104, L * 0.66],
        build.hp * 2,
        22,
      )
    : taper(
        [
          0,
          -14,
          40,
          L * 0.34,
          -110,
          L * 0.5,
          -50,
          L * 0.78,
          -10,
          L * 0.98,
          70,
          L * 0.72,
          120,
          L * 0.84,
          170,
          L * 0.98,
          220,
          L * 0.9,
          216,
          L * 0.56,
        ],
        build.hp * 2,
        12,
      );
  // The fin needs at least one sample, which the exclamation mark takes for granted. A marking
  // crosses the body along nx,ny and bows 10 at right angles to it: with nx 1, ny 0 and w 30 it
  // spans 21 to either side.
  const end = at.at(-1)!,
    marks = at
      .filter((_, i) => i % 3 === 1)
      .map((p) =>
        line(
          `M${p.x - p.nx * p.w * 0.7},${p.y - p.ny * p.w * 0.7} Q${p.x + p.ny * 10},${p.y - p.nx * 10} ${p.x + p.nx * p.w * 0.7},${p.y + p.ny * p.w * 0.7}`,
          dark(c, 0.34),
          5,
          0.75,
        ),
      )
      .join('');
  // The fins come first so that the body covers their roots.
  return (
    (fish
      ? blob(
          [
            lock(end.x, end.y + 8, end.x + 92, end.y - 6, 56, 10, 3),
            lock(end.x, end.y + 8, end.x + 24, end.y - 84, 56, -10, 3),
          ],
          hero.accent,
        )
      : '') + blob(d, c, { inside: marks })
  );
}
