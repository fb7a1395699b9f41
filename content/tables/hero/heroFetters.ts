import { AttrType } from '../../../protocol/enums/hero';
import { keyed } from '../table';
import { type AttributeValue, attribute } from '../values';
import { heroLines } from './heroLines';

/** Three or four heroes who belong together, and make each other stronger. */
export interface HeroFetterRow {
  id: number;
  name: string;
  /** Their entries in the book of heroes. */
  fetterHeroIdHashType: number[];
  /** The group picture. */
  icon: string;
  sort: number;
}

/** One level of a fetter: so many of its heroes have reached this star. */
export interface HeroFetterLevelRow {
  id: number;
  heroFetterId: number;
  count: number;
  star: number;
  /** All that it gives: it takes the place of the levels below it. */
  attributeValue: AttributeValue[];
}

const { LIFE, ATTACK, DEFENCE, CRIT, CRIT_RESIST, HIT, DODGE, DAMAGE_BONUS, DAMAGE_REDUCE } = AttrType;

/** Name, heroes, and the gift that only the whole group has. All of them are heroes who can reach ten stars. */
const FETTERS = [
  ['蜀汉栋梁', '张飞 关羽 诸葛亮 赵云', DAMAGE_REDUCE],
  ['乱世风云', '吕布 貂蝉 曹操', CRIT],
  ['兵家奇才', '韩信 项羽 周瑜', HIT],
  ['火焰之家', '铁扇公主 牛魔王 红孩儿', DAMAGE_BONUS],
  ['千年妖姬', '白素贞 九尾狐 白骨夫人', DODGE],
  ['四方妖王', '蛟魔王 六耳猕猴 青狮精 金翅大鹏', CRIT],
  ['玉虚门下', '太乙真人 姜子牙 广成子 玉鼎真人', CRIT_RESIST],
  ['蓬莱仙会', '南极仙翁 吕洞宾 何仙姑 镇元子', DODGE],
  ['封神之战', '哪吒 杨戬 赵公明 云霄', DAMAGE_BONUS],
  ['奔月之约', '后羿 嫦娥 西王母', HIT],
  ['开天辟地', '祝融 伏羲 女娲 共工', DAMAGE_REDUCE],
  ['幽冥地府', '黑无常 崔判官 孟婆 刑狱王', CRIT_RESIST],
] as const;

export type FetterName = (typeof FETTERS)[number][0];

const FIRST_ID = 1001;
const PAIR = 2;
const STARS = [5, 6, 7, 8, 9, 10];

function lineNamed(name: string): number {
  const line = heroLines.find((one) => one.name === name);
  if (!line) throw new Error(`A fetter names ${name}, who is no hero`);
  return line.id;
}

export const heroFetters = keyed(
  'herofetter',
  'id',
  FETTERS.map(
    ([name, heroes], index): HeroFetterRow => ({
      id: FIRST_ID + index,
      name,
      fetterHeroIdHashType: heroes.split(' ').map(lineNamed),
      icon: `res/ui/jiban_${FIRST_ID + index}.png`,
      sort: index + 1,
    }),
  ),
);

export const heroFetterLevels = keyed(
  'heroFetterAttribute',
  'id',
  heroFetters.rows.flatMap(({ id, fetterHeroIdHashType: { length } }, index) =>
    [PAIR, length].flatMap((count) =>
      STARS.map((star, below): HeroFetterLevelRow => {
        const steps = below + 1;
        const attributeValue =
          count === PAIR
            ? [attribute(LIFE, 160 * steps), attribute(ATTACK, 40 * steps)]
            : [attribute(DEFENCE, 5 * count * steps), attribute(FETTERS[index]![2], 100 * steps)];
        return { id: id * 1000 + count * 100 + star, heroFetterId: id, count, star, attributeValue };
      }),
    ),
  ),
);
