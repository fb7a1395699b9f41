/*
 * Runs a seven-day event whose goals and packs are claimed one by one, and whose boxes open by the
 * number of claims made. Three ladders hang on the one activity and keep what each player has
 * taken; nothing else is stored here. Goals need their day and a finished task, packs only their
 * day, and boxes read the taken lists of the other two. So a claim on goals or packs moves the
 * boxes too, and the answers give the new count back.
 */
import { type SevenDayRow, sevenDayBoxes, sevenDayRows } from '../../../../content/tables/activity/goals/sevenDayGoals';
import { tasks } from '../../../../content/tables/tasks';
import { diamonds } from '../../../../content/tables/values';
import { ActType, CanGet, SevenDayRowType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActSevenGoalBuyGiftRequest,
  ActSevenGoalDrawBoxRewardRequest,
  ActSevenGoalDrawRewardRequest,
  ActSevenGoalInfoRequest,
} from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import { DAY } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { vipLevel } from '../../../rules/player/levels';
import { progressOf } from '../../../rules/task/tasks';

const sevenDays = activity(ActType.TYPE_七日目标);
/**
 * One table holds both kinds of row; the type decides which ladder a row belongs to.
 */
const goalRows = sevenDayRows.rows.filter(({ type }) => type === SevenDayRowType.GOAL);
const packRows = sevenDayRows.rows.filter(({ type }) => type === SevenDayRowType.PACK);
const freePacks = packRows.filter(({ finishref: [price] }) => price === 0);

/**
 * The limit is strict: an account made exactly seven days after the opening counts as late. It
 * decides which of a row's two tasks applies.
 */
const cameEarly = ({ profile, turn }: Player) => profile.createTime < turn.opened + 7 * DAY;
/**
 * Rows of earlier days stay reached: on day 3 the groups 1, 2 and 3 pass, and group 4 does not.
 */
const hasCome = (player: Player, { group }: SevenDayRow) => group <= sevenDays.day(player);
const goods = ({ itemValue }: SevenDayRow) => itemValue;

function progress(player: Player, { taskid1, taskid2 }: SevenDayRow) {
  // Both the finish test and the progress shown come through here, so they speak of the same task.
  const task = tasks.find(cameEarly(player) ? taskid1 : taskid2)!;
  return progressOf(player, task, { since: sevenDays.run(player).start });
}

const goals = ladder(sevenDays, {
  name: 'goals',
  rows: goalRows,
  reached: (player, row) => hasCome(player, row) && progress(player, row).finish,
  goods,
});
const packs = ladder(sevenDays, { name: 'packs', rows: packRows, reached: hasCome, goods, unclaimed: 'lapse' });
/**
 * Counts claims, not finished tasks: five goals and two packs taken make 7, which reaches a box
 * with condition 7, while a finished goal that is unclaimed adds nothing.
 */
const finished = (player: Player) => goals.taken(player).length + packs.taken(player).length;
const boxes = ladder(sevenDays, {
  name: 'boxes',
  rows: sevenDayBoxes.rows,
  reached: (player, { condition }) => finished(player) >= condition,
  goods: ({ itemValue }) => itemValue,
});

const stateOf = (player: Player, row: SevenDayRow) => ({
  code: `${row.id}`,
  id: row.id,
  progress: progress(player, row).progress,
  canget: goals.stateOf(player, row),
});

sevenDays.redPoint(
  RedPointId.活动_七日目标奖励,
  (player) =>
    freePacks.some((row) => packs.stateOf(player, row) === CanGet.OPEN) ||
    boxes.hasOpen(player) ||
    goals.hasOpen(player),
);

sevenDays.answer(ActSevenGoalInfoRequest, ({ player, run }) => ({
  days: sevenDays.day(player),
  isrund0: cameEarly(player),
  finishnum: finished(player),
  endtime: run.end,
  getboxid: [...boxes.taken(player)],
  buyid: [...packs.taken(player)],
  sevengoaltask: goalRows.map((row) => stateOf(player, row)),
}));

sevenDays.answer(ActSevenGoalDrawRewardRequest, ({ req: { id }, player }) => ({
  display: goals.claim(player, id),
  sevengoaltask: stateOf(player, sevenDayRows.find(id)!),
  finishnum: finished(player),
}));

sevenDays.answer(ActSevenGoalBuyGiftRequest, ({ req, player, pay, refuse }) => {
  const pack = packRows.find(({ id }) => id === req.id) ?? refuse(Result.ParamError);
  const [price, vip] = pack.finishref;
  if (vipLevel(player.purse) < vip) refuse(Result.NoViplv);
  // Diamonds are asked for only when the pack is open. For a pack already taken or whose day has
  // not come, nothing is paid and the claim below settles the answer.
  if (packs.stateOf(player, pack) === CanGet.OPEN) pay([diamonds(price)]);
  return { display: packs.claim(player, pack.id), buyid: [...packs.taken(player)], finishnum: finished(player) };
});

sevenDays.answer(ActSevenGoalDrawBoxRewardRequest, ({ req, player }) => ({
  display: boxes.claim(player, req.id),
  getboxid: [...boxes.taken(player)],
}));
