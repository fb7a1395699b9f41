/*
 * Joins the statistic entries of a report with its lineup by position, which gives each hero a
 * side and its sums.
 */
import type { BattleStatistic, LineupEntry, Playback } from '../../../../../../protocol/messages';
import { roleLayout, type Side } from '../../ctrl/roleLayout';

export type StatisticsReport = Partial<Pick<Playback, 'statistic' | 'format' | 'playerInfo'>>;

export interface HeroStatistic {
  hero: LineupEntry;
  side: Side;
  sums: BattleStatistic;
}

/** The heroes of a report in the order of their slots; artifacts are left out. */
export function heroStatistics({ statistic = [], format = [] }: StatisticsReport): HeroStatistic[] {
  // `toSorted` sorts a copy, so the report keeps its own order.
  return statistic
    .toSorted((a, b) => a.position - b.position)
    .flatMap((sums) => {
      const { type, side } = roleLayout.getPosInfo(sums.position);
      if (type === 'shenqi') return [];
      const hero = format.find(({ position }) => position === sums.position);
      if (!hero) console.error(` STATISTIC ERROR   no pos = ${sums.position}`);
      // An entry with no lineup match is logged and dropped; the other heroes are still listed.
      return hero ? [{ hero, side, sums }] : [];
    });
}
