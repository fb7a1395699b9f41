import { CfgUtil } from '../cfg/CfgUtil';
import { Res } from '../res/Res';

interface Task {
  finish: number;
  /** The target stands first. */
  finishref: readonly number[];
  descriptio1: string;
  description2: string;
}

/** The goal of reaching a stage of the campaign. */
const REACH_STAGE = 1018;
/** Goals whose targets are stored in hundredths. */
const HUNDREDTHS: readonly number[] = [1019, 1041];

const targetOf = (task: Task): number => task.finishref[0] ?? 0;

/** 3/10 */
export function getTaskProgress(task: Task, value: number): string {
  const part = HUNDREDTHS.includes(task.finish) ? 100 : 1;
  const shown = (amount: number) => (part === 1 ? amount : Math.floor(amount / part));
  return `${shown(value)}/${shown(targetOf(task))}`;
}

/** What the task asks for, and when told to, how far it is. */
export function getTaskInfo(task: Task, value = 0, _taskId?: number, withProgress = false): string {
  const target = targetOf(task);
  const around = (text: string | number) => `${task.descriptio1}${text}${task.description2}`;
  if (task.finish === REACH_STAGE) {
    const stage = CfgUtil.getJsonDataById(Res.Json.JSON_map, 'id', target);
    return stage ? around(stage.name) : '';
  }
  const { formatNum } = CfgUtil;
  const info = around(formatNum(HUNDREDTHS.includes(task.finish) ? Math.floor(target / 100) : target));
  return withProgress ? `${info}（${formatNum(value)}/${formatNum(Math.floor(target))}）` : info;
}
