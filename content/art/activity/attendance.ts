/** The calendar of the sign-in, and the window of the first seven days. */
import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { blob, circle, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { almanac } from '../common/tokens';
import { type Entry, picturesAt } from '../picture';
import { lanternRope } from '../scene/building';
import { cloud, sparks } from '../scene/nature';
import { stand } from '../scene/summit';
import { banner } from './banner';

/**
 * Colours both the seals and the leaf of a feast day, so the two change together.
 */
const CINNABAR = '#c8281e';
const JADE = '#2f8a72';
const RED = '#b82c24';

/** The print of a seal around 0,0, 64 wide. */
export const sealPrint = (sign: string) =>
  place(
    0,
    0,
    circle(0, 0, 29, { fill: '#fff3dc', alpha: 0.72 }) +
      circle(0, 0, 29, { stroke: CINNABAR, width: 4.5 }) +
      circle(0, 0, 23.5, { stroke: CINNABAR, width: 1.5 }) +
      label(sign, 0, 13, 'banner', { size: 38, fill: CINNABAR, stroke: CINNABAR, width: 1 }),
    1,
    -14,
  );

/** A leaf of the calendar on its two rings. */
const leaf = (colour: string) => () => {
  // The sheet keeps 2 to 4 points from the edges of its 76 by 96 picture. That leaves room for the
  // outline and for the two rings, which begin at y 1.5, above the paper.
  const sheet = roundRect(2, 4, 72, 90, 7);
  return (
    path(sheet, { fill: colours.paperHigh }) +
    // The line hides the seam of the two colours, which a small screen shows as dashes.
    clipped(sheet, rect(0, 0, 76, 26, { fill: colour }) + line('M0,26 H76', dark(colour, 0.45), 2)) +
    path(sheet, { stroke: dark(colour, 0.45), width: 2 }) +
    [10, 62].map((x) => blob(roundRect(x, 1.5, 4, 10, 2), colours.gold, { rim: 2 })).join('')
  );
};

/**
 * Gives back the drawing, not its text, as `piece` wants a function. Width and height must be
 * those handed to `piece` too, since the drawing can't learn them from there.
 */
const tile =
  (w: number, h: number, colour: string, inside = () => '') =>
  () => {
    // Inset by 3, half of the outer outline's 6, so that the outline just reaches the picture's
    // edge: at a width of 128 the card runs from 3 to 125 and the line from 0 to 128.
    const card = roundRect(3, 3, w - 6, h - 6, 12);
    const face = gradient([
      [0, light(colour, 0.75)],
      [1, colour],
    ]);
    // What is `inside` comes first, so the dark strip at the top and the pale one at the bottom
    // lie over it. The pale strip starts at h - 46, which is 122 for a common day and 296 for the
    // last; the frame of the shards ends at 290, just above it. The outlines come after the
    // clipping, which would cut off their outer half.
    return (
      path(card, { fill: face }) +
      clipped(
        card,
        inside() +
          rect(0, 0, w, 36, { fill: dark(RED, 0.25) }) +
          rect(0, h - 46, w, 46, { fill: '#fff6dc', alpha: 0.85 }),
      ) +
      path(card, { stroke: colours.rim, width: 6 }) +
      path(card, { stroke: colours.gold, width: 3 })
    );
  };

/** Two heroes look out over the upper edge of a red hanging. */
function hanging(): string {
  // From 8 to 592 across and from 190 to 872 down, in a picture of 600 by 880. The outer outline
  // adds 6 on each side and still fits.
  const cloth = roundRect(8, 190, 584, 682, 26);
  const face = gradient([
    [0, light(RED, 0.2)],
    [0.4, RED],
    [1, dark(RED, 0.5)],
  ]);
  // The order makes the depth: the heroes are painted before the cloth. They stand at y 250 while
  // the cloth begins at 190, so it hides their lowest 60 points. The title comes last, over cloth,
  // lanterns and outlines.
  return (
    glow(300, 160, 290, '#ffd88a', 0.7, 160) +
    stand({ hero: '哪吒', x: 170, y: 250, height: 215, right: true }) +
    stand({ hero: '貂蝉', x: 424, y: 250, height: 205 }) +
    path(cloth, { fill: face }) +
    clipped(
      cloth,
      rays(300, 240, 620, 26, '#ffe9a0', 0.2) +
        sparks('seven days', 26, 20, 200, 560, 660, '#ffe9a0') +
        cloud(70, 850, 1.2, 0.3, '#ffd88a') +
        cloud(530, 850, 1.2, 0.3, '#ffd88a') +
        lanternRope(0, 196, 600, 196, 10, 0.36),
    ) +
    path(cloth, { stroke: colours.rim, width: 12 }) +
    path(cloth, { stroke: colours.gold, width: 7 }) +
    path(roundRect(30, 660, 540, 96, 16), { fill: dark(RED, 0.62), alpha: 0.7 }) +
    line('M60,640 H230 M370,640 H540', colours.gold, 2) +
    label('七天登录', 300, 240, 'banner', { size: 84, width: 16, spacing: 4 })
  );
}

const piece = picturesAt('qiandao/');

/** The hero whom the last day brings, and a frame for the picture of his shards. */
const seventh = () =>
  rays(78, 170, 220, 16, '#ffffff', 0.5) +
  stand({ hero: '赵云', x: 76, y: 282, height: 200 }) +
  blob(roundRect(94, 238, 52, 52, 6), '#e08a2a', { rim: 4 });

/**
 * Both seals are drawn around 0,0 and need `place(34, 34, …)` to get to the middle of their 68
 * points. The last day's tile is 342 high, as much as two common ones of 168 with 6 between them.
 */
export const entries: Entry[] = [
  {
    pictures: [
      banner('qiandao', {
        headline: '每日签到',
        colour: JADE,
        setting: 'blossom',
        hero: '嫦娥',
        stance: { height: 236 },
        // Painted after the hero, so the almanac covers whatever of him it meets.
        front: () => place(352, 300, almanac('签'), 0.86, -8),
      }),
      { address: 'res/ui/qitiandenglu_bg.png', width: 600, height: 880, scale: 1.5, room: 80, draw: hanging },
    ],
  },
  {
    atlas: 'res/atlas/qiandao.atlas',
    pictures: [
      piece('leaf', 76, 96, leaf(JADE)),
      piece('leaf_feast', 76, 96, leaf(CINNABAR)),
      piece('signed', 68, 68, () => place(34, 34, sealPrint('签'))),
      piece('taken', 68, 68, () => place(34, 34, sealPrint('领'))),
      piece('day', 128, 168, tile(128, 168, '#f0c080')),
      { ...piece('day_last', 156, 342, tile(156, 342, '#f0a830', seventh)), room: 120 },
      {
        ...piece('chosen', 64, 64, () => {
          // The wide, faint line reaches 5.5 beyond this rim, which at an inset of 6 still keeps
          // it within the 64 points.
          const rim = roundRect(6, 6, 52, 52, 12);
          // The narrow bright line must come second, or the wide one would dull it.
          return path(rim, { stroke: '#ffb020', width: 11, alpha: 0.55 }) + path(rim, { stroke: '#fffbd0', width: 5 });
        }),
        stretched: true,
      },
    ],
  },
];
