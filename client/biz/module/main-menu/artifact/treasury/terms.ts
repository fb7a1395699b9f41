/** What the treasury's draws cost, and what the player has for them. */
import { ItemPoolKind } from '../../../../../../protocol/enums/activity';
import { RewardType } from '../../../../../../protocol/enums/reward';
import { CfgTables } from '../../../../../core/cfg/CfgTables';
import { globalParameter } from '../../../../../core/cfg/globalParameter';
import { Res } from '../../../../../core/res/Res';
import type { Cost } from '../../../../../ui/parts/goods/showCost';

/**
 * Carries no count: it names the score for held(), iconOf() and nameOf(), and scoreSummonNeeds()
 * tells how much is needed.
 */
export const SCORE = { type: RewardType.TYPE_神器召唤积分, id: -1 };

const terms = () => CfgTables.getTable(Res.CONFIG.ITEM_POOL_DATE).getCfg(ItemPoolKind.TREASURY)!;

export function tokensFor(draws: number): Cost {
  const token = terms().itemCostValue;
  // A copy, so that the shared table row keeps its count for one draw.
  return { ...token, count: token.count * draws };
}

export function diamondsFor(draws: number, discount: number): Cost {
  const price = terms().moneyCostValue;
  // discount is the percentage still to be paid. Rounding up happens once, on the total: 33
  // diamonds for one draw at 85 is 28.05, so 29.
  return { ...price, count: Math.ceil((price.count * draws * discount) / 100) };
}

export function scoreSummonNeeds(): { score: number; vip: number } {
  const [, score, vip] = globalParameter('weaponIntegralSummon');
  return { score: score!, vip: vip! };
}
