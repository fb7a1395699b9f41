/** What the server can be told to do wrong, to try how the client bears it. */
export const FAULTS = [
  'drop',
  'delay',
  'double',
  'cut',
  'reorder',
  'wrongId',
  'unknownResult',
  'pushBeforeLogin',
  'closeBeforeReply',
  'refuseToken',
  'kickOut',
] as const;
export type Fault = (typeof FAULTS)[number];

export interface Mischief {
  /** The same seed strikes at the same frames. */
  seed?: number;
  /** How many of the occasions are hit, from 0 to 1. */
  share?: number;
  /** How often it strikes at most. */
  times?: number;
}

interface Running extends Required<Mischief> {
  state: number;
}

const DELAY = 1500;

export class Misbehaviour {
  private readonly running = new Map<Fault, Running>();
  private readonly late: { due: number; act: () => void }[] = [];
  private readonly now: () => number;

  constructor(now: () => number) {
    this.now = now;
  }

  start(fault: Fault, { seed = 1, share = 1, times = Number.POSITIVE_INFINITY }: Mischief = {}): void {
    this.running.set(fault, { seed, share, times, state: seed });
  }

  stop(): void {
    this.running.clear();
  }

  /** On the game's clock, so that a test which lets it pass meets the same lateness each time. */
  delay(act: () => void): void {
    this.late.push({ due: this.now() + DELAY, act });
  }

  tick(): void {
    while (this.late[0] && this.late[0].due <= this.now()) this.late.shift()!.act();
  }

  /** Whether the fault strikes now. */
  strikes(fault: Fault): boolean {
    const running = this.running.get(fault);
    if (!running || running.times === 0) return false;
    running.state = (Math.imul(running.state, 1664525) + 1013904223) >>> 0;
    if (running.state / 2 ** 32 >= running.share) return false;
    running.times--;
    return true;
  }
}
