import type { CampBondRow } from '../../../../../content/tables/battles';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';
import { UISkin } from '../../../../ui/tables/UISkin';

const CAMPS = [1, 2, 3, 4, 5, 6];
/** The bond of one hero from each camp. */
const ALL_CAMPS = 7;

/** The bonds that are active among heroes of these camps. */
export function fenxiJiban(camps: readonly number[]): CampBondRow[] {
  const count = (camp: number) => camps.filter((one) => one === camp).length;
  return (CfgUtil.getJsonRes(Res.Json.JSON_FetterData) ?? []).filter(({ fettertype, fetternum }) =>
    fettertype === ALL_CAMPS
      ? CAMPS.every((camp) => count(camp) === 1)
      : fetternum >= 2 && count(fettertype) === fetternum,
  );
}

export function bondIcon([first, second]: readonly CampBondRow[]): string {
  if (!first) return 'tongyong/zhengying_kong.png';
  return second ? 'tongyong/zhengying_duo.png' : UISkin.CAMP_TYPE[first.fettertype]!;
}
