/** The windows of the first charges: a stage in the heavenly palace, and a courtier with his riches at sunrise. */
import { colours, dark } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { gradient } from '../../draw/paint';
import { random } from '../../draw/random';
import { blob, circle, disc, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { superFirstCharges } from '../../tables/activity/recharge/firstCharges';
import { coins } from '../common/coins';
import { magnifier } from '../common/keepsakes';
import { ingot } from '../common/tokens';
import { roundButton } from '../kit/buttons';
import { chest } from '../kit/chest';
import { ribbon } from '../kit/frames';
import { type Entry, picturesAt } from '../picture';
import { hall, lantern } from '../scene/building';
import { cloud, crane, mountains, sparks } from '../scene/nature';
import { stand } from '../scene/summit';
import { brocade } from './festive';

const RED = '#b8281e';
const TEAL = '#1f8a8e';

/** Ingots, jade and coins that lie about a point, the nearer ones last. */
function hoard(seed: string, count: number, x: number, y: number, spread: number): string {
  // A fixed seed for each heap gives each its own scatter. Heaps that share seed, count and spread
  // would look alike.
  const next = random(seed);
  return Array.from({ length: count }, (_, index) => {
    // Runs from 1 / count for the piece at the back to 1 for the one in front. A count of 0 makes
    // an empty list, so there is no division by zero.
    const near = (index + 1) / count;
    // The cycle of four makes every second piece an ingot, with gold and gems by turns between
    // them. The remainder stays within 0 to 3, so the entry exists.
    const piece = [ingot, coins.gold, ingot, coins.gem][index % 4]!();
    // The heap narrows and rises towards the back. With 9 pieces and a spread of 130, the first is
    // scattered over about 61 and lifted by about 19, the last over the full 130 with no lift.
    // Only one random value is used per piece, for the sideways place.
    return place(x - 22 + (next() - 0.5) * spread * (0.4 + near * 0.6), y - 44 - (1 - near) * count * 2.4, piece, 0.44);
  }).join('');
}

/**
 * The side wall ends in half an ellipse with radii 270 and 40, the same as the top disc, and is 22
 * high. The two have to be changed together, or a gap opens at the rim.
 */
const dais = () =>
  blob('M30,474 v22 a270,40 0 0 0 540,0 v-22 Z', dark(RED, 0.3)) +
  blob(disc(300, 474, 270, 40), '#f2c45a') +
  path(disc(300, 474, 246, 33), { fill: '#d8482e', stroke: '#fff0b0', width: 3 }) +
  path(disc(300, 474, 210, 25), { stroke: '#ffd98a', width: 2.5, dash: '16 9' });

/**
 * The floor is painted after halls and clouds and cuts off whatever reaches below 470. The dais
 * follows so that its back half, above that line, stays visible. Hanging lanterns and the corner
 * heap come last, in front of everything, and the title lies outside the clip of brocade().
 */
const palace = () =>
  brocade(
    600,
    900,
    RED,
    glow(300, 340, 300, '#ffd070', 0.9) +
      circle(300, 336, 140, { fill: '#fff0c0', alpha: 0.55, stroke: '#fff6dc', width: 5 }) +
      hall(60, 440, 130, 3, { roof: '#e0a030' }).drawing +
      hall(540, 440, 130, 3, { roof: '#e0a030' }).drawing +
      cloud(-20, 450, 1.8, 0.9, '#ffe0c0') +
      cloud(400, 450, 1.8, 0.9, '#ffe0c0') +
      rect(0, 470, 600, 430, {
        fill: gradient([
          [0, dark(RED, 0.25)],
          [1, dark(RED, 0.68)],
        ]),
      }) +
      dais() +
      sparks('first charge', 34, 20, 20, 560, 420, '#fff0b0') +
      lantern(70, 30, 0.9) +
      lantern(512, 30, 0.9) +
      hoard('corner', 9, 96, 890, 130),
  ) + label('超值首充', 300, 96, 'banner', { size: 84, width: 14, stroke: dark(RED, 0.72) });

/**
 * Two heaps stand at 86 and 454, equally far from the sides of a picture 540 wide, and leave the
 * middle free. Each has 5 + 2 * tier pieces, so 7 in the first tier and 11 in the third, and a
 * chest behind it from the second tier on. The seed holds tier and side, which keeps the two heaps
 * from being copies.
 */
const treasure = (tier: number) => () =>
  [86, 454]
    .map(
      (x) => (tier > 1 ? place(x - 54, 4, chest('open'), 0.9) : '') + hoard(`${tier} ${x}`, 5 + tier * 2, x, 138, 130),
    )
    .join('');

const salesLine = (text: string) => () =>
  ribbon(560, '#7a2aa8') + label(text, 280, 43, 'button', { size: 27, fill: '#ffe9a0', width: 6, stroke: '#2c0c44' });

const dayCard = () =>
  path(roundRect(2, 2, 176, 146, 14), { fill: '#fff0d0', stroke: '#5a2a08', width: 4 }) +
  path('M4,48 V16 Q4,4 16,4 H164 Q176,4 176,16 V48 Z', { fill: '#e0862a' }) +
  line('M4,48 H176', colours.gold, 4) +
  path(roundRect(6, 6, 168, 138, 10), { stroke: '#ffe9a0', width: 2 });

/**
 * The text is centred on 95, the middle of the box from 18 to 172, and not on the middle of the
 * picture, because the pointed tail takes up the left edge.
 */
const saleHint = () =>
  blob('M4,34 L18,24 V16 Q18,5 30,5 H160 Q172,5 172,16 V52 Q172,63 160,63 H30 Q18,63 18,52 V44 Z', '#ffe9a0', {
    rim: 3,
  }) +
  ['限时抢购礼包', '也计入充值']
    .map((text, row) => label(text, 95, 30 + row * 23, 'smallButton', { size: 19, width: 4 }))
    .join('');

/**
 * The lower ground is drawn after figure and riches. It starts at 396, so it hides the foot of the
 * heap at 404 while the figure's feet at 392 stay just above the line. The labels are centred on
 * 161, the middle of the dark panel from 36 to 286. Only the unit is drawn in the row at 278, set
 * right of the middle; no sum is part of the picture.
 */
const sunrise = () =>
  brocade(
    600,
    700,
    TEAL,
    rays(440, 220, 420, 20, '#fff6d0', 0.3) +
      glow(440, 220, 230, '#ffe9a0', 0.9) +
      circle(440, 200, 120, { fill: '#ffb44a', stroke: '#fff0c0', width: 5 }) +
      mountains('daily charge', 600, 400, 110, '#2f9a94', '#a8e0d0') +
      crane(330, 50, 0.7) +
      cloud(250, 360, 1.4, 0.85) +
      stand({ hero: '曹国舅', x: 456, y: 392, height: 310 }) +
      hoard('wealth', 14, 470, 404, 230) +
      rect(0, 396, 600, 304, { fill: dark(TEAL, 0.55) }) +
      line('M0,396 H600', colours.gold, 4) +
      path(roundRect(36, 166, 250, 186, 18), { fill: dark(TEAL, 0.7), alpha: 0.6, stroke: '#ffe9a0', width: 2 }) +
      sparks('wealth', 20, 300, 30, 280, 300, '#fff6c8'),
  ) +
  label('每日首充', 34, 122, 'banner', { size: 76, width: 13, align: 'start', stroke: dark(TEAL, 0.75) }) +
  label('今日再充值', 161, 210, 'title', { size: 34, width: 6 }) +
  label('元', 206, 278, 'title', { size: 40, width: 6 }) +
  label('即可领取豪礼', 161, 332, 'title', { size: 30, width: 6 });

const piece = picturesAt('shouchong/', { scale: 1.5 });

/**
 * Each row of the table yields two pictures, numbered from 1 in table order, so reordering the
 * rows changes which tier a file shows. filter(Boolean) drops an absent name before joining: two
 * names get the mark between them, a single one stands without it. The number also sets the tier,
 * so later rows get larger heaps.
 */
const tierPictures = superFirstCharges.rows.flatMap(({ title, oneName, towName }, index) => [
  piece(`treasure${index + 1}`, 540, 140, treasure(index + 1)),
  piece(`line${index + 1}`, 560, 72, salesLine(`累充${title} 送五星${[oneName, towName].filter(Boolean).join('、')}`)),
]);

export const entries: Entry[] = [
  {
    pictures: [
      { address: 'res/ui/shouchong_super.png', width: 600, height: 900, scale: 1.5, room: 120, draw: palace },
      { address: 'res/ui/shouchong_daily.png', width: 600, height: 700, scale: 1.5, room: 120, draw: sunrise },
    ],
  },
  {
    atlas: 'res/atlas/shouchong.atlas',
    pictures: [
      ...tierPictures,
      piece('day', 180, 150, dayCard),
      piece('sale', 176, 68, saleHint),
      piece('look', 56, 56, () => roundButton(56, '#2f6fb0', place(13, 12, magnifier(), 0.3))),
    ],
  },
];
