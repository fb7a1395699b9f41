/** Summons in which a favourite hero is certain at every so many. Luck in between does not put that off. */
import type { ItemValue } from '../../../content/tables/values';

interface Summons {
  /** How many were made before, and how many are made now. */
  made: number;
  count: number;
  certainAt: number;
  favourite: ItemValue;
  byLuck(): ItemValue;
}

/** From `certainAt` down to 1. */
export const untilCertain = (made: number, certainAt: number): number => certainAt - (made % certainAt);

export const summonFavourite = ({ made, count, certainAt, favourite, byLuck }: Summons): ItemValue[] =>
  Array.from({ length: count }, (_, index) => (untilCertain(made + index, certainAt) === 1 ? favourite : byLuck()));
