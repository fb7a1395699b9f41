/** The skies of the mansion, and what turns and floats in them. */
import { colours, dark, light } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { clipped, gradient } from '../../../draw/paint';
import { around, blob, circle, disc, edge, faded, line, path, place, rect, roundRect } from '../../../draw/shape';
import { goldStops } from '../../kit/frames';
import { starPath } from '../../kit/marks';
import { balustrade, hall, lantern } from '../../scene/building';
import { cloud, crane, island, mountains, pine, sky, sparks } from '../../scene/nature';

const GOLD = '#f0cf78';

/**
 * Joining an array of pairs writes each as "x,y", so the first two stars give "M108,340 L140,326".
 * Needs at least one star. Repeating a star closes a loop, as 190,378 does in the tower's sky, and
 * also doubles its glow there.
 */
const constellation = (...stars: readonly (readonly [x: number, y: number])[]) =>
  line(`M${stars.join(' L')}`, '#bcd0ff', 1.4, 0.6) +
  stars.map(([x, y]) => glow(x, y, 11, '#bcd0ff', 0.8) + circle(x, y, 2.6, { fill: '#fff' })).join('');

/** The eight trigrams around 0,0: each bit of a number breaks one bar. */
const trigrams = (radius: number, size: number, colour: string) =>
  around(8, (index) =>
    [0, 1, 2]
      .map((bar) => {
        // Bar 0 lies nearest the centre and the others stack outwards by half the size: radius 19
        // and size 6 give -19, -22 and -25.
        const y = -radius - bar * size * 0.5;
        // A set bit means a broken bar, bit 0 being the innermost. Index 3 holds 3, binary 011, so
        // the two inner bars are broken and the outer one is whole. The order of the table
        // matters: entries four places apart add up to 7, so opposite trigrams are each other's
        // reverse, such as 0 with three whole bars facing 7 with three broken ones.
        const isBroken = ([0, 1, 5, 3, 7, 6, 2, 4][index]! >> bar) & 1;
        // The gap is half the size wide: at size 6 the halves run from -6 to -1.5 and from 1.5 to
        // 6.
        const d = isBroken
          ? `M${-size},${y} H${-size * 0.25} M${size * 0.25},${y} H${size}`
          : `M${-size},${y} H${size}`;
        // The stroke of 0.27 stays below the spacing of 0.5, so neighbouring bars never merge at
        // any size.
        return line(d, colour, size * 0.27);
      })
      .join(''),
  );

/**
 * The yang path runs down the right side of the full disc, then back up through two half-size
 * arcs, bulging left below the centre and right above it. That puts the head of yin at the top and
 * of yang at the bottom, and each dot takes the opposite colour at the middle of a head, r / 2
 * from the centre.
 */
const yinYang = (r: number, yin: string, yang: string) =>
  circle(0, 0, r, { fill: yin }) +
  path(`M0,${-r} A${r},${r} 0 0 1 0,${r} A${r / 2},${r / 2} 0 0 1 0,0 A${r / 2},${r / 2} 0 0 0 0,${-r} Z`, {
    fill: yang,
  }) +
  circle(0, -r / 2, r / 7, { fill: yang }) +
  circle(0, r / 2, r / 7, { fill: yin });

/**
 * Every size is a share of r, so one drawing serves the sky, the floor, the wheel and the oracle.
 * Of the 56 ticks each seventh is thick, which makes eight, one for each trigram. The bars run
 * from 0.73 to 0.86 of r and so sit between the rings at 0.66 and 0.94.
 */
const dial = (r: number) =>
  [1, 0.94, 0.66, 0.62].map((share) => circle(0, 0, r * share, { stroke: GOLD, width: 2 })).join('') +
  around(56, (index) => line(`M${r * 0.94},0 H${r}`, GOLD, index % 7 ? 1.2 : 4)) +
  trigrams(r * 0.73, r * 0.13, GOLD);

/** The tower reaches for its star, seen from the terrace on which the cards are laid out. */
export function starTower(): string {
  const tower = hall(320, 880, 230, 5, { wall: '#6a5ab0', roof: '#33407e', floor: 66, taper: 0.8 });
  // Taken from the finished tower, so the rays, the glow and both star shapes follow when its
  // storeys or their heights change.
  const star = tower.top + 4;
  // Serves as fill and as clip. It is painted after the tower, the clouds and the balustrade and
  // so covers whatever of them lies below y 850.
  const floor = 'M0,850 H640 V1280 H0 Z';
  // The same dial appears twice: upright and faint behind the tower, and squeezed to 0.36 of its
  // height so that it seems to lie on the floor. That one is 370 in radius about x 320, wider than
  // the picture, and the clip holds it to the floor. The line at y 851 closes the seam last.
  return (
    sky(640, 1280, [
      [0.15, '#0b1038'],
      [0.42, '#33308a'],
      [0.64, '#b070b0'],
    ]) +
    place(320, 420, glow(0, 0, 460, '#6a8cff', 0.45, 90) + glow(60, 0, 260, '#f0a0ff', 0.35, 46), 1, -18) +
    sparks('night', 130, 0, 0, 640, 700, '#e8f0ff') +
    constellation([108, 340], [140, 326], [168, 346], [190, 378], [182, 418], [142, 440], [122, 408], [190, 378]) +
    constellation([440, 330], [476, 356], [462, 400], [508, 424], [560, 440], [598, 470]) +
    faded(0.4, place(320, 470, dial(250))) +
    mountains('star tower', 640, 760, 220, '#282466', '#9a68b0') +
    glow(320, 430, 190, '#ffd8a0', 0.55) +
    tower.drawing +
    rays(320, star, 130, 14, '#fff0a0', 0.3, 0.2) +
    glow(320, star, 64, '#ffe27a', 1) +
    path(starPath(320, star, 28, 0.5), { fill: '#ffd24a', stroke: '#7a4a08', width: 3.5 }) +
    path(starPath(318, star - 3, 13, 0.5), { fill: '#fffbe0', alpha: 0.85 }) +
    crane(470, 478, 0.7) +
    [-60, 110, 300, 480].map((x, index) => cloud(x, 770 + (index % 2) * 30, 1.5, 0.9, '#c8b0e8')).join('') +
    balustrade(-10, 650, 852, 44, '#d8d0f0') +
    path(floor, {
      fill: gradient([
        [0, '#5a54a0'],
        [0.6, '#221c50'],
      ]),
    }) +
    clipped(floor, glow(320, 1000, 330, '#9a8cff', 0.6, 130) + faded(0.75, place(320, 1000, dial(370), 1, 0, 0.36))) +
    line('M0,851 H640', colours.rim, 3)
  );
}

/** Dusk over a sea of clouds: cold where the old hero stands, warm where the new one comes. */
export const rebirthSky = () =>
  sky(640, 1280, [
    [0.15, '#141448'],
    [0.42, '#5a3c9a'],
    [0.66, '#f0a8a0'],
  ]) +
  glow(110, 500, 330, '#38b8f0', 0.5) +
  glow(540, 500, 330, '#ff8a5a', 0.5) +
  sparks('rebirth', 100, 0, 100, 640, 620, '#fff6e8') +
  rays(320, 560, 620, 22, '#ffe8d0', 0.08) +
  island(606, 470, 62, '#8a88d0', '#4a4070') +
  pine(604, 472, 0.24, true) +
  island(26, 540, 54, '#8a88d0', '#4a4070') +
  mountains('rebirth', 640, 860, 170, '#6a4aa0', '#f0b8b8') +
  ['#e8b8d0', '#c8a0d8', '#9a80c8', '#7660b0']
    .map(
      (colour, row) =>
        rect(0, 880 + row * 90, 640, 400, { fill: colour }) +
        [-90, 90, 280, 460]
          .map((x, index) => cloud(x + (row % 2) * 60, 860 + row * 90 + (index % 2) * 22, 1.6, 1, colour))
          .join(''),
    )
    .join('');

/** 320 x 320. */
export const wheel = () =>
  place(
    160,
    160,
    glow(0, 0, 160, '#c8a0ff', 0.7) +
      circle(0, 0, 146, { fill: '#1c1450', alpha: 0.55 }) +
      dial(146) +
      around(12, () =>
        path('M0,-52 Q16,-68 0,-88 Q-16,-68 0,-52 Z', { fill: '#ffd8f0', stroke: GOLD, width: 1.5, alpha: 0.55 }),
      ) +
      glow(0, 0, 80, '#fff0c0', 0.9) +
      yinYang(48, '#3a78d8', '#ffe2a0') +
      edge(disc(0, 0, 49), 4),
  );

/** 260 x 340; the feet stand at 130,220. */
export const stand = (colour: string) =>
  path('M52,220 L34,0 H226 L208,220 Z', {
    fill: gradient([
      [0, colour, 0],
      [1, light(colour, 0.4), 0.5],
    ]),
  }) +
  sparks(colour, 12, 50, 40, 160, 170, light(colour, 0.7)) +
  island(130, 240, 180, '#6a62a8', '#4a4070', 92) +
  blob('M34,220 v16 a96,26 0 0 0 192,0 v-16 Z', '#8a82c0', { rim: 3.5 }) +
  blob(disc(130, 220, 96, 26), '#e4dcf4', { rim: 3.5 }) +
  edge(disc(130, 220, 84, 21), 3) +
  path(disc(130, 220, 70, 16), { fill: light(colour, 0.35), stroke: dark(colour, 0.2), width: 2 }) +
  glow(130, 220, 70, '#ffffff', 0.8, 18);

/** The night in which the oracle lays out the cards, 552 x 500. */
export function oracle(): string {
  // Inset by 3 on each side, half of the widest stroke, so the frame ends exactly at the edge of
  // the 552 x 500 picture.
  const shape = roundRect(3, 3, 546, 494, 18);
  // Clouds start left of the picture, so all of the sky goes inside the clip to keep the rounded
  // corners free. The frame follows and covers the cut. The lanterns hang 232 to either side of
  // the middle, 276, which is also the centre of the dial and the glow.
  return (
    clipped(
      shape,
      sky(552, 500, [
        [0, '#1a0c38'],
        [0.7, '#6a2a70'],
        [1, '#c8685a'],
      ]) +
        sparks('oracle', 70, 0, 0, 552, 420, '#fff0d0') +
        glow(276, 270, 280, '#ffb85a', 0.5) +
        faded(0.7, place(276, 290, dial(270))) +
        [-60, 100, 260, 410].map((x, index) => cloud(x, 480 + (index % 2) * 14, 1.2, 0.9, '#e8b0b8')).join('') +
        [44, 508].map((x) => line(`M${x},0 V30`, GOLD, 2) + lantern(x, 52, 0.8)).join(''),
    ) +
    path(shape, { stroke: colours.rim, width: 6 }) +
    path(shape, { stroke: gradient(goldStops), width: 3 })
  );
}

/** The sign of the oracle, 60 x 60. */
export const oracleSign = () => place(30, 30, trigrams(19, 6, '#fff0b8') + yinYang(14, '#2a1450', '#fff6dc'));
