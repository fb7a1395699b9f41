/** The funds, the month cards and the goals of payment. */

import { colours, dark, light } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { circle, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { MONTH_DAYS, monthCards } from '../../tables/activity/recharge/months';
import { coins } from '../common/coins';
import { almanac, ingot, tablet } from '../common/tokens';
import { chest } from '../kit/chest';
import { type Entry, picturesAt } from '../picture';
import { banner as flag, hall } from '../scene/building';
import { cloud, sparks } from '../scene/nature';
import { stand } from '../scene/summit';
import { banner } from './banner';
import { brocade } from './festive';

/**
 * Banner, moons, vault and day plate all take this colour. phases() darkens its moons with a shade
 * of it, so that the unlit part blends with a night of the same hue.
 */
const MIDNIGHT = '#34409a';
const PLUM = '#b03a78';
const AMBER = '#d8641c';

const large = picturesAt('res/ui/', { scale: 1.5, room: 80 });

const piece = picturesAt('jijin/');

/**
 * index picks the row of the table and, with 1 added, the number in the file name, so the calls in
 * entries must follow the order of monthCards.
 */
const monthCard = (index: number, name: string, colour: string, hero: string) =>
  large(`fuli_bg_yueka${index + 1}`, 580, 240, () => {
    const stroke = dark(colour, 0.72);
    // Read from the table when the picture is drawn, so the number on the card is not kept twice.
    // Only the first item of the row counts, and the caption and gem beside it speak of jade, so
    // jade has to come first there. A missing row or an empty item list throws here.
    const daily = monthCards.rows[index]!.itemValue[0]!.count;
    return brocade(
      580,
      240,
      colour,
      glow(494, 110, 170, '#ffe0a0', 0.8) +
        sparks(name, 16, 20, 20, 540, 200, '#fff0c0') +
        stand({ hero, x: 496, y: 276, height: 226 }) +
        label(name, 30, 66, 'banner', { size: 50, width: 10, align: 'start', stroke }) +
        label(`每日领取仙玉，连续${MONTH_DAYS}天`, 32, 98, 'power', {
          size: 20,
          width: 5,
          align: 'start',
          fill: '#fff6dc',
          stroke,
        }) +
        place(272, 26, coins.gem(), 0.66) +
        label(`${daily}`, 340, 80, 'power', { size: 46, width: 9, align: 'start', stroke }),
    );
  });

/** The moon in its phases, on a bow over the sky. */
const phases = () =>
  [-22, -12, 0, 12, 22]
    .map((shift, index) => {
      // The five moons stand 44 apart, from 190 to 366, and half a sine wave lifts them into a
      // bow: 150 at the ends, about 134 next to them and 128 in the middle.
      const [x, y] = [190 + index * 44, 150 - Math.sin((index / 4) * Math.PI) * 22];
      // A dark disc of radius 15 is pushed over the moon from one side, and a greater shift brings
      // it nearer. For 22 its centre is 14 away and it hides more than half; for 12 it is 24 away
      // and takes only a sliver. The sign chooses the side, and 0 leaves the full moon without a
      // disc.
      const shade = shift
        ? circle(x + Math.sign(shift) * (36 - Math.abs(shift)), y, 15, { fill: dark(MIDNIGHT, 0.3) })
        : '';
      // The moon is written out as path data because it is used twice, as the shape to fill and as
      // the clip. Without the clip the dark disc would also show on the sky beside the moon.
      const face = `M${x - 14},${y} a14,14 0 1 0 28,0 a14,14 0 1 0 -28,0`;
      return glow(x, y, 26, '#fff6d8', 0.4) + clipped(face, path(face, { fill: '#fff6d8' }) + shade);
    })
    .join('');

/**
 * One outline serves as ground, clip and frame, so the three always agree. Its lower edge at 280
 * is below the picture's height of 270, which leaves the frame open at the foot. The two strokes
 * of 12 and 7 show a dark rim of 2.5 on either side of the gold.
 */
const VAULT = 'M14,280 V96 Q14,60 50,60 H130 Q300,-6 470,60 H550 Q586,60 586,96 V280 Z';

/** The lord of the stars before the full moon, and the riches of a month beside him. */
const moonHoard = () =>
  path(VAULT, { fill: dark(MIDNIGHT, 0.25) }) +
  clipped(VAULT, glow(300, 210, 300, '#9ab8ff', 0.7, 170) + cloud(110, 110, 1, 0.25) + cloud(560, 230, 1, 0.4)) +
  path(VAULT, { stroke: colours.rim, width: 12 }) +
  path(VAULT, { stroke: colours.gold, width: 7 }) +
  glow(450, 160, 110, '#fff6d8', 0.9) +
  circle(450, 160, 86, { fill: '#fff6d8' }) +
  sparks('month fund', 22, 40, 30, 520, 200, '#ffffff') +
  stand({ hero: '紫微大帝', x: 450, y: 290, height: 236 }) +
  place(10, 142, chest('open'), 1.1) +
  [120, 170, 220, 270].map((x, index) => place(x, 186, index % 2 ? ingot() : coins.gem(), 0.62)).join('') +
  label('月基金', 228, 160, 'banner', { size: 84, width: 16, stroke: dark(MIDNIGHT, 0.7) });

/**
 * The flags stand at 70 and 410, equally far from the sides, one mirrored. The tablet is drawn
 * last, over the chest and gem that flank it.
 */
const warrant = () =>
  brocade(
    480,
    150,
    '#9a2a24',
    flag(70, 150, 0.9, '#f2b92e', true) +
      flag(410, 150, 0.9, '#f2b92e') +
      glow(240, 76, 120, '#ffe9a0', 0.9) +
      place(104, 62, chest('open'), 0.8) +
      place(296, 66, coins.gem(), 0.7) +
      place(178, 12, tablet('令', '#f2b92e'), 1.24),
  );

/** A card with a band for its name. */
const plate = (w: number, h: number, band: string, face: string) => () => {
  // The inset of 1.5 leaves room for the outer half of the 2.5 stroke. The band is a plain
  // rectangle 27 high that gets its round upper corners from the clip, and the outline is drawn
  // last to cover the cut edges.
  const card = roundRect(1.5, 1.5, w - 3, h - 3, 10);
  return (
    path(card, { fill: face }) +
    clipped(card, rays(w / 2, h * 0.6, w, 14, '#ffffff', 0.5) + rect(0, 0, w, 27, { fill: band })) +
    path(card, { stroke: dark(band, 0.3), width: 2.5 })
  );
};

/** For the title of a goal. */
const pennant = (colour: string, sign: () => string) => () => {
  // The last four numbers run the gradient from (0, 0) to (1, 0), so from dark at the left to
  // light at the right and not downwards.
  const fill = gradient(
    [
      [0, dark(colour, 0.25)],
      [1, light(colour, 0.25)],
    ],
    0,
    0,
    1,
    0,
  );
  // The right end is notched, going in from 334 to 318 at mid-height. The cloth begins only at 20
  // because the sign, drawn afterwards from x = 2, covers its left end.
  const cloth = 'M20,6 H334 L318,23 L334,40 H20 Z';
  return path(cloth, { fill }) + path(cloth, { stroke: colours.gold, width: 2 }) + place(2, 0, sign(), 0.44);
};

/**
 * plate() and pennant() are called here but return functions, so their pictures are drawn only on
 * demand. pennant() takes its sign as a function too: ingot can be passed as it is, while almanac
 * needs a wrapper to receive its character. banner is the one from ./banner; the cloth banner of
 * the scenery is imported as flag to keep the two apart.
 */
export const entries: Entry[] = [
  {
    pictures: [
      banner('xiuliantajijin', {
        headline: '镇妖塔基金',
        colour: '#5c4a9c',
        hero: '李靖',
        stance: { x: 500, y: 322, height: 182, right: true },
        // The tower is built about the origin and then placed, so the size of 0.62 shrinks it
        // without shifting its foot from (600, 410).
        scene: () => place(600, 410, hall(0, 0, 130, 5, { roof: '#7a54c8', taper: 0.86 }).drawing, 0.62),
      }),
      banner('zhengzhanjijin', {
        headline: '野外基金',
        colour: '#a0522c',
        hero: '霍去病',
        stance: { x: 500, y: 322, height: 186, right: true },
        scene: () => flag(372, 400, 1.4, '#c8322e', true) + flag(590, 410, 1.6, '#c8322e'),
      }),
      banner('saodangjijin', {
        headline: '扫荡基金',
        colour: '#1c8c9c',
        setting: 'light',
        hero: '雷震子',
        stance: { x: 496, y: 322, height: 182, right: true },
        scene: () =>
          cloud(300, 150, 1.1, 0.7) + cloud(600, 260, 1.2, 0.8) + cloud(120, 380, 1.8, 0.6) + cloud(400, 370, 1.6, 0.9),
      }),
      banner('yueka', { headline: '超值月卡', colour: MIDNIGHT, setting: 'night', hero: '斗姆元君', scene: phases }),
      banner('leichonghaoli', {
        headline: '累充好礼',
        colour: PLUM,
        setting: 'blossom',
        hero: '麻姑',
        front: () => place(340, 300, almanac('礼'), 0.84, -8),
      }),
      banner('meirileichong', {
        headline: '每日累充',
        colour: AMBER,
        setting: 'festival',
        hero: '汉钟离',
        front: () => place(330, 290, chest('open'), 1),
      }),
      monthCard(0, '尊贵月卡', '#2f6fc0', '西王母'),
      monthCard(1, '黄金月卡', '#b87a1e', '云霄'),
      large('yuejijin_bg', 600, 270, moonHoard),
      large('zhanling_bg', 480, 150, warrant),
    ],
  },
  {
    atlas: 'res/atlas/jijin.atlas',
    pictures: [
      piece('track_free', 110, 102, plate(110, 102, '#4a8a6a', '#dcecd0')),
      piece('track_paid', 250, 102, plate(250, 102, '#b03426', '#ffd98a')),
      piece('day', 100, 108, plate(100, 108, MIDNIGHT, '#ccd8ff')),
      piece('block', 64, 64, () => path(roundRect(0, 0, 64, 64, 7), { fill: '#1c0f0a', alpha: 0.25 })),
      piece('shine', 280, 140, () => glow(140, 70, 140, '#fff0a0', 1, 70)),
      piece(
        'pennant_days',
        340,
        44,
        pennant(PLUM, () => almanac('礼')),
      ),
      piece('pennant_sum', 340, 44, pennant(AMBER, ingot)),
    ],
  },
];
