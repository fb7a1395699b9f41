/** The land that the city stands on, one picture for each layer, from its top down to the lower edge. */
import { CITY_HEIGHT, CityLayers } from '../../../client/ui/tables/CityScape';
import type { Values } from '../../../protocol/enums/values';
import { glow, rays } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { blob, circle, disc, ellipse, line, path, place } from '../../draw/shape';
import type { Entry, Picture } from '../picture';
import { balustrade, crate, lantern } from '../scene/building';
import { cloud, haze, lotus, meadow, mountains, pine, sky, stone, tree } from '../scene/nature';

/**
 * Used for the sky, the mountains, the haze and the size of the picture itself, so the four stay
 * equally wide. The land layers take their widths from CityLayers instead.
 */
const SKY_WIDTH = 900;

/** Morning: the sun has just come over the mountains. */
const heaven = () =>
  sky(SKY_WIDTH, CITY_HEIGHT, [
    [0, '#2f6cc8'],
    [0.2, '#5aa6e6'],
    [0.34, '#a8dcf0'],
    [0.44, '#ffeec4'],
    [0.56, '#ffd49a'],
  ]) +
  rays(560, 420, 900, 18, '#fff3c8', 0.09, 0.1) +
  glow(560, 420, 260, '#ffdc8a', 0.95) +
  circle(560, 420, 44, { fill: '#fffbe6' }) +
  cloud(60, 190, 1.5, 0.85, '#fff7ea') +
  cloud(620, 150, 1.2, 0.8, '#fff2e0') +
  cloud(330, 270, 0.9, 0.7) +
  cloud(-50, 360, 1.7, 0.75, '#fff2e0') +
  cloud(690, 330, 1.4, 0.75, '#fff2e0') +
  mountains('heaven', SKY_WIDTH, 640, 230, '#8fb0e0', '#f0e4ec', 0.6) +
  mountains('heaven2', SKY_WIDTH, 690, 170, '#7ea8cc', '#e0ecdc', 0.8) +
  haze(SKY_WIDTH, 560, 220, '#fff3d8', 0.8);

/**
 * The three land functions draw in the coordinates of the whole city, with y counted from the top
 * of the sky; land later moves each drawing up into its own picture.
 */
const { far, mid, near } = CityLayers;

/** Blue hills; the strange places of the game stand there. */
function farLand(): string {
  const { width: w, top } = far;
  // The heights are offsets from top, so the whole horizon moves with the layer. The curve runs
  // from 0 to w and is then closed along the lower edge of the city.
  const ground =
    `M0,${top + 118} Q90,${top + 96} 190,${top + 124} Q280,${top + 168} 400,${top + 160} Q520,${top + 150} 610,${top + 178} ` +
    `Q700,${top + 164} 780,${top + 156} Q880,${top + 134} ${w},${top + 168} V${CITY_HEIGHT} H0 Z`;
  // The light line should follow the horizon but not the sides and the bottom, so the outline is
  // cut at the first space followed by V. Without that space indexOf gives -1, and slice would
  // drop just the last letter and stroke the closed shape. The haze comes last so that it also
  // pales the trees and pines.
  return (
    path(ground, {
      fill: gradient([
        [0, '#8fc09a'],
        [0.22, '#cfe4c0'],
        [0.4, '#eef0d8'],
      ]),
    }) +
    line(ground.slice(0, ground.indexOf(' V')), '#e8f4c8', 5, 0.75) +
    [36, 190, 300, 520, 720, 960].map((x, i) => pine(x, top + 136 + (i % 3) * 22, 0.42, i % 2 === 1)).join('') +
    [250, 350, 560, 690]
      .map((x, i) => tree(x, top + 180 + (i % 2) * 16, 0.36, i % 2 ? '#8cc67a' : '#f5b0c4', `far${i}`))
      .join('') +
    haze(w, top + 190, 240, '#fff6dc', 0.85)
  );
}

/** Garden terraces with a brook between them. */
function midLand(): string {
  const w = mid.width;
  // The trees need room above the ground.
  const top = mid.top + 44;
  // Left open on purpose: the fill below adds the sides and the bottom to it, while the light line
  // strokes this part alone. One string keeps the two on the same curve.
  const edge =
    `M0,${top + 96} Q140,${top + 60} 330,${top + 84} Q480,${top + 104} 620,${top + 74} Q760,${top + 48} 900,${top + 88} ` +
    `Q1060,${top + 118} 1180,${top + 84} Q1250,${top + 66} ${w},${top + 80}`;
  // Later shapes lie over earlier ones, so the brook and the path come after the lawn, and trees,
  // stones and lanterns after those. The mouth of the brook, at top + 96 to top + 98, was fitted
  // to the edge, which passes near top + 100 there; a change to that stretch of the edge needs the
  // same change in the brook. The two lanterns stand on either side of the path's upper end, at
  // 268 and 376 around 292 to 352.
  return (
    path(`${edge} V${CITY_HEIGHT} H0 Z`, {
      fill: gradient([
        [0, '#bcd672'],
        [0.18, '#94c25a'],
        [0.42, '#6aa84c'],
      ]),
    }) +
    line(edge, '#ecf4a8', 5, 0.8) +
    // The brook
    path(
      `M984,${top + 96} Q960,${top + 140} 990,${top + 176} Q1020,${top + 230} 960,${top + 330} H1010 Q1070,${top + 230} 1030,${top + 170} Q1000,${top + 132} 1010,${top + 98} Z`,
      {
        fill: '#7ed0e8',
        stroke: '#eee0b0',
        width: 6,
      },
    ) +
    line(`M990,${top + 130} q10,-4 18,0 M1000,${top + 190} q14,-5 26,0 M990,${top + 250} q14,-5 28,0`, '#fff', 3, 0.8) +
    // A path from the great hall to the near street
    path(`M292,${top + 132} Q280,${top + 180} 250,${top + 330} H420 Q380,${top + 180} 352,${top + 132} Z`, {
      fill: '#f4e2b8',
      stroke: '#b8965c',
      width: 5,
    }) +
    meadow('mid', 90, 0, top + 104, w, 150, '#94c25a') +
    [60, 478, 724, 944, 1340]
      .map((x, i) => tree(x, top + 126 + (i % 2) * 14, 0.66, ['#f59ab8', '#8cc65a', '#f9b0c4'][i % 3]!, `mid${i}`))
      .join('') +
    [110, 530, 918].map((x, i) => pine(x, top + 112, 0.58, i % 2 === 0)).join('') +
    [
      [150, 150],
      [456, 160],
      [700, 168],
      [1250, 150],
    ]
      .map(([x, y]) => stone(x!, top + y!, 30))
      .join('') +
    lantern(268, top + 150, 0.4) +
    lantern(376, top + 150, 0.4)
  );
}

/**
 * The scatter comes from plain arithmetic on the index and not from chance, so the same stones
 * appear each time the picture is drawn.
 */
const flagstones = (y: number) =>
  Array.from({ length: 42 }, (_, i) => {
    // Steps of 40 with a shift of 0, 7 or 14 break the even row: stone 4 lands at 20 + 160 + 7 =
    // 187.
    const x = 20 + i * 40 + (i % 3) * 7;
    // 37 and 62 share no factor, so the 42 stones get 42 different heights between 0 and 61: the
    // first four are 0, 37, 12 and 49. The half width goes through 13, 16, 19 and 22.
    return ellipse(x, y + ((i * 37) % 62), 13 + (i % 4) * 3, 4.6, { fill: '#c8a878', alpha: 0.55 });
  }).join('');

/** A wooden landing place over the water. */
function pier(x: number, y: number, w: number): string {
  // The fractions place the middles of the piles, and the 6 taken off is half of their width of
  // 12. For x = 1408 and w = 116 the middle one is centred on 1466.
  const piles = [0.12, 0.5, 0.88].map((t) => blob(`M${x + w * t - 6},${y + 12} h12 v34 h-12 z`, '#6b4128', { rim: 4 }));
  // One gap line for each 16 of length: w = 116 gives round(7.25) = 7 lines, the last starting at
  // x + 110, still inside the deck. They lean 6 to the left, a little less than the deck's own
  // slanted ends.
  const planks = Array.from({ length: Math.round(w / 16) }, (_, i) => `M${x + 14 + i * 16},${y - 8} l-6,24`);
  // The piles go first so that the deck, which reaches down to y + 18, hides their tops at y + 12.
  // The goods are measured from the right end and their left side lies at x + w - 88, so a pier
  // much shorter than 100 would leave them hanging over its left end.
  return (
    piles.join('') +
    blob(`M${x + 8},${y - 10} H${x + w} L${x + w - 8},${y + 18} H${x} Z`, '#c8925a', { rim: 4.5, bottom: 0.36 }) +
    line(planks.join(' '), '#7a4a28', 2.4) +
    crate(x + w - 50, y, 30, 22) +
    blob([disc(x + w - 76, y - 8, 12, 14)], '#a8703c', { rim: 4 })
  );
}

/** The street of the city, a lawn before it, and the harbour at its end. */
function nearLand(): string {
  const w = near.width;
  const top = near.top + 74;
  // Ends at 1450, top + 92, exactly where shore begins, so that the two strings can be joined into
  // one outline. Move one of these points and the other must follow.
  const edge =
    `M0,${top + 62} Q120,${top + 34} 260,${top + 44} Q420,${top + 60} 560,${top + 46} Q760,${top + 26} 900,${top + 42} ` +
    `Q1080,${top + 60} 1240,${top + 44} Q1360,${top + 36} 1420,${top + 58} Q1440,${top + 74} 1450,${top + 92}`;
  // Runs down to CITY_HEIGHT, so the filled land needs just H0 and Z after it to close. It starts
  // with L because it continues edge and is no path by itself.
  const shore = `L1450,${top + 92} Q1424,${top + 150} 1436,${top + 200} Q1450,${top + 260} 1400,${top + 330} Q1370,${top + 410} 1390,${CITY_HEIGHT}`;
  // The base height of the street; its stones, the ways, the railing and the pier are measured
  // from it and move along with it.
  const road = top + 134;
  // The water starts at 1400 at its top and at 1300 at the bottom, well under the shore at 1450
  // and 1390, so no gap shows between them. The lotuses are drawn before the land too, and a leaf
  // too near the shore would be covered. After the street and the way down comes a small patch
  // without a stroke, from road + 74 to road + 88: it hides the border lines where the two meet,
  // so they read as one surface. Trees in front, railing, pier and posts follow, since they stand
  // on all this.
  return (
    // Water first: the land lies over it.
    path(`M1400,${top + 74} Q1560,${top + 54} ${w},${top + 70} V${CITY_HEIGHT} H1300 Z`, {
      fill: gradient([
        [0, '#a8eef0'],
        [0.3, '#4fb4d4'],
        [1, '#2a7cac'],
      ]),
    }) +
    line(`M1400,${top + 76} Q1560,${top + 56} ${w},${top + 72}`, '#f4fffa', 4, 0.8) +
    line(
      `M1500,${top + 210} q22,-8 44,0 t44,0 M1600,${top + 270} q20,-7 40,0 M1480,${top + 330} q22,-8 44,0 t44,0 M1590,${top + 400} q22,-8 44,0`,
      '#e8faff',
      4,
      0.65,
    ) +
    [
      [1480, 262],
      [1524, 284],
      [1640, 320],
      [1466, 380],
      [1570, 430],
    ]
      .map(([x, y], i) => lotus(x!, top + y!, 0.9 + (i % 2) * 0.3, i % 2 === 0))
      .join('') +
    path(`${edge} ${shore} H0 Z`, {
      fill: gradient([
        [0, '#c4dc70'],
        [0.2, '#8fc054'],
        [1, '#4c8a3e'],
      ]),
    }) +
    line(`${edge} ${shore}`, '#f3e2b0', 8) +
    line(edge, '#f0f6ac', 5, 0.85) +
    // The street
    path(
      `M0,${road} Q240,${road - 18} 470,${road + 4} T940,${road} T1434,${road - 6} Q1436,${road + 40} 1440,${road + 78} Q1200,${road + 96} 940,${road + 82} T470,${road + 88} T0,${road + 80} Z`,
      {
        fill: gradient([
          [0, '#fff0cc'],
          [1, '#dcba86'],
        ]),
        stroke: '#b08a54',
        width: 6,
      },
    ) +
    flagstones(road + 8) +
    // Ways to the doors and down to the player
    path(`M226,${road + 80} Q206,${road + 200} 120,${CITY_HEIGHT} H392 Q372,${road + 200} 366,${road + 80} Z`, {
      fill: '#ecd2a0',
      stroke: '#b08a54',
      width: 6,
    }) +
    path(`M222,${road + 74} H370 V${road + 88} H222 Z`, { fill: '#e2c28e' }) +
    meadow('near', 110, 0, top + 60, 1400, 60, '#8fc054') +
    meadow('near2', 150, 0, road + 96, 1380, 250, '#6da84a') +
    [
      [30, 106, 0.8],
      [486, 92, 0.72],
      [858, 96, 0.7],
      [1172, 90, 0.66],
    ]
      .map(([x, y, s], i) => tree(x!, top + y!, s!, i % 2 ? '#8cc65a' : '#f59ab8', `near${i}`))
      .join('') +
    [
      [20, 330, 1.1],
      [470, 360, 1],
      [800, 330, 1.15],
      [1130, 370, 1.05],
      [1330, 320, 0.9],
    ]
      .map(([x, y, s], i) => tree(x!, top + y!, s!, i % 2 ? '#7cb84a' : '#f9a8c0', `front${i}`))
      .join('') +
    pine(620, top + 330, 1, true) +
    [
      [90, 250],
      [560, 262],
      [700, 380],
      [1010, 270],
      [1250, 300],
      [1396, 250],
    ]
      .map(([x, y], i) => stone(x!, top + y!, 34 + (i % 3) * 10))
      .join('') +
    balustrade(1150, 1396, road + 92, 18) +
    pier(1408, road + 66, 116) +
    [
      [150, 110],
      [468, 118],
      [846, 112],
      [1184, 116],
    ]
      .map(([x, y]) => post(x!, top + y!))
      .join('')
  );
}

/**
 * The same bent line is drawn twice, 9 wide in dark and 5 wide in brown, which leaves a rim of 2
 * on both sides. The lantern hangs under the end of the arm, at x + 24. nearLand may use this
 * constant above its definition because it runs later, when the picture is drawn.
 */
const post = (x: number, y: number) =>
  ellipse(x, y + 2, 12, 4, { fill: '#3a4a1c', alpha: 0.35 }) +
  line(`M${x},${y} v-84 h24`, '#3a1a0c', 9) +
  line(`M${x},${y} v-84 h24`, '#8a4a28', 5) +
  lantern(x + 24, y - 50, 0.56);

/**
 * The picture holds just the part of the city from top down to the lower edge, so its height is
 * the rest of CITY_HEIGHT.
 */
const land = ({ skin, width, top }: Values<typeof CityLayers>, draw: () => string): Picture => ({
  address: skin,
  width,
  height: CITY_HEIGHT - top,
  scale: 1.5,
  // Undoes the offset that the land functions add: a point at top + 118 ends up at 118 in the
  // picture. Without the shift the drawing would sit too low by top and lose its lower part.
  draw: () => place(0, -top, draw()),
});

/**
 * The sky begins at 0 and needs no shift, so it is listed by hand and not through land.
 */
const groundPictures: readonly Picture[] = [
  { address: 'view_assets/maincity/img_bg.jpg', width: SKY_WIDTH, height: CITY_HEIGHT, scale: 1, draw: heaven },
  land(far, farLand),
  land(mid, midLand),
  land(near, nearLand),
];

export const entries: Entry[] = [{ pictures: groundPictures }];
