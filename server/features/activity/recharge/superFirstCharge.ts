/** Each tier of what a player has ever paid brings a gift on three days in a row. */
import { superFirstCharges } from '../../../../content/tables/activity/recharge/firstCharges';
import { ActType, CanGet } from '../../../../protocol/enums/activity';
import { SupFirstChargeState } from '../../../../protocol/enums/firstGifts';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { SupFirstDrawRewardRequest, SupFirstInfoRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { DAY, daily } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { paymentsOf, spent } from '../../../rules/activity/spending';

const act = activity(ActType.TYPE_超值首充);

/**
 * Serialised once at load, since the info replies all carry the same text.
 */
const TIERS_TEXT = JSON.stringify(superFirstCharges.rows);
/**
 * A row is one day of one tier, with a wait of 0, 1 or 2 days. The factor of ten leaves room for
 * the wait, so tier 2 gets the ids 20, 21 and 22.
 */
const DAYS = superFirstCharges.rows.flatMap((tier) =>
  [tier.oneItemValue, tier.twoItemValue, tier.threeItemValue].map((goods, wait) => ({
    id: tier.id * 10 + wait,
    tier,
    wait,
    goods,
  })),
);
const STATES = {
  [CanGet.NOT_YET]: SupFirstChargeState.NOT_AVAILABLE,
  [CanGet.OPEN]: SupFirstChargeState.AVAILABLE,
  [CanGet.TAKEN]: SupFirstChargeState.RECEIVED,
};

/** When the payments came to so much. */
function reachedAt(player: Player, amount: number): number | undefined {
  // With payments of 600 and then 2400 and an amount of 3000, the time of the second payment is
  // returned, as it lifts the sum to the amount.
  let sum = 0;
  for (const { fen, time } of paymentsOf(player)) {
    sum += fen;
    if (sum >= amount) return time;
  }
  return undefined;
}

const gifts = ladder(act, {
  rows: DAYS,
  reached(player, { tier, wait }) {
    const time = reachedAt(player, tier.chargecondition);
    // Days are counted from the start of the day on which the tier was reached, not from the hour
    // of payment. A tier reached at 23:00 opens its first gift at once and its second when the
    // next day begins.
    return time !== undefined && player.turn.reached(daily(time, player.turn).start + wait * DAY);
  },
  goods: ({ goods }) => goods,
});

act.openWhile((player) => !gifts.isDone(player));
act.redPoint(RedPointId.活动_超值首充奖励, gifts.hasOpen);

answer(SupFirstInfoRequest, ({ player }) => {
  // The window asks once more after the claim that ends it.
  if (!gifts.isDone(player)) act.check(player);
  return {
    payamount: spent(player),
    actsupfirstcharge: TIERS_TEXT,
    rewards: superFirstCharges.rows.map(({ id }) => ({
      id,
      received: DAYS.filter(({ tier }) => tier.id === id).map((day) => STATES[gifts.stateOf(player, day)]),
    })),
  };
});

act.answer(SupFirstDrawRewardRequest, ({ req: { sfid }, player, refuse }) => {
  // The request names a tier and not a single day, so one claim covers whichever of its days are
  // open. An empty result means that none was.
  const display = gifts.claimOpen(player, ({ tier }) => tier.id === sfid);
  return display.length > 0 ? { display } : refuse(Result.ActCannotGet);
});
