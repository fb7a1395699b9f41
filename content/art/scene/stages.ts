/** Halls and squares: where contests are held, and what stands behind a hero. */
import { camps, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { blob, circle, disc, ellipse, faded, line, path, place, rect } from '../../draw/shape';
import { label } from '../../draw/text';
import { banner, hall, lantern, roof } from './building';
import { cloud, mountains, sky, sparks } from './nature';
import { SCENE_HEIGHT, vignette } from './summit';

/** Where the floor begins. */
export const EDGE = 530;

/**
 * All that tells one square from another; the layout itself is fixed in court().
 */
interface Court {
  /**
   * Also the seed of both ridges, so another sign changes the mountains too. An empty one leaves
   * out the board.
   */
  sign: string;
  /**
   * From the top of the picture down to the horizon.
   */
  sky: readonly [string, string, string, string];
  /**
   * The far ridge first, then the near one.
   */
  hills: readonly [string, string];
  /**
   * From the far edge of the floor to the viewer.
   */
  floor: readonly [string, string, string];
  wood: string;
  tiles: string;
  /**
   * Colours the sun's glow, the rings on the floor and the line where the floor begins.
   */
  light: string;
}

/** Two posts under a roof, with a name. */
const archway = ({ sign, wood, tiles }: Court) => {
  // The shaft is 26 wide and the foot 52, both centred on x. The foot is drawn second and covers
  // the lower end of the shaft.
  const post = (x: number) =>
    blob(`M${x - 13},${EDGE} v-160 h26 v160 z`, wood, { rim: 5 }) +
    blob(`M${x - 26},${EDGE} h52 v-18 h-52 z`, '#b8a8a0', { rim: 4 });
  // Everything is set evenly around x = 320: posts 138 away, lanterns 106. The board follows the
  // beam because it hangs in front of it.
  return (
    post(182) +
    post(458) +
    blob(`M160,${EDGE - 150} h320 v-26 h-320 z`, dark(wood, 0.15), { rim: 5 }) +
    (sign && signBoard(sign)) +
    roof(320, EDGE - 174, 330, 50, tiles) +
    lantern(214, EDGE - 104, 0.9) +
    lantern(426, EDGE - 104, 0.9)
  );
};

/**
 * Declared below archway, which is fine because archway runs only when a court is drawn, after the
 * whole module has loaded. The board is 112 wide around 320, and two letters of size 34 take about
 * 68 of that.
 */
const signBoard = (sign: string) =>
  blob(`M264,${EDGE - 122} h112 v-50 h-112 z`, '#2a4a7a', { rim: 4 }) +
  label(sign, 320, EDGE - 134, 'title', { size: 34, stroke: '#1a1030', width: 5 });

/** A paved square before a gate. */
export function court(look: Court, gate = archway(look)): string {
  // `sky` and `light` get other names here, since the imported functions of those names are still
  // needed below.
  const { sign, sky: air, hills, floor, light: shine } = look;
  // The power of 1.7 crowds the rows at the far edge and so gives depth: the first lie at 530 and
  // 543, the last at 1159 and 1270.
  const rows = Array.from({ length: 12 }, (_, i) => `M0,${(EDGE + (i / 11) ** 1.7 * 740).toFixed(0)} H640`);
  // The lines are 42 apart at the far edge and 160 at the bottom, so all of them point to one spot
  // at about y = 263. The middle one, i = 7, is upright at 320. The outer ones leave the picture
  // at the sides.
  const columns = Array.from(
    { length: 15 },
    (_, i) => `M${320 + (i - 7) * 42},${EDGE} L${320 + (i - 7) * 160},${SCENE_HEIGHT}`,
  );
  // Drawn around the middle of the barrel. The legs come first, so that the barrel hides where
  // they begin.
  const drum = (x: number) =>
    place(
      x,
      EDGE + 6,
      line('M-6,0 L-16,44 M6,0 L16,44', '#5a2f16', 8) +
        blob('M-26,-22 Q-32,0 -26,22 H26 Q32,0 26,-22 Z', '#c8402c', { rim: 4 }) +
        blob(disc(0, -22, 26, 9), '#f6e4c0', { rim: 4 }),
    );
  // Half as high as wide, to lie flat on the floor: the ring of 290 spans 30 to 610 across but
  // only 655 to 945 down.
  const ring = (r: number, width: number, dash?: string) =>
    path(disc(320, 800, r, r * 0.5), { stroke: shine, width, dash });
  // Painted from the back to the front. The last stop of the sky, 0.43 of 1280, is at about 550,
  // just under the edge of the floor at 530, so the whole run of colours stays in view. The gate
  // has to follow the floor to stand on it, and the vignette comes last so that it darkens
  // everything.
  return (
    sky(640, SCENE_HEIGHT, [
      [0, air[0]],
      [0.16, air[1]],
      [0.32, air[2]],
      [0.43, air[3]],
    ]) +
    glow(452, 310, 210, shine, 0.85) +
    circle(452, 310, 44, { fill: '#fff6e0' }) +
    mountains(`${sign}1`, 640, EDGE - 20, 180, hills[0], light(hills[0], 0.4)) +
    mountains(`${sign}2`, 640, EDGE + 6, 110, hills[1], light(hills[1], 0.3)) +
    cloud(-20, 380, 1.6, 0.45, light(air[2], 0.5)) +
    cloud(430, 400, 1.5, 0.4, light(air[2], 0.5)) +
    rect(0, EDGE - 2, 640, SCENE_HEIGHT, {
      fill: gradient([
        [0, floor[0]],
        [0.35, floor[1]],
        [1, floor[2]],
      ]),
    }) +
    faded(0.4, line([...rows, ...columns].join(' '), dark(floor[2], 0.4), 2.5)) +
    rect(0, EDGE - 2, 640, 4, { fill: shine, alpha: 0.6 }) +
    gate +
    banner(54, EDGE + 26, 1, '#c8382c') +
    banner(586, EDGE + 26, 1, '#2f5fa8', true) +
    drum(112) +
    drum(528) +
    faded(0.5, ring(290, 4) + ring(266, 2.4, '22 12') + ring(120, 3)) +
    glow(320, 780, 330, shine, 0.3, 170) +
    vignette(0.55)
  );
}

/**
 * `as const satisfies` checks each look against Court and still keeps the exact keys, so a
 * mistyped name such as courts.dusc fails to compile.
 */
export const courts = {
  dusk: {
    sign: '论道',
    sky: ['#241c48', '#5a3c80', '#d8708a', '#ffc48a'],
    hills: ['#6a4a86', '#4a3468'],
    floor: ['#c79a86', '#94707a', '#3d2b46'],
    wood: '#a83428',
    tiles: '#3f5a9c',
    light: '#ffdca0',
  },
  tower: {
    sign: '镇妖',
    sky: ['#120c2c', '#2c1c5a', '#6a3aa8', '#c88af0'],
    hills: ['#3a2468', '#24184a'],
    floor: ['#9a86b8', '#5e4c84', '#20183c'],
    wood: '#5a3a8a',
    tiles: '#7a3f9c',
    light: '#d8b0ff',
  },
  boss: {
    sign: '伏魔',
    sky: ['#1c0a14', '#5a1a24', '#c8482e', '#ffb05a'],
    hills: ['#7a2a34', '#4a1820'],
    floor: ['#c88a6a', '#8a4a40', '#2c141c'],
    wood: '#7a2a24',
    tiles: '#5a3040',
    light: '#ffb45a',
  },
  champions: {
    sign: '天下',
    sky: ['#2f6cc8', '#5aa6e6', '#b8e0f4', '#fff0c8'],
    hills: ['#8fb0e0', '#7ea8cc'],
    floor: ['#f4e8d0', '#d0b89a', '#6a5a5a'],
    wood: '#c89a2a',
    tiles: '#2f8f7c',
    light: '#fff0b8',
  },
} as const satisfies Record<string, Court>;

/** A sky palace in the colour of a camp; the hero stands on the round dais at 700. */
export function palace(camp: number): string {
  // `camp` must be an index that camps has; the exclamation mark checks nothing when the code
  // runs, and a missing one would throw here.
  const colour = camps[camp]![1];
  // Faded, with their feet at 560, so the halls look distant; the clouds drawn after them cover
  // part of their feet.
  const far = (x: number, w: number, storeys: number) =>
    faded(0.55, hall(x, 560, w, storeys, { roof: dark(colour, 0.25), wall: light(colour, 0.6), floor: 50 }).drawing);
  // The order makes the depth: halls, first clouds, the halo of three circles around 320, 430,
  // more clouds, then the dais. On the dais the side wall comes before the top disc. Both use the
  // same arc of 190 by 46, so they meet without a gap, and the wall shows 22 below.
  return (
    sky(640, SCENE_HEIGHT, [
      [0, dark(colour, 0.35)],
      [0.2, light(colour, 0.18)],
      [0.42, light(colour, 0.62)],
      [0.55, light(colour, 0.8)],
    ]) +
    rays(320, 430, 680, 20, '#ffffff', 0.2) +
    mountains('palace', 640, 540, 200, light(colour, 0.25), light(colour, 0.6)) +
    far(84, 104, 4) +
    far(556, 104, 4) +
    cloud(-50, 490, 1.9, 0.85, '#fffaf0') +
    cloud(430, 500, 1.8, 0.85, '#fffaf0') +
    circle(320, 430, 186, { fill: '#fff', alpha: 0.25 }) +
    circle(320, 430, 186, { stroke: '#fff8d8', width: 5, alpha: 0.85 }) +
    circle(320, 430, 168, { stroke: '#fff8d8', width: 2.5, dash: '3 12', alpha: 0.9 }) +
    cloud(120, 560, 1.5, 0.7, '#fffaf0') +
    cloud(330, 566, 1.6, 0.7, '#fffaf0') +
    cloud(-70, 700, 2.4, 0.95, '#fffaf0') +
    cloud(330, 712, 2.4, 0.95, '#fffaf0') +
    // The dais
    ellipse(320, 724, 214, 44, { fill: dark(colour, 0.6), alpha: 0.4 }) +
    blob(`M130,690 A190,46 0 0 0 510,690 V712 A190,46 0 0 1 130,712 Z`, dark(colour, 0.15), { rim: 5 }) +
    blob(disc(320, 690, 190, 46), light(colour, 0.55), { rim: 5 }) +
    path(disc(320, 690, 160, 36), { stroke: '#ffe9a8', width: 4 }) +
    path(disc(320, 690, 120, 26), { stroke: '#ffffff', width: 2.4, dash: '14 9' }) +
    rect(0, 790, 640, SCENE_HEIGHT, { fill: dark(colour, 0.5) }) +
    sparks(`palace${camp}`, 16, 40, 200, 560, 480, '#fff6d0') +
    vignette(0.3)
  );
}
