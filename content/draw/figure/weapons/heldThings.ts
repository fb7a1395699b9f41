/** Things in the other hand. */
import { blob, disc, edge, line, lock, locks, place } from '../../shape';
import type { Drawings } from '../look';
import { GOLD, gem, WOOD } from '../materials';

/**
 * These are bare drawings without `kind` or `len`, each in its own coordinates around the origin,
 * with later parts painted over earlier ones.
 */
export const heldThings: Drawings = {
  // The bulbs overlap from y -14 to -2, and the cord, whose middle hangs at -1, covers that waist.
  // The stopper reaches 4 into the upper bulb, so it does not float.
  gourd: (hero) =>
    blob([disc(0, 34, 46, 48), disc(0, -30, 28)], '#e0a040', { lights: ['M-30,20 q4,-26 26,-28 q-16,14 -14,36 z'] }) +
    blob('M-8,-74 h16 v20 h-16 z', WOOD, { rim: 4 }) +
    edge('M-24,-6 Q0,4 24,-6', 9, hero.accent),
  // The pages are set in by 8 at the sides so that the cover shows as a border. The written lines
  // fall 6 over 28 towards the spine, close to the slope of the page's top edge, 10 over 48.
  book: (hero) =>
    blob('M-56,-44 L0,-34 L56,-44 V40 L0,52 L-56,40 Z', hero.accent) +
    `<path d="M-48,-38 L0,-28 L48,-38 V28 L0,40 L-48,28 Z" fill="#fff6e0"/>` +
    line('M0,-28 V40 M-38,-20 l28,6 M-38,-4 l28,6 M-38,12 l28,6 M10,-14 l28,-6 M10,2 l28,-6', '#8a6a4a', 3.5),
  scroll: () =>
    blob('M-18,-80 h36 v160 h-36 z', '#f6ead0') +
    blob(['M-24,-90 h48 v16 h-48 z', 'M-24,74 h48 v16 h-48 z'], WOOD) +
    line('M0,-60 V50 M-8,-50 V30 M8,-50 V20', '#5a3a2a', 3),
  // Every storey starts at the height where the one below ends (26, -2, -26, -50, -76), so moving
  // one means moving its neighbour too. A window spans from `y` - 9 to `y` + 6: the one at -36
  // fills -45 to -30, within the upper room.
  pagoda: (hero) =>
    blob(
      [
        'M-56,50 H56 L44,26 H-44 Z',
        'M-40,26 L-48,-2 H48 L40,26 Z',
        'M-58,-2 L-30,-26 H30 L58,-2 Z',
        'M-28,-26 L-34,-50 H34 L28,-26 Z',
        'M-46,-50 L-16,-76 H16 L46,-50 Z',
        'M-6,-76 L0,-116 L6,-76 Z',
      ],
      GOLD,
      { rim: 6 },
    ) +
    (
      [
        [-14, 14],
        [14, 14],
        [0, -36],
      ] as const
    )
      .map(([x, y]) => `<rect x="${x - 6}" y="${y - 9}" width="12" height="15" rx="5" fill="#8a2a1a"/>`)
      .join('') +
    gem(0, -88, 8, hero.accent),
  peach: () =>
    blob('M0,40 C-70,16 -56,-56 0,-36 C56,-56 70,16 0,40 Z', '#f59a8a', { top: 0.5 }) +
    blob([lock(0, -36, -50, -60, 26, 8), lock(0, -36, 46, -66, 26, -8)], '#5fae5a'),
  // The side petals come in pairs that differ only in the sign of their x values and of the sixth
  // number; change both of a pair together.
  lotusflower: () =>
    blob(
      locks([
        [-20, 20, -66, -20, 46, 8, 2],
        [20, 20, 66, -20, 46, -8, 2],
        [-10, 20, -34, -54, 46, 6, 2],
        [10, 20, 34, -54, 46, -6, 2],
        [0, 22, 0, -66, 46, 0, 2],
      ]),
      '#f59ab8',
      { top: 0.6 },
    ) + line('M0,24 q-14,40 4,80', '#5fae5a', 9),
  // The order hides loose ends: the front starts at y -8 and covers the feet of the handle at 0
  // and the undersides of the contents, which reach down to 4.
  basket: (hero) =>
    line('M-50,0 Q0,-120 50,0', WOOD, 9) +
    blob([disc(-26, -14, 18), disc(0, -24, 20), disc(28, -14, 18)], hero.accent) +
    blob('M-60,-8 H60 L46,60 H-46 Z', '#c89a5a') +
    line('M-56,14 H56 M-52,36 H52 M-20,-6 V58 M20,-6 V58', '#8a5a2c', 4),
  clappers: (hero) =>
    blob(['M-30,-90 h20 v150 h-20 z', 'M-4,-96 h20 v150 h-20 z', 'M22,-84 h20 v150 h-20 z'], '#f4ead0') +
    line('M-20,60 q20,30 50,4', hero.accent, 6),
  // The skin is 12 smaller than the body in both radii but sits 6 to the left, so the body shows 6
  // wide on the left and 18 on the right, as if the drum were turned.
  drum: (hero) =>
    blob(disc(0, 0, 46, 66), hero.accent) +
    `<ellipse cx="-6" cy="0" rx="34" ry="54" fill="#f6ead0" stroke="#3a1c1c" stroke-width="5"/>` +
    line('M-20,-8 q14,-16 26,0 q-8,20 -20,10', '#c8322e', 5),
  // Each coin is painted together with its hole before the next one, so a coin that overlaps lies
  // on a finished one. The hole is 14 wide and set off by half of that to stay centred.
  coins: () =>
    (
      [
        [0, -30],
        [-26, 4],
        [26, 4],
        [0, 38],
      ] as const
    )
      .map(
        ([x, y]) =>
          `${blob(disc(x, y, 26), GOLD)}<rect x="${x - 7}" y="${y - 7}" width="14" height="14" fill="#8a5a1a"/>`,
      )
      .join(''),
  mirror: (hero) =>
    blob(disc(0, -10, 56), GOLD) +
    `<circle cx="0" cy="-10" r="40" fill="#d8f0ff" stroke="#8a5a1a" stroke-width="4"/><path d="M-24,-24 Q-6,-44 20,-34 L-16,6 Z" fill="#fff" opacity=".9"/>` +
    blob('M-8,44 h16 v50 h-16 z', hero.accent),
  // Each link begins 5 further right and 26 lower than the last. Link 4 starts at (10,114) and is
  // 20 between its arc ends, so it hangs centred on x 20, where the ball is; another number of
  // links means moving the ball. The 0.64 scales everything at the end, so the numbers inside are
  // larger than what is seen.
  chain: () =>
    place(
      0,
      0,
      [0, 1, 2, 3, 4]
        .map((i) => line(`M${-10 + i * 5},${10 + i * 26} a13,17 0 1 0 20,0 a13,17 0 1 0 -20,0`, '#8a8494', 7))
        .join('') +
        blob(
          [
            disc(20, 170, 34),
            lock(20, 140, 20, 116, 16),
            lock(48, 170, 76, 170, 20),
            lock(20, 198, 20, 226, 20),
            lock(-8, 170, -34, 170, 20),
          ],
          '#6a6474',
        ),
      0.64,
    ),
};
