/** The jade room: a bronze furnace before a moon gate, in a ring of five places. */
import { FURNACE, JADE_PLACES } from '../../../../client/biz/module/main-menu/workshop/jades/places';
import { colours } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { clipped, gradient } from '../../../draw/paint';
import { blob, circle, disc, edge, ellipse, line, path, place, rect, repeated, roundRect } from '../../../draw/shape';
import { cloud, mountains, sparks } from '../../scene/nature';
import { bricks, floor, room } from './room';

const BRONZE = '#3f9484';
/**
 * One light for the dais, the streams, the mounts and the furnace window, which ties them
 * together.
 */
const SPIRIT = '#6af0d8';

/**
 * The opening serves as clip and as edge. It is 16 smaller than the red disc behind it, and that
 * difference is the visible frame.
 */
const GATE = disc(320, 450, 226);

/**
 * The red disc is painted whole and the night view laid over it. The view's rectangle spans 90 to
 * 550, a little more than the opening's 94 to 546, so no red shows through at the sides.
 */
const moonGate = () =>
  blob(disc(320, 450, 242), '#7a3a34', { rim: 6 }) +
  clipped(
    GATE,
    rect(90, 220, 460, 460, {
      fill: gradient([
        [0, '#1c1c58'],
        [0.7, '#3a6aa8'],
        [1, '#7ad0d0'],
      ]),
    }) +
      sparks('gate', 50, 100, 230, 440, 240, '#fff6dc') +
      glow(440, 310, 70, '#fff0b8', 0.6) +
      circle(440, 310, 26, { fill: '#fff6dc' }) +
      mountains('gate', 640, 620, 170, '#22306a', '#4a78a8') +
      cloud(110, 310, 0.9, 0.35, '#d8e8ff') +
      cloud(410, 500, 1, 0.35, '#d8e8ff'),
  ) +
  edge(GATE, 5);

/**
 * The wall comes first so that the top covers its straight upper edge. Both use the same ellipse
 * of 190 by 48 and must be changed together.
 */
const dais = () =>
  blob('M130,630 V650 A190,48 0 0 0 510,650 V630 Z', '#4a4668') +
  blob(disc(320, 630, 190, 48), '#7c7aa0') +
  path(disc(320, 630, 164, 39), { stroke: SPIRIT, width: 6, dash: '22 6 8 6', alpha: 0.7 }) +
  glow(320, 630, 170, SPIRIT, 0.7, 44);

/**
 * Adds a copy flipped across x 0, so the half must be drawn about that axis, on the right.
 */
const mirrored = (half: string) => half + place(0, 0, half, -1);
/**
 * The outline of the body, open shoulders at -62 and bottom at 90. In cauldron the handles and
 * legs are painted before it so that it hides their roots, and the golden band from -82 to -60
 * later covers the seam between body and lid.
 */
const BELLY = 'M-92,-62 C-146,-20 -130,90 0,90 C130,90 146,-20 92,-62 Z';

/** About the middle of its belly. */
const cauldron = () =>
  mirrored(
    edge('M104,-30 C158,-40 126,-92 150,-112', 14, colours.gold) +
      blob(disc(152, -114, 11), colours.red, { rim: 4 }) +
      blob('M54,70 L98,46 C118,84 92,108 112,136 H72 C76,112 56,100 54,70 Z', BRONZE, { rim: 6 }) +
      blob(roundRect(66, 128, 52, 16, 8), colours.gold, { rim: 4 }),
  ) +
  blob(BELLY, BRONZE, {
    rim: 7,
    lights: ['M-96,-40 C-120,-6 -112,40 -80,60 C-98,24 -96,-10 -80,-44 Z'],
    shades: ['M70,-62 C120,0 90,70 -20,92 H140 V-62 Z'],
  }) +
  mirrored(edge('M76,22 q22,10 28,-10 q2,-18 -14,-18 q-12,2 -8,13', 3) + edge('M66,58 q18,-2 28,-18', 3)) +
  blob('M-88,-78 C-80,-122 -30,-122 -18,-134 H18 C30,-122 80,-122 88,-78 Z', BRONZE, { rim: 6 }) +
  repeated(5, (i) =>
    ellipse(i * 28 - 56, -98 + Math.abs(i - 2) * 2, 6, 9, { fill: '#c8fff0', stroke: '#174a44', width: 2.5 }),
  ) +
  blob(roundRect(-106, -82, 212, 22, 10), colours.gold, {
    inside: repeated(10, (i) => line(`M${i * 20 - 96},-66 v-10 h12 v6 h-6`, '#8a5a14', 2)),
  }) +
  blob([roundRect(-24, -140, 48, 10, 5), disc(0, -148, 11)], colours.gold, { rim: 4 }) +
  blob(roundRect(-54, -48, 108, 108, 22), '#123c40', { rim: 4, inside: glow(0, 20, 70, SPIRIT, 0.9) }) +
  edge(roundRect(-54, -48, 108, 108, 22), 5);

/** A golden mount for each jade, with a stream of light to the furnace. */
const streams = () =>
  JADE_PLACES.map(({ x, y }) => {
    // Runs from middle to middle. Both ends are covered because furnaceRoom paints the cauldron
    // and the mounts after the streams.
    const way = `M${x},${y} L${FURNACE.x},${FURNACE.y}`;
    // A wide faint stroke beneath a narrow bright one makes the beam glow.
    return line(way, SPIRIT, 16, 0.2) + line(way, '#e0fff6', 3, 0.8);
  }).join('');
/**
 * Kept apart from the streams because the cauldron is painted between the two. The four jade
 * lozenges are centred on the rim, 60 from the middle, a quarter turn apart.
 */
const mounts = () =>
  JADE_PLACES.map(({ x, y }) =>
    place(
      x,
      y,
      glow(0, 0, 86, SPIRIT, 0.6) +
        blob(disc(0, 0, 60), '#1e3a54', { rim: 4 }) +
        edge(disc(0, 0, 60), 4) +
        repeated(4, (i) => place(0, 0, blob('M0,-70 L7,-60 L0,-50 L-7,-60 Z', colours.jade, { rim: 3 }), 1, i * 90)),
    ),
  ).join('');

/**
 * The furnace and the mounts take their places from the client's own constants, so picture and
 * page agree; after a change there this backdrop has to be drawn again. The moon gate and the dais
 * have fixed numbers and would not follow. The floor starts 14 above the end of the bricks and
 * also covers the foot of the gate.
 */
export const furnaceRoom = () =>
  room(
    bricks(-72, 610, '#3c3c62') +
      moonGate() +
      floor(596, '#4c4a70') +
      dais() +
      glow(FURNACE.x, FURNACE.y, 220, SPIRIT, 0.55) +
      streams() +
      place(FURNACE.x, FURNACE.y - 6, cauldron()) +
      mounts() +
      sparks('furnace', 30, 170, 320, 300, 320, '#c8fff0'),
    FURNACE.y,
  );

/** 100 x 100: the sign of refining. */
export const refining = () => glow(50, 52, 50, '#ffd24a', 0.8) + place(50, 54, cauldron(), 0.29);

/** 100 x 100: lies in a place that holds no jade. */
export const noJade = () =>
  circle(50, 50, 30, { stroke: '#fff6dc', width: 2.5, dash: '8 7', alpha: 0.6 }) + edge('M35,50 H65 M50,35 V65', 6);

/** 540 x 250: where a jade is refined. */
export function refiningNiche(): string {
  // Inset by 3 on each side of 540 x 250, which leaves the rim some room within the picture.
  const frame = roundRect(3, 3, 534, 244, 16);
  // The beam crosses from 90 to 450 behind the cauldron, which is painted last. At 0.66 the
  // cauldron reaches from about y 25 to 225 and so fits the height of 250.
  const inside =
    sparks('niche', 50, 10, 10, 520, 200, '#fff6dc') +
    mountains('niche', 540, 250, 90, '#1c1440', '#4a3a80') +
    glow(270, 130, 170, '#ffb03a', 0.7) +
    glow(450, 112, 100, '#ffd24a', 0.8) +
    line('M90,112 H450', '#ffd98a', 14, 0.25) +
    line('M90,112 H450', '#fff6dc', 3, 0.8) +
    place(270, 130, cauldron(), 0.66);
  return blob(frame, '#2c1f56', { rim: 4, rimColour: '#8a5a1c', inside });
}
