/** The posters that invite the player to the game's community. */
import { colours } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped } from '../../draw/paint';
import { blob, path, place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { H, poster, W } from '../activity/posters';
import { badge } from '../common/badge';
import { coins } from '../common/coins';
import { ingot } from '../common/tokens';
import { chest } from '../kit/chest';
import { ribbon } from '../kit/frames';
import type { Entry } from '../picture';
import { lantern, lanternRope } from '../scene/building';
import { cloud, crane, mountains, petals, sky, sparks } from '../scene/nature';
import { type Standing, stand } from '../scene/summit';

/**
 * Fills the whole poster, so each poster starts with it. Rays and glow share the centre at W / 2,
 * 300, which puts the light behind the figures. The colours are used up at 0.65 of the height,
 * because the lower part is mostly covered by the scroll or the ground.
 */
const heavens = (top: string, middle: string, low: string) =>
  sky(W, H, [
    [0, top],
    [0.35, middle],
    [0.65, low],
  ]) +
  rays(W / 2, 300, 560, 24, '#fff6d0', 0.2) +
  glow(W / 2, 300, 230, '#fff0c0', 0.6) +
  cloud(80, 250, 1.1, 0.6) +
  cloud(480, 210, 0.9, 0.6);

/** A sheet between two rods, on which the page writes. */
const scroll = (y: number, height: number) =>
  path(roundRect(40, y, W - 80, height, 6), { fill: '#fbeecb', stroke: '#a67c4a', width: 3 }) +
  [y - 10, y + height - 6]
    .map(
      (top) =>
        blob(roundRect(24, top, W - 48, 16, 8), colours.gold, { rim: 3 }) +
        blob(roundRect(46, top - 1, W - 92, 18, 4), '#8a3a22', { rim: 3 }),
    )
    .join('');

/** Their feet, and the shadows of these, end where the scroll begins. */
const behindScroll = (...people: readonly Standing[]) => clipped(`M0,0 H${W} V478 H0 Z`, people.map(stand).join(''));

/**
 * These two are not clipped. Their feet at 392 are hidden only because the scroll is drawn after
 * them, with its upper rod starting at 340. Moving the scroll forward in the sum would bring the
 * feet into view.
 */
const follow = () =>
  poster(
    heavens('#12504a', '#3aa890', '#d8f0c8') +
      mountains('follow', W, 400, 120, '#3a8a7c', '#b8e0cc') +
      crane(280, 190, 1) +
      stand({ hero: '何仙姑', x: 130, y: 392, height: 220, right: true }) +
      stand({ hero: '吕洞宾', x: 430, y: 392, height: 220 }) +
      place(W / 2 - 60, 226, chest('ready'), 1.2) +
      petals('follow', 22, 0, 140, W, 220) +
      scroll(350, 384),
    '仙缘相随',
    '#1f7a6c',
    '',
  );

/**
 * The feet at 500 are cut off at 478, and the upper rod of the scroll, from 470 to 486, covers the
 * cut. A scroll at another height needs the clip in behindScroll moved too. The five stars are 58
 * apart, and their drops of 14, 4, 0, 4, 14 bend the row into an arch.
 */
const rating = () =>
  poster(
    heavens('#4a2a7c', '#b060a8', '#ffd0b0') +
      mountains('rating', W, 480, 130, '#8a5aa8', '#f0c0c8') +
      behindScroll(
        { hero: '嫦娥', x: 120, y: 500, height: 262, right: true },
        { hero: '九尾狐', x: 440, y: 500, height: 262 },
      ) +
      place(W / 2 - 75, 310, chest('open'), 1.5) +
      [14, 4, 0, 4, 14].map((drop, i) => place(136 + i * 58, 120 + drop, badge('round-star', '#e8a020', 54))).join('') +
      sparks('rating', 24, 20, 150, W - 40, 300, '#ffe9a0') +
      scroll(480, 252),
    '',
    '#7a3a8c',
    '道友一句好评，仙途十里春风',
  );

/**
 * The first hero is the tallest, at 290, and is drawn before the other two, so these overlap the
 * one in the middle. All three share the foot line of 502, below the cut at 478.
 */
const joining = () =>
  poster(
    heavens('#22408c', '#5a9ad8', '#ffe0b8') +
      mountains('joining', W, 470, 130, '#5a7ac0', '#c8d0e8') +
      lanternRope(10, 140, W - 10, 140, 7, 0.6) +
      behindScroll(
        { hero: '诸葛亮', x: 284, y: 502, height: 290 },
        { hero: '华佗', x: 100, y: 502, height: 260, right: true },
        { hero: '虞姬', x: 468, y: 502, height: 260 },
      ) +
      scroll(480, 252),
    '',
    '#2f5fa8',
    '四海修士，同道相逢',
  );

/**
 * Here a hill takes the place of the scroll. It begins at 630 on both sides and rises to 600 in
 * the middle, so, drawn after the figures, it hides their feet at 630. Chest and tokens come after
 * it to lie on top. Ingots and gems take turns, and i % 3 is zero for the first and the last,
 * which leaves the middle two 24 lower, at 674.
 */
const gift = () =>
  poster(
    heavens('#8a1c1c', '#d8483a', '#ffb070') +
      lantern(64, 190, 1.4) +
      lantern(W - 64, 190, 1.4) +
      mountains('gift', W, 620, 150, '#b8402e', '#f0a070') +
      stand({ hero: '精卫', x: 140, y: 630, height: 330, right: true }) +
      stand({ hero: '貂蝉', x: 420, y: 630, height: 340 }) +
      blob(`M-20,630 Q${W / 2},570 ${W + 20},630 V${H} H-20 Z`, '#a82c22', { rim: 5, top: 0.3 }) +
      glow(W / 2, 620, 170, '#ffe27a', 0.9) +
      place(W / 2 - 105, 520, chest('open'), 2.1) +
      [50, 130, 370, 450].map((x, i) => place(x, 650 + (i % 3 ? 24 : 0), i % 2 ? coins.gem() : ingot(), 0.7)).join('') +
      sparks('gift', 26, 20, 220, W - 40, 420, '#ffe9a0') +
      place(110, 150, ribbon(340, '#2f8a5a')) +
      label('海量礼包码', W / 2, 194, 'title', { size: 36, width: 7, stroke: '#0c4a36' }),
    '关注有礼',
    '#a82c22',
    '关注公众号，领取专属礼包',
  );

/**
 * The keys become part of the addresses, so renaming one changes where its picture is found. The
 * functions are passed on without being called, and all four share one size and scale.
 */
export const entries: Entry[] = [
  {
    pictures: Object.entries({ gongzhonghao: follow, haoping: rating, jiaqun: joining, guanzhuyouli: gift }).map(
      ([name, draw]) => ({ address: `res/ui/shequ_${name}.png`, width: W, height: H, scale: 1.5, draw }),
    ),
  },
];
