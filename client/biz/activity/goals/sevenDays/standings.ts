/** How the rows of the seven days stand, by what the server told. */
import type { SevenDayRow } from '../../../../../content/tables/activity/goals/sevenDayGoals';
import { CanGet, SevenDayRowType } from '../../../../../protocol/enums/activity';
import type { ActSevenGoalInfoResponse as Info } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { Res } from '../../../../core/res/Res';

const allRows = () => CfgUtil.getJsonRes(Res.Json.JSON_ActSevenday) ?? [];

/** Day and tab count from 0; all tabs without one. */
export const rowsOf = (day: number, tab?: number) =>
  allRows().filter(({ group, finishclass }) => group === day + 1 && (tab === undefined || finishclass === tab + 1));

/** The first row of each day, up to a day that has none. */
export function firstRows(): SevenDayRow[] {
  const firsts: SevenDayRow[] = [];
  for (const row of allRows()) if (row.group === firsts.length + 1) firsts.push(row);
  return firsts;
}

export const stateOf = (info: Info, row: SevenDayRow) => info.sevengoaltask.find(({ id }) => id === row.id);

/** Of a row's two names, texts and tasks, those that hold for the player. */
export const versionOf = ({ isrund0 }: Info, row: SevenDayRow) =>
  isrund0
    ? { name: row.name1, description: row.description1, taskid: row.taskid1 }
    : { name: row.name2, description: row.description2, taskid: row.taskid2 };

/** Rows without a state come first, then what can be claimed; what was claimed comes last. */
export function inOrder(info: Info, rows: readonly SevenDayRow[]): SevenDayRow[] {
  const placeOf = (row: SevenDayRow) => {
    const canget = stateOf(info, row)?.canget;
    return canget === undefined ? 0 : canget === CanGet.OPEN ? 1 : canget === CanGet.TAKEN ? 3 : 2;
  };
  return rows.toSorted((a, b) => placeOf(a) - placeOf(b) || a.id - b.id);
}

export function isFreeToTake(info: Info, row: SevenDayRow): boolean {
  if (row.group > info.days) return false;
  if (row.type === SevenDayRowType.PACK) return row.finishref[0] === 0 && !info.buyid.includes(row.id);
  return stateOf(info, row)?.canget === CanGet.OPEN;
}
