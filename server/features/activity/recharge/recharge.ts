import { rechargePacks } from '../../../../content/tables/goods/charges';
import { diamonds } from '../../../../content/tables/values';
import { Result } from '../../../../protocol/enums/result';
import { ActGoldFristPayInfoRequest } from '../../../../protocol/messages';
import { answer } from '../../../game/answer';
import type { Player } from '../../../game/player';
import { refuse } from '../../../game/refusal';
import { NO_ACTIVITY, offer } from '../../../rules/goods/offers';
import { salesOf } from '../../../rules/goods/orders';

const isFirst = (player: Player, goodsid: number) => salesOf(player, goodsid).paid === 0;

for (const pack of rechargePacks)
  offer(pack, {
    acttype: NO_ACTIVITY,
    goods: (player) => [diamonds(pack.diamond + (isFirst(player, pack.id) ? pack.frgive : pack.give))],
    check(player) {
      // Two open orders would both carry the bonus of the first purchase.
      if (isFirst(player, pack.id) && salesOf(player, pack.id).open > 0) refuse(Result.PayDuplicate);
    },
  });

answer(ActGoldFristPayInfoRequest, ({ player }) => ({
  firstpayinfo: JSON.stringify(Object.fromEntries(rechargePacks.map(({ id }) => [id, isFirst(player, id)]))),
}));
