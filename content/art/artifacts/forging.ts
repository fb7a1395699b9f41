/** Pieces of the cultivation screen. */
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { around, circle, disc, edge, line, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { ribbon } from '../kit/frames';
import type { Entry } from '../picture';
import { picturesAt } from '../picture';
import { sparks } from '../scene/nature';
import { artifactLook } from './looks';
import { BRONZE, curl, flame, GOLD, gilt, solid } from './parts';

const piece = picturesAt('view_assets/artifact/forging/');

/**
 * Serves as clip, fill and outline of the trough. The outline is drawn once more after clipping,
 * since the clip would cut off its outer half. The 3 points of margin leave room for that half.
 */
const HEARTH = roundRect(3, 3, 506, 126, 16);

/** A bronze trough, in which one flame burns for each level of forging. */
const hearth = () =>
  clipped(
    HEARTH,
    path(HEARTH, {
      fill: gradient([
        [0, '#1c1024'],
        [1, '#7a2a14'],
      ]),
    }) +
      glow(256, 104, 300, '#ff8a2a', 0.55, 70) +
      sparks('hearth', 26, 10, 8, 492, 70, '#ffc86a') +
      solid('M0,96 H512 V132 H0 Z', BRONZE, { rim: 3 }) +
      Array.from({ length: 10 }, (_, index) => curl(40 + index * 48, 114, 0.8, '#c8f0dc', 2)).join(''),
  ) + edge(HEARTH, 3.5);

/**
 * The flame's foot at 54 is hidden by the bowl, which begins at 52 and is drawn later. At 0.78 the
 * flame is about 48 high and ends just below the picture's top.
 */
const lamp = () =>
  glow(24, 38, 24, '#ffc24a', 0.7) +
  flame(24, 54, 0.78) +
  gilt('M6,52 H42 Q40,65 28,66 L32,71 H16 L20,66 Q8,65 6,52 Z', { rim: 3 });

/**
 * One bent arrow, repeated after half a turn. It is drawn about 0,0 because the turning is, and
 * then moved to the middle of its square of 40.
 */
const turning = () =>
  place(
    20,
    20,
    around(2, () => edge('M-13,-4 A13.5,13.5 0 0 1 8,-11', 4) + gilt('M4,-6 L16,-4 L12,-17 Z', { rim: 2.5 })),
  );

const lines = () => [10, 20, 30].map((y) => gilt(disc(7, y, 2.6), { rim: 2.5 }) + edge(`M16,${y} H34`, 3.5)).join('');

/**
 * Centred in a picture of 300, so the rays of 150 just reach its sides.
 */
const flare = () =>
  rays(150, 150, 150, 16, '#fff3c0', 0.7) +
  glow(150, 150, 110, '#ffe27a', 0.75) +
  circle(150, 150, 104, { stroke: '#fff6d8', width: 3, alpha: 0.8 }) +
  sparks('flare', 24, 40, 40, 220, 220, '#ffffff');

/**
 * The margin of 7 holds the outer half, 5.5, of the soft line of 11; a wider line would be cut at
 * the picture's edge.
 */
const CHOSEN = roundRect(7, 7, 78, 78, 12);

/**
 * The small sword is the full artifact at a fifth: its reach of 100 becomes 20, half the picture.
 * It is found by name while drawing, so renaming that key in the table of arms makes this picture
 * throw.
 */
export const entries: Entry[] = [
  {
    atlas: 'res/atlas/view_assets/artifact/forging.atlas',
    pictures: [
      piece('img_huochi', 512, 132, hearth),
      piece('img_huo', 48, 72, lamp),
      piece('img_guang', 300, 300, flare),
      piece('img_max', 300, 72, () => ribbon(300) + label('已满级', 150, 45, 'banner', { size: 38, width: 7 })),
      piece('img_an', 76, 76, () => path(roundRect(0, 0, 76, 76, 10), { fill: '#0c0814', alpha: 0.55 })),
      piece('img_xuanzhong', 92, 92, () => line(CHOSEN, '#ffe27a', 11, 0.45) + line(CHOSEN, '#fff6c8', 4.5)),
      piece('img_shangzhen', 40, 40, () => place(20, 20, artifactLook('轩辕剑').draw(), 0.2)),
      piece('img_chongzhu', 40, 40, turning),
      piece('img_xiangqing', 40, 40, lines),
      piece(
        'img_jinengdi',
        48,
        48,
        () => path(roundRect(1, 1, 46, 46, 12), { fill: '#241626', stroke: GOLD, width: 1.5 }),
        {
          stretched: true,
        },
      ),
    ],
  },
];
