/**
 * The silk that hangs from the beam of the activities' tabs, of which a short phone shows the first 24 points and a long
 * one 96, and a shorter one for the top of halls.
 */
import { colours } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { blob, circle, disc, edge, line, path, place, rect, repeated } from '../../draw/shape';
import type { Entry } from '../picture';

const [W, H] = [640, 130];
const LAPPETS = 8;
const LAPPET = W / LAPPETS;
const SILK = '#9c2a1e';

const HEM = 'M0,34 C0,54 18,58 26,56 Q32,66 40,70 Q48,66 54,56 C62,58 80,54 80,34';
const CURL = 'M0,50 C-4,42 -18,48 -18,38 C-18,30 -7,30 -8,37';

const lappet = () =>
  place(0, 6, path(`${HEM} V0 H0 Z`, { fill: '#000000', alpha: 0.35 })) +
  path(`${HEM} V0 H0 Z`, {
    fill: gradient([
      [0, '#3c0e0a'],
      [0.5, SILK],
    ]),
  }) +
  edge(HEM, 2.5) +
  [1, -1].map((side) => place(LAPPET / 2, 0, line(CURL, colours.gold, 2, 0.8), side)).join('') +
  circle(LAPPET / 2, 33, 2.5, { fill: colours.gold });

const tassel = () =>
  line('M0,34 V62', colours.gold, 2) +
  blob('M-3,64 H3 L7,88 H-7 Z', SILK, { rim: 2 }) +
  blob(disc(0, 62, 5), colours.jade, { rim: 2 });

const silk = () =>
  repeated(LAPPETS + 1, (index) => place(index * LAPPET, 0, tassel())) +
  repeated(LAPPETS, (index) => place(index * LAPPET, 0, lappet()));

const valance = () => rect(0, 0, W, H, { fill: '#2c160c' }) + silk();

export const entries: Entry[] = [
  {
    pictures: [
      { address: 'res/ui/huodong_valance.jpg', width: W, height: H, draw: valance },
      { address: 'res/ui/valance.png', width: W, height: 72, draw: () => place(0, 0, silk(), 1, 0, 0.78) },
    ],
  },
];
