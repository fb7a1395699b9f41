/*
 * Lists a player's heroes with the room for them, and sells more room for diamonds until the
 * allowed number of purchases is reached.
 */
import { parameters } from '../../content/tables/parameters';
import { diamonds } from '../../content/tables/values';
import { Result } from '../../protocol/enums/result';
import { HerosRequest, HerosUpperRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import type { Player } from '../game/player';
import { heroBagCost, heroBagOf, heroUpper } from '../rules/heroBag';
import { heroRecords } from '../rules/heroes';

const roomOf = (player: Player) => ({ upper: heroUpper(player), cost: heroBagCost(player) });

answer(HerosRequest, ({ player }) => ({ heros: heroRecords(player), ...roomOf(player) }));

answer(HerosUpperRequest, ({ player, pay, refuse }) => {
  const bag = heroBagOf(player);
  if (bag.bought >= parameters.heroBagBuyNumber) refuse(Result.HeroPackUpper);
  // The price is reckoned and paid before the count rises; roomOf then reports the room and cost
  // as they stand after the purchase.
  pay([diamonds(heroBagCost(player))]);
  bag.bought++;
  return roomOf(player);
});
