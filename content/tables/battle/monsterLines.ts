import type { CampType } from '../../../protocol/enums/hero';
import { MONSTERS } from '../../names/monsters';
import type { Duty } from '../hero/heroLines';

/** A monster fights like a hero of its duty. Its id names its pictures, as a hero's line does. */
export interface MonsterLine {
  id: number;
  name: string;
  camp: CampType;
  duty: Duty;
}

/** Those not named are warriors. */
const DUTIES: readonly [Duty, string][] = [
  ['tank', '裂地牛 镇山石狮 铁甲象 磐石傀儡 青铜鼎神 玄冰巨像 青玉泥精 千年树妖'],
  ['assassin', '雪原狼 九尾灵狐 夜鸮 血翼蝠王 碧鳞蟒 百足蜈蚣 赤炼蛇后 无面纸人'],
  ['mage', '烈焰凤凰 三足金乌 雷鹏 五爪金龙 寒潭蛟 白衣女鬼 灯笼怪 骷髅道人 鬼火'],
  ['healer', '幽林鹿 青羽鹤 孔雀明使 油纸伞妖 葫芦精'],
];

export const monsterLines: readonly MonsterLine[] = MONSTERS.map((text, place) => {
  const name = text.slice(0, -1);
  const duty = DUTIES.find(([, names]) => names.split(' ').includes(name))?.[0] ?? 'warrior';
  return { id: 28001 + place, name, camp: Number(text.slice(-1)) as CampType, duty };
});
