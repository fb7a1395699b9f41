/** The chambers of the vault into which its pop-ups look. Things stand about 0 across, and on a floor at `GROUND`. */
import { CHAMBER, popupPicture } from '../../../../client/biz/module/honor/qxwc/chamberPlan';
import { dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { clipped, gradient, radial } from '../../../draw/paint';
import { blob, circle, disc, edge, ellipse, line, place, rect, repeated, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { curl, dragonHead, flame, GOLD, gem, gilt, mirrored, RED, STEEL, solid, tassel } from '../../artifacts/parts';
import { heap } from '../../artifacts/treasury/vault';
import { bricks } from '../../city/workshop/room';
import { coins } from '../../common/coins';
import { sword } from '../../common/menuIcons';
import { chest } from '../../kit/chest';
import type { Entry, Picture } from '../../picture';
import { crate } from '../../scene/building';
import { sparks } from '../../scene/nature';
import { moonGate } from './vault';

/**
 * Taken from the client's own plan, so picture and pop-up agree on the size. The furniture is set
 * at fixed distances from the middle and does not follow a change.
 */
const { width, height } = CHAMBER;
const GROUND = 196;
const TEAL = { wall: '#24525a', stone: '#6a9490', shine: '#5af0c8' };
const SHINE = '#ffe27a';

/**
 * Wraps furniture drawn about x = 0 in a room: wall, floor, shading, things and sparks, all cut to
 * a rounded outline. One wall colour also yields the floor and its joints, so a chamber needs no
 * other tint.
 */
function chamber(wall: string, things: string): string {
  const outline = roundRect(4, 4, width - 8, height - 8, 16);
  const floor = gradient([
    [0, dark(wall, 0.6)],
    [1, light(wall, 0.12)],
  ]);
  // A dark vignette that is clear up to 0.55 of its radius and then deepens to an opacity of 0.55.
  const corners = radial(
    [
      [0.55, '#0a0614', 0],
      [1, '#0a0614', 0.55],
    ],
    0.5,
    0.5,
    0.72,
  );
  // The shading is laid before the things, so it darkens the room but not what stands in it. The
  // floor joints spread from the middle: the sixth goes straight down, while the first starts 280
  // to the left and moves another 100 outwards over its 44 of depth.
  const scene =
    bricks(0, GROUND, wall, 64, 28) +
    rect(0, GROUND, width, height - GROUND, { fill: floor }) +
    repeated(11, (i) => line(`M${width / 2 + (i - 5) * 56},${GROUND} l${(i - 5) * 20},44`, dark(wall, 0.7), 2, 0.7)) +
    rect(0, 0, width, height, { fill: corners }) +
    place(width / 2, 0, things) +
    sparks(wall, 18, 14, 14, width - 28, GROUND - 20, '#ffe9a0');
  // The rim is added after the clipping; inside it, the outer half of the stroke would be cut
  // away.
  return clipped(outline, scene) + edge(outline, 4);
}

const torch = (x: number, y: number) =>
  glow(x, y - 14, 70, '#ffa83a', 0.6) +
  flame(x, y, 0.62) +
  gilt(`M${x - 16},${y - 2} h32 l-10,14 v26 l-6,8 l-6,-8 v-26 Z`, { rim: 3 });

const flag = (x: number, colour: string, sign: string) =>
  solid(`M${x - 27},0 h54 V112 l-27,20 l-27,-20 Z`, colour, { rim: 3.5 }) +
  line(`M${x - 20},0 V108 l20,15 l20,-15 V0`, GOLD, 2) +
  label(sign, x, 78, 'banner', { size: 36, width: 5, stroke: dark(colour, 0.6) });

/**
 * The inner shift of -50,-50 brings the middle of the sword's drawing to the origin, so that it
 * turns about its middle and two blades with opposite turns cross there.
 */
const blade = (x: number, y: number, size: number, turn: number) => place(x, y, place(-50, -50, sword()), size, turn);
const shine = (y: number) => rays(0, y, 300, 20, '#ffe9a0', 0.26) + glow(0, y, 170, SHINE, 0.6);

/**
 * The dark band goes on last and dims the lower part of the gate and flags, from y 136 down.
 */
const entrance = () =>
  place(0, 112, moonGate(TEAL), 0.68) +
  flag(-214, RED, '探') +
  flag(214, RED, '宝') +
  mirrored(torch(142, 72)) +
  rect(-274, 136, 548, 104, { fill: '#0a0614', alpha: 0.45 });

/**
 * The same blade is drawn twice at 42 either way, and the sign is painted over the crossing.
 */
const duel = () =>
  glow(-164, 120, 150, '#3a9cf0', 0.75) +
  glow(164, 120, 150, '#f0402a', 0.75) +
  rays(0, 116, 130, 14, '#ffe9a0', 0.5) +
  glow(0, 116, 90, SHINE, 0.8) +
  blade(0, 112, 1.6, -42) +
  blade(0, 112, 1.6, 42) +
  label('战', 0, 140, 'banner', { size: 72, width: 10 });

/**
 * The dark strip is left empty here. Its frame is a picture of its own, so that it can lie over
 * whatever is shown in the strip.
 */
const gamble = () =>
  shine(126) +
  mirrored(torch(232, 70) + place(232, 232, heap(70, 56))) +
  place(-250, 150, coins.gem(), 0.42, -14) +
  place(214, 146, coins.gem(), 0.42, 16) +
  solid(roundRect(-196, 176, 392, 48, 8), '#7a2420') +
  repeated(7, (i) => curl(i * 52 - 156, 207, 0.8, GOLD)) +
  rect(-168, 68, 336, 118, {
    fill: gradient([
      [0, '#140a28'],
      [0.5, '#5a2a78'],
      [1, '#140a28'],
    ]),
  });

/** Lies over the strip, whose window is 330 by 110 about 0,0. */
const bezel = () =>
  edge(roundRect(-170, -60, 340, 120, 16), 13) +
  repeated(9, (i) => [-60, 60].map((y) => circle(i * 36 - 144, y, 3.5, { fill: i % 2 ? '#fffbe8' : RED })).join('')) +
  mirrored(place(70, -62, dragonHead(GOLD), -0.72) + gem(170, 0, 9, RED)) +
  gilt(['M-15,-68 H15 L0,-42 Z', 'M-15,68 H15 L0,42 Z'], { rim: 3 }) +
  gem(0, -68, 9, RED);

/**
 * The rollers are painted after the paper and start at 164, so they cover its ends, which reach
 * 170.
 */
const riddle = () =>
  shine(118) +
  mirrored(torch(236, 88)) +
  blob('M-170,40 Q0,50 170,40 V196 Q0,188 -170,196 Z', '#f9ebc8', { rim: 4, bottom: 0.08 }) +
  line('M-158,54 Q0,62 158,54 M-158,182 Q0,175 158,182', '#c8452f', 2, 0.6) +
  mirrored(
    tassel(176, 208, 22) +
      solid(roundRect(164, 30, 24, 176, 8), '#8a2424') +
      gilt([roundRect(160, 20, 32, 16, 6), roundRect(160, 198, 32, 16, 6)], { rim: 3 }),
  );

const padlock = () =>
  edge('M-10,-8 v-8 a10,10 0 0 1 20,0 v8', 4, STEEL) +
  gilt(roundRect(-17, -10, 34, 28, 6), { rim: 3 }) +
  circle(0, 1, 4, { fill: '#3a1d08' }) +
  line('M0,2 v9', '#3a1d08', 3);

/**
 * The chest's offset is half of 100 units at its size, 50 * 1.84 = 92, which centres it on the
 * plinth. Change the size and the offset together; the other chambers that show a chest do the
 * same with 80 and 42.
 */
const lockedChest = () =>
  shine(130) +
  mirrored(torch(190, 76) + place(214, 228, heap(80, 44))) +
  solid(`M-116,204 v14 a116,20 0 0 0 232,0 v-14 Z`, dark(TEAL.stone, 0.25)) +
  solid(disc(0, 204, 116, 20), TEAL.stone) +
  ellipse(0, 204, 84, 12, { fill: '#0a0614', alpha: 0.35 }) +
  place(-92, 32, chest('closed', '#b8342a'), 1.84) +
  place(0, 148, padlock(), 1.2);

/**
 * The shaft is stroked twice, dark at 8 and lighter at 4, which leaves an outline of 2 on each
 * side.
 */
const spear = (x: number) =>
  line(`M${x},206 V70`, '#3a1d08', 8) +
  line(`M${x},206 V70`, '#a8643a', 4) +
  tassel(x, 68, 20) +
  solid(`M${x},22 l10,32 l-10,14 l-10,-14 Z`, STEEL, { rim: 3 });

const shield = () =>
  solid(disc(0, 0, 52), '#a82a26') + edge(disc(0, 0, 50), 5) + edge(disc(0, 0, 30), 3) + gem(0, 0, 12, '#4fd0a0');

/**
 * Three spears stand at 168, 202 and 236, and the rails painted over them span 146 to 258, so a
 * wider spacing needs longer rails. The shield comes after the blades to cover where they cross.
 */
const armoury = () =>
  glow(0, 110, 190, '#ffc86a', 0.55) +
  mirrored(
    repeated(3, (i) => spear(168 + i * 34)) +
      solid([roundRect(146, 120, 112, 12, 3), roundRect(146, 196, 112, 14, 3)], '#7a4a22', { rim: 3.5 }) +
      torch(112, 66),
  ) +
  blade(0, 92, 1.75, -42) +
  blade(0, 92, 1.75, 42) +
  place(0, 92, shield(), 0.85) +
  crate(-116, 222, 62, 50) +
  crate(60, 222, 54, 42) +
  place(-42, 146, chest('ready'), 0.84);

const spoils = () =>
  shine(140) +
  flag(-222, RED, '凯') +
  flag(222, RED, '旋') +
  place(0, 236, heap(210, 76)) +
  place(-80, 34, chest('open'), 1.6) +
  place(-150, 160, coins.gem(), 0.46, -16) +
  place(112, 152, coins.gem(), 0.5, 14);

/**
 * Each key is turned into an address by the client's `popupPicture`, so it has to match the name
 * the pop-up asks for. The furniture is a function and is painted only when its chamber is drawn.
 */
const CHAMBERS: Readonly<Record<string, readonly [wall: string, things: () => string]>> = {
  chuzhan: [TEAL.wall, entrance],
  gongpo: ['#3a3050', duel],
  touzhu: ['#4a2450', gamble],
  wenda: ['#28406c', riddle],
  baoxiang: [TEAL.wall, lockedChest],
  junbei: ['#5a4034', armoury],
  shouyi: ['#5a2a30', spoils],
};

const piece = (name: string, across: number, down: number, draw: () => string): Picture => ({
  address: popupPicture(name),
  width: across,
  height: down,
  scale: 1.5,
  draw,
});

/**
 * The bezel is drawn about its own middle and set at 190,105, which is 10 below the centre of its
 * 190 height, to leave space for the dragon heads on its upper edge. Only the chambers get the
 * extra `room`.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/qxwc_pop.atlas',
    pictures: [
      ...Object.entries(CHAMBERS).map(([name, [wall, things]]) => ({
        ...piece(name, width, height, () => chamber(wall, things())),
        room: 260,
      })),
      piece('touzhu_kuang', 380, 190, () => place(190, 105, bezel())),
      piece('xuanzhong', 88, 86, () => edge(roundRect(4, 4, 80, 78, 10), 4.5, '#5ad83c')),
      piece('guang', 150, 150, () => rays(75, 75, 75, 14, '#fff3b0', 0.8) + glow(75, 75, 60, '#ffd24a', 0.8)),
    ],
  },
];
