/** Two stalls of the lantern fair: the card table and the turntable. */
import { colours } from '../../../draw/colour';
import { glow, rays } from '../../../draw/glow';
import { radial } from '../../../draw/paint';
import { blob, disc, edge, line, path, place, roundRect } from '../../../draw/shape';
import { label } from '../../../draw/text';
import { heap } from '../../artifacts/treasury/vault';
import type { Entry, Picture } from '../../picture';
import { lantern } from '../../scene/building';
import { stand } from '../../scene/summit';
import { wheel } from '../hunt';
import { eventScene, FAIR } from './places';

const WOOD = '#6a2418';
/**
 * The drawings below count in these points, with the card's middle at 52,59.
 */
const CARD = { width: 104, height: 118 };
/**
 * Back and faces are built on this one outline, so they cover the same area and one can take the
 * other's place without a shift. It leaves 3 points around it for the rim.
 */
const OUTLINE = roundRect(3, 3, 98, 112, 11);

/** The grand prize stands in a gilded moon above the table, whose cloth takes twenty cards. */
const cardTable = () =>
  rays(320, 290, 210, 18, '#fff0b0', 0.4) +
  glow(320, 290, 150, '#ffd860', 0.9) +
  stand({ hero: '铁扇公主', x: 468, y: 416, height: 195 }) +
  blob(disc(320, 290, 78), '#7a1430', { rim: 4 }) +
  glow(320, 290, 78, '#ffb040', 0.8) +
  edge(disc(320, 290, 76), 7) +
  blob(roundRect(14, 376, 612, 560, 26), WOOD, { rim: 4 }) +
  path(roundRect(28, 390, 584, 540, 16), {
    fill: radial(
      [
        [0, '#5a2a7a'],
        [1, '#24103c'],
      ],
      0.5,
      0.45,
      0.7,
    ),
  }) +
  edge(roundRect(28, 390, 584, 540, 16), 4);

/** The turntable hangs from the beam on which the page's tabs stand. */
const wheelStall = () =>
  blob('M250,700 H390 L430,800 H210 Z', WOOD, { rim: 4 }) +
  place(320, 540, wheel('#8a2a8c')) +
  blob(roundRect(40, 274, 560, 16, 8), WOOD, { rim: 3 }) +
  edge('M52,282 H588', 3) +
  lantern(62, 330, 0.9) +
  lantern(578, 330, 0.9) +
  place(60, 790, heap(130, 100)) +
  stand({ hero: '六耳猕猴', x: 570, y: 800, height: 170 });

/**
 * Four brackets, mirrored about the card's middle: 14 and 90 add up to its width of 104, 14 and
 * 104 to its height of 118. A new size of card needs new numbers here.
 */
const corners = (colour: string) => line('M14,30 V14 H30 M90,30 V14 H74 M14,88 V104 H30 M90,88 V104 H74', colour, 2.5);

/**
 * Nine rows of waves, from y 20 to 108, each five arcs of 16 long and so from x 12 to 92, within
 * the gilded frame that starts at 8. The lozenge is filled after them and hides the waves in the
 * middle, which keeps the sign on it readable.
 */
const back = () =>
  blob(OUTLINE, '#c4283a', { rim: 3.5, top: 0.3 }) +
  line(
    Array.from({ length: 9 }, (_, row) => `M12,${20 + row * 11}${' q8,-10 16,0'.repeat(5)}`).join(' '),
    '#ff9a7a',
    1.2,
    0.4,
  ) +
  edge(roundRect(8, 8, 88, 102, 7), 2.5) +
  corners(colours.gold) +
  blob('M52,20 L89,59 L52,98 L15,59 Z', '#7a1020', { rim: 2 }) +
  edge('M52,20 L89,59 L52,98 L15,59 Z', 3) +
  label('福', 52, 73, 'banner', { size: 40, width: 4 });

/**
 * The first call picks the colours, the second draws. The middle stays blank but for the paper.
 */
const face = (paper: string, ink: string) => () =>
  blob(OUTLINE, paper, { rim: 3.5, top: 0.4 }) + line(roundRect(8, 8, 88, 102, 7), ink, 1.5);

/**
 * Light and rays have a radius of 110, half of the 220 points of the picture, so that they reach
 * its edges but not beyond.
 */
const shine = () => glow(110, 110, 110, '#ffd24a', 1) + rays(110, 110, 110, 12, '#fffbe0', 1);

/**
 * `typeof CARD` stands for any pair of numbers, which lets the square shine through as well as the
 * cards.
 */
const piece = (name: string, size: typeof CARD, draw: () => string): Picture => ({
  address: `fanpai/${name}.png`,
  ...size,
  draw,
});

/**
 * The two scenes are pictures of their own, while the parts of the cards share an atlas.
 */
export const entries: Entry[] = [
  {
    pictures: [
      eventScene('fanpai_board', FAIR, '翻牌寻宝', cardTable),
      eventScene('fanpai_wheel', FAIR, '幸运夺宝', wheelStall),
    ],
  },
  {
    atlas: 'res/atlas/fanpai.atlas',
    pictures: [
      piece('back', CARD, back),
      piece('face', CARD, face('#f6e8c8', '#b8884a')),
      piece('face_grand', CARD, face('#ffc830', '#fffbe0')),
      piece('shine', { width: 220, height: 220 }, shine),
    ],
  },
];
