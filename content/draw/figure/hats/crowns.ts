/** Crowns, bands and ornaments for the hair, in head space. */
import { blob, disc, edge, line, lock, locks, place } from '../../shape';
import type { Drawings } from '../look';
import { GOLD, gem } from '../materials';
import { beside, bothSides, bun, diadem, hairpin } from './hatParts';

/**
 * Ornaments drawn as SVG strings, mostly in two steps: a body of locks or one closed outline, then
 * gems, pins or a diadem painted over it. Colours come from the hero where an entry reads them,
 * and are fixed otherwise. Positions are absolute in head space, so a gem that sits on a tip
 * repeats the numbers of that tip. In mirrored pairs the bend, the sixth number of a lock, changes
 * its sign.
 */
export const crowns: Drawings = {
  // The two small gems take the accent, while the larger one between them stays red for every
  // hero.
  crown: (hero) =>
    blob('M178,112 L166,52 L202,82 L216,22 L242,74 L272,20 L284,78 L324,50 L308,112 Q244,84 178,112 Z', GOLD, {
      rim: 5,
      lights: ['M180,100 L172,66 L200,92 Z', 'M222,80 L218,40 L236,76 Z'],
      lightAlpha: 0.6,
    }) +
    gem(216, 82, 7, hero.accent) +
    gem(246, 78, 10, '#e23b3b') +
    gem(278, 82, 7, hero.accent),
  // The gem list repeats the end points of the five locks, so a feather that moves needs its gem
  // moved too. The first pair is the middle feather: its index 0 is falsy and gives the red gem,
  // the other four take the accent. The pendants hang at x 130 and 354, from y 70 to a bead at
  // 146.
  phoenix: (hero) =>
    blob(
      [
        lock(242, 90, 242, 4, 34, 0, 6),
        lock(226, 92, 176, 14, 28, 12),
        lock(258, 92, 312, 14, 28, -12),
        lock(210, 98, 126, 48, 26, 12),
        lock(274, 98, 362, 48, 26, -12),
      ],
      GOLD,
    ) +
    (
      [
        [242, 4],
        [176, 14],
        [312, 14],
        [126, 48],
        [362, 48],
      ] as const
    )
      .map(([x, y], i) => gem(x, y, 9, i ? hero.accent : '#e23b3b'))
      .join('') +
    diadem(hero.accent, 96) +
    bothSides((k) => line(`M${beside(k, 112)},70 v70`, GOLD, 3) + gem(beside(k, 112), 146, 7, '#fff')),
  // The cloth is a closed band, running along its lower edge and back along the upper one. Its two
  // tails start almost at one point by x 334 and spread out to the right.
  scarf: (hero) =>
    blob(
      'M146,174 C150,150 196,122 244,122 C296,122 330,144 336,172 L334,146 C322,108 286,92 242,92 C196,92 158,112 148,148 Z',
      hero.accent,
      { rim: 5 },
    ) + blob([lock(334, 156, 430, 200, 24, -14, 7), lock(334, 160, 410, 260, 22, -14, 6)], hero.accent, { rim: 4.5 }),
  // The gem at y 132 is the exact middle of the gold plate, which reaches from 108 to 156.
  band: (hero) =>
    edge('M146,168 C170,138 210,126 244,126 C290,126 322,142 336,168', 12, hero.metal) +
    blob('M198,138 L214,108 L230,136 L214,156 Z', GOLD, { rim: 4 }) +
    gem(214, 132, 7, hero.accent),
  // The band is the same curve, with the same width, that monkey uses; a change of fit belongs in
  // both.
  circlet: () =>
    edge('M146,164 C170,136 210,128 244,128 C290,128 322,140 338,166', 10) +
    line('M212,126 q-16,-24 4,-26 M216,126 q18,-22 -2,-26', GOLD, 7),
  // Each flower is built around 0,0 and then set in its place, so the petals need only one set of
  // numbers. Even indexes are pale and odd ones take the accent, which makes three pale and two
  // coloured flowers. The last argument of place runs from 0 to 80 in steps of 20, so that the
  // five do not look stamped. The green leaves are painted over the flowers.
  flowers: (hero) =>
    (
      [
        [158, 128],
        [196, 100],
        [240, 88],
        [286, 98],
        [322, 126],
      ] as const
    )
      .map(([x, y], i) =>
        place(
          x,
          y,
          blob(
            [0, 72, 144, 216, 288].map((r) => {
              // The angle counts from straight up, and y is negated because it grows downwards: 0
              // degrees puts a petal at 0,-16 and 72 degrees at about 15.2,-4.9.
              const a = (r * Math.PI) / 180;
              return disc(16 * Math.sin(a), -16 * Math.cos(a), 13);
            }),
            i % 2 ? hero.accent : '#fff4f0',
            { rim: 4 },
          ) + gem(0, 0, 7, GOLD),
          1.1,
          i * 20,
        ),
      )
      .join('') + blob([lock(176, 112, 130, 92, 26, 8), lock(306, 108, 362, 88, 26, -8)], '#5fae5a', { rim: 4 }),
  // The five leaves fan out from roots that follow the curve of the head, highest in the middle at
  // y 94 and lowest at the sides at 120.
  leaves: (hero) =>
    blob(
      locks([
        [170, 120, 116, 70, 34, 8],
        [200, 100, 166, 24, 36, 8],
        [240, 94, 240, 4, 40, 0],
        [280, 100, 316, 24, 36, -8],
        [312, 120, 370, 72, 34, -8],
      ]),
      '#6fb04a',
    ) + diadem(hero.accent, 100),
  // The light is a plain rectangle that ends at y 10. The four inner feathers reach above that
  // height and the outer two, ending at 40 and 50, do not, so only the tall tips can catch it.
  feathers: (hero) =>
    blob(
      locks([
        [176, 118, 92, 40, 34, 10, 8],
        [200, 104, 140, -12, 34, 10, 8],
        [232, 96, 208, -44, 36, 4, 9],
        [262, 96, 290, -40, 36, -4, 9],
        [292, 106, 362, -4, 34, -10, 8],
        [314, 120, 408, 50, 32, -10, 8],
      ]),
      hero.accent,
      { lights: ['M80,-60 H420 V10 H80 Z'], lightAlpha: 0.6 },
    ) +
    edge('M150,158 Q244,96 334,154', 14, hero.second) +
    gem(214, 124, 9, GOLD),
  // The two long feathers bend by opposite amounts, 46 and -50, and are painted over the band,
  // with the gem last between their roots.
  monkey: (hero) =>
    edge('M146,164 C170,136 210,128 244,128 C290,128 322,140 338,166', 10) +
    blob([lock(206, 128, 100, -60, 18, 46), lock(262, 126, 386, -70, 18, -50)], '#d8382e', { rim: 4.5 }) +
    gem(214, 128, 10, hero.accent),
  // Two layers of flame: the yellow one is painted second and its tips stop lower, at y 10 in the
  // middle against -56 for the orange, so an orange border shows all round the tips. It asks for
  // no rim of its own, to stay part of the same fire.
  flamecrown: (hero) =>
    blob(
      locks([
        [180, 118, 130, 50, 44, -14],
        [210, 102, 186, -16, 46, 16],
        [244, 94, 252, -56, 52, -18],
        [284, 104, 322, -10, 46, 16],
        [312, 122, 374, 52, 42, -12],
      ]),
      '#f0622a',
      { top: 0.6 },
    ) +
    blob(
      locks([
        [210, 110, 206, 40, 26, 6],
        [244, 104, 248, 10, 30, -8],
        [282, 110, 296, 44, 26, 6],
      ]),
      '#ffd65a',
      { rim: 0 },
    ) +
    diadem(hero.accent, 106),
  // One zigzag outline with five points; the inner corners stay between y 76 and 90, which leaves
  // a solid band for the gem at 92.
  icecrown: (hero) =>
    blob(
      'M170,120 L136,36 L188,84 L196,-10 L232,76 L254,-50 L276,76 L316,-6 L312,90 L362,44 L322,124 Q244,88 170,120 Z',
      '#aee4f8',
      { lights: ['M200,10 l24,76 l-20,6 Z', 'M254,-30 l8,100 l-18,0 Z'], lightAlpha: 0.9 },
    ) + gem(244, 92, 10, hero.accent),
  thunder: (hero) =>
    blob(
      'M182,118 L150,60 L186,70 L170,-6 L224,64 L246,-40 L262,62 L322,-10 L302,72 L340,58 L312,118 Q244,88 182,118 Z',
      '#ffe05a',
    ) + gem(240, 92, 11, hero.accent),
  // Petals come in mirrored pairs with bends of 12 and -12, then 8 and -8, around a straight one
  // in the middle.
  lotus: () =>
    blob(
      locks([
        [200, 104, 150, 40, 50, 12, 2],
        [286, 104, 336, 40, 50, -12, 2],
        [222, 100, 200, 8, 54, 8, 2],
        [266, 100, 288, 8, 54, -8, 2],
        [244, 100, 244, -14, 56, 0, 2],
      ]),
      '#f59ab8',
      { top: 0.5 },
    ) + edge('M190,104 Q244,122 300,102', 10),
  // The knot of hair goes first, the gold cap is painted over it, and the long pin at the end
  // crosses both.
  guan: (hero) =>
    blob(lock(246, 92, 252, 40, 62, 0, 20), hero.hair) +
    blob('M214,74 L208,40 Q230,50 236,22 Q250,4 262,24 Q268,50 292,42 L282,76 Q248,88 214,74 Z', GOLD, {
      rim: 4.5,
      lights: ['M216,60 h30 v20 h-30 z'],
    }) +
    gem(248, 54, 8, hero.accent) +
    edge('M190,62 L308,54', 6),
  // This entry draws its own larger knot. The imported helper of the same name is not hidden by
  // the key, and buns below still calls it.
  bun: (hero) =>
    blob('M206,84 C196,30 224,8 250,8 C282,8 300,36 288,86 Z', hero.hair, {
      lights: ['M214,44 Q246,10 280,42 L276,56 Q246,30 218,58 Z'],
    }) +
    edge('M206,80 Q246,96 290,80', 8, hero.accent) +
    hairpin(286, 56, 352, 24, hero.accent) +
    hairpin(208, 60, 146, 36, hero.accent),
  // Each loop is a strip of hair: the path climbs along the outside, turns back at the root and
  // returns along the inside. The distance 100 puts the two tops at x 142 and 342.
  loops: (hero) =>
    bothSides((k) =>
      blob(
        `M${beside(k, 24)},92 C${beside(k, 20)},10 ${beside(k, 60)},-40 ${beside(k, 100)},-22 C${beside(k, 130)},0 ${beside(k, 96)},60 ${beside(k, 60)},96 L${beside(k, 44)},82 C${beside(k, 78)},44 ${beside(k, 96)},10 ${beside(k, 84)},2 C${beside(k, 64)},-6 ${beside(k, 46)},36 ${beside(k, 50)},92 Z`,
        hero.hair,
      ),
    ) +
    diadem(hero.accent, 98) +
    gem(242, 76, 12, '#ffe9a8'),
  // The knots are placed by hand, at 164,80 and 322,76, because they are not quite mirror images
  // and bothSides would make them so.
  buns: (hero) =>
    (
      [
        [164, 80],
        [322, 76],
      ] as const
    )
      .map(([x, y]) => bun(x, y, 38, hero.hair, hero.accent))
      .join('') +
    blob([lock(146, 110, 106, 190, 16, 12, 3), lock(340, 108, 384, 190, 16, -12, 3)], hero.accent, { rim: 4 }),
  // The tie follows the hair, so it crosses the strands where they gather, around y 70.
  topknot: (hero) =>
    blob(
      [
        lock(244, 94, 236, 30, 40, 0, 16),
        lock(240, 44, 190, 14, 26, -8),
        lock(240, 40, 256, -14, 28, 6),
        lock(244, 44, 300, 16, 26, 8),
      ],
      hero.hair,
    ) + edge('M222,66 Q242,76 264,66', 12, hero.accent),
  // Five strings, 22 apart from x 124 to 212, carry four beads each, twenty in all. They hang
  // under the left part of the board only, which itself spans 112 to 372. In each string the line
  // comes before its beads, so that the beads cover it.
  emperor: (hero) =>
    blob('M176,126 L186,60 H304 L314,126 Q244,104 176,126 Z', '#2a2430') +
    blob('M112,62 L150,24 H340 L372,56 Q240,76 112,62 Z', hero.accent, {
      shades: ['M112,62 L120,52 L372,48 L372,60 Z'],
    }) +
    [124, 146, 168, 190, 212]
      .map(
        (x) =>
          line(`M${x},66 v58`, GOLD, 3) +
          [82, 100, 118, 132]
            .map((y) => `<circle cx="${x}" cy="${y}" r="5" fill="#fff" stroke="#a8701c" stroke-width="2"/>`)
            .join(''),
      )
      .join('') +
    edge('M184,100 L306,98', 6),
};
