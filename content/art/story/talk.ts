/** The box in which heroes speak to the player, and the dice that finds a name. */
import { colours } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { blob, circle, edge, line, path, place, rect, roundRect } from '../../draw/shape';
import { type Entry, picturesAt } from '../picture';
import { cloud } from '../scene/nature';

/**
 * The green sleeve, 18 to 232, is shorter than the gold rod, whose ends therefore stand out above
 * and below.
 */
const roller = (x: number) =>
  blob([roundRect(x - 9, 2, 18, 246, 9)], colours.gold, { rim: 4, top: 0.5 }) +
  blob(roundRect(x - 14, 18, 28, 214, 7), '#1f7a5b', {
    rim: 4.5,
    lights: [`M${x - 9},18 h6 v214 h-6 Z`],
    inside: line(`M${x - 14},32 h28 M${x - 14},218 h28`, colours.gold, 5),
  });

/** An open scroll. */
const box = () =>
  rect(26, 30, 588, 210, { fill: '#140a08', alpha: 0.35 }) +
  blob('M22,14 H618 V234 H22 Z', '#a8322a', { rim: 5 }) +
  rect(30, 26, 580, 196, {
    fill: gradient([
      [0, '#fff8e2'],
      [1, '#f3dfb2'],
    ]),
  }) +
  cloud(60, 196, 0.9, 0.3, '#e2c08a') +
  cloud(450, 86, 0.7, 0.22, '#e2c08a') +
  edge('M30,26 H610 M30,222 H610', 3) +
  roller(20) +
  roller(620);

/**
 * Used for the body and again for the gilded edge, which must follow the same line.
 */
const PLATE = 'M5,32 L24,7 H206 L225,32 L206,57 H24 Z';
/**
 * The diamonds are centred on 24 and 206, where the slanting ends begin, at half height.
 */
const plate = () =>
  blob(PLATE, '#1f7a5b', { rim: 6, top: 0.35 }) +
  edge(PLATE, 3.5) +
  [24, 206].map((x) => blob(`M${x},25 l7,7 l-7,7 l-7,-7 Z`, colours.gold, { rim: 2.5 })).join('');

/**
 * The four dark pips of the corners; the red one in the middle is drawn apart from them.
 */
const PIPS = [
  [-13, -13],
  [13, -13],
  [-13, 13],
  [13, 13],
] as const;
/**
 * Drawn around 0,0 so that it turns about its own middle, then moved to the middle of the 76 x 76
 * picture. Turned by 14 degrees, the square reaches at most about 33 from there, which leaves room
 * for the rim within 38.
 */
const dice = () =>
  place(
    38,
    38,
    blob(roundRect(-27, -27, 54, 54, 12), '#fff6e0', { rim: 5, rimColour: '#5a2a10', bottom: 0.25 }) +
      PIPS.map(([x, y]) => circle(x, y, 5, { fill: '#3a2a4a' })).join('') +
      circle(0, 0, 6.5, { fill: '#d8402e' }),
    1,
    14,
  );

const picture = picturesAt('guide_talk/');

/**
 * `stretched` is set after the spread, so that it holds whatever `picture` returns. The shade
 * paints 2 past its 8 x 8 to keep the borders full.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/guide_talk.atlas',
    pictures: [
      { ...picture('shade', 8, 8, () => path('M-2,-2 H10 V10 H-2 Z', { fill: '#0c0610' })), stretched: true },
      picture('box', 640, 250, box),
      picture('plate', 230, 64, plate),
      picture('next', 28, 24, () => blob('M4,4 H24 L14,20 Z', '#e0a030', { rim: 3 })),
      picture('dice', 76, 76, dice),
    ],
  },
];
