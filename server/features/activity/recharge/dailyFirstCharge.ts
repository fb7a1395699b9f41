/** Two gifts for what is paid in a day. */
import { dailyFirstCharges } from '../../../../content/tables/activity/recharge/firstCharges';
import { ActType, CanGet } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { ActMrscDrawRewardRequest, ActMrscInfoRequest } from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { spentToday } from '../../../rules/activity/spending';

const act = activity(ActType.TYPE_每日首充);
const { rows } = dailyFirstCharges;

const gifts = ladder(act, {
  rows,
  reached: (player, { condition }) => spentToday(player) >= condition,
  goods: ({ itemValue }) => itemValue,
});

/**
 * Both replies share this. Everything in it follows from what was paid today and from what the
 * ladder has marked as taken.
 */
function stateOf(player: Player) {
  const paid = spentToday(player);
  // needexp is what is left to pay in hundreds, rounded up: with a condition of 600 and 250 paid,
  // 350 / 100 gives 4. It stays at 0 once the condition is passed.
  return {
    cangetid: rows.filter((row) => gifts.stateOf(player, row) === CanGet.OPEN).map(({ id }) => id),
    getid: gifts.taken(player),
    needtopupexp: rows.map(({ id, condition }) => ({ id, needexp: Math.max(0, Math.ceil((condition - paid) / 100)) })),
  };
}

act.redPoint(RedPointId.活动_每日首充奖励, gifts.hasOpen);
act.answer(ActMrscInfoRequest, ({ player }) => stateOf(player));
// The order matters: the claim runs first, so the state spread after it already has the new row
// among the taken ones.
act.answer(ActMrscDrawRewardRequest, ({ req: { rewardid }, player }) => ({
  rewards: gifts.claim(player, rewardid),
  ...stateOf(player),
}));
