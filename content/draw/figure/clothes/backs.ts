/** What hangs or grows on the back; 0,0 lies between the shoulders. */
import { dark, light } from '../../colour';
import { blob, disc, edge, line, lock, locks, place } from '../../shape';
import { brush, taper } from '../../strands';
import type { Drawings } from '../look';
import { GOLD, gem, STEEL, WOOD } from '../materials';

/**
 * Every x is multiplied by k, so 1 draws the wing to the right and -1 its mirror image to the
 * left. Just the word bat picks the webbed wing; any other kind, the empty string included, gives
 * feathers. In the feather rows the two minus signs around b cancel out, leaving k * b, so the
 * bend flips along with the side: b 30 becomes -30 on the left.
 */
const wing = (colour: string, kind: string, k: number) =>
  kind === 'bat'
    ? blob(
        `M0,0 C${k * 60},-150 ${k * 150},-190 ${k * 250},-170 Q${k * 220},-130 ${k * 232},-70 Q${k * 180},-84 ${k * 172},-10 Q${k * 120},-40 ${k * 104},40 Q${k * 60},0 0,40 Z`,
        colour,
      ) +
      line(
        `M${k * 6},0 C${k * 80},-110 ${k * 150},-160 ${k * 240},-166 M${k * 60},-100 L${k * 172},-14 M${k * 90},-130 L${k * 228},-74`,
        dark(colour, 0.5),
        5,
      )
    : blob(
        (
          [
            [0, 0, 130, -190, 60, 30],
            [10, 0, 196, -150, 60, 26],
            [14, 10, 226, -94, 60, 20],
            [14, 20, 220, -36, 56, 12],
            [10, 30, 190, 20, 50, 6],
            [6, 36, 140, 66, 44, 0],
          ] as const
        ).map(([x0, y0, x1, y1, w, b]) => lock(k * x0, y0, k * x1, y1, w, -k * b * -1, 6)),
        colour,
        { lights: [`M0,0 L${k * 140},-190 L${k * 170},-160 L${k * 20},10 Z`] },
      );

/**
 * Draws back pieces from fixed coordinates: no build is passed in, so nothing here grows or
 * shrinks with the figure's measures. Pieces that stand askew are drawn upright around their own
 * origin and then handed to place. Where a colour has a fallback through ??, null or undefined
 * alone leads to the next choice, so an empty string would be kept as the colour.
 */
export const backs: Drawings = {
  // The left wing comes second and passes its own scale and turn to place, so the pair is not an
  // exact mirror image.
  wings: (hero) => wing(hero.wing ?? '#f8f6f0', '', 1) + place(0, 0, wing(hero.wing ?? '#f8f6f0', '', -1), 0.8, 6),
  batwings: (hero) =>
    wing(hero.wing ?? hero.second, 'bat', 1) + place(0, 0, wing(hero.wing ?? hero.second, 'bat', -1), 0.82),
  // One number both leans the pole and picks the side of the cloth: a negative r points the flag
  // to the left, so the cloth flies outward on both sides. At -48 its tip lies at x -96, at 20 it
  // lies at x 96.
  flags: (hero) =>
    [-48, -20, 20, 48]
      .map((r) =>
        place(
          0,
          10,
          line('M0,0 V-250', '#5a2a1a', 8) +
            blob(`M${r < 0 ? -4 : 4},-246 L${r < 0 ? -96 : 96},-210 L${r < 0 ? -4 : 4},-160 Z`, hero.accent) +
            edge(`M${r < 0 ? -92 : 92},-210 L${r < 0 ? -6 : 6},-164`, 6) +
            gem(0, -254, 8, GOLD),
          1,
          r,
        ),
      )
      .join(''),
  // The angles run from the outermost inward, switching sides, so the nearly upright tail at 4 is
  // painted last and lies over the others.
  ninetails: (hero) =>
    [-96, 104, -72, 80, -48, 56, -24, 32, 4]
      .map((a) => {
        // The angle counts from straight up, hence sine for x and minus cosine for y. The tips lie
        // on a circle of 236 around 0,40: an angle of 4 gives about 16,-195, and -96 gives about
        // -235,65. The curve changes sign with the side, and the middle tail bends like those on
        // the right.
        const r = (a * Math.PI) / 180,
          x = 236 * Math.sin(r),
          y = 40 - 236 * Math.cos(r),
          b = a < 4 ? 16 : -16;
        // The pale circle takes the same x and y as the end of the brush, so the tint stays on the
        // tip whatever the angle.
        return blob(brush(0, 60, x, y, 76, b), hero.tail ?? '#fff', {
          bottom: 0.14,
          inside: `<circle cx="${x}" cy="${y}" r="62" fill="${light(hero.accent, 0.45)}"/>`,
        });
      })
      .join(''),
  // The same path is stroked twice, 26 wide in the dark tone and 18 wide in the light one, which
  // leaves a rim of 4 on either side. Both copies of the path must stay identical.
  ribbon: (hero) =>
    line(
      'M-60,0 C-190,-40 -190,-190 -40,-230 C90,-260 220,-190 190,-40 C180,60 250,70 240,150 M-60,0 C-130,40 -200,60 -190,170',
      dark(hero.accent, 0.5),
      26,
    ) +
    line(
      'M-60,0 C-190,-40 -190,-190 -40,-230 C90,-260 220,-190 190,-40 C180,60 250,70 240,150 M-60,0 C-130,40 -200,60 -190,170',
      light(hero.accent, 0.35),
      18,
    ),
  // The arrows are painted before the case, which hides their lower ends: the shafts start at -70
  // and the case begins at -90. Halving x at the foot makes them fan out towards the top.
  quiver: (hero) =>
    place(
      66,
      0,
      [-20, 0, 20]
        .map(
          (x) =>
            line(`M${x * 0.5},-70 L${x},-160`, WOOD, 6) +
            blob(lock(x, -130, x + 2, -180, 26, 0, 4), hero.accent, { rim: 4 }),
        )
        .join('') +
        blob('M-30,-90 h60 l-8,190 h-44 z', '#8a4a2a') +
        edge('M-30,-84 h60 M-24,70 h48', 8),
      1,
      26,
    ),
  shellback: () =>
    blob('M-20,-90 C110,-120 170,-20 140,110 Q60,170 -40,130 Z', '#5f8a4a') +
    line('M30,-60 L80,-40 L86,20 L40,50 M80,-40 L126,-50 M86,20 L140,30 M40,50 L50,130', '#2f4a2a', 8),
  // Unlike the arrows of the quiver, the hilts are painted after the case and end exactly on its
  // upper edge: -190 plus 70 is -120.
  swordcase: (hero) =>
    place(
      70,
      0,
      blob('M-34,-120 h68 v240 h-68 z', '#6a3a2a') +
        [-20, 0, 20]
          .map((x) =>
            blob([`M${x - 5},-190 h10 v70 h-10 z`, `M${x - 12},-140 h24 v10 h-24 z`], hero.accent, { rim: 4 }),
          )
          .join('') +
        edge('M-34,-100 h68 M-34,96 h68', 8),
      1,
      30,
    ),
  // The hoop comes first so that the drums cover it. Their places are set by hand in mirrored
  // pairs and do not follow from the curve, so a new curve needs new places.
  drums: (hero) =>
    line('M-200,-60 C-150,-240 150,-240 200,-60', GOLD, 10) +
    (
      [
        [-200, -50],
        [-140, -160],
        [-50, -208],
        [50, -208],
        [140, -160],
        [200, -50],
      ] as const
    )
      .map(
        ([x, y]) =>
          blob(disc(x, y, 40), hero.accent) +
          `<circle cx="${x}" cy="${y}" r="26" fill="#f6ead0" stroke="#3a1c1c" stroke-width="4"/>` +
          line(`M${x - 10},${y - 8} l16,6 l-10,10`, '#c8322e', 5),
      )
      .join(''),
  // The yellow flames must follow the orange ones, or they would be hidden. Their tips stay lower,
  // -160 at the highest against -260, so orange shows above them.
  fire: () =>
    blob(
      locks([
        [-60, 40, -150, -120, 90, -30],
        [-20, 20, -70, -230, 100, 34],
        [30, 20, 40, -260, 100, -34],
        [70, 40, 150, -170, 90, 34],
        [90, 60, 200, -40, 70, 20],
      ]),
      '#f0622a',
      { top: 0.5 },
    ) +
    blob(
      locks([
        [-30, 30, -70, -120, 60, 20],
        [20, 30, 30, -160, 66, -20],
        [60, 40, 110, -90, 56, 20],
      ]),
      '#ffd65a',
      { rim: 0 },
    ),
  // The sign of x puts a leg on its side, and the knee and foot are derived from x and y. For
  // -150,-170 the knee lies at -105,-210 and the foot at -168,-60. The wider dark stroke leaves an
  // outline of 5 on either side.
  spiderlegs: (hero) =>
    (
      [
        [-1, -150, -170],
        [-1, -210, -60],
        [1, 170, -190],
        [1, 230, -80],
        [1, 220, 20],
      ] as const
    )
      .map(
        ([, x, y]) =>
          line(`M0,20 L${x * 0.7},${y - 40} L${x * 1.12},${y + 110}`, dark(hero.second, 0.6), 24) +
          line(`M0,20 L${x * 0.7},${y - 40} L${x * 1.12},${y + 110}`, hero.second, 14),
      )
      .join(''),
  scorpion: (hero) => {
    // The numbers are x and y in turn, running from the root at 30,90 to the end at 10,-170. The
    // sting starts close to that last point and has to move with it.
    const { at } = taper([30, 90, 150, 110, 230, 0, 190, -110, 160, -190, 60, -210, 10, -170], 62, 34);
    // Every second sample becomes a segment. The filter runs before the reversal, so the choice
    // goes by the order along the tail, and it returns a new array, so reverse leaves at
    // untouched. Reversed, the segments near the root are painted last and overlap those further
    // out; the sting is painted before them all, so they cover its base.
    return (
      blob(lock(16, -176, -64, -112, 36, -26), '#e8dcc4') +
      at
        .filter((_, i) => i % 2 === 0)
        .reverse()
        .map((p) =>
          blob(disc(p.x, p.y, p.w + 4), hero.accent, {
            lights: [disc(p.x - p.w * 0.3, p.y - p.w * 0.4, p.w * 0.4, p.w * 0.26)],
          }),
        )
        .join('')
    );
  },
  // An explicit tail colour wins; without one a beast takes its fur colour and anyone else the
  // hair colour.
  tail: (hero) => blob(lock(10, 110, 210, 20, 44, 90, 12), hero.tail ?? (hero.beast ? hero.fur : hero.hair)),
  bushytail: (hero) =>
    blob(brush(10, 120, 200, -90, 120, 40), hero.tail ?? hero.hair, {
      inside: '<circle cx="204" cy="-92" r="74" fill="#fffaf0"/>',
    }),
  snaketail: (hero) =>
    line('M0,120 C120,220 230,120 160,30 C110,-30 190,-90 240,-40', dark(hero.second, 0.6), 50) +
    line('M0,120 C120,220 230,120 160,30 C110,-30 190,-90 240,-40', hero.second, 38),
  // The two discs overlap between -38 and -6, and the red band, which sags from -14 to -4, covers
  // that waist.
  gourdback: () =>
    place(
      80,
      -10,
      blob([disc(0, 50, 86, 88), disc(0, -60, 54)], '#d8763a', { lights: ['M-60,30 q8,-50 50,-54 q-30,26 -30,70 z'] }) +
        blob('M-14,-136 h28 v34 h-28 z', WOOD) +
        edge('M-46,-14 Q0,6 46,-14', 14, '#d8322e'),
      1,
      24,
    ),
  // The highlights are hand-copied from the first three crystals, with tips a few units inside
  // theirs, so moving one of those crystals means moving its highlight too.
  crystals: (hero) =>
    blob(
      [
        lock(-30, 30, -110, -150, 70),
        lock(0, 20, -20, -220, 76),
        lock(40, 20, 90, -190, 74),
        lock(70, 40, 180, -90, 60),
      ],
      light(hero.accent, 0.3),
      {
        lights: ['M-30,30 L-108,-148 L-60,20 Z', 'M0,20 L-18,-216 L16,10 Z', 'M40,20 L88,-186 L60,20 Z'],
        lightAlpha: 0.7,
      },
    ),
  // The hand is painted after the sword, so its disc of 19 covers the grip, which runs from -16 to
  // 14 around the same point. The elbow is derived from the hand: for 150,-130 it lies at 108,-31.
  // k turns the sword outward on either side.
  arms: (hero) =>
    (
      [
        [-1, -150, -120, -196, -200],
        [-1, -168, 10, -226, -50],
        [1, 150, -130, 196, -214],
        [1, 168, 0, 230, -70],
      ] as const
    )
      .map(
        ([k, x, y]) =>
          line(`M0,30 L${x * 0.72},${y * 0.5 + 34} L${x},${y}`, dark(hero.skin, 0.62), 41) +
          line(`M0,30 L${x * 0.72},${y * 0.5 + 34} L${x},${y}`, hero.skin, 31) +
          place(
            x,
            y,
            blob('M-9,-20 L-7,-130 L0,-152 L7,-130 L9,-20 Z', STEEL, { rim: 4.5 }) +
              blob(['M-22,-26 h44 v10 h-44 z', 'M-6,-16 h12 v30 h-12 z'], GOLD, { rim: 4 }),
            1,
            k * 24,
          ) +
          blob(disc(x, y, 19), hero.skin),
      )
      .join(''),
  snake: (hero) => {
    // One call gives both the outline d and the samples at along it, so the markings follow the
    // body if its points change.
    const c = hero.tail ?? hero.second,
      { d, at } = taper(
        [20, 200, 190, 230, 230, 90, 130, 60, 50, 30, 60, -80, 160, -90, 250, -100, 240, -220, 130, -214],
        40,
        58,
      );
    // Markings sit on samples 2, 6, 10 and so on. The head is painted after the body to cover its
    // end, and its place at 116,-222 is set by hand near the last point, 130,-214, so the two must
    // move together.
    return (
      blob(d, c, {
        inside: at
          .filter((_, i) => i % 4 === 2)
          .map((p) => line(`M${p.x - 12},${p.y} q12,14 24,0`, dark(c, 0.4), 5))
          .join(''),
      }) +
      place(
        116,
        -222,
        blob('M40,-30 C30,-60 -40,-56 -72,-14 C-78,10 -50,34 -10,36 C30,36 50,4 40,-30 Z', c) +
          line('M-70,4 Q-30,24 24,12', dark(c, 0.6), 5) +
          line('M-72,8 l-30,10 l-12,-8 M-102,18 l-6,12', '#d8322e', 5) +
          '<circle cx="-22" cy="-16" r="12" fill="#ffe05a" stroke="#3a1c1c" stroke-width="4"/><ellipse cx="-24" cy="-16" rx="4" ry="9" fill="#1c1018"/>',
        1,
        -6,
      )
    );
  },
  // The second list repeats the tips of the four roots, so the two lists must be changed together.
  // Each tip grows three discs, which flatMap puts into one flat list for a single blob: -150,-120
  // gives discs there, at -126,-100 and at -172,-102.
  roots: () =>
    blob(
      [
        lock(-30, 30, -150, -120, 44, 30),
        lock(0, 20, -50, -220, 46, -30),
        lock(40, 20, 110, -200, 46, 30),
        lock(70, 40, 210, -80, 40, -20),
      ],
      '#7a5a3a',
    ) +
    blob(
      (
        [
          [-150, -120],
          [-50, -220],
          [110, -200],
          [210, -80],
        ] as const
      ).flatMap(([x, y]) => [disc(x, y, 38), disc(x + 24, y + 20, 26), disc(x - 22, y + 18, 26)]),
      '#6fb04a',
    ),
};
