/** The evening on which wishes are hung up as lanterns. */
import { dark } from '../../../draw/colour';
import { glow } from '../../../draw/glow';
import { gradient } from '../../../draw/paint';
import { blob, line, path, place, rect, roundRect } from '../../../draw/shape';
import type { Entry } from '../../picture';
import { stand } from '../../scene/summit';
import { eventScene, FAIR, GARDEN } from './places';

/** The page hangs four lanterns on each, the outer ones at this height. */
const ROPES = [262, 478];

/**
 * The curve starts and ends at y - 25 and is pulled towards y + 75, which brings its middle to y +
 * 25. It passes y itself at about x = 87 and x = 553. For the rope at 262 that means 237 at the
 * ends and 287 in the middle.
 */
const rope = (y: number) => {
  // The same path is stroked twice, a wide dark line under a narrow bright one, which leaves an
  // outline on both sides.
  const sag = `M-10,${y - 25} Q320,${y + 75} 650,${y - 25}`;
  return line(sag, '#3a1408', 7) + line(sag, '#e9b64a', 3.5);
};

/** The wishes of others, on their way up. */
const RISING = [
  [430, 150, 0.9],
  [380, 226, 0.6],
  [520, 214, 1.1],
  [600, 206, 0.6],
  [168, 440, 0.7],
  [322, 470, 0.9],
  [472, 452, 0.6],
  [210, 706, 0.8],
  [440, 712, 0.7],
] as const;
/**
 * Drawn about its own origin, so that the third number of a RISING entry scales glow and paper
 * together without moving the lantern.
 */
const skyLantern = () =>
  glow(0, 0, 34, '#ffb23a', 0.8) + path('M-8,13 L-12,-8 Q0,-22 12,-8 L8,13 Z', { fill: '#ffe6a0' });

/**
 * Returns the drawing function that eventScene() takes, with the two figures already filled in.
 * The night goes first so that lanterns, ropes and figures stay bright, and the ropes pass in
 * front of the rising lanterns.
 */
const evening = (left: string, right: string) => () =>
  rect(0, -72, 640, 1000, {
    fill: gradient([
      [0, '#0a0c30', 0.7],
      [0.6, '#0a0c30', 0.45],
      [1, '#0a0c30', 0.6],
    ]),
  }) +
  RISING.map(([x, y, size]) => place(x, y, skyLantern(), size)).join('') +
  ROPES.map(rope).join('') +
  stand({ hero: left, x: 70, y: 900, height: 200, right: true }) +
  stand({ hero: right, x: 570, y: 900, height: 200 });

const BODY = 'M44,28 H96 C150,40 150,128 96,140 H44 C-10,128 -10,40 44,28 Z';

/**
 * The cord begins at y = 0 in the middle of the width, so the picture hangs by its top centre. The
 * brass caps come last: at 19 to 32 and 136 to 149 they cover the ends of the body at 28 and 140
 * and the ends of the ribs.
 */
const lantern = (paper: string, brass: string) =>
  line('M70,0 V22', '#3a1408', 5) +
  line('M70,0 V22', brass, 2.5) +
  line('M62,166 v22 M66,166 v26 M70,148 v46 M74,166 v26 M78,166 v22', paper, 3) +
  blob(roundRect(60, 158, 20, 9, 3), brass, { rim: 2 }) +
  blob(BODY, paper, { rim: 3.5, top: 0.35 }) +
  line(
    'M46,30 C6,50 6,118 46,138 M94,30 C134,50 134,118 94,138 M58,30 C40,60 40,108 58,138 M82,30 C100,60 100,108 82,138',
    dark(paper, 0.3),
    2,
  ) +
  blob([roundRect(42, 19, 56, 13, 4), roundRect(42, 136, 56, 13, 4)], brass, { rim: 2.5 });

/**
 * The shift of (40, 26) brings the middle of the paper body, (70, 84) in the lantern, to (110,
 * 110), where both glows are centred. The second glow lies over the lantern and makes it shine
 * from within. To cover the unlit picture exactly, this one has to sit 40 further left and 26
 * higher.
 */
const lit = () =>
  glow(110, 110, 110, '#ffc040', 1) + place(40, 26, lantern('#ffb02a', '#fff0a0')) + glow(110, 110, 72, '#fffbd0', 1);

export const entries: Entry[] = [
  {
    pictures: [
      eventScene('fanpai_wish', FAIR, '花灯许愿', evening('六耳猕猴', '虞姬')),
      eventScene('zhouka_wish', GARDEN, '灵湖祈愿', evening('白泽', '鲛人')),
    ],
  },
  {
    atlas: 'res/atlas/xuyuan.atlas',
    pictures: [
      { address: 'xuyuan/lantern.png', width: 140, height: 196, draw: () => lantern('#b8302c', '#c8963a') },
      { address: 'xuyuan/lit.png', width: 220, height: 222, draw: lit },
    ],
  },
];
