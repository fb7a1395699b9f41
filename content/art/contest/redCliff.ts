/** The red cliff: a river at night between burning walls of rock, and the five camps on its islets. */
import { camps, dark, light, mix } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { blob, circle, disc, edge, ellipse, faded, line, path, place, roundRect } from '../../draw/shape';
import { cliffCamps } from '../../tables/contest/redCliff';
import { flame, gilt, solid } from '../artifacts/parts';
import { cup } from '../common/keepsakes';
import { campEmblem } from '../kit/emblem';
import { type Entry, picturesAt } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { banner, hall } from '../scene/building';
import { cloud, mountains, pine, sky, sparks, tree } from '../scene/nature';
import { SCENE_HEIGHT, vignette } from '../scene/summit';
import { crystals, framed, ground } from '../trials/parts';
import { warJunk } from './honorHall';

const W = 640;
/**
 * The water begins here, and the ripples start 8 below. The mountains stand 4 lower than this line
 * so that the water, drawn later, covers their feet.
 */
const HORIZON = 380;
const ROCK = '#a8402c';

/** A wall of rock at the left edge, from its ledge at `y` down into the water. */
const cliff = (y: number, w: number, h: number, colour: string) =>
  ellipse(0, y + h, w * 1.25, 16, { fill: '#140a28', alpha: 0.5 }) +
  blob(
    `M-20,${y} L${w * 0.45},${y - 12} L${w * 0.7},${y + h * 0.08} l-6,${h * 0.22} l${w * 0.18},${h * 0.1} l-4,${h * 0.3} L${w},${y + h} H-20 Z`,
    colour,
    {
      rim: 4,
      inside: [0.16, 0.36, 0.56]
        .map((part) =>
          line(`M${w * part},${y + 20} l-8,${h * 0.3} l12,${h * 0.2} l-6,${h * 0.4}`, dark(colour, 0.35), 4),
        )
        .join(''),
    },
  ) +
  pine(w * 0.24, y, h / 480);

/**
 * Flips a drawing from the left edge to the right: x becomes 640 - x, so a cliff that ends at 130
 * on the left ends at 510 on the right.
 */
const mirrored = (drawing: string) => place(W, 0, drawing, -1);

/** Wider and farther apart towards the viewer. */
const ripples = () =>
  Array.from({ length: 110 }, (_, index) => {
    // Runs from 0 at the horizon to just under 1 in front. The power crowds the ripples at the
    // horizon: index 55 of 110 gives about 0.35 instead of 0.5.
    const near = (index / 110) ** 1.5;
    // The factor 397 shares no divisor with 640, so the 110 ripples get different x values that
    // look scattered yet stay the same on each run. The width grows from 10 to about 36.
    const [x, y, w] = [(index * 397) % W, HORIZON + 8 + near * 880, 10 + near * 26];
    // Ripples less than 150 from x 380 take the fire's colour, in line with the orange glow that
    // river lays on the water at the same x.
    const colour = Math.abs(x - 380) < 150 ? '#ffb45a' : '#8a6ac0';
    // Three arcs of width w, each `t` swinging the opposite way to the one before. The line starts
    // 2w to the left of x and ends w to the right.
    return line(`M${x - 2 * w},${y} q${w / 2},${-w / 4} ${w},0 t${w},0 t${w},0`, colour, 1.5 + 2 * near, 0.45);
  }).join('');

/**
 * Drawn from its own top edge; river moves it down to HORIZON, and the height here is what then
 * remains to the foot of the scene.
 */
const water = () =>
  sky(W, SCENE_HEIGHT - HORIZON, [
    [0, '#a8484c'],
    [0.2, '#542a68'],
    [1, '#181848'],
  ]);

/**
 * The order runs from far to near: sky, sun, clouds, mountains, water, ships, then the cliffs,
 * darker ones first. The x % 5 lifts the three ships out of one line: 350, 404 and 462 give y 400,
 * 404 and 402. The dotted route swings between the banks through five points, from 166,900 up to
 * 206,400, and lies over the rocks.
 */
const river = () =>
  sky(W, HORIZON, [
    [0, '#160c38'],
    [0.56, '#7a2850'],
    [1, '#ffa84a'],
  ]) +
  glow(430, 300, 190, '#ffd07a', 0.7) +
  circle(430, 290, 52, { fill: '#ffe6b0' }) +
  cloud(350, 300, 0.9, 0.6, '#a04058') +
  cloud(40, 190, 1.2, 0.5, '#4a1c48') +
  mountains('red cliff', W, HORIZON + 4, 90, '#6a2440', '#d0603c', 2) +
  place(0, HORIZON, water()) +
  glow(380, 640, 170, '#ff8a3a', 0.5, 330) +
  ripples() +
  [350, 404, 462].map((x) => glow(x, 388, 34, '#ffc04a', 0.9) + warJunk(x, 400 + (x % 5), 0.26)).join('') +
  cliff(210, 130, 240, dark(ROCK, 0.2)) +
  mirrored(cliff(270, 100, 190, dark(ROCK, 0.2))) +
  mirrored(cliff(560, 56, 170, ROCK)) +
  cliff(720, 60, 190, ROCK) +
  path('M166,900 Q330,900 478,790 Q330,720 152,660 Q330,640 486,520 Q380,450 206,400', {
    stroke: '#ffd98a',
    width: 5,
    dash: '3 14',
    alpha: 0.7,
  }) +
  glow(400, 980, 130, '#ff8a3a', 0.6, 60) +
  sparks('red cliff', 90, 0, 120, W, 1000, '#ffb45a') +
  vignette(0.45);

/**
 * The origin is the middle of the foot, so `y` is the ground the tent stands on. The roof comes
 * last and overlaps the walls by 2.
 */
const tent = (x: number, y: number, size: number, colour: string) =>
  place(
    x,
    y,
    solid('M-30,0 V-22 H30 V0 Z', '#f0e0c0', { rim: 3.5 }) +
      path('M-9,0 L0,-20 L9,0 Z', { fill: '#3a1a14' }) +
      solid('M-36,-20 Q-12,-30 0,-52 Q12,-30 36,-20 Z', colour, { rim: 3.5 }),
    size,
  );

/** Stakes along the islet's front, with a gap for the gate. */
const palisade = () =>
  [-7, -6, -5, -4, -3, 7, 6, 5, 4, 3]
    .map((step) =>
      solid(`M${134 + step * 14},${164 - step * step * 0.42} v-20 l6,-9 l6,9 v20 Z`, '#9a6434', { rim: 2.5 }),
    )
    .join('');

/**
 * The soil and wall colours and the storeys vary by camp; the roof, the banners and the tents take
 * their colour from `camps` instead.
 */
interface Look {
  soil: string;
  wall: string;
  storeys: number;
  /** What stands behind the seat. */
  behind(): string;
}

/**
 * Keyed by camp type, not by position, and there is no 4. Both camp and seat look a type up
 * without a check, so each type in cliffCamps.rows needs an entry here as well as in `camps`.
 */
const LOOKS: Readonly<Record<number, Look>> = {
  1: {
    soil: '#c8a060',
    wall: '#c8382c',
    storeys: 1,
    // These drawings use camp's own 280 x 220 space, where the hall stands at 140,136.
    behind: () => banner(186, 112, 0.7, '#e8b030') + pine(228, 124, 0.4),
  },
  2: {
    soil: '#6a9a48',
    wall: '#7a5030',
    storeys: 1,
    behind: () => tree(96, 116, 0.6, '#2c7a4a', 'den') + tree(196, 118, 0.56, '#58a040', 'lair'),
  },
  3: {
    soil: '#8fc8a8',
    wall: '#e8f0f0',
    storeys: 2,
    behind: () => cloud(60, 80, 0.5) + tree(206, 120, 0.5, '#ffb0cc', 'peach'),
  },
  5: {
    soil: '#f0e0b0',
    wall: '#c8382c',
    storeys: 2,
    // Rays and ring are centred on the hall's x, so they frame it like a halo.
    behind: () => rays(140, 80, 80, 16, '#fff0b0', 0.7) + edge(disc(140, 76, 62), 5) + cloud(190, 100, 0.44),
  },
  6: {
    soil: '#5a4468',
    wall: '#3a2438',
    storeys: 2,
    behind: () => crystals(84, 120, 0.8, '#c060ff') + crystals(204, 120, 0.9, '#e04a8a'),
  },
};

/**
 * Layers from back to front: the rock and its soil, what stands behind, the hall, the tents, the
 * stakes, the torches, and the emblem on top. The stakes leave x 104 to 176 free as a gate, and
 * the torches at 106 and 174 stand just inside that gap.
 */
function camp(type: number): string {
  const { soil, wall, storeys, behind } = LOOKS[type]!;
  // The second colour of the camp's entry; seat takes the same one, so both pictures of a camp
  // match.
  const colour = camps[type]![1];
  return (
    ellipse(140, 186, 136, 28, { stroke: '#ffd0a0', width: 3, alpha: 0.5 }) +
    blob('M18,136 L12,182 L48,200 L104,206 L170,208 L232,200 L268,182 L262,136 Z', mix(ROCK, soil, 0.2), {
      rim: 4,
      inside: line('M36,150 l-4,44 M66,160 l4,40 M214,160 l-4,40 M244,150 l4,44', dark(ROCK, 0.35), 3),
    }) +
    blob(disc(140, 134, 124, 38), soil, { rim: 4 }) +
    behind() +
    banner(66, 122, 0.62, colour, true) +
    hall(140, 136, 84, storeys, { wall, roof: colour, floor: 34, terrace: 10 }).drawing +
    tent(62, 142, 0.8, colour) +
    tent(218, 142, 0.8, colour) +
    palisade() +
    [106, 174]
      .map((x) => glow(x, 130, 26, '#ffb04a') + line(`M${x},164 v-24`, '#4a2410', 6) + flame(x, 142, 0.4))
      .join('') +
    campEmblem(type, 29, 56, 30)
  );
}

/** Where the guardian stands, at the left; words lie on the right. */
function seat(type: number): string {
  const colour = camps[type]![1];
  // The rays, the glow and the sparks keep to the left, where the guardian stands. The dark panel
  // from x 266 to 536 comes last so that it dims whatever lies under the words.
  const scene =
    sky(548, 270, [
      [0, dark(colour, 0.75)],
      [0.6, dark(colour, 0.2)],
      [1, '#ffb04a'],
    ]) +
    rays(136, 130, 260, 18, light(colour, 0.6), 0.22) +
    glow(136, 140, 130, light(colour, 0.5)) +
    mountains(`seat${type}`, 548, 236, 100, dark(ROCK, 0.5), ROCK, 2) +
    ground(548, 226, dark(LOOKS[type]!.soil, 0.3)) +
    banner(24, 240, 0.9, colour) +
    sparks(`seat${type}`, 20, 10, 20, 260, 200, '#ffd07a') +
    faded(0.62, path(roundRect(266, 12, 270, 246, 12), { fill: '#180a14' }));
  return framed(548, 270, scene);
}

const piece = picturesAt('hscb/');
/**
 * Leaves 4 units free on each side of the 200 x 72 plate, room for the thick edge. The fill and
 * the edge share this outline and so stay aligned.
 */
const plate = roundRect(4, 4, 192, 64, 14);

/**
 * Both lists of camps come from cliffCamps.rows, so a new row adds a background
 * `huoshaochibi_<type>.png` and an islet `daying_<type>` at once.
 */
export const entries: Entry[] = [
  {
    pictures: [
      backdropAt('res/ui/huoshaochibi_bg.jpg', river, { scale: 1.25, room: 200 }),
      ...cliffCamps.rows.map(({ type }) => ({
        address: `res/ui/huoshaochibi_${type}.png`,
        width: 548,
        height: 270,
        scale: 1.25,
        room: 260,
        // The width and height above must equal the 548 x 270 that seat uses in its own drawing.
        draw: () => seat(type),
      })),
    ],
  },
  {
    atlas: 'res/atlas/hscb.atlas',
    pictures: [
      ...cliffCamps.rows.map(({ type }) => piece(`daying_${type}`, 280, 220, () => camp(type))),
      piece('mingpai', 200, 72, () => path(plate, { fill: '#180a14', alpha: 0.92 }) + edge(plate, 3)),
      piece('touxiang', 84, 94, () => gilt('M32,76 H52 L42,90 Z', { rim: 3 }) + edge(roundRect(7, 7, 70, 70, 8), 5)),
      piece('zhanchuan', 180, 150, () => warJunk(90, 130, 1.1)),
      piece('huo', 110, 130, () => glow(55, 70, 55, '#ffa83a', 0.7) + flame(55, 91, 1)),
      piece('guanqia', 48, 64, () => solid('M6,5 H42 V58 L24,46 L6,58 Z', '#c8382c', { rim: 3 }) + edge('M4,5 H44', 4)),
      piece('paihang', 64, 64, () => place(6, 6, cup(), 0.52)),
    ],
  },
];
