/** The stages of the three pools. The favourite's feet are at 320, 636. */

import { absent, whole } from '../../../cast/whole';
import { colours } from '../../../draw/colour';
import { lookNamed } from '../../../draw/figure/looks';
import { glow, rays } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { around, blob, circle, disc, edge, ellipse, line, path, place, rect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import type { Entry } from '../../picture';
import { lantern } from '../../scene/building';
import { island, sparks } from '../../scene/nature';
import { eventScene, FAIR, GARDEN, RIFT } from './places';

/**
 * Only part of each stage hangs on this value. The curtains and beams of the theatre end at a
 * fixed 640 and the moon gate is fixed at 440, so they have to be moved by hand if the floor
 * moves.
 */
const FLOOR = 636;

/**
 * The copy is mirrored and shifted by the page's width of 640, so a point at x lands at 640 - x:
 * the lantern at 112 gets its partner at 528. Draw the left half only, in page coordinates.
 */
const bothSides = (left: string) => left + place(640, 0, left, -1);

/**
 * This is the left curtain; bothSides() supplies the right one. It starts above the scene's top at
 * -72 and beyond its left edge, which keeps the rim on those sides out of sight. The first edge()
 * retraces the free border of the blob point for point, so both paths must be changed together.
 * The second is the tie at the narrowest place, about 430.
 */
const curtain = () =>
  blob('M-10,-80 H170 Q150,260 44,430 Q76,520 70,640 H-10 Z', '#b81c2c', { rim: 4 }) +
  line(
    'M30,-72 Q40,250 16,430 M76,-72 Q80,250 26,430 M122,-72 Q112,250 36,430 M18,450 Q26,540 18,636 M34,450 Q52,540 46,636',
    '#6a0c1c',
    5,
    0.6,
  ) +
  edge('M170,-80 Q150,260 44,430 Q76,520 70,640', 5) +
  edge('M-10,446 Q24,452 50,430', 9);

/** A great drum between curtains, in two beams of light. */
const theatre = () =>
  rect(0, -72, 640, 1000, { fill: '#2a0820', alpha: 0.3 }) +
  bothSides(path('M60,-72 H130 L500,640 H170 Z', { fill: '#fff0c0', alpha: 0.13 })) +
  bothSides(curtain() + lantern(112, 350, 1.1)) +
  blob(`M130,${FLOOR} Q116,690 140,716 Q320,790 500,716 Q524,690 510,${FLOOR} Z`, '#c02a2a', { rim: 4 }) +
  Array.from({ length: 11 }, (_, i) =>
    blob(disc(150 + i * 34, FLOOR + 36 + Math.sin((i / 10) * Math.PI) * 26, 5), colours.gold, { rim: 2 }),
  ).join('') +
  blob(disc(320, FLOOR, 190, 44), '#f6dcaa', { rim: 4 }) +
  edge(disc(320, FLOOR, 190, 44), 5) +
  ellipse(320, FLOOR, 130, 28, { stroke: '#c8452f', width: 4 });

/**
 * The foot is at the origin and the tip 104 above it, so a turn fans the petals out from their
 * feet. lotusThrone() passes its steps from the outside inwards, which leaves the upright middle
 * petal on top. For step -3 the back row gives x = 320 - 120 = 200 and a turn of -69 degrees.
 */
const petal = (x: number, y: number, size: number, turn: number, colour: string) =>
  place(
    x,
    y,
    blob('M0,0 C-48,-26 -34,-78 0,-104 C34,-78 48,-26 0,0 Z', colour, { rim: 3, top: 0.6 }) +
      line('M0,-12 V-72', '#fff', 2, 0.5),
    size,
    turn,
  );

/** A lotus throne before a moon gate of jade. */
const lotusThrone = () =>
  glow(320, 440, 250, '#fffbe0', 0.7) +
  circle(320, 440, 206, { stroke: '#14584c', width: 24 }) +
  circle(320, 440, 206, { stroke: '#8fe0c0', width: 18 }) +
  place(
    320,
    440,
    around(24, () => line('M-9,-202 q9,-14 18,0', '#f4fff0', 2.5)),
  ) +
  [240, 290].map((r) => ellipse(320, FLOOR + 50, r, r * 0.2, { stroke: '#e8fff4', width: 3, alpha: 0.45 })).join('') +
  blob(disc(320, FLOOR + 44, 214, 44), '#3a9a58', { rim: 3.5 }) +
  [-3, 3, -2, 2, -1, 1, 0].map((i) => petal(320 + i * 40, FLOOR + 24, 1.05, i * 23, '#ff8fb4')).join('') +
  blob(disc(320, FLOOR, 132, 30), '#f4e08a', { rim: 3.5 }) +
  [-3, 3, -2, 2, -1, 1, 0]
    .map((i) => petal(320 + i * 36, FLOOR + 74 - Math.abs(i) * 9, 0.62, i * 20, '#ffc0d4'))
    .join('');

/**
 * The fire is drawn before the bowl, whose brim at -96 covers the foot of the flame at -92. Foot
 * and bowl share one blob, and the gilt edge comes last so that it lies along the brim.
 */
const brazier = (x: number, colour: string) =>
  place(
    x,
    FLOOR - 14,
    glow(0, -110, 76, colour, 0.9) +
      blob('M-20,-92 Q-30,-122 -8,-140 Q-8,-124 2,-122 Q0,-150 12,-166 Q36,-122 20,-92 Z', colour, {
        rim: 2,
        top: 0.8,
      }) +
      blob(['M-10,-76 H10 L16,0 H-16 Z', 'M-30,-96 H30 Q24,-72 0,-72 Q-24,-72 -30,-96 Z'], '#4a3a6a', { rim: 3 }) +
      edge('M-30,-96 H30', 3),
  );

/** A floating altar between a holy and an unholy fire. */
const altar = () =>
  island(320, FLOOR + 6, 440, '#4a3880', '#34245c', 190) +
  glow(320, FLOOR, 210, '#d0a0ff', 0.9, 56) +
  place(
    320,
    FLOOR,
    circle(0, 0, 170, { stroke: '#ffe9a0', width: 9 }) +
      circle(0, 0, 120, { stroke: '#ffe9a0', width: 6 }) +
      around(16, () => line('M-12,-134 h24 m-24,-20 h24', '#fff6dc', 8)),
    1,
    0,
    0.2,
  ) +
  brazier(136, '#ffc838') +
  brazier(504, '#ff3a78') +
  sparks('altar', 24, 140, 420, 360, 220, '#f0d8ff');

/** So that the buttons and dates at the foot can be read. */
const shaded = (stage: () => string) => () =>
  stage() +
  rect(0, 700, 640, 228, {
    fill: gradient([
      [0, '#10061c', 0],
      [0.7, '#10061c', 0.7],
    ]),
  });

/** Who stands there until a favourite is chosen. */
const nobody = () =>
  absent(place(170, 400, whole(lookNamed('周瑜')), 0.7)) + label('?', 170, 220, 'banner', { size: 130, width: 10 });

/**
 * eventScene() is handed a function here, and shaded() returns one as well, so a stage can be
 * wrapped without being drawn yet. The shade is laid over the finished stage from y = 700 and
 * reaches its full 0.7 at 70 percent of its 228, near y = 860. Anything placed lower on a stage is
 * therefore dimmed.
 */
export const entries: Entry[] = [
  {
    pictures: [
      eventScene('fanpai_stage', FAIR, '天命之选', shaded(theatre)),
      eventScene('zhouka_stage', GARDEN, '祈福寻仙', shaded(lotusThrone)),
      eventScene('shenmo_stage', RIFT, '神魔降临', shaded(altar)),
    ],
  },
  {
    atlas: 'res/atlas/xinyi.atlas',
    pictures: [
      { address: 'xinyi/halo.png', width: 260, height: 260, draw: () => rays(130, 130, 130, 14, '#fff6d0', 0.5) },
      { address: 'xinyi/nobody.png', width: 340, height: 420, draw: nobody },
    ],
  },
];
