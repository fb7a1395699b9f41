/*
 * Builds the table that ties each function to the levels that open it and to the view that shows
 * it. The short tuples in FUNCTIONS hold what differs between functions; the mapping at the end
 * fills in the values that a tuple leaves out, and derives the id and the pop-up flag from the
 * rest.
 */
import { FuncModule } from '../../../protocol/enums/funcModule';
import { listed } from '../table';

export interface FunctionRow {
  /** 10000 + modular. */
  id: number;
  /**
   * The shown name can differ from the module's, and two modules share 修罗试炼, so it can't serve as
   * a key.
   */
  name: string;
  /**
   * The id is derived from it, so listing a module twice would give two rows with one id.
   */
  modular: FuncModule;
  /** The player level and the world level from which the function is open. */
  playerlv: number;
  /**
   * 1 unless the tuple gives another. A tuple with an argument must write it out, since the
   * argument comes after it.
   */
  wordlv: number;
  /** 1 when the level-up pop-up announces it. */
  tip: number;
  icontype: number;
  icon: string;
  /**
   * Filled with the same text as the name.
   */
  des: string;
  /** The view that shows the function, and its arguments, -1 for none. */
  view: string;
  /**
   * 0 is a real argument, distinct from -1: the functions that share DailyDungeonLayer pass 0 to
   * 4, while 日常副本 itself passes none.
   */
  params: number;
}

const F = FuncModule;

/** Module, name, player level, view; world level and argument where they matter. Level 999 never opens. */
const FUNCTIONS: readonly [FuncModule, string, number, string, number?, number?][] = [
  [F.TYPE_历练, '试炼', 10, 'DungeonLayer'],
  [F.TYPE_联盟, '宗门', 15, 'GangMainLayer'],
  [F.TYPE_神器, '神器', 4, 'ShenQiLayer'],
  [F.TYPE_工坊, '器室', 4, 'GongFangLayer'],
  [F.TYPE_商铺, '坊市', 2, 'ShopLayer'],
  [F.TYPE_祭坛, '天机阁', 1, 'AltarLayer'],
  [F.TYPE_市集, '云游商人', 2, 'MarketLayer'],
  [F.TYPE_跨服战, '位面之战', 90, 'KuaFuZhanLayer', 35],
  [F.TYPE_荣耀战场, '上古战场', 70, 'HonorMainLayer'],
  [F.TYPE_酒肆, '召唤阵', 1, 'SummonLayer'],
  [F.TYPE_竞技场, '论道会', 8, 'ArenaLayer'],
  [F.TYPE_修炼塔, '镇妖塔', 16, 'XiuLianTaLayer'],
  [F.TYPE_逐鹿中原, '修罗试炼', 50, 'ZyltMainLayer', 45],
  [F.TYPE_置换神殿, '置换神殿', 50, 'ZHSDMainLayer'],
  [F.TYPE_主公府, '摘星楼', 20, 'ZhuGongFuLayer'],
  [F.TYPE_日常副本, '日常副本', 10, 'DailyDungeonLayer'],
  [F.TYPE_神将试炼, '灵台试炼', 30, 'DungeonLayer'],
  [F.TYPE_过关斩将, '仙境闯关', 22, 'DungeonLayer'],
  [F.TYPE_武魂殿, '战魂殿', 40, 'ZsdLayer'],
  [F.TYPE_剿匪, '奇遇', 12, 'JiaoFeiLayer'],
  [F.TYPE_升11星, '英雄升至11星', 45, 'RoleBagLayer', 30],
  [F.TYPE_升12星, '英雄升至12星', 50, 'RoleBagLayer', 35],
  [F.TYPE_升13星, '英雄升至13星', 55, 'RoleBagLayer', 40],
  [F.TYPE_升14星, '英雄升至14星', 60, 'RoleBagLayer', 45],
  [F.TYPE_升15星, '英雄升至15星', 65, 'RoleBagLayer', 50],
  [F.TYPE_魂玉合成, '魂玉合成', 35, 'GongFangLayer', 1, 1],
  [F.TYPE_天梯争霸, '天梯争霸', 90, 'TianTiLayer', 35],
  [F.TYPE_决战乌巢, '宝库探险', 70, 'QxwcMainLayer'],
  [F.TYPE_七擒孟获, '讨伐魔王', 75, 'WorldBossLayer'],
  [F.TYPE_天下第一, '天下第一', 95, 'TXDYMainLayer', 40],
  [F.TYPE_中原擂台, '修罗试炼', 50, 'ZyltMainLayer', 45],
  [F.TYPE_火烧赤壁, '仙界讨伐', 80, 'HscbMainLayer'],
  [F.TYPE_钱币副本, '灵石副本', 10, 'DailyDungeonLayer', 1, 0],
  [F.TYPE_经验副本, '修为副本', 14, 'DailyDungeonLayer', 1, 1],
  [F.TYPE_武将副本, '英雄副本', 20, 'DailyDungeonLayer', 1, 2],
  [F.TYPE_神器副本, '神器副本', 28, 'DailyDungeonLayer', 1, 3],
  [F.TYPE_魂玉副本, '魂玉副本', 36, 'DailyDungeonLayer', 1, 4],
  [F.TYPE_守卫洛阳, '保卫仙界', 110, 'BwlyWaitLayer', 100],
  [F.TYPE_千里走单骑, '远古秘境', 45, 'DungeonLayer'],
  [F.TYPE_玉玺, '宝物', 80, 'YuXiLayer'],
  [F.TYPE_聊天, '聊天', 5, 'ChatLayer'],
  [F.TYPE_英雄, '英雄', 1, 'RoleBagLayer'],
  [F.TYPE_寻宝, '寻宝', 18, 'ActXUNBAOLayer'],
  [F.TYPE_背包, '背包', 1, 'BagLayer'],
  [F.TYPE_英雄羁绊, '英雄羁绊', 24, 'RoleBagLayer', 1, 2],
  [F.TYPE_仙台悟道, '仙台悟道', 100, 'XianTaiWuDaoLayer'],
  [F.TYPE_英雄融合, '英雄融合', 1, 'AltarLayer', 1, 0],
  [F.TYPE_英雄献祭, '英雄献祭', 1, 'AltarLayer', 1, 1],
  [F.TYPE_碎片献祭, '碎片献祭', 1, 'AltarLayer', 1, 2],
  [F.TYPE_七星回退, '七星回退', 999, 'AltarLayer', 1, 3],
  [F.TYPE_英雄置换, '英雄置换', 50, 'AltarLayer', 1, 4],
  [F.TYPE_高级回退, '高级回退', 60, 'AltarLayer', 1, 5],
  [F.TYPE_神器宝库, '神器宝库', 50, 'ShenQiTreasureLayer'],
  [F.TYPE_排行榜, '排行榜', 30, 'RankPreviewLayer'],
  [F.TYPE_野外排行榜, '野外排行榜', 30, 'RankLayer', 1, 0],
  [F.TYPE_镇妖塔排行榜, '镇妖塔排行榜', 10, 'RankLayer', 1, 1],
  [F.TYPE_论道会排行榜, '论道会排行榜', 30, 'RankLayer', 1, 2],
  [F.TYPE_战力排行榜, '战力排行榜', 30, 'RankLayer', 1, 3],
  [F.TYPE_日常, '日常任务', 4, 'TaskLayer'],
  [F.TYPE_成就, '成就', 9, 'TaskLayer', 1, 1],
  // Its button tells by itself that it is yet to come.
  [F.TYPE_仙灵, '仙灵', 1, '-1'],
];

/** Pages of a larger function open with it and would only repeat its name. */
const isAnnounced = (playerlv: number, params: number) => playerlv > 1 && playerlv < 999 && params === -1;

/**
 * Defaults replace absent entries but not a 0, so 英雄融合 keeps its argument 0 and isn't announced.
 * 神器 opens at level 4 with no argument, which gives params -1 and tip 1. 魂玉合成 has argument 1, so
 * its tip is 0 although it opens at 35; 英雄 gets 0 because it is open from level 1, and 七星回退
 * because of its level 999.
 */
export const functions = listed(
  'function',
  FUNCTIONS.map(
    ([modular, name, playerlv, view, wordlv = 1, params = -1]): FunctionRow => ({
      id: 10000 + modular,
      name,
      modular,
      playerlv,
      wordlv,
      tip: isAnnounced(playerlv, params) ? 1 : 0,
      icontype: 0,
      icon: '-1',
      des: name,
      view,
      params,
    }),
  ),
);
