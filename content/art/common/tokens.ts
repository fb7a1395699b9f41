/** Things of this world where others would draw a calendar, a card or a clock. 100 x 100 each. */

import { colours, dark, light } from '../../draw/colour';
import { blob, circle, disc, line, path, place } from '../../draw/shape';
import { label } from '../../draw/text';
import { sandglass } from './keepsakes';

/** A jade tablet on a cord, with one character. */
export const tablet = (sign: string, colour = '#3fae86') =>
  line('M50,20 V4 M50,92 V100', '#c8322e', 5) +
  blob('M22,24 Q50,8 78,24 V84 Q50,98 22,84 Z', colours.gold, { rim: 5.5, top: 0.5 }) +
  blob('M29,29 Q50,17 71,29 V79 Q50,90 29,79 Z', colour, {
    rim: 3.4,
    lights: ['M33,31 Q44,24 54,23 L44,84 Q38,83 33,79 Z'],
    lightAlpha: 0.34,
  }) +
  label(sign, 50, 68, 'title', { size: 40, width: 6, fill: '#fffbe0', stroke: dark(colour, 0.7) }) +
  blob(disc(50, 16, 6), '#ffd65a', { rim: 3 });

/** A leaf of the almanac on the wall. */
export const almanac = (sign: string) =>
  blob('M16,20 H84 V92 H16 Z', '#fff6dc', { rim: 5.5, bottom: 0.14 }) +
  blob('M16,14 H84 V36 H16 Z', '#d8402e', { rim: 5, lights: ['M18,16 h64 v6 h-64 z'] }) +
  [32, 68].map((x) => line(`M${x},8 v16`, '#7a4a14', 8) + line(`M${x},8 v16`, '#ffd65a', 4)).join('') +
  label(sign, 50, 81, 'title', { size: 46, fill: '#a02c14', stroke: undefined });

/** Anything that is there for a short time only. */
export const soonOver = (drawing: string) => drawing + place(56, 52, sandglass(), 0.46);

/** Anything that leads upward. */
export const rising = (drawing: string) =>
  drawing +
  place(
    54,
    40,
    blob('M22,4 L42,28 H30 V54 H14 V28 H2 Z', '#6ad84a', {
      rim: 5,
      lights: ['M22,8 L8,26 H18 V52 H22 Z'],
      lightAlpha: 0.5,
    }),
    0.95,
  );

/** An order of merit: a star of rays on a red ribbon. */
export const order = () => {
  const rays = Array.from({ length: 8 }, (_, i) => {
    const a = (i * Math.PI) / 4;
    const at = (r: number, turn: number) =>
      `${(50 + r * Math.cos(a + turn)).toFixed(1)},${(62 + r * Math.sin(a + turn)).toFixed(1)}`;
    return `M${at(14, -0.42)} L${at(33, 0)} L${at(14, 0.42)} Z`;
  });
  return (
    blob('M30,4 H70 L62,40 H38 Z', '#c8322e', { rim: 5 }) +
    line('M50,6 V38', '#ffd65a', 7) +
    blob([...rays, disc(50, 62, 20)], colours.gold, { rim: 5, top: 0.5 }) +
    circle(50, 62, 12, { fill: '#2f9a76', stroke: '#3a1d08', width: 3 }) +
    path('M42,58 Q46,50 54,52 Q48,56 47,64 Z', { fill: light('#2f9a76', 0.7) })
  );
};

/** Yellow paper with a vermilion charm. */
export const talisman = (colour = '#c8322e') =>
  `<g transform="rotate(10 50 50)">${
    blob('M28,8 H72 V92 H28 Z', '#ffe27a', { rim: 5, bottom: 0.16 }) +
    line(
      'M40,20 H60 M50,16 V80 M38,34 q12,-12 24,0 q-12,14 -24,0 M36,56 H64 M40,68 q10,-10 20,0 M50,80 l-8,4 M50,80 l8,4',
      colour,
      4.4,
    )
  }</g>`;

/** A thread-bound book with its title on a slip. */
export const book = (sign: string, colour: string) =>
  `<g transform="rotate(-8 50 50)">${
    blob('M20,14 H82 V90 H20 Z', '#f6ecd4', { rim: 5 }) +
    blob('M16,10 H76 V86 H16 Z', colour, { rim: 5, lights: ['M18,12 H74 V20 H18 Z'] }) +
    line('M26,11 V85 M17,24 h9 M17,40 h9 M17,56 h9 M17,72 h9', '#fff0c8', 2.6) +
    blob('M36,18 H66 V66 H36 Z', '#fff6dc', { rim: 3, bottom: 0.1 }) +
    label(sign, 51, 54, 'title', { size: 31, fill: '#3a1d08', stroke: undefined })
  }</g>`;

/** Two playing cards, one with a star. */
export const cards = () =>
  `<g transform="rotate(-14 50 50)">${blob('M18,18 H58 V82 H18 Z', '#3a6ac0', { rim: 5.5 })}</g>` +
  `<g transform="rotate(10 50 50)">${
    blob('M38,14 H80 V82 H38 Z', '#d8402e', { rim: 5.5 }) +
    path('M44,20 H74 V76 H44 Z', { stroke: '#ffd66a', width: 3 }) +
    blob('M59,32 L65,43 L76,48 L65,53 L59,64 L53,53 L42,48 L53,43 Z', '#ffd65a', { rim: 3 })
  }</g>`;

/** A jade ring on a cord. */
export const jadeRing = (colour: string) =>
  line('M50,6 V22 M50,80 V88', '#c8322e', 6) +
  line('M42,88 v12 M50,88 v14 M58,88 v12', '#e05a3a', 4) +
  circle(50, 50, 30, { stroke: dark(colour, 0.65), width: 25 }) +
  circle(50, 50, 30, { stroke: colour, width: 18 }) +
  path('M26,44 A26,26 0 0 1 50,24', { stroke: light(colour, 0.75), width: 6 }) +
  line('M30,66 q10,12 24,12 M68,32 q10,10 9,22', dark(colour, 0.25), 3, 0.7);

/** A ring of pale jade with a soul in its middle; the higher its rank, the more gold holds it. */
export const soulJade = (rank: number, soul: string) => {
  const mounts = [0, 0, 2, 3, 4, 6, 8][rank]!;
  const mount = (_: unknown, i: number) =>
    `<g transform="rotate(${(i * 360) / mounts} 50 52)">${blob(
      'M50,2 Q61,12 56,25 Q50,31 44,25 Q39,12 50,2 Z',
      colours.gold,
      { rim: 3.6, top: 0.6 },
    )}</g>`;
  return (
    circle(50, 52, 24, { fill: '#2a1430' }) +
    circle(50, 52, 33, { stroke: '#173a30', width: 24 }) +
    circle(50, 52, 33, { stroke: '#d8f2dc', width: 17 }) +
    circle(50, 52, 28, { stroke: '#9cd8b8', width: 5 }) +
    path('M16,50 A34,34 0 0 1 44,19', { stroke: '#ffffff', width: 6 }) +
    Array.from({ length: mounts }, mount).join('') +
    blob('M50,26 Q66,42 65,56 Q63,70 50,70 Q37,70 35,56 Q36,46 44,41 Q45,33 50,26 Z', soul, { rim: 3.4, top: 0.6 }) +
    path('M50,44 Q58,52 56,60 Q54,66 50,66 Q44,66 43,59 Q44,53 48,51 Z', { fill: light(soul, 0.8) })
  );
};

export const ingot = () =>
  blob('M10,44 Q14,84 50,84 Q86,84 90,44 Q76,62 50,62 Q24,62 10,44 Z', '#f2b92e', {
    rim: 6,
    lights: ['M16,52 Q22,76 44,80 Q24,80 16,52 Z'],
    lightAlpha: 0.7,
  }) +
  blob(disc(50, 44, 25, 18), '#ffd65a', {
    rim: 5,
    top: 0.5,
    lights: ['M34,40 Q40,30 54,30 Q42,34 38,44 Z'],
    lightAlpha: 0.8,
  });

/** A will-o'-the-wisp with a face. */
export const wisp = (colour: string) =>
  circle(50, 56, 40, { fill: colour, alpha: 0.24 }) +
  blob(['M50,6 Q74,30 72,56 Q72,86 50,86 Q28,86 28,56 Q30,40 44,30 Q42,18 50,6 Z'], colour, { rim: 5, top: 0.6 }) +
  circle(41, 58, 5, { fill: '#1c1018' }) +
  circle(59, 58, 5, { fill: '#1c1018' }) +
  line('M46,69 q4,4 8,0', '#1c1018', 3);
