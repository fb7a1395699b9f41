import { MINUTE } from '../game/time/periods';

const WINDOW = MINUTE;
const ALLOWED = 9;
const LOCKED = 5 * MINUTE;

/** Wrong passwords by account name. The tenth within a minute closes the account for a while. */
export class Attempts {
  private readonly wrong = new Map<string, number[]>();
  private readonly locked = new Map<string, number>();

  /** When the account may be tried again, or 0. */
  lockedUntil(name: string, now: number): number {
    const ends = this.locked.get(name) ?? 0;
    if (ends > now) return ends;
    this.locked.delete(name);
    return 0;
  }

  /** Counts a wrong password. */
  fail(name: string, now: number): void {
    const recent = [...(this.wrong.get(name) ?? []).filter((time) => time > now - WINDOW), now];
    this.wrong.set(name, recent);
    if (recent.length <= ALLOWED) return;
    this.wrong.delete(name);
    this.locked.set(name, now + LOCKED);
  }
}
