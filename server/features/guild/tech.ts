/*
 * Lets a player view, light and reset guild technology, and carries its effect into battle values
 * and a red point. Progress in a line is a level and a position within it, changed in place on the
 * player's own state. Requests reach a line through linesFor, which insists on a guild, while the
 * bonus and the red point read workingTech and cope with its giving nothing. Prices and refunds
 * are worked out from the current progress, so they have to be taken before it changes.
 */
import { TECH_RESET_PRICE } from '../../../content/tables/guild/tech';
import { parameters } from '../../../content/tables/parameters';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  UnionTechLightRequest,
  UnionTechRequest,
  UnionTechResetRequest,
  UnionTechResetReviewRequest,
} from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { refuse } from '../../game/refusal';
import { bonus } from '../../rules/battle/army';
import { lacking, reward } from '../../rules/goods/goods';
import { guildFor } from '../../rules/guild/rights';
import {
  isAtTop,
  isHeldBack,
  lineOfTech,
  nextPrice,
  spentOn,
  type TechState,
  techLineOf,
  techOf,
  techValues,
  workingTech,
} from '../../rules/guild/tech';

function linesFor(player: Player): TechState[] {
  // Called just for its refusal: a player without a guild gets no further.
  guildFor(player);
  return techOf(player);
}

const lineFor = (player: Player, id: number) =>
  linesFor(player).find(({ dataId }) => dataId === id) ?? refuse(Result.ParamError);

/** Ends the request if nothing is lit, so that a second tap is not paid for. */
function refundOf(state: TechState) {
  const { unionSkillUpgradeCostRecycleFirst: ofPoints, unionSkillUpgradeCostRecycleSecond: ofGold } = parameters;
  if (state.level === 0 && state.pos === 0) refuse(Result.ParamError);
  // Gold comes back at its own percentage, everything else at the other, each rounded down. At 50
  // percent, 333 spent gives back 166.
  return spentOn(state).map((spent) => ({
    ...spent,
    count: Math.floor((spent.count * (spent.type === RewardType.TYPE_GOLD ? ofGold : ofPoints)) / 100),
  }));
}

answer(UnionTechRequest, ({ player }) => ({ tech: linesFor(player) }));

answer(UnionTechLightRequest, ({ req, player, pay }) => {
  const tech = lineFor(player, req.dataId);
  if (isAtTop(tech) || isHeldBack(tech, techOf(player))) refuse(Result.UnionTechlevelUpper);
  // The price depends on the present position, so it is paid before the step is taken.
  pay(nextPrice(tech));
  // The position runs from 0 to one less than the number of nodes. With six nodes, 2 becomes 3,
  // while 5 wraps to 0 and completes the level.
  tech.pos = (tech.pos + 1) % lineOfTech(tech).attributeValue.length;
  if (tech.pos === 0) tech.level++;
  return { tech };
});

// Changes nothing. It shares refundOf with the reset, so the amounts shown are those the reset
// will grant.
answer(UnionTechResetReviewRequest, ({ req, player }) => ({
  cost: reward(TECH_RESET_PRICE),
  back: refundOf(lineFor(player, req.dataId)).map(reward),
}));

answer(UnionTechResetRequest, ({ req, player, pay, grant }) => {
  const tech = lineFor(player, req.dataId);
  // Must be taken before the progress is cleared, since it is computed from it.
  const refund = refundOf(tech);
  pay([TECH_RESET_PRICE]);
  tech.level = tech.pos = 0;
  return { tech, back: grant(refund) };
});

bonus((player) => {
  // Built once per player, so each hero costs just a lookup. Without working technology the map is
  // empty and every hero gets an empty list.
  const byLine = new Map(workingTech(player)?.map((state) => [state.dataId, techValues(state)]));
  return (hero) => byLine.get(techLineOf(hero)) ?? [];
});

// A single line that is neither finished nor held back, and whose next node can be paid, is enough
// to light it.
redPoint(RedPointId.联盟_科技按钮, (player) =>
  (workingTech(player) ?? []).some(
    (state, _, all) => !isAtTop(state) && !isHeldBack(state, all) && !lacking(player, nextPrice(state)),
  ),
);
