import type { Player } from './player';
import type { Grounds, Turn } from './turn';

type Look = (player: Player) => void;

const looks: Look[] = [];

/**
 * Keeps something up to date for each player in the game. It runs when the player enters, at midnight, and whenever
 * its grounds change: a document that it read, a `turn.period` that ended, a time that `turn.reached` had denied.
 * What it tells leaves before the reply to the request that caused it.
 */
export function watch(look: Look): void {
  looks.push(look);
}

interface Watch extends Grounds {
  player: string;
  look: Look;
}

function areSame(some: ReadonlySet<string>, others: ReadonlySet<string>): boolean {
  for (const key of others) if (!some.has(key)) return false;
  return some.size === others.size;
}

/** The watches over the players of one game, and which of them have to look again. */
export class Watches {
  private readonly all = new Map<string, Watch[]>();
  private readonly readers = new Map<string, Set<Watch>>();
  private readonly due = new Map<string, Set<Watch>>();
  /** No watch waits for an earlier time. */
  private earliest = Number.POSITIVE_INFINITY;

  begin(player: string): void {
    this.end(player);
    const watches = looks.map((look) => ({ player, look, reads: new Set<string>(), until: Number.POSITIVE_INFINITY }));
    this.all.set(player, watches);
    this.due.set(player, new Set(watches));
  }

  end(player: string): void {
    for (const one of this.all.get(player) ?? []) this.forget(one);
    this.all.delete(player);
    this.due.delete(player);
  }

  noteChange(key: string): void {
    for (const one of this.readers.get(key) ?? []) this.wake(one);
  }

  noteTime(now: number): void {
    if (now < this.earliest) return;
    this.earliest = Number.POSITIVE_INFINITY;
    for (const watches of this.all.values())
      for (const one of watches) {
        if (one.until <= now) this.wake(one);
        else this.earliest = Math.min(this.earliest, one.until);
      }
  }

  get areDue(): boolean {
    return this.due.size > 0;
  }

  /** For each player who has watches that are due. */
  takeDue(): ((turn: Turn) => void)[] {
    const due = [...this.due.values()];
    this.due.clear();
    return due.map((watches) => (turn) => {
      for (const one of watches) this.look(turn, one);
    });
  }

  private look(turn: Turn, one: Watch): void {
    const grounds = turn.groundsOf(() => {
      try {
        one.look(turn.player(one.player));
      } catch (error) {
        // One feature's fault must not put out the red points of all.
        console.error(error);
      }
    });
    one.until = grounds.until;
    // Mostly it has read the same as last time.
    if (!areSame(one.reads, grounds.reads)) {
      this.forget(one);
      one.reads = grounds.reads;
      for (const key of one.reads) this.readers.set(key, (this.readers.get(key) ?? new Set<Watch>()).add(one));
    }
    this.earliest = Math.min(this.earliest, one.until);
  }

  private wake(one: Watch): void {
    this.due.set(one.player, (this.due.get(one.player) ?? new Set<Watch>()).add(one));
  }

  private forget(one: Watch): void {
    for (const key of one.reads) {
      const readers = this.readers.get(key);
      readers?.delete(one);
      if (readers?.size === 0) this.readers.delete(key);
    }
  }
}
