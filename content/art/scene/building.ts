/** Roofs, walls, stairs and lanterns: what the buildings of the game are made of. y is always the line they stand on. */
import { colours, dark, light } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { radial } from '../../draw/paint';
import { blob, circle, disc, ellipse, line, path, place, rect } from '../../draw/shape';

/**
 * Rounds to one decimal and, by going back through Number, drops a trailing zero: 12.04 becomes
 * "12.0" and is written as 12. This keeps the path strings short.
 */
const fixed = (value: number) => Number(value.toFixed(1));

/** A swept roof: tiles, golden eaves with round tile ends, a ridge with two tails. `w` is the wall below it. */
export function roof(x: number, y: number, w: number, h: number, colour: string): string {
  // How far the eaves reach past the wall on each side: 32.5 points for a wall of 150.
  const out = 22 + w * 0.07;
  // Half the length of the ridge, as it is added on both sides of x. The roof thus narrows to 60%
  // of the wall's width.
  const top = w * 0.3;
  const half = w / 2;
  const tip = 8 + h * 0.18;
  // An open curve from the left tip to the right one. It is used three times: as the lower edge of
  // the roof's body and for the two golden strokes. The body goes on from its right end up to the
  // ridge, so the direction must stay from left to right.
  const eaves =
    `M${x - half - out},${y - tip} Q${x - half - out * 0.3},${y + 7} ${x - half + 10},${y + 8} Q${x},${y + 2} ${x + half - 10},${y + 8} ` +
    `Q${x + half + out * 0.3},${y + 7} ${x + half + out},${y - tip}`;
  const count = Math.max(5, Math.round(w / 13));
  // The seams between tiles, one fewer than there are tiles. t runs evenly between -1 and 1
  // without touching either: with 12 tiles from -0.83 to 0.83.
  const tiles = Array.from({ length: count - 1 }, (_, i) => {
    const t = ((i + 1) / count) * 2 - 1;
    return `M${fixed(x + t * top)},${y - h} Q${fixed(x + t * w * 0.4)},${fixed(y - h * 0.34)} ${fixed(x + t * (half + 4))},${y + 8}`;
  });
  // One round end for each tile, half a tile off the seams. Its y follows the sag of the eaves: 3
  // below the line in the middle, where t is 0, and nearly 7.5 at the sides.
  const ends = Array.from({ length: count }, (_, i) => {
    const t = ((i + 0.5) / count) * 2 - 1;
    return circle(fixed(x + t * (half - 2)), fixed(y + 7.5 - 4.5 * (1 - t * t)), 2.5, {
      fill: colours.goldHigh,
      stroke: '#7a4a14',
      width: 1,
    });
  });
  const ridge =
    `M${x - top - 6},${y - h - 5} Q${x - top - 8},${y - h - 17} ${x - top - 17},${y - h - 20} Q${x - top - 2},${y - h - 25} ${x - top + 9},${y - h - 9} ` +
    `H${x + top - 9} Q${x + top + 2},${y - h - 25} ${x + top + 17},${y - h - 20} Q${x + top + 8},${y - h - 17} ${x + top + 6},${y - h - 5} V${y - h + 4} H${x - top - 6} Z`;
  return (
    // The wall lies in its shade.
    path(`M${x - half},${y} h${w} v${h * 0.32} q${-half},${-h * 0.16} ${-w},0 z`, { fill: '#2a1020', alpha: 0.35 }) +
    blob(
      `${eaves} Q${x + half - 2},${y - h * 0.2} ${x + top},${y - h} H${x - top} Q${x - half + 2},${y - h * 0.2} ${x - half - out},${y - tip} Z`,
      colour,
      {
        rim: 4.5,
        top: 0.3,
        bottom: 0.34,
        inside:
          line(tiles.join(' '), dark(colour, 0.5), 2, 0.6) +
          path(`M${x - w},${y - h} h${2 * w} v${h * 0.36} q${-w},${h * 0.16} ${-2 * w},0 z`, {
            fill: '#fff',
            alpha: 0.16,
          }),
      },
    ) +
    line(eaves, '#7a4a14', 6) +
    line(eaves, colours.gold, 3.6) +
    ends.join('') +
    blob(ridge, colours.gold, { rim: 3.5, top: 0.4 })
  );
}

/**
 * Stands with its foot at x,y and its tip 32 points higher, times `size`.
 */
export const finial = (x: number, y: number, size = 1) =>
  place(x, y, blob(['M-5,2 Q-13,-14 0,-32 Q13,-14 5,2 Z', disc(0, -6, 8, 7)], '#f0bf4c', { rim: 3 }), size);

/** Paper windows with the light of a room behind. */
function lattice(x: number, y: number, w: number, h: number): string {
  const paper = radial([
    [0, '#fff6c0'],
    [1, '#f2a640'],
  ]);
  // Here x,y is the upper left corner, unlike the other parts, which stand on y; `storey` works
  // the corner out.
  return (
    rect(fixed(x), fixed(y), fixed(w), fixed(h), { fill: paper, stroke: '#4a1a10', width: 2.4 }) +
    line(
      `M${fixed(x + w / 2)},${fixed(y)} v${fixed(h)} M${fixed(x)},${fixed(y + h / 2)} h${fixed(w)} M${fixed(x + w * 0.25)},${fixed(y + h * 0.25)} h${fixed(w * 0.5)} v${fixed(h * 0.5)} h${fixed(-w * 0.5)} z`,
      '#8a3a20',
      1.5,
    )
  );
}

/**
 * x is the middle of the door and y its foot. The glow lies over the panel but under the gap and
 * the two knobs, so these stay sharp.
 */
const doors = (x: number, y: number, w: number, h: number) =>
  rect(fixed(x - w / 2), fixed(y - h), fixed(w), fixed(h), { fill: '#5a1f16', stroke: '#3a120c', width: 2.4 }) +
  glow(x, y - h * 0.3, w * 0.7, '#ffb84a', 0.55, h * 0.5) +
  line(`M${x},${fixed(y)} v${fixed(-h)}`, colours.gold, 2) +
  circle(x - 4, fixed(y - h * 0.46), 2, { fill: colours.gold }) +
  circle(x + 4, fixed(y - h * 0.46), 2, { fill: colours.gold });

/** One storey: wall, windows between pillars, in the middle a door if asked for. */
export function storey(x: number, y: number, w: number, h: number, colour: string, door = false): string {
  // Setting the lowest bit makes the number odd, so that one bay is exactly in the middle for the
  // door. A wall of 150 gives 4, which becomes 5; a wall of 108 gives 3, which stays.
  const bays = Math.max(3, Math.round(w / 38) | 1);
  const bay = w / bays;
  const left = x - w / 2;
  const parts = Array.from({ length: bays }, (_, i) => {
    const middle = left + bay * (i + 0.5);
    // The door takes the place of the middle window. Without `door` that bay gets a window like
    // the others.
    if (door && i === (bays - 1) / 2) return doors(middle, y, bay * 0.78, h * 0.76);
    return lattice(middle - bay * 0.32, y - h * 0.72, bay * 0.64, h * 0.5);
  });
  // One pillar more than bays, as both ends of the wall have one. Each is 8 wide and centred on
  // its boundary, so the outer two stand out by 4 points.
  const pillars = Array.from({ length: bays + 1 }, (_, i) =>
    blob(`M${fixed(left + bay * i - 4)},${y} v${-h} h8 v${h} z`, light(colour, 0.08), { rim: 2.6 }),
  );
  return (
    blob(`M${left},${y} V${y - h} H${left + w} V${y} Z`, colour, { rim: 4, bottom: 0.24 }) +
    rect(left, fixed(y - h * 0.13), w, fixed(h * 0.13), { fill: dark(colour, 0.34) }) +
    parts.join('') +
    pillars.join('')
  );
}

/** Stone terrace with stairs in the middle, `h` high. */
export function terrace(x: number, y: number, w: number, h: number, stairs = w * 0.3, colour = '#d8ccba'): string {
  // About one step for 7 points of height but never fewer than 3, so even a low terrace shows
  // stairs.
  const steps = Math.max(3, Math.round(h / 7));
  const half = stairs / 2;
  return (
    ellipse(x, y + 2, w * 0.56, h * 0.42, { fill: '#2a2030', alpha: 0.26 }) +
    blob(`M${x - w / 2},${y} L${x - w / 2 + 6},${y - h} H${x + w / 2 - 6} L${x + w / 2},${y} Z`, colour, {
      rim: 4,
      bottom: 0.36,
    }) +
    line(`M${x - w / 2 + 4},${fixed(y - h * 0.5)} H${x + w / 2 - 4}`, dark(colour, 0.34), 2, 0.8) +
    rect(x - w / 2 + 4, y - h - 2, w - 8, 5, { fill: light(colour, 0.5) }) +
    blob(
      `M${x - half - 8},${y + 7} L${x - half},${y - h} H${x + half} L${x + half + 8},${y + 7} Z`,
      light(colour, 0.36),
      { rim: 3.4, bottom: 0.16 },
    ) +
    line(
      Array.from({ length: steps }, (_, i) => {
        // Goes down the stairs from 0 towards 1. Each line is longer than the one above by the
        // same amount, as the sides of the stairs spread by 8 points towards the foot.
        const t = (i + 0.6) / steps;
        return `M${fixed(x - half - 7 * t)},${fixed(y - h + (h + 6) * t)} H${fixed(x + half + 7 * t)}`;
      }).join(' '),
      dark(colour, 0.3),
      1.8,
    )
  );
}

/** White posts with a rail, along the edge of a terrace. */
export function balustrade(from: number, to: number, y: number, h = 16, colour = '#efe6d6'): string {
  // Gaps of about 24 points, at least two: from 0 to 58 there are 2 gaps of 29 and so 3 posts.
  // Both ends get a post.
  const count = Math.max(2, Math.round((to - from) / 24));
  const step = (to - from) / count;
  const posts = Array.from({ length: count + 1 }, (_, i) => {
    const px = fixed(from + step * i);
    return blob([`M${px - 3},${y} v${-h} h6 v${h} z`, disc(px, y - h - 2, 4)], colour, { rim: 2.4 });
  });
  return (
    blob(`M${from},${y - h * 0.28} V${y - h * 0.86} H${to} V${y - h * 0.28} Z`, dark(colour, 0.08), { rim: 2.6 }) +
    posts.join('')
  );
}

/**
 * Every field may be left out; the defaults are in `hall`.
 */
export interface HallStyle {
  wall?: string;
  roof?: string;
  /** Height of the ground floor; upper ones are lower. */
  floor?: number;
  /** How much narrower each storey is. */
  taper?: number;
  /**
   * Height of the terrace. With 0 there is none, and the ground floor stands on y itself.
   */
  terrace?: number;
}

/** The usual building: storeys under swept roofs on a terrace. Gives its drawing and how high it reaches. */
export function hall(x: number, y: number, w: number, storeys: number, style: HallStyle = {}) {
  // Roof and terrace get other names here because `roof` and `terrace` are the functions called
  // below. A field passed as undefined takes its default too, which callers may rely on.
  const { wall = '#b53c2c', roof: tiles = '#2f8f7c', floor = 56, taper = 0.72, terrace: base = 22 } = style;
  let drawing = base > 0 ? terrace(x, y, w * 1.22, base) : '';
  // The line on which the next part stands. It moves up, so its value falls, with every storey and
  // roof.
  let at = y - base;
  let width = w;
  // Built from the ground up, so each storey covers the ridge of the roof below it. Two storeys of
  // the default style from y 0: the terrace ends at -22, the first roof at -114.72, the second at
  // -186.16.
  for (let i = 0; i < storeys; i++) {
    const h = i === 0 ? floor : floor * 0.62;
    const high = Math.max(22, floor * 0.62);
    drawing += storey(x, at, width, h, wall, i === 0);
    at -= h;
    drawing += roof(x, at, width * 1.08, high, tiles);
    at -= high + 2;
    width *= taper;
  }
  // `top` is an allowance above the finial, not a measured edge: at a width of 150 the finial has
  // size 0.8 and its tip is 29.6 above `at`, within the 40 given.
  return { drawing: drawing + finial(x, at - 4, 0.5 + w / 500), top: at - 40 };
}

/**
 * x,y is the middle of the body. The cord begins 34 points higher, times `size`, and the tassels
 * end 39 lower.
 */
export const lantern = (x: number, y: number, size = 1) =>
  place(
    x,
    y,
    glow(0, 2, 44, '#ffb23a', 0.7) +
      line('M0,-34 V-18', '#5a2a10', 3) +
      blob('M-19,0 C-19,-22 19,-22 19,0 C19,22 -19,22 -19,0 Z', '#e2402c', {
        rim: 3.5,
        lights: ['M-12,-8 q4,-8 10,-8 v30 q-10,-6 -10,-22 z'],
      }) +
      line('M-8,-16 Q-13,0 -8,16 M8,-16 Q13,0 8,16 M0,-17 V17', '#9c2416', 1.8) +
      rect(-9, -21, 18, 6, { fill: '#e9b64a', stroke: '#5a2a10', width: 1.6 }) +
      rect(-9, 15, 18, 6, { fill: '#e9b64a', stroke: '#5a2a10', width: 1.6 }) +
      line('M-4,21 v14 M0,21 v18 M4,21 v14', '#f0c04a', 2.4),
    size,
  );

/** Lanterns on a rope between two points. */
export function lanternRope(x0: number, y0: number, x1: number, y1: number, count: number, size = 0.4): string {
  // How far the control point of the rope lies below the middle of its ends. The rope itself sinks
  // by half of that: 200 points across give 32 here and a lowest point 16 down.
  const sag = Math.abs(x1 - x0) * 0.16;
  // The point on the same curve that `rope` draws: the factors come to 2t(1 - t), the weight of
  // the control point. Change one and the other must follow, or the lanterns leave the rope.
  const at = (t: number) => [x0 + (x1 - x0) * t, y0 + (y1 - y0) * t + sag * 4 * t * (1 - t) * 0.5] as const;
  const rope = `M${x0},${y0} Q${(x0 + x1) / 2},${(y0 + y1) / 2 + sag} ${x1},${y1}`;
  return (
    line(rope, '#5a2a10', 2.6) +
    Array.from({ length: count }, (_, i) => {
      const [x, y] = at((i + 0.5) / count);
      // Moved down by nearly the length of the cord, so that its upper end meets the rope at any
      // size.
      return lantern(fixed(x), fixed(y + 32 * size), size);
    }).join('')
  );
}

/**
 * The foot of the pole is at x,y and the cloth flies to the right. `mirrored` is passed on to
 * `place` as a negative size, so `size` itself should be positive.
 */
export const banner = (x: number, y: number, size: number, colour: string, mirrored = false) =>
  place(
    x,
    y,
    line('M0,0 V-110', '#3a1a0c', 9) +
      line('M0,0 V-110', '#9a6434', 5) +
      circle(0, -112, 5, { fill: colours.gold, stroke: '#5a2a08', width: 2 }) +
      blob('M2,-106 Q26,-116 46,-102 T82,-100 L70,-80 L82,-58 Q60,-64 44,-58 T2,-62 Z', colour, { rim: 4 }) +
      circle(34, -82, 10, { fill: '#ffd86a', stroke: '#5a2a08', width: 2.5 }),
    mirrored ? -size : size,
  );

export function awning(x: number, y: number, w: number, colour: string): string {
  // Must be even, since half of it is the number of light stripes.
  const stripes = 6;
  const step = w / stripes;
  const lower = (w + 20) / stripes;
  // Scallops run from right to left, because the outline arrives at the lower right corner.
  // Together they span w + 20, as the hem is 10 points wider than the top at each end.
  const scallops = Array.from({ length: stripes }, () => `q${fixed(-lower / 2)},11 ${fixed(-lower)},0`).join(' ');
  // The second, fourth and sixth stripe. They begin above the cloth and end below its hem, so no
  // gap shows at either edge.
  const light3 = Array.from({ length: stripes / 2 }, (_, i) =>
    path(`M${fixed(x + (2 * i + 1) * step)},${y - 4} h${fixed(step)} l4,46 h${fixed(-step - 4)} z`, {
      fill: '#fff4d8',
    }),
  );
  return (
    line(`M${x + 3},${y + 24} V${y + 66} M${x + w - 3},${y + 24} V${y + 66}`, '#3a1a0c', 8) +
    line(`M${x + 3},${y + 24} V${y + 66} M${x + w - 3},${y + 24} V${y + 66}`, '#8a5430', 4.6) +
    blob(`M${x},${y} H${x + w} L${x + w + 10},${y + 26} ${scallops} Z`, colour, { rim: 4, inside: light3.join('') })
  );
}

/**
 * x is the left side and y the foot, not the middle as in most parts here.
 */
export const crate = (x: number, y: number, w: number, h: number) =>
  blob(`M${x},${y} v${-h} h${w} v${h} z`, '#b8793c', { rim: 3.6 }) +
  line(`M${x + 2},${y - h / 2} h${w - 4} M${x + w / 2},${y - 2} v${-h + 4}`, '#7a4a20', 2.2);
