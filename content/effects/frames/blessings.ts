/** What helps and what hinders: healing, shields, arrows up and down, and the return of the dead. */
import { dark, light, mix } from '../../draw/colour';
import { clipped, radial } from '../../draw/paint';
import { circle, disc, line, path, place } from '../../draw/shape';
import type { Drawing } from './blows';
import {
  arrow,
  between,
  clamp,
  GROUND,
  glint,
  haze,
  hotter,
  hump,
  many,
  out,
  pillar,
  polar,
  rough,
  seal,
  shine,
  wave,
} from './strokes';

/**
 * The outline is 32 high at size 12. The scale also acts on the stroke: at size 18 it is 2.4 wide,
 * not 1.6.
 */
const leaf = (x: number, y: number, size: number, turn: number, colour: string, alpha: number) =>
  place(
    x,
    y,
    path('M0,14 C-14,4 -10,-12 0,-18 C10,-12 14,4 0,14 Z', {
      fill: light(colour, 0.4),
      stroke: '#fff',
      width: 1.6,
      alpha,
    }),
    size / 12,
    turn,
  );

/**
 * Both bars are 0.9 of `size` thick, and the round ends of strokes add half of that: at size 10 an
 * arm reaches 14.5 from the middle.
 */
const plus = (x: number, y: number, size: number, alpha: number) =>
  line(`M${x - size},${y} h${2 * size} M${x},${y - size} v${2 * size}`, '#fff', size * 0.9, alpha);

export const healing =
  (colour: string): Drawing =>
  (time) => {
    // The power below 1 runs ahead of time, so the glow swells sooner and dies more slowly: at
    // time 0.4 the hump already gets 0.5.
    const alpha = hump(time ** 0.75);
    return (
      pillar(74 * out(between(time, 0, 0.3)), colour, 0.55 * alpha) +
      wave(GROUND - 8, 30 + 70 * out(time), 7 * (1 - time) + 1, colour, alpha, 0.3) +
      wave(GROUND - 8 - 120 * time, 62, 4, colour, alpha * 0.8, 0.26) +
      many(13, 'healing', (i, a, b, c, d) => {
        // Each piece starts at its own moment and takes 0.58 of the time. Even with `a` at 1 it
        // starts at 0.42 and arrives exactly at 1.
        const up = between(time, a * 0.42, a * 0.42 + 0.58);
        const seen = hump(up);
        const [x, y] = [-74 + 148 * b + 12 * Math.sin(up * 6 + i), GROUND - 10 - 168 * up];
        // Pieces too faint to see are left out, which keeps the SVG shorter.
        if (seen < 0.03) return '';
        if (i % 3 === 0) return leaf(x, y, 11 + 7 * c, up * 220 * (d - 0.5), colour, seen);
        return shine(x, y, 16 + 8 * c, colour, seen * 0.7) + plus(x, y, 6 + 5 * c, seen);
      })
    );
  };

/** Leaves and light without an end, for a state that lasts. */
export const mending =
  (colour: string): Drawing =>
  (time) =>
    wave(GROUND - 8, 66 + 6 * Math.sin(time * 6.283), 3.5, colour, 0.8, 0.28) +
    many(8, 'mending', (i, a, b, c) => {
      // Each piece has its own head start and begins again below when it passes 1. Times 0 and 1
      // give the same place, so the loop closes; the jump from top to bottom relies on `hump`
      // fading both ends.
      const up = (time + a) % 1;
      const [x, y] = [-60 + 120 * b + 8 * Math.sin(up * 6.283 + i), GROUND - 8 - 130 * up];
      return i % 2 ? leaf(x, y, 10 + 5 * c, up * 200, colour, hump(up)) : plus(x, y, 4 + 3 * c, hump(up));
    });

/** Honeycombs of light in a bubble; a state that lasts, so it ends as it begins. */
export const shield =
  (colour: string): Drawing =>
  (time) => {
    const R = 98;
    const combs: string[] = [];
    for (let row = -4; row <= 4; row++)
      for (let column = -4; column <= 4; column++) {
        // Odd rows move by half a column, as honeycombs do. Row -3 gives -1 for the remainder,
        // which also counts as true, so the rows above the middle shift too.
        const [x, y] = [column * 34 + (row % 2 ? 17 : 0), row * 29.5];
        const far = Math.hypot(x, y) / 110;
        // A ring of light runs outwards: a comb is brightest when `time` equals `far`, and its
        // value falls to 0 a third of a round away. Adding 1.5 keeps the remainder from going
        // negative, and times 0 and 1 give the same light.
        const lit = hump(1 - Math.abs(((far - time + 1.5) % 1) - 0.5) * 3);
        // The angles are steps of 60 degrees from a start at 30. A radius of 18 makes a comb 31.2
        // across its flat sides, so columns 34 apart leave a thin gap.
        const corners = Array.from({ length: 6 }, (_, i) => {
          const [dx, dy] = polar(18, i * 1.047 + 0.5236);
          return `${(x + dx).toFixed(1)},${(y + dy).toFixed(1)}`;
        });
        const d = `M${corners.join(' L')} Z`;
        combs.push(path(d, { fill: '#fff', alpha: lit * 0.4 }), line(d, light(colour, 0.6), 1.7, 0.3 + lit * 0.5));
      }
    const skin = radial([
      [0, colour, 0.04],
      [0.66, colour, 0.16],
      [0.9, light(colour, 0.3), 0.5],
      [1, '#ffffff', 0.9],
    ]);
    // The grid reaches 136 to the side, well beyond the radius of 98, so it has to be clipped. The
    // white rim comes afterwards and covers the cut edges.
    return (
      circle(0, 0, R, { fill: skin }) +
      clipped(disc(0, 0, R), combs.join('')) +
      circle(0, 0, R, { stroke: '#fff', width: 3.4 }) +
      line(`M${-R * 0.72},${-R * 0.3} Q${-R * 0.56},${-R * 0.74} ${-R * 0.1},${-R * 0.84}`, '#fff', 8, 0.85)
    );
  };

export const strengthening =
  (colour: string): Drawing =>
  (time) => {
    const alpha = hump(time ** 0.8);
    return (
      pillar(70, colour, 0.5 * alpha, -100) +
      wave(GROUND - 8, 86 - 20 * time, 5, colour, alpha, 0.3) +
      wave(GROUND - 8, 60 + 34 * time, 3, colour, alpha * 0.7, 0.3) +
      many(9, 'strengthening', (i, a, _b, c) => {
        const up = between(time, a * 0.45, a * 0.45 + 0.55);
        const fill = i % 2 ? hotter(colour) : colour;
        // The arrows have fixed columns, from -69.3 to 69.3, so they never pile up; chance decides
        // only their start and size.
        return arrow(-78 + 156 * ((i + 0.5) / 9), GROUND - 20 - 140 * out(up), 10 + 9 * c, fill, hump(up));
      }) +
      many(10, 'glints', (_i, a, b, c) =>
        glint(-88 + 176 * a, GROUND - 10 - 170 * ((time + b) % 1), 5 + 7 * c, '#fff0b0', alpha * 0.9),
      )
    );
  };

export const weakening =
  (colour: string): Drawing =>
  (time) => {
    const alpha = hump(time ** 0.85);
    const deep = dark(colour, 0.5);
    return (
      rough(
        haze(0, -24, 98 * alpha + 10, deep, 0.72 * alpha, 62) +
          haze(-30, -40, 60, colour, 0.5 * alpha, 34) +
          haze(34, -32, 60, deep, 0.6 * alpha, 34),
        28,
        0.025,
        4,
      ) +
      many(9, 'weakening', (i, a, _b, c) => {
        // The same timing as in `strengthening`, but the way leads down, from -64 to 66.
        const down = between(time, a * 0.45, a * 0.45 + 0.55);
        const x = -78 + 156 * ((i + 0.5) / 9);
        return arrow(x, -64 + 130 * down, 11 + 9 * c, i % 2 ? deep : colour, hump(down), true);
      }) +
      wave(GROUND - 8, 92 - 44 * time, 5, colour, alpha, 0.3)
    );
  };

const feather = (x: number, y: number, size: number, turn: number, colour: string, alpha: number) =>
  place(
    x,
    y,
    path('M0,18 Q-13,2 -4,-20 Q8,-12 9,2 Q8,12 0,18 Z', { fill: colour, stroke: '#fff', width: 1.4, alpha }) +
      line('M0,18 Q1,0 -3,-14', '#fff', 1.4, alpha),
    size / 14,
    turn,
  );

/** Out of the ashes: a bird of fire spreads its wings behind the light. */
export const revival =
  (colour: string): Drawing =>
  (time) => {
    const spread = out(between(time, 0.2, 0.55));
    // Stays at 1 until 0.78, then falls evenly to 0 at the end: 0.5 at time 0.89. Both formulas
    // give 1 at 0.78, so nothing jumps.
    const alpha = time > 0.78 ? (1 - time) / 0.22 : 1;
    const wing = (side: number) =>
      Array.from({ length: 6 }, (_, i) => {
        // The feathers lie on one another while `spread` is 0, then fan out to between 24 and 119
        // degrees; `side` mirrors the wing. The lower ones are shorter, down to 63.
        const turn = side * (24 + i * 19) * spread;
        const length = 108 - i * 9;
        const d = `M0,0 Q${13 + i},${-length * 0.5} 0,${-length} Q${-11 - i},${-length * 0.5} 0,0 Z`;
        return place(0, 6, path(d, { fill: i % 2 ? '#ff7a2a' : mix(colour, '#ffe27a', 0.4), alpha: 0.85 }), 1, turn);
      }).join('');
    // The wings are left out until they begin to open, and reach full opacity when half spread.
    return (
      seal(time, colour, out(between(time, 0, 0.25)) * alpha, 96) +
      pillar(20 + 60 * out(between(time, 0.1, 0.4)), colour, 0.8 * hump(between(time, 0.08, 1))) +
      (spread > 0
        ? `<g opacity="${(alpha * clamp(spread * 2)).toFixed(2)}">${rough(wing(-1) + wing(1), 9, 0.04, 5)}` +
          `${shine(0, -6, 46, '#fff0a8', 0.95)}</g>`
        : '') +
      many(12, 'revival', (i, a, b, c) => {
        // Each feather makes 1.2 rounds, so times 0 and 1 do not match. That is no matter here,
        // because `alpha` has taken all feathers to 0 by the end.
        const up = (time * 1.2 + a) % 1;
        const x = -90 + 180 * b + 10 * Math.sin(up * 7 + i);
        return feather(x, GROUND - 180 * up, 10 + 7 * c, up * 160 - 80, i % 2 ? colour : '#ff9a4a', hump(up) * alpha);
      })
    );
  };
