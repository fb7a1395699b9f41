/** Words as pictures: shouts, titles of pages, ranks. */

import { dark, light, qualities } from '../../draw/colour';
import { gradient } from '../../draw/paint';
import { faded, line, path, place, roundRect } from '../../draw/shape';
import { type Letters, label, roles, textWidth } from '../../draw/text';
import { type TitleRow, titles } from '../../tables/player/appearance';
import { type Entry, type Picture, picturesAt } from '../picture';

/**
 * Makes pictures whose addresses begin with word/, so the names below leave that part out.
 */
const word = picturesAt('word/');

/** Brush letters without a ground. */
function shout(name: string, text: string, size: number, letters: Partial<Letters> = {}): Picture {
  // Half a letter's size is added for the outline at both ends. At size 44 the picture is 58 high,
  // 57.2 rounded up, with the letters standing on 44.
  const width = Math.ceil(textWidth(text, size) + size * 0.5);
  const height = Math.ceil(size * 1.3);
  // The outline is 0.18 of the size, 7.92 at 44, but not under 5, which takes effect below a size
  // of about 28. The caller's letters are spread last and win over the size and outline set here.
  return word(name, width, height, () =>
    label(text, width / 2, size * 1.0, 'banner', { size, width: Math.max(5, size * 0.18), ...letters }),
  );
}

const GOOD = { fill: '#c8ff9a', stroke: '#14501c' };
const BAD = { fill: '#ffb0a0', stroke: '#5a1410' };
const COOL = { fill: '#c8ecff', stroke: '#123a6a' };

/** A guild post on a small ribbon. */
function post(name: string, text: string, colour: string): Picture {
  // The 34 points leave 17 on each side of the word, clear of the notches, which cut 7 deep into
  // both ends.
  const w = Math.ceil(textWidth(text, 20) + 34);
  return word(
    name,
    w,
    32,
    () =>
      path(`M2,4 H${w - 2} L${w - 9},16 L${w - 2},28 H2 L9,16 Z`, {
        fill: colour,
        stroke: dark(colour, 0.7),
        width: 3,
      }) +
      faded(0.35, line(`M10,8 H${w - 12}`, '#fff', 2)) +
      label(text, w / 2, 23.5, 'art', { size: 20, stroke: dark(colour, 0.75) }),
  );
}

/** A title that a player wears over the name, in the colour of its quality. */
function honour({ id, name: text, quality }: TitleRow): Picture {
  // As with the seals, the quality has to be an index of qualities.
  const colour = qualities[quality]!;
  // The width is fixed whatever the title's length, so a long name has to fit between the slanted
  // ends.
  const w = 190;
  const d = `M4,24 L20,8 H${w - 20} L${w - 4},24 L${w - 20},40 H20 Z`;
  // Made for the left side and partly above its origin. Placed at y 20 and scaled by 0.7, its top
  // at -18 comes to 7.4, still inside the picture; the negative scale mirrors it for the right
  // side.
  const wing = path('M20,10 Q2,2 -2,-8 Q14,-2 26,2 Q12,-10 14,-18 Q26,-6 38,6 Z', {
    fill: '#ffe27a',
    stroke: '#7a4308',
    width: 2,
  });
  // The id is part of the picture's name and has to differ between titles. From quality 4 on there
  // are wings, laid down before the plate so that it covers their roots; from 5 on the gold thread
  // is brighter too.
  return word(
    `chenghao_${id}`,
    w,
    48,
    () =>
      (quality >= 4 ? place(6, 20, wing, 0.7) + place(w - 6, 20, wing, -0.7) : '') +
      path(d, {
        fill: gradient([
          [0, light(colour, 0.35)],
          [0.5, colour],
          [1, dark(colour, 0.5)],
        ]),
        stroke: '#3a1a08',
        width: 6,
      }) +
      path(d, { stroke: quality >= 5 ? '#ffe27a' : '#e8c878', width: 2.6 }) +
      faded(0.3, path(roundRect(24, 12, w - 48, 9, 4), { fill: '#fff' })) +
      label(text, w / 2, 33, 'title', { size: 26, fill: '#fff8dc', stroke: dark(colour, 0.78), width: 5, spacing: 1 }),
  );
}

/**
 * The first argument is the picture's name, the second the text drawn on it. Another text also
 * changes the width, which is measured from it.
 */
const wordPictures: readonly Picture[] = [
  shout('zhanlitisheng', '战力提升', 44, GOOD),
  shout('zhanlixiajiang', '战力下降', 44, BAD),
  shout('chenggong', '成功', 64),
  shout('shibai', '失败', 64, COOL),
  shout('kaishigongcheng', '开始攻城', 44),
  shout('kaishixiayilun', '开始下一轮', 44),
  shout('shoujiangguiwei', '守将归位', 44),
  shout('waichengshoujiang', '外城守将', 34),
  shout('neichengshoujiang', '内城守将', 34),
  shout('huangchengshoujiang', '皇城守将', 34),
  shout('zongshanghai', '总伤害', 34, { fill: '#ffd0a0', stroke: '#6a1a0c' }),
  shout('zongzhiliao', '总治疗', 34, GOOD),
  shout('buff_baoji', '暴击', 40, { fill: '#ffe04a', stroke: '#8a1a08' }),
  shout('buff_shanbi', '闪避', 36, COOL),
  shout('buff_xishou', '吸收', 36, { fill: '#e8d0ff', stroke: '#3a1a6a' }),
  shout('buff_yuanhu', '援护', 36, GOOD),
  shout('buff_nuqi1', '怒气＋', 34, { fill: '#ffc07a', stroke: '#7a1a08' }),
  shout('buff_nuqi2', '怒气－', 34, COOL),
  shout('bt_fuli', '福利', 40),
  shout('bt_huodong', '活动', 40),
  shout('bt_chaozhilibao', '超值礼包', 40),
  shout('bt_wujiang', '选择英雄', 42, roles.title),
  shout('bt_wujiangxianji', '英雄献祭', 42, roles.title),
  shout('bt_suipianxianji', '碎片献祭', 42, roles.title),
  post('lm_mengzhu', '宗主', '#c8402e'),
  post('lm_fumengzhu', '副宗主', '#a84ac0'),
  post('lm_chengyuan', '成员', '#3a7ab8'),
  ...titles.rows.map(honour),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/word.atlas', pictures: wordPictures }];
