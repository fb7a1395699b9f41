/** What the figures of the contests stand on, and the shadow that keeps a vacant place. */
import { absent, whole } from '../../cast/whole';
import { colours, dark, light } from '../../draw/colour';
import { lookNamed } from '../../draw/figure/looks';
import { glow } from '../../draw/glow';
import { blob, disc, edge, ellipse, path, place } from '../../draw/shape';
import { label } from '../../draw/text';
import type { Entry, Picture } from '../picture';

/**
 * Half the width of 220 that a pedestal picture declares; drums, petals and shadow are centred on
 * it.
 */
const MIDDLE = 110;
const MARBLE = '#e6d8c4';

/**
 * `y` is the middle of the top face, not the top of the drawing. The lower drum, at 62 with radius
 * 102 and height 18, reaches down to 62 + 18 + 20.4 = 100.4, inside the picture's 110.
 */
function drum(y: number, radius: number, height: number, colour: string, trim: string): string {
  const depth = radius * 0.2;
  const front = `a${radius},${depth} 0 0 0 ${2 * radius},0`;
  const side = `M${MIDDLE - radius},${y} v${height} ${front} v${-height} Z`;
  return (
    blob(side, dark(colour, 0.25)) +
    blob(disc(MIDDLE, y, radius, depth), colour) +
    edge(`M${MIDDLE - radius},${y} ${front}`, 4, trim)
  );
}

/**
 * Painted from the outer pairs inwards so that the middle petal lies on top. The squared term
 * lifts the outer ones along the curve of the drum: n = 3 sits at 182,64.1 and is turned by 27.
 */
const petals = (colour: string) =>
  [-3, 3, -2, 2, -1, 1, 0]
    .map((n) =>
      place(MIDDLE + n * 24, 74 - n * n * 1.1, blob('M0,0 Q-24,-8 0,-28 Q24,-8 0,0 Z', colour, { rim: 2.5 }), 1, n * 9),
    )
    .join('');

const pedestal = (colour: string, trim: string) =>
  ellipse(MIDDLE, 86, 108, 22, { fill: colours.rim, alpha: 0.35 }) +
  drum(62, 102, 18, MARBLE, trim) +
  drum(26, 82, 26, colour, trim) +
  petals(light(colour, 0.3)) +
  path(disc(MIDDLE, 26, 62, 11), { stroke: light(colour, 0.7), width: 2, alpha: 0.8 });

const vacant = () =>
  glow(70, 110, 68, '#cfe0ff', 0.4, 80) +
  absent(place(72, 184, whole(lookNamed('周瑜')), 0.33)) +
  label('?', 70, 122, 'banner', { size: 52, width: 7 });

/**
 * The body colour, then the trim. Each key ends up in an address, as in
 * `contest/pedestal_gold.png`.
 */
const STONES = {
  gold: ['#f0b93e', '#c2341f'],
  silver: ['#aebfd8', '#4a78b8'],
  bronze: ['#c87a48', colours.gold],
  jade: ['#3fa88a', colours.gold],
} as const;

const pictures: Picture[] = [
  ...Object.entries(STONES).map(([name, [colour, trim]]) => ({
    address: `contest/pedestal_${name}.png`,
    width: 220,
    height: 110,
    draw: () => pedestal(colour, trim),
  })),
  { address: 'contest/vacant.png', width: 140, height: 190, draw: vacant },
];

export const entries: Entry[] = [{ atlas: 'res/atlas/contest.atlas', pictures }];
