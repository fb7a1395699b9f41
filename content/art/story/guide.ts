/** The scroll on which the guide's tips stand. */
import { colours } from '../../draw/colour';
import { blob, circle, line, roundRect } from '../../draw/shape';
import type { Entry } from '../picture';

const [WIDTH, HEIGHT] = [120, 76];

/**
 * The red sleeve is shorter than the gold rod, 10 to 66 against 3 to 73, so 7 of gold stands out
 * at either end.
 */
const roller = (x: number) =>
  blob(roundRect(x - 5, 3, 10, HEIGHT - 6, 4), colours.gold, { rim: 3.5 }) +
  blob(roundRect(x - 10, 10, 20, HEIGHT - 20, 6), colours.red, { rim: 4 }) +
  line(`M${x - 8},18 h16 M${x - 8},${HEIGHT - 18} h16`, colours.gold, 2.5) +
  circle(x, HEIGHT / 2, 3.5, { fill: colours.goldHigh });

/**
 * The paper runs from 14 to 106. The rollers at 15 and 105 come last, to cover its cut ends.
 */
const scroll = () =>
  blob(roundRect(14, 12, WIDTH - 28, HEIGHT - 24, 2), colours.paperHigh, { rim: 4 }) +
  line(`M20,17 H${WIDTH - 20} M20,${HEIGHT - 17} H${WIDTH - 20}`, colours.gold, 2) +
  roller(15) +
  roller(WIDTH - 15);

export const entries: Entry[] = [
  {
    atlas: 'res/atlas/yindao.atlas',
    pictures: [{ address: 'yindao/img_tip.png', width: WIDTH, height: HEIGHT, draw: scroll }],
  },
];
