import { parameters } from '../../content/tables/parameters';
import type { Player } from '../game/player';

/** How often the player has bought more room for heroes. */
export const heroBagOf = (player: Player) => player.doc('heroBag', () => ({ bought: 0 }));

export const heroUpper = (player: Player): number =>
  parameters.heroBagInitialNumber + heroBagOf(player).bought * parameters.heroBagAddNumber;

/** The diamonds for the next step; the last price stays. */
export function heroBagCost(player: Player): number {
  const prices = parameters.heroBagAddCost;
  return prices[Math.min(heroBagOf(player).bought, prices.length - 1)]!;
}
