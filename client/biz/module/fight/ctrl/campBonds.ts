/*
 * Finds the bonds that a group of camps has and picks one icon to stand for them.
 */
import type { CampBondRow } from '../../../../../content/tables/battle/battles';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { UISkin } from '../../../../ui/tables/UISkin';

/** The bonds that are active among heroes of these camps. */
export function fenxiJiban(camps: readonly number[]): CampBondRow[] {
  const count = (camp: number) => camps.filter((one) => one === camp).length;
  // A row that lists camps needs a hero of each. The others need the exact number, so three heroes
  // of a camp miss the row for two.
  return (CfgUtil.getJsonRes(Res.Json.JSON_FetterData) ?? []).filter(({ fettertype, fetternum, camps: needed }) =>
    needed ? needed.every((camp) => count(camp) > 0) : fetternum >= 2 && count(fettertype) === fetternum,
  );
}

/**
 * Only the first two bonds matter: none gives the empty icon, one its camp's icon, more a shared
 * one.
 */
export function bondIcon([first, second]: readonly CampBondRow[]): string {
  if (!first) return 'tongyong/zhengying_kong.png';
  return second ? 'tongyong/zhengying_duo.png' : UISkin.CAMP_TYPE[first.fettertype]!;
}
