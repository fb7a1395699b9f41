/*
 * Turns the id of a finished task into a banner with a title, a text and the view to open. onInit
 * registers getNoticeInfo with NoticeMgr, which calls it for each number in a daily task
 * notification; getNoticeInfo looks up the row and lets getTaskDesc write the text. An id without
 * a row gives null, and then no banner is shown.
 */
import type { TaskRow } from '../../../../content/tables/tasks';
import { TipsDdialogNotifyType } from '../../../../protocol/kinds';
import type { CfgKey } from '../../../core/cfg/CfgTable';
import { CfgTables } from '../../../core/cfg/CfgTables';
import { TaskTabType } from '../../../core/enums/tabs';
import { getTaskInfo } from '../../../core/general/tasks';
import { Res } from '../../../core/res/Res';
import { BaseMgr } from '../../../net/BaseMgr';
import { NoticeViewCfg } from '../../tables/NoticeViewCfg';
import { type NoticeInfo, NoticeMgr } from './NoticeMgr';

const TableType = { TASK: Res.CONFIG.TASK } as const;
const DAILY = 0;

/** Tells the player of tasks and achievements that are done. */
export class TaskMgr extends BaseMgr {
  static readonly TableType = TableType;

  static getCfg(id: CfgKey, key: keyof typeof TableType = 'TASK', field?: string): TaskRow | undefined {
    return CfgTables.getTable(TableType[key]).getCfg(id, field);
  }

  protected override onInit(): void {
    NoticeMgr.regNoticeInfoHandler(TipsDdialogNotifyType.dailyTask, { func: TaskMgr.getNoticeInfo, caller: TaskMgr });
  }

  /** What a task asks for. Some texts say themselves where their two numbers stand. */
  static getTaskDesc(task: TaskRow): string {
    const { id, descriptio1, finishref } = task;
    // The upper bound is not included. These texts stay as they are, even with an N in them.
    if (id >= 200_000 && id < 300_000) return descriptio1;
    // A single n or x in either case marks a text with places for numbers; without one,
    // getTaskInfo writes it.
    if (!/[nx]/i.test(descriptio1)) return getTaskInfo(task);
    // Replaces the first of each letter: '获得N件x色装备' with [3, 5] becomes '获得3件5色装备'.
    return descriptio1.replace(/n/i, `${finishref[0]}`).replace(/x/i, `${finishref[1]}`);
  }

  /** The banner leads to the page of the task. */
  static getNoticeInfo(taskId: number): NoticeInfo | null {
    const task = TaskMgr.getCfg(taskId);
    if (!task) return null;
    // Type 0 is a daily task; whatever else comes is announced as an achievement and leads to that
    // tab.
    const isDaily = task.type === DAILY;
    return {
      title: isDaily ? '日常完成' : '成就完成',
      msg: TaskMgr.getTaskDesc(task),
      uiAndArgs: {
        uiCfg: NoticeViewCfg.UI_Name_Task,
        args: [isDaily ? TaskTabType.TYPE_RICHANG : TaskTabType.TYPE_CHENGJIU],
      },
      showType: NoticeMgr.ShowType.TOAST_TOP,
    };
  }
}
