/** Large words on ribbons, and pictures that tell that there is nothing, or how long. */
import { colours, dark, light } from '../../draw/colour';
import { lookNamed } from '../../draw/figure/looks';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { blob, circle, disc, ellipse, line, place, rect, roundRect } from '../../draw/shape';
import { label, textWidth } from '../../draw/text';
import { looseHead } from '../hero/portrait';
import { button, buttonColours, wordButton } from '../kit/buttons';
import { chest } from '../kit/chest';
import { ribbon } from '../kit/frames';
import type { Entry, Picture } from '../picture';
import { coins } from './coins';
import { common, series } from './named';

/** A shout on a ribbon, for the moment after a success. */
const shout = (name: string, text: string, colour?: string): Picture => {
  // The 190 beyond the measured words leaves the ribbon its ends; words measuring 200 would give a
  // picture 390 wide. Picture, ribbon and centre of the lettering all take this one width, so they
  // must change together.
  const width = Math.ceil(textWidth(text, 48) + 190);
  return common(
    name,
    width,
    84,
    () =>
      place(0, 8, ribbon(width, colour)) +
      label(text, width / 2, 56, 'banner', { size: 48, width: 9, stroke: dark(colour ?? '#c5341f', 0.7), spacing: 2 }),
  );
};

/**
 * The back, flaps and written sign of the box are all mixed from this colour, so changing it here
 * recolours the whole box. The head is cut at 100, behind a front that starts at 92, so the cut
 * edge stays hidden.
 */
const CARTON = '#c89a62';

/** Somebody who found nothing. */
const empty = () =>
  ellipse(75, 120, 58, 8, { fill: '#8a6a44', alpha: 0.3 }) +
  blob('M26,92 L38,78 H112 L124,92 Z', dark(CARTON, 0.45), { rim: 4.5 }) +
  clipped(
    roundRect(0, 0, 150, 100, 0),
    looseHead({ ...lookNamed('哪吒'), eye: 'big', brow: 'sad', mouth: 'pout', beast: undefined }, 41, 22, 68),
  ) +
  blob('M26,92 H124 L118,122 H32 Z', CARTON, { rim: 4.5, shades: ['M22,110 H128 V126 H22 Z'] }) +
  blob(['M26,92 L5,84 L18,72 L38,78 Z', 'M124,92 L145,84 L132,72 L112,78 Z'], light(CARTON, 0.25), { rim: 4.5 }) +
  label('空', 75, 115, 'banner', { size: 22, width: 0, fill: dark(CARTON, 0.6) });

/**
 * The points run from 2 to 33 across and from 1.5 to 22.5 down, which just fits the 34 x 24 given
 * in the list below. A longer arrow needs a larger picture there.
 */
const arrow = () =>
  blob('M2,8 H18 V1.500 L33,12 L18,22.500 V16 H2 Z', '#f2a51f', {
    rim: 3,
    lights: ['M3,9 H19 V4 L26,9 L20,11 H3 Z'],
    lightAlpha: 0.6,
  });

/**
 * Both hands are one line bending at the centre, 14,14, so they cannot come apart. The golden ring
 * comes after the face because it lies over its edge.
 */
const clock = () =>
  blob(disc(14, 14, 11.5), '#fff6dc', { rim: 3.4, rimColour: '#7a4a14', bottom: 0.1 }) +
  circle(14, 14, 11, { stroke: '#e2ab3e', width: 2.6 }) +
  line('M14,7.500 V14 L18.500,17', '#5a2a10', 2.6);

/**
 * This list is built while the module loads, so arrow, clock and empty must stand above it. band
 * is handed over by name from further down, which works because it is a function declaration; as a
 * const there it would throw.
 */
const titlePictures: readonly Picture[] = [
  shout('img_gongxijinjie', '恭喜进阶'),
  shout('img_shengxingchenggong', '升星成功'),
  shout('img_kaiqixinjineng', '开启新技能', '#2f6fb0'),
  shout('img_dengjitisheng', '等级提升', '#2f6fb0'),
  shout('img_huodeshenqi', '获得神器', '#7a3ac0'),
  shout('img_jiangliyulan2', '奖励预览', '#2f6fb0'),
  shout('img_guajishouyi', '历练收益', '#2f8a6a'),
  shout('chuangjianjuese', '踏入仙途', '#2f8a6a'),
  common('img_dai', 64, 64, band, { stretched: true }),
  common('img_kaixiang', 170, 170, () => place(10, 14, chest('open'), 1.5), { glow: 12 }),
  common('img_kong', 150, 130, empty),
  common('img_jiantou', 34, 24, arrow),
  common('img_shizhong', 28, 28, clock),
  ...series([1, 2, 3], (speed) =>
    common(`btn_jiasu${speed}`, 164, 64, () => wordButton(164, 64, speed > 1 ? 'green' : 'wood', `加速×${speed}`, 26)),
  ),
  ...series([1, 2, 3, 4], (n) => common(`touzhu_qianbi${n}`, 120, 64, () => stake(n, coins.gold))),
  ...series([1, 2, 3, 4], (n) => common(`touzhu_yuanbao${n}`, 120, 64, () => stake(n, coins.gem))),
];

/** Behind rewards: dark between two golden lines, fading to both sides. */
function band(): string {
  // The outer stops keep the colour and drop only the alpha, so the fade does not shift in hue. Of
  // 64 units, those from 12.8 to 51.2 have the full alpha.
  const across = (colour: string, alpha: number) =>
    gradient(
      [
        [0, colour, 0],
        [0.2, colour, alpha],
        [0.8, colour, alpha],
        [1, colour, 0],
      ],
      0,
      0,
      1,
      0,
    );
  // One fill serves both lines. The dark ground runs from 2 to 62 and so reaches one unit under
  // each of them, leaving no gap.
  const gold = across(colours.gold, 1);
  return (
    rect(0, 2, 64, 60, { fill: across('#1c0c14', 0.8) }) +
    rect(0, 0, 64, 3, { fill: gold }) +
    rect(0, 61, 64, 3, { fill: gold })
  );
}

/** Turns slowly behind rewards and new heroes; stretched to twice its size, since it is only light. */
const turningLight: Picture = {
  address: 'tongyong/img_guangmang.png',
  width: 480,
  height: 480,
  scale: 1,
  // The rays reach the edge of the picture, while the glow ends 60 short of it. Both share the
  // centre 240,240, so turning the picture about its middle does not make the light wobble.
  draw: () => rays(240, 240, 240, 14, '#ffe9a0', 0.34) + glow(240, 240, 180, '#ffd24a', 0.7),
};

/** Odd ones are plain, even ones chosen; the larger stake shows more. */
function stake(n: number, picture: () => string): string {
  // The drawing counts as 100 units wide, so a size of 36 becomes a scale of 0.36.
  const piece = (x: number, y: number, size: number) => place(x, y, picture(), size / 100);
  // A stake of 1 is one piece on wood, 2 one on gold, 3 three on wood and 4 three on gold. The
  // side pieces come first because the larger middle one, from 42 to 78, overlaps them.
  return (
    button(120, 64, n % 2 ? buttonColours.wood : buttonColours.gold) +
    (n > 2 ? piece(22, 14, 32) + piece(66, 14, 32) : '') +
    piece(42, 9, 36)
  );
}

export const entries: Entry[] = [
  { atlas: 'res/atlas/biaoti.atlas', pictures: titlePictures },
  { pictures: [turningLight] },
];
