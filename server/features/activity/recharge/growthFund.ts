/*
 * Sells a fund once and lets its buyer claim goods at set levels. The purchase itself brings no
 * goods, it only stamps buytime. The ladder opens a rung when that stamp is there and the player's
 * level meets the condition.
 */
import { growthFund } from '../../../../content/tables/activity/packs/packs';
import { chargesOf } from '../../../../content/tables/goods/charges';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { ActCzjjDrawRewardRequest, ActCzjjInfoRequest } from '../../../../protocol/messages';
import { activity } from '../../../rules/activity/activity';
import { ladder } from '../../../rules/activity/ladder';
import { packs } from '../../../rules/activity/packs';

const fund = activity(ActType.TYPE_成长基金);
const shareOf = fund.doc('share', () => ({ buytime: 0 }));

packs(fund, [{ goodsid: chargesOf(fund.type)[0]!.id, itemValue: [], limit: 1 }], {
  paid(player) {
    // Zero means not bought, so this stamp is what unlocks the rungs as well as the time shown.
    shareOf(player).buytime = player.turn.now;
  },
});

const levels = ladder(fund, {
  rows: growthFund,
  // Levels from before the purchase count: who buys at level 50 has the rungs for 30 and 50 open
  // at once.
  reached: (player, { condition }) => shareOf(player).buytime > 0 && player.profile.level >= condition,
  goods: ({ goods }) => goods,
});

fund.redPoint(RedPointId.活动_成长基金奖励, levels.hasOpen);

fund.answer(ActCzjjInfoRequest, ({ player }) => ({
  buytime: shareOf(player).buytime,
  getid: [...levels.taken(player)],
  czjjinfos: levels
    .list(player)
    .map(({ id, condition, curs: [leftcur, rightcur] }) => ({ id, condition, leftcur, rightcur })),
}));

fund.answer(ActCzjjDrawRewardRequest, ({ req, player }) => ({ display: levels.claim(player, req.id) }));
