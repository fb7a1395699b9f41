import { RewardType } from '../../../../../protocol/enums/reward';
import type { SoulRecord } from '../../../../../protocol/messages';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { CompareKeyEx2 } from '../../../../core/general/heroes/ordering';
import { Res } from '../../../../core/res/Res';
import { ItemMgr } from '../../../../ui/item/ItemMgr';

/** What a cell of the bag shows. */
export interface BagRecord {
  type: number;
  id: number;
  num: number;
  /** Soul jades are single things. */
  info?: SoulRecord;
}

/** All that the player owns of a kind, in rising id. */
export const recordsOf = (type: RewardType): BagRecord[] =>
  Object.values(ItemMgr.tabItemNumber[type] ?? {}).map(({ dataId, number }) => ({ type, id: dataId, num: number }));

export const jadeRecords = (jades: readonly SoulRecord[]): BagRecord[] =>
  jades.map((info) => ({ type: RewardType.TYPE_魂玉, id: info.dataId, num: 1, info }));

/** The highest rank first; those of one rank stay in their order. */
export function sortJades(jades: readonly SoulRecord[]): SoulRecord[] {
  const sorted = [...jades];
  CompareKeyEx2(sorted, 'dataId', CfgUtil.getJsonRes(Res.Json.JSON_SoulData) ?? [], 'rank');
  return sorted;
}

/** Of a hero's shard or an artifact's. */
export const shardRow = ({ type, id }: Pick<BagRecord, 'type' | 'id'>) =>
  type === RewardType.TYPE_神器碎片
    ? CfgTables.getTable(Res.CONFIG.WEAPON_DEBRIS).getCfg(id)
    : CfgTables.getTable(Res.CONFIG.HERO_DEBRIS).getCfg(id);
