/** A board whose places are won by beating their holders. For one that goes by a score, see `ranking`. */
import type { Player } from '../../game/player';
import { Random } from '../../game/random';
import { atEnd } from '../../game/time/endings';
import { type Cycle, daily } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { rankedPlayer } from '../player/cards';
import { admitted } from '../player/playerIndex';
import { rivalCode, rivalOf } from '../player/rivals';

export interface Holder {
  /** From 1. */
  rank: number;
  code: string;
}

/** A holder as a row of a list. */
export const placeEntry = (turn: Turn, { rank, code }: Holder) => ({ rank, playerInfo: rankedPlayer(turn, code) });

interface Board {
  name: string;
  /** In each period the invented players have it to themselves again, the strongest first. */
  cycle: Cycle;
  size: number;
  /** The number of the invented player who begins at its head. */
  first?: number;
}

/** So many times a night two invented neighbours change places. */
const NIGHTLY_SWAPS = 24;

const range = (from: number, to: number) => Array.from({ length: to - from + 1 }, (_, index) => from + index);

export function placeBoard({ name, cycle, size, first = 0 }: Board) {
  /** Only the places that have changed hands. */
  const movedIn = (turn: Turn) => turn.doc(`places/${name}`, (): Record<number, string> => ({}), cycle);
  const firstHolder = (rank: number) => rivalCode(first + rank - 1);
  const isPlace = (rank: number) => Number.isInteger(rank) && rank >= 1 && rank <= size;

  /** Who holds these places; a number that is no place has no entry. */
  function holders(turn: Turn, ranks: readonly number[]): readonly Holder[] {
    const moved = movedIn(turn);
    return admitted(
      turn,
      ranks.filter(isPlace).map((rank) => ({ rank, code: moved[rank] ?? firstHolder(rank) })),
    );
  }

  /** 0 without a place. */
  function rankOf(turn: Turn, code: string): number {
    const moved = movedIn(turn);
    return range(1, size).find((rank) => (moved[rank] ?? firstHolder(rank)) === code) ?? 0;
  }

  function seat(turn: Turn, rank: number, code: string): void {
    if (code === firstHolder(rank)) delete movedIn(turn)[rank];
    else movedIn(turn)[rank] = code;
  }

  atEnd(`places/${name}`, daily, (turn, day) => {
    const random = new Random('places', name, day.number);
    for (let swap = 0; swap < NIGHTLY_SWAPS; swap++) {
      // Mostly near the top, where it is seen.
      const rank = 1 + Math.floor((size - 1) * random.next() ** 3);
      const [upper, lower] = holders(turn, [rank, rank + 1]).filter(({ code }) => rivalOf(turn, code));
      if (!upper || !lower) continue;
      seat(turn, upper.rank, lower.code);
      seat(turn, lower.rank, upper.code);
    }
  });

  return {
    holders,
    rankOf,
    holderOf: (turn: Turn, rank: number): string | undefined => holders(turn, [rank])[0]?.code,

    /** The first so many places, or all. */
    top: (turn: Turn, count = size) => holders(turn, range(1, Math.min(count, size))),

    /** Opponents, the best first: drawn from the places up to halfway to the top, and from below where those are too few. */
    offer({ turn, code }: Player, count: number, random: Random = turn.random): readonly Holder[] {
      const own = rankOf(turn, code) || size + 1;
      const above = range(Math.max(1, Math.min(Math.ceil(own / 2), own - count)), own - 1);
      const ranks = [...random.shuffled(above), ...range(own + 1, own + count)].slice(0, count);
      return holders(
        turn,
        ranks.sort((a, b) => a - b),
      );
    },

    /**
     * The player has beaten the holder of a place. If that is the higher one they change places, and who loses to one
     * without a place has none. Returns where the two stand now.
     */
    win({ turn, code }: Player, rank: number): { winner: number; loser: number } {
      const own = rankOf(turn, code);
      if (own > 0 && own <= rank) return { winner: own, loser: rank };
      if (own > 0) seat(turn, own, movedIn(turn)[rank] ?? firstHolder(rank));
      seat(turn, rank, code);
      return { winner: rank, loser: own };
    },

    /** The player's place goes to an invented player who has lost theirs. */
    leave({ turn, code }: Player): void {
      const own = rankOf(turn, code);
      if (own === 0) return;
      const moved = movedIn(turn);
      const seated = new Set(Object.values(moved));
      const displaced = Object.keys(moved).map((rank) => firstHolder(Number(rank)));
      seat(turn, own, displaced.find((one) => !seated.has(one))!);
    },
  };
}
