/** What the tournament pays: for a challenge in the group, for a placing, and for a bet. */
import { RewardType } from '../../../protocol/enums/reward';
import { KowLevel } from '../../../protocol/enums/tournament';
import { goodsIn, source } from '../ledger';
import { listed } from '../table';
import { diamonds, gold, type ItemValue, money } from '../values';
import { TOURNAMENT_HONOURS } from './crossServer';

export interface PlacingRow {
  id: number;
  ranktype: KowLevel;
  itemValue: ItemValue[];
}

export interface BetRow {
  id: number;
  /** As `betTypeOf` gives it. */
  type: number;
  /** The stake in gold. */
  costnum: number;
  itemValue: ItemValue[];
}

const points = (count: number) => money(RewardType.TYPE_天梯积分, count);
const jades = (id: number, count: number): ItemValue => ({ type: RewardType.TYPE_魂玉, id, count });

export const GROUP_PAY = { won: [points(20), gold(20_000)], lost: [points(10)] };

/**
 * The first three placings add an entry of `TOURNAMENT_HONOURS` by its position, 0 for the
 * champion down to 2 for the top four, so that list must hold at least three entries in this
 * order. A missing entry would make the spread throw while the module loads. The top eight get
 * diamonds and jades alone.
 */
export const placings = listed('txdyrankreward', [
  { id: 1, ranktype: KowLevel.CHAMPION, itemValue: [diamonds(2000), jades(104, 2), ...TOURNAMENT_HONOURS[0]!] },
  { id: 2, ranktype: KowLevel.FINAL, itemValue: [diamonds(1000), jades(104, 1), ...TOURNAMENT_HONOURS[1]!] },
  { id: 3, ranktype: KowLevel.TOP4, itemValue: [diamonds(800), jades(103, 3), ...TOURNAMENT_HONOURS[2]!] },
  { id: 4, ranktype: KowLevel.TOP8, itemValue: [diamonds(600), jades(103, 2)] },
] satisfies PlacingRow[]);

/**
 * The first type returns 2.5 times its stake, 5,000,000 for 2,000,000. The other two return
 * exactly double.
 */
export const bets = listed('txdyjingcai', [
  { id: 1, type: 1, costnum: 2_000_000, itemValue: [gold(5_000_000)] },
  { id: 2, type: 2, costnum: 1_000_000, itemValue: [gold(2_000_000)] },
  { id: 3, type: 3, costnum: 500_000, itemValue: [gold(1_000_000)] },
] satisfies BetRow[]);

/**
 * Lost challenges are left out because their points are a currency that `GROUP_PAY.won` already
 * brings in.
 */
export const tournamentSource = source('KuaFuZhanLayer', () => [...GROUP_PAY.won, ...goodsIn(placings)]);
