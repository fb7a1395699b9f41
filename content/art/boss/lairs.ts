/** The backdrops of the two bosses: the sealed cave below a guild's mountain, and the world under an eclipse. */
import { FEET, FIRES, HEADROOM } from '../../../client/biz/module/boss/lairPlan';
import { dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { blob, circle, disc, faded, line, lock, path, place, rect } from '../../draw/shape';
import { label } from '../../draw/text';
import { solid } from '../artifacts/parts';
import type { Entry } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { banner, hall } from '../scene/building';
import { cloud, haze, island, mountains, sky, sparks, stone } from '../scene/nature';
import { SCENE_HEIGHT, vignette } from '../scene/summit';
import { caveRoof, crystals, pillar, plantedSword } from '../trials/parts';
import { chain, charm } from './bonds';

const W = 640;
/**
 * The plan of the lair measures without the headroom, so it is added here and again for the
 * braziers. With the feet and fires taken from the plan, stone and bowls move along when the plan
 * changes.
 */
const FLOOR = FEET.y + HEADROOM;

/**
 * Takes a drawing of the left side and adds its mirror image, turning x into 640 - x: a charm at
 * 66 gets its partner at 574. Lettering or anything lit from one side would come out reversed.
 */
const both = (left: string) => left + place(W, 0, left, -1);

/** Their fires are pictures of their own, which flicker. */
const braziers = (rock: string) =>
  FIRES.map(({ x, y }) =>
    place(
      x,
      y + HEADROOM,
      glow(0, -40, 130, '#ff8a3a', 0.55) +
        solid('M-20,24 H20 L26,96 H38 V114 H-38 V96 H-26 Z', rock, {
          inside: line('M-22,48 H22 M-24,76 H24', dark(rock), 3),
        }) +
        solid([lock(-36, 4, -56, -30, 14, 10), lock(36, 4, 56, -30, 14, -10)], '#e8d8b8', { rim: 3.5 }) +
        solid('M-46,-6 H46 Q42,32 0,32 Q-42,32 -46,-6 Z', '#8a5a2c', { inside: line('M-44,6 H44', '#f0b93c', 4) }),
    ),
  ).join('');

/** The round stone that the boss stands on, with a burning ring of signs. */
function dais(rock: string, fire: string): string {
  // Eight signs at steps of 45 degrees, begun at 22 so that the top falls between two of them.
  // Each is written above the centre first and then turned about it, so it faces outwards.
  const signs = [...'乾坎艮震巽离坤兑'].map((sign, index) =>
    place(
      0,
      0,
      label(sign, 0, -172, 'title', { size: 46, fill: light(fire, 0.5), stroke: undefined }),
      1,
      45 * index + 22,
    ),
  );
  // The two circles enclose the signs, which stand at 172 from the centre.
  const ring = [222, 160].map((radius) => path(disc(0, 0, radius), { stroke: fire, width: 7 })).join('');
  // Ring and signs are made as a true circle and then squeezed to 0.27 of their height, which lays
  // them on the stone: 222 becomes about 60, within its 70. The darker stone is set 26 lower and
  // shows as the side of the slab. The last glow is dark and serves as the shadow under the feet.
  return (
    blob(disc(FEET.x, FLOOR + 14, 262, 74), dark(rock, 0.35)) +
    blob(disc(FEET.x, FLOOR - 12, 254, 70), rock) +
    glow(FEET.x, FLOOR - 12, 230, fire, 0.6, 64) +
    place(FEET.x, FLOOR - 12, ring + signs.join(''), 1, 0, 0.27) +
    glow(FEET.x, FLOOR - 4, 130, '#12040c', 0.8, 26)
  );
}

const cracks = (fire: string) => {
  // Stays in the left half, with its furthest point at x 196, because `both` supplies the right
  // one.
  const d =
    'M0,880 l50,12 l30,-20 M30,1010 l70,-22 l26,20 l60,-14 M110,1130 l50,-50 l-24,-26 l60,-44 M0,1090 l60,10 l30,-30';
  // The same cracks are drawn twice, wide and faint below, thin and bright above, so they seem to
  // glow from within.
  return both(line(d, fire, 12, 0.25) + line(d, light(fire, 0.4), 3.5, 0.9));
};

/**
 * The painter of skies is used for the ground, from `from` down to the bottom of the scene. The
 * last two stops have the same colour, so the shading ends at 0.6 of the way.
 */
const floor = (from: number, top: string, foot: string) =>
  place(
    0,
    from,
    sky(W, SCENE_HEIGHT - from, [
      [0, top],
      [0.6, foot],
      [1, foot],
    ]),
  );

/** The rock has the shape of a beast's jaws, as seen from within. */
function jaws(): string {
  // `length` may be negative for a fang that points up, so the thickness takes its absolute value:
  // -120 puts the tip at y 710 and still gives a thickness of 50.4. `bend` moves the tip sideways.
  const fang = (x: number, y: number, length: number, bend: number) =>
    solid(lock(x, y, x + bend, y + length, Math.abs(length) * 0.42, -bend / 2), '#cdb8b0');
  // The rock is painted after the fangs and hides the roots of the upper ones, which begin a
  // little above its lower edge. It reaches to x 330, so it and its mirror image overlap by 20 in
  // the middle and leave no seam.
  return both(
    fang(60, 480, 130, 34) +
      fang(142, 420, 104, 18) +
      fang(226, 390, 74, 8) +
      fang(292, 380, 56, 2) +
      fang(120, 830, -120, 22) +
      blob('M-20,250 H330 V388 Q130,388 56,500 Q4,620 30,740 L84,836 L-20,870 Z', '#43305c', {
        inside: line('M10,430 l50,-40 l10,-50 M120,370 l30,-44 l60,-10 M0,600 l20,-50', '#2a1c3e', 5),
      }),
  );
}

/**
 * Painted from back to front, with the jaws over the far mountains and the cracked ground. The
 * block above ends at 262 and the jaws begin at 250 in the same colour, so they join without a
 * line. The dais comes after the chains and covers them where they cross it.
 */
const cave = () =>
  sky(W, SCENE_HEIGHT, [
    [0, '#1a1028'],
    [0.35, '#2c1446'],
    [0.6, '#a8345c'],
    [1, '#2a1430'],
  ]) +
  glow(FEET.x, 700, 300, '#ff7a4a', 0.85) +
  rays(FEET.x, 700, 400, 16, '#ffd0a0', 0.14) +
  mountains('lair far', W, 810, 230, '#6a2452', '#c8485a', 3) +
  mountains('lair near', W, 830, 120, '#3e1a42', '#7a2a4c', 3) +
  floor(810, '#4a2c50', '#20122c') +
  cracks('#ff5a3a') +
  jaws() +
  rect(0, 0, W, 262, { fill: '#43305c' }) +
  caveRoof(W, '#2a1c3e') +
  both(chain(20, 520, 230, 850, 40) + charm(66, 622, 0.8, 8) + charm(140, 742, 0.8, -6)) +
  dais('#6a5478', '#ff6a4a') +
  braziers('#5a4668') +
  both(crystals(22, 930, 0.7, '#c06af0')) +
  sparks('lair', 46, 0, 420, W, 500, '#ffb45a') +
  vignette(0.5);

/**
 * Island and hall are composed about one origin, so they shrink and tilt as one piece. At 0.85 a
 * little of the burning sky shows through and sets them further back.
 */
const ruin = (x: number, y: number, size: number, turn: number) =>
  faded(
    0.85,
    place(
      x,
      y,
      island(0, 0, 150, '#6a3444', '#43202e') + hall(0, 0, 84, 2, { wall: '#5a2030', roof: '#3a2438' }).drawing,
      size,
      turn,
    ),
  );

/**
 * The sun takes its x from the feet of the boss, so it stays right behind it if the plan moves.
 */
const SUN = { x: FEET.x, y: 560, radius: 176 };

/**
 * The dark disc of 176 is shifted by 4 and 3, a distance of 5, on a bright one of 182. The rim
 * left over is therefore 1 wide at the lower left and 11 at the upper right, where the white flash
 * sits. Clouds, ruins and mountains follow and lie in front of the sun.
 */
const eclipse = () =>
  sky(W, SCENE_HEIGHT, [
    [0, '#12041a'],
    [0.3, '#4a0c28'],
    [0.55, '#c8382a'],
    [0.66, '#ff9a3a'],
    [1, '#2a0c14'],
  ]) +
  sparks('eclipse stars', 40, 0, 0, W, 380, '#ffd8e0') +
  rays(SUN.x, SUN.y, 520, 22, '#ffb06a', 0.22) +
  glow(SUN.x, SUN.y, 330, '#ff7a2a', 1) +
  glow(SUN.x, SUN.y, 240, '#fff0b0', 1) +
  circle(SUN.x, SUN.y, SUN.radius + 6, { fill: '#fff6d0' }) +
  circle(SUN.x - 4, SUN.y + 3, SUN.radius, { fill: '#3a0c24' }) +
  glow(SUN.x, SUN.y + 70, 150, '#c82a3a', 0.7) +
  glow(SUN.x + 132, SUN.y - 124, 56, '#ffffff', 1) +
  line('M120,470 l-22,60 l24,-6 l-34,84 M560,640 l16,36 l-20,-2 l22,50', '#ffe8ff', 4, 0.85) +
  cloud(-20, 420, 1.6, 0.7, '#5a1430') +
  cloud(470, 350, 1.4, 0.7, '#5a1430') +
  ruin(74, 640, 0.66, -14) +
  ruin(566, 700, 0.44, 12) +
  mountains('eclipse far', W, 830, 170, '#6a1428', '#e8642c', 2) +
  mountains('eclipse near', W, 846, 80, '#340c1e', '#7a2028', 3) +
  floor(826, '#54222a', '#1c0812') +
  haze(W, 790, 70, '#ff8a3a', 0.5) +
  cracks('#ff6a2a') +
  pillar(150, 850, 150, '#7a5a60') +
  pillar(520, 846, 104, '#7a5a60') +
  dais('#6a4448', '#ffa03a') +
  braziers('#5a3a40') +
  banner(24, 1060, 0.8, '#c8382c') +
  banner(616, 1060, 0.8, '#2f5fa8', true) +
  both(plantedSword(110, 1060, 0.7, -14, '#9aa4b0') + stone(60, 1090, 70, '#4a2c34')) +
  sparks('eclipse', 56, 0, 460, W, 620, '#ffb45a') +
  vignette(0.5);

/**
 * Turns the short name into the full address, so `mowang` becomes `res/ui/mowang_bg.jpg`.
 */
const backdrop = (name: string, draw: () => string) => backdropAt(`res/ui/${name}_bg.jpg`, draw);

export const entries: Entry[] = [{ pictures: [backdrop('lianmeng_boss', cave), backdrop('mowang', eclipse)] }];
