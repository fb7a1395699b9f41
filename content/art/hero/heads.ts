/** Faces and busts of all heroes, and the frames that players put around theirs. */
import { colours, dark, light } from '../../draw/colour';
import { lookNamed } from '../../draw/figure/looks';
import { glow } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { blob, circle, line, path, place, roundRect } from '../../draw/shape';
import { heroLines } from '../../tables/hero/heroLines';
import { headFrames } from '../../tables/player/appearance';
import { TIER_COLOURS, tierOrnament } from '../contest/plains/badges';
import { starPath } from '../kit/marks';
import type { Entry, Picture } from '../picture';
import { bust, head } from './portrait';

/**
 * The same square that the head is given, 90 wide and 5 from the edge, with round corners. Change
 * one and the other must follow.
 */
const FACE = roundRect(5, 5, 90, 90, 12);

/**
 * The address goes by the id of the row and the look by its name, so a renamed hero keeps the file
 * but needs a look under the new name.
 */
const headPictures: readonly Picture[] = heroLines.map((line) => ({
  address: `tx/${line.id}.png`,
  width: 100,
  height: 100,
  scale: 1.5,
  draw: () => head(lookNamed(line.name), 5, 5, 90, FACE),
}));

/** For a player whose head has no row. */
const spareHead: Picture = {
  address: 'tx/qun_lvbu.png',
  width: 100,
  height: 100,
  scale: 1.5,
  draw: () => head(lookNamed('吕布'), 5, 5, 90, FACE),
};

/**
 * The bust fills the whole 136 by 190, and the cut then takes 4 off at each side, so no empty
 * strip shows within the card.
 */
const bustPictures: readonly Picture[] = heroLines.map((line) => ({
  address: `hero/${line.id}.png`,
  width: 136,
  height: 190,
  scale: 1.5,
  draw: () => bust(lookNamed(line.name), 0, 0, 136, 190, roundRect(4, 4, 128, 182, 14)),
}));

/** 102 wide with a hole of 84, as the plain frame of the kit. */
function frame(colour: string, ornament: string): string {
  // Light, plain, light and dark stops in turn make one colour look like polished metal.
  const rim = gradient(
    [
      [0, light(colour, 0.75)],
      [0.35, colour],
      [0.6, light(colour, 0.5)],
      [1, dark(colour, 0.45)],
    ],
    0,
    0,
    1,
    1,
  );
  // A stroke lies half on either side of its outline, so 11 wide at 5.5 begins exactly at the
  // picture's edge. The metal of 7 on the same outline leaves 2 of the dark stroke on both sides.
  // The ornament comes last and sits on the rim.
  return (
    path(roundRect(5.5, 5.5, 91, 91, 21), { stroke: dark(colour, 0.78), width: 11 }) +
    path(roundRect(5.5, 5.5, 91, 91, 21), { stroke: rim, width: 7 }) +
    path(roundRect(9.5, 9.5, 83, 83, 18), { stroke: dark(colour, 0.7), width: 2.4 }) +
    ornament
  );
}

/**
 * Repeats a drawing made for the left side on the right: x becomes 102 - x, so a bead at 12 gets
 * its partner at 90. The 102 is the width of the frame.
 */
const both = (drawing: string) => drawing + place(102, 0, drawing, -1);
/**
 * The stem is at 0,0, so a turn swings the leaf about x,y and its foot stays where it was.
 */
const leaf = (x: number, y: number, turn: number, colour: string) =>
  place(x, y, blob('M0,0 Q10,-9 24,0 Q10,9 0,0 Z', colour, { rim: 2.8, top: 0.4 }), 1, turn);
/**
 * The same line twice, dark at 7 and light at 4, which leaves a dark border of 1.5 on both sides.
 */
const curl = (x: number, y: number) =>
  line(`M${x},${y} q-14,-2 -12,-14 q4,-10 14,-6 q6,6 -2,10`, '#2a4a7a', 7) +
  line(`M${x},${y} q-14,-2 -12,-14 q4,-10 14,-6 q6,6 -2,10`, '#f4faff', 4);
/**
 * Its foot is near 0,0 and its tip 26 above, before size and turn. The yellow heart has no rim, so
 * that it melts into the orange.
 */
const flame = (x: number, y: number, size: number, turn: number) =>
  place(
    x,
    y,
    blob('M-9,4 Q-14,-10 0,-26 Q2,-14 8,-12 Q14,-2 9,4 Z', '#ff7a2a', { rim: 3 }) +
      blob('M-4,4 Q-6,-5 0,-13 Q7,-4 4,4 Z', '#ffe27a', { rim: 0 }),
    size,
    turn,
  );

/**
 * Three leaves fan out from one point at the upper side and three from another near the foot, the
 * lower ones turned 20 further. With the mirror image that makes twelve.
 */
const wings = (colour: string) =>
  both([-100, -122, -144].map((turn) => leaf(12, 44, turn, colour) + leaf(16, 100, turn - 20, colour)).join(''));
/**
 * Even on both sides of 51, the middle of the frame, so it goes without both. Its highest point
 * lies 16 above the frame's upper edge.
 */
const crest = (colour: string, gem: string) =>
  blob('M33,6 L30,-10 L42,-3 L51,-16 L60,-3 L72,-10 L69,6 Z', colour, { rim: 3.4, top: 0.5 }) +
  circle(51, -1, 4.5, { fill: gem, stroke: dark(gem, 0.6), width: 1.8 });
const clouds = () => both(curl(16, 100) + curl(32, 104) + curl(18, 16));

/** In the order of the table's rows. */
const frames: readonly (readonly [colour: string, ornament: () => string])[] = [
  ['#c8a878', () => both(circle(12, 12, 5, { fill: '#36b083', stroke: '#4a1d08', width: 2 }))],
  ['#4fae5a', () => both(leaf(8, 16, -70, '#6fce5a') + leaf(10, 14, -20, '#4fae5a') + leaf(8, 92, 50, '#6fce5a'))],
  ['#7ab8e8', () => both(curl(18, 16) + curl(20, 98))],
  [
    '#e8502c',
    () => both(flame(10, 12, 0.9, -38) + flame(26, 4, 0.7, -12) + flame(8, 94, 0.7, -120)) + flame(51, 4, 0.8, 0),
  ],
  [
    colours.gold,
    () =>
      both(blob('M2,30 Q-6,6 8,-4 Q10,8 26,4 Q14,14 14,26 Z', '#ffd65a', { rim: 3.4, top: 0.5 })) +
      blob('M36,4 L34,-12 L44,-4 L51,-16 L58,-4 L68,-12 L66,4 Z', '#ffd65a', { rim: 3.4, top: 0.5 }) +
      circle(51, -2, 4, { fill: '#e8402e', stroke: '#5a120c', width: 1.8 }),
  ],
  [
    '#6a5ad8',
    () =>
      [
        [10, 10, 9],
        [94, 14, 6],
        [8, 88, 6],
        [92, 92, 9],
        [52, 2, 7],
      ]
        .map(
          ([x, y, r]) =>
            glow(x!, y!, r! * 2, '#d8c8ff', 0.9) +
            path(starPath(x!, y!, r!, 0.42), { fill: '#fff6c0', stroke: '#3a2a8a', width: 1.8 }),
        )
        .join(''),
  ],
  ['#d8382a', () => wings('#ffd65a') + crest('#ffd65a', '#e8402e')],
  ['#aebfd8', () => wings('#f0f6ff') + crest('#dfe8f6', '#4a78d8')],
  ['#c87a48', () => wings('#eaa870') + crest('#eaa870', '#36b083')],
  ['#9a5ae0', () => clouds() + crest('#ffd65a', '#9a5ae0')],
  ['#3ab8b0', () => clouds() + crest('#dff8f4', '#3ab8b0')],
  ...TIER_COLOURS.map(({ metal }, index) => [metal, () => tierOrnament(index + 1)] as const),
];

/**
 * Look and address meet by their place alone, so frames must keep the order of the table and may
 * not be longer than it: a look without a row would throw here. A new row in the middle needs its
 * look at the same place.
 */
const headFramePictures: readonly Picture[] = frames.map(([colour, ornament], i) => ({
  address: headFrames.rows[i]!.icon,
  width: 102,
  height: 102,
  glow: 20,
  // The ornament is a function until now, so building the list draws nothing.
  draw: () => frame(colour, ornament()),
}));

/**
 * Makes the frame of 102 about 67 wide. Put at x 16, it ends near 83, almost in the middle of the
 * 100, and a crest that rises 16 above it still fits.
 */
const SAMPLE = 0.66;

/**
 * Shows the frame as it is worn. The head comes first so that the rim covers its border, and both
 * shrink together because they are placed as one drawing.
 */
const frameSamples: readonly Picture[] = frames.map(([colour, ornament], i) => ({
  address: headFrames.rows[i]!.sample,
  width: 100,
  height: 100,
  scale: 1.5,
  draw: () => place(16, 20, head(lookNamed('哪吒'), 5, 5, 90, FACE) + frame(colour, ornament()), SAMPLE),
}));

/**
 * The samples name no atlas, unlike the three groups after them.
 */
export const entries: Entry[] = [
  { pictures: frameSamples },
  { atlas: 'res/atlas/txkuang.atlas', pictures: headFramePictures },
  { atlas: 'res/atlas/tx.atlas', pictures: [...headPictures, spareHead], pageSize: 1024 },
  { atlas: 'res/atlas/hero.atlas', pictures: bustPictures, pageSize: 1024 },
];
