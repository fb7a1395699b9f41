/** Where the first of a ranking stands: a jade dais on a summit, between two golden scrolls. */
import { colours, dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { blob, circle, disc, edge, faded, line, place } from '../../../draw/shape';
import { label } from '../../../draw/text';
import type { Entry } from '../../picture';
import { balustrade, lantern, roof } from '../../scene/building';
import { cloud, crane, sky, sparks } from '../../scene/nature';

const [WIDTH, HEIGHT] = [640, 1280];
const MIDDLE = WIDTH / 2;
/** The line that the figure stands on. */
const FEET = 548;
const MARBLE = '#e6d8c4';
const JADE = '#3fa88a';
const LACQUER = '#b02e2a';

/**
 * Draws `left` and then its mirror image, with x becoming `WIDTH - x`: the lantern at 116 has its
 * twin at 524.
 */
const both = (left: string) => left + place(WIDTH, 0, left, -1);

/** A round step with its top at `y`, gilded along the edge. */
function step(y: number, radius: number, height: number, colour: string): string {
  // The round top is seen at a low angle, so its depth is 0.17 of its radius: about 19 for the
  // jade step of 112.
  const depth = radius * 0.17;
  // Just the near half of the rim, from left to right through the lower side. The far half gets no
  // gilding.
  const front = `M${MIDDLE - radius},${y} a${radius},${depth} 0 0 0 ${2 * radius},0`;
  // Goes down the left side, along the same curve at the foot and up the right. The closing line
  // runs straight across the top, which is why the disc must be drawn after it.
  const side = `M${MIDDLE - radius},${y} v${height} a${radius},${depth} 0 0 0 ${2 * radius},0 v${-height} Z`;
  return blob(side, dark(colour, 0.3)) + blob(disc(MIDDLE, y, radius, depth), colour) + edge(front, 5);
}

/**
 * The outer petals come first and the middle one last, so that each overlaps its outer neighbour.
 * At -4 a petal stands at x 220, 16 higher than the middle one and leaning 32 degrees outward.
 */
const petals = () =>
  [-4, 4, -3, 3, -2, 2, -1, 1, 0]
    .map((n) =>
      place(
        MIDDLE + n * 25,
        FEET + 42 - n * n,
        blob('M0,0 Q-24,-8 0,-30 Q24,-8 0,0 Z', light(colours.gold, 0.2), { rim: 2.5 }),
        1,
        n * 8,
      ),
    )
    .join('');

/** A roofed post of honour with its words written downward. */
const scroll = (x: number, words: string) =>
  blob(`M${x - 25},330 h50 V560 h-50 Z`, LACQUER, { shades: [`M${x + 14},330 h14 V560 h-14 Z`] }) +
  blob(`M${x - 18},352 h36 v150 l-18,14 l-18,-14 Z`, '#ffe6a0', { rim: 2.5 }) +
  [...words]
    .map((word, i) => label(word, x, 386 + i * 35, 'title', { size: 31, stroke: '#8a1c10', width: 4 }))
    .join('') +
  blob(`M${x - 32},540 h64 v24 h-64 Z`, MARBLE, { rim: 3 }) +
  roof(x, 338, 52, 30, '#2f7a6a');

/**
 * The line lies beneath the blob, which has no rim of its own, so just the outer half of its 3
 * shows, as light along the ridge.
 */
const peaks = () =>
  faded(
    0.55,
    both(
      line('M-10,560 L20,400 L44,430 L76,350 L120,470 L160,440 L210,560', '#ffe0b0', 3) +
        blob('M-10,560 L20,400 L44,430 L76,350 L120,470 L160,440 L210,560 Z', '#5a5aa0', { rim: 0 }),
    ),
  );

/**
 * Painted from far to near. The floor begins at 554 and hides the feet of the peaks and the lower
 * sky. The steps must go from the widest to the smallest, with tops at 592, 572 and 548, because
 * each one covers the middle of the one below. Moving `FEET` takes steps and petals along, but not
 * the floor, scrolls or halo, whose heights are fixed numbers. The last two clouds hide the empty
 * floor at the bottom.
 */
const summit = () =>
  sky(WIDTH, HEIGHT, [
    [0, '#101c48'],
    [0.2, '#2c4a94'],
    [0.36, '#d8886a'],
    [0.46, '#ffd890'],
    [1, '#fff0d0'],
  ]) +
  sparks('stars', 50, 0, 60, WIDTH, 280, '#dfe8ff') +
  rays(MIDDLE, 420, 560, 24, '#fff0b8', 0.18) +
  peaks() +
  glow(MIDDLE, 420, 230, '#fff0b8', 0.95) +
  faded(
    0.75,
    circle(MIDDLE, 420, 122, { stroke: '#fff6dc', width: 3 }) +
      circle(MIDDLE, 420, 110, { stroke: '#fff6dc', width: 7, dash: '2 13' }),
  ) +
  crane(570, 330, 0.9) +
  cloud(-30, 530, 1.7, 0.9) +
  cloud(470, 525, 1.7, 0.9) +
  balustrade(0, WIDTH, 556, 30) +
  blob(`M-10,554 H650 V${HEIGHT + 10} H-10 Z`, dark(MARBLE, 0.18)) +
  scroll(160, '名扬四海') +
  scroll(480, '独步九天') +
  both(lantern(116, 346, 0.45)) +
  step(FEET + 44, 214, 20, MARBLE) +
  step(FEET + 24, 164, 18, LACQUER) +
  step(FEET, 112, 22, JADE) +
  petals() +
  sparks('dais', 26, 200, 300, 240, 240, '#fff6dc') +
  cloud(-60, 1170, 2.6, 0.95) +
  cloud(360, 1180, 2.6, 0.95);

export const entries: Entry[] = [
  { pictures: [{ address: 'res/ui/paihangbang_bg.jpg', width: WIDTH, height: HEIGHT, scale: 1.5, draw: summit }] },
];
