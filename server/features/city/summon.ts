/*
 * Answers the summoning requests: the state of the pools, the draws, and whether a hero can be
 * shared. A draw passes through the function gate, the pool's terms and the VIP check, then takes
 * a free draw or pays, and at last adds the heroes, records the deed and grants the extra rewards.
 * The red point asks about the same free draws without taking one.
 */
import { type SummonTermsRow, summonTerms } from '../../../content/tables/city/summonPools';
import { parameters } from '../../../content/tables/parameters';
import { type ItemValue, times } from '../../../content/tables/values';
import { FuncModule } from '../../../protocol/enums/funcModule';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { SummonPoolType } from '../../../protocol/enums/shop';
import { GachaHeroRequest, GachaInfoRequest, WeiXinHeroCanShareRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { Deed, did } from '../../game/deeds';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { drawFrom, hasFreeDraw, poolStates, takeFreeDraw, welcome } from '../../rules/city/summon';
import { owned } from '../../rules/goods/goods';
import { canShare } from '../../rules/hero/heroShares';
import { checkOpen, isOpen } from '../../rules/player/functions';
import { vipLevel } from '../../rules/player/levels';

/** Tokens as far as they go; where diamonds may stand in, they pay for the rest. */
function costOf(player: Player, terms: SummonTermsRow, draws: number): ItemValue[] {
  // Both pairs are prices for one draw, as they are multiplied by the number of draws below, even
  // for a pack.
  const [token, price] =
    draws > 1 ? [terms.packItemCostValue!, terms.packMoneyCostValue] : [terms.itemCostValue, terms.moneyCostValue];
  if (!price) return times([token], draws);
  // With ten draws at one token each and seven tokens owned, seven draws are covered and the other
  // three are paid by price. A remainder too small for a whole draw stays in the bag.
  const covered = Math.min(draws, Math.floor(owned(player, token.type, token.id) / token.count));
  return [...times([token], covered), ...times([price], draws - covered)];
}

answer(GachaInfoRequest, ({ player }) => {
  checkOpen(player, FuncModule.TYPE_酒肆);
  return { info: poolStates(player) };
});

answer(GachaHeroRequest, ({ req: { type, times: draws }, player, pay, grant, refuse }) => {
  checkOpen(player, FuncModule.TYPE_酒肆);
  const terms = summonTerms.find(type) ?? refuse(Result.ParamError);
  // One draw or exactly the pool's pack; this also keeps 0 and negative numbers out of the
  // arithmetic below.
  if (draws !== 1 && draws !== terms.packCount) refuse(Result.ParamError);
  const isScore = type === SummonPoolType.TYPE_SCORE;
  if (isScore && vipLevel(player.purse) < parameters.scoreSummonVipLevel) refuse(Result.NoViplv);
  // The order matters: a pack never reaches takeFreeDraw, so it cannot use up the free draw.
  if (draws > 1 || !takeFreeDraw(player, terms)) pay(costOf(player, terms, draws));
  // The score pool draws no heroes here; its yield is the getValue granted in the reply, once per
  // draw.
  const drawn = welcome(player, isScore ? [] : Array.from({ length: draws }, () => drawFrom(player, terms)));
  // Counts draws and not requests, so a pack of ten adds ten.
  did(player, Deed.summon, draws);
  return { type, ...drawn, info: poolStates(player), rewards: grant(times(terms.getValue, draws)) };
});

answer(WeiXinHeroCanShareRequest, ({ req: { heroid }, player }) => ({ canshare: canShare(player, heroid) }));

// One pool with a free draw is enough to light the point, but not before the function is open.
redPoint(
  RedPointId.主城_招募建筑,
  (player) => isOpen(player, FuncModule.TYPE_酒肆) && summonTerms.rows.some((terms) => hasFreeDraw(player, terms)),
);
