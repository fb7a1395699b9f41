/** The level packages: a feast for their window, and steps with a chest on each for their page in the hub. */

import { colours, dark } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { line, place, rect } from '../../draw/shape';
import { label } from '../../draw/text';
import { gift } from '../common/keepsakes';
import { chest } from '../kit/chest';
import type { Entry } from '../picture';
import { lanternRope } from '../scene/building';
import { cloud, island, petals, sparks } from '../scene/nature';
import { stand } from '../scene/summit';
import { banner } from './banner';
import { brocade } from './festive';

const ROSE = '#c8386a';

/**
 * The dark ground begins at 322 and is painted after the hero, who stands at 346, so it hides the
 * feet. The gold line covers the border between the two. The rope starts at -10 and ends at 610 to
 * hide its ends.
 */
const feast = () =>
  brocade(
    600,
    880,
    ROSE,
    glow(460, 190, 230, '#ffe0a8', 0.9) +
      lanternRope(-10, 6, 610, 12, 11, 0.42) +
      cloud(300, 310, 1.6, 0.8, '#ffe0e0') +
      stand({ hero: '红孩儿', x: 470, y: 346, height: 280, right: true }) +
      place(322, 250, gift(), 0.76) +
      petals('feast', 26, 0, 40, 600, 260, '#ffe27a') +
      sparks('feast', 20, 300, 40, 290, 240, '#fff6dc') +
      rect(0, 322, 600, 560, { fill: dark(ROSE, 0.55) }) +
      line('M0,322 H600', colours.gold, 4),
  ) + label('升级就送一百抽', 38, 184, 'title', { size: 38, width: 7, align: 'start', stroke: dark(ROSE, 0.7) });

/**
 * Place, size and state of the chest, from the smallest step to the largest. `as const` keeps the
 * states as literal types and each row as a tuple of four.
 */
const STEPS = [
  [372, 356, 0.5, 'closed'],
  [452, 312, 0.62, 'ready'],
  [540, 268, 0.95, 'open'],
] as const;

/**
 * Painted from the last step to the first, so the lower and smaller ones lie in front.
 * `toReversed` makes a copy and leaves `STEPS` as it is. All offsets grow with the size: the first
 * step, 0.5 at 372,356, has its chest at 372 - 30 = 342 and 356 - 54 = 302.
 */
const ascent = () =>
  STEPS.toReversed()
    .map(
      ([x, y, size, state]) =>
        island(x, y, 150 * size) +
        glow(x, y - 50 * size, 90 * size, '#fff6c8') +
        place(x - 60 * size, y - 108 * size, chest(state), size),
    )
    .join('');

export const entries: Entry[] = [
  {
    pictures: [
      { address: 'res/ui/baichou_bg.png', width: 600, height: 880, scale: 1.5, room: 120, draw: feast },
      banner('dengjilibao', { headline: '等级礼包', colour: '#3f9ad8', setting: 'peaks', scene: ascent }),
    ],
  },
];
