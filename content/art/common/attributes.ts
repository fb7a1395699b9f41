/** Signs of attributes and duties. */
import type { Entry, Picture } from '../picture';
import { badge, tile } from './badge';
import { common, series } from './named';

/**
 * In these tables the key becomes part of the picture's name, so renaming a key renames the
 * picture. The value is the name of the sign and the colour of its ground.
 */
const basics = {
  shengming: ['hearts', '#d8402e'],
  gongji: ['crossed-swords', '#e0862a'],
  wufang: ['bordered-shield', '#3a7ac8'],
  fafang: ['magic-shield', '#8a4ac8'],
  sudu: ['wingfoot', '#2f9a6a'],
} as const;

/** The special attributes: chance and weight of hits, control, healing, damage dealt and taken. */
const special = {
  baoji: ['bullseye', '#d8402e'],
  kangbao: ['surrounded-shield', '#3a7ac8'],
  baoshang: ['sword-clash', '#e0622a'],
  renxing: ['heart-shield', '#2f8a8a'],
  kongzhi: ['crossed-chains', '#8a4ac8'],
  kangkong: ['breaking-chain', '#4a6ac0'],
  mingzhong: ['archery-target', '#c8742a'],
  shanbi: ['dodge', '#3a9ac0'],
  zengshang: ['sword-brandish', '#c8402e'],
  jianshang: ['shield-reflect', '#3a7a5a'],
  zhiliao: ['healing', '#3a9a4a'],
  shouliao: ['health-increase', '#4aa86a'],
  wushang: ['broadsword', '#b06a2a'],
  wumian: ['chest-armor', '#6a7a9a'],
  fashang: ['fire-spell-cast', '#a03ab0'],
  famian: ['ice-shield', '#4a8ac8'],
  nuqi: ['burning-embers', '#e05a1e'],
  tongyu: ['rally-the-troops', '#c89a2a'],
  lingya: ['aura', '#7a5ad8'],
} as const;

/** What a hero does in the team. */
const duties = {
  jinzhan: ['crossed-swords', '#c8402e'],
  dun: ['bordered-shield', '#3a6ac0'],
  moushi: ['scroll-quill', '#8a4ac0'],
  fuzhu: ['healing', '#3a9a5a'],
  bagua: ['yin-yang', '#c08a2a'],
} as const;

/**
 * Object.entries loses the value type for a general T, and the cast puts it back unchecked. A
 * table of another shape would compile and only go wrong when its entries are taken apart.
 */
const pairs = <T extends object>(of: T) => Object.entries(of) as [string, readonly [string, string]][];

/**
 * The prefixes keep the groups apart: baoji becomes buff_baoji, dun becomes sanxiao_dun. Shape
 * helps too, since the special attributes are squares and the others discs, even where a sign such
 * as 'healing' serves twice. The 40 is given to the picture and to its drawing, and the two must
 * agree.
 */
const attributePictures: readonly Picture[] = [
  ...series(pairs(basics), ([name, [sign, colour]]) => common(name, 40, 40, () => badge(sign, colour, 40))),
  ...series(pairs(special), ([name, [sign, colour]]) => common(`buff_${name}`, 40, 40, () => tile(sign, colour, 40))),
  ...series(pairs(duties), ([name, [sign, colour]]) =>
    common(`sanxiao_${name}`, 40, 40, () => badge(sign, colour, 40)),
  ),
];

/**
 * All 5 + 19 + 5 = 29 signs go into one atlas.
 */
export const entries: Entry[] = [{ atlas: 'res/atlas/biaozhi.atlas', pictures: attributePictures, pageSize: 1024 }];
