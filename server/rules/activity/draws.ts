/** Several weighted draws in a row; `random.weighted` makes a single one. */
import type { Random } from '../../game/random';

interface Weighted {
  weight: number;
}

/** So many draws. A prize that is won only `once` leaves the pool when it comes, also within the batch. */
export function drawBatch<T extends Weighted>(
  random: Random,
  prizes: readonly T[],
  count: number,
  once: (prize: T) => boolean = () => false,
): T[] {
  let left = prizes;
  return Array.from({ length: count }, () => {
    const prize = random.weighted(left);
    if (once(prize)) left = left.filter((other) => other !== prize);
    return prize;
  });
}

/** So many different prizes: the slots of a turntable, the cards of a board. */
export const deal = <T extends Weighted>(random: Random, prizes: readonly T[], count: number): T[] =>
  drawBatch(random, prizes, count, () => true);
