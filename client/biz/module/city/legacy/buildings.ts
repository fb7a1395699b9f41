/*
 * Ties each building to the gate that unlocks it and to the opener that a tap calls. CityLayer
 * walks through the names, and uses a key both to find the entry here and to find the picture img_
 * plus that key on the page.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';

/** The buildings that open with a function of the game: their gate, and what a tap calls. */
export const BUILDINGS = {
  zhugongfu: { gate: FuncModule.TYPE_主公府, opener: 'openZhugong' },
  jiusi: { gate: FuncModule.TYPE_酒肆, opener: 'openJiusi' },
  gongfang: { gate: FuncModule.TYPE_工坊, opener: 'openGongfang' },
  shiji: { gate: FuncModule.TYPE_市集, opener: 'openShiji' },
  shangpu: { gate: FuncModule.TYPE_商铺, opener: 'openShangpu' },
  xiulianta: { gate: FuncModule.TYPE_修炼塔, opener: 'openXiulianta' },
  jingjichang: { gate: FuncModule.TYPE_竞技场, opener: 'openjingjichang' },
  zhuluzhongyuan: { gate: FuncModule.TYPE_逐鹿中原, opener: 'openZhuluzhongyuan' },
  jitan: { gate: FuncModule.TYPE_祭坛, opener: 'openJitan' },
  zhihuan: { gate: FuncModule.TYPE_置换神殿, opener: 'openZhihuan' },
  kuafu: { gate: FuncModule.TYPE_跨服战, opener: 'openKuafu' },
  zhanchang: { gate: FuncModule.TYPE_荣耀战场, opener: 'openZhanchang' },
} as const;

/**
 * Taken from the table, so a new entry widens the type by itself.
 */
export type BuildingName = keyof typeof BUILDINGS;
/**
 * Object.keys gives plain strings, hence the cast.
 */
export const buildingNames = Object.keys(BUILDINGS) as BuildingName[];
