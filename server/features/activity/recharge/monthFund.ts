/*
 * Sells the tiers of a fund to holders of the noble card and pays goods for each day the buyer
 * then logs in. A purchase stores its time and the count of days played before it. The login days
 * of a tier are the difference to today's count, and each tier's ladder opens its rows by that
 * number. A claim takes all open days of a tier together.
 */
import { monthFunds } from '../../../../content/tables/activity/recharge/months';
import { ActType, CanGet } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActMonthFundDrawRewardRequest,
  ActMonthFundInfoRequest,
  ActMonthFundJackpotRequest,
} from '../../../../protocol/messages';
import { daysPlayed } from '../../../game/deeds';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { hasMonthCard } from '../../../rules/activity/monthCards';
import { packs } from '../../../rules/activity/packs';
import { reward } from '../../../rules/goods/goods';

interface Purchase {
  time: number;
  /** On how many days the player had been there before. */
  daysBefore: number;
}

const fund = activity(ActType.TYPE_月基金);
/** By the tier's type. */
const purchasesOf = fund.doc('purchases', (): Record<number, Purchase> => ({}));
const hasNobleCard = (player: Player) => hasMonthCard(player, ActType.TYPE_尊贵月卡);

/** The day of the purchase is the first. */
function loginDays(player: Player, type: number): number {
  const purchase = purchasesOf(player)[type];
  // Days away do not count. Who buys on the 10th day played stores 9, so that day gives 10 - 9 =
  // 1, and the 15th day played gives 6.
  return purchase ? daysPlayed(player) - purchase.daysBefore : 0;
}

/**
 * All tiers hang on the same activity, so each ladder has a name of its own to keep its claims
 * apart.
 */
const tiers = monthFunds.map((tier) => ({
  ...tier,
  limit: 1,
  claims: ladder(fund, {
    name: `tier${tier.type}`,
    rows: tier.days,
    // A day that was not claimed stays open, as later counts still meet it.
    reached: (player, { day }) => loginDays(player, tier.type) >= day,
    goods: ({ goods }) => [goods],
  }),
}));
const tierOf = (type: number) => tiers.find((tier) => tier.type === type) ?? refuse(Result.ParamError);

packs(fund, tiers, {
  // The card is asked for at the purchase only. The rungs look at login days alone, so a card that
  // runs out later does not stop them.
  barred: (player) => (hasNobleCard(player) ? undefined : Result.PayBuyMonthCart),
  paid(player, { type }) {
    // Today is already in daysPlayed, so it is taken off to make the day of the purchase the
    // first.
    purchasesOf(player)[type] = { time: player.turn.now, daysBefore: daysPlayed(player) - 1 };
  },
});

fund.redPoint(RedPointId.活动_超值月基金奖励, (player) =>
  tiers.some(({ type, claims }) => type in purchasesOf(player) && claims.hasOpen(player)),
);

fund.answer(ActMonthFundInfoRequest, ({ player }) => ({
  buyMonthCard: hasNobleCard(player),
  mfs: tiers.map(({ type, goodsid, itemValue, days, claims }) => ({
    type,
    goodsid,
    buytime: purchasesOf(player)[type]?.time ?? 0,
    logindays: loginDays(player, type),
    cangetids: days.filter((day) => claims.stateOf(player, day) === CanGet.OPEN).map(({ id }) => id),
    getids: [...claims.taken(player)],
    cur: itemValue.map(reward),
  })),
}));

fund.answer(ActMonthFundJackpotRequest, ({ req: { type } }) => ({
  type,
  jackpot: tierOf(type).days.map((day) => ({ ...day, cur: reward(day.goods) })),
}));

fund.answer(ActMonthFundDrawRewardRequest, ({ req: { type }, player }) => {
  // An empty result means that no day was open. The refusal below then tells a buyer with nothing
  // left for now from a player who never bought the tier.
  const display = tierOf(type).claims.claimOpen(player);
  if (display.length > 0) return { display };
  return refuse(type in purchasesOf(player) ? Result.ActHadGet : Result.ActCannotGet);
});
