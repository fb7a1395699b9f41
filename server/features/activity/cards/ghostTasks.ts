/** The tasks of the gods and demons. The board and its line boxes are daily; all else lasts the round. */
import {
  boardTasks,
  countBoxes,
  ghostSummonTasks,
  lineBoxes,
} from '../../../../content/tables/activity/cards/ghostTasks';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import {
  ActGhostActiveTaskDrawRewardRequest,
  ActGhostActiveTaskGroupBoxDrawRewardRequest,
  ActGhostActiveTaskInfoRequest,
  ActGhostActiveTaskNumDrawRewardRequest,
  ActGhostGachaHeroTaskDrawRewardRequest,
  ActGhostGachaTaskInfoRequest,
} from '../../../../protocol/messages';
import { daily } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { taskLadder } from '../../../rules/activity/taskLadder';

/**
 * Links the tasks of the event in a chain: rewards taken on the board complete lines, claiming a
 * line's box adds an activation, and activations open the count boxes. The summon tasks stand
 * apart from this chain. The requests and red points only read or claim from these four ladders.
 */
const event = activity(ActType.TYPE_神魔卡池);
const activationsOf = event.doc('activations', () => ({ count: 0 }));

const summons = taskLadder(event, ghostSummonTasks);
const board = taskLadder(event, boardTasks, { isDaily: true });
const lines = ladder(event, {
  name: 'lines',
  rows: lineBoxes,
  // Places count from 1 in the order of boardTasks, so place 1 is boardTasks[0]. A finished task
  // does not count towards a line until its reward is taken.
  reached: (player, { positions }) =>
    positions.every((place) => board.taken(player).includes(boardTasks[place - 1]!.id)),
  goods: ({ goods }) => goods,
  per: daily,
  // The activations are kept apart from the daily lines, so they add up over days: six lines
  // claimed today still count as 6 tomorrow, when the lines can be claimed again.
  claimed(player) {
    activationsOf(player).count += 1;
  },
});
const counts = ladder(event, {
  name: 'counts',
  rows: countBoxes,
  reached: (player, { condition }) => activationsOf(player).count >= condition,
  goods: ({ goods }) => goods,
});

event.answer(ActGhostGachaTaskInfoRequest, ({ player }) => ({ gachatask: summons.list(player) }));

event.answer(ActGhostGachaHeroTaskDrawRewardRequest, ({ player, req }) => ({ display: summons.claim(player, req.id) }));

// The position sent with each task is its index plus one, the same numbering that the lines use,
// so the order of the list must stay that of boardTasks.
event.answer(ActGhostActiveTaskInfoRequest, ({ player }) => ({
  activetask: board.list(player).map((task, index) => ({ ...task, position: index + 1 })),
  zbs: lines.list(player),
  tnbs: counts.list(player),
  finishactivetasknum: activationsOf(player).count,
  end: player.turn.period(daily).end,
}));

event.answer(ActGhostActiveTaskDrawRewardRequest, ({ player, req }) => ({ display: board.claim(player, req.id) }));

event.answer(ActGhostActiveTaskGroupBoxDrawRewardRequest, ({ player, req }) => ({
  display: lines.claim(player, req.id),
}));

event.answer(ActGhostActiveTaskNumDrawRewardRequest, ({ player, req }) => ({ display: counts.claim(player, req.id) }));

event.redPoint(RedPointId.活动_神魔卡_抽将任务, summons.hasOpen);
event.redPoint(RedPointId.活动_神魔卡_活跃任务, (player) =>
  [board, lines, counts].some(({ hasOpen }) => hasOpen(player)),
);
