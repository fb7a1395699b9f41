const SURNAMES =
  '赵 钱 孙 李 周 吴 郑 王 冯 陈 沈 韩 杨 朱 秦 许 何 吕 张 孔 欧阳 上官 司徒 慕容 诸葛 东方 南宫 令狐 司空 夏侯'.split(
    ' ',
  );
const GIVEN_NAMES =
  '云舟 清远 长歌 若水 明轩 子墨 凌霄 惊鸿 扶摇 临渊 听雪 望舒 知秋 怀瑾 无忧 星河 逐月 问剑 千山 浮生 青梧 晚晴 疏影 南乔 北辰 归尘 拾光 半夏 初见 寒江 听风 行舟 照影 映雪 守拙 忘机 栖梧 折竹 枕流 乘风 鹤鸣 沧海 踏歌 流萤 观澜 抱朴 藏锋 落尘 醉月 飞白'.split(
    ' ',
  );

/** How many different names `playerName` gives. */
export const PLAYER_NAMES = SURNAMES.length * GIVEN_NAMES.length;

/** The player name of a number: the same number gives the same name, neighbours share nothing. */
export function playerName(number: number): string {
  const n = number % PLAYER_NAMES;
  const surname = n % SURNAMES.length;
  return SURNAMES[surname]! + GIVEN_NAMES[(Math.floor(n / SURNAMES.length) + surname) % GIVEN_NAMES.length]!;
}
