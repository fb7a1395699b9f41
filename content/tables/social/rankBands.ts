import type { ItemValue } from '../values';

/** What the places from one to another are paid. */
export interface RankBandRow {
  id: number;
  rankingmin: number;
  rankingmax: number;
  itemValue: ItemValue[];
}

/** Bands without a gap from place 1 on, given by their last places. */
export const rankBands = (ends: readonly number[], pays: (index: number) => ItemValue[]): RankBandRow[] =>
  ends.map((rankingmax, index) => ({
    id: index + 1,
    rankingmin: (ends[index - 1] ?? 0) + 1,
    rankingmax,
    itemValue: pays(index),
  }));

export const bandOfRank = (bands: readonly RankBandRow[], rank: number): RankBandRow | undefined =>
  bands.find(({ rankingmin, rankingmax }) => rankingmin <= rank && rank <= rankingmax);
