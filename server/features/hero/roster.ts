/*
 * Sends the player's heroes together with the room he has for them, and sells more room. Both
 * answers take the limit and the price of the next purchase from roomOf. The list of heroes with
 * tips goes out with the roster and also decides the red point.
 */
import { diamonds } from '../../../content/tables/values';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { HerosRequest, HerosUpperRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import type { Player } from '../../game/player';
import { redPoint } from '../../game/redPoints';
import { heroBagCost, heroBagOf, heroUpper, mayEnlarge } from '../../rules/hero/heroBag';
import { heroRecords } from '../../rules/hero/heroes';
import { heroTips } from '../../rules/hero/heroTips';

const roomOf = (player: Player) => ({ upper: heroUpper(player), cost: heroBagCost(player) });

/** The codes of the heroes for whom something can be done. */
const calling = (player: Player) => heroTips(player).flatMap(({ code, tips }) => (tips.length > 0 ? code : []));

answer(HerosRequest, ({ player }) =>
  player.turn.reading(() => ({ heros: heroRecords(player), tip: calling(player), ...roomOf(player) })),
);

answer(HerosUpperRequest, ({ player, pay, refuse }) => {
  const bag = heroBagOf(player);
  if (!mayEnlarge(player)) refuse(Result.HeroPackUpper);
  // The price is taken before bought goes up. The answer is made after it, so it carries the new
  // limit and the price of the next purchase.
  pay([diamonds(heroBagCost(player))]);
  bag.bought++;
  return roomOf(player);
});

redPoint(RedPointId.界面_武将按钮, (player) => calling(player).length > 0);
