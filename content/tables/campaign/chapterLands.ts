import { heroData, monsterIds } from '../hero/heroData';

const LANDS: readonly (readonly [map: string, monsters: string])[] = [
  ['map_05', '灯笼怪 夜鸮 葫芦精 青玉泥精'],
  ['map_02', '雪原狼 赤纹虎 夜鸮 九尾灵狐'],
  ['map_01', '碧鳞蟒 毒菇怪 幽林鹿 油纸伞妖'],
  ['map_06', '血翼蝠王 裂地牛 百足蜈蚣 千年树妖'],
  ['map_07', '寒潭蛟 青玉泥精 食人花 青羽鹤'],
  ['map_03', '踏火麒麟 赤炼蛇后 三足金乌 烈焰凤凰'],
  ['map_08', '沙海巨鳗 兵马俑 百足蜈蚣 铁甲象'],
  ['map_04', '玄冰巨像 雪原狼 寒潭蛟 白衣女鬼'],
  ['map_09', '青羽鹤 九尾灵狐 孔雀明使 葫芦精'],
  ['map_10', '骷髅道人 夜魇马 鬼火 血翼蝠王'],
  ['map_11', '白衣女鬼 无面纸人 油纸伞妖 幽冥将军'],
  ['map_12', '镇山石狮 磐石傀儡 幽林鹿 青铜鼎神'],
  ['map_13', '五爪金龙 镇山石狮 孔雀明使 机关木人'],
  ['map_14', '雷鹏 兵马俑 夜魇马 铁甲象'],
  ['map_15', '寒潭蛟 沙海巨鳗 碧鳞蟒 玄冰巨像'],
  ['map_16', '五爪金龙 烈焰凤凰 幽冥将军 青铜鼎神'],
];

function monsterNamed(name: string): number {
  const id = monsterIds.find((one) => heroData.find(one)?.name === name);
  if (id === undefined) throw new Error(`No monster is called ${name}`);
  return id;
}

/** For each chapter, its land and the monsters that live there. They hold its stages too, so they count for the balance. */
export const chapterLands = LANDS.map(([map, monsters]) => ({ map, monster: monsters.split(' ').map(monsterNamed) }));
