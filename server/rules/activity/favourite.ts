/** Summons that may each bring a favourite hero, who is certain at every so many. Luck in between does not put that off. */
import type { ItemValue } from '../../../content/tables/values';
import type { Random } from '../../game/random';

type Weighted = ItemValue & { weight: number };

interface Summons {
  /** How many were made before, and how many are made now. */
  made: number;
  count: number;
  certainAt: number;
  favourite: Weighted;
  /** What is drawn beside the favourite. */
  others: readonly Weighted[];
  random: Random;
}

/** From `certainAt` down to 1. */
export const untilCertain = (made: number, certainAt: number): number => certainAt - (made % certainAt);

export function summonFavourite({ made, count, certainAt, favourite, others, random }: Summons): ItemValue[] {
  const pool = [...others, favourite];
  return Array.from({ length: count }, (_, index) =>
    untilCertain(made + index, certainAt) === 1 ? favourite : random.weighted(pool),
  );
}
