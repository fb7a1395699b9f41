/*
 * Sells sweeps, which pay two hours of idle yield at once. The plain and the exchange requests
 * share ask and sweep, with withPoints as the difference. Price, free sweeps and sweeps left all
 * come from sweepState, so a sweep has to check and pay before it counts itself.
 */
import { parameters } from '../../../content/tables/parameters';
import { diamonds } from '../../../content/tables/values';
import { priceAt } from '../../../protocol/enums/prices';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import {
  ActLimitExchangeConquestSweepOnceAskRequest,
  ActLimitExchangeConquestSweepOnceRequest,
  ConquestSweepOnceAskRequest,
  ConquestSweepOnceRequest,
  ConquestSweepRequest,
} from '../../../protocol/messages';
import { answer, instead } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { checkExchange, needsWarning, overflows, payIdleMinutes } from '../../rules/campaign/idleYield';
import { sweepState, sweepsOf } from '../../rules/campaign/sweeps';
import { lacking, pay } from '../../rules/goods/goods';

const MINUTES = 120;

/**
 * Depends on the sweeps already counted; at times 0 the sweep is free.
 */
const priceOf = (player: Player) => priceAt(parameters.fastFightCostMoney, sweepState(player).times);

function checkSweep(player: Player, withPoints: boolean): void {
  if (withPoints) checkExchange(player);
  if (sweepState(player).releaseTimes === 0) refuse(Result.ConquestSweepNoTimes);
  // Yields what is missing, if anything, so the refusal can tell the client which goods it lacks.
  const missing = lacking(player, [diamonds(priceOf(player))]);
  if (missing) refuse(Result.CostFail, missing.type, missing.id);
}

function sweep(player: Player, withPoints: boolean) {
  checkSweep(player, withPoints);
  // Has to come before the count below, which would otherwise raise times and charge the price of
  // the next sweep.
  pay(player, [diamonds(priceOf(player))]);
  // Two counters, because a privilege may add free sweeps after some were bought: times is then 0
  // again, and the next sweep counts as free.
  sweepsOf(player)[sweepState(player).times === 0 ? 'free' : 'bought']++;
  did(player, Deed.sweep);
  // The state is read after the count, so the reply shows what is left now.
  return { ...payIdleMinutes(player, MINUTES, withPoints), ...sweepState(player) };
}

/** With nothing to pay or to warn of, asking is sweeping. */
function ask(player: Player, withPoints: boolean) {
  if (needsWarning(player, MINUTES, priceOf(player))) {
    // Refuses here already, so the player is not asked to confirm a sweep that cannot happen.
    checkSweep(player, withPoints);
    return { overflows: overflows(player, MINUTES) };
  }
  const { reply } = withPoints ? ActLimitExchangeConquestSweepOnceRequest : ConquestSweepOnceRequest;
  return instead(reply, sweep(player, withPoints));
}

answer(ConquestSweepRequest, ({ player }) => sweepState(player));
answer(ConquestSweepOnceAskRequest, ({ player }) => ask(player, false));
answer(ConquestSweepOnceRequest, ({ player }) => sweep(player, false));
answer(ActLimitExchangeConquestSweepOnceAskRequest, ({ player }) => ask(player, true));
answer(ActLimitExchangeConquestSweepOnceRequest, ({ player }) => sweep(player, true));

redPoint(RedPointId.征战_扫荡按钮, (player) => sweepState(player).times === 0);
