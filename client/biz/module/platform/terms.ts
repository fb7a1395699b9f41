/** What the tables say about the platform. */
import type { ItemValue } from '../../../../content/tables/values';
import { RewardType } from '../../../../protocol/enums/reward';
import type { PlatformUpPanelResponse } from '../../../../protocol/messages';
import { CfgTables } from '../../../core/cfg/CfgTables';
import { globalParameter } from '../../../core/cfg/globalParameter';
import { Res } from '../../../core/res/Res';

export const STONE = { type: RewardType.TYPE_ITEM, id: 11025 } as const;

const { XTWD_PLATFORM_DATE, XTWD_POSITION_DATE } = Res.CONFIG;

/** So many elders must have this level. */
export function breakingTerms() {
  // An element that the parameter lacks counts as 0, which asks nothing of the heroes.
  const [elders = 0, level = 0] = globalParameter('platformUpBreachCondition');
  return { elders, level };
}

/**
 * The count is compared as well because `every` is true of an empty list. Beyond the count, one
 * hero in `heros` below the level is enough to refuse, and a platform that is broken already can't
 * break again.
 */
export function canBreak({ broken, heros }: PlatformUpPanelResponse): boolean {
  const { elders, level } = breakingTerms();
  return !broken && heros.length >= elders && heros.every((elder) => elder.level >= level);
}

/**
 * `slotsOf` makes this many slots. Say the table has 10 rows, 5 slots are there from the start and
 * a break adds 3: that is 15 before the break and 18 after it.
 */
export const maxGridCount = (broken: boolean): number =>
  CfgTables.getTable(XTWD_POSITION_DATE).getArray().length +
  globalParameter('platformUpInitialLatticeNum') +
  (broken ? globalParameter('platformUpBreachLatticeNum') : 0);

/** Of the end of a cool-down. */
export function clearingPrices() {
  // With no such parameter the prices fall back to 0 stones and 1 diamond.
  const prices = globalParameter('platformUpLatticeResetCdConsume');
  const [stones = 0, diamonds = 1] = prices ?? [];
  return { stones, diamonds };
}

/** None at the top. */
export const costAfter = (level: number): readonly ItemValue[] | undefined =>
  CfgTables.getTable(XTWD_PLATFORM_DATE).data[level + 1]?.itemValue;
