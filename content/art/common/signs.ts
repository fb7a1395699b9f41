/** Small signs that many pages show: chests, arrows, tabs, states, ranks, flags. */

import { colours, dark } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { icon, thing } from '../../draw/icon';
import { gradient } from '../../draw/paint';
import { blob, circle, disc, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { button, buttonColours, roundButton, wordButton } from '../kit/buttons';
import { emptyCell } from '../kit/cells';
import { chest } from '../kit/chest';
import { glass, goldStops, row } from '../kit/frames';
import { padlock, tick } from '../kit/marks';
import { sideTab, tab } from '../kit/tabs';
import type { Entry, Picture } from '../picture';
import { badge } from './badge';
import { coins } from './coins';
import { bell, scroll } from './keepsakes';
import { menuIcons } from './menuIcons';
import { common, series } from './named';

/**
 * Made for a box of 28 by 32, with the tip at 3 and the foot at 29. The small arrows reuse it at
 * 0.71, which fits 20 by 23.
 */
const arrowUp = (colour: string) =>
  blob('M14,3 L26,17 H19 V29 H9 V17 H2 Z', colour, { rim: 4, lights: ['M14,5 L5,16 H11 V28 H14 Z'], lightAlpha: 0.5 });
/**
 * The upward arrow mirrored from top to bottom. The mirror turns y into -y and the shift of 32,
 * the height of the box, brings it back: the tip moves from 3 to 29. The gleam is mirrored with
 * it.
 */
const arrowDown = (colour: string) => place(0, 32, arrowUp(colour), 1, 0, -1);

/** A pip for each stage that a hero can reach. */
const pip = (lit: boolean) =>
  (lit ? glow(10, 10, 12, '#ffc83a', 0.9) : '') +
  path('M10,1.500 L18.500,10 L10,18.500 L1.500,10 Z', {
    fill: lit ? '#ffcf3a' : '#8a7a68',
    stroke: lit ? '#7a4308' : '#3a2a1c',
    width: 2.4,
  }) +
  (lit ? path('M10,5 L14,9 L10,10 L6,9 Z', { fill: '#fff', alpha: 0.7 }) : '');

/** A green, golden or red pill that tells how full a server is. */
const state = (word: string, colour: string) =>
  path(roundRect(1.5, 1.5, 57, 25, 12), { fill: colour, stroke: dark(colour, 0.6), width: 2.5 }) +
  path(roundRect(5, 4, 50, 8, 4), { fill: '#fff', alpha: 0.3 }) +
  label(word, 30, 20.5, 'count', { size: 17, width: 3, stroke: dark(colour, 0.7) });

/**
 * Rank 0 stands for no place: it gets a dull ribbon and a disc without a number, while 1 to 3 show
 * theirs.
 */
const medal = (rank: number) => {
  // The rank is the index here, so the list has to grow before a rank above 3 can be drawn; the
  // exclamation mark hides a missing metal from the compiler.
  const metal = ['#a8743a', '#f2b92e', '#c4d0dc', '#d08a4a'][rank]!;
  // The ribbons come first, because the disc must cover their upper ends. The number is left out
  // by testing the rank itself, as 0 counts as false.
  return (
    blob(
      ['M14,30 L6,56 L18,50 L24,58 L28,36 Z', 'M38,30 L46,56 L34,50 L28,58 L24,36 Z'],
      rank ? '#d8402e' : '#7a6a5a',
      { rim: 3.5 },
    ) +
    blob(disc(26, 22, 19), metal, { rim: 4, top: 0.5, lights: ['M12,18 Q18,6 32,8 Q20,12 18,24 Z'], lightAlpha: 0.7 }) +
    circle(26, 22, 13.5, { stroke: dark(metal, 0.4), width: 2 }) +
    (rank
      ? label(String(rank), 26, 30.5, 'power', { size: 23, width: 4, fill: '#fff8dc', stroke: dark(metal, 0.75) })
      : '')
  );
};

/**
 * All shades come from the one colour given, so a further flag needs nothing but a new colour. The
 * cloth begins at 17, where the pole ends. The dark disc reaches from 29 to 67 and so stays clear
 * of the notch on the right, whose deepest point is 76.
 */
const guildFlag = (colour: string) =>
  blob('M10,6 h7 v88 h-7 z', '#8a5428', { rim: 4 }) +
  blob(disc(13.5, 6, 6), colours.gold, { rim: 3.5 }) +
  blob('M17,14 H86 L76,42 L86,70 H17 Z', colour, {
    rim: 5,
    lights: ['M19,16 h60 l-4,9 h-56 z'],
    shades: ['M17,56 h70 v18 h-70 z'],
  }) +
  line('M22,19 H78 M22,65 H78', colours.gold, 2.5) +
  // The guild's mark is written on it.
  path(disc(48, 42, 19), { fill: dark(colour, 0.4), stroke: colours.gold, width: 2.5 });

/** 90 x 80; with its seal, or opened. */
export const letter = (open = false) =>
  blob('M6,24 H84 V74 H6 Z', open ? '#d8c49a' : '#f6e2b4', { rim: 5, shades: ['M6,60 H84 V80 H6 Z'] }) +
  (open
    ? blob('M14,10 H76 V50 H14 Z', '#fffaf0', { rim: 4 }) +
      line('M24,20 H66 M24,30 H66 M24,40 H52', '#b8966a', 3) +
      blob('M6,26 L45,54 L84,26 V74 H6 Z', '#e6cf9f', { rim: 4.5 })
    : line('M8,72 L36,48 M82,72 L54,48', '#b8843a', 3) +
      blob('M6,24 H84 L50,54 Q45,57 40,54 Z', '#fff3d0', { rim: 4.5 }) +
      blob('M45,38 L56,45 V59 L45,66 L34,59 V45 Z', '#d8342a', { rim: 3.5 }) +
      label('信', 45, 58, 'title', { size: 17, fill: '#ffe9a8', stroke: undefined }));

/**
 * When open, the arrow points up, otherwise down. It is drawn around (0,0) and then moved to the
 * middle of the button, as a dark line of 12 under a bright one of 6.5. Despite its name, round
 * changes only the colour of the button. The addresses count the other way round for the two
 * kinds: btn_gengduo is the open one, but btn_gengduoyuan the closed one.
 */
const fold = (open: boolean, round: boolean) =>
  roundButton(64, round ? '#2f6f8c' : '#b0713a') +
  place(
    32,
    31,
    line(open ? 'M-12,6 L0,-7 L12,6' : 'M-12,-6 L0,7 L12,-6', '#2a1408', 12) +
      line(open ? 'M-12,6 L0,-7 L12,6' : 'M-12,-6 L0,7 L12,-6', colours.cream, 6.5),
  );

/**
 * Width and height are used twice, for the picture and for the button drawn in it, so the two
 * can't drift apart. The colour stands before the sizes, unlike in button itself. The result bears
 * no word and is marked as stretched.
 */
const plainButton = (name: string, colour: string, w: number, h: number) =>
  common(name, w, h, () => button(w, h, colour), { stretched: true });
/**
 * For drawings made on a square of 100: they are scaled by size / 100, so 48 gives 0.48 and the
 * drawing just fills the picture. The drawing is passed as a function and not as its result, which
 * is why coins.gem and padlock stand in the list without brackets. Further settings such as a glow
 * go through more, and whoever sets them must name the size first.
 */
const picture = (name: string, drawing: () => string, size = 64, more?: Partial<Picture>) =>
  common(name, size, size, () => place(0, 0, drawing(), size / 100), more);

/** The login shows it before anything else needs the other signs. */
const noticePicture = common('youjian_gonggao', 90, 80, () => place(8, 2, bell(), 0.76));

/**
 * The drawings have to stay wrapped in functions. The constants cleared and outcome are set only
 * further down, so calling them while this list is being built would throw; lockButton and newStar
 * are function declarations and exist from the start. In the series for anger the numbers begin at
 * 2, hence i + 2, and in the one for ranks the item itself is the rank and also ends the name.
 */
const signPictures: readonly Picture[] = [
  common('baoxiang_0', 100, 100, () => chest('open'), { glow: 8 }),
  common('baoxiang_1', 100, 100, () => chest('ready'), { glow: 14 }),
  common('baoxiang_2', 100, 100, () => chest('closed')),

  common('img_lvjiantou', 28, 32, () => arrowUp('#4ac83a')),
  common('img_hongjiantou', 28, 32, () => arrowDown('#e8402e')),
  common('xiaojiantou_lv', 20, 23, () => place(0, 0, arrowUp('#4ac83a'), 0.71)),
  common('xiaojiantou_hong', 20, 23, () => place(0, 0, arrowDown('#e8402e'), 0.71)),

  common('img_qieye', 132, 64, () => tab(132, false), { stretched: true }),
  common('img_qieye1', 132, 64, () => tab(132, true), { stretched: true }),
  common('img_qieye2', 132, 64, () => tab(132, false), { stretched: true }),
  common('img_qieye3', 132, 64, () => tab(132, true), { stretched: true }),
  plainButton('img_qieye4', buttonColours.wood, 132, 64),
  plainButton('img_qieye5', buttonColours.gold, 132, 64),
  common('zuoqieye1', 64, 110, () => sideTab(false), { stretched: true }),
  common('zuoqieye2', 64, 110, () => sideTab(true), { stretched: true }),

  plainButton('btn_huanganniud', buttonColours.gold, 180, 72),
  plainButton('btn_lvanniud', buttonColours.green, 180, 72),
  plainButton('btn_huanganniux', buttonColours.gold, 96, 64),
  plainButton('btn_lan', '#3a8ad0', 180, 72),
  common('btn_get2', 200, 72, () => wordButton(200, 72, 'gold', '领取')),
  common('btn_get3', 200, 72, () => wordButton(200, 72, 'off', '已领取')),
  common('btn_chongzhi', 200, 72, () => wordButton(200, 72, 'red', '去充值')),
  common('btn_suzhan', 164, 64, () => wordButton(164, 64, 'gold', '跳过', 26)),
  picture('btn_suo', () => lockButton(true)),
  picture('btn_suo1', () => lockButton(false)),
  common('btn_gengduo', 64, 64, () => fold(true, false)),
  common('btn_gengduo1', 64, 64, () => fold(false, false)),
  common('btn_gengduoyuan', 64, 64, () => fold(false, true)),
  common('btn_gengduoyuan1', 64, 64, () => fold(true, true)),

  picture(
    'img_jia',
    () => line('M50,22 V78 M22,50 H78', '#5a3a1c', 20) + line('M50,22 V78 M22,50 H78', '#f2d48a', 11),
    48,
  ),
  picture('img_suo', padlock, 48),
  common('img_xin', 40, 40, () => newStar('新')),
  common('img_yitongguan', 108, 64, () => cleared('已通关')),
  common('img_shengli', 108, 60, () => outcome('胜利', '#ffe27a', '#a02c14')),
  common('img_shibai', 108, 60, () => outcome('失败', '#dfe6f0', '#3a4a68')),
  common('img_jinjie', 20, 20, () => pip(false)),
  common('img_jinjie1', 20, 20, () => pip(true), { glow: 2 }),
  common('dt_zhengque', 40, 40, () => place(0, 0, tick(), 0.83)),
  common(
    'dt_cuowu',
    40,
    40,
    () => line('M9,9 L31,31 M31,9 L9,31', '#5a120c', 12) + line('M9,9 L31,31 M31,9 L9,31', '#ff6a54', 6.5),
  ),

  common('fu_weihu', 60, 28, () => state('维护', '#8a8478')),
  common('fu_liuchang', 60, 28, () => state('流畅', '#46a63e')),
  common('fu_baoman', 60, 28, () => state('火爆', '#d84430')),
  common('fu_xinfu', 60, 28, () => state('新服', '#f2a51f')),

  common('lmqizhi_hong', 96, 100, () => guildFlag('#d23c2c')),
  common('lmqizhi_jin', 96, 100, () => guildFlag('#d89a1c')),
  common('lmqizhi_lv', 96, 100, () => guildFlag('#3a9a4a')),

  ...series([0, 1, 2, 3], (rank) => common(`paiming_${rank}`, 52, 60, () => medal(rank))),
  common('paihang_zhengzhan', 64, 64, () => badge('crossed-swords', '#c8402e', 64)),
  common('paihang_xiulianta', 64, 64, () => badge('pagoda', '#7a4ac0', 64)),
  common('paihang_jingjichang', 64, 64, () => badge('laurels-trophy', '#c8902a', 64)),
  common('paihang_zhanli', 64, 64, () => badge('biceps', '#2f8a5a', 64)),

  // Anger of a fighter beyond the first row of pips: each row lies over the one before.
  ...series(['#ff9a2a', '#ff4a3a', '#c04aff'], (colour, i) =>
    common(`sanxiao_nuqidian${i + 2}`, 12, 10, () =>
      path('M6,0.800 L11,5 L6,9.200 L1,5 Z', { fill: colour, stroke: '#2a0c10', width: 1.4 }),
    ),
  ),

  picture('zhanli', menuIcons.campaign, 40),
  picture('xiao_yuanbao', coins.gem, 40),
  picture('xiao_qianbi', coins.gold, 40),
  picture('dj_qianbi', coins.gold, 100),
  picture('yuanbaobig', () => glow(50, 50, 58, '#7ad0ff', 0.7) + coins.gem(), 72, { glow: 4 }),

  common('youjian', 90, 80, () => letter(false)),
  common('youjian1', 90, 80, () => letter(true)),
  common('icon_task1', 64, 64, () => place(3, 2, scroll(), 0.58)),
  common('m_liaotiantu', 72, 72, () => roundButton(72, '#2f8c7a') + thing('speech-balloon', 17, 16, 38)),
  common('diban_liaotian', 22, 22, () => circle(11, 11, 10, { fill: '#e8281e', stroke: '#fff', width: 2 })),

  common('diban_5', 80, 80, () => row(80, 80), { stretched: true }),
  common('diban_6', 80, 80, () => row(80, 80, '#ffe9a8', '#d8402e'), { stretched: true }),
  common('9gerenwu_di', 100, 100, emptyCell),
  common('bg_buff', 60, 40, () => glass(60, 40, 12), { stretched: true }),
  // One dark point, stretched over what lies behind a page.
  common('heidi1', 8, 8, () => rect(0, 0, 8, 8, { fill: '#140a10' }), { stretched: true }),
  common('heidi9', 48, 48, () => path(roundRect(0, 0, 48, 48, 14), { fill: '#140a10', alpha: 0.6 }), {
    stretched: true,
  }),
  common('touming', 8, 8, () => rect(0, 0, 8, 8, { fill: '#000', alpha: 0.01 }), { stretched: true }),

  picture('zl_richang', () => place(8, 6, scroll(), 0.84), 64),
  picture('zl_pata', () => icon('pagoda', 10, 8, 80, '#b88af0'), 64),
  common('img_shilianzhuli2', 100, 40, () => wordButton(100, 40, 'off', '未达成', 19)),
  common('img_shilianzhuli3', 100, 40, () => wordButton(100, 40, 'gold', '已达成', 19)),
];

/**
 * Two things depend on the state: the bow, and the inner disc, which is red when locked and green
 * when open.
 */
function lockButton(locked: boolean): string {
  // Closed, both legs of the bow go down to 44, below the upper edge of the body at 42, so they
  // end inside it. Open, the bow sits 4 higher and its right leg stops at 24, which leaves a clear
  // gap above the body.
  const bow = locked ? 'M30,44 V30 Q30,12 50,12 Q70,12 70,30 V44' : 'M30,44 V26 Q30,8 50,8 Q70,8 70,24';
  // The discs of 48, 44 and 36 leave a dark edge of 4 and a golden ring of 8. The lock is drawn on
  // a grid of 100 and halved, and a shift of 25 centres it: 25 + 50 x 0.5 = 50. The body follows
  // the bow, so that it hides the ends of the legs. The caller then scales the whole button to 64.
  return (
    circle(50, 50, 48, { fill: '#3a1d08' }) +
    circle(50, 50, 44, { fill: gradient(goldStops, 0, 0, 0.6, 1) }) +
    circle(50, 50, 36, { fill: locked ? '#8a3a2a' : '#3a8a5a' }) +
    place(
      25,
      22,
      line(bow, colours.rim, 18) +
        line(bow, '#e8eef4', 9) +
        blob('M18,42 H82 V88 Q50,96 18,88 Z', colours.gold, { rim: 7 }),
      0.5,
    )
  );
}

/**
 * Made for a single character. At size 17 a second one would bring the word to about 34, more than
 * the 26 between the notches at 7 and 33.
 */
function newStar(word: string): string {
  // Sixteen points, in turn a tip and a notch, make a star of eight rays within 40 by 40. The tips
  // reach 1 and 39, which leaves just enough room for the outline of 2, as half of it lies outside
  // the shape.
  return (
    path('M20,1 L25,8 L33,5 L33,14 L39,20 L33,26 L33,35 L25,32 L20,39 L15,32 L7,35 L7,26 L1,20 L7,14 L7,5 L15,8 Z', {
      fill: '#e8402e',
      stroke: '#5a120c',
      width: 2,
    }) + label(word, 20, 26.5, 'count', { size: 17, width: 0, stroke: undefined })
  );
}

/**
 * The stamp is tilted to the left by 12 degrees about (54,32), which is the middle both of the
 * picture and of the plate, so it turns on the spot. Paper and border are two paths, so that the
 * transparency of 0.9 touches the paper alone and the border stays solid.
 */
const cleared = (word: string) =>
  `<g transform="rotate(-12 54 32)">${
    path(roundRect(4, 10, 100, 44, 8), { fill: '#fff6dc', alpha: 0.9 }) +
    path(roundRect(4, 10, 100, 44, 8), { stroke: '#2f7d1f', width: 5 }) +
    label(word, 54, 42, 'title', { size: 28, fill: '#2f7d1f', stroke: undefined })
  }</g>`;

/**
 * Nothing but the word, without a ground. Two characters of 46 take about 92, and the outline of 8
 * adds 4 at each end, so about 100 of the 108 are used; a third character would not fit.
 */
const outcome = (word: string, fill: string, stroke: string) =>
  label(word, 54, 44, 'banner', { size: 46, fill, stroke, width: 8 });

/**
 * The notice goes into another atlas than the rest, so it must stay out of signPictures, or it
 * would be packed with the large set as well.
 */
export const entries: Entry[] = [
  { atlas: 'res/atlas/tongyong.atlas', pictures: [noticePicture] },
  { atlas: 'res/atlas/biaozhi.atlas', pictures: signPictures, pageSize: 1024 },
];
