/*
 * Runs two activities that reward payments, one by the sum paid and one by the number of days with
 * a large enough payment. Both count from the start of the activity's current run and hand their
 * measure to a ladder, which decides what is open and pays the claims.
 */
import { amountGoals, PAY_DAY_LEAST, payDayGoals } from '../../../../content/tables/activity/recharge/rechargeGoals';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import {
  ActMrlcDrawRewardRequest,
  ActMrlcInfoRequest,
  ActPayDayDrawRewardRequest,
  ActPayDayInfoRequest,
} from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import { daily } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { paymentsOf, spent } from '../../../rules/activity/spending';

const bySum = activity(ActType.TYPE_每日累充);
/**
 * A new run has a new start, so the sum begins again from zero.
 */
const amountOf = (player: Player) => spent(player, bySum.run(player).start);
const amounts = ladder(bySum, {
  rows: amountGoals,
  reached: (player, { condition }) => amountOf(player) >= condition,
  goods: ({ itemValue }) => itemValue,
});

bySum.redPoint(RedPointId.活动_每日累冲奖励, amounts.hasOpen);
bySum.answer(ActMrlcInfoRequest, ({ player, run }) => ({
  endTime: run.end,
  payamount: amountOf(player),
  mrlcinfo: amounts.list(player).map((goal) => ({ ...goal, paycondition: goal.condition, rewards: goal.curs })),
}));
bySum.answer(ActMrlcDrawRewardRequest, ({ req, player }) => ({ display: amounts.claim(player, req.id) }));

const byDays = activity(ActType.TYPE_累充好礼);

function payDaysOf(player: Player): number {
  // Each payment must reach the least amount by itself: if that were 600, two payments of 300 on
  // one day would not count.
  const counted = paymentsOf(player, byDays.run(player).start).filter(({ fen }) => fen >= PAY_DAY_LEAST);
  // The set makes several payments on one day count as one. The days need not follow each other.
  return new Set(counted.map(({ time }) => daily(time, player.turn).number)).size;
}

const days = ladder(byDays, {
  rows: payDayGoals,
  reached: (player, { condition }) => payDaysOf(player) >= condition,
  goods: ({ itemValue }) => itemValue,
});

byDays.redPoint(RedPointId.活动_累冲天数奖励, days.hasOpen);
// The count is sent beside the list, so that the page can show progress towards days not yet
// reached.
byDays.answer(ActPayDayInfoRequest, ({ player, run }) => ({
  end: run.end,
  paydays: payDaysOf(player),
  pds: days.list(player),
}));
byDays.answer(ActPayDayDrawRewardRequest, ({ req, player }) => ({ display: days.claim(player, req.id) }));
