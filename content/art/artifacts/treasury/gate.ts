/** The gate of the vault, about its middle: two leaves under an arch, and the seal that locks them. */
import { dark, light } from '../../../draw/colour';
import { around, blob, circle, disc, edge, line, place } from '../../../draw/shape';
import { curl, dragonHead, GOLD, gem, gilt, JADE, mirrored, pearl, solid } from '../parts';

/**
 * Measured from the middle of the gate, with y growing downwards: it is 300 wide and 370 high.
 * `half` is also the radius of the arch, so the straight sides end at -190 + 150 = -40. The vault
 * derives the height of its floor from `foot`.
 */
export const GATE = { half: 150, top: -190, foot: 180 };
const LACQUER = '#a82a26';
const { half, top, foot } = GATE;

/** The opening, or a frame so much wider. */
export const arch = (wider = 0) =>
  `M${-half - wider},${foot} V${top + half} a${half + wider},${half + wider} 0 0 1 ${2 * (half + wider)},0 V${foot} Z`;

/**
 * The right half of `arch()`: a quarter circle from 0,-190 to 150,-40, then straight down to the
 * foot.
 */
const LEAF = `M0,${foot} V${top} a${half},${half} 0 0 1 ${half},${half} V${foot} Z`;
/**
 * Of 18 places on a grid, 11 stay. The first test keeps studs clear of the seal: 34,-46 is only 57
 * from the middle and goes. The second keeps them under the curve, whose centre is 0,-40: 118,-130
 * is 148 away and goes. `Math.min` leaves just the sideways distance to count below that centre.
 */
const STUDS = [-130, -88, -46, -4, 38, 80].flatMap((y) =>
  [34, 76, 118].filter((x) => Math.hypot(x, y) > 88 && Math.hypot(x, Math.min(0, y + 40)) < 130).map((x) => [x, y]),
);

/** The right one. */
export const leaf = () =>
  blob(LEAF, LACQUER, {
    rim: 4,
    top: 0.2,
    inside:
      line([55, 97].map((x) => `M${x},${top} V${foot}`).join(' '), dark(LACQUER, 0.3), 2, 0.6) +
      solid(`M0,116 H${half} V${foot} H0 Z`, '#1f6a62') +
      [32, 76, 120].map((x) => curl(x, 146, 1.4, light(GOLD, 0.2), 3)).join('') +
      edge(`M0,116 H${half}`, 6) +
      edge(LEAF, 12),
  }) + STUDS.map(([x, y]) => pearl(x!, y!, 9, GOLD)).join('');

/**
 * Reads three bits as three strokes, bit 0 outermost: 1 is a whole stroke, 0 a broken one. So 5
 * gives whole, broken, whole. `around` passes 0 to 7, which yields the eight different signs.
 */
const trigram = (number: number) =>
  [0, 1, 2]
    .map((bit) =>
      line((number >> bit) & 1 ? `M-10,${-55 + bit * 7} h20` : `M-10,${-55 + bit * 7} h6 m8,0 h6`, '#ffe9a0', 3.4),
    )
    .join('');

/**
 * The dragon heads come first, so that the gold disc covers their necks. The signs sit in the band
 * between the inner circle of 33 and the dark disc of 62.
 */
export const seal = () =>
  around(4, () => place(0, -72, dragonHead(GOLD), 0.8), 30) +
  gilt(disc(0, 0, 72)) +
  solid(disc(0, 0, 62), '#17424e', { top: 0.15 }) +
  around(8, trigram) +
  circle(0, 0, 33, { stroke: GOLD, width: 4 }) +
  gem(0, 0, 22, JADE);

/**
 * The seal goes on last because it has to cover the joint of the two leaves at x 0.
 */
export const closedGate = () => mirrored(leaf()) + seal();
