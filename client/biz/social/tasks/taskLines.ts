/** Which rows the two tabs list, and in which order. */
import type { TaskRow } from '../../../../content/tables/tasks';
import type { TaskRecord } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { taskById } from '../../../core/general/lookUps';
import { Res } from '../../../core/res/Res';

/**
 * An empty list for an unknown id lets flatMap drop it, so no gap appears among the rows.
 */
const rowOf = (id: number) => taskById(id) ?? [];

export const vitalityFor = ({ id }: TaskRow): number | undefined =>
  CfgUtil.getJsonDataById(Res.Json.JSON_SignTask, 'taskid', id)?.exp;

/** What can be claimed, what is under way, what was claimed. */
export function dailyLines(records: readonly TaskRecord[]): TaskRow[] {
  // Claimed is tested first, because a claimed task may still be marked finished and would
  // otherwise rise to the top. A task without a record falls in the middle group.
  const group = ({ id }: TaskRow) => {
    const record = records.find(({ dataId }) => dataId === id);
    if (record?.reward) return 2;
    return record?.finish ? 0 : 1;
  };
  // flatMap makes a new array, so sorting leaves the table alone. Equal groups keep table order:
  // groups 1, 0, 2, 0 become 0, 0, 1, 2.
  return (CfgUtil.getJsonRes(Res.Json.JSON_SignTask) ?? [])
    .flatMap(({ taskid }) => rowOf(taskid))
    .sort((a, b) => group(a) - group(b));
}

/**
 * Sorts a copy with the finished ones first, and otherwise keeps the order of the answer. Unlike
 * the daily list, it shows only tasks that have a record.
 */
export const achievementLines = (records: readonly TaskRecord[]): TaskRow[] =>
  [...records].sort((a, b) => Number(b.finish) - Number(a.finish)).flatMap(({ dataId }) => rowOf(dataId));
