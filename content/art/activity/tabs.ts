/** Tabs of the activity pages and of the shop for diamonds. */
import { lookNamed } from '../../draw/figure/looks';
import { icon, thing } from '../../draw/icon';
import { place, roundRect } from '../../draw/shape';
import { label } from '../../draw/text';
import { cellBack, cellRing } from '../cells';
import { chest } from '../chest';
import { cardFan, strawButt } from '../city/signs';
import { coins } from '../coins';
import { common, series } from '../common/named';
import { menuIcons } from '../menuIcons';
import type { Entry, Picture } from '../picture';
import { head } from '../portrait';
import { almanac, soonOver, tablet } from '../tokens';

/** A framed picture of 80 with its name below, like the picture tabs of the kit. */
const tabPicture = (quality: number, draw: () => string) => () =>
  place(0, 0, cellBack(quality), 0.8) + draw() + place(0, 0, cellRing(quality), 0.8);
const emoji = (name: string) => () => thing(name, 13, 11, 54);
const sign = (name: string, colour: string) => () => icon(name, 13, 11, 54, colour);
const large = (draw: () => string) => () => place(12, 10, draw(), 0.56);

/** By the number of the activity's type. */
const tabs: Readonly<Record<number, readonly [quality: number, draw: () => string]>> = {
  3: [5, large(coins.gem)],
  7: [4, large(() => soonOver(menuIcons.bag()))],
  8: [3, sign('card-exchange', '#f0d8a0')],
  9: [5, emoji('red-envelope')],
  10: [1, emoji('wrapped-gift')],
  101: [2, large(() => almanac('签'))],
  102: [4, large(() => tablet('月'))],
  104: [3, large(() => tablet('周', '#8a5ac8'))],
  105: [4, large(() => tablet('月', '#c8742a'))],
  106: [1, emoji('potted-plant')],
  108: [2, emoji('key')],
  109: [5, emoji('wrapped-gift')],
  113: [3, sign('pagoda', '#d0b0ff')],
  114: [4, sign('crossed-swords', '#ffd0a0')],
  115: [2, sign('wingfoot', '#b0e0ff')],
  117: [5, large(() => almanac('日'))],
  121: [1, large(strawButt)],
  123: [2, sign('ore', '#b8d0e8')],
  301: [4, large(coins.gold)],
  302: [1, emoji('world-map')],
  303: [5, sign('wanted-reward', '#ffe0b0')],
  304: [2, sign('broom', '#e8d0a0')],
};

/** Pages with several parts: name of the part's picture, its text and what it shows. */
const parts: readonly (readonly [name: string, text: string, quality: number, draw: () => string])[] = [
  ['chaozhizhouka2', '超值周卡', 4, large(() => tablet('周'))],
  ['xuyuanhuodong', '许愿', 3, emoji('shooting-star')],
  ['shoujihuodong', '收集', 1, emoji('sheaf-of-rice')],
  ['huodongshangcheng', '活动商城', 2, large(menuIcons.bag)],
  ['binfenhaoli', '缤纷好礼', 5, emoji('wrapped-gift')],
  ['qifuxunxian', '祈福寻仙', 4, emoji('diya-lamp')],
  ['shenmojianglin', '神魔降临', 5, () => head(lookNamed('蚩尤'), 8, 8, 64, roundRect(6, 6, 68, 68, 10))],
  ['huoyuehuodong', '活跃任务', 1, emoji('fire')],
  ['fanpai2', '翻牌', 3, large(cardFan)],
  ['xingyunduobao', '幸运夺宝', 4, large(() => chest('ready'))],
  ['libaoshangcheng', '礼包商城', 5, emoji('red-envelope')],
  ['xuyuanhuodong2', '许愿', 3, emoji('shooting-star')],
  ['qifuxunxian2', '祈福', 4, emoji('diya-lamp')],
  ['gyxslb', '名将限时', 5, () => head(lookNamed('关羽'), 8, 8, 64, roundRect(6, 6, 68, 68, 10))],
  ['lbxslb', '战神限时', 5, () => head(lookNamed('吕布'), 8, 8, 64, roundRect(6, 6, 68, 68, 10))],
];

const recharge: readonly (readonly [name: string, draw: () => string])[] = [
  ['chongzhi', large(coins.gem)],
  ['vip', emoji('crown')],
  ['meirilibao', emoji('wrapped-gift')],
  ['tequanshangcheng', large(menuIcons.bag)],
];

const named = (text: string, draw: () => string) => () =>
  place(6, 0, draw()) + label(text, 46, 92, 'art', { size: text.length > 3 ? 18 : 20 });

export const activityPictures: readonly Picture[] = [
  ...series(Object.entries(tabs), ([type, [quality, draw]]) => common(`hd_${type}`, 80, 80, tabPicture(quality, draw))),
  ...series(parts, ([name, text, quality, draw]) =>
    common(`hd_${name}`, 92, 98, named(text, tabPicture(quality, draw))),
  ),
  ...series(recharge, ([name, draw], place_) => common(`cz_${name}`, 80, 80, tabPicture([2, 6, 4, 3][place_]!, draw))),
];

export const entries: Entry[] = [{ atlas: 'res/atlas/huodong.atlas', pictures: activityPictures }];
