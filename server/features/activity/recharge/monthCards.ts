/*
 * Starts month cards from payments and pays a running card's goods once a day. When the sum paid
 * since a card last ended reaches its price, the card gets a new end and its list of claimed days
 * is emptied. Claims by request and by mail both add the day's number to that list. The page, the
 * red point and the mail all judge a card by its end and this list.
 */
import { MONTH_DAYS, type MonthCardRow, monthCards } from '../../../../content/tables/activity/recharge/months';
import { ActType, CanGet } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import { ActMonthCardDrawRewardRequest, ActMonthCardInfoRequest } from '../../../../protocol/messages';
import { Deed, onDeed } from '../../../game/deeds';
import type { Player } from '../../../game/player';
import { DAY, daily } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { cardEndsOf, hasMonthCard } from '../../../rules/activity/monthCards';
import { spent } from '../../../rules/activity/spending';
import { claim } from '../../../rules/goods/claim';
import { grant } from '../../../rules/goods/goods';
import { mailUnclaimed } from '../../../rules/social/unclaimed';

/** One page shows both cards. */
const page = activity(ActType.TYPE_尊贵月卡);

const endOf = (player: Player, { type }: MonthCardRow) => cardEndsOf(player)[type] ?? 0;
const today = (player: Player) => player.turn.period(daily);

/** The numbers of the days that were claimed since the card last started. */
const claimsOf = (player: Player, { group }: MonthCardRow) => player.doc(`monthCard/${group}`, (): number[] => []);

/** In fen. What is paid while a card runs does not count towards its next month. */
const paidTowards = (player: Player, card: MonthCardRow) => spent(player, endOf(player, card));

function stateOf(player: Player, card: MonthCardRow): CanGet {
  if (!hasMonthCard(player, card.type)) return CanGet.NOT_YET;
  return claimsOf(player, card).includes(today(player).number) ? CanGet.TAKEN : CanGet.OPEN;
}

onDeed(Deed.pay, (player) => {
  // The cards are judged apart and nothing is used up, so one payment can start more than one.
  for (const card of monthCards.rows) {
    // The sum is in fen and the condition in units of ten fen: a condition of 300 needs 3000.
    if (paidTowards(player, card) < card.condition * 10) continue;
    // Counted from the start of the day, so the day of the payment is a full first day however
    // late it was paid.
    cardEndsOf(player)[card.type] = today(player).start + MONTH_DAYS * DAY;
    // Emptied in place, because the array belongs to the player's document. Otherwise getdays
    // would include the days of an earlier month.
    claimsOf(player, card).length = 0;
  }
});

page.redPoint(RedPointId.活动_月卡奖励, (player) =>
  monthCards.rows.some((card) => stateOf(player, card) === CanGet.OPEN),
);

page.answer(ActMonthCardInfoRequest, ({ player }) => ({
  mcs: monthCards.rows.map((card) => {
    const { group } = card;
    const canget = stateOf(player, card);
    // Without a running card the page shows how far the payments have come instead of any days.
    if (canget === CanGet.NOT_YET) return { group, canget, vipexp: Math.floor(paidTowards(player, card) / 100) };
    const end = endOf(player, card);
    // The page names the last day that pays.
    return {
      group,
      canget,
      getdays: claimsOf(player, card).length,
      starttime: end - MONTH_DAYS * DAY,
      endtime: end - 1,
    };
  }),
}));

page.answer(ActMonthCardDrawRewardRequest, ({ req, player, refuse }) => {
  const card = monthCards.rows.find(({ group }) => group === req.group) ?? refuse(Result.ParamError);
  const refusals = { taken: Result.ActHadGet, early: Result.PayBuyMonthCart };
  // The claim comes before the grant, so a refusal leaves nothing paid out.
  claim(claimsOf(player, card), today(player).number, hasMonthCard(player, card.type), refusals);
  return { display: grant(player, card.itemValue) };
});

mailUnclaimed({
  name: page.name,
  isPaidFor: true,
  within: today,
  collect: (player) =>
    monthCards.rows
      .filter((card) => stateOf(player, card) === CanGet.OPEN)
      .flatMap((card) => {
        // Marks the day as it hands over the goods, so that the mail and a later claim cannot both
        // pay it.
        claimsOf(player, card).push(today(player).number);
        return card.itemValue;
      }),
});
