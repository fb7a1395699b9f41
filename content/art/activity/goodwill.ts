/** The windows that ask a favour of the player: to share, to invite, to recommend, to answer questions. */

import { colours, dark, light } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { clipped } from '../../draw/paint';
import { blob, disc, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { gift, moonGate, scroll } from '../common/keepsakes';
import { letter } from '../common/signs';
import { star } from '../kit/marks';
import type { Entry, Picture } from '../picture';
import { cloud, crane, mountains, petals, pine } from '../scene/nature';
import { stand } from '../scene/summit';
import { banner } from './banner';
import { brocade } from './festive';

/**
 * Shared by the picture's width in `favour` and by the drawing in `paint`, so the two agree. The
 * places of hero and token are plain numbers and would not follow a change.
 */
const W = 600;
/** The scene ends here, and a sheet of paper begins. */
const SHEET = 290;
/**
 * Used by the window of the questions and by the strip drawn in `desk`, so that both have one
 * tone.
 */
const SURVEY = '#5a7a4a';

/**
 * Holds what differs between the windows; `paint` sets the rest.
 */
interface Favour {
  headline: string;
  colour: string;
  hero: string;
  /**
   * Only the sheet grows with this, since all that stands above it has fixed places. It must be
   * well above `SHEET` + 22, or nothing is left for the sheet.
   */
  height: number;
  /** What lies below the headline. */
  token: string;
}

function paint({ headline, colour, hero, height, token }: Favour): string {
  // Leaves 20 on either side and 22 below: a window 650 high gets a sheet of 650 - 290 - 22 = 338,
  // one of 900 gets 588.
  const sheet = roundRect(20, SHEET, W - 40, height - SHEET - 22, 16);
  // Later parts cover earlier ones. The mountains reach 10 and the hero 26 below the top of the
  // sheet, and the sheet comes after them to hide their feet. The headline also goes to
  // `mountains` and `petals` as their first argument, so here it is more than a text.
  const scene =
    glow(450, 170, 220, '#fff0c0', 0.7) +
    mountains(headline, W, SHEET + 10, 120, dark(colour, 0.2), colour) +
    cloud(90, 270, 1.1, 0.6) +
    crane(290, 190, 0.7) +
    petals(headline, 22, 20, 20, 560, 260) +
    stand({ hero, x: 455, y: SHEET + 26, height: 250 }) +
    glow(170, 214, 90, '#fff0c0', 0.7) +
    place(118, 160, token, 1.08) +
    blob(sheet, colours.paperHigh, { rim: 3 }) +
    path(sheet, { fill: colours.paperHigh, stroke: colours.gold, width: 3 });
  // The scene goes into the brocade, while the headline is added afterwards and so lies over
  // everything else.
  return (
    brocade(W, height, colour, scene) +
    label(headline, 36, 124, 'banner', { size: 74, width: 14, align: 'start', stroke: dark(colour, 0.72) })
  );
}

/**
 * `look.height` sets the height of the picture and, through `paint`, the length of the sheet, so a
 * window is resized in one place.
 */
const favour = (name: string, look: Favour): Picture => ({
  address: `res/ui/${name}_bg.png`,
  width: W,
  height: look.height,
  scale: 1.5,
  room: 90,
  draw: () => paint(look),
});

/**
 * Ties the steps of `threeSteps` to the window of the invitation, which has the same colour.
 */
const ROSE = '#c8506a';
/**
 * For the banner `tuijianma` and for the meeting that belongs to it.
 */
const INDIGO = '#4a5ab0';

/**
 * The width is fixed at 520, and each drawing must fit it by its own numbers. In `threeSteps` the
 * discs have their middles at 84, 260 and 436, and the last ends at 436 + 54 = 490.
 */
const inset = (name: string, height: number, draw: () => string): Picture => ({
  address: `res/ui/${name}.png`,
  width: 520,
  height,
  scale: 1.5,
  room: 60,
  draw,
});

/** What to do for the gift of the collection. */
const threeSteps = () =>
  [
    [star(50, 50, 44), '加入收藏'],
    [moonGate(), '从收藏进入'],
    [gift(), '领取好礼'],
  ]
    .map(([drawing, words], step) =>
      place(
        84 + step * 176,
        60,
        blob(disc(0, 0, 54), light(ROSE, 0.7), { rim: 4, rimColour: colours.gold }) +
          place(-35, -36, drawing!, 0.7) +
          label(words!, 0, 88, 'head', { size: 23 }) +
          (step > 0 ? blob('M-108,-7 h20 v-10 l20,17 l-20,17 v-10 h-20 Z', colours.gold, { rim: 3 }) : ''),
      ),
    )
    .join('');

/** Two friends who meet under the pines. */
function meeting(): string {
  // Keeps 4 from each side of the 520 × 340 picture, which leaves room for the outer half of the
  // gold line.
  const window = roundRect(4, 4, 512, 332, 18);
  // The scene is built around x 260: the pines stand 236 to either side of it and the heroes 120.
  // The meadow begins at 286, above the foot of the mountains at 290, and covers it.
  const scene =
    rect(0, 0, 520, 340, { fill: light(INDIGO, 0.72) }) +
    glow(260, 130, 200, '#fff0c0', 0.9) +
    mountains('meeting', 520, 290, 150, light(INDIGO, 0.25), light(INDIGO, 0.65)) +
    rect(0, 286, 520, 54, { fill: '#8fc25a' }) +
    pine(24, 310, 1.3) +
    pine(496, 310, 1.3, true) +
    crane(250, 60, 0.8) +
    stand({ hero: '张果老', x: 140, y: 318, height: 190, right: true }) +
    stand({ hero: '铁拐李', x: 380, y: 318, height: 190 }) +
    place(224, 120, scroll(), 0.72);
  // The frame is drawn outside the clip, because inside it the outer half of the line would be cut
  // off.
  return clipped(window, scene) + path(window, { stroke: colours.gold, width: 4 });
}

/** Above the questions. */
const desk = () =>
  brocade(
    532,
    130,
    SURVEY,
    glow(430, 70, 130, '#fff0c0', 0.7) +
      mountains('desk', 532, 130, 60, dark(SURVEY, 0.2), SURVEY) +
      petals('desk', 12, 10, 10, 500, 110) +
      place(26, 30, scroll(), 0.68) +
      stand({ hero: '崔判官', x: 446, y: 150, height: 122 }),
  ) + label('畅所欲言', 236, 84, 'banner', { size: 54, width: 11, stroke: dark(SURVEY, 0.72) });

/**
 * The tokens are drawn as soon as this list is built, since `letter()`, `gift()` and `scroll()`
 * are called here. The windows themselves wait for their `draw`. The strip `wenjuan_ti` is written
 * out because it is 532 wide and `inset` gives 520.
 */
export const entries: Entry[] = [
  {
    pictures: [
      favour('fenxiang', { headline: '在线分享', colour: '#2f8fb0', hero: '精卫', height: 650, token: letter() }),
      favour('yaoqing', { headline: '呼朋唤友', colour: ROSE, hero: '小青', height: 900, token: gift() }),
      inset('shoucang_steps', 160, threeSteps),
      banner('tuijianma', { headline: '仙友引荐', colour: INDIGO, setting: 'blossom', hero: '云中子' }),
      inset('tuijianma_meeting', 340, meeting),
      favour('wenjuan', { headline: '问卷调查', colour: SURVEY, hero: '崔判官', height: 630, token: scroll() }),
      { address: 'res/ui/wenjuan_ti.png', width: 532, height: 130, scale: 1.5, room: 200, draw: desk },
    ],
  },
];
