/*
 * Pays one reward for each day on which the player signs in, and the same reward again if the
 * player also pays on that day. One document counts the sign-ins and another, renewed daily, notes
 * what was done today. Both claims come through the same request and are told apart by these two.
 * An extra reward that was earned but not fetched goes out by mail.
 */
import { signInRewards } from '../../../content/tables/activity/attendance';
import { ActType, CanGet } from '../../../protocol/enums/activity';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { ActSigninDrawRewardRequest, ActSigninInfoRequest } from '../../../protocol/messages';
import type { Player } from '../../game/player';
import { DAY, daily } from '../../game/time/periods';
import { activity } from '../../rules/activity/activity';
import { spentToday } from '../../rules/activity/spending';
import { grant, reward } from '../../rules/goods/goods';
import { mailUnclaimed } from '../../rules/social/unclaimed';

const signIn = activity(ActType.TYPE_签到);
/**
 * Counts sign-ins, not calendar days. Who misses a day goes on with the next reward in line and
 * does not skip one.
 */
const monthOf = signIn.doc('month', () => ({ signed: 0 }));
const todayOf = signIn.doc('today', () => ({ isSigned: false, hasExtra: false }), daily);

/** A payment earns the day's reward once more. */
function extraOf(player: Player): CanGet {
  if (todayOf(player).hasExtra) return CanGet.TAKEN;
  return spentToday(player) > 0 ? CanGet.OPEN : CanGet.NOT_YET;
}

signIn.answer(ActSigninInfoRequest, ({ player, run }) => {
  const { signed } = monthOf(player);
  const { isSigned } = todayOf(player);
  return {
    signins: signInRewards.slice(0, Math.round((run.end - run.start) / DAY)).map(reward),
    canget: JSON.stringify(isSigned ? [] : [signed + 1]),
    hadget: JSON.stringify(Array.from({ length: signed }, (_, index) => index + 1)),
    getpay: isSigned ? signed : 0,
    cangetpay: extraOf(player),
  };
});

signIn.answer(ActSigninDrawRewardRequest, ({ req: { day }, player, refuse }) => {
  const month = monthOf(player);
  const today = todayOf(player);
  // Days start at 1 and the table at 0. A day of 0 or one past the table finds nothing and is
  // refused.
  const goods = signInRewards[day - 1] ?? refuse(Result.ParamError);
  // With 4 days signed, day 5 signs in. Day 5 asked for again that day is the extra reward,
  // provided that a payment was made. Otherwise day 5 counts as already had and day 6 as not yet
  // due.
  if (!today.isSigned && day === month.signed + 1) {
    today.isSigned = true;
    month.signed = day;
  } else if (today.isSigned && day === month.signed && extraOf(player) === CanGet.OPEN) {
    today.hasExtra = true;
  } else {
    refuse(day <= month.signed ? Result.ActHadGet : Result.ActCannotGet);
  }
  return { display: grant(player, [goods]) };
});

mailUnclaimed({
  name: signIn.name,
  within: ({ turn }) => turn.period(daily),
  collect(player) {
    // Only a player who signed in is owed the extra, and signing in puts the count at 1 or more,
    // so the index below starts at 0.
    const isWaiting = todayOf(player).isSigned && extraOf(player) === CanGet.OPEN;
    return isWaiting ? [signInRewards[monthOf(player).signed - 1]!] : [];
  },
});

signIn.redPoint(RedPointId.活动_签到奖励, (player) => !todayOf(player).isSigned || extraOf(player) === CanGet.OPEN);
