/** The travelling merchant's stall by the road at dusk, in the points of its page. */
import { colours, dark, light } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { blob, circle, disc, edge, ellipse, line, place, rect, repeated, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { curl, pearl, tassel } from '../../artifacts/parts';
import { coins } from '../../common/coins';
import { chest } from '../../kit/chest';
import { lantern } from '../../scene/building';
import { cloud, mountains, sky, sparks } from '../../scene/nature';
import { SCENE_HEIGHT } from '../../scene/summit';
import { floor } from '../workshop/room';
import { valance, WOOD } from './furniture';

/**
 * stallBack moves the whole stall down by this much, and evening moves its sky up again by the
 * same. Without the second step, a strip of 72 at the top of the picture would stay bare.
 */
const BEYOND = 72;
/**
 * The canopy, its valance, the cord of the gourd and the cores of the scrolls share this red. The
 * awning of the shops has the same value written out in its own list.
 */
const CLOTH = '#c0392e';
const VELVET = '#1f5560';

/**
 * The foot is at 0,0 and the mouth 70 above, so at size 0.85 it stands 59.5 high. The two bands
 * are wider than the body and rely on being drawn inside its outline.
 */
const vase = (x: number, y: number, size: number, colour: string) =>
  place(
    x,
    y,
    blob('M-12,0 C-34,-24 -26,-46 -8,-52 V-62 L-14,-70 H14 L8,-62 V-52 C26,-46 34,-24 12,0 Z', colour, {
      rim: 3.5,
      inside: line('M-30,-38 H30 M-30,-14 H30', light(colour, 0.7), 3) + curl(0, -26, 0.5, light(colour, 0.7)),
    }),
    size,
  );

/**
 * Two overlapping discs and a stopper, passed as one shape. The cord at -37 lies where the lower
 * disc, up to -41, meets the upper one, down to -34.
 */
const gourd = (x: number, y: number, size: number, colour: string) =>
  place(
    x,
    y,
    blob([disc(0, -20, 21), disc(0, -48, 14), roundRect(-4, -70, 8, 12, 2)], colour, { rim: 3.5 }) +
      line('M-11,-37 H11 M6,-37 q10,8 8,22', CLOTH, 4),
    size,
  );

/**
 * The ends of five rolls, three below and two in the gaps above. Centres of touching neighbours
 * are about 22 apart at a radius of 10, so they lie close without overlapping. y is the board they
 * rest on.
 */
const scrolls = (x: number, y: number) =>
  [
    [-20, -11],
    [2, -11],
    [24, -11],
    [-9, -30],
    [13, -30],
  ]
    .map(
      ([dx, dy]) =>
        blob(disc(x + dx!, y + dy!, 10), '#f7e6c0', { rim: 3 }) + circle(x + dx!, y + dy!, 3.5, { fill: CLOTH }),
    )
    .join('');

/**
 * y is the upper side. Whatever stands on a board gets the same y and is drawn before it, so that
 * the board's rim covers the feet.
 */
const board = (x: number, y: number, w: number) => blob(roundRect(x, y, w, 12, 3), WOOD, { rim: 3.5 });

const pole = (x: number) =>
  blob(roundRect(x - 11, 150, 22, 480, 4), '#8a3a22', { rim: 4 }) +
  repeated(2, (i) => edge(`M${x - 10},${262 + i * 190} h20`, 5));

/**
 * The sky covers -72 to 588 in the stall's points, which takes it past the 570 given to the floor,
 * so that no gap opens at the horizon. The far range comes before the near one, which hides its
 * foot.
 */
const evening = () =>
  place(
    0,
    -BEYOND,
    sky(640, 660, [
      [0, '#241a52'],
      [0.45, '#7a4a92'],
      [0.8, '#f08a6a'],
      [1, '#ffd08a'],
    ]) + sparks('market', 40, 0, 0, 640, 300, '#fff4d0'),
  ) +
  glow(520, 430, 190, '#ffe0a0', 0.8) +
  circle(520, 420, 44, { fill: '#fff2c8' }) +
  cloud(430, 300, 0.7, 0.45, '#ffd0c0') +
  mountains('market far', 640, 520, 150, '#8a5a9a', '#e89a88') +
  mountains('market near', 640, 580, 110, '#4a3670', '#8a5a80') +
  floor(570, '#6a4a52');

/** The racks that he has unfolded from his cart. */
const racks = () =>
  blob(roundRect(40, 220, 150, 360, 4), '#4e2a1a', { rim: 4 }) +
  glow(115, 350, 130, '#ffb23a', 0.4) +
  vase(80, 340, 0.85, '#3a7ad0') +
  gourd(140, 340, 0.8, '#e8a83a') +
  board(36, 340, 158) +
  scrolls(88, 424) +
  glow(154, 404, 40, '#7affd8', 0.9) +
  pearl(154, 406, 16, '#4fd0a0') +
  board(36, 424, 158);

/**
 * The stripes run past the cloth's lower edge at 196 and depend on being drawn inside it. The
 * valance starts at 186, is a little wider than the cloth and covers that edge.
 */
const canopy = () =>
  blob('M70,112 Q320,84 570,112 L650,196 H-10 Z', CLOTH, {
    inside: repeated(6, (i) => {
      // The 500 points of the upper edge and the 660 of the lower one are each cut into 13 parts,
      // 38.5 and 50.8 wide, and 2 * i + 1 picks the second, fourth and so on. For i = 0 this gives
      // 108.5 above and 40.8 below.
      const [top, foot] = [70 + (2 * i + 1) * 38.5, -10 + (2 * i + 1) * 50.8];
      // The cream flaps of the valance begin at the same places, the first at about 40.8, so each
      // stripe runs on into its flap. This holds while the valance keeps 13 stripes and its width
      // of 668.
      return blob(`M${top},80 h38.5 L${foot + 50.8},200 h-50.8 Z`, '#fff0cf', { rim: 0 });
    }),
  }) + place(-14, 186, valance(668, 62, CLOTH));

/**
 * Tassel and coin are placed from the length of the cord, so one number lets the whole charm hang
 * lower. At 16 the cord ends at 252.
 */
const charm = (x: number, length: number) =>
  line(`M${x},236 v${length}`, '#5a2a10', 2.5) +
  tassel(x, 250 + length, 26) +
  place(x - 15, 228 + length, coins.gold(), 0.3);

/**
 * The charms come before the canopy, because the hem of the valance reaches down to 240 and hides
 * the tops of their cords at 236. The lanterns hang in front of everything but the last shade,
 * which darkens the lower part of the page.
 */
export const stallBack = () =>
  place(
    0,
    BEYOND,
    evening() +
      racks() +
      pole(26) +
      pole(614) +
      glow(270, 400, 170, '#ffc86a', 0.45) +
      charm(212, 16) +
      charm(366, 30) +
      canopy() +
      lantern(30, 290, 1.1) +
      lantern(612, 400, 1.1) +
      rect(0, 880, 640, SCENE_HEIGHT - 880, {
        fill: gradient([
          [0, '#140a18', 0.7],
          [0.3, '#140a18', 0.25],
          [1, '#140a18', 0.6],
        ]),
      }),
  );

/**
 * x,y is the lower left corner. A bead slides down by 8 when its number is greater than rod % 3:
 * on the first rod one bead stays up and three go down, on the third it is the other way round,
 * and then the pattern repeats. On the first rod the beads sit at -36, -22, -16 and -10.
 */
const abacus = (x: number, y: number) =>
  place(
    x,
    y,
    blob(roundRect(0, -46, 92, 46, 4), '#6a3418', { rim: 3.5 }) +
      rect(6, -40, 80, 34, { fill: '#2a140c' }) +
      repeated(6, (rod) =>
        repeated(4, (bead) =>
          ellipse(13 + rod * 13.2, -36 + bead * 6 + (bead > rod % 3 ? 8 : 0), 5.6, 3, { fill: colours.gold }),
        ),
      ),
    1,
    -4,
  );

/** The counter with its cloth, from 420 of the page downwards. */
export const counter = (w: number, h: number) =>
  blob(roundRect(14, 96, w - 28, h - 104, 8), dark(WOOD, 0.25), {
    inside: repeated(8, (i) => line(`M0,${120 + i * 50} H${w}`, dark(WOOD, 0.65), 2.5)),
  }) +
  blob(`M22,70 H${w - 22} L${w - 3},98 V112 H3 V98 Z`, light(WOOD, 0.15), { rim: 4 }) +
  line(`M5,98 H${w - 5}`, light(WOOD, 0.6), 2) +
  blob(`M56,72 H${w - 56} L${w - 36},98 V${h - 22} H36 V98 Z`, VELVET, {
    rim: 4,
    top: 0.1,
    inside:
      rect(0, 70, w, 28, { fill: light(VELVET, 0.2) }) +
      repeated(30, (i) =>
        curl(76 + (i % 5) * 112 + (Math.floor(i / 5) % 2) * 50, 140 + Math.floor(i / 5) * 60, 0.8, light(VELVET, 0.12)),
      ),
  }) +
  line(`M44,104 V${h - 30} H${w - 44} V104`, colours.gold, 2.5) +
  repeated(47, (i) => line(`M${44 + i * 12},${h - 21} v12`, colours.gold, 4)) +
  abacus(70, 88) +
  place(418, 4, chest('ready'), 0.9) +
  repeated(3, (i) => place(372 + i * 16, 60 - (i % 2) * 12, coins.gold(), 0.32)) +
  vase(552, 88, 1.05, '#3fa88a') +
  label('宝', 552, 66, 'art', { size: 18 });
