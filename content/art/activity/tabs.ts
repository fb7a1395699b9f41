/** Tabs of the activity pages and of the shop for diamonds. */
import { lookNamed } from '../../draw/figure/looks';
import { icon, thing } from '../../draw/icon';
import { place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { cardFan, strawButt } from '../city/signs';
import { coins } from '../common/coins';
import { chart, crown, gift, lantern, redPacket, sapling } from '../common/keepsakes';
import { menuIcons } from '../common/menuIcons';
import { common, series } from '../common/named';
import { almanac, soonOver, tablet } from '../common/tokens';
import { head } from '../hero/portrait';
import { cellBack, cellRing } from '../kit/cells';
import type { Entry, Picture } from '../picture';
import { wheel } from './hunt';

/** A framed picture of 80 with its name below, like the picture tabs of the kit. */
const tabPicture = (quality: number, draw: () => string) => () =>
  place(0, 0, cellBack(quality), 0.8) + draw() + place(0, 0, cellRing(quality), 0.8);
/**
 * These helpers return a function instead of a drawing, so the tables below can be built without
 * drawing anything. tabPicture calls it between the back and the ring of the cell, and the ring
 * therefore covers whatever reaches the edge. The box of 54 at x 13 leaves 13 on either side of
 * the 80.
 */
const emoji = (name: string) => () => thing(name, 13, 11, 54);
/**
 * Same box as emoji, but an icon takes its colour from the caller.
 */
const sign = (name: string, colour: string) => () => icon(name, 13, 11, 54, colour);
/**
 * The last argument is an outline 6 inside the tab on all sides, with rounded corners; the head
 * itself is placed in a box of 64 at 8,8.
 */
const face = (hero: string) => () => head(lookNamed(hero), 8, 8, 64, roundRect(6, 6, 68, 68, 10));
/**
 * For drawings of 100 × 100, which shrink to 56 and span x 12 to 68. The wheel of libaoshangcheng
 * skips this helper: it is placed by its centre at 40,40 with a scale of its own.
 */
const large = (draw: () => string) => () => place(12, 10, draw(), 0.56);

/** By the number of the activity's type. */
const tabs: Readonly<Record<string, readonly [quality: number, draw: () => string]>> = {
  3: [5, large(coins.gem)],
  7: [4, large(() => soonOver(menuIcons.bag()))],
  8: [3, sign('card-exchange', '#f0d8a0')],
  9: [5, large(redPacket)],
  10: [1, large(gift)],
  101: [2, large(() => almanac('签'))],
  102: [4, large(() => tablet('月'))],
  104: [3, large(() => tablet('周', '#8a5ac8'))],
  105: [4, large(() => tablet('月', '#c8742a'))],
  106: [1, large(sapling)],
  108: [2, emoji('key')],
  109: [5, large(gift)],
  113: [3, sign('pagoda', '#d0b0ff')],
  114: [4, sign('crossed-swords', '#ffd0a0')],
  115: [2, sign('wingfoot', '#b0e0ff')],
  117: [5, large(() => almanac('日'))],
  121: [1, large(strawButt)],
  123: [2, sign('ore', '#b8d0e8')],
  301: [4, large(coins.gold)],
  302: [1, large(chart)],
  303: [5, large(() => tablet('遇', '#a8742a'))],
  304: [2, sign('broom', '#e8d0a0')],
};

/** Those of the card events. The flip cards' shop and turntable go by each other's names. */
const eventTabs: typeof tabs = {
  chaozhizhouka2: [4, large(() => tablet('周'))],
  xuyuanhuodong: [3, large(lantern)],
  shoujihuodong: [1, sign('crystal-growth', '#7ae08a')],
  huodongshangcheng: [2, large(menuIcons.bag)],
  binfenhaoli: [5, emoji('deciduous-tree')],
  qifuxunxian: [4, face('镇元子')],
  shenmojianglin: [5, face('蚩尤')],
  huoyuehuodong: [1, emoji('fire')],
  fanpai2: [3, large(cardFan)],
  xingyunduobao: [5, large(redPacket)],
  libaoshangcheng: [4, () => place(40, 40, wheel('#b8242c'), 0.125)],
  xuyuanhuodong2: [2, large(lantern)],
  qifuxunxian2: [4, face('铁扇公主')],
};

/** Tabs that bear their text: name of the picture, its text and what it shows. */
const parts: readonly (readonly [name: string, text: string, quality: number, draw: () => string])[] = [
  ['gyxslb', '名将限时', 5, face('关羽')],
  ['lbxslb', '战神限时', 5, face('吕布')],
];

/**
 * These tuples hold no quality. It is taken by position from a list in activityPictures, so a
 * change of order here also changes the frames.
 */
const recharge: readonly (readonly [name: string, draw: () => string])[] = [
  ['chongzhi', large(coins.gem)],
  ['vip', large(crown)],
  ['meirilibao', large(gift)],
  ['tequanshangcheng', large(menuIcons.bag)],
];

/**
 * The picture of 80 is moved by 6 to stand in the middle of a width of 92, and the text is centred
 * on 46 below it. Texts of more than three characters get size 18 to fit the width, as both
 * present ones of four do; shorter ones get 20.
 */
const named = (text: string, draw: () => string) => () =>
  place(6, 0, draw()) + label(text, 46, 92, 'art', { size: text.length > 3 ? 18 : 20 });

/**
 * Keys become names: type 3 gives hd_3. In the merged object an event tab would replace a tab with
 * the same key, so keys must differ between the two tables. The qualities 2, 6, 4 and 3 go to the
 * recharge tabs in order, vip getting 6. A fifth tab would need a fifth number: the exclamation
 * mark only quiets the compiler, and the quality would be undefined.
 */
const activityPictures: readonly Picture[] = [
  ...series(Object.entries({ ...tabs, ...eventTabs }), ([type, [quality, draw]]) =>
    common(`hd_${type}`, 80, 80, tabPicture(quality, draw)),
  ),
  ...series(parts, ([name, text, quality, draw]) =>
    common(`hd_${name}`, 92, 98, named(text, tabPicture(quality, draw))),
  ),
  ...series(recharge, ([name, draw], place_) => common(`cz_${name}`, 80, 80, tabPicture([2, 6, 4, 3][place_]!, draw))),
];

/**
 * All three groups share one atlas, and the prefixes hd_ and cz_ keep the recharge tabs apart from
 * the others.
 */
export const entries: Entry[] = [{ atlas: 'res/atlas/huodong.atlas', pictures: activityPictures }];
