/** A floor of the vault: a hoard behind the boss, four stands for the guards, and the sealed way down between them. */
import { BRAZIERS, POSTS, STAIRS, VAULT_HEADROOM } from '../../../../client/biz/module/honor/qxwc/vaultPlan';
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { clipped, gradient } from '../../../draw/paint';
import { around, disc, edge, ellipse, line, path, place, rect, roundRect } from '../../../draw/shape';
import { curl, dragonHead, GOLD, gem, gilt, mirrored, solid } from '../../artifacts/parts';
import { heap } from '../../artifacts/treasury/vault';
import { chest } from '../../kit/chest';
import { sparks } from '../../scene/nature';
import { vignette } from '../../scene/summit';
import { crystals, plantedSword } from '../../trials/parts';

/**
 * The wall colour serves the masonry only. The stone colour serves the gate's ring, the column
 * feet, the slabs, the daises and the hatch, mostly through dark and light. The shine is the light
 * of the floor: glows, gems, crystals and sparks.
 */
export interface VaultLook {
  wall: string;
  stone: string;
  shine: string;
}

/** Where the wall meets the floor, and the foot of the page. */
const [BACK, FOOT] = [420, 1136];

/**
 * Drawn with x 0 in the middle, like the rest of the hall, so it spans -320 to 320. It begins at
 * -VAULT_HEADROOM, which vaultFloor later shifts down to the top of the picture.
 */
const wall = ({ wall: colour }: VaultLook) =>
  rect(-320, -VAULT_HEADROOM, 640, BACK + VAULT_HEADROOM, {
    fill: gradient([
      [0, dark(colour, 0.7)],
      [1, colour],
    ]),
  }) +
  Array.from({ length: 13 }, (_, row) => {
    // Rows are counted upwards from the floor: row 0 lies at 420 - 44 = 376 and row 12 at -152.
    const y = BACK - (row + 1) * 44;
    // Odd rows shift by 42, half a brick of 84, so that joints never line up with those of the
    // next row. Row 0 starts at -336, row 1 at -378.
    const joints = Array.from({ length: 9 }, (_, i) => `M${i * 84 - 336 - (row % 2) * 42},${y} v44`).join(' ');
    return (
      line(`M-320,${y} H320 ${joints}`, dark(colour, 0.55), 3, 0.6) +
      line(`M-320,${y + 4} H320`, light(colour, 0.4), 2, 0.15)
    );
  }).join('');

/** A moon gate, through which the hoard shines. */
export const moonGate = ({ stone, shine }: VaultLook) =>
  glow(0, 0, 260, shine, 0.45) +
  solid(disc(0, 0, 150), stone) +
  around(16, (index) => (index % 2 ? curl(0, -134, 0.8, GOLD) : gem(0, -134, 5, shine))) +
  clipped(
    disc(0, 0, 118),
    rect(-120, -120, 240, 240, { fill: '#8a3c14' }) +
      rays(0, 20, 200, 16, '#fff3b0', 0.5) +
      glow(0, 10, 150, '#ffe27a', 1) +
      place(0, 96, heap(130, 70)),
  ) +
  edge(disc(0, 0, 118), 7) +
  edge(disc(0, 0, 150), 4);

/**
 * Only the right-hand column is drawn; vaultFloor passes it through mirrored. The foot comes after
 * the shaft to hide its lower end, and the dragon head comes last.
 */
const column = ({ stone }: VaultLook) =>
  solid(`M204,${BACK + 6} V${-VAULT_HEADROOM} H256 V${BACK + 6} Z`, '#8a2424', {
    lights: [`M211,${-VAULT_HEADROOM} h9 V${BACK} h-9 Z`],
    lightAlpha: 0.2,
    inside: [40, 366].map((y) => edge(`M198,${y} h64`, 8)).join(''),
  }) +
  solid(roundRect(194, BACK - 16, 72, 30, 7), stone) +
  place(214, 236, dragonHead(GOLD), -0.8, 0);

/** Slabs that grow towards the viewer, every other one a shade lighter. */
function floor({ stone }: VaultLook): string {
  // Edges of the eight rows of slabs, in growing steps: 32, 42, 54 and so on up to 210. The first
  // and last must stay BACK and FOOT, or a gap opens at the wall or at the bottom.
  const ys = [BACK, 452, 494, 548, 616, 700, 802, 926, FOOT];
  // Gives the left edge of slab i at height y. A slab is 62 wide at the wall and about 198 at
  // FOOT, and slab 0 is centred, from -31 to 31 at the wall. Using the same i for top and bottom
  // makes the joints fan out from the middle.
  const x = (i: number, y: number) => Math.round((i - 0.5) * (62 + (y - BACK) * 0.19));
  const slabs = ys.slice(1).flatMap((low, row) =>
    Array.from({ length: 13 }, (_, n) => {
      // Because slice(1) drops the first edge, `low` is ys[row + 1] and the matching top is
      // ys[row]. The 13 slabs run from -6 to 6 and reach x ±403 at the wall, past the picture's
      // ±320.
      const [i, top] = [n - 6, ys[row]!];
      // The last term adds a little unevenness without chance, so the drawing comes out the same
      // each time. Slab n 0 in row 0 gets 0.22, its neighbour n 1 gets 0.22 + 0.12 + 0.06 = 0.40.
      const fill = dark(stone, 0.22 + ((n + row) % 2) * 0.12 + ((n * 7 + row * 3) % 4) * 0.02);
      return path(`M${x(i, top)},${top} H${x(i + 1, top)} L${x(i + 1, low)},${low} H${x(i, low)} Z`, {
        fill,
        stroke: dark(stone, 0.65),
        width: 2.5,
      });
    }),
  );
  // A shadow along the foot of the wall, fading out over 90 units; it has to lie over the slabs.
  const shade = gradient([
    [0, '#0a0614', 0.55],
    [1, '#0a0614', 0],
  ]);
  return slabs.join('') + rect(-320, BACK, 640, 90, { fill: shade });
}

/**
 * The origin is the centre of the top, so a figure placed at the same point stands on it. The
 * depth follows the radius: 126 gives about 40, 86 about 28. The drum is drawn before the top,
 * which covers its upper edge.
 */
const dais = (radius: number, { stone, shine }: VaultLook) => {
  const depth = radius * 0.32;
  return (
    ellipse(0, 20, radius * 1.14, depth * 1.2, { fill: '#0a0614', alpha: 0.35 }) +
    solid(`M${-radius},0 v16 a${radius},${depth} 0 0 0 ${2 * radius},0 v-16 Z`, dark(stone, 0.25), { rim: 4 }) +
    solid(disc(0, 0, radius, depth), light(stone, 0.12), { rim: 4 }) +
    line(disc(0, 0, radius * 0.8, depth * 0.8), GOLD, 2.5, 0.8) +
    glow(0, 0, radius * 0.8, shine, 0.45, depth * 0.8)
  );
};

/**
 * Drawn as a full circle and then pressed to half its height, so that the ornaments around it
 * foreshorten too. The result, 84 by 42, matches the opening in openStairs; change both together.
 */
const hatch = ({ stone, shine }: VaultLook) =>
  glow(0, 0, 140, shine, 0.3, 70) +
  place(
    0,
    0,
    solid(disc(0, 0, 84), dark(stone, 0.35)) +
      edge(disc(0, 0, 84), 6) +
      line(disc(0, 0, 46), GOLD, 3, 0.8) +
      around(8, () => line('M-14,-70 h28 M-12,-62 h9 m6,0 h9 M-10,-54 h20', GOLD, 3.5, 0.8)) +
      gem(0, 0, 20, shine),
    1,
    0,
    0.5,
  );

/**
 * The origin lies at the bowl and the feet at y 76, which is why vaultFloor puts the light on the
 * ground at y + 76.
 */
const brazier = () => gilt('M-20,76 L-6,60 V14 H6 V60 L20,76 Z') + gilt('M-28,-4 H28 Q24,22 0,22 Q-24,22 -28,-4 Z');

/**
 * Two coordinate systems meet here. The hall is drawn around x 0 and moved by 320, while BRAZIERS,
 * STAIRS and POSTS count from the left edge, so they stay outside that inner shift. The floor must
 * follow the moon gate, whose ring reaches y 486 and is cut off at 420. A post at x 320 gets the
 * large dais.
 */
export const vaultFloor = (look: VaultLook) =>
  place(
    0,
    VAULT_HEADROOM,
    place(
      320,
      0,
      wall(look) +
        place(0, 336, moonGate(look)) +
        floor(look) +
        mirrored(
          column(look) +
            place(290, BACK + 34, heap(76, 44)) +
            crystals(304, 700, 0.6, look.shine) +
            place(306, 872, heap(70, 34)),
        ) +
        plantedSword(-292, 470, 0.6, -12) +
        place(246, BACK - 34, chest('open'), 0.6, 6),
    ) +
      BRAZIERS.map(([x, y]) => glow(x, y + 76, 90, '#ffa83a', 0.35, 34) + place(x, y, brazier())).join('') +
      place(...STAIRS, hatch(look)) +
      POSTS.map(([x, y]) => place(x, y, dais(x === 320 ? 126 : 86, look))).join('') +
      sparks('raid', 36, 20, 200, 600, 640, light(look.shine, 0.6)),
  ) + vignette(0.45);

/** The hatch when it is open: steps that lead into light. 200 x 170. */
export const openStairs = () =>
  place(
    100,
    110,
    clipped(
      disc(0, 0, 84, 42),
      rect(-90, -44, 180, 88, { fill: '#2a1408' }) +
        [3, 2, 1, 0]
          .map((step) =>
            solid(roundRect(-44 - step * 14, -32 + step * 19, 88 + step * 28, 17, 3), dark('#f0c070', step * 0.14), {
              rim: 3,
            }),
          )
          .join('') +
        glow(0, -34, 80, '#fff3b0', 0.95, 40),
    ) +
      edge(disc(0, 0, 84, 42), 7) +
      path('M-84,0 L-92,-100 H92 L84,0 A84,42 0 0 0 -84,0 Z', {
        fill: gradient([
          [0, '#ffe27a', 0],
          [1, '#ffe27a', 0.55],
        ]),
      }),
  );
