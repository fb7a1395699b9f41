/** The badges of the five tiers: a shield that gains swords, wings and a crown as it rises. */

import { dark, light } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { thing } from '../../../draw/icon';
import { blob, circle, disc, line, lock, place } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { plainsTiers } from '../../../tables/contest/plains';
import { crown, cup, gift, scroll } from '../../common/keepsakes';
import { chest } from '../../kit/chest';
import { type Entry, picturesAt } from '../../picture';

/**
 * The badge is drawn about 0,0 and moved to the middle at the end, so its parts have 128 units on
 * each side.
 */
const SIZE = 256;

/**
 * Ordered by tier, with rank 1 at index 0. Ranks must run from 1 to 5; another one finds no entry,
 * and taking its colours apart throws.
 */
export const TIER_COLOURS = [
  { sign: '银', metal: '#cdd6e2', field: '#4a6488', gem: '#8fc4f0' },
  { sign: '金', metal: '#f4c040', field: '#9a4a14', gem: '#ff6a3a' },
  { sign: '铂', metal: '#c4f0e4', field: '#17756c', gem: '#3ae0b0' },
  { sign: '钻', metal: '#a8d4ff', field: '#4a34a8', gem: '#d48aff' },
  { sign: '王', metal: '#ffd250', field: '#b01c24', gem: '#ff4060' },
];

/**
 * Mirrors about x = 0, so it only suits parts drawn around the origin before they are moved into
 * place.
 */
const both = (right: string) => right + place(0, 0, right, -1);
const SHIELD = 'M0,-66 Q26,-50 56,-54 Q64,34 0,78 Q-64,34 -56,-54 Q-26,-50 0,-66 Z';

const sword = (metal: string) =>
  blob('M0,122 L-9,102 V-78 H9 V102 Z', '#e8eef6', { rim: 3, shades: ['M0,122 V-78 H9 V102 Z'] }) +
  blob('M-5,-84 v-26 h10 v26 Z', '#7a3418', { rim: 3 }) +
  blob(['M-22,-76 Q-24,-90 0,-86 Q24,-90 22,-76 Z', disc(0, -113, 8)], metal, { rim: 3 });

/** Feathers from the lowest up, each longer and steeper. */
const wing = (feathers: number, colour: string) =>
  Array.from({ length: feathers }, (_, index) => {
    // The angle in radians, where positive points down because y grows downwards. It goes from
    // 0.55 for the first feather to -0.7 for the sixth, while the reach grows from 58 to 108.
    const turn = 0.55 - index * 0.25;
    const reach = 58 + index * 10;
    const [x, y] = [36 + reach * Math.cos(turn), 14 + reach * Math.sin(turn) * 1.15];
    // The tip is held at x 121 to stay inside the half width of 128. The fourth feather would
    // otherwise reach 122.2 and the fifth 124.2. Colours alternate so that neighbouring feathers
    // stay distinct.
    return blob(lock(34, 22 - index * 6, Math.min(x, 121), y, 34, 14), index % 2 ? colour : light(colour, 0.35), {
      rim: 3,
    });
  }).join('');

const jewel = (x: number, y: number, size: number, colour: string) =>
  place(
    x,
    y,
    blob('M0,-14 L12,0 L0,14 L-12,0 Z', colour, { rim: 2.5, lights: ['M0,-14 V0 H-12 Z'], shades: ['M0,14 V0 H12 Z'] }),
    size,
  );

const CROWN = 'M-38,-56 L-50,-102 L-22,-82 L0,-114 L22,-82 L50,-102 L38,-56 Q0,-68 -38,-56 Z';

/**
 * The tips of the side points are mirrored, while the middle ball and the jewel lie on the axis
 * and are drawn once.
 */
const tierCrown = (metal: string, gem: string) =>
  blob(CROWN, metal, { rim: 3.5 }) +
  both(blob(disc(50, -103, 6), gem, { rim: 2.5 })) +
  blob(disc(0, -115, 7), gem, { rim: 2.5 }) +
  jewel(0, -82, 0.9, gem);

const star = (x: number, y: number) =>
  place(x, y, blob('M0,-11 L3,-4 L11,-3 L5,2 L7,10 L0,6 L-7,10 L-5,2 L-11,-3 L-3,-4 Z', '#ffe680', { rim: 2 }));

/**
 * Builds the badge from back to front. Swords and wings come before the shield, which hides where
 * they meet; the sash covers the shield's point and carries one star per rank. Wings begin at rank
 * 2 with three feathers, the crown at rank 4, where it is smaller than at rank 5.
 */
function tierBadge(rank: number): string {
  const { sign, metal, field, gem } = TIER_COLOURS[rank - 1]!;
  const sash = 'M-76,62 Q0,92 76,62 L68,80 L80,96 Q0,122 -80,96 L-68,80 Z';
  // Positions centred on 0 for any count: rank 4 gives -1.5, -0.5, 0.5 and 1.5. At 25 units apart
  // the outer stars fall at x 37.5 either way and y 90.5, a little above the inner ones at 94.5,
  // following the sash.
  const stars = Array.from({ length: rank }, (_, index) => index - (rank - 1) / 2);
  const face = glow(0, -10, 60, light(field, 0.6), 0.8) + circle(0, -4, 46, { stroke: light(field, 0.4), width: 3 });
  const drawing =
    glow(0, 0, 126, gem, 0.12 * rank) +
    both(place(0, 0, sword(metal), 0.98, 38)) +
    (rank > 1 ? both(wing(rank + 1, metal)) : '') +
    (rank > 3 ? place(0, rank === 4 ? -12 : 0, tierCrown(metal, gem), rank === 4 ? 0.78 : 1) : '') +
    blob(SHIELD, metal, { rim: 4, shades: ['M0,-70 H70 V80 H0 Z'], shadeAlpha: 0.15 }) +
    place(0, 0, blob(SHIELD, field, { rim: 3, inside: face }), 0.8) +
    label(sign, 0, 20, 'title', { size: 66, fill: light(metal, 0.55), stroke: dark(field, 0.6), width: 7 }) +
    jewel(0, -60, 0.7 + 0.06 * rank, gem) +
    blob(sash, field, { rim: 3.5 }) +
    line('M-68,70 Q0,97 68,70', metal, 2) +
    stars.map((at) => star(at * 25, 95 - at * at * 2)).join('');
  return place(SIZE / 2, SIZE / 2, drawing);
}

/** What a head frame of 102 wears for a tier. */
export function tierOrnament(rank: number): string {
  const { metal, gem } = TIER_COLOURS[rank - 1]!;
  // The crown is drawn upwards from its base, so it is set lower than the jewel that takes its
  // place up to rank 3.
  const top = rank > 3 ? place(0, 32, tierCrown(metal, gem), 0.42) : jewel(0, 3, 0.9, gem);
  // 51 is the middle of the frame's 102. Unlike the badge, the ornament has wings at rank 1 too,
  // with two feathers.
  return place(51, 0, both(place(26, 88, wing(rank + 1, metal), 0.33) + jewel(43, 8, 0.9, gem)) + top);
}

const piece = picturesAt('zylt/');

/**
 * The chest is wrapped in a function because it needs an argument; the others are passed as they
 * are and called when drawn.
 */
const SIGNS = { bands: () => chest('open'), ranks: cup, records: scroll, honour: crown, gifts: gift };

const promotion = () =>
  glow(46, 46, 46, '#ffd060') +
  blob(disc(46, 44, 37), '#f4c040', { rim: 3 }) +
  blob(disc(46, 44, 30), '#a81c24', { rim: 2 }) +
  [48, 32].map((y) => blob(`M46,${y - 14} l20,17 v11 l-20,-14 l-20,14 v-11 Z`, '#ffe9a0', { rim: 2 })).join('');

/**
 * Two chevrons, 34 wide and 28 apart, spanning 8 to 70 of the picture's 80.
 */
const onward = () =>
  [8, 36].map((x) => blob(`M${x},5 h14 l20,25 l-20,25 h-14 l18,-25 Z`, '#ffd250', { rim: 3 })).join('');

export const entries: Entry[] = [
  {
    pictures: plainsTiers.rows.map(({ icon, rank }) => ({
      address: icon,
      width: SIZE,
      height: SIZE,
      scale: 1.5,
      draw: () => tierBadge(rank),
    })),
  },
  {
    atlas: 'res/atlas/zylt.atlas',
    pictures: [
      ...Object.entries(SIGNS).map(([name, draw]) => piece(name, 40, 40, () => place(0, 0, draw(), 0.4))),
      piece('teams', 40, 40, () => thing('shield', 0, 0, 40)),
      piece('promotion', 92, 92, promotion),
      piece('onward', 80, 60, onward),
    ],
  },
];
