/** The hanging scroll on which a hero's book is shown. */
import { colours } from '../../draw/colour';
import { blob, line, rect, roundRect } from '../../draw/shape';
import type { Entry } from '../picture';
import { mountains } from '../scene/nature';

/**
 * The golden bar is 162 wide and the wood over it 144, so 9 of gold stick out at both ends as
 * knobs.
 */
const rod = (y: number) =>
  blob(roundRect(3, y + 2, 162, 9, 4), colours.gold, { rim: 3 }) +
  blob(roundRect(12, y, 144, 13, 5), colours.woodHigh, { rim: 3 });

/**
 * The rods come last to hide the ends of the sheet, which runs from 10 to 206. The landscape is
 * 120 wide and moved by 24, which keeps it between the paper's sides at 23 and 145.
 */
const scroll = () =>
  blob(roundRect(15, 10, 138, 196, 2), colours.jade, { rim: 3 }) +
  rect(23, 22, 122, 172, { fill: colours.paperHigh, stroke: colours.gold, width: 2 }) +
  `<g transform="translate(24,0)">${mountains('scroll', 120, 160, 60, '#cfd8b8', colours.paperHigh)}</g>` +
  line('M28,36 v-9 h9 M140,36 v-9 h-9 M28,180 v9 h9 M140,180 v9 h-9', colours.gold, 2) +
  rod(3) +
  rod(200);

export const entries: Entry[] = [
  {
    atlas: 'res/atlas/view_assets/books.atlas',
    pictures: [{ address: 'view_assets/books/img_juanzhou.png', width: 168, height: 216, draw: scroll }],
  },
];
