/** The gems of the five elements. Each has a shape of its own, so that nobody needs colour to tell them apart. */
import { dark, light } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { icon } from '../../../draw/icon';
import { clipped, gradient, radial } from '../../../draw/paint';
import { random } from '../../../draw/random';
import { circle, disc, ellipse, line, path, place, rect, roundRect } from '../../../draw/shape';
import { glint, polar } from '../../../effects/frames/strokes';
import { common } from '../../common/named';
import { goldStops } from '../../kit/frames';
import type { Entry, Picture } from '../../picture';

/**
 * Draws the five gems, a striped form of each, the many-coloured stone and the shards they burst
 * into, all for the atlas of the board. The shapes are described around 0,0 and only cell moves
 * them to the middle of a square canvas of this size. A gem is pure data; plain and striped both
 * hand it to stone, which derives the shades from its one colour, so a new entry in gems brings
 * its three pictures with it.
 */
const SIZE = 80;

interface Gem {
  /**
   * The only colour a gem names; rim, bevel, face and sign are lighter or darker forms of it.
   */
  colour: string;
  /** Around 0,0. */
  outline: string;
  sign: string;
  /** How far below the middle the sign lies. */
  low: number;
}

/**
 * The keys become part of the addresses: tu yields the cells tu and tu1 and the picture
 * splinters_tu. Writing satisfies checks every entry against Gem while the literal types are kept.
 */
const gems = {
  tu: { colour: '#a8622e', outline: roundRect(-29, -29, 58, 58, 13), sign: 'peaks', low: 0 },
  jin: { colour: '#f7c21a', outline: 'M0,-34 L30,-17 V17 L0,34 L-30,17 V-17 Z', sign: 'two-coins', low: 0 },
  mu: {
    colour: '#3cb83c',
    outline: 'M31,-31 C35,8 22,32 -6,32 Q-20,32 -31,31 Q-32,20 -32,6 C-32,-22 -8,-35 31,-31 Z',
    sign: 'oak-leaf',
    low: 0,
  },
  huo: {
    colour: '#ee3326',
    outline:
      'M2,-35 Q9,-22 16,-17 Q21,-20 22,-26 C38,-4 36,33 0,33 C-34,33 -38,0 -23,-22 Q-20,-15 -15,-14 Q-11,-28 2,-35 Z',
    sign: 'flame',
    low: 6,
  },
  shui: {
    colour: '#2492f0',
    outline: 'M0,-35 C10,-22 30,-12 30,7 C30,24 16,33 0,33 C-16,33 -30,24 -30,7 C-30,-12 -10,-22 0,-35 Z',
    sign: 'big-wave',
    low: 6,
  },
} as const satisfies Record<string, Gem>;

/**
 * One colour for each side of the octagon. The angles and the three-bit trigrams reckon with
 * exactly eight.
 */
const RAINBOW = ['#ff4a3a', '#ff9a1e', '#ffdc2a', '#5ad03c', '#22c8c0', '#2a8cf0', '#8a52e8', '#ee52c0'] as const;

/**
 * The stroke is as wide as the rim of the stone, 5, so the shadow has the same silhouette, 3
 * lower.
 */
const shadow = (outline: string) =>
  place(0, 3, path(outline, { fill: '#0c0408', stroke: '#0c0408', width: 5, alpha: 0.4 }));

/** A bevelled stone with a polished face. */
function stone({ colour, outline, sign, low }: Gem, stripes = ''): string {
  const bevel = gradient(
    [
      [0, light(colour, 0.62)],
      [0.45, colour],
      [1, dark(colour, 0.42)],
    ],
    0.3,
    0,
    0.6,
    1,
  );
  const face = radial(
    [
      [0, light(colour, 0.3)],
      [0.6, colour],
      [1, dark(colour, 0.28)],
    ],
    0.5,
    0.78,
    0.75,
  );
  const gloss = gradient([
    [0, '#fff', 0.6],
    [1, '#fff', 0.04],
  ]);
  // The face is scaled to 0.8, so the bevel shows around it. Stripes and gloss are clipped to the
  // outline, and the sign comes last so that neither covers it. The sign is 34 square, hence the
  // 17: with low at 6 it reaches from -11 to 23 and its middle is at 6, while the face drops by
  // only 1.2.
  return (
    path(outline, { fill: dark(colour, 0.72), stroke: dark(colour, 0.72), width: 5 }) +
    path(outline, { fill: bevel }) +
    place(0, low * 0.2, path(outline, { fill: face, stroke: dark(colour, 0.3), width: 1.5 }), 0.8) +
    clipped(outline, stripes + ellipse(-6, -22, 34, 19, { fill: gloss })) +
    icon(sign, -17, low - 17, 34, light(colour, 0.85), light(colour, 0.5))
  );
}

/**
 * The glint follows the sign downwards: it sits at -19 for a low of 0 and at -13 for a low of 6.
 */
const plain = (gem: Gem) => shadow(gem.outline) + stone(gem) + glint(15, gem.low - 19, 7, '#fff', 0.9);

function striped(gem: Gem): string {
  // The bands are level here and tilted by 35 degrees when handed to stone, which clips them. At
  // 100 wide they still reach across the gem after turning.
  const bands = [-30, -14, 2, 18].map((y) => rect(-50, y, 100, 7, { fill: '#fff', alpha: 0.34 })).join('');
  // Of the gold stroke of 11, the stone's own rim of 5 covers the inner part, and 3 stays visible
  // all round. The whole is shrunk to 0.92 to make room for that border within the cell.
  return (
    glow(0, 0, 40, gem.colour, 1) +
    place(0, 0, path(gem.outline, { stroke: '#f0b83a', width: 11 }) + stone(gem, place(0, 0, bands, 1, -35)), 0.92)
  );
}

/** The eight trigrams in all colours around yin and yang. */
function bagua(): string {
  // The half step turns the octagon so that a flat side, not a corner, is on top: corners 0 and 1
  // lie 22.5 degrees to either side of straight up. Corner 8 falls on corner 0 again, which closes
  // the last sector.
  const corner = (i: number, radius: number) => polar(radius, ((i - 0.5) * Math.PI) / 4 - Math.PI / 2).join(',');
  const octagon = (radius: number) => `M${RAINBOW.map((_, i) => corner(i, radius)).join(' L')} Z`;
  // Bit 0 is the bar nearest the middle, and a set bit draws it whole, a clear one broken. So 7
  // gives three whole bars, 4 only the outermost, and 0 none. The bars widen outwards with the
  // sector, from 11 to 15.
  const trigram = (bits: number) =>
    [0, 1, 2]
      .map((bar) => {
        const [y, half] = [-20.5 - bar * 3.8, 5.5 + bar];
        return line(
          bits & (1 << bar) ? `M${-half},${y} H${half}` : `M${-half},${y} H-2 M2,${y} H${half}`,
          '#fffbe8',
          2,
        );
      })
      .join('');
  // The trigram is drawn pointing up and turned by 45 degrees for each sector. The values count
  // down, from 7 at the top to 0 in the last sector.
  const sectors = RAINBOW.map(
    (colour, i) =>
      path(`M0,0 L${corner(i, 33)} L${corner(i + 1, 33)} Z`, { fill: colour, stroke: dark(colour, 0.4), width: 0.8 }) +
      place(0, 0, trigram(7 - i), 1, i * 45),
  );
  // The white disc covers the points where the sectors meet; its radius of 17 stays clear of the
  // innermost bars at 20.5.
  return (
    shadow(octagon(35)) +
    path(octagon(36), { fill: gradient(goldStops), stroke: '#3a1d08', width: 3 }) +
    sectors.join('') +
    path(disc(0, 0, 17), { fill: '#fffbf0', stroke: '#3a1d08', width: 2.5 }) +
    path('M0,-17 A17,17 0 0 1 0,17 A8.5,8.5 0 0 1 0,0 A8.5,8.5 0 0 0 0,-17 Z', { fill: '#2a1840' }) +
    circle(0, -8.5, 2.8, { fill: '#2a1840' }) +
    circle(0, 8.5, 2.8, { fill: '#fffbf0' }) +
    glint(20, -24, 10, '#fff', 1)
  );
}

/** A ring of shards, which the board lets fly apart. */
function splinters(name: string, colours: readonly string[]): Picture {
  const draw = () => {
    // Made inside draw, so each drawing starts a generator of its own. A shard takes four numbers
    // in a fixed order: distance, angle, size and turn.
    const next = random(name);
    // Nine steps of 0.7 radians make 6.3, just about a full circle. Colours repeat when they run
    // out: with the rainbow the ninth shard takes the first colour again, and with one colour all
    // shards share it.
    const shards = Array.from({ length: 9 }, (_, i) => {
      const colour = colours[i % colours.length]!;
      const [x, y] = polar(26 + next() * 22, i * 0.7 + next() * 0.4);
      const shard =
        path('M0,-9 L7,2 L1,8 L-6,3 Z', { fill: colour, stroke: dark(colour, 0.6), width: 1.5 }) +
        path('M0,-8 L6,2 L0,1 Z', { fill: light(colour, 0.6) });
      return place(60 + x, 60 + y, shard, 0.6 + next() * 0.6, next() * 360);
    });
    return shards.join('');
  };
  return { address: `sanxiao/splinters_${name}.png`, width: 120, height: 120, draw };
}

/**
 * Moves a drawing made around 0,0 to 40,39; the one pixel upwards gives the shadow below more
 * room.
 */
const cell = (name: string, draw: () => string) =>
  common(`img_sanxiao_${name}`, SIZE, SIZE, () => place(SIZE / 2, SIZE / 2 - 1, draw()));

const pictures = [
  ...Object.entries(gems).flatMap(([name, gem]) => [
    cell(name, () => plain(gem)),
    cell(`${name}1`, () => striped(gem)),
    splinters(name, [gem.colour]),
  ]),
  cell('bagua', bagua),
  splinters('bagua', RAINBOW),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/sanxiao.atlas', pictures }];
