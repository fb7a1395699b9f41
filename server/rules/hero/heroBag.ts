import { parameters } from '../../../content/tables/parameters';
import { vip } from '../../../content/tables/player/vip';
import { priceAt } from '../../../protocol/enums/prices';
import type { Player } from '../../game/player';
import { vipOf } from '../player/levels';

/** How often the player has bought more room for heroes. */
export const heroBagOf = (player: Player) => player.doc('heroBag', () => ({ bought: 0 }));

export const heroUpper = (player: Player): number =>
  parameters.heroBagInitialNumber + heroBagOf(player).bought * parameters.heroBagAddNumber;

/** Each VIP level adds to the room that may be bought, and the highest one may buy all there is. */
export function mayEnlarge(player: Player): boolean {
  const withheld = vip.rows.at(-1)!.var6 - vipOf(player).var6;
  return heroBagOf(player).bought < parameters.heroBagBuyNumber - withheld / parameters.heroBagAddNumber;
}

/** The diamonds for the next step; the last price stays. */
export function heroBagCost(player: Player): number {
  return priceAt(parameters.heroBagAddCost, heroBagOf(player).bought);
}
