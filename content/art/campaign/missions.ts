/** The missions: the inn at the pass where they are posted, and the road that leads from it. */
import { colours } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { clipped } from '../../draw/paint';
import { blob, circle, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { crown } from '../common/keepsakes';
import { roundButton } from '../kit/buttons';
import { stamp } from '../kit/marks';
import { type Entry, picturesAt } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { banner, crate, hall, lantern, roof } from '../scene/building';
import { cloud, crane, meadow, mountains, pine, sky, stone } from '../scene/nature';

/**
 * The line where sky and land meet in the inn's picture; whatever stands on the land is set some
 * 20 to 30 below it.
 */
const GROUND = 456;
const DUSK = [
  [0, '#3a3070'],
  [0.55, '#d8705a'],
  [1, '#ffd890'],
] as const;

/** A wanted man, with a seal. */
const notice = (x: number, y: number, turn: number, paper: string) =>
  place(
    x,
    y,
    blob('M-19,-26 H19 V26 H-19 Z', paper, { rim: 2.5 }) +
      circle(0, -10, 7, { fill: '#4a3020' }) +
      path('M-12,7 Q0,-10 12,7 Z', { fill: '#4a3020' }) +
      line('M-12,13 H12 M-12,19 H2', '#855332', 2) +
      rect(6, 16, 8, 7, { fill: '#c8322e' }),
    1,
    turn,
  );

/**
 * The point x,y is the middle of the board's foot. The posts run from x - 84 to x + 84 and are 110
 * high; the board hangs between y - 100 and y - 24, and the roof comes last to cover the tops of
 * the posts.
 */
const noticeBoard = (x: number, y: number) =>
  blob([`M${x - 84},${y} v-110 h11 v110 z`, `M${x + 73},${y} v-110 h11 v110 z`], '#8a2a1c', { rim: 3.5 }) +
  blob(`M${x - 78},${y - 100} h156 v76 h-156 z`, '#8a5a30', { rim: 3.5 }) +
  notice(x - 48, y - 61, -5, '#fff0c8') +
  notice(x, y - 63, 2, '#ffe08a') +
  notice(x + 48, y - 60, 6, '#fff0c8') +
  roof(x, y - 102, 160, 26, '#2f6f6c');

/**
 * Painted from back to front. The land starts 6 above GROUND and follows the mountains, so it
 * hides their feet and the lower edge of the sky. The path opens at x 430 to 470, right under the
 * sun at 450, and widens towards the viewer.
 */
const inn = () =>
  sky(640, GROUND, DUSK) +
  glow(450, 380, 170, '#fff0b8', 0.9) +
  circle(450, 380, 38, { fill: '#fff6dc' }) +
  cloud(20, 150, 1.1, 0.3) +
  cloud(440, 210, 1, 0.3) +
  crane(500, 336, 0.6) +
  mountains('pass', 640, GROUND, 190, '#6a4a80', '#f0a878') +
  mountains('lair', 640, GROUND + 6, 90, '#44385c', '#b87860') +
  rect(0, GROUND - 6, 640, 1280, { fill: '#7a6a3a' }) +
  path(`M430,${GROUND - 6} h40 Q480,480 600,520 H250 Q440,480 430,${GROUND - 6} Z`, { fill: '#e0b878' }) +
  meadow('inn', 40, 0, GROUND, 640, 34, '#8a9a48') +
  pine(596, GROUND + 20, 1.05, true) +
  hall(92, GROUND + 24, 130, 2, { roof: '#2f6f6c' }).drawing +
  crate(186, GROUND + 28, 30, 26) +
  noticeBoard(320, GROUND + 30) +
  lantern(222, 392, 0.4) +
  lantern(418, 392, 0.4) +
  banner(500, GROUND + 24, 0.8, '#c8322e');

/**
 * The border of 4 is centred on this outline, so an inset of 2 keeps it whole inside 540 x 250. It
 * is stroked after the clipping, which would otherwise cut away its outer half.
 */
const FRAME = roundRect(2, 2, 536, 246, 14);
const road = () =>
  clipped(
    FRAME,
    sky(540, 160, DUSK) +
      mountains('road', 540, 156, 100, '#6a4a80', '#f0a878') +
      rect(0, 150, 540, 100, { fill: '#7a7a3a' }) +
      path('M0,166 Q270,146 540,166 V200 H0 Z', { fill: '#e0b878' }) +
      pine(34, 170, 0.6) +
      stone(470, 172, 40) +
      banner(506, 170, 0.7, '#c8322e', true),
  ) + path(FRAME, { stroke: colours.rim, width: 4 });

const own = picturesAt('jiaofei/');

/**
 * The label comes last so that the crown cannot cover it; its x of 42 is half the width of 84.
 */
const privilege = () =>
  place(6, 3, roundButton(72, '#a83a2e')) + place(12, 8, crown(), 0.6) + label('特权', 42, 86, 'art', { size: 20 });

/**
 * The catalogue gathers this export by its name, and takes an entry without an atlas as single
 * pictures.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/jiaofei.atlas',
    pictures: [
      own('img_road', 540, 250, road),
      own('img_stamp', 140, 110, () => glow(70, 55, 70, '#ffe27a', 0.9, 55) + place(5, 17, stamp('出发'), 1.2)),
      own('btn_privilege', 84, 92, privilege),
    ],
  },
  { pictures: [backdropAt('res/ui/jiaofei_bg.jpg', inn)] },
];
