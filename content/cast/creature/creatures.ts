/** The creatures of the wild, one line each: name | form and what | main, second and accent colour | more. */
import type { Look } from '../../draw/figure/look';

/**
 * The order matters: ids are counted from the place in this list, so a line put in between shifts
 * the ids of all that follow. The last column holds `word=value` pairs or bare words, and its
 * words are read by the form's builder or copied into the look.
 */
const LINES = `
赤纹虎 | beast tiger | e93 432 e53 | coat=stripes
雪原狼 | beast wolf | 9ac eef 5cf | trunk=slim tail=bushy legs=104 thick=36
裂地牛 | beast ox | 754 321 f93 | trunk=hump hoof=plain coat=plates
獠牙猪 | beast boar | 865 321 d83 | trunk=hump hoof=plain tail=short
踏火麒麟 | beast dragon | 4a9 e53 fc4 | coat=scales hoof=fire tail=flame size=1.15 back=fire
九尾灵狐 | beast fox | fee fbb f59 | trunk=slim tail=nine thick=34
镇山石狮 | beast lion | bba 786 5dc | coat=rock tail=short thick=50 size=1.4
夜魇马 | beast horse | 445 e53 f84 | trunk=slim legs=120 thick=36 hoof=fire tail=horse
铁甲象 | beast elephant | abc 456 e93 | trunk=huge thick=62 coat=plates size=1.4
幽林鹿 | beast deer | 7a6 354 8f6 | trunk=slim legs=112 thick=32 hoof=plain tail=short back=roots
青羽鹤 | bird crane | eef 345 5bd | neck=84 wing=eef tip=345 tail=fan
烈焰凤凰 | bird bird | e63 fb3 fd5 | wing=f83 wing2=fc5 tail=long aura=sun size=1
三足金乌 | bird bird | 334 e93 fb3 | wing=334 wing2=a63 claws=3 aura=sun
夜鸮 | bird owl | 865 543 fc4 | wing=754 tip=edb tail=fan
血翼蝠王 | bird bat | 523 311 e35 | wing=823 tail=none size=1.15
孔雀明使 | bird crane | 29b 2a8 fc4 | neck=70 wing=3a8 tail=eyes
雷鹏 | bird bird | 57b fe5 8df | wing=469 wing2=9cf tip=fe5 size=1
碧鳞蟒 | serpent snake | 4a5 254 fc4 | coiled
五爪金龙 | serpent dragon | ea3 d43 fd6 | grow=mane size=1
寒潭蛟 | serpent dragon | 48b 9df 6ef | grow=fins thick=60 size=0.95
百足蜈蚣 | serpent snake | 833 e83 f93 | grow=legs thick=62
沙海巨鳗 | serpent fish | ca6 a63 e83 | coiled grow=fins thick=84
赤炼蛇后 | serpent snake | d34 412 fb4 | coiled grow=spikes size=1.35
白衣女鬼 | ghost person | eef ccd 8cf | hair=223 mouth=calm
灯笼怪 | ghost lantern | 643 e93 f83 | eyes=fe8
骷髅道人 | ghost skull | 546 a8c 7ef | weapon=skullstaff hat=guan
油纸伞妖 | ghost umbrella | 357 dde d56 | eyes=fd8
无面纸人 | ghost paper | eee d33 d33 | weapon=lantern eye=closed
鬼火 | ghost flame | 246 8cf 4cf | eyes=cff mouth=fang
幽冥将军 | ghost skull | 323 a33 f54 | hat=dragonhelm weapon=glaive size=1.1
磐石傀儡 | construct stone | 998 564 5dc | moss
青铜鼎神 | construct bronze | 5a8 354 fc4 | chest=cauldron core=face back=fire size=1.15
兵马俑 | construct clay | b86 754 e83 | chest=block hat=topknot weapon=spear
机关木人 | construct wood | b85 742 e53 | chest=drum spiked
玄冰巨像 | construct ice | 9df 47a 5cf | back=crystals size=1.2
青玉泥精 | plant slime | 5dc 2a9 fc4 | vine=4cb fist=ball
毒菇怪 | plant mushroom | c4a fef 8e4 | vine=fda
葫芦精 | plant gourd | e93 6b4 d33 | vine=6b4
食人花 | plant flower | e47 823 fc4 | vine=5a5 size=1.3
千年树妖 | plant stump | 875 5a4 e53 | vine=875 size=1.4`;

/**
 * A new form also needs a default size here and a builder and moves in the two tables of
 * `creature.ts`; their `Record` types make the compiler ask for them.
 */
export type Form = 'beast' | 'bird' | 'serpent' | 'ghost' | 'construct' | 'plant';

export interface Creature {
  name: string;
  form: Form;
  /** The animal, the stuff it is made of, or the plant. */
  what: string;
  /**
   * Scale of the whole rig: the word `size` if given, otherwise the default of the form.
   */
  size: number;
  /** For the drawings that it shares with heroes: heads, faces, weapons, hats. */
  look: Look;
  /** Words and colours of the last column that only its form knows. */
  more: Readonly<Record<string, string | undefined>>;
}

/**
 * Used when a line has no `size`. The tiger gets 1.2 this way, while the lion's own 1.4 wins over
 * it.
 */
const SIZES: Record<Form, number> = {
  beast: 1.2,
  bird: 1.05,
  serpent: 1.15,
  ghost: 1.05,
  construct: 1.05,
  plant: 1.15,
};
/**
 * Words whose value is a short colour. A new colour word must be added here, or its three digits
 * reach the drawings without being widened.
 */
const COLOURS = ['hair', 'eyes', 'wing', 'wing2', 'tip', 'vine'];

/** "e93" is #ee9933. */
const full = (digits: string) => `#${[...digits].map((digit) => digit + digit).join('')}`;

/**
 * The first line becomes id 8001 with main #ee9933, second #443322, accent #ee5533, `more` holding
 * coat as `stripes`, and size 1.2. All four columns must be there, since each is used without a
 * check.
 */
export function creatureOf(line: string, id: number): Creature {
  const [names, forms, colours, words] = line.split('|').map((column) => column.trim().split(/\s+/));
  const [name = ''] = names!;
  // The cast checks nothing: a misspelt form gets through here and fails when the puppet is built.
  const [form, what = ''] = forms as [Form, string];
  const [main = '', second = '', accent = ''] = colours!.map(full);
  const more: Record<string, string> = {};
  for (const word of words!) {
    // A bare word such as `moss` gets the value `yes`, so builders can test it as a plain
    // condition.
    const [field = '', value = 'yes'] = word.split('=');
    more[field] = COLOURS.includes(field) ? full(value) : value;
  }
  // Fields a creature has no use for get neutral values, so that the heroes' drawings accept it.
  // Skin and fur are both the main colour, hair falls back to the second and eyes to the accent.
  // `beast` is set for the forms with animal heads and also for `skull`, which sends such a ghost
  // to the beast heads.
  const look: Look = {
    id,
    name,
    camp: 0,
    female: false,
    duty: 'w',
    build: 'standard',
    wear: '',
    weapon: more.weapon ?? '',
    skin: main,
    metal: '#9fb0c4',
    main,
    second,
    accent,
    hair: more.hair ?? second,
    fur: main,
    eyes: more.eyes ?? accent,
    eye: more.eye,
    mouth: more.mouth,
    wing: more.wing,
    hat: more.hat,
    aura: more.aura,
    backItem: more.back,
    ...(form === 'beast' || form === 'bird' || form === 'serpent' || what === 'skull' ? { beast: what } : {}),
  };
  return { name, form, what, size: Number(more.size ?? SIZES[form]), look, more };
}

/**
 * The trim removes the line break after the opening quote; without it an empty first line would be
 * parsed as a creature.
 */
export const creatures: readonly Creature[] = LINES.trim()
  .split('\n')
  .map((line, i) => creatureOf(line, 8001 + i));
