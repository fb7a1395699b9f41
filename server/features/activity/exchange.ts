/** The limited exchange and its shop. The points are dropped in `rules/campaign/idleYield.ts`. */
import { limitedStocks } from '../../../content/tables/shopGoods/limited';
import { money } from '../../../content/tables/values';
import { ActType } from '../../../protocol/enums/activity';
import { RewardType } from '../../../protocol/enums/reward';
import {
  ActExchangeShopBuyRequest,
  ActExchangeShopRequest,
  ActLimitExchangeInfoRequest,
} from '../../../protocol/messages';
import { prepare } from '../../accounts/prepared';
import { DAY, type Period } from '../../game/time/periods';
import { activity } from '../../rules/activity/activity';
import { OPEN } from '../../rules/activity/states';
import { Shop } from '../../rules/city/shop';
import { owned, pay } from '../../rules/goods/goods';

const POINTS = RewardType.TYPE_限时兑换积分;
/** The state of the last two days: the shop is still open, but nothing drops. */
const SPENDING = 5;

const exchange = activity(ActType.TYPE_限时兑换);
/**
 * One shop for each stock, built once at the start. `opens` runs the event's own check, and the
 * cycle ties a shop's state to the event's rounds.
 */
const shops = limitedStocks.map(
  (stock) => new Shop({ stock, opens: (player) => exchange.check(player), cycle: exchange.rounds }),
);
/**
 * The rounds take the stocks in turn. With three shops, run 4 gets index 1, which the info answer
 * shows as round 2 because it counts from 1.
 */
const placeOf = (run: Period) => run.number % shops.length;

exchange.stateBy(({ turn }, { end }) => (turn.reached(end - 2 * DAY) ? SPENDING : OPEN));

exchange.answer(ActLimitExchangeInfoRequest, ({ run }) => ({ exchangeend: run.end, round: placeOf(run) + 1 }));
exchange.answer(ActExchangeShopRequest, ({ player, run }) => shops[placeOf(run)]!.list(player));
exchange.answer(ActExchangeShopBuyRequest, ({ req, player, run }) => shops[placeOf(run)]!.buy(player, req.id, req.num));

// Points left over are taken away at the end, so that none can be saved up for a later round.
// Players with none are passed over.
exchange.atEndForEach((player) => {
  const left = owned(player, POINTS, -1);
  if (left > 0) pay(player, [money(POINTS, left)]);
});

// Sets the starting points of prepared accounts by their kind, from none for a new one to 20,000.
prepare((player, by) => {
  player.purse[POINTS] = by({ new: 0, middle: 1500, rich: 6000, all: 20_000 });
});
