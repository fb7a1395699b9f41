import { sevenDayBoxes, sevenDayRows } from '../../content/tables/activity/sevenDayGoals';
import { ActType, CanGet, RushRankType, SevenDayRowType, WarLogTrack } from '../../protocol/enums/activity';
import * as m from '../../protocol/messages';
import { activity } from '../../server/rules/activity/activity';
import type { Habit } from './SteadyPlayer';

/** All that the activities with goals give for nothing. */
export const claimGoals: Habit = async (me) => {
  const isOpen = ({ canget }: { canget: number }) => canget === CanGet.OPEN;
  const runs = (type: ActType) => me.look((player) => activity(type).isOpen(player));
  if (!me.isFirstToday(`goals at level ${me.look(({ profile }) => profile.level)}`)) return false;

  for (const type of Object.values(RushRankType).filter(runs))
    for (const { id } of (await me.ask(m.ActRushRankPersonalInfoRequest, { type }))!.cbtaskinfos.filter(isOpen))
      await me.ask(m.ActRushRankPersonalDrawRewardRequest, { type, id });

  if (runs(ActType.TYPE_修行达标))
    for (const { code, finish, reward } of (await me.ask(m.ActPracticeAchievePanelRequest))!.tasks)
      if (finish && !reward) await me.ask(m.ActPracticeAchieveRewardRequest, { taskCode: code });

  if (runs(ActType.TYPE_征战日志)) {
    const { taskinfo, exprewards } = (await me.ask(m.ActWarLogInfoRequest))!;
    for (const { taskid } of taskinfo.filter(isOpen)) await me.ask(m.ActWarLogTaskDrawRewardRequest, { id: taskid });
    for (const { id } of exprewards.filter(isOpen))
      await me.ask(m.ActWarLogDrawRewardRequest, { id, type: WarLogTrack.TOKENS });
  }

  const { sevengoaltask, days, buyid, finishnum, getboxid } = (await me.ask(m.ActSevenGoalInfoRequest))!;
  for (const { id } of sevengoaltask.filter(isOpen)) await me.ask(m.ActSevenGoalDrawRewardRequest, { type: 1, id });
  for (const { id, type, group, finishref } of sevenDayRows.rows)
    if (type === SevenDayRowType.PACK && finishref[0] === 0 && group <= days && !buyid.includes(id))
      await me.ask(m.ActSevenGoalBuyGiftRequest, { id });
  for (const { id, condition } of sevenDayBoxes.rows)
    if (condition <= finishnum && !getboxid.includes(id)) await me.ask(m.ActSevenGoalDrawBoxRewardRequest, { id });
  return true;
};
