/*
 * Runs an activity with daily tasks and two rows of milestones. Claiming a daily task adds tokens
 * to a count kept for the player, and that count opens the first row of milestones. The second
 * opens by what the player has spent since the run began, which is computed afresh and not stored
 * here. Both rows are built by the same function and differ only in their table and their measure.
 */
import {
  type MilestoneRow,
  rechargeMilestones,
  TOKENS_A_TASK,
  tokenMilestones,
  warLogTasks,
} from '../../../../content/tables/activity/goals/warLog';
import { ActType, WarLogTrack } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActWarLogDrawRewardRequest,
  ActWarLogInfoRequest,
  ActWarLogTaskDrawRewardRequest,
} from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { spent } from '../../../rules/activity/spending';
import { taskLadder } from '../../../rules/activity/taskLadder';

const log = activity(ActType.TYPE_征战日志);
const tokensOf = log.doc('tokens', () => ({ count: 0 }));
const dailyTasks = taskLadder(log, warLogTasks, {
  isDaily: true,
  // Tokens come with the claim, not with the finishing of the task, so an unclaimed task does not
  // move the milestones.
  claimed(player) {
    tokensOf(player).count += TOKENS_A_TASK;
  },
});
const paid = (player: Player) => spent(player, log.run(player).start);

/**
 * Builds one row of milestones over a measure that is read anew at each check. A milestone is
 * reached at its condition exactly: a standing of 30 opens conditions 20 and 30, but not 40.
 */
function track(name: string, rows: readonly MilestoneRow[], standing: (player: Player) => number) {
  const claims = ladder(log, {
    name,
    rows,
    reached: (player, { condition }) => standing(player) >= condition,
    goods: ({ itemValue }) => itemValue,
  });
  const list = (player: Player) =>
    claims.list(player).map(({ id, condition, canget, curs }) => ({ id, condition, canget, cur: curs }));
  // Only the list is replaced, to send the goods under the name cur; claiming and the red point
  // remain those of the ladder. The new list calls the ladder's own, not itself.
  return { ...claims, list };
}

const byTokens = track('byTokens', tokenMilestones.rows, (player) => tokensOf(player).count);
const byRecharge = track('byRecharge', rechargeMilestones.rows, paid);
/**
 * Keyed by plain number, since the type comes from the request; one that is not in the map is
 * refused as a bad parameter.
 */
const TRACKS = new Map<number, typeof byTokens>([
  [WarLogTrack.TOKENS, byTokens],
  [WarLogTrack.RECHARGE, byRecharge],
]);

log.redPoint(RedPointId.活动_征战日志奖励, (player) =>
  [dailyTasks, byTokens, byRecharge].some(({ hasOpen }) => hasOpen(player)),
);

log.answer(ActWarLogInfoRequest, ({ player, run }) => ({
  zzexp: tokensOf(player).count,
  payamount: paid(player),
  endtime: run.end,
  taskinfo: dailyTasks.list(player),
  exprewards: byTokens.list(player),
  payrewards: byRecharge.list(player),
}));

log.answer(ActWarLogTaskDrawRewardRequest, ({ req, player }) => {
  // The tokens are added by the claimed hook above during this call; the answer only reports the
  // amount, so adding them here as well would count them twice.
  dailyTasks.claim(player, req.id);
  return { addzzexp: TOKENS_A_TASK };
});

log.answer(ActWarLogDrawRewardRequest, ({ req: { id, type }, player, refuse }) => {
  const milestones = TRACKS.get(type) ?? refuse(Result.ParamError);
  // The claim comes before the list, so that the list sent back already shows this milestone as
  // taken.
  return { type, display: milestones.claim(player, id), rewards: milestones.list(player) };
});
