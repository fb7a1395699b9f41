/**
 * How many blows the clips deal. A damage list has one entry for each, or a number would show without a blow.
 * `content/animations.test.ts` holds this against the clips.
 */
export const PLAIN_BLOWS = 1;
export const ARTIFACT_BLOWS = 3;

/** Who shoots or casts spells, flies, coils or haunts. */
const FROM_AFAR = new Set(
  `
西施 张良 华佗 李广 黄忠 虞姬 诸葛亮 周瑜
羊力大仙 鹿力大仙 玉面狐 蜘蛛精 九尾狐 铁扇公主 白素贞 白骨夫人
蓝采和 赤精子 韩湘子 曹国舅 铁拐李 汉钟离 张果老 云中子 麻姑 何仙姑 太乙真人 姜子牙 南极仙翁 镇元子 广成子
毕方 鲛人 混沌 烛龙 相柳 精卫 白泽 九婴
神农 句芒 玄冥 女娲 西王母 后羿 东皇太一 嫦娥 祝融 伏羲 斗姆元君
白无常 魑魅 计都 旱魃 孟婆 刑狱王 幽都夜主 崔判官 聂小倩 九子鬼母
青羽鹤 烈焰凤凰 三足金乌 夜鸮 血翼蝠王 孔雀明使 雷鹏 碧鳞蟒 五爪金龙 寒潭蛟 百足蜈蚣 沙海巨鳗 赤炼蛇后
白衣女鬼 灯笼怪 骷髅道人 油纸伞妖 无面纸人 鬼火 幽冥将军
`
    .trim()
    .split(/\s+/),
);

export const fightsFromAfar = (name: string): boolean => FROM_AFAR.has(name);

/** Of a hero's or monster's clip for active and rage skills. */
export const skillBlows = (name: string): number => (fightsFromAfar(name) ? 3 : 2);
