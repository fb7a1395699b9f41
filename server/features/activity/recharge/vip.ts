/*
 * Sells a one-time gift for each VIP level and hands holders of the month card a daily reward that
 * depends on their VIP level. The two share the info reply but nothing else: bought gifts are kept
 * as a list of levels in the player's own document, while the daily reward is a ladder with a
 * single row.
 */
import { vip } from '../../../../content/tables/player/vip';
import { diamonds } from '../../../../content/tables/values';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  ActMonthCardDrawVipRewardRequest,
  ActVipBuyItemRequest,
  ActVipInfoRequest,
} from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { daily } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { hasMonthCard } from '../../../rules/activity/monthCards';
import { claim } from '../../../rules/goods/claim';
import { vipLevel, vipOf } from '../../../rules/player/levels';

/** The levels whose gift is bought. */
const giftsOf = (player: Player) => player.doc('vipGifts', (): number[] => []);

const card = activity(ActType.TYPE_尊贵月卡);
/**
 * The ladder wants rows, and this reward has just one. The same row serves to ask for its state
 * and to claim it.
 */
const TODAY = { id: 1 };
const cardReward = ladder(card, {
  name: 'vipReward',
  per: daily,
  rows: [TODAY],
  reached: (player) => hasMonthCard(player, ActType.TYPE_尊贵月卡),
  // The goods follow the player's present VIP level, not the level held when the card was bought.
  goods: (_row, player) => vipOf(player).cardValue,
  unclaimed: 'paid',
});

answer(ActVipInfoRequest, ({ player }) => ({
  vipgoods: JSON.stringify(giftsOf(player)),
  cangetmcrvipreward: cardReward.stateOf(player, TODAY),
}));

answer(ActVipBuyItemRequest, ({ req, player, pay, grant, refuse }) => {
  const { viplv, spend, shopValue } = vip.find(req.viplvgoods) ?? refuse(Result.ParamError);
  // The level itself is what gets recorded. A player of level 3 who asks for the gift of level 4
  // is turned down with NoViplv, and one who already has the gift with PayDuplicate, in both cases
  // before any diamonds are charged.
  claim(giftsOf(player), viplv, vipLevel(player.purse) >= viplv, { taken: Result.PayDuplicate, early: Result.NoViplv });
  pay([diamonds(spend)]);
  return { display: grant(shopValue) };
});

answer(ActMonthCardDrawVipRewardRequest, ({ player }) => ({ display: cardReward.claim(player, TODAY.id) }));

card.redPoint(RedPointId.活动_月卡vip奖励, cardReward.hasOpen);
