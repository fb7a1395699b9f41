/** The hall of the treasury with its hoard, and the stands on which it shows what it sells. */
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { clipped, gradient } from '../../../draw/paint';
import { around, blob, disc, edge, ellipse, line, path, place, roundRect } from '../../../draw/shape';
import { coins } from '../../common/coins';
import { chest } from '../../kit/chest';
import { sky, sparks } from '../../scene/nature';
import { SCENE_HEIGHT, vignette } from '../../scene/summit';
import { artifactLook } from '../looks';
import { curl, dragonHead, flame, GOLD, gem, gilt, JADE, mirrored, solid, tassel } from '../parts';
import { arch, GATE } from './gate';

const WALL = '#3a2c5c';
const STONE = '#6a5c8c';
const SHINE = '#ffd24a';
/** Where the middle of the gate is in the hall, and where the floor begins. */
const MIDDLE = 492;
/**
 * 492 + 180 = 672. Pillars, lamps, steps and carpet hang on this value. `hall` also uses it for
 * two stops of the sky at the same height but in different colours, which makes a sharp edge
 * between wall and floor.
 */
const FLOOR = MIDDLE + GATE.foot;

/** Coins and a few gems, piled on 0,0. */
export function heap(half: number, height: number): string {
  // The number of pieces grows with the area: a heap of 190 × 110 gets 161, one of 130 × 26 gets
  // 26. Sorting by y puts the highest first, so that lower pieces are painted over those behind
  // them.
  const pieces = Array.from({ length: Math.round((half * height) / 130) }, (_, i) => {
    // Taking the fraction of steps of 0.618 scatters the pieces evenly without chance, so the same
    // heap comes out at each drawing. The result is stretched from 0..1 to -1..1: piece 1 lands at
    // 0.236, piece 2 at -0.528.
    const across = ((i * 0.618) % 1) * 2 - 1;
    // The factor 1 - across² lets pieces rise high in the middle and hardly at all near the ends,
    // following the mound. 0.92 keeps them off its very tips. One piece in thirteen is a gem,
    // beginning with number 5.
    return { x: across * half * 0.92, y: -((i * 0.755) % 1) * height * (1 - across ** 2), isGem: i % 13 === 5 };
  }).sort((a, b) => a.y - b.y);
  // A curve of this kind rises to half the height of its control point, so `-2 * height` gives a
  // mound exactly `height` high. Coins are squeezed to 0.16 in height to look as if they lay flat;
  // gems keep their shape.
  return (
    glow(0, -height / 2, half * 1.3, SHINE, 0.5, height * 1.3) +
    blob(`M${-half},0 Q0,${-2 * height} ${half},0 Q0,16 ${-half},0 Z`, '#d8921e') +
    pieces
      .map(({ x, y, isGem }) => place(x - 12, y - 10, isGem ? coins.gem() : coins.gold(), 0.24, 0, isGem ? 0.24 : 0.16))
      .join('')
  );
}

/**
 * Sets an artifact down by the origin of its own drawing. The name must be one that `artifactLook`
 * knows.
 */
const relic = (name: string, x: number, y: number, size: number) => place(x, y, artifactLook(name).draw(), size);

/**
 * The view through the open gate. The heap is 190 to each side but the opening only 150, so the
 * clip cuts it at the posts and the treasure seems to go on behind them.
 */
const inside = () =>
  clipped(
    arch(),
    glow(0, 0, 420, '#b8621c', 1) +
      rays(0, 10, 280, 16, '#fff3b0', 0.5) +
      glow(0, 10, 190, '#fff3b0', 1) +
      relic('轩辕剑', 0, -10, 0.9) +
      place(0, GATE.foot, heap(190, 110)),
  );

/**
 * 14 rows of 48 make 672, which is just the height of the wall down to `FLOOR`. If the floor
 * moves, the rows have to follow.
 */
const bricks = () =>
  Array.from({ length: 14 }, (_, row) => {
    // Odd rows start half a brick, 46, to the left, so the joints do not run through. Eight joints
    // at steps of 92 are enough for a width of 640 in both cases.
    const joints = Array.from({ length: 8 }, (_, i) => `M${i * 92 - (row % 2) * 46},${row * 48} v48`).join(' ');
    return line(`M0,${row * 48} H640 ${joints}`, dark(WALL, 0.5), 3, 0.6);
  }).join('');

/**
 * Counted from the middle of the hall, since `hall` places it at x 320. The long lines start 120
 * apart at the wall and end 420 apart at the bottom, which gives the floor its depth.
 */
const tiles = () =>
  line(
    [
      ...[-5, -3, -1, 1, 3, 5].map((i) => `M${i * 60},${FLOOR} L${i * 210},${SCENE_HEIGHT}`),
      ...[70, 130, 210, 320, 460].map((down) => `M-320,${FLOOR + down} h640`),
    ].join(' '),
    '#0e0a1e',
    3,
    0.5,
  );

/**
 * The right one, with x counted from the middle of the hall; `hall` mirrors it. The stone base is
 * put on afterwards and covers the foot of the shaft.
 */
const pillar = () =>
  blob(`M250,${FLOOR} V0 H314 V${FLOOR} Z`, '#8a2424', {
    lights: [`M258,0 h10 V${FLOOR} h-10 Z`],
    lightAlpha: 0.2,
    inside: [140, 590].map((y) => edge(`M244,${y} h76`, 9)).join(''),
  }) + solid(roundRect(240, FLOOR - 30, 84, 40, 8), STONE);

/**
 * Has to be drawn after the gate: the stone frame reaches up to 492 - 190 - 32 = 270, and the red
 * beam from 262 to 292 hides its crown. The 19 ribs spread from steps of 17 at the ridge to 24 at
 * the eaves, so the roof slopes towards the viewer.
 */
const roof = () =>
  solid('M-190,262 H190 V292 H-190 Z', '#8a2424', {
    inside: [-150, -90, -30, 30, 90, 150].map((x) => curl(x, 276, 1, GOLD)).join(''),
  }) +
  solid('M-150,200 H150 Q180,244 246,226 Q230,268 180,266 H-180 Q-230,268 -246,226 Q-180,244 -150,200 Z', '#1f7a6a', {
    inside: Array.from({ length: 19 }, (_, i) => line(`M${(i - 9) * 17},200 L${(i - 9) * 24},270`, '#0e4038', 3)).join(
      '',
    ),
  }) +
  edge('M-246,226 Q-230,268 -180,266 H180 Q230,268 246,226', 5) +
  mirrored(place(236, 226, dragonHead(GOLD), 0.8, -24) + tassel(216, 262, 52));

/**
 * The flame comes before the bowl, so that the bowl hides its root. Here `x` counts from the
 * middle of the hall.
 */
const lamp = (x: number) =>
  place(
    x,
    FLOOR,
    glow(0, -150, 90, '#ffa83a', 0.6) +
      gilt('M-20,0 L-6,-16 V-112 H6 V-16 L20,0 Z') +
      flame(0, -124, 0.7) +
      gilt('M-22,-128 H22 Q20,-106 0,-106 Q-20,-106 -22,-128 Z'),
  );

/**
 * A step is 24 deep, 10 for the slanting top and 14 for the front. The second one therefore starts
 * at 24, right where the first ends, and is wider so that it juts out on both sides.
 */
const step = (down: number, half: number) =>
  solid(`M${-half},${FLOOR + down} H${half} l12,10 v14 H${-half - 12} v-14 Z`, STONE, { rim: 3.5 });

/**
 * Starts at 46 below the floor line while the steps end at 48. As `hall` paints the steps later,
 * they cover its upper edge and no gap shows.
 */
const carpet = () =>
  path(`M-104,${FLOOR + 46} H104 L300,${SCENE_HEIGHT} H-300 Z`, {
    fill: gradient([
      [0, '#a82a26'],
      [1, '#3a0e1c'],
    ]),
  }) + mirrored(line(`M92,${FLOOR + 46} L270,${SCENE_HEIGHT}`, GOLD, 4, 0.6));

/** The gate itself is left open: its leaves are a picture of their own. */
export const hall = () =>
  sky(640, SCENE_HEIGHT, [
    [0, '#140e2a'],
    [0.3, WALL],
    [FLOOR / SCENE_HEIGHT, light(WALL, 0.1)],
    [FLOOR / SCENE_HEIGHT, '#2c2248'],
    [1, '#120c22'],
  ]) +
  bricks() +
  glow(320, MIDDLE, 360, '#ffb04a', 0.4) +
  place(
    320,
    0,
    tiles() +
      mirrored(pillar()) +
      place(0, MIDDLE, solid(arch(32), STONE) + edge(arch(30), 4) + inside() + edge(arch(3), 7)) +
      roof() +
      gem(0, 288, 14, JADE) +
      carpet() +
      step(0, 186) +
      step(24, 214) +
      mirrored(lamp(212) + place(196, FLOOR - 42, chest('open'), 1.05, 6) + place(270, FLOOR + 92, heap(112, 50))),
  ) +
  sparks('vault', 34, 40, 260, 560, 520, '#ffe9a0') +
  vignette(0.5);

/** A lit alcove with a gilded rim, and what stands in it about the middle of its foot. */
function alcove(width: number, height: number, lightY: number, things: string): string {
  // Used to cut the scene and again for the rim, which is drawn after the clip and so stays whole.
  const shape = roundRect(4, 4, width - 8, height - 8, 16);
  // The origin for `things` is the middle of the bottom edge, so whatever stands in the alcove has
  // a negative y. The sparks come last and float before the goods.
  return (
    clipped(
      shape,
      sky(width, height, [
        [0, '#1c1440'],
        [1, '#6a2a58'],
      ]) +
        rays(width / 2, lightY, width * 0.62, 20, '#ffe9a0', 0.24) +
        glow(width / 2, lightY, 190, SHINE, 0.55) +
        place(width / 2, height, things) +
        sparks('alcove', 26, 10, 10, width - 20, height - 40, '#ffe9a0'),
    ) + edge(shape, 4)
  );
}

/**
 * Places that depend on the size are given as shares of it, but the chest has fixed numbers:
 * enlarged 1.5 times it is 150 wide, and -75 centres it. The low heap is painted last and buries
 * the foot of the chest.
 */
export const hoard = (width: number, height: number) =>
  alcove(
    width,
    height,
    height * 0.6,
    relic('昆仑镜', -width * 0.33, -height * 0.52, 0.5) +
      relic('东皇钟', width * 0.33, -height * 0.52, 0.5) +
      mirrored(place(width * 0.3, 0, heap(width * 0.24, 44))) +
      place(-75, -162, chest('open'), 1.5) +
      place(0, 4, heap(130, 26)),
  );

/**
 * The light is 200 below the top, while things are measured from the foot. `200 - height` turns
 * one into the other: at a height of 420 the ring gets -220, which is the same point. The side
 * heaps come before the stand, so it covers them where they meet.
 */
export const showcase = (width: number, height: number) =>
  alcove(
    width,
    height,
    200,
    place(0, 200 - height, line(disc(0, 0, 128), GOLD, 2.5, 0.6) + around(12, () => curl(0, -142, 0.9, GOLD))) +
      mirrored(place(210, 0, heap(120, 70))) +
      solid('M-110,-62 H110 Q96,-34 60,-30 L90,0 H-90 L-60,-30 Q-96,-34 -110,-62 Z', '#1f7a6a') +
      ellipse(0, -62, 110, 18, { fill: light(JADE, 0.3) }) +
      edge(disc(0, -62, 110, 18), 5) +
      glow(0, -64, 100, '#ffffff', 0.8, 18) +
      gem(0, -26, 8, '#d63c2e'),
  );

/** Some of the best artifacts circle an orb of 100 × 100. */
export const summoning = (width: number, height: number, orb: string) =>
  alcove(
    width,
    height,
    height / 2,
    line(disc(0, -height / 2, 180, 62), GOLD, 2.5, 0.6) +
      relic('宝莲灯', -178, -92, 0.46) +
      relic('太极图', -112, -172, 0.34) +
      relic('风火轮', 112, -172, 0.34) +
      relic('玉净瓶', 178, -92, 0.46) +
      place(-85, -186, orb, 1.7) +
      place(0, 4, heap(150, 26)),
  );
