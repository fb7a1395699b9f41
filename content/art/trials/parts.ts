/** What the pictures of the trials are framed with and put together from. */
import { colours, dark, light } from '../../draw/colour';
import { clipped, gradient } from '../../draw/paint';
import { blob, edge, line, path, place, rect, roundRect } from '../../draw/shape';

export const framed = (w: number, h: number, scene: string) =>
  path(roundRect(1, 1, w - 2, h - 2, 18), { fill: colours.rim }) +
  clipped(roundRect(5, 5, w - 10, h - 10, 14), scene) +
  edge(roundRect(6, 6, w - 12, h - 12, 13), 4.5) +
  [w - 6, 6]
    .flatMap((x, right) => [h - 6, 6].map((y, low) => place(x, y, corner(), right ? 1 : -1, 0, low ? 1 : -1)))
    .join('');

const corner = () =>
  blob('M-2,34 V12 Q-2,-2 12,-2 H34 Q28,8 18,8 Q18,18 8,18 Q8,28 -2,34 Z', colours.gold, { rim: 3, top: 0.5 });

/** Darkens the left of a scene, where words stand. */
export const veil = (w: number, h: number, colour: string, alpha = 0.85) =>
  rect(0, 0, w, h, {
    fill: gradient(
      [
        [0, colour, alpha],
        [0.55, colour, alpha * 0.6],
        [1, colour, 0],
      ],
      0,
      0,
      1,
      0,
    ),
  });

/** A gentle rise of ground from `y` down. */
export const ground = (w: number, y: number, colour: string) =>
  blob(`M-20,${y + 12} Q${w * 0.3},${y - 10} ${w * 0.6},${y} T${w + 20},${y - 2} V${y + 260} H-20 Z`, colour, {
    rim: 4,
    top: 0.3,
    bottom: 0.7,
  });

/** Three crystals that grow from one foot, 100 high at size 1. */
export function crystals(x: number, y: number, size: number, colour: string): string {
  const one = (turn: number, scale: number) =>
    place(
      0,
      0,
      blob('M-12,0 L-17,-72 L0,-100 L17,-72 L12,0 Z', colour, { rim: 4.5, top: 0.6, shades: ['M2,-100 h20 V4 H3 Z'] }) +
        line('M-9,-68 L-6,-16', light(colour, 0.85), 3, 0.8),
      scale,
      turn,
    );
  return place(x, y, one(-30, 0.66) + one(27, 0.76) + one(0, 1), size);
}

/** Teeth of rock that hang from the roof of a cave. */
export function caveRoof(w: number, colour: string): string {
  const teeth = Array.from({ length: Math.ceil(w / 46) }, (_, i) => {
    const x = i * 46;
    return `L${x + 10},${14 + ((i * 7) % 9)} L${x + 24},${30 + ((i * 37) % 34)} L${x + 36},16`;
  });
  return blob(`M-10,-10 V20 ${teeth.join(' ')} L${w + 10},20 V-10 Z`, colour, { rim: 4, bottom: 0.1 });
}

/** A weathered pillar; `y` is its foot. */
export const pillar = (x: number, y: number, h: number, colour: string) =>
  blob(`M${x - 14},${y} V${y - h + 10} l9,-10 l7,9 l12,-5 V${y} Z`, colour, {
    rim: 4,
    shades: [`M${x + 4},${y - h} h14 v${h} h-14 Z`],
  }) +
  line(`M${x - 6},${y - 12} V${y - h + 18} M${x + 4},${y - 12} V${y - h + 22}`, dark(colour, 0.4), 2, 0.7) +
  blob(`M${x - 21},${y + 2} v-13 h42 v13 Z`, colour, { rim: 4 });

/** A sword stuck in the ground, 120 high at size 1. */
export const plantedSword = (x: number, y: number, size: number, turn = 0, steel = '#cfe2f0') =>
  place(
    x,
    y,
    blob('M-7,0 L-9,-84 H9 L7,0 Z', steel, { rim: 3.5, top: 0.5, shades: ['M0,-84 h10 V0 H0 Z'] }) +
      blob('M-4,-88 v-26 h8 v26 Z', '#8a2c22', { rim: 3 }) +
      blob(['M-21,-94 Q0,-84 21,-94 L17,-82 H-17 Z', 'M0,-124 l8,8 l-8,8 l-8,-8 Z'], colours.gold, { rim: 3 }),
    size,
    turn,
  );
