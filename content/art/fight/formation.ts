/** The drill ground on which a formation is set, and the chart of the camp bonds. */
import { camps } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient, radial } from '../../draw/paint';
import { blob, circle, disc, edge, ellipse, faded, line, path, place, rect, roundRect } from '../../draw/shape';
import { type Entry, picturesAt } from '../picture';
import { backdropAt } from '../scene/backdropAt';
import { cloud, mountains } from '../scene/nature';
import { court, courts } from '../scene/stages';
import { SCENE_HEIGHT } from '../scene/summit';

/**
 * Draws the backdrop on which a formation is set, the pedestals and artifact marks that lie on it,
 * and the chart of six camps. The backdrop is a dusk court moved up and darkened by a gradient; it
 * becomes a file of its own, while the smaller pieces share an atlas. Round arrangements go
 * through around, which deals in points of a unit circle; the callers multiply these by their own
 * radii, and that is how the flattened rings come about.
 */
const GOLD = '#ffd98a';

/** The gate stands high, so that all three rows have ground under them; the top bar would cut a sign in two. */
const ground = () =>
  place(0, -214, court({ ...courts.dusk, sign: '' })) +
  rect(0, 0, 640, SCENE_HEIGHT, {
    fill: gradient([
      [0.1, '#1a1030', 0.7],
      [0.25, '#1a1030', 0.45],
      [0.34, '#1a1030', 0.12],
      [0.56, '#1a1030', 0.2],
      [0.82, '#1a1030', 0.3],
    ]),
  });

/**
 * The arm is measured from the middle, so an arm of 10 at 80,31 runs from 70 to 90.
 */
const plus = (x: number, y: number, arm: number) =>
  edge(`M${x - arm},${y} H${x + arm} M${x},${y - arm} V${y + arm}`, 5);
/**
 * Joins count drawings spread evenly on a circle of radius 1. Index 0 lies at the right, and as y
 * grows downwards the rest follow clockwise: of eight, index 2 is at 0,1, the bottom.
 */
const around = (count: number, draw: (x: number, y: number, index: number) => string) =>
  Array.from({ length: count }, (_, i) => {
    const angle = (2 * Math.PI * i) / count;
    // Rounding keeps values such as 6e-17, the computed cosine of a right angle, out of the
    // markup. At the largest radius used here, 268, it moves a point by less than 0.14.
    return draw(Number(Math.cos(angle).toFixed(3)), Number(Math.sin(angle).toFixed(3)), i);
  }).join('');

/**
 * The beads use the radii of the ellipse, 70 and 23, and therefore sit on its rim: the first at
 * 150,32 and the third at 80,55.
 */
const pedestal = () =>
  glow(80, 32, 80, '#5ab4ff', 0.8, 32) +
  ellipse(80, 32, 70, 23, {
    fill: radial([
      [0, '#bfe6ff'],
      [0.6, '#3f8fe0'],
      [1, '#2456b0'],
    ]),
    stroke: '#d8f2ff',
    width: 3,
  }) +
  path(disc(80, 32, 54, 16), { stroke: '#ffffff', width: 1.8, dash: '10 7', alpha: 0.85 }) +
  around(8, (x, y) => ellipse(80 + 70 * x, 32 + 23 * y, 4, 2.6, { fill: GOLD, stroke: '#6a4210', width: 1 }));

/**
 * Canvas, centre and dashed line match those of the lit pedestal, so one can replace the other
 * without a jump.
 */
const emptyPedestal = () =>
  ellipse(80, 32, 68, 22, { fill: '#241a3a', alpha: 0.5 }) +
  path(disc(80, 32, 68, 22), { stroke: '#cbbfe0', width: 2.5, alpha: 0.8 }) +
  path(disc(80, 32, 54, 16), { stroke: '#cbbfe0', width: 1.8, dash: '10 7', alpha: 0.6 }) +
  plus(80, 31, 10);

/**
 * Ground and dashed ring are separate circles, so that each has an opacity of its own.
 */
const noArtifact = () =>
  circle(50, 50, 44, { fill: '#140c24', alpha: 0.6 }) +
  circle(50, 50, 44, { stroke: GOLD, width: 2.5, dash: '9 7', alpha: 0.7 }) +
  plus(50, 50, 17);

/** A night sky with a golden ring, on which every camp is tied to every other. */
function ring(): string {
  // The middle of the 548 by 260 chart and the radii of its ring. Ties, ring and camp lights are
  // all reckoned from these four, which keeps the lights at the ends of the ties.
  const [x, y, rx, ry] = [274, 130, 190, 92];
  const frame = roundRect(3, 3, 542, 254, 16);
  // The nested loops draw each pair from both ends, so two lines of 0.16 lie over one another and
  // look like about 0.29. Six of the 36 lines join a point to itself and have no length.
  const ties = around(6, (ax, ay) =>
    around(6, (bx, by) => line(`M${x + rx * ax},${y + ry * ay} L${x + rx * bx},${y + ry * by}`, GOLD, 1.2, 0.16)),
  );
  // Only the cosine spreads the stars sideways; the height comes from the index, so i of 1, 2 and
  // 3 gives 97, 194 and 41. The sky is thus the same at every drawing without a random generator.
  const stars = around(70, (dx, _, i) =>
    circle(274 + 268 * dx, (i * 97) % 250, 0.7 + (i % 3) * 0.45, { fill: '#fff6dc', alpha: 0.35 + (i % 4) * 0.15 }),
  );
  // Only the scenery is clipped to the frame; ties and rings are laid over it. For the camp
  // lights, index 4 lies at 240 degrees, and ((4 + 2) % 6) + 1 gives camp 1; index 5 gives camp 2
  // at the upper right, and index 0 gives camp 3 at the right.
  return (
    blob(frame, '#2c1f56', { rim: 4, rimColour: '#8a5a1c' }) +
    clipped(
      frame,
      glow(x, y, 280, '#7a52c8', 0.55, 160) +
        stars +
        faded(0.7, mountains('bonds', 548, 262, 70, '#1c1440', '#4a3a80')) +
        cloud(-40, 206, 1.1, 0.22, '#d8c0ff') +
        cloud(430, 30, 1, 0.18, '#d8c0ff'),
    ) +
    ties +
    path(disc(x, y, rx + 11, ry + 9), { stroke: GOLD, width: 1.6, dash: '2 9', alpha: 0.8 }) +
    edge(disc(x, y, rx, ry), 4) +
    circle(x, y, 44, { stroke: GOLD, width: 1.6, dash: '8 6', alpha: 0.7 }) +
    // The first camp stands at the upper left.
    around(6, (dx, dy, i) => glow(x + rx * dx, y + ry * dy, 38, camps[((i + 2) % 6) + 1]![1], 0.6))
  );
}

const part = picturesAt('buzhen/');

/**
 * The backdrop is a JPEG, which holds no transparency, so its drawing has to cover the whole
 * canvas. The pieces in the atlas leave their corners clear.
 */
export const entries: Entry[] = [
  {
    pictures: [backdropAt('res/ui/buzhen_bg.jpg', ground, { scale: 1.25, room: 200 })],
  },
  {
    atlas: 'res/atlas/buzhen.atlas',
    pictures: [
      part('zhenwei', 160, 64, pedestal),
      part('zhenwei_kong', 160, 64, emptyPedestal),
      part('shenqi_kong', 100, 100, noArtifact),
      part('shenqi_guang', 140, 140, () => glow(70, 70, 68, '#ffc24a', 0.8) + rays(70, 70, 70, 12, '#fff0b8', 0.6)),
      part('jiban_huan', 548, 260, ring),
    ],
  },
];
