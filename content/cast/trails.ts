/** Light that weapons leave behind, drawn around the shoulder. */
import { light } from '../draw/colour';
import { circle, path, place } from '../draw/shape';
import { halo } from '../effects/halo';
import { spikes } from '../effects/shapes';

const RADIAN = Math.PI / 180;
const point = (x: number, y: number) => `${x.toFixed(1)},${y.toFixed(1)}`;

/** From angle to angle (0 right, 180 left, upward), thick in the middle; `flat` seen from the side. */
function crescent(radius: number, width: number, from: number, to: number, fill: string, alpha: number, flat = 1) {
  // Both edges share these steps: 20 steps make 21 points an edge, 42 in the closed path.
  const STEPS = 20;
  // From 90 to 250, step 10 lies at 170 degrees.
  const at = (step: number) => (from + ((to - from) * step) / STEPS) * RADIAN;
  const steps = Array.from({ length: STEPS + 1 }, (_, i) => i);
  // The sine is negated because y grows downward in SVG, while the angles are counted upward.
  const outer = steps.map((i) => point(radius * Math.cos(at(i)), -radius * Math.sin(at(i)) * flat));
  // The inner edge runs backwards so that the outline closes without crossing itself. `reverse`
  // turns `steps` itself round, so `outer` must be built before this.
  const inner = steps.reverse().map((i) => {
    // The sine is 0 at both ends, which makes them points. The power moves the thickest place on
    // to about 0.63 of the way: from 90 to 250 it lies near 191 degrees.
    const near = radius - width * Math.sin(Math.PI * (i / STEPS) ** 1.5);
    return point(near * Math.cos(at(i)), -near * Math.sin(at(i)) * flat);
  });
  return path(`M${[...outer, ...inner].join(' L')} Z`, { fill, alpha });
}

type Trail = (reach: number, colour: string) => string;

/**
 * Each entry draws from the widest and faintest layer to the narrowest and brightest, since later
 * shapes cover earlier ones. `satisfies` checks the entries but keeps their names, from which
 * `TrailName` is made.
 */
export const trails = {
  arc: (reach, colour) =>
    crescent(reach, reach * 0.42, 90, 250, colour, 0.4) +
    crescent(reach * 0.99, reach * 0.28, 94, 248, light(colour), 0.7) +
    crescent(reach * 0.98, reach * 0.13, 100, 248, '#fff', 0.95),
  /** All around the body. */
  ring: (reach, colour) =>
    place(
      0,
      60,
      crescent(reach, reach * 0.3, -30, 300, colour, 0.45, 0.42) +
        crescent(reach * 0.98, reach * 0.14, 0, 296, '#fff', 0.9, 0.42),
    ),
  // Length follows `reach` but the widths are fixed, so a longer weapon leaves a relatively
  // thinner lance.
  lance(reach, colour) {
    // The tip points left, the widest place is at half the reach, and the right end is cut off
    // blunt.
    const blade = (tip: number, end: number, wide: number, thin: number) =>
      `M${-reach * tip},0 L${-reach * 0.5},${-wide} L${reach * end},${-thin} V${thin} L${-reach * 0.5},${wide} Z`;
    return place(
      -reach * 0.25,
      20,
      path(blade(1.05, 0.2, 34, 12), { fill: colour, alpha: 0.45 }) +
        path(blade(1.02, 0.1, 17, 5), { fill: '#fff', alpha: 0.9 }),
    );
  },
  /** An arrow that is gone before it is seen. */
  dart: (_reach, colour) =>
    place(
      -260,
      10,
      halo(60, 0, 60, colour, 0.9) +
        path('M-150,0 L-60,-15 L120,-5 V5 L-60,15 Z', { fill: light(colour, 0.5), alpha: 0.8 }) +
        path('M-146,0 L-70,-6 L90,-2 V2 L-70,6 Z', { fill: '#fff' }),
    ),
  bolt: (_reach, colour) =>
    place(
      -270,
      10,
      halo(0, 0, 92, colour, 1) + spikes(88, 26, 6, light(colour, 0.5), 0.8) + spikes(52, 16, 6, '#fff', 0.95, 0.4),
    ),
  /** Gathered power. */
  spark: (_reach, colour) =>
    place(
      -40,
      40,
      Array.from({ length: 16 }, (_, i) => {
        // No chance is involved, so every run draws the same stars. Distances lie from 70 to below
        // 160: star 2 has the remainder 0.236 and lies at about 91.
        const far = 70 + 90 * ((i * 0.618) % 1);
        // 0.382 and 0.618 add up to 1, so after star 0 the farther a star lies, the smaller it is:
        // star 1 is 10.4 large at 126, star 2 is 13.9 at 91.
        const size = 7 + 9 * ((i * 0.382) % 1);
        const star = spikes(size * 1.7, size * 0.4, 4, light(colour, 0.6), 0.95);
        // 0.79 is a little over an eighth of a turn in radians, so star 8 comes out almost in the
        // direction of star 0.
        return place(far * Math.cos(i * 0.79), far * Math.sin(i * 0.79), star);
      }).join(''),
    ),
  burst: (_reach, colour) =>
    place(
      -170,
      70,
      halo(0, 0, 150, colour, 0.9) +
        spikes(160, 50, 9, colour, 0.6) +
        spikes(112, 38, 9, light(colour, 0.5), 0.85, 0.2) +
        spikes(66, 24, 8, '#fff', 1),
    ),
  /** A seal of light. */
  circle: (_reach, colour) =>
    place(
      30,
      20,
      circle(0, 0, 150, { stroke: colour, width: 9, alpha: 0.9 }) +
        circle(0, 0, 128, { stroke: light(colour, 0.5), width: 4, alpha: 0.9 }) +
        circle(0, 0, 92, { stroke: light(colour, 0.5), width: 5, alpha: 0.9 }) +
        path('M0,-128 L111,64 H-111 Z M0,128 L111,-64 H-111 Z', { stroke: '#fff', width: 5, alpha: 0.8 }) +
        Array.from({ length: 8 }, (_, i) =>
          circle(139 * Math.cos((i * Math.PI) / 4), 139 * Math.sin((i * Math.PI) / 4), 9, { fill: '#fff' }),
        ).join(''),
    ),
} as const satisfies Record<string, Trail>;
export type TrailName = keyof typeof trails;

/** Longer weapons leave no larger light: it would not fit the picture. */
const LONGEST = 520;
/**
 * A reach of 600 is drawn as 520. A name given twice yields one picture, as the names become keys.
 */
export const trailPictures = (names: readonly TrailName[], reach: number, colour: string) =>
  Object.fromEntries(names.map((name) => [name, trails[name](Math.min(reach, LONGEST), colour)]));
