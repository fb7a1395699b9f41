/** Announcements of the day, shown when the player has entered the game. 560 x 840. */
import { camps, colours, dark } from '../../draw/colour';
import { glow, rays } from '../../draw/glow';
import { clipped, gradient } from '../../draw/paint';
import { blob, line, path, place, rect, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { places } from '../city/places';
import { coins } from '../common/coins';
import { almanac, ingot, tablet } from '../common/tokens';
import { chest } from '../kit/chest';
import { campEmblem } from '../kit/emblem';
import { ribbon } from '../kit/frames';
import type { Entry, Picture } from '../picture';
import { lantern } from '../scene/building';
import { cloud, meadow, mountains, petals, sky, sparks } from '../scene/nature';
import { stand } from '../scene/summit';

/**
 * Width of both posters. The frame of poster() is derived from it by insets: outer rim at 2, scene
 * clipped at 8, gold line at 9, inner dark line at 14. The scenes mix W with fixed positions, for
 * example heroes at x 104 and 446 or a lantern at W - 64, so a new width would stretch the frame
 * but leave those figures where they are.
 */
export const W = 560;
/**
 * Height of both posters. The foot strip does not follow it: it starts at a fixed 752 and is 90
 * high, ending at 842, but the clip stops at 8 + 824 = 832, so 80 of it show. The golden line at
 * 752, the foot's text at 802 and the headline at 118 are fixed too and have to be moved by hand
 * when H changes.
 */
export const H = 840;

/** The scene in a golden frame, its headline over the upper edge of the scene, a word to the player at its foot. */
export const poster = (scene: string, headline: string, colour: string, foot: string) =>
  path(roundRect(2, 2, W - 4, H - 4, 26), { fill: colours.rim }) +
  clipped(roundRect(8, 8, W - 16, H - 16, 20), scene + rect(0, 752, W, 90, { fill: dark(colour, 0.7), alpha: 0.86 })) +
  path(roundRect(9, 9, W - 18, H - 18, 20), { stroke: colours.gold, width: 9 }) +
  path(roundRect(14, 14, W - 28, H - 28, 16), { stroke: dark(colour, 0.6), width: 2.4 }) +
  line(`M16,752 H${W - 16}`, colours.gold, 4) +
  label(headline, W / 2, 118, 'banner', { size: 74, width: 16, stroke: dark(colour, 0.6), spacing: 6 }) +
  label(foot, W / 2, 802, 'title', { size: 32, width: 7, stroke: dark(colour, 0.75) });

/** A hero of each people comes through the summoning circle. */
const summons = () =>
  poster(
    sky(W, H, [
      [0, '#2a3a8c'],
      [0.45, '#6a8ad0'],
      [0.7, '#f2c8b8'],
    ]) +
      rays(W / 2, 330, 560, 26, '#d8f6ff', 0.22) +
      cloud(90, 230, 1.2, 0.7) +
      cloud(470, 200, 1, 0.7) +
      mountains('summons', W, 440, 130, '#6a7ac0', '#c8c0e0') +
      path(`M0,440 Q${W / 2},410 ${W},440 V${H} H0 Z`, {
        fill: gradient([
          [0, '#a8d070'],
          [1, '#5a9a4a'],
        ]),
      }) +
      meadow('summons', 40, 20, 470, W - 40, 270, '#4a8a3c') +
      place(W / 2, 560, places.summoning.draw(), 1.5) +
      [
        { hero: '嫦娥', x: 104, y: 520, height: 220, right: true },
        { hero: '蚩尤', x: 446, y: 530, height: 260, right: true },
        { hero: '九尾狐', x: 92, y: 680, height: 240, right: true },
        { hero: '关羽', x: 474, y: 684, height: 260 },
        { hero: '精卫', x: 214, y: 722, height: 220, right: true },
        { hero: '杨戬', x: 350, y: 726, height: 230 },
      ]
        .map(stand)
        .join('') +
      petals('summons', 36, 0, 160, W, 560) +
      Object.keys(camps)
        .map((camp, i) => campEmblem(Number(camp), 70 + i * 72, 150, 60))
        .join(''),
    '六族齐聚',
    '#2f5fa8',
    '前往召唤阵，与英雄结缘',
  );

/** Seven days, seven gifts. */
const sevenDays = () =>
  poster(
    rect(0, 0, W, H, {
      fill: gradient([
        [0, '#8a1c1c'],
        [0.5, '#d8483a'],
        [1, '#7a1a14'],
      ]),
    }) +
      rays(W / 2, 400, 620, 26, '#ffe9a0', 0.26) +
      glow(W / 2, 400, 300, '#ffd88a', 0.8) +
      lantern(64, 190, 1.5) +
      lantern(W - 64, 190, 1.5) +
      stand({ hero: '貂蝉', x: 400, y: 624, height: 340 }) +
      stand({ hero: '哪吒', x: 168, y: 622, height: 340, right: true }) +
      blob(`M-20,620 Q${W / 2},560 ${W + 20},620 V${H} H-20 Z`, '#a82c22', { rim: 5, top: 0.3 }) +
      place(W / 2 - 85, 560, chest('open'), 1.7) +
      place(40, 640, almanac('七')) +
      place(424, 640, tablet('缘', '#c8322e')) +
      place(142, 680, ingot(), 0.7) +
      place(352, 680, coins.gem(), 0.7) +
      sparks('days', 22, 20, 200, W - 40, 430, '#ffe9a0') +
      place(120, 150, ribbon(320, '#2f8a5a')) +
      label('七天登录', W / 2, 194, 'title', { size: 36, width: 7, stroke: '#0c4a36' }),
    '天天好礼',
    '#a82c22',
    '每日登录，领取当天的奖励',
  );

/**
 * The place in this array makes the file name: sevenDays becomes gonggaotu_1 and summons
 * gonggaotu_2, so swapping them swaps the pictures behind the two addresses. The functions are
 * stored uncalled, and a scene is built only when draw runs. Later strings paint over earlier
 * ones, which is why summons lists its heroes from the back row, y 520 and 530, to the front row,
 * y 722 and 726, and why poster() adds headline and foot last.
 */
const posterPictures: readonly Picture[] = [sevenDays, summons].map((draw, i) => ({
  address: `res/ui/gonggaotu_${i + 1}.png`,
  width: W,
  height: H,
  scale: 1.5,
  draw,
}));

/**
 * Both posters share one entry that names no atlas, so each is reached by its own address.
 */
export const entries: Entry[] = [{ pictures: posterPictures }];
