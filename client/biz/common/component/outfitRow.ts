import { RewardType } from '../../../../protocol/enums/reward';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import type { AnyRow } from '../../../core/cfg/rows';
import { Res } from '../../../core/res/Res';

const TABLES: Readonly<Partial<Record<number, string>>> = {
  [RewardType.TYPE_称号]: Res.Json.JSON_Chenghao,
  [RewardType.TYPE_头像]: Res.Json.JSON_head,
  [RewardType.TYPE_头像框]: Res.Json.JSON_headframe,
  [RewardType.TYPE_形象]: Res.Json.JSON_avatar,
};

/** The row of a title, head, frame or figure that players wear, with the picture that it has as a reward. */
export function outfitRow(type: unknown, id: number | undefined): AnyRow | undefined {
  const table = TABLES[type as number];
  const row: AnyRow | undefined = table === undefined ? undefined : CfgUtil.getJsonDataById(table, 'id', id);
  return row?.sample ? { ...row, icon: row.sample } : row;
}
