/** Arms and legs in their sleeves, boots and armour; each hangs from 0,0. */
import { dark } from '../colour';
import { blob, disc, edge, line, lock } from '../shape';
import type { Build } from './builds';
import type { Look } from './look';
import { GOLD, gem } from './materials';

/**
 * A closed path for half a limb: `w0` wide at y 0, `w1` wide at y `L`, with both ends bulging past
 * the joint so that bent halves still overlap. With 40, 30 and 100 the top curve rises to -12.4
 * and the bottom one reaches 107.5.
 */
export const tube = (w0: number, w1: number, L: number) =>
  `M${-w0 / 2},0 Q0,${-w0 * 0.62} ${w0 / 2},0 L${w1 / 2},${L} Q0,${L + w1 * 0.5} ${-w1 / 2},${L} Z`;

/**
 * Callers put this string first in `fore`, so the sleeve or cuff painted after it covers the
 * wrist. The circle's centre lies half a radius below `L`, which leaves its top part under that
 * cuff.
 */
const hand = (build: Build, L: number, skin: string) => {
  // Thin arms keep a hand of at least 13: an `arm[2]` of 20 would give 10.8 and gets 13, while 40
  // gives 21.6.
  const r = Math.max(13, build.arm[2] * 0.54);
  return (
    blob(disc(0, L + r * 0.5, r), skin, { rim: 5 }) +
    line(
      `M${-r * 0.5},${L + r * 0.5} q${r * 0.4},${r * 0.34} ${r * 0.9},0 M${-r * 0.4},${L + r * 0.9} q${r * 0.4},${r * 0.3} ${r * 0.7},0`,
      dark(skin, 0.5),
      2.6,
      0.8,
    )
  );
};

/**
 * `w` is half the width of the piece, not all of it, and `h` grows with the upper arm: `arm[2]` 40
 * and `arm[0]` 100 give 40 and 62. A kind other than 'spike' or 'beast' falls through to the plain
 * cap.
 */
const shoulderPiece = (build: Build, colour: string, accent: string, kind: string) => {
  // shoulder pieces
  const w = build.arm[2] * 0.5 + 20,
    h = build.arm[0] * 0.62;
  // The two horns end at -1.16 `h`, well above the cap, and lean outward by different amounts, so
  // the piece is not symmetrical.
  if (kind === 'spike')
    return (
      blob(
        [
          lock(-w * 0.4, -h * 0.2, -w * 0.9, -h * 1.16, 24, 4),
          lock(w * 0.3, -h * 0.2, w * 0.7, -h * 1.16, 24, -4),
          `M${-w},${h * 0.5} Q${-w},${-h * 0.6} 0,${-h * 0.66} Q${w},${-h * 0.6} ${w},${h * 0.5} Q0,${h * 0.9} ${-w},${h * 0.5} Z`,
        ],
        colour,
      ) + gem(0, 2, 10, accent)
    );
  // This kind is painted in GOLD with fixed red eyes, so `colour` and `accent` have no effect
  // here.
  if (kind === 'beast')
    return (
      blob(
        `M${-w - 6},${h * 0.6} Q${-w - 8},${-h * 0.7} 0,${-h * 0.76} Q${w + 8},${-h * 0.7} ${w + 6},${h * 0.6} L${w * 0.5},${h * 0.4} L0,${h * 0.8} L${-w * 0.5},${h * 0.4} Z`,
        GOLD,
        {
          lights: [
            `M${-w * 0.7},${-h * 0.3} Q0,${-h} ${w * 0.7},${-h * 0.3} L${w * 0.5},${-h * 0.1} Q0,${-h * 0.6} ${-w * 0.5},${-h * 0.1} Z`,
          ],
        },
      ) +
      `<path d="M${-w * 0.6},${-2} l${w * 0.45},7 l${-w * 0.36},8 Z M${w * 0.6},${-2} l${-w * 0.45},7 l${w * 0.36},8 Z" fill="#d8322e" stroke="#3a1c1c" stroke-width="2.5"/>`
    );
  return (
    blob(
      `M${-w},${h * 0.56} Q${-w - 2},${-h * 0.6} 0,${-h * 0.66} Q${w + 2},${-h * 0.6} ${w},${h * 0.56} Q0,${h * 0.94} ${-w},${h * 0.56} Z`,
      colour,
      {
        lights: [
          `M${-w * 0.7},${-h * 0.2} Q0,${-h * 0.9} ${w * 0.7},${-h * 0.2} L${w * 0.56},0 Q0,${-h * 0.5} ${-w * 0.56},0 Z`,
        ],
        lightAlpha: 0.6,
      },
    ) +
    edge(`M${-w},${h * 0.5} Q0,${h * 0.86} ${w},${h * 0.5}`, 7) +
    gem(0, 2, 8, accent)
  );
};

/**
 * The shaft starts at 0.3 of the shin and the sole lies 12 below `L`. The toe points to negative
 * x: for a leg 40 wide the sole runs from -36 to 12. An empty `trim` leaves out the band at the
 * top.
 */
export const boot = (build: Build, L: number, colour: string, trim = '') => {
  const w = build.leg[2];
  return (
    blob(
      `M${-w * 0.52},${L * 0.3} H${w * 0.52} L${w * 0.5},${L - 4} Q${w * 0.62},${L + 12} ${w * 0.3},${L + 12} H${-w * 0.9} Q${-w * 1.16},${L} ${-w * 0.5},${L - 18} Z`,
      colour,
      { lights: [`M${-w * 0.36},${L * 0.34} h${w * 0.28} V${L - 14} h${-w * 0.28} Z`] },
    ) + (trim ? edge(`M${-w * 0.5},${L * 0.32} H${w * 0.5}`, 7, trim) : '')
  );
};

/**
 * Shares the sole height and toe direction of `boot`, but starts only 22 above `L`, so the shin
 * stays visible. The pale sole line comes last and sits 1 above the bottom edge.
 */
export const shoe = (build: Build, L: number, colour: string) => {
  const w = build.leg[2];
  return (
    blob(
      `M${-w * 0.46},${L - 22} H${w * 0.46} Q${w * 0.6},${L + 12} ${w * 0.3},${L + 12} H${-w * 0.86} Q${-w * 1.16},${L} ${-w * 0.46},${L - 22} Z`,
      colour,
    ) + line(`M${-w * 0.9},${L + 11} H${w * 0.36}`, '#f5ead2', 4.5)
  );
};

/**
 * `k` widens the hem on the positive x side alone. With an arm 40 wide and `k` 1 the hem runs from
 * -26.4 to 76 and that corner drops 20 below `L`; with `k` 0 it ends at 36. The trim repeats the
 * hem curve slightly inside it, so the two paths must change together.
 */
const wideSleeve = (build: Build, L: number, colour: string, trim: string, k: number) => {
  const w = build.arm[2];
  return (
    blob(
      `M${-w * 0.56},-4 Q0,${-w * 0.6} ${w * 0.56},-4 C${w * 0.9},${L * 0.4} ${w * (1 + k)},${L * 0.8} ${w * (0.9 + k)},${L + 20 * k} Q${w * 0.2},${L + 34 * k} ${-w * 0.66},${L + 2} Z`,
      colour,
      { shades: [`M${w * 0.2},0 L${w * 3},0 L${w * 3},${L * 2} L${w * 0.5},${L * 1.6} Z`], shadeAlpha: 0.22 },
    ) + edge(`M${-w * 0.62},${L} Q${w * 0.2},${L + 32 * k} ${w * (0.88 + k)},${L + 18 * k}`, 9, trim)
  );
};

/**
 * Both strings start at their own 0,0, since the forearm has a joint of its own: `arm[0]` is the
 * length of the upper half and `arm[1]` that of the lower.
 */
export const sleeves = (build: Build, hero: Look, k: number) => ({
  upper: blob(tube(build.arm[2] + 18, build.arm[2] + 8, build.arm[0]), hero.main, {
    shades: [`M${build.arm[2] * 0.2},-30 h60 v200 h-60 z`],
    shadeAlpha: 0.2,
  }),
  fore: hand(build, build.arm[1], hero.skin) + wideSleeve(build, build.arm[1], hero.main, hero.second, k),
});

/**
 * An empty `wrap` gives a plain forearm. Otherwise the cloth covers it from 0.42 to 0.98 of its
 * length, with two slanting lines in a darker shade of the same colour.
 */
export const bareArm = (build: Build, hero: Look, wrap: string) => ({
  upper: blob(tube(build.arm[2] + 5, build.arm[2], build.arm[0]), hero.skin, { top: 0.1, bottom: 0.16 }),
  fore:
    hand(build, build.arm[1], hero.skin) +
    blob(tube(build.arm[2] + 2, build.arm[2] * 0.78, build.arm[1]), hero.skin, { top: 0.1, bottom: 0.16 }) +
    (wrap
      ? blob(
          `M${-build.arm[2] * 0.54},${build.arm[1] * 0.42} H${build.arm[2] * 0.54} L${build.arm[2] * 0.48},${build.arm[1] * 0.98} H${-build.arm[2] * 0.48} Z`,
          wrap,
          { rim: 4.5 },
        ) +
        line(
          `M${-build.arm[2] * 0.5},${build.arm[1] * 0.6} L${build.arm[2] * 0.5},${build.arm[1] * 0.7} M${-build.arm[2] * 0.5},${build.arm[1] * 0.78} L${build.arm[2] * 0.46},${build.arm[1] * 0.88}`,
          dark(wrap, 0.45),
          4,
        )
      : ''),
});

/**
 * The order is hand, cloth, metal, because later strings lie in front. The cloth's sides stop at
 * 0.9 of the forearm and the bracer runs on to 0.98, which hides where they end. `kind` only
 * affects the shoulder.
 */
export const mailArm = (build: Build, hero: Look, kind = 'plain') => ({
  upper:
    blob(tube(build.arm[2] + 6, build.arm[2] + 2, build.arm[0]), hero.second) +
    shoulderPiece(build, hero.metal, hero.accent, kind),
  fore:
    hand(build, build.arm[1], hero.skin) +
    blob(tube(build.arm[2] + 3, build.arm[2], build.arm[1] * 0.9), hero.second) +
    blob(
      `M${-build.arm[2] * 0.62},${build.arm[1] * 0.3} H${build.arm[2] * 0.62} L${build.arm[2] * 0.54},${build.arm[1] * 0.98} H${-build.arm[2] * 0.54} Z`,
      hero.metal,
      {
        lights: [
          `M${-build.arm[2] * 0.4},${build.arm[1] * 0.32} h${build.arm[2] * 0.3} v${build.arm[1] * 0.6} h${-build.arm[2] * 0.3} Z`,
        ],
        lightAlpha: 0.5,
      },
    ) +
    edge(
      `M${-build.arm[2] * 0.62},${build.arm[1] * 0.32} H${build.arm[2] * 0.62} M${-build.arm[2] * 0.54},${build.arm[1] * 0.96} H${build.arm[2] * 0.54}`,
      5.5,
    ),
});

/**
 * The cuff is cut wider than the sleeve beneath it, so no sleeve colour shows at its sides.
 */
export const tightArm = (build: Build, hero: Look) => ({
  upper: blob(tube(build.arm[2] + 6, build.arm[2] + 2, build.arm[0]), hero.main),
  fore:
    hand(build, build.arm[1], hero.skin) +
    blob(tube(build.arm[2] + 3, build.arm[2] * 0.82, build.arm[1]), hero.main) +
    blob(
      `M${-build.arm[2] * 0.58},${build.arm[1] * 0.4} H${build.arm[2] * 0.58} L${build.arm[2] * 0.5},${build.arm[1]} H${-build.arm[2] * 0.5} Z`,
      hero.second,
      { rim: 4.5 },
    ) +
    line(
      `M${-build.arm[2] * 0.5},${build.arm[1] * 0.56} H${build.arm[2] * 0.5} M${-build.arm[2] * 0.5},${build.arm[1] * 0.76} H${build.arm[2] * 0.5}`,
      GOLD,
      3.5,
    ),
});

/**
 * The thigh ends as wide as the shin begins, so the knee has no step. The shin is 8 short because
 * its rounded end adds some length, and `low`, ready-made footwear or an empty string, is painted
 * over it.
 */
export const legs = (build: Build, thighC: string, low: string) => ({
  thigh: blob(tube(build.leg[2] + 8, build.leg[2], build.leg[0]), thighC),
  shin: blob(tube(build.leg[2], build.leg[2] * 0.8, build.leg[1] - 8), thighC) + low,
});

/**
 * Four pointed plates side by side, hanging from y 0. They are joined from left to right, so each
 * later plate lies over the edge of the one before.
 */
export const plates = (build: Build, hero: Look, L: number) =>
  [-0.78, -0.28, 0.26, 0.76]
    .map((x, i) => {
      // `w` is half a plate. `i % 3` is 0 for the first and last plate, which makes the outer two
      // shorter. With `hp` and `L` both 100 the lengths are 86, 100, 100, 86, and the first two
      // plates span -122.9 to -54.9 and -65.9 to 2.1, an overlap of 11.
      const w = build.hp * 0.34,
        l = L * (i % 3 ? 1 : 0.86),
        X = x * build.hp * 1.14;
      return (
        blob(`M${X - w},0 H${X + w} L${X + w * 1.12},${l * 0.8} L${X},${l} L${X - w * 1.12},${l * 0.8} Z`, hero.metal, {
          rim: 5,
          lights: [`M${X - w * 0.8},4 h${w * 0.5} v${l * 0.8} h${-w * 0.5} Z`],
        }) +
        line(`M${X - w},${l * 0.28} H${X + w} M${X - w},${l * 0.54} H${X + w}`, dark(hero.metal, 0.5), 3) +
        edge(`M${X - w * 1.1},${l * 0.78} L${X},${l * 0.97} L${X + w * 1.1},${l * 0.78}`, 5)
      );
    })
    .join('');
