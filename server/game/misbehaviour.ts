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

export class Misbehaviour {
  private readonly running = new Map<Fault, Running>();

  start(fault: Fault, { seed = 1, share = 1, times = Number.POSITIVE_INFINITY }: Mischief = {}): void {
    this.running.set(fault, { seed, share, times, state: seed });
  }

  stop(): void {
    this.running.clear();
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
