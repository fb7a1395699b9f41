import type { Clock } from './time/clock';
import { daily } from './time/periods';
import type { Turn } from './turn';

type Read = (turn: Turn) => void;

const reads: Read[] = [];

/**
 * Does beforehand what the first to ask would have to wait for: before the doors open, and after each midnight, when
 * all that was worked out runs out. It only fills memories, so a game that does without it gives the same answers.
 */
export function ahead(read: Read): void {
  reads.push(read);
}

/** Up to when one game has read ahead. */
export class Ahead {
  private until = 0;

  takeDue(now: number, clock: Clock): Read[] {
    if (now < this.until) return [];
    this.until = daily(now, clock).end;
    // Twice, since nothing is kept that rests on a document which its own turn had to make.
    return [...reads, ...reads];
  }
}
