/** The guild's hall: its mountain, its buildings and its banner. */
import { colours, dark } from '../../../draw/colour';
import { blob, circle, disc, edge, line, path, place } from '../../../draw/shape';
import { type Entry, picturesAt } from '../../picture';
import { backdropAt } from '../../scene/backdropAt';
import { BELOW, BUILDINGS } from './buildings';
import { floatingRock, mist, mountain } from './mountain';

/** The page writes the guild's mark into its ring. */
const banner = (colour: string) =>
  [14, 106]
    .map((x) => line(`M${x},30 V150`, '#f0c04a', 3) + blob(`M${x},146 l6,30 h-12 z`, colour, { rim: 2.4 }))
    .join('') +
  blob('M20,26 H100 V170 L60,204 L20,170 Z', colour, { rim: 4, shades: ['M82,26 h20 v180 h-26 z'] }) +
  path('M27,36 H93 V167 L60,195 L27,167 Z', { stroke: colours.gold, width: 2.5 }) +
  circle(60, 96, 35, { fill: dark(colour, 0.45) }) +
  edge(disc(60, 96, 35), 4) +
  line('M60,142 l14,18 l-14,18 l-14,-18 z M60,153 l5,7 l-5,7 l-5,-7 z', colours.gold, 3) +
  edge('M60,0 L14,24 M60,0 L106,24', 2.5) +
  edge('M8,26 H112', 8, '#8a5428') +
  blob([disc(8, 26, 6), disc(112, 26, 6)], colours.gold, { rim: 2.6 });

/**
 * Joins this folder to the names below, so an entry gives just the last part of its address, such
 * as banner2 or rock, with its size and its drawing.
 */
const own = picturesAt('lianmeng/');

/**
 * A building is drawn round its own foot, so it is moved to half its width and to BELOW above the
 * lower edge. Banner numbers are the place in the colour list plus one: '#d89a1c' is banner2, and
 * a colour put in front would renumber those after it. The scale of the mist stands after the
 * spread, so that it wins over a value from own.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/lianmeng.atlas',
    pictures: [
      ...Object.entries(BUILDINGS).map(([name, [width, height, draw]]) =>
        own(name, width, height, () => place(width / 2, height - BELOW, draw())),
      ),
      ...['#d23c2c', '#d89a1c', '#3a9a4a'].map((colour, index) =>
        own(`banner${index + 1}`, 120, 210, () => banner(colour)),
      ),
      own('arrow', 28, 22, () => blob('M14,3 L25,19 H3 Z', colours.gold, { rim: 3 })),
      own('rock', 170, 120, floatingRock),
    ],
  },
  {
    pictures: [{ ...own('mist', 740, 110, mist), scale: 1 }, backdropAt('res/ui/lianmeng_bg.jpg', mountain)],
  },
];
