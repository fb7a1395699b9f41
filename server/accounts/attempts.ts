import { isIPv6 } from 'node:net';
import { MINUTE } from '../game/time/periods';

const WINDOW = MINUTE;
const ALLOWED = 29;
const LOCKED = 5 * MINUTE;

/** Whoever has an address of the newer kind has all that begin with the same half. */
function ownerOf(address: string): string {
  if (!isIPv6(address) || address.includes('.')) return address;
  const [head = [], tail = []] = address.split('::').map((part) => part.split(':'));
  const left = Array<string>(Math.max(0, 8 - head.length - tail.length)).fill('0');
  return [...head, ...left, ...tail].slice(0, 4).join(':');
}

/**
 * Wrong passwords by the address that they came from. The thirtieth within a minute closes the door to that address for a
 * while. The account stays open to all others, or any stranger could keep its owner out.
 */
export class Attempts {
  private readonly wrong = new Map<string, number[]>();
  private readonly locked = new Map<string, number>();

  /** When the address may try again, or 0. */
  lockedUntil(address: string, now: number): number {
    const owner = ownerOf(address);
    const ends = this.locked.get(owner) ?? 0;
    if (ends > now) return ends;
    this.locked.delete(owner);
    return 0;
  }

  /** Counts a wrong password. */
  fail(address: string, now: number): void {
    const owner = ownerOf(address);
    const recent = [...(this.wrong.get(owner) ?? []).filter((time) => time > now - WINDOW), now];
    this.wrong.set(owner, recent);
    if (recent.length <= ALLOWED) return;
    this.wrong.delete(owner);
    this.locked.set(owner, now + LOCKED);
  }
}
