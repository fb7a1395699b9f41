import { randomFillSync } from 'node:crypto';

/** Chance that comes out the same for the same seed: `new Random('arena', season, place)`. */
export class Random {
  private state = 0x811c9dc5;

  constructor(...seed: readonly (number | string)[]) {
    for (const letter of seed.join('/')) this.state = Math.imul(this.state ^ letter.codePointAt(0)!, 0x01000193);
  }

  /** From 0 up to, but never, 1. */
  next(): number {
    this.state = (this.state + 0x9e3779b9) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 16), 0x21f0aaad);
    mixed = Math.imul(mixed ^ (mixed >>> 15), 0x735a2d97);
    return ((mixed ^ (mixed >>> 15)) >>> 0) / 2 ** 32;
  }

  /** A whole number from 0 up to, but never, the limit. */
  below(limit: number): number {
    return Math.floor(this.next() * limit);
  }

  /** A whole number; both ends can come. */
  between(least: number, most: number): number {
    return least + this.below(most - least + 1);
  }

  /** True in this share of all cases, from 0 to 1. */
  chance(share: number): boolean {
    return this.next() < share;
  }

  pick<T>(list: readonly T[]): T {
    if (list.length === 0) throw new Error('There is nothing to pick from');
    return list[this.below(list.length)]!;
  }

  /** One of the rows, each as often as its weight says. */
  weighted<T extends { weight: number }>(rows: readonly T[]): T {
    let left = this.next() * rows.reduce((sum, { weight }) => sum + weight, 0);
    const drawn = rows.find(({ weight }) => (left -= weight) < 0);
    if (!drawn) throw new Error('No row has a weight');
    return drawn;
  }

  shuffled<T>(list: readonly T[]): T[] {
    const left = [...list];
    return list.map(() => left.splice(this.below(left.length), 1)[0]!);
  }
}

/** Numbers that are drawn from the system at once: asking it for each would cost more than all the rest of a draw. */
const BLOCK = 1024;

/** Luck that nobody can foretell, however much of it was seen. */
export class SystemRandom extends Random {
  private readonly block = new Uint32Array(BLOCK);
  private used = BLOCK;

  override next(): number {
    if (this.used === BLOCK) {
      randomFillSync(this.block);
      this.used = 0;
    }
    return this.block[this.used++]! / 2 ** 32;
  }
}
