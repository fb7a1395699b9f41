import { heroData, monsterIds } from '../hero/heroData';

/** The monsters in the order in which they show themselves. The first eight lands have each kind once. */
const LANDS: readonly (readonly [map: string, monsters: string])[] = [
  ['map_05', '灯笼怪 獠牙猪 夜鸮 葫芦精 青玉泥精'],
  ['map_02', '雪原狼 赤纹虎 幽林鹿 裂地牛 三足金乌'],
  ['map_01', '毒菇怪 碧鳞蟒 油纸伞妖 千年树妖 白衣女鬼'],
  ['map_06', '血翼蝠王 机关木人 夜魇马 磐石傀儡 骷髅道人'],
  ['map_07', '食人花 青羽鹤 寒潭蛟 九尾灵狐 青铜鼎神'],
  ['map_03', '鬼火 踏火麒麟 赤炼蛇后 镇山石狮 烈焰凤凰'],
  ['map_08', '百足蜈蚣 兵马俑 沙海巨鳗 铁甲象 孔雀明使'],
  ['map_04', '玄冰巨像 无面纸人 雷鹏 幽冥将军 五爪金龙'],
  ['map_09', '青羽鹤 葫芦精 九尾灵狐 裂地牛 三足金乌'],
  ['map_10', '夜魇马 鬼火 血翼蝠王 磐石傀儡 骷髅道人'],
  ['map_11', '灯笼怪 油纸伞妖 白衣女鬼 无面纸人 幽冥将军'],
  ['map_12', '雪原狼 幽林鹿 赤纹虎 镇山石狮 孔雀明使'],
  ['map_13', '机关木人 夜鸮 踏火麒麟 青铜鼎神 烈焰凤凰'],
  ['map_14', '兵马俑 百足蜈蚣 獠牙猪 铁甲象 雷鹏'],
  ['map_15', '食人花 碧鳞蟒 沙海巨鳗 玄冰巨像 寒潭蛟'],
  ['map_16', '毒菇怪 赤炼蛇后 千年树妖 幽冥将军 五爪金龙'],
];

function monsterNamed(name: string): number {
  const id = monsterIds.find((one) => heroData.find(one)?.name === name);
  if (id === undefined) throw new Error(`No monster is called ${name}`);
  return id;
}

/** For each chapter, its land and the monsters that live there. They hold its stages too, so they count for the balance. */
export const chapterLands = LANDS.map(([map, monsters]) => ({ map, monster: monsters.split(' ').map(monsterNamed) }));
