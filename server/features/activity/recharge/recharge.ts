/*
 * Sells the recharge packs outside any activity and tells the client, as JSON keyed by goods id,
 * which of them would still bring the first-purchase bonus.
 */
import { rechargePacks } from '../../../../content/tables/goods/charges';
import { diamonds } from '../../../../content/tables/values';
import { ActGoldFristPayInfoRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { NO_ACTIVITY, offer } from '../../../rules/goods/offers';
import { salesOf } from '../../../rules/goods/orders';

const isFirst = (player: Player, goodsid: number) => salesOf(player, goodsid).paid === 0;

for (const pack of rechargePacks)
  offer(pack, {
    acttype: NO_ACTIVITY,
    // Worked out for the player at hand, so the bonus depends on sales already paid. frgive
    // replaces give and does not add to it.
    goods: (player) => [diamonds(pack.diamond + (isFirst(player, pack.id) ? pack.frgive : pack.give))],
  });

answer(ActGoldFristPayInfoRequest, ({ player }) => ({
  firstpayinfo: JSON.stringify(Object.fromEntries(rechargePacks.map(({ id }) => [id, isFirst(player, id)]))),
}));
