/** Thirty faces for the chat, all of them heroes of the game. */
import type { Look } from '../../draw/figure/look';
import { lookNamed } from '../../draw/figure/looks';
import { thing } from '../../draw/icon';
import { circle, disc } from '../../draw/shape';
import { head } from '../hero/portrait';
import type { Entry, Picture } from '../picture';

/**
 * The shapes in `draw` are written for a side of 56 and do not follow this number. The outer
 * circle, for example, reaches 26.5 plus half its 2.5 stroke, 27.75 of the 28 that there are from
 * middle to edge.
 */
const SIZE = 56;

/** A small thing beside the face that says the rest. */
type Face = readonly [hero: string, change: Partial<Look>, ground: string, mark?: string];

/**
 * These moods are partial looks, laid over a hero's own look. What a mood leaves out, such as hair
 * or dress, stays the hero's.
 */
const LAUGH: Partial<Look> = { mouth: 'grin', eye: 'closed', brow: 'calm' };
const HAPPY: Partial<Look> = { mouth: 'grin', eye: 'big', brow: 'calm' };
const SMILE: Partial<Look> = { mouth: 'smile', eye: 'round', brow: 'soft' };
const ANGRY: Partial<Look> = { mouth: 'gritted', eye: 'sharp', brow: 'fierce' };
/**
 * This `mark` belongs to the look and is drawn with the face. It is not the fourth member of a
 * `Face`, which is laid beside it, so one row can have both, as 西施 does.
 */
const SAD: Partial<Look> = { mouth: 'pout', eye: 'big', brow: 'sad', mark: 'tears' };
const SLY: Partial<Look> = { mouth: 'smirk', eye: 'sly', brow: 'calm' };
const STUNNED: Partial<Look> = { mouth: 'shout', eye: 'big', brow: 'sad' };
const ASLEEP: Partial<Look> = { mouth: 'calm', eye: 'closed', brow: 'soft' };

/**
 * The order is part of the addresses: the first row becomes `emoji/1.png` and the last
 * `emoji/30.png`. A row put in or taken out anywhere but at the end renumbers all that follow.
 */
const faces: readonly Face[] = [
  ['哪吒', HAPPY, '#ffd65a'],
  ['貂蝉', SMILE, '#ffc0d4'],
  ['九尾狐', LAUGH, '#ffe0ea'],
  ['吕布', ANGRY, '#ff9a7a', 'anger-symbol'],
  ['嫦娥', SAD, '#bfe0ff'],
  ['诸葛亮', SLY, '#d0e8d0'],
  ['红孩儿', STUNNED, '#ffd0a0', 'exclamation-question-mark'],
  ['张果老', ASLEEP, '#d8d0f0', 'zzz'],
  ['小青', HAPPY, '#c8f0c0', 'red-heart'],
  ['张飞', LAUGH, '#ffd8b0'],
  ['孟婆', SMILE, '#e0d0f0', 'teacup-without-handle'],
  ['花木兰', HAPPY, '#ffd0c0', 'thumbs-up'],
  ['牛魔王', ANGRY, '#e0b0a0', 'fire'],
  ['韩湘子', { ...SMILE, eye: 'closed' }, '#c8e8f0', 'musical-notes'],
  ['西施', SAD, '#d8e8ff', 'broken-heart'],
  ['曹操', SLY, '#e8d0b0', 'money-bag'],
  ['何仙姑', SMILE, '#ffe0f0', 'cherry-blossom'],
  ['赵云', { ...HAPPY, brow: 'fierce' }, '#d0e0f0', 'flexed-biceps'],
  ['白无常', STUNNED, '#e8e8f0', 'sweat-droplets'],
  ['蓝采和', LAUGH, '#fff0b0', 'party-popper'],
  ['杨戬', { mouth: 'stern', eye: 'narrow', brow: 'fierce' }, '#c8d0e8'],
  ['魍魉', STUNNED, '#b8c8e8', 'ghost'],
  ['云霄', SMILE, '#e0d8ff', 'glowing-star'],
  ['关羽', { mouth: 'stern', eye: 'closed', brow: 'calm' }, '#c0e0c0', 'folded-hands'],
  ['玉面狐', SLY, '#ffe0c0', 'red-envelope'],
  ['雷震子', ANGRY, '#b8d0ff', 'high-voltage'],
  ['铁扇公主', { ...SAD, mark: undefined }, '#e0c8f0', 'question-mark'],
  ['汉钟离', LAUGH, '#ffd8a8', 'clinking-beer-mugs'],
  ['虞姬', HAPPY, '#ffc8d8', 'clapping-hands'],
  ['荆轲', { mouth: 'calm', eye: 'narrow', brow: 'calm' }, '#c8c8d8', 'waving-hand'],
];

const emojiPictures: readonly Picture[] = faces.map(([hero, change, ground, mark], place) => ({
  address: `emoji/${place + 1}.png`,
  width: SIZE,
  height: SIZE,
  // `change` is spread last, so the mood wins over the hero's own look and over the cleared mask.
  // The second circle has no fill and goes over the head, to close the rim where the head meets
  // it. The small thing comes last and covers the rim; a row without one adds an empty string.
  draw: () =>
    circle(28, 28, 26.5, { fill: ground, stroke: '#3a1d08', width: 2.5 }) +
    head({ ...lookNamed(hero), mask: undefined, ...change }, 4, 4, 48, disc(28, 28, 25.4)) +
    circle(28, 28, 26, { stroke: '#3a1d08', width: 2.5 }) +
    (mark ? thing(mark, 32, 32, 23) : ''),
}));

export const entries: Entry[] = [{ atlas: 'res/atlas/emoji.atlas', pictures: emojiPictures }];
