import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { Res } from '../../../core/res/Res';

/** One thing that can be chosen; `dataId` is its number in the table of choices. */
export interface Choice {
  type: number;
  id: number;
  num: number;
  name: string;
  dataId: number;
}

export interface ChoicePage {
  id: number;
  name: string;
}

/** What an optional pack offers: its pages as they stand in the table, and the choices on each. */
export function choicesOf(packId: number): { pages: ChoicePage[]; choices: Record<number, Choice[]> } {
  const group = CfgUtil.getJsonDataById(Res.Json.JSON_Item, 'id', packId)?.optionalgid;
  const pages: ChoicePage[] = [];
  const choices: Record<number, Choice[]> = {};
  for (const row of CfgUtil.getJsonDatasById(Res.Json.JSON_OptionalDate, 'optionalgroup', group)) {
    const { branchgroup, pagename, itemname, itemValue } = row;
    if (!choices[branchgroup]) pages.push({ id: branchgroup, name: pagename });
    const { type, id, count } = itemValue;
    (choices[branchgroup] ??= []).push({ type, id, num: count, name: itemname, dataId: row.id });
  }
  return { pages, choices };
}
