/*
 * Sells one pack for a lifetime and, to those who bought it, gives further rewards as their army's
 * power grows. A single table feeds both: rows without a condition are the content of the pack,
 * and the others are the milestones. The sale and the milestones both count over the player's
 * life, so neither comes back with a new run.
 */
import { oneYuanGifts } from '../../../../content/tables/activity/packs/oneYuanGift';
import { chargesOf } from '../../../../content/tables/goods/charges';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { OneYuanGiftPanelRequest, OneYuanGiftRewardRequest } from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import { activity } from '../../../rules/activity/activity';
import { life } from '../../../rules/activity/calendar';
import { ladder } from '../../../rules/activity/ladder';
import { packs } from '../../../rules/activity/packs';
import { armyOf } from '../../../rules/battle/army';
import { formationPower } from '../../../rules/hero/heroes';

const gift = activity(ActType.TYPE_一元礼包);
/**
 * The pack is sold under the first charge listed for this activity, so that list must not be
 * empty.
 */
const goodsid = chargesOf(gift.type)[0]!.id;
const own = oneYuanGifts.rows.filter(({ condition }) => !condition).map(({ reward }) => reward);
const rows = oneYuanGifts.rows.filter(({ condition }) => condition);

const sale = packs(gift, [{ goodsid, itemValue: own, limit: 1 }], { per: life });
const hasBought = (player: Player) => sale.bought(player, goodsid) > 0;

const milestones = ladder(gift, {
  rows,
  // Reads the power of the present army, so a milestone not yet claimed closes again if the power
  // falls below its condition. Nothing is reached before the purchase.
  reached: (player, { condition }) => hasBought(player) && formationPower(armyOf(player)) >= condition,
  goods: ({ reward }) => [reward],
  per: life,
});

gift.redPoint(RedPointId.活动_一元礼包, milestones.hasOpen);

gift.answer(OneYuanGiftPanelRequest, ({ player }) => ({
  actoneyuangift: JSON.stringify(oneYuanGifts.rows),
  buy: hasBought(player),
  rewarded: [...milestones.taken(player)],
}));

gift.answer(OneYuanGiftRewardRequest, ({ req: { id }, player }) => ({ id, reward: milestones.claim(player, id) }));
