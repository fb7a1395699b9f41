/** Materials, tokens, packs and books, by the id of their item. */

import { qualities } from '../../draw/colour';
import { glow } from '../../draw/glow';
import { place } from '../../draw/shape';
import { label } from '../../draw/text';
import { coins } from '../common/coins';
import { compass, gift } from '../common/keepsakes';
import { menuIcons } from '../common/menuIcons';
import { book, cards, jadeRing, rising, soonOver, soulJade, tablet, talisman } from '../common/tokens';
import { chest } from '../kit/chest';
import { campEmblem } from '../kit/emblem';
import { shard, star } from '../kit/marks';
import type { Entry, Picture } from '../picture';
import { emoji, inCells, own, sign, type Thing } from './named';

/**
 * Takes a finished cell drawing and returns another, so it wraps `sign` and `own` alike. The glow
 * is written first and lies behind. It is measured in the cell itself: around `own(compass)` only
 * the compass shrinks to 0.76, while the glow keeps its radius of 42.
 */
const shining =
  (colour: string, draw: Thing): Thing =>
  () =>
    glow(50, 48, 42, colour, 0.75) + draw();

/** A box of which the player takes one thing. */
const choice = (colour: string) =>
  own(() => chest('closed', colour) + label('选', 50, 86, 'title', { size: 34, stroke: '#3a1408' }));

/**
 * The position is part of two addresses. Entry 3, '东', becomes `item/3004.png` among the materials
 * and `bingfa/4.png` among the strategies. A book put in the middle would shift those after it in
 * both places, so new ones belong at the end.
 */
export const books: readonly (readonly [sign: string, colour: string])[] = [
  ['王', '#a83a2e'],
  ['逸', '#2f7a5a'],
  ['蝉', '#c89a2a'],
  ['东', '#2f6fc0'],
  ['釜', '#c8602a'],
  ['岸', '#4a8a9c'],
  ['渡', '#5a4a9c'],
  ['空', '#7a6a5a'],
];

/**
 * Four groups share the folder `item/`, so their keys must differ: a 3001 written by hand in the
 * first group would take the address of the first book. Keys that are whole numbers are listed in
 * ascending order before the named ones, whatever their order here, so 1040 comes before 1051;
 * addresses come from the keys and do not depend on it. The emblem of a camp is drawn first and
 * the shard over it. The soul jades take their colour from `qualities`, which must have entries 1
 * to 6.
 */
const materialPictures: readonly Picture[] = [
  ...inCells('item', {
    101: own(() => jadeRing('#58d0a0') + star(50, 50, 18)),
    102: sign('rune-stone', '#f0c04a'),
    201: sign('ore', '#9ab4d8'),
    202: shining('#ff8a3a', sign('burning-embers', '#ff9a3a')),
    203: shining('#7fd8ff', sign('spark-spirit', '#8fe8ff')),
    301: sign('emerald', '#7fe0b0'),
    302: shining('#ff7a5a', sign('powder', '#f0503a')),
    1001: own(() => tablet('仙')),
    1002: shining(
      '#ffd24a',
      own(() => tablet('缘', '#e0862a')),
    ),
    1003: sign('crystal-cluster', '#7fd8ff'),
    1008: own(() => talisman()),
    1010: sign('dew', '#8fe0ff'),
    1018: own(() => tablet('论', '#c8452f')),
    1023: sign('yin-yang', '#c8a0f0'),
    1028: own(() => tablet('将', '#8a4ac0')),
    1030: own(() => tablet('赏', '#a8742a')),
    1033: own(compass),
    1034: shining('#ffd24a', own(compass)),
    1035: sign('dragon-spiral', '#f0703a'),
    1036: shining('#c080ff', sign('rune-stone', '#c890ff')),
    1038: own(cards),
    1042: shining(
      '#ff9a4a',
      own(() => talisman('#8a2ac0')),
    ),
    1051: emoji('old-key'),
    1040: emoji('diya-lamp'),
    1041: shining(
      '#7af0c0',
      own(() => talisman('#1f8f6a')),
    ),
    1039: shining(
      '#b060ff',
      own(() => tablet('降', '#6a3ab0')),
    ),
    10004: own(() => tablet('召', '#2f8a9a')),
    10005: own(() => tablet('点', '#a83a2e')),
    10006: own(() => tablet('珍', '#7a4ac0')),
    11025: sign('stone-block', '#b8c4a8'),
    11030: shining(
      '#4fe0a8',
      own(() => tablet('器', '#2f8a9a')),
    ),

    2001: own(gift),
    2002: own(() => rising(chest('closed', '#3a8a4a'))),
    2003: own(() => rising(chest('closed', '#7a3ac0'))),
    2004: own(menuIcons.bag),
    2005: own(menuIcons.culture),
    1026: own(() => chest('closed', '#a82c2c')),
    2101: own(() => chest('closed')),
    2102: own(() => chest('closed', '#2f9a76')),
    2201: choice('#c8402e'),
    2202: choice('#3a6ac0'),
    2301: sign('tied-scroll', '#f0dca8'),
    baoxiang_3xingchengzhuangzixuan: choice('#e0862a'),
    canjuanbaoxiang: own(() => chest('closed', '#5a4a9c')),
    dj_jiaofeishuaxinquan: own(() => tablet('缉', '#a8742a')),
    dj_miling: own(() => soonOver(tablet('密', '#3a3a50'))),
    dj_touzhu: own(() => coins.gold()),
    dj_wenda: own(() => book('问', '#2f6fc0')),
  }),
  ...inCells('item', Object.fromEntries(books.map(([name, colour], i) => [3001 + i, own(() => book(name, colour))]))),
  ...inCells(
    'item',
    Object.fromEntries(
      [1, 2, 3, 4, 5, 6, 100].map((camp) => [
        `hero_${camp}`,
        () => campEmblem(camp, 16, 14, 68) + place(8, 8, shard()),
      ]),
    ),
  ),
  ...inCells(
    'item',
    Object.fromEntries(
      [1, 2, 3, 4, 5, 6].map((quality) => [`hunyu_${quality}`, own(() => soulJade(quality, qualities[quality]!))]),
    ),
  ),
];

/** The same books where a hero carries them. */
const strategyPictures: readonly Picture[] = inCells(
  'bingfa',
  Object.fromEntries(books.map(([name, colour], i) => [i + 1, own(() => book(name, colour))])),
);

/**
 * The books appear in both atlases, drawn by the same call to `book`, so a change to a sign or
 * colour in `books` reaches both.
 */
export const entries: Entry[] = [
  { atlas: 'res/atlas/item.atlas', pictures: materialPictures },
  { atlas: 'res/atlas/bingfa.atlas', pictures: strategyPictures },
];
