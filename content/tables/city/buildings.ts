/*
 * Turns a short list of id, name, picture and view into the rows of the 'mc_building' table, keyed
 * by id. The buildings differ in these four values alone; animation, offset and unlock are the
 * same empty values for each row.
 */
import { keyed } from '../table';

/** A building of the main city. Its function, with the levels that open it, has the same id. */
export interface BuildingRow {
  id: number;
  name: string;
  res: string;
  animation: string;
  offset: number[];
  unlock: string;
  func: { view: string };
}

/**
 * Id, name, picture, view. The ids are written out because they have a gap: 10046 follows 10015.
 */
const BUILDINGS: readonly [number, string, string, string][] = [
  [10004, '器室', 'gongfang', 'GongFangLayer'],
  [10005, '坊市', 'shangpu', 'ShopLayer'],
  [10006, '天机阁', 'yingxiongshendian', 'AltarLayer'],
  [10007, '云游商人', 'shiji', 'MarketLayer'],
  [10008, '位面之战', 'kuafuzhan', 'KuaFuZhanLayer'],
  [10009, '上古战场', 'rongyaozhanchang', 'HonorMainLayer'],
  [10010, '召唤阵', 'zhaomu', 'SummonLayer'],
  [10011, '论道会', 'jjc', 'ArenaLayer'],
  [10012, '镇妖塔', 'suoyaota', 'XiuLianTaLayer'],
  [10013, '修罗试炼', 'zhuluzhongyuan', 'ZyltMainLayer'],
  [10014, '天机阁（合并）', 'zhihuanshendian', 'ZHSDMainLayer'],
  [10015, '摘星楼', 'zhugongfu', 'ZhuGongFuLayer'],
  [10046, '仙台悟道', 'xiantaiwudao', 'XianTaiWuDaoLayer'],
];

export const buildings = keyed(
  'mc_building',
  'id',
  BUILDINGS.map(
    ([id, name, res, view]): BuildingRow => ({
      id,
      name,
      res,
      animation: '',
      offset: [],
      unlock: '',
      func: { view },
    }),
  ),
);
