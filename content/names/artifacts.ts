/** The artifacts of legend; the place in the list gives the id. */
export const ARTIFACTS = `
轩辕剑 昆仑镜 东皇钟 盘古斧 炼妖壶 昊天塔 伏羲琴 神农鼎
崆峒印 女娲石 太极图 混元伞 芭蕉扇 金箍棒 落日弓 宝莲灯
乾坤圈 风火轮 玉净瓶 招魂幡 定海珠 金蛟剪 镇海戟 封神榜
`
  .trim()
  .split(/\s+/);
