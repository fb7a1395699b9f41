/** Fire, ice, lightning, stone and poison. */
import { dark, light, mix } from '../../draw/colour';
import { random } from '../../draw/random';
import { blob, circle, ellipse, line, path, place } from '../../draw/shape';
import type { Drawing } from './blows';
import {
  between,
  clamp,
  flame,
  GROUND,
  glint,
  haze,
  hump,
  many,
  out,
  rough,
  SIZE,
  shine,
  spikes,
  wave,
} from './strokes';

/**
 * Draws the elements as SVG markup that rises from, or falls to, the height GROUND below the
 * middle. The drawings split their time into phases of growing, standing and vanishing, and lay
 * soft light, the body and small sparks over one another in that order or a similar one. Shapes
 * that must look alike from picture to picture come from fixed tables, the index or a named seed,
 * not from fresh chance. The skull and the bubble are also used by the lasting states, so a change
 * to them shows there too.
 */
export const fire =
  (colour: string): Drawing =>
  (time) => {
    // Grows until 0.18, stands at 1, and shrinks from 0.72 to nothing at the end. The divisors
    // equal the lengths of their phases, so the pieces join without a jump.
    let grown = 1;
    if (time < 0.18) grown = out(time / 0.18);
    else if (time > 0.72) grown = (1 - time) / 0.28;
    const sway = Math.sin(time * 12.6);
    // One layer of five flames. The layers share the same swaying heights and differ in size, so
    // each smaller, brighter one sits inside the one painted before it. The outer flames are
    // lower: at x = 46 about 32 is taken off the height.
    const tongues = (size: number, fill: string, alpha: number) =>
      [-44, -22, 0, 24, 46]
        .map((x, i) => {
          const height = 96 + 62 * Math.abs(Math.sin(i * 2.3 + time * 9)) - Math.abs(x) * 0.7;
          return flame(x * size, GROUND, 24 * size, height * size * grown, 10 * Math.sin(i + time * 11), fill, alpha);
        })
        .join('');
    return (
      haze(0, GROUND - 44, 110, colour, 0.5 * grown, 76) +
      rough(
        tongues(1.06, mix(colour, '#d0220a', 0.45), 0.85 * grown) +
          tongues(0.82, mix(colour, '#ffb02a', 0.45), 0.95 * grown) +
          tongues(0.54, '#ffe37a', grown) +
          tongues(0.3, '#ffffff', grown),
        26,
        0.028,
        1 + Math.round(time * 12),
      ) +
      many(14, 'fire', (_i, a, b, c) => {
        // The remainder sends a spark back to the ground once it has reached the top, 1.4 rounds
        // in all. With a = 0.5 and time 0.5 it is at 1.2, that is 0.2 of its second climb. The
        // hump in the opacity hides the leap back.
        const up = (time * 1.4 + a) % 1;
        return shine(-64 + 128 * b + 10 * sway * c, GROUND - 20 - 170 * up, 4 + 6 * c, '#ffb04a', hump(up) * grown);
      })
    );
  };

/**
 * The middle of the foot is at 0,0 in the path, so x and y say where the crystal stands, and the
 * turn in degrees tilts it about its foot. The second path is a white facet within the left half.
 */
const crystal = (x: number, y: number, width: number, height: number, turn: number, fill: string, alpha = 1) =>
  place(
    x,
    y,
    path(
      `M${-width},0 L${-width * 0.7},${-height * 0.7} L0,${-height} L${width * 0.8},${-height * 0.6} L${width},0 Z`,
      {
        fill,
        stroke: '#f4fdff',
        width: 2,
        alpha,
      },
    ) +
      path(`M${-width * 0.5},0 L${-width * 0.4},${-height * 0.66} L0,${-height} L${-width * 0.05},0 Z`, {
        fill: '#fff',
        alpha: alpha * 0.75,
      }),
    1,
    turn,
  );

/**
 * Place, half the width, height and tilt. The order matters twice: later crystals are painted over
 * earlier ones, and the index delays their growth.
 */
const CRYSTALS = [
  [-56, 15, 74, -30],
  [54, 15, 80, 28],
  [-30, 18, 118, -13],
  [32, 18, 124, 14],
  [0, 22, 156, 0],
  [-74, 11, 44, -46],
  [74, 11, 46, 44],
] as const;

/** Grows out of the ground, stands, and breaks. */
export const ice =
  (colour: string): Drawing =>
  (time) => {
    const grown = out(between(time, 0, 0.34));
    // Stays exactly 0 until 0.62. The choice between whole crystals and pieces below relies on
    // that 0, so the two are not drawn together.
    const broken = between(time, 0.62, 1);
    const alpha = 1 - broken ** 1.6;
    const deep = (part: number) => mix(colour, '#2a86e0', part);
    // The delay of 0.06 per crystal is made up by the factor 1.5: the first is full when grown is
    // about 0.67, the last, with 0.36 taken off, at about 0.91. With a smaller factor the late
    // ones might not reach their height.
    const whole = () =>
      CRYSTALS.map(([x, width, height, turn], i) =>
        crystal(x * 0.8, GROUND, width, height * clamp(grown * 1.5 - i * 0.06), turn, deep(i % 2 ? 0.22 : 0.05), 0.95),
      );
    const pieces = () =>
      CRYSTALS.flatMap(([x, width, height, turn], i) =>
        [0, 1, 2].map((piece) => {
          // Up first, then down, as negative y is up: at broken = 0.5 it is 10 - 27.5 = -17.5, it
          // crosses zero at about 0.73 and ends at 40.
          const fall = 40 * broken * broken - 110 * broken * (1 - broken);
          const spin = broken * (60 + 70 * piece) * (i % 2 ? 1 : -1);
          const at = x * (0.8 + broken * 1.3) + (piece - 1) * 16 * broken;
          const y = GROUND - height * 0.3 * piece + fall;
          return crystal(at, y, width * 0.62, height * 0.36, turn + spin, deep(0.1), alpha);
        }),
      );
    return (
      haze(0, GROUND - 10, 110 * grown, '#dff6ff', 0.8 * alpha, 30 * grown) +
      (broken === 0 ? whole() : pieces()).join('') +
      many(14, 'ice', (_i, a, b, c) =>
        glint(-100 + 200 * a, GROUND - 10 - 160 * b, 4 + 9 * c, '#fff', hump(between(time, a * 0.4, a * 0.4 + 0.5))),
      ) +
      wave(GROUND - 6, 30 + 84 * grown, 8 * (1 - grown) + 1, colour, alpha * (1 - grown * 0.6), 0.28)
    );
  };

export const lightning =
  (colour: string): Drawing =>
  (time) => {
    // The number of the bolt. Played in nine pictures, taken at their middles, it goes 0, 0, 1, 1,
    // 2, 2, 3, 3, 4, so a bolt stands for two pictures before the next one strikes elsewhere.
    const stroke = Math.floor(time * 4.5);
    // Seeded by the bolt's number, so pictures of the same stroke get the same shape. The calls
    // draw from one sequence: adding, dropping or reordering one changes the shapes made after it.
    const next = random(`lightning${stroke}`);
    // A flicker: with nine pictures the third and the sixth are dimmed to 0.55. The ninth would be
    // too, but by then the fade after 0.7 has taken over.
    const steady = Math.floor(time * 9) % 3 === 2 ? 0.55 : 1;
    const alpha = time < 0.7 ? steady : (1 - time) / 0.3;
    // A jagged path with exact ends. Only the bends - 1 points between them are pushed sideways,
    // by up to half of `wide`: the main bolt has seven such points, moved by at most 31.
    const bolt = (x0: number, y0: number, x1: number, y1: number, bends: number, wide: number) => {
      const points = Array.from({ length: bends - 1 }, (_, i) => {
        const part = (i + 1) / bends;
        return `L${(x0 + (x1 - x0) * part + (next() - 0.5) * wide).toFixed(1)},${(y0 + (y1 - y0) * part).toFixed(1)}`;
      });
      return `M${x0.toFixed(1)},${y0.toFixed(1)} ${points.join(' ')} L${x1.toFixed(1)},${y1.toFixed(1)}`;
    };
    // Paints the same path three times, from a wide faint glow to a thin white core; `part` dims
    // side branches as a whole.
    const lit = (d: string, width: number, part: number) =>
      line(d, colour, width * 3.2, alpha * 0.35 * part) +
      line(d, mix(colour, '#3a1ab0', 0.5), width * 1.9, alpha * 0.9 * part) +
      line(d, '#fff', width * 0.8, alpha * part);
    const main = bolt(30 * (next() - 0.5), -118, 0, GROUND - 8, 8, 62);
    const sides = [
      bolt(10, -50, 70 + 30 * next(), 50, 5, 30),
      bolt(-10, -20, -74 - 20 * next(), 66, 5, 30),
      bolt(-40 + 80 * next(), -118, 10, -10, 5, 40),
    ];
    return (
      shine(0, GROUND - 8, 100, colour, alpha * 0.95, 42) +
      sides.map((d) => lit(d, 4, 0.8)).join('') +
      lit(main, 9, 1) +
      spikes(0, GROUND - 8, 74, 12, 8, '#fff', alpha * 0.8, stroke) +
      many(8, `sparks${stroke}`, (_i, a, b, c) =>
        glint(-90 + 180 * a, -60 + 140 * b, 5 + 8 * c, light(colour, 0.7), alpha),
      )
    );
  };

/**
 * Drawn around 0,0 at a fixed size; callers scale and move it with place.
 */
export const skull = (colour: string) =>
  path('M-34,-8 C-36,-46 36,-46 34,-8 Q32,12 18,14 L16,32 H-16 L-18,14 Q-32,12 -34,-8 Z', {
    fill: '#eaffd0',
    stroke: dark(colour, 0.6),
    width: 5,
  }) +
  ellipse(-14, -6, 9, 10, { fill: dark(colour, 0.7) }) +
  ellipse(14, -6, 9, 10, { fill: dark(colour, 0.7) }) +
  path('M-5,12 L0,2 L5,12 Z', { fill: dark(colour, 0.7) }) +
  line('M-6,20 V32 M6,20 V32', dark(colour, 0.6), 3);

export function bubble(x: number, y: number, radius: number, colour: string, alpha: number): string {
  // A bubble too faint to see adds no markup.
  if (alpha < 0.05) return '';
  return (
    circle(x, y, radius, { fill: light(colour, 0.25), stroke: dark(colour, 0.45), width: 2.6, alpha: alpha * 0.8 }) +
    ellipse(x - radius * 0.34, y - radius * 0.38, radius * 0.26, radius * 0.18, { fill: '#fff', alpha })
  );
}

export const poison =
  (colour: string): Drawing =>
  (time) => {
    // Swells and thins both the clouds and the bubbles; the skull has a span of its own, from 0.15
    // to 0.95.
    const grown = hump(time ** 0.8);
    const clouds = [
      [-54, -26, 46],
      [50, -30, 50],
      [0, -44, 60],
      [-28, -84, 44],
      [32, -92, 46],
      [0, -126, 36],
    ] as const;
    const cloud = clouds.map(([x, y, radius], i) => {
      const fill = i % 2 ? mix(colour, '#4a1a6a', 0.5) : colour;
      const at = GROUND + y - 20 * time;
      return haze(x + 8 * Math.sin(time * 6 + i), at, radius * (0.6 + 0.6 * out(time)), fill, 0.8 * grown);
    });
    return (
      rough(cloud.join(''), 30, 0.022, 3) +
      many(15, 'poison', (i, a, b, c) => {
        const up = (time * 1.25 + a * 0.9) % 1;
        const x = -78 + 156 * b + 7 * Math.sin(up * 9 + i);
        return bubble(x, GROUND - 8 - 150 * up, (6 + 12 * c) * (0.5 + 0.5 * up), colour, hump(up) * grown);
      }) +
      `<g opacity="${hump(between(time, 0.15, 0.95)).toFixed(2)}">` +
      `${place(0, -16 - 26 * time, skull(colour), 0.5 + 0.6 * out(time))}</g>`
    );
  };

/** Rocks come down, one after the other. */
export const rocks: Drawing = (time) =>
  [
    [-52, 0, 1],
    [46, 0.14, 0.9],
    [0, 0.26, 1.35],
  ]
    .map(([x = 0, start = 0, size = 1], i) => {
      // A rock falls for 0.3 of the time, and its dust takes 0.42 more. The last starts at 0.26,
      // lands at 0.56 and is gone at 0.98, so a later start would cut its dust short.
      const way = between(time, start, start + 0.3);
      const after = between(time, start + 0.3, start + 0.72);
      if (way === 0 || after === 1) return '';
      // From the upper edge of the picture to the ground, higher for a larger rock so that it does
      // not sink in. The power above 1 makes it fall faster and faster.
      const y = -SIZE / 2 + (GROUND - 18 * size + SIZE / 2) * way ** 1.6;
      const rock = blob('M-26,10 L-30,-10 L-12,-28 L14,-26 L30,-6 L24,16 L0,24 Z', '#9a8472', {
        rim: 4.5,
        lights: ['M-24,-8 L-10,-24 L12,-22 L0,-8 Z'],
        shades: ['M6,-4 L32,-8 L26,20 L0,26 Z'],
      });
      const dust = [-1, 1].map((side) =>
        haze(
          x + side * 46 * out(after),
          GROUND - 12,
          34 * size * (0.5 + after),
          '#d8c4a4',
          (1 - after) * 0.9,
          20 * size,
        ),
      );
      const splinters = many(5, `rock${i}`, (_i, a, b, c) => {
        const angle = -0.4 - 2.3 * a;
        // The angles lie between -0.4 and -2.7, where the sine is negative, so splinters fly up
        // until the square term pulls them down: straight up, dy is -17.5 at after = 0.5 and 10 at
        // the end.
        const [dx, dy] = [Math.cos(angle) * 80 * b * after, Math.sin(angle) * 80 * after + 90 * after * after];
        const d = 'M-6,2 L0,-7 L7,0 L1,6 Z';
        return place(
          x + dx,
          GROUND - 14 + dy,
          path(d, { fill: '#8a7462', stroke: '#3a2a20', width: 2 }),
          0.7 + c,
          a * 300,
        );
      });
      // The parts overlap in time: the rock fades over the first half of `after`, the flash ends
      // at 0.4, where 1 - 2.5 * 0.4 is 0, and the dust lasts to the end.
      return (
        (after < 0.5 ? `<g opacity="${(1 - after * 2).toFixed(2)}">${place(x, y, rock, size, way * 140)}</g>` : '') +
        (after > 0 ? `${dust.join('')}<g opacity="${(1 - after).toFixed(2)}">${splinters}</g>` : '') +
        (after > 0 && after < 0.4 ? spikes(x, GROUND - 12, 70 * size, 16, 8, '#ffe6b0', 1 - after * 2.5, i) : '')
      );
    })
    .join('');
