import type { TaskRow } from '../../../../../../content/tables/tasks';
import type { GhostTask } from '../../../../../../protocol/messages';
import { CfgUtil } from '../../../../../core/cfg/CfgUtil';
import { Res } from '../../../../../core/res/Res';

export const rowOf = ({ taskid }: GhostTask) => CfgUtil.getJsonDataById(Res.Json.JSON_Task, 'id', taskid);

export const rewardsOf = ({ itemValue }: TaskRow) =>
  itemValue.filter(({ type }) => type > 0).map(({ type, id, count }) => ({ type, id, num: count }));
