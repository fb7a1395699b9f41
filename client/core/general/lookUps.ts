import { ItemKind } from '../../../protocol/enums/item';
import { CfgUtil } from '../cfg/CfgUtil';
import { ServiceHub } from '../hub/ServiceHub';
import { Res } from '../res/Res';

export function isItemZXLB(itemId: number): boolean {
  return CfgUtil.getJsonDataById(Res.Json.JSON_Item, 'id', itemId)?.type === ItemKind.CHOICE;
}

export const taskById = (id: number) => CfgUtil.getJsonDataById(Res.Json.JSON_Task, 'id', id);

/** Where the shop view shows a shop: its page, the group on it and the place in the group. */
export function getShopInfo(shopType: number): { type?: number; index?: number; index2?: number } {
  const rows = CfgUtil.getJsonRes(Res.Json.JSON_Shop) ?? [];
  const at = rows.findIndex(({ shoptype }) => shoptype === shopType);
  const shop = rows[at];
  if (!shop) return {};
  const before = rows.slice(0, at).filter(({ group }) => group === shop.group);
  return { type: shop.pagetype - 1, index: shop.group - 1, index2: before.length };
}

export function checkHaveGang(): boolean {
  return ServiceHub.player.info.guildInfo.guild.id !== 0;
}

/** What a result code says to the player. */
export function getErrorMsg(code: number): string {
  return CfgUtil.getJsonDataById(Res.Json.JSON_Result, 'id', code)?.comment ?? `no msg by id = ${code}`;
}
