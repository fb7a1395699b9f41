/** What the buttons of some activities show. 100 x 100 each. */
import { colours } from '../../draw/colour';
import { blob, circle, disc, line, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { coins } from '../common/coins';
import { star } from '../kit/marks';

const card = (colour: string, face: string) =>
  blob(roundRect(-22, -76, 44, 68, 6), colours.gold, { rim: 5.5, top: 0.5 }) +
  blob(roundRect(-17, -71, 34, 58, 3), colour, {
    rim: 2.4,
    lights: ['M-17,-71 H4 L-17,-34 Z'],
    lightAlpha: 0.3,
    inside: face,
  });
const cardBack = (colour: string) =>
  card(colour, path('M0,-62 L11,-42 L0,-22 L-11,-42 Z', { stroke: '#ffd66a', width: 3 }));

/** A fan of cards; the one in front is turned over and shows its prize. */
export const cardFan = () =>
  place(44, 98, cardBack('#2f6fb0'), 1, -24) +
  place(56, 98, cardBack('#c8322e'), 1, 24) +
  place(50, 98, card('#fff0c8', '') + place(-19, -61, coins.gem(), 0.38), 1.14);

/** A cup of lots, as temples have them; the sign tells how many draws it holds. */
export const cupOfLots = (sign: string) => {
  const lot = (turn: number, length: number) =>
    place(
      50,
      84,
      blob(`M-5,0 V${6 - length} L0,${-length} L5,${6 - length} V0 Z`, '#f6dc9c', {
        rim: 4,
        inside: path(`M-6,${-length} h12 v17 h-12 Z`, { fill: '#d8402e' }),
      }),
      1,
      turn,
    );
  return (
    blob(disc(50, 47, 26, 8), '#5a1810', { rim: 5 }) +
    [-28, 28, -14, 14].map((turn) => lot(turn, 80)).join('') +
    lot(0, 84) +
    blob('M24,47 Q50,59 76,47 L72,91 Q50,101 28,91 Z', '#c8322e', {
      rim: 5.5,
      lights: ['M29,52 L37,54 L39,94 L32,92 Z'],
      inside: line('M22,50 Q50,62 78,50 M26,88 Q50,98 74,88', '#ffd65a', 5),
    }) +
    label(sign, 50, 86, 'title', { size: 34, width: 6, fill: '#ffe9a0', stroke: '#6a1a0c' }) +
    star(84, 60, 10) +
    star(15, 68, 7)
  );
};

/** A straw butt of the archery ground, with an arrow in its heart. */
export const strawButt = () => {
  const bindings = Array.from({ length: 12 }, (_, i) => place(46, 50, line('M0,-40 V-30', '#9a6420', 3), 1, i * 30));
  const arrow =
    line('M0,0 H54', '#3a1d08', 9) +
    line('M0,0 H54', '#e8b86a', 4) +
    blob('M32,0 L42,-11 H60 L52,0 L60,11 H42 Z', '#3fae86', { rim: 4, inside: line('M32,0 H54', '#eafff4', 2.4) });
  return (
    blob(['M28,70 L16,97 H26 L40,72 Z', 'M64,70 L76,97 H66 L52,72 Z'], '#8a5226', { rim: 4.5 }) +
    blob(disc(46, 50, 39), '#e8bc5c', { rim: 5.5, top: 0.4, inside: bindings.join('') }) +
    blob(disc(46, 50, 28), '#fff0c8', { rim: 3.4, rimColour: '#7a4a14', bottom: 0.16 }) +
    circle(46, 50, 20, { stroke: '#c8322e', width: 5 }) +
    blob(disc(46, 50, 10), '#d8402e', { rim: 3 }) +
    place(47, 49, arrow, 1, -40)
  );
};
