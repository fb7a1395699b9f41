/**
 * What the drawings of an effect are made of. The target's middle is 0,0, the ground lies at GROUND, and everything fits
 * into a square of 240.
 */
import { light, mix } from '../../draw/colour';
import { define, gradient, radial, radialAt } from '../../draw/paint';
import { random } from '../../draw/random';
import { circle, ellipse, path, place } from '../../draw/shape';

export const GROUND = 84;
/**
 * Coordinates run from -120 to 120 both ways. With the ground at 84 there are 36 units left below
 * it, room for the near half of what lies there: a seal of radius 88 reaches down to about 104.
 */
export const SIZE = 240;

const fixed = (value: number) => value.toFixed(1);
const point = (x: number, y: number) => `${fixed(x)},${fixed(y)}`;
/**
 * NaN passes straight through, so `between` needs two different moments: with from and to both 1,
 * time 1 gives 0/0. With the moments swapped it runs backwards, from 1 down to 0.
 */
export const clamp = (value: number) => Math.max(0, Math.min(1, value));
/** How far `time` is between two moments. */
export const between = (time: number, from: number, to: number) => clamp((time - from) / (to - from));
/** Fast at first. */
export const out = (time: number) => 1 - (1 - time) ** 3;
/** Comes and goes. */
export const hump = (time: number) => Math.sin(Math.PI * clamp(time));
export const polar = (radius: number, angle: number) => [radius * Math.cos(angle), radius * Math.sin(angle)] as const;

/** Below this nobody sees a thing. */
const unseen = (alpha: number, size = 1) => alpha < 0.02 || size < 0.4;

/**
 * Too faint or too small gives an empty string, so callers can join results without asking.
 * `alpha` multiplies the alphas of the stops: 0.5 leaves 0.19 at stop 0.62. The last stop is fully
 * clear, so the ellipse shows no edge. Only `radius` is tested for size, not `radiusY`.
 */
export const shine = (x: number, y: number, radius: number, colour: string, alpha = 1, radiusY = radius) =>
  unseen(alpha, radius)
    ? ''
    : ellipse(Math.round(x), Math.round(y), Math.round(radius), Math.round(radiusY), {
        alpha: Number(alpha.toFixed(2)),
        fill: radial([
          [0, '#ffffff', 1],
          [0.28, light(colour, 0.55), 0.85],
          [0.62, colour, 0.38],
          [1, colour, 0],
        ]),
      });

/**
 * Unlike `shine` it has no white core and keeps its own colour throughout, which suits smoke and
 * dust.
 */
export const haze = (x: number, y: number, radius: number, colour: string, alpha: number, radiusY = radius) =>
  unseen(alpha, radius)
    ? ''
    : ellipse(Math.round(x), Math.round(y), Math.round(radius), Math.round(radiusY), {
        alpha: Number(alpha.toFixed(2)),
        fill: radial([
          [0, colour, 1],
          [0.6, colour, 0.55],
          [1, colour, 0],
        ]),
      });

/** `flat` 0.3 lies on the ground. */
export const wave = (y: number, radius: number, width: number, colour: string, alpha: number, flat = 1) =>
  unseen(alpha, width)
    ? ''
    : ellipse(0, y, radius, radius * flat, { stroke: colour, width: width * 2.2, alpha: alpha * 0.4 }) +
      ellipse(0, y, radius, radius * flat, { stroke: '#fff', width: width * 0.7, alpha });

export function spikes(
  x: number,
  y: number,
  radius: number,
  inner: number,
  count: number,
  colour: string,
  alpha: number,
  turn = 0,
) {
  if (unseen(alpha, radius)) return '';
  // The seed is made of count and turn, so the same call draws the same spikes again. A turn that
  // changes in its first decimal rolls new lengths, while 0.21 and 0.24 share theirs.
  const next = random(`${count}${turn.toFixed(1)}`);
  const tips = Array.from({ length: count * 2 }, (_, i) => {
    // Even points are tips at 55 to 100 percent of the radius, odd ones are the notches at
    // `inner`. Half a spacing lies between neighbours: 8 spikes make 16 points, 22.5 degrees
    // apart. Only tips take a random number.
    const [dx, dy] = polar(i % 2 ? inner : radius * (0.55 + next() * 0.45), turn + (i * Math.PI) / count);
    return point(x + dx, y + dy);
  });
  return path(`M${tips.join(' L')} Z`, { fill: colour, alpha });
}

export function glint(x: number, y: number, size: number, colour: string, alpha: number, turn = 0): string {
  if (unseen(alpha, size)) return '';
  // The control points sit this close to the middle, 6 for a size of 50, and pull the four sides
  // inwards to thin points.
  const s = size * 0.12;
  const d =
    `M0,${fixed(-size)} Q${point(s, -s)} ${point(size, 0)} Q${point(s, s)} 0,${fixed(size)} ` +
    `Q${point(-s, s)} ${point(-size, 0)} Q${point(-s, -s)} 0,${fixed(-size)} Z`;
  // Drawn around 0,0 and moved afterwards, so that `turn` spins it about its own middle.
  return place(x, y, path(d, { fill: colour, alpha }) + circle(0, 0, size * 0.2, { fill: '#fff', alpha }), 1, turn);
}

/** Torn edges, for flames, smoke and slashes. */
export function rough(drawing: string, amount: number, grain = 0.035, seed = 1): string {
  // The region is the whole square in the drawing's own coordinates, so whatever reaches beyond
  // 120 from 0,0 is cut off. A point moves by at most half of `amount` along each axis. The same
  // grain and seed give the same noise, so the tears keep their pattern from one picture to the
  // next.
  const filter = define(
    'filter',
    `x="${-SIZE / 2}" y="${-SIZE / 2}" width="${SIZE}" height="${SIZE}" filterUnits="userSpaceOnUse"`,
    `<feTurbulence type="fractalNoise" baseFrequency="${grain}" numOctaves="2" seed="${seed}" result="n"/>` +
      `<feDisplacementMap in="SourceGraphic" in2="n" scale="${fixed(amount)}" xChannelSelector="R" yChannelSelector="G"/>`,
  );
  return `<g filter="${filter}">${drawing}</g>`;
}

/** A blade's way through the air: thick in its middle, `flat` seen from the side. */
export function crescent(
  radius: number,
  width: number,
  from: number,
  to: number,
  colour: string,
  alpha: number,
  flat = 0.6,
) {
  // A sweep must run upwards: `to` at or below `from` draws nothing either.
  if (to - from < 0.05 || unseen(alpha)) return '';
  const STEPS = 26;
  const steps = Array.from({ length: STEPS + 1 }, (_, i) => i / STEPS);
  const edge = (part: number, reach: number) => {
    const [x, y] = polar(reach, from + (to - from) * part);
    return point(x, y * flat);
  };
  // Must come before the inner edge, because `reverse` there turns `steps` itself around.
  const outer = steps.map((part) => edge(part, radius));
  // Runs back along the inside, so the outline closes without crossing itself. The sine is 0 at
  // both ends, which makes them pointed, and the power moves the thickest place to about two
  // thirds of the way, nearer to `to`.
  const inner = steps.reverse().map((part) => edge(part, radius - width * Math.sin(Math.PI * part ** 1.7)));
  return path(`M${[...outer, ...inner].join(' L')} Z`, { fill: colour, alpha });
}

export function flame(
  x: number,
  y: number,
  width: number,
  height: number,
  lean: number,
  colour: string,
  alpha: number,
) {
  if (unseen(alpha, height)) return '';
  // The foot stays at x plus and minus `width`, so `width` is half of what is seen. `lean` moves
  // only the upper parts: with lean 10 and height 80 the tip is at x + 16, y - 80.
  const d =
    `M${point(x - width, y)} C${point(x - width * 1.2, y - height * 0.4)} ${point(x - width * 0.2 + lean, y - height * 0.5)} ` +
    `${point(x + lean * 1.6, y - height)} C${point(x + width * 0.3 + lean, y - height * 0.55)} ` +
    `${point(x + width * 1.3, y - height * 0.4)} ${point(x + width, y)} Q${point(x, y + width * 0.5)} ${point(x - width, y)} Z`;
  return path(d, { fill: colour, alpha });
}

/** The same things in other places: four numbers of 0..1 for each, always the same ones. */
export function many(
  count: number,
  seed: string,
  draw: (index: number, a: number, b: number, c: number, d: number) => string,
) {
  // Each item takes four numbers whether it uses them or not, so a higher count adds items and
  // leaves the earlier ones where they were.
  const next = random(seed);
  return Array.from({ length: count }, (_, i) => draw(i, next(), next(), next(), next())).join('');
}

/** A beam that stands on the ground and is lost above. */
export function pillar(width: number, colour: string, alpha: number, top = -SIZE / 2): string {
  if (unseen(alpha, width)) return '';
  const across = gradient(
    [
      [0, colour, 0],
      [0.3, light(colour, 0.3), 0.5],
      [0.5, '#ffffff', 1],
      [0.7, light(colour, 0.3), 0.5],
      [1, colour, 0],
    ],
    0,
    0,
    1,
    0,
  );
  // In a mask black hides and white shows: the beam is gone at stop 0 and whole from 0.6 on.
  const fade = gradient([
    [0, '#000000'],
    [0.6, '#ffffff'],
  ]);
  const box = `x="${-SIZE / 2}" y="${top}" width="${SIZE}" height="${GROUND - top + 8}"`;
  const mask = define('mask', `maskUnits="userSpaceOnUse" ${box}`, `<rect ${box} fill="${fade}"/>`);
  const w = width.toFixed(1);
  // `w` is half the beam's width, and its minus is put in front as text. That works because
  // `unseen` has already turned away widths below 0.4. The rounded foot dips to 86, inside the
  // mask, which ends at 92.
  const d = `M-${w},${top} H${w} V${GROUND - 10} Q0,${GROUND + 14} -${w},${GROUND - 10} Z`;
  return `<g mask="${mask}">${path(d, { fill: across, alpha: Number(alpha.toFixed(2)) })}</g>`;
}

export function arrow(x: number, y: number, size: number, colour: string, alpha: number, down = false): string {
  if (unseen(alpha, size)) return '';
  const drawing = path('M0,-13 L12,2 H5 V12 H-5 V2 H-12 Z', { fill: colour, stroke: '#fff', width: 1.8, alpha });
  return place(x, y, drawing, size / 10, down ? 180 : 0);
}

export function fivePoints(x: number, y: number, radius: number, colour: string, turn: number, alpha = 1): string {
  if (unseen(alpha, radius)) return '';
  const tips = Array.from({ length: 10 }, (_, i) => {
    // Ten points, 36 degrees apart, tips and notches in turn. Taking off a quarter turn puts the
    // first tip straight up when `turn` is 0.
    const [dx, dy] = polar(i % 2 ? radius * 0.46 : radius, turn + (i * Math.PI) / 5 - Math.PI / 2);
    return point(x + dx, y + dy);
  });
  return path(`M${tips.join(' L')} Z`, { fill: colour, stroke: '#a8641a', width: radius * 0.12, alpha });
}

/** A seal of light on the ground. */
export function seal(time: number, colour: string, alpha: number, radius = 88): string {
  if (unseen(alpha)) return '';
  // 2.094 is a third of a circle. Starting the two triangles at -1.57 and 1.57 sets them head to
  // head as a six-pointed star.
  const corner = (i: number, from: number) => point(...polar(radius * 0.82, i * 2.094 + from));
  const triangle = (from: number) => `M${[0, 1, 2].map((i) => corner(i, from)).join(' L')} Z`;
  // 0.91 is halfway between the rim and the inner ring at 0.82, and 0.5236 is 30 degrees.
  const dots = Array.from({ length: 12 }, (_, i) => circle(...polar(radius * 0.91, i * 0.5236), 3.6, { fill: '#fff' }));
  const ground = radialAt(
    [
      [0, colour, 0.3],
      [1, colour, 0.12],
    ],
    0,
    0,
    radius,
  );
  const drawing =
    circle(0, 0, radius, { fill: ground, stroke: light(colour, 0.5), width: 5 }) +
    circle(0, 0, radius * 0.82, { stroke: '#fff', width: 2.4 }) +
    path(`${triangle(-1.57)} ${triangle(1.57)}`, { stroke: light(colour, 0.6), width: 3.4 }) +
    circle(0, 0, radius * 0.3, { stroke: '#fff', width: 3 }) +
    dots.join('');
  // Turned first and flattened afterwards; the other way round the flat ellipse itself would
  // swing. The opacity is on the group, so crossing lines fade as one picture.
  return `<g opacity="${alpha.toFixed(2)}">${place(0, GROUND - 6, place(0, 0, drawing, 1, time * 90), 1, 0, 0.3)}</g>`;
}

export const hotter = (colour: string) => mix(colour, '#ff5a1e', 0.4);
