/** The artifacts that hold something: a sound, a fire, a prisoner. */
import { dark, light } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { disc, edge, ellipse, line, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import {
  type ArtifactLook,
  BLUE,
  BRONZE,
  curl,
  dragonHead,
  flame,
  GOLD,
  gem,
  gilt,
  JADE,
  leaf,
  mirrored,
  pearl,
  RED,
  ribbon,
  solid,
  tassel,
} from './parts';

/**
 * Drawn about 0,0 from back to front. The clapper and the dragon loop come before the body, which
 * hides their inner ends; the plaque with its sign and the gem go on top.
 */
function bell(): string {
  const BRASS = '#d8922e';
  // Four studs for the right half. They are mirrored together with the curls inside the body,
  // which makes eight.
  const studs = [-34, -16].flatMap((y) => [26, 40].map((x) => pearl(x, y, 4.5, GOLD))).join('');
  return (
    pearl(0, 82, 13, GOLD) +
    mirrored(edge('M8,-62 C2,-92 26,-96 28,-76', 9) + place(24, -76, dragonHead(GOLD), 0.62, 10)) +
    solid(
      'M0,-66 C44,-66 52,-40 54,0 C56,36 62,52 76,70 Q60,64 48,76 Q26,64 0,78 Q-26,64 -48,76 Q-60,64 -76,70 C-62,52 -56,36 -54,0 C-52,-40 -44,-66 0,-66 Z',
      BRASS,
      {
        lights: ['M-40,-56 Q-46,10 -52,66 H-38 Q-32,0 -28,-62 Z'],
        shades: ['M36,-66 Q44,10 48,80 H90 V-66 Z'],
        inside:
          edge('M-60,-52 Q0,-42 60,-52', 4) +
          line('M-70,40 Q0,54 70,40', '#7a2a1c', 20) +
          edge('M-70,28 Q0,42 70,28', 4) +
          mirrored(studs + curl(16, 48, 0.8, GOLD) + curl(44, 45, 0.8, GOLD)),
      },
    ) +
    gilt(roundRect(-16, -38, 32, 58, 8), {
      inside: label('皇', 0, 0, 'art', { size: 26, fill: '#7a2a1c', width: 0 }),
    }) +
    gem(0, -70, 6, RED)
  );
}

/**
 * The flame is painted before the gourd, so the neck covers its foot. The two bulbs and the neck
 * are handed over as one body and share colour, lights and decoration.
 */
function gourd(): string {
  const PLUM = '#7a44b8';
  // In the round window a dark disc of 19 lies on a gold one of 25, which leaves a ring of 6. Both
  // ribbons start at 22,-4, and the sash and the gem are drawn after them to hide that knot.
  return (
    flame(6, -70, 0.5, '#4ae0a8', 14) +
    solid([disc(0, 42, 58, 52), disc(0, -30, 35, 33), 'M-12,-72 H12 V-50 H-12 Z'], PLUM, {
      lights: [disc(-28, 22, 10, 17), disc(-16, -40, 6, 10)],
      inside: edge('M-60,74 Q0,96 60,74', 6) + mirrored(curl(42, 46, 1, GOLD)),
    }) +
    gilt(roundRect(-19, -76, 38, 12, 5)) +
    gilt(disc(0, 42, 25)) +
    solid(disc(0, 42, 19), '#2a1a3a', { rim: 2 }) +
    label('炼', 0, 51, 'art', { size: 26, fill: '#7affc8', width: 0 }) +
    ribbon(22, -4, 88, -26, -16) +
    ribbon(22, -4, 90, 30, -18) +
    edge('M-28,-7 Q0,4 28,-7', 8, RED) +
    gem(22, -4, 5, JADE)
  );
}

function pagoda(): string {
  // One floor, standing on `y` and `w` wide to each side. The wall is 28 high and the roof goes up
  // to y - 42, with its tips 22 beyond the wall. The pearls hang below those tips, 19 out from the
  // wall.
  const storey = (y: number, w: number) =>
    solid(`M${-w},${y} v-28 H${w} v28 Z`, RED, {
      rim: 3.5,
      inside:
        path(`M-7,${y} v-9 a7,7 0 0 1 14,0 v9 Z`, { fill: '#fff0a0' }) +
        mirrored(line(`M${w - 6},${y} v-28`, GOLD, 2.5)),
    }) +
    mirrored(pearl(w + 19, y - 17, 3.6, JADE)) +
    gilt(
      `M${-w - 22},${y - 32} Q${-w},${y - 26} ${-w + 10},${y - 42} H${w - 10} Q${w},${y - 26} ${w + 22},${y - 32} Q${w + 16},${y - 19} ${w},${y - 20} H${-w} Q${-w - 16},${y - 19} ${-w - 22},${y - 32} Z`,
      { rim: 3.5 },
    );
  // Built from the ground up at y 77, 42, 7 and -28. A floor rises by 35 but its roof ends at 42,
  // so the next wall stands 7 deep in the roof below and no gap can open. The top roof ends at
  // -70, and the spire begins at -68 for the same reason.
  return (
    solid('M-58,96 V86 L-46,76 H46 L58,86 V96 Z', '#e8e0d0', { inside: edge('M-60,87 H60', 3) }) +
    [40, 33, 26, 19].map((w, i) => storey(77 - i * 35, w)).join('') +
    gilt('M0,-102 L6,-68 H-6 Z', { rim: 3 }) +
    gem(0, -78, 5, BLUE)
  );
}

/**
 * The herbs come first, so the pot hides their stalks; the upright one is last in the list and
 * stands in front. A leaf leans by its `turn` and moves aside by 0.4 of it: -52 starts at x -20.8.
 * Ears and legs also precede the belly, and the gold lip covers the edge where they all meet.
 */
const cauldron = () =>
  glow(0, -44, 60, '#9aff7a', 0.9) +
  [-52, 50, -24, 26, 0].map((turn, i) => leaf(turn * 0.4, -28, 1.3 + i * 0.12, turn)).join('') +
  pearl(-24, -66, 5, RED) +
  pearl(20, -76, 5, RED) +
  solid('M-10,50 H10 L7,84 H-7 Z', dark(BRONZE)) +
  mirrored(
    edge('M46,-28 L50,-62 H72 L66,-24', 9, BRONZE) +
      solid('M26,44 L56,34 Q62,62 54,78 L64,94 H38 Q44,68 26,44 Z', BRONZE, { inside: edge('M30,86 H70', 4) }),
  ) +
  solid('M-64,-26 H64 Q82,56 0,62 Q-82,56 -64,-26 Z', BRONZE, {
    lights: ['M-54,-20 Q-60,24 -36,44 Q-46,16 -42,-20 Z'],
    inside:
      line('M-80,6 H80', dark(BRONZE, 0.55), 26) +
      edge('M-80,21 H80', 3) +
      mirrored(curl(30, 7, 1, GOLD) + curl(56, 7, 1, GOLD)),
  }) +
  gilt(roundRect(-76, -34, 152, 16, 6)) +
  gem(0, 8, 11, JADE);

function lamp(): string {
  // A petal is drawn upright with its foot on 0,0, then scaled and turned about that foot, which
  // is set on 0,16. So petals of different sizes and angles still spring from one point.
  const petal = (turn: number, size: number, colour: string) =>
    place(
      0,
      16,
      solid('M0,0 C-30,-18 -22,-54 0,-74 C22,-54 30,-18 0,0 Z', colour, {
        rim: 3.5,
        top: 0.1,
        lights: [disc(0, -20, 12, 28)],
      }),
      size,
      turn,
    );
  // The order makes the flower hollow. The outer petals go from the flattest at 78 degrees to the
  // steepest at 18, each lying over the one before. Then come glow and flame, and after them the
  // three small petals in front. The gold cup is last and hides the point where the petals meet.
  return (
    solid('M-48,96 Q-44,76 -12,70 L-7,14 H7 L12,70 Q44,76 48,96 Z', JADE, { inside: edge('M-50,90 H50', 5) }) +
    gem(0, 52, 9, RED) +
    mirrored(
      leaf(6, 22, 1.7, 102, JADE) + petal(78, 1.12, '#e85a9a') + petal(48, 1.1, '#f078b0') + petal(18, 1, '#e85a9a'),
    ) +
    glow(0, -52, 56, '#fff0a0', 1) +
    flame(0, -30, 1.08, '#ffb02a') +
    mirrored(petal(40, 0.8, '#ffa0c8')) +
    petal(0, 0.74, '#ffc0dc') +
    gilt('M-22,10 Q0,22 22,10 Q16,32 0,32 Q-16,32 -22,10 Z')
  );
}

function vase(): string {
  const [WHITE, DEW] = ['#d8f4ec', '#8fe0ff'];
  // Place and turn of the leaves along the twig, written by hand to match its curve; if the curve
  // in the drawing below changes, these must change too. The tuple type lets the loop unpack three
  // definite numbers.
  const willow: readonly [number, number, number][] = [
    [12, -80, -30],
    [26, -90, 60],
    [44, -90, 130],
    [58, -80, 100],
    [66, -66, 190],
    [73, -52, 130],
    [76, -32, 196],
    [78, -18, 160],
  ];
  // The twig starts at 0,-50, inside the neck, whose top is at -58, and is painted first so that
  // the vase hides its root. The foot band from 82 to 95 covers the lower ends of the lotus petals
  // at 88. The two drops lie below the tip of the twig at 78,-16.
  return (
    line('M0,-50 C6,-104 76,-110 78,-16', '#5a7a2a', 3.5) +
    willow.map(([x, y, turn]) => leaf(x, y, 0.62, turn)).join('') +
    solid(
      'M-20,-58 Q-9,-46 -11,-24 C-14,-4 -46,4 -44,40 Q-42,68 -22,84 H22 Q42,68 44,40 C46,4 14,-4 11,-24 Q9,-46 20,-58 Z',
      WHITE,
      {
        rimColour: '#1f5a50',
        lights: [disc(-24, 30, 7, 20)],
        lightAlpha: 0.9,
        inside:
          edge('M-40,8 Q0,22 40,8', 3) +
          [-20, 0, 20]
            .map((x) =>
              path(`M${x - 11},88 Q${x - 14},66 ${x},52 Q${x + 14},66 ${x + 11},88 Z`, {
                fill: JADE,
                stroke: dark(JADE),
                width: 1.5,
              }),
            )
            .join(''),
      },
    ) +
    gilt([roundRect(-24, -63, 48, 10, 5), roundRect(-28, 82, 56, 13, 5), roundRect(-14, -28, 28, 8, 3)], { rim: 3.5 }) +
    gem(0, 30, 7, BLUE) +
    pearl(80, 24, 6, DEW) +
    pearl(72, 48, 4, DEW)
  );
}

function zither(): string {
  const WOOD = '#8a3a24';
  // The strings are closer together on the left than on the right: the outer ones are 12 from the
  // middle at one end and 18.75 at the other.
  const strings = [-15, -9, -3, 3, 9, 15].map((y) => `M-88,${y * 0.8} L80,${y * 1.25}`).join(' ');
  // This outline is used twice, first 9 lower in dark wood and then in place in the lighter wood.
  // The strip that remains visible is the thickness of the board.
  const body =
    'M-104,-20 L-62,-25 q6,8 14,6 q8,0 12,-9 L44,-34 q8,9 18,7 q8,0 12,-6 L100,-29 Q110,0 100,29 L74,33 q-4,-6 -12,-6 q-10,-2 -18,7 L-36,28 q-4,-9 -12,-9 q-8,-2 -14,6 L-104,20 Q-112,0 -104,-20 Z';
  // The board is drawn level and then turned by -36 degrees as a group, with strings, bands and
  // gem. The tassels stay outside that group, so they hang straight down however the board is
  // tilted. The two sound waves stay outside as well and need their own places.
  return (
    tassel(62, -20, 66, 0, JADE) +
    tassel(78, -30, 66) +
    place(
      0,
      0,
      place(0, 9, solid(body, dark(WOOD, 0.45))) +
        solid(body, WOOD, {
          inside:
            ellipse(0, -16, 90, 8, { fill: light(WOOD), alpha: 0.5 }) +
            [-20, 0, 20, 40].map((x) => pearl(x, -24, 2.4, '#fff6dc')).join(''),
        }) +
        gilt([roundRect(76, -27, 10, 54, 4), roundRect(-98, -18, 14, 36, 6)], { rim: 3 }) +
        line(strings, '#fff3c8', 1.5) +
        gem(95, 0, 4, JADE),
      0.95,
      -36,
    ) +
    line('M-70,-20 q-4,-34 28,-40 M-84,-30 q0,-44 40,-48', '#e8d0ff', 4, 0.8)
  );
}

/**
 * The colour is for whatever is drawn around an artifact, such as its rays or round frame; the
 * drawings choose their own. `draw` is kept as a function, so nothing is painted until a picture
 * asks for it. The treasury calls up several of these by the same names, so a renamed key must be
 * renamed there too.
 */
export const vessels: Readonly<Record<string, ArtifactLook>> = {
  东皇钟: { colour: '#ffb04a', draw: bell },
  炼妖壶: { colour: '#5ee0a8', draw: gourd },
  昊天塔: { colour: '#ffe27a', draw: pagoda },
  伏羲琴: { colour: '#c090ff', draw: zither },
  神农鼎: { colour: '#8ae06a', draw: cauldron },
  宝莲灯: { colour: '#ff9ac8', draw: lamp },
  玉净瓶: { colour: '#7ae8e0', draw: vase },
};
