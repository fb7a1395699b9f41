/*
 * Collects the free rewards of the goal activities and the war orders. Each activity is handled
 * alike: ask for its panel, pick the rows that are reached and not yet taken, and claim them one
 * by one. Claimed tasks go into the player's paidTasks, which the demands later compare with the
 * tables. Both habits return false when they have nothing to do at this time and true after a full
 * pass.
 */
import { sevenDayBoxes, sevenDayRows } from '../../content/tables/activity/goals/sevenDayGoals';
import { climbLevels, dailyLevels, welfare } from '../../content/tables/activity/goals/warOrders';
import {
  ActType,
  CanGet,
  RushRankType,
  SevenDayRowType,
  WarLogTrack,
  WarOrderRewardType,
} from '../../protocol/enums/activity';
import * as m from '../../protocol/messages';
import type { Habit } from './SteadyPlayer';

/** All that the activities with goals give for nothing. */
export const claimGoals: Habit = async (me) => {
  const isOpen = ({ canget }: { canget: number }) => canget === CanGet.OPEN;
  const runs = (type: ActType) => me.takesPart(type);
  // The level is part of the key, so a new level on the same day opens another pass: "goals at
  // level 12" does not block "goals at level 13".
  if (!me.isFirstToday(`goals at level ${me.look(({ profile }) => profile.level)}`)) return false;

  for (const type of Object.values(RushRankType).filter(runs))
    for (const { id } of (await me.ask(m.ActRushRankPersonalInfoRequest, { type }))!.cbtaskinfos.filter(isOpen))
      if (await me.ask(m.ActRushRankPersonalDrawRewardRequest, { type, id })) me.paidTasks.add(id);

  if (runs(ActType.TYPE_修行达标))
    for (const { code, dataId, finish, reward } of (await me.ask(m.ActPracticeAchievePanelRequest))!.tasks)
      if (finish && !reward && (await me.ask(m.ActPracticeAchieveRewardRequest, { taskCode: code })))
        me.paidTasks.add(dataId);

  if (runs(ActType.TYPE_征战日志)) {
    // Tasks and experience rewards come from one reading. A reward that opens only through the
    // tasks claimed here is left for a later pass.
    const { taskinfo, exprewards } = (await me.ask(m.ActWarLogInfoRequest))!;
    for (const { taskid } of taskinfo.filter(isOpen))
      if (await me.ask(m.ActWarLogTaskDrawRewardRequest, { id: taskid })) me.paidTasks.add(taskid);
    for (const { id } of exprewards.filter(isOpen))
      await me.ask(m.ActWarLogDrawRewardRequest, { id, type: WarLogTrack.TOKENS });
  }

  if (!runs(ActType.TYPE_七日目标)) return true;
  const { sevengoaltask, days, buyid, finishnum, getboxid } = (await me.ask(m.ActSevenGoalInfoRequest))!;
  for (const { id } of sevengoaltask.filter(isOpen))
    if (await me.ask(m.ActSevenGoalDrawRewardRequest, { type: 1, id }))
      me.paidTasks.add(sevenDayRows.find(id)!.taskid1);
  // Takes only packs whose first finishref is 0. On day 3 the groups 1 to 3 are asked for and
  // group 4 waits. Packs already in buyid are passed over.
  for (const { id, type, group, finishref } of sevenDayRows.rows)
    if (type === SevenDayRowType.PACK && finishref[0] === 0 && group <= days && !buyid.includes(id))
      await me.ask(m.ActSevenGoalBuyGiftRequest, { id });
  for (const { id, condition } of sevenDayBoxes.rows)
    if (condition <= finishnum && !getboxid.includes(id)) await me.ask(m.ActSevenGoalDrawBoxRewardRequest, { id });
  return true;
};

/** The free column of both war orders. */
export const claimWarOrders: Habit = async (me) => {
  if (!me.takesPart(ActType.TYPE_爬塔战令)) return false;
  if (!me.isFirstToday('war orders')) return false;
  const { LEVEL, WELFARE } = WarOrderRewardType;
  const season = (await me.ask(m.WarOrderDailyPanelRequest))!;
  const climb = (await me.ask(m.WarOrderClimbPanelRequest))!;
  for (const { lv: id, dailyUpPoint } of dailyLevels.rows)
    if (dailyUpPoint <= season.score && !season.rewardIds.includes(id))
      await me.ask(m.WarOrderDailyRewardRequest, { type: LEVEL, id });
  // The layer is both the id of the reward and the floor it needs, so one number is checked
  // against towerLv and sent in the claim.
  for (const { layer: id } of climbLevels.rows)
    if (id <= climb.towerLv && !climb.rewardIds.includes(id))
      await me.ask(m.WarOrderClimbRewardRequest, { type: LEVEL, id });
  // One table holds the welfare of both orders. The type must choose the panel and the request
  // together, or the ids would be compared with the rewards of the other order.
  for (const { id, type, buyNumber } of welfare.rows) {
    const isDaily = type === ActType.TYPE_日常战令;
    const { costTimes, allRewardIds } = isDaily ? season : climb;
    if (buyNumber <= costTimes && !allRewardIds.includes(id))
      await me.ask(isDaily ? m.WarOrderDailyRewardRequest : m.WarOrderClimbRewardRequest, { type: WELFARE, id });
  }
  return true;
};
