/*
 * Sells daily specials either one by one or all together, never both ways on one day. The pack
 * that holds everything is told from the others by its goodsid. Each purchase looks at the orders
 * for the other way, paid or still open, and the state shown to the player follows from the paid
 * ones.
 */
import { dailySpecials } from '../../../../content/tables/activity/packs/packs';
import { ActType, ALL_DAILY_SPECIALS, CanGet } from '../../../../protocol/enums/activity';
import { Result } from '../../../../protocol/enums/result';
import { ActDailySpecialInfoRequest } from '../../../../protocol/messages';
import type { Player } from '../../../game/player';
import { activity } from '../../../rules/activity/activity';
import { type PackRow, packs } from '../../../rules/activity/packs';
import { salesOf } from '../../../rules/goods/orders';

const isAll = ({ goodsid }: PackRow) => goodsid === ALL_DAILY_SPECIALS;

/** The specials are bought one by one or all at once: whether the other way has an order in this state today. */
const wentOtherWay = (player: Player, row: PackRow, state: 'paid' | 'open') =>
  dailySpecials.some((other) => isAll(other) !== isAll(row) && salesOf(player, other.goodsid)[state] > 0);

const today = activity(ActType.TYPE_每日特惠);
const specials = packs(today, dailySpecials, {
  barred(player, row) {
    // A paid order on the other side rules the purchase out; an order that is only open gives the
    // milder answer, as it may yet come to nothing. Paid must be asked first, for both can be true
    // at once.
    if (wentOtherWay(player, row, 'paid')) return Result.PayCannotBuy;
    return wentOtherWay(player, row, 'open') ? Result.PayDuplicate : undefined;
  },
});

/**
 * After one single special is bought, that one is TAKEN, the other singles stay OPEN and the full
 * set is NOT_YET. After the full set is bought, it and all the singles are TAKEN. Open orders do
 * not show here.
 */
function stateOf(player: Player, row: PackRow): CanGet {
  if (specials.bought(player, row.goodsid) > 0) return CanGet.TAKEN;
  if (!wentOtherWay(player, row, 'paid')) return CanGet.OPEN;
  return isAll(row) ? CanGet.NOT_YET : CanGet.TAKEN;
}

today.answer(ActDailySpecialInfoRequest, ({ player }) => ({
  dss: specials.list(player).map((pack) => ({ ...pack, canget: stateOf(player, pack) })),
}));
