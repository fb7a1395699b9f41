/*
 * Assigns kings to the four places by their level, and by their order in the list where levels are
 * equal.
 */
import { KowLevel } from '../../../../../protocol/enums/tournament';

export const THRONES = [1, 2, 3, 4] as const;
export type Throne = (typeof THRONES)[number];

/** Who stands in each of the four places. */
export function thronesOf<King extends { level: number }>(kings: readonly King[]): Record<Throne, King | undefined> {
  const of = (level: KowLevel) => kings.filter((king) => king.level === level);
  // Taking the first one off keeps a lone king from filling both places: with only one in `TOP4`,
  // `others` is empty and place 4 stays vacant.
  const [third, ...others] = of(KowLevel.TOP4);
  return { 1: of(KowLevel.CHAMPION).at(-1), 2: of(KowLevel.FINAL).at(-1), 3: third, 4: others.at(-1) };
}
