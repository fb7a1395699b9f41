/** Who sits where in the bracket, and what it tells the player. */
import { KowLevel } from '../../../../../protocol/enums/tournament';
import { UIText } from '../../../../core/text/UIText';

/** A seat bears the numbers of the groups that lead to it. */
export const GROUPS = ['1', '2', '3', '4', '5', '6', '7', '8'] as const;
export const PAIRS = ['12', '34', '56', '78'] as const;
export const HALVES = ['1256', '3478'] as const;
export type Seat = (typeof GROUPS | typeof PAIRS | typeof HALVES)[number] | 'win';

interface Finalist {
  group: number;
  level: number;
}

const hasReached = ({ level }: Finalist, least: KowLevel) => level >= KowLevel.CHAMPION && level <= least;

/** The furthest level that anybody has; `OUT` while nobody is in the bracket. */
export const furthest = (players: readonly Finalist[]): number =>
  Math.min(KowLevel.OUT, ...players.filter((one) => hasReached(one, KowLevel.TOP8)).map(({ level }) => level));

export function sitterOf<Player extends Finalist>(players: readonly Player[], seat: Seat): Player | undefined {
  if (seat === 'win') return players.findLast(({ level }) => level === KowLevel.CHAMPION);
  const fed = players.filter(({ group }) => seat.includes(`${group}`));
  if (seat.length === 1) return fed.at(-1);
  return fed.findLast((one) => hasReached(one, seat.length === 2 ? KowLevel.TOP4 : KowLevel.FINAL));
}

/** In the order of the tips. */
const PRAISED: readonly number[] = [KowLevel.NONE, KowLevel.TOP8, KowLevel.TOP4, KowLevel.FINAL, KowLevel.CHAMPION];

export function tipFor(own: number, best: number): string {
  const index = own > best ? 0 : Math.max(PRAISED.indexOf(own), 0);
  return UIText.TEXT_TXDY_GUANJUN_INFO2[index]!;
}
