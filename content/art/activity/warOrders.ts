/** The war orders: a camp for the daily one, the tower for the other, and the track of their levels. */

import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { blob, circle, disc, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { coins } from '../common/coins';
import { order } from '../common/tokens';
import { chest } from '../kit/chest';
import { type Entry, type Picture, picturesAt } from '../picture';
import { banner as flag, hall, lanternRope } from '../scene/building';
import { sparks } from '../scene/nature';
import { stand } from '../scene/summit';
import { banner } from './banner';
import { brocade } from './festive';

const CRIMSON = '#a82c2c';
const INDIGO = '#3c4a9c';
const GOLD = '#f2b92e';
const JADE = '#3f8a6a';

/** The track, and where its free and its gilded column lie. */
const TRACK = { width: 548, row: 92, head: 36, rail: 44 };
/**
 * Covers x 88 to 192. The paid column starts at 196, so a strip of 4 shows between the two. The 88
 * points before it belong to the rail, whose middle at 44 is half of that.
 */
const FREE = { x: 88, width: 104 };
/**
 * Ends at 400 and leaves 148 of the track's 548 free on its right. The row, the head and the width
 * of the plate picture are all taken from here, so a change of width reaches all three.
 */
const PAID = { x: 196, width: 204 };

const piece = picturesAt('zhanling/');

const strip = (name: string, width: number, draw: () => string): Picture => ({
  address: `res/ui/${name}.png`,
  width,
  height: 150,
  scale: 1.5,
  room: 80,
  draw,
});

/**
 * The same colour stands at both ends and the palest in the middle. It runs across and not down,
 * so that rows set one above another show no step in the gold.
 */
const gilding = () =>
  gradient(
    [
      [0, '#e8a838'],
      [0.5, '#ffeeb0'],
      [1, '#e8a838'],
    ],
    0,
    0,
    1,
    0,
  );

/** One level's share of the track. Rows join without a seam. */
function row(): string {
  // Uprights run the full height with no caps at their ends, which is what lets rows meet. The
  // border lines are moved inwards by half their width: 4 wide at x + 2 covers 196 to 200. Only
  // the foot has a rule, at h - 1, so two rows share one divider and not a double one.
  const { width, row: h, rail } = TRACK;
  return (
    rect(FREE.x, 0, FREE.width, h, { fill: '#dcecd0' }) +
    rect(PAID.x, 0, PAID.width, h, { fill: gilding() }) +
    line(`M${PAID.x + 2},0 V${h} M${PAID.x + PAID.width - 2},0 V${h}`, '#a8641c', 4) +
    line(`M${FREE.x + 1},0 V${h} M${FREE.x + FREE.width - 1},0 V${h}`, light(JADE, 0.3), 2) +
    rect(rail - 7, 0, 14, h, { fill: '#6a4424' }) +
    rect(rail - 4, 0, 8, h, { fill: '#b89468' }) +
    line(`M${FREE.x},${h - 1} H${width}`, '#855332', 1.5, 0.35)
  );
}

function head(): string {
  // The two corners take 10 each and the margins 2 each, hence the 24 taken from the width: for
  // the free column, h80 between corners that span 90 to 190. The sides run down to 40 although
  // the head is 36 high, so the lower rim falls outside the picture and the plate seems to open
  // into the first row.
  const plate = ({ x, width }: typeof FREE, colour: string, words: string) =>
    blob(`M${x + 2},40 V12 q0,-10 10,-10 h${width - 24} q10,0 10,10 V40 Z`, colour, { rim: 3 }) +
    label(words, x + width / 2, 27, 'power', { size: 20, width: 4, fill: '#fff6dc', stroke: dark(colour, 0.6) });
  return plate(FREE, JADE, '免费') + plate(PAID, CRIMSON, '进阶');
}

/** A ring with points like a sun's, for a number. */
function medal(size: number, rim: string, face: string): string {
  // Twelve long points alternate with twelve short ones, clockwise from the top in steps of 15
  // degrees. Index 0 gives 50.0,3.0 and index 1 gives 60.1,12.3. The count must stay even, or two
  // points of one length would meet where the ring closes.
  const points = Array.from({ length: 24 }, (_, index) => {
    const [angle, reach] = [(index * Math.PI) / 12, index % 2 ? 39 : 47];
    return `${(50 + Math.sin(angle) * reach).toFixed(1)},${(50 - Math.cos(angle) * reach).toFixed(1)}`;
  });
  const drawing =
    blob(`M${points.join(' L')} Z`, rim, { rim: 4 }) +
    blob(disc(50, 50, 32), face, { rim: 3 }) +
    circle(50, 50, 28, { stroke: light(rim, 0.4), width: 1.5 });
  // Everything above is measured in a square of 100, so a medal of 72 is the same drawing at 0.72.
  return place(0, 0, drawing, size / 100);
}

const gift = () => glow(40, 40, 40, '#fff0a0', 0.9) + place(4, 2, chest('open'), 0.72);

/**
 * The flags stand 56 from either end of a strip of 480. The words come last, as the rays and both
 * flags would otherwise cover them.
 */
const decree = () =>
  rays(240, 76, 260, 20, '#ffe9a0', 0.25) +
  flag(56, 150, 0.9, GOLD, true) +
  flag(424, 150, 0.9, GOLD) +
  place(70, 30, order(), 0.9) +
  place(348, 50, coins.gem(), 0.58) +
  label('荣耀进阶', 246, 94, 'banner', { size: 46, width: 10, stroke: dark(CRIMSON, 0.7) });

/**
 * The middle figure is drawn last, taller and 2 points lower, so it stands in front of the two
 * beside it. All three keep to the right, which leaves the left part to the lanterns.
 */
const crowd = () =>
  brocade(548, 150, '#c8501e', glow(430, 90, 140, '#ffe0a0', 0.8) + lanternRope(10, 12, 330, 12, 7, 0.4)) +
  stand({ hero: '韩湘子', x: 366, y: 136, height: 96 }) +
  stand({ hero: '蓝采和', x: 492, y: 136, height: 96 }) +
  stand({ hero: '虞姬', x: 430, y: 138, height: 104 });

export const entries: Entry[] = [
  {
    pictures: [
      banner('zhanling_richang', {
        headline: '日常战令',
        colour: CRIMSON,
        hero: '哪吒',
        stance: { x: 456, y: 322, height: 196 },
        scene: () => flag(596, 410, 1.6, GOLD) + sparks('war order', 20, 300, 110, 330, 240, '#ffe9a0'),
      }),
      banner('zhanling_pata', {
        headline: '爬塔战令',
        colour: INDIGO,
        setting: 'night',
        hero: '真武大帝',
        stance: { x: 462, y: 322, height: 186 },
        // The hall is built at 0,0 and moved afterwards, so that the scale of 0.62 shrinks it
        // towards its own origin and does not shift it away from 596,410.
        scene: () => place(596, 410, hall(0, 0, 130, 5, { roof: '#7a54c8', taper: 0.86 }).drawing, 0.62),
      }),
      strip('zhanling_goumai', 480, () => brocade(480, 150, CRIMSON, decree())),
      strip('zhanling_fuli', 548, crowd),
    ],
  },
  {
    atlas: 'res/atlas/zhanling.atlas',
    pictures: [
      piece('row', TRACK.width, TRACK.row, row),
      piece('head', TRACK.width, TRACK.head, head),
      piece('rail', 8, 8, () => rect(0, 0, 8, 8, { fill: colours.gold })),
      piece('veil', 8, 8, () => rect(0, 0, 8, 8, { fill: '#3a1d08', alpha: 0.25 })),
      piece('plate', PAID.width, 84, () =>
        path(roundRect(2, 2, PAID.width - 4, 80, 10), { fill: gilding(), stroke: '#a8641c', width: 3 }),
      ),
      piece('medal', 96, 96, () => medal(96, GOLD, CRIMSON)),
      piece('medal_far', 72, 72, () => medal(72, '#b8a488', '#6a5a4c')),
      piece('gift', 80, 80, gift),
    ],
  },
];
