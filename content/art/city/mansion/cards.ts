/** The cards of the camps, 120 x 340: a hero of each under an arch, before the land of that camp. */

import { silhouette, whole } from '../../../cast/whole';
import { camps, colours, dark, light } from '../../../draw/colour';
import { lookNamed } from '../../../draw/figure/looks';
import { glow, rays } from '../../../draw/glow';
import { clipped, gradient } from '../../../draw/paint';
import { blob, circle, disc, edge, ellipse, faded, line, path, place, rect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { campEmblem, medallion } from '../../kit/emblem';
import { goldStops } from '../../kit/frames';
import { padlock } from '../../kit/marks';
import { hall } from '../../scene/building';
import { cloud, crane, mountains, sparks, tree } from '../../scene/nature';

/**
 * Symmetrical about x = 60, with its peak at y 14 and its lower point at y 336. The sides stand at
 * 5 and 115 because the widest stroke of a card is 9: it reaches 4.5 outwards, to 0.5 and 119.5,
 * and so stays within the 120 width. The card, its shade and its light all draw this one path,
 * which is what keeps them in register.
 */
const OUTLINE = 'M5,52 Q5,34 26,30 Q40,28 60,14 Q80,28 94,30 Q115,34 115,52 V316 L60,336 L5,316 Z';

const figure = (name: string, x: number, y: number, scale: number) => place(x, y, whole(lookNamed(name)), scale);

/**
 * Paints from back to front. The emblem comes last and outside the clip, so it may stand across
 * the edge of the arch; the scene may not.
 */
function card(name: string, colour: string, emblem: string, scene: string): string {
  const sky = gradient([
    [0, dark(colour, 0.45)],
    [0.4, colour],
    [0.72, light(colour, 0.6)],
  ]);
  // Clear at its start and solid a quarter of the way on, so the scene sinks into the dark band
  // behind the name without a hard edge.
  const foot = gradient([
    [0, dark(colour, 0.7), 0],
    [0.25, dark(colour, 0.7)],
  ]);
  // Rays, scene and foot share one clip, and the two strokes follow it to cover the cut edge. Gold
  // of width 5 on a rim of 9 leaves 2 of dark on either side.
  return (
    path(OUTLINE, { fill: sky }) +
    clipped(OUTLINE, rays(60, 140, 170, 14, '#fff6dc', 0.2) + scene + rect(0, 250, 120, 90, { fill: foot })) +
    path(OUTLINE, { stroke: colours.rim, width: 9 }) +
    path(OUTLINE, { stroke: gradient(goldStops), width: 5 }) +
    line('M14,270 H106', colours.gold, 1.5, 0.7) +
    label(name, 60, 301, 'title', { size: 32, stroke: dark(colour, 0.8), width: 5 }) +
    emblem
  );
}

/**
 * Returns a function, so the camp is looked up and drawn when the card is asked for, not on
 * import. The number is an index into camps, and one without an entry throws at the destructuring
 * below.
 */
const campCard = (camp: number, scene: (colour: string) => string) => () => {
  const [sign, colour] = camps[camp]!;
  return card(`${sign}族`, colour, campEmblem(camp, 35, 0, 50), scene(colour));
};

const humans = campCard(
  1,
  (colour) =>
    circle(60, 112, 46, { fill: '#ffe2a0', alpha: 0.8 }) +
    mountains('humans', 120, 220, 50, dark(colour, 0.2), colour) +
    faded(0.6, hall(16, 232, 50, 3, { floor: 30 }).drawing) +
    figure('关羽', 58, 268, 0.39),
);

/**
 * Takes no colour from the camp: a new camp colour changes the sky and the foot of this card, but
 * the trees keep their fixed green. The sparks follow the hero and so pass in front of him.
 */
const spirits = campCard(
  2,
  () =>
    circle(70, 100, 40, { fill: '#eaffd0', alpha: 0.8 }) +
    faded(0.7, tree(4, 230, 0.8, '#2a7a48', 'spirits') + tree(120, 240, 0.7, '#2a7a48', 'foxes')) +
    figure('九尾狐', 62, 268, 0.39) +
    sparks('fireflies', 10, 8, 50, 104, 190, '#f0ffa0'),
);

const immortals = campCard(
  3,
  (colour) =>
    mountains('immortals', 120, 200, 90, light(colour, 0.2), '#e8f6ff') +
    crane(88, 66, 0.5) +
    cloud(-40, 236, 0.8) +
    figure('吕洞宾', 60, 268, 0.39),
);

/**
 * Both dashed strokes need the same pattern, or the dark rims would slip away from their links.
 * The thin solid line comes last and bridges the gaps of 11 between links of 9.
 */
const chain = (d: string) =>
  path(d, { stroke: colours.rim, width: 11, dash: '9 11' }) +
  path(d, { stroke: '#b8b0c0', width: 6, dash: '9 11' }) +
  line(d, '#5a5264', 2.5);

/** About its middle. */
const talisman = () =>
  blob('M-18,-70 H18 V70 L0,60 L-18,70 Z', '#f4d870', { rim: 3 }) +
  label('封', 0, -32, 'title', { size: 30, fill: '#b02a1c', width: 0 }) +
  label('印', 0, 2, 'title', { size: 30, fill: '#b02a1c', width: 0 }) +
  place(-20, 14, padlock(), 0.4);

/** Over a pool of the sealed camp, 480 x 220. */
export const seal = () =>
  chain('M16,24 Q120,96 240,110 Q360,96 464,24 M16,196 Q120,140 240,110 Q360,140 464,196') +
  [16, 464].flatMap((x) => [24, 196].map((y) => blob(disc(x, y, 10), colours.gold, { rim: 3 }))).join('') +
  place(240, 110, talisman(), 1.45);

/**
 * Calls card directly because it takes only the sign from its camp and brings its own greys. The
 * chains cross at 60,161, and the talisman at 60,162 hides the crossing.
 */
const sealed = () =>
  card(
    `${camps[4]![0]}族`,
    '#6a6070',
    medallion(camps[4]![0], '#7a7480', 35, 0, 50),
    silhouette(figure('应龙', 60, 268, 0.39), '#2c2434') +
      chain('M0,96 L120,226 M120,96 L0,226') +
      place(60, 162, talisman()),
  );

const godsAndDevils = () =>
  card(
    '神魔',
    camps[6]![1],
    campEmblem(5, 17, 4, 46) + campEmblem(6, 57, 4, 46),
    path('M0,0 H120 V110 L0,220 Z', { fill: camps[5]![1] }) +
      glow(40, 100, 70, '#fff6c0', 0.9) +
      figure('杨戬', 50, 212, 0.3) +
      glow(84, 214, 74, '#3a0a58', 0.95) +
      clipped('M0,214 L120,104 V340 H0 Z', figure('蚩尤', 76, 312, 0.3)),
  );

/** By position. */
export const cards = [humans, spirits, immortals, sealed, godsAndDevils];

/**
 * A fill ends at the outline itself, so the outer half of the card's rim stays unshaded.
 */
export const shade = () => path(OUTLINE, { fill: '#120c30', alpha: 0.42 });

/**
 * Stacked strokes make a soft falloff: where all four overlap they cover about 0.76, at the outer
 * border only 0.3. The widest reaches 15 beyond the outline and the ellipse ends at y 358, 18
 * below the card, so the picture needs the glow of 20 given in its entry.
 */
export const chosenLight = () =>
  [30, 24, 19, 15].map((width) => path(OUTLINE, { stroke: '#ffd45a', width, alpha: 0.3 })).join('') +
  path(OUTLINE, { stroke: '#fffbe0', width: 14 }) +
  ellipse(60, 352, 44, 6, { fill: '#ffe27a', alpha: 0.5 });

/** The shape of a hero who is not there yet, 130 x 210, with a sign on it. */
const ghost = (name: string, colour: string, facing: number, sign: string) =>
  faded(0.6, silhouette(place(65, 204, whole(lookNamed(name)), 0.37 * facing), colour)) + sign;

/**
 * The bars of the plus cross at 65,96, the centre of the glow. The sign is added after the fading,
 * so it keeps its full strength over the pale shape.
 */
export const vacant = () =>
  ghost('华佗', '#1c3a70', 1, glow(65, 96, 46, '#9feaff', 0.8) + edge('M65,72 V120 M41,96 H89', 11, '#fff6dc'));
/**
 * The -1 makes the scale negative, which turns this shape the other way from the vacant one.
 */
export const unknown = () =>
  ghost(
    '张良',
    '#3a1458',
    -1,
    glow(65, 92, 50, '#ffd45a', 0.8) + label('?', 65, 120, 'button', { size: 80, fill: '#ffe9a0', width: 9 }),
  );
