/** Things of this world where others would draw a calendar, a card or a clock. 100 x 100 each. */
import { colours, dark, light } from '../draw/colour';
import { thing } from '../draw/icon';
import { blob, circle, disc, line, path, place } from '../draw/shape';
import { label } from '../draw/text';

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
export const soonOver = (drawing: string) => drawing + thing('hourglass-not-done', 56, 52, 46);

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
