/** The earlier city: one green valley with two roads, and what stands about in it. Its houses are the main city's. */
import { colours } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { icon } from '../../draw/icon';
import { gradient } from '../../draw/paint';
import { blob, circle, disc, edge, ellipse, line, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { coins } from '../common/coins';
import type { Entry, Picture } from '../picture';
import { banner, lantern } from '../scene/building';
import { cloud, haze, lotus, meadow, mountains, pine, sky, stone, tree } from '../scene/nature';

/**
 * The valley is square, and the sky, the land and the picture take their size from here. The
 * roads, pond, yards and trees are fixed points laid out for 1280 and do not scale with it.
 */
const SIDE = 1280;
/**
 * All roads are one string on purpose. ground strokes it three times, from wide to narrow, and
 * since each pass covers all roads at once, no border line cuts across a crossing.
 */
const ROADS =
  'M250,1330 Q250,1060 326,1014 L1080,640 Q1180,590 1320,600 M760,436 L408,630 Q250,720 215,812 L298,870 L440,958 M560,548 Q640,700 660,848';
/**
 * Begins and closes at x = -30, so the straight left side and its bank, 13 to either side of the
 * line, stay outside the picture and the pond seems to run on.
 */
const POND = 'M-30,900 Q120,860 210,930 Q260,990 226,1060 Q300,1110 220,1170 Q100,1220 -30,1190 Z';
/** Where the houses stand, and how wide their yards are. */
const YARDS = [
  [84, 516, 90],
  [268, 526, 120],
  [488, 506, 125],
  [135, 730, 135],
  [440, 790, 140],
  [890, 476, 115],
  [1010, 606, 105],
  [775, 720, 145],
  [790, 948, 135],
  [1100, 862, 145],
  [600, 987, 62],
] as const;
/**
 * Trees are drawn in this order, so one that should stand in front belongs further down the list.
 * The last ones have their feet below the lower edge at 1280, and just their upper parts show.
 */
const GROVES = [
  [20, 400],
  [170, 384],
  [370, 392],
  [560, 372],
  [760, 380],
  [1010, 392],
  [1250, 420],
  [1260, 1010],
  [1120, 1090],
  [960, 1130],
  [760, 1150],
  [480, 1170],
  [1240, 1200],
  [600, 1270],
  [880, 1290],
  [1080, 1290],
  [60, 1310],
] as const;

/**
 * The sky reaches to 460 while the land begins at about 340 to 372, so the overlap leaves no gap
 * at the horizon. Yards come before the roads, which may then run into them, and the pond covers
 * both. The 30 pale stones follow the long straight road: 26 across and 12.9 up each time lead
 * from 326,1014 to 1080,640, with a shift of -12 to 12 to scatter them. Trees grow with y to
 * suggest depth: 0.3 + 400 / 1700 is about 0.54, and at 1310 it is about 1.07.
 */
const ground = () =>
  sky(SIDE, 460, [
    [0, '#4a8ad8'],
    [0.5, '#a8dcf0'],
    [0.8, '#ffeec4'],
  ]) +
  rays(700, 250, 700, 18, '#fff3c8', 0.08) +
  glow(700, 250, 220, '#ffe8a8', 0.9) +
  cloud(80, 150, 1.4, 0.85) +
  cloud(980, 170, 1.6, 0.8) +
  mountains('valley', SIDE, 370, 190, '#8fb0e0', '#f0e4ec', 0.7) +
  mountains('valley2', SIDE, 400, 110, '#6ea4a8', '#d8ecd0', 0.8) +
  haze(SIDE, 300, 100, '#fff3d8', 0.7) +
  path(`M0,372 Q200,340 420,366 T860,360 T${SIDE},368 V${SIDE} H0 Z`, {
    fill: gradient([
      [0, '#bcdc80'],
      [0.4, '#92c45c'],
      [1, '#5e9e48'],
    ]),
  }) +
  meadow('valley', 260, 10, 400, SIDE - 20, 860, '#4f8f3c') +
  YARDS.map(
    ([x, y, r]) =>
      ellipse(x, y, r + 8, r * 0.34 + 6, { fill: '#7aa84c', alpha: 0.6 }) +
      ellipse(x, y, r, r * 0.34, { fill: '#e2cc9c' }),
  ).join('') +
  line(ROADS, '#7a9a48', 66, 0.7) +
  line(ROADS, '#c8a870', 56) +
  line(ROADS, '#ecd8a8', 48) +
  Array.from({ length: 30 }, (_, i) =>
    ellipse(326 + i * 26, 1014 - i * 12.9 + ((i * 7) % 5) * 6 - 12, 9, 4, { fill: '#d4bc88' }),
  ).join('') +
  line(POND, '#d8c498', 26) +
  blob(POND, '#58b8e0', { rim: 4, top: 0.35 }) +
  line('M20,1040 q16,-8 32,0 t32,0 M110,1090 q16,-8 32,0 t32,0 M30,1140 q16,-8 32,0', '#e0f6ff', 3, 0.8) +
  lotus(70, 1100, 0.7, false) +
  [
    [250, 940, 40],
    [700, 560, 34],
    [980, 1010, 56],
    [420, 1090, 46],
    [1200, 540, 44],
  ]
    .map(([x, y, w]) => stone(x!, y!, w!))
    .join('') +
  GROVES.map(([x, y], i) =>
    tree(x, y, 0.3 + y / 1700, i % 4 === 1 ? '#f7a8c4' : i % 2 ? '#5aa84c' : '#76b850', `grove${i}`),
  ).join('');

/** The basin that gathers treasure. */
const basin = () =>
  glow(55, 50, 54, '#ffe08a', 0.7) +
  [
    [10, 22],
    [52, 22],
    [30, 6],
  ]
    .map(([x, y]) => place(x!, y!, coins.gold(), 0.5))
    .join('') +
  blob(['M28,90 l-6,16 h14 l6,-14 Z', 'M82,90 l6,16 h-14 l-6,-14 Z'], '#8a5a20', { rim: 4 }) +
  blob('M10,54 H100 Q98,98 55,98 Q12,98 10,54 Z', '#b8322a', { rim: 5 }) +
  edge('M8,55 H102', 7) +
  label('财', 55, 89, 'title', { size: 30, width: 4, fill: '#ffe9a0', stroke: '#6a1a0c' });

/**
 * An icon of 48 placed at 26,19 has its middle at 50,43, almost that of the disc. The disc is 33
 * in radius and the gold ring 30, so the ring stays just inside the rim.
 */
const fighting = () =>
  glow(50, 44, 48, '#ff7a3a', 0.9) +
  blob(disc(50, 44, 33), '#b02c24', { rim: 5 }) +
  circle(50, 44, 30, { stroke: colours.gold, width: 3 }) +
  icon('crossed-swords', 26, 19, 48, '#fff0c8') +
  label('战斗中', 50, 96, 'art', { fill: '#ffe08a' });

/**
 * The light is drawn before the lantern so that it shines from behind. Both share x = 46 with the
 * end of the arm; a longer arm needs all three changed.
 */
const lamp = () =>
  line('M20,126 V14 h26', '#3a1a0c', 9) +
  line('M20,126 V14 h26', '#8a4a28', 5) +
  glow(46, 46, 32, '#ffc060', 0.6) +
  lantern(46, 50, 0.6);

/**
 * The board starts at -30 and its corners are rounded by 22, so the left corners fall outside the
 * picture and the drawer looks joined to the edge it slides from. Its right side lies at 296,
 * inside the width of 300.
 */
const drawer = () =>
  blob(roundRect(-30, 4, 326, 512, 22), '#6a3c20', { rim: 6 }) +
  edge(roundRect(-30, 10, 320, 500, 18), 3) +
  blob(roundRect(14, 72, 270, 430, 12), '#e8d0a0', { rim: 3 }) +
  blob(roundRect(60, 16, 180, 42, 20), '#1f7a5b', { rim: 4, top: 0.35 });

const picture = (address: string, width: number, height: number, draw: () => string): Picture => ({
  address,
  width,
  height,
  draw,
});
/**
 * For pictures in the zhucheng folder; the clouds below live in another folder and so use picture
 * with a full address.
 */
const own = (name: string, width: number, height: number, draw: () => string) =>
  picture(`zhucheng/${name}.png`, width, height, draw);

/**
 * The ground stands in an entry without an atlas and adds its own scale and room to what picture
 * returns; the small pieces are gathered in one atlas.
 */
export const entries: Entry[] = [
  { pictures: [{ ...picture('zhucheng/ground.jpg', SIDE, SIDE, ground), scale: 1.5, room: 200 }] },
  {
    atlas: 'res/atlas/zhucheng.atlas',
    pictures: [
      own('blossom', 170, 170, () => tree(85, 164, 0.8, '#f7a8c4', 'blossom')),
      own('banner', 130, 160, () => banner(65, 154, 0.8, '#c8322e')),
      own('pine', 220, 200, () => pine(100, 194, 0.8)),
      own('lotus', 110, 80, () => lotus(50, 56, 0.9)),
      own('lantern', 84, 132, lamp),
      own('basin', 110, 110, basin),
      own('fighting', 100, 104, fighting),
      own('drawer', 300, 520, drawer),
      picture('eft_ui/cloud.png', 300, 120, () => cloud(30, 96, 1.3, 0.8)),
      picture('eft_ui/cloud_2.png', 300, 120, () => cloud(20, 76, 0.9, 0.7) + cloud(110, 104, 1, 0.8, '#fff7ea')),
    ],
  },
];
