/** What falls in a storm, with its point on 0,0 and its tail above, and what rises in one, standing on 0,0. */
import { dark, light } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { blob, ellipse, line, path, place } from '../../draw/shape';
import { skull } from '../frames/elements';
import { halo } from '../halo';
import { tongue } from '../powers';
import { star } from '../shapes';

/**
 * Clear at the start of the gradient, full at its end. On a tail this means clear at the tip above
 * and strongest at the thing that falls.
 */
const fading = (colour: string, alpha = 0.9) =>
  gradient([
    [0, colour, 0],
    [1, colour, alpha],
  ]);

/**
 * The lower edge bulges to 0.7 of the width below 0, half as far as its control point. Whoever
 * places a tail has to allow for it: the sword's, 17 wide, is raised by 20 and so ends about 8
 * above the point.
 */
export const tail = (width: number, length: number, colour: string) =>
  path(
    `M${-width},0 Q${-width},${-length * 0.4} 0,${-length} Q${width},${-length * 0.4} ${width},0 Q0,${width * 1.4} ${-width},0 Z`,
    {
      fill: fading(colour),
    },
  );

export const sword = (colour: string) =>
  place(0, -20, tail(17, 250, colour)) +
  path('M0,0 L-9,-20 V-104 H9 V-20 Z', { fill: '#fff', stroke: colour, width: 3 }) +
  line('M0,-14 V-100', light(colour, 0.3), 2.5) +
  path('M-22,-104 Q0,-96 22,-104 L16,-114 H4 V-140 H-4 V-114 H-16 Z', { fill: '#ffd66a', stroke: '#8a4a10', width: 2 });

export const meteor = (colour: string) =>
  place(0, -22, tail(38, 260, colour) + tail(24, 180, '#ffc03a') + halo(0, 0, 52, colour, 0.9)) +
  blob('M-20,-14 L-23,-32 L-8,-46 L12,-44 L23,-28 L18,-8 L0,-2 Z', '#7a3420', { rim: 3, rimColour: '#ffe27a' });

/**
 * The star has its middle on 0,0, so its lowest point reaches 24 below the spot.
 */
export const drop = (colour: string) => tail(7, 220, light(colour, 0.4)) + star(24, colour);

/**
 * Outer tongues first, then three in the middle, each smaller and paler than the one before, so
 * that the bright core is not covered.
 */
export const flames = () =>
  place(-26, 0, tongue(84, 46, '#e8461a', -14)) +
  place(28, 0, tongue(76, 46, '#e8461a', 14)) +
  tongue(124, 64, '#f0601e', 10) +
  tongue(86, 44, '#ff9a2a', -8) +
  tongue(52, 28, '#ffe27a', 4);

/**
 * The side crags come first and the tallest last, in front of them. The peak at -128 is scaled by
 * size, which makes them about 79, 90 and 128 high, and the foot at 4 sinks a little below the
 * ground.
 */
export const crags = (colour: string) =>
  (
    [
      [-34, 0.62, -20],
      [36, 0.7, 18],
      [0, 1, 3],
    ] as const
  )
    .map(([x, size, turn]) =>
      place(
        x,
        0,
        blob('M-27,4 L-20,-54 L-9,-72 L2,-128 L15,-70 L22,-50 L28,4 Z', '#8a7060', {
          rim: 4,
          lights: ['M2,-128 L15,-70 L22,-50 L28,4 H10 Z'],
        }) + line('M-6,2 L-2,-24 L-10,-42 L0,-66', colour, 4),
        size,
        turn,
      ),
    )
    .join('');

export const whirlwind = (colour: string) =>
  Array.from({ length: 8 }, (_, i) => {
    // Eight discs stacked upwards and widening: the lowest at y -8 with radius 14, the highest at
    // -155 with 66.5. The sine shifts them sideways by at most 9, so the column sways.
    const [x, y, radius] = [Math.sin(i * 1.1) * 9, -8 - i * 21, 14 + i * 7.5];
    // The long way round, from the left end along the near side to the upper right. The far side
    // stays open, and the ring looks like a turning streak.
    const arc = `M${x - radius},${y} A${radius},${radius * 0.3} 0 1 0 ${x + radius * 0.7},${y - radius * 0.2}`;
    return (
      ellipse(x, y, radius, radius * 0.36, { fill: colour, alpha: 0.3 }) +
      line(arc, colour, 8, 0.6) +
      line(arc, '#fff', 3)
    );
  }).join('');

/**
 * The body fades from 0.9 at the shoulders to 0.2 at its foot on 0,0. The skull comes last, in
 * front of its own halo.
 */
export const ghost = (colour: string) =>
  path('M-34,-120 Q-44,-60 -8,-30 Q8,-14 -4,0 Q34,-24 22,-56 Q42,-80 34,-120 Z', {
    fill: gradient([
      [0, light(colour, 0.2), 0.9],
      [1, dark(colour, 0.3), 0.2],
    ]),
  }) +
  halo(0, -124, 62, colour, 0.9) +
  place(0, -118, skull(colour), 0.8);

/**
 * Outer petals first and the upright one last, so that it lies in front. Each turns about its
 * foot, which is then set at 0,4.
 */
export const lotus = (colour: string) =>
  halo(0, -50, 46, colour, 0.5, 96) +
  [-68, 68, -36, 36, 0]
    .map((turn) =>
      place(
        0,
        4,
        path('M0,0 Q-20,-24 0,-50 Q20,-24 0,0 Z', { fill: light(colour, 0.7), stroke: colour, width: 2.5, alpha: 0.9 }),
        0.8,
        turn,
      ),
    )
    .join('');

/** A cut through the air, 520 long, lying around 0,0. */
export const cut = (colour: string) =>
  (
    [
      [46, colour, 0.45],
      [28, light(colour, 0.3), 0.9],
      [12, '#fff', 1],
    ] as const
  )
    .map(([width, fill, alpha]) =>
      path(`M-260,30 Q0,${-40 - width} 260,30 Q0,${-40 + width} -260,30 Z`, { fill, alpha }),
    )
    .join('');
