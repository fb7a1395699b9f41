import type { Turn } from '../turn';
import { type Cycle, MINUTE, type Period } from './periods';

interface Ending {
  cycle: Cycle;
  settle(turn: Turn, period: Period): void;
}

const endings = new Map<string, Ending>();

/**
 * Settles each period of a cycle when it is over: once, in the order of time with all other endings, and before any
 * later request, however long the server stood still. The turn stands at the period's last moment, so it finds the
 * period's documents as they were left; `turn.present` is the true time.
 */
export function atEnd(name: string, cycle: Cycle, settle: Ending['settle']): void {
  if (endings.has(name)) throw new Error(`There are two endings named ${name}`);
  endings.set(name, { cycle, settle });
}

/** Does a turn, at a past time if one is given. */
type Step = <T>(act: (turn: Turn) => T, time?: number) => T;

/** Up to when an ending is settled. One that is new to the server owes nothing for the past. */
const settled = (turn: Turn, name: string) => turn.doc(`settled/${name}`, () => ({ until: turn.now }));

/** How far the endings of one game have come. */
export class Endings {
  private readonly step: Step;
  /** For each its first open period, and the time from which that is to be settled. */
  private readonly open: (Ending & { name: string; period: Period; due: number })[];

  constructor(step: Step) {
    this.step = step;
    this.open = step((turn) =>
      [...endings].map(([name, ending]) => {
        const period = ending.cycle(settled(turn, name).until, turn);
        return { ...ending, name, period, due: period.end };
      }),
    );
  }

  catchUp(now: number): void {
    for (;;) {
      const [next] = this.open.filter(({ due }) => due <= now).sort((a, b) => a.period.end - b.period.end);
      if (!next) return;
      const { name, cycle, period, settle } = next;
      try {
        next.period = this.step((turn) => {
          settle(turn, period);
          settled(turn, name).until = period.end;
          const following = cycle(period.end, turn);
          if (following.end <= period.end) throw new Error(`The cycle of ${name} does not go on`);
          return following;
        }, period.end - 1);
        next.due = next.period.end;
      } catch (error) {
        // It stays owed, and the rest of the game goes on.
        console.error(error);
        next.due = now + MINUTE;
      }
    }
  }
}
