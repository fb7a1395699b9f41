import type { Store } from '../state/store';
import { Work } from '../state/work';
import type { Ahead } from './ahead';
import { tellChange } from './changes';
import type { Random } from './random';
import type { Clock } from './time/clock';
import { Endings } from './time/endings';
import { Jobs } from './time/jobs';
import { type Push, Turn } from './turn';
import { Watches } from './watches';

/** Who is in the game, and the way to them. */
export interface Audience {
  /** Developers, whose prepared characters take part. */
  readonly development: boolean;
  online(): readonly string[];
  deliver(pushes: readonly Push[]): void;
}

/** Changes cause changes; more rounds of that than these are a circle. */
const ROUNDS = 20;

/** Takes the turns of a game, each with all that is due before it and all that follows from it. */
export class Turns {
  readonly watches = new Watches();
  private readonly store: Store;
  private readonly clock: Clock;
  private readonly random: Random;
  private readonly audience: Audience;
  private readonly endings: Endings;
  private readonly jobs: Jobs;

  constructor(store: Store, clock: Clock, random: Random, audience: Audience) {
    this.store = store;
    this.clock = clock;
    this.random = random;
    this.audience = audience;
    this.jobs = new Jobs(clock.now);
    this.endings = new Endings((act, time) => this.step(act, time));
  }

  /**
   * What is to leave after a reply is put into `later`, if that is given. `noteResult` may save the result of a turn
   * that has changed something.
   */
  take<T>(act: (turn: Turn) => T, later?: Push[], noteResult?: (turn: Turn, result: T) => void): T {
    // One reading of the clock, or a period could end between its catching up and the turn.
    const { now } = this.clock;
    this.catchUp(now);
    const result = this.step(act, now, later, noteResult);
    this.look(now);
    return result;
  }

  /** Does what the time has made due. */
  tick(ahead?: Ahead): void {
    const { now } = this.clock;
    this.catchUp(now);
    for (const job of this.jobs.takeDue(now)) this.attempt(job, now);
    for (const read of ahead?.takeDue(now, this.clock) ?? []) this.attempt(read, now);
    this.look(now);
  }

  private catchUp(now: number): void {
    this.endings.catchUp(now);
    this.watches.noteTime(now);
    this.look(now);
  }

  private look(now: number): void {
    for (let round = 0; round < ROUNDS; round++) {
      const due = this.watches.takeDue();
      if (due.length === 0) return;
      for (const look of due) this.attempt(look, now);
    }
    this.watches.takeDue();
    console.error('A watch changes what it reads, again and again');
  }

  /** The fault of a turn that nobody asked for must not end the game of all. */
  private attempt(act: (turn: Turn) => void, now: number): void {
    try {
      this.step(act, now);
    } catch (error) {
      console.error(error);
    }
  }

  private step<T>(
    act: (turn: Turn) => T,
    time?: number,
    later?: Push[],
    noteResult?: (turn: Turn, result: T) => void,
  ): T {
    const work = new Work(this.store);
    const turn = new Turn(work, this.clock, this.random, this.audience, time);
    const result = act(turn);
    for (let round = 0, changes = work.takeChanges(); changes.length > 0; round++, changes = work.takeChanges()) {
      if (round === ROUNDS) throw new Error(`${changes[0]!.key} changes without end`);
      for (const change of changes) tellChange(turn, change);
    }
    if (noteResult && work.hasChanged) noteResult(turn, result);
    for (const key of work.save()) this.watches.noteChange(key);
    this.audience.deliver(turn.pushes);
    if (later) later.push(...turn.pushesAfterReply);
    else this.audience.deliver(turn.pushesAfterReply);
    return result;
  }
}
