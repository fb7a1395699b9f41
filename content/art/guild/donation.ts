/** The court where members donate, and the three kinds of gift. */
import { dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped } from '../../draw/paint';
import { blob, disc, edge, place, rect, roundRect } from '../../draw/shape';
import { HEAP_COUNT, heap, pile } from '../activity/recharge/heaps';
import { coins } from '../common/coins';
import type { Entry } from '../picture';
import { balustrade, lanternRope } from '../scene/building';
import { cloud, mountains, pine, sky, sparks } from '../scene/nature';
import { BUILDINGS } from './hall/buildings';

/**
 * Makes four framed pictures for the donation page: a court with the guild's cauldron, and three
 * heaps of gifts in front of coloured rays. Each scene is clipped to a rounded frame set 2 inside
 * the picture, and the border is drawn afterwards, outside the clipping, so that its full width
 * remains.
 */
function framed(name: string, width: number, height: number, draw: () => string) {
  const frame = roundRect(2, 2, width - 4, height - 4, 12);
  return {
    address: `lianmeng_juanxian/${name}.png`,
    width,
    height,
    room: 200,
    draw: () => clipped(frame, draw()) + edge(frame, 3),
  };
}

/**
 * The third item of a building's entry is its drawing; width and height are skipped. The court
 * thus shows the same cauldron as the guild's seat, and a change there appears here too.
 */
const [, , cauldron] = BUILDINGS.donate;

const court = () =>
  sky(548, 264, [
    [0, '#4a3a8c'],
    [0.4, '#e88a78'],
    [0.7, '#ffdc9c'],
  ]) +
  rays(274, 100, 320, 20, '#fff3c0', 0.2) +
  mountains('gifts', 548, 190, 120, '#8a6aa8', '#f4c8b0') +
  cloud(40, 120, 0.7, 0.7) +
  cloud(420, 100, 0.8, 0.7) +
  pine(24, 186, 0.7) +
  pine(524, 186, 0.7, true) +
  rect(0, 184, 548, 80, { fill: '#b89c84' }) +
  balustrade(-4, 552, 186, 20) +
  lanternRope(0, 8, 190, 4, 3) +
  lanternRope(358, 4, 548, 8, 3) +
  place(274, 210, cauldron(), 1.12);

/**
 * The things must be drawn around the middle of their foot, as that point is set on the red cloth
 * at 80,122. They come after the cloth and before the sparks. The third gift takes its heap by
 * counting back from HEAP_COUNT, so adding heaps changes which one is shown.
 */
const gift = (colour: string, things: string) =>
  sky(160, 136, [
    [0, dark(colour, 0.55)],
    [1, colour],
  ]) +
  rays(80, 80, 110, 14, light(colour, 0.8), 0.3) +
  glow(80, 80, 66, light(colour, 0.7), 0.9) +
  blob(disc(80, 122, 70, 14), '#b53c2c', { rim: 3 }) +
  place(80, 122, things) +
  sparks(colour, 7, 10, 10, 140, 60, '#fff6c0');

export const entries: Entry[] = [
  {
    atlas: 'res/atlas/lianmeng_juanxian.atlas',
    pictures: [
      framed('court', 548, 264, court),
      framed('gift1', 160, 136, () => gift('#3f9a64', pile(coins.gold, [3, 2, 1], 48))),
      framed('gift2', 160, 136, () => gift('#3a7ad8', pile(coins.gem, [3, 2, 1], 48))),
      framed('gift3', 160, 136, () => gift('#9450dc', place(0, 0, heap(HEAP_COUNT - 2), 0.9))),
    ],
  },
];
