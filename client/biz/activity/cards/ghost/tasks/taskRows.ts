/*
 * Finds the table row of a task and reshapes its rewards, with `count` renamed to `num`.
 */
import type { TaskRow } from '../../../../../../content/tables/tasks';
import type { GhostTask } from '../../../../../../protocol/messages';
import { taskById } from '../../../../../core/general/lookUps';

export const rowOf = ({ taskid }: GhostTask) => taskById(taskid);

/**
 * Entries with a type of 0 or less are dropped.
 */
export const rewardsOf = ({ itemValue }: TaskRow) =>
  itemValue.filter(({ type }) => type > 0).map(({ type, id, count }) => ({ type, id, num: count }));
