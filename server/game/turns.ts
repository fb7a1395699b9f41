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

interface Manner<T> {
  /** The watches that are due look at its end. */
  isWatched?: boolean;
  later?: Push[];
  noteResult?(turn: Turn, result: T): void;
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
   * that has changed something. What the watches make of the changes is saved with them.
   */
  take<T>(act: (turn: Turn) => T, later?: Push[], noteResult?: (turn: Turn, result: T) => void): T {
    // One reading of the clock, or a period could end between its catching up and the turn.
    const { now } = this.clock;
    this.catchUp(now);
    return this.step(act, now, { isWatched: true, later, noteResult });
  }

  /** Does what the time has made due. */
  tick(ahead?: Ahead): void {
    const { now } = this.clock;
    this.catchUp(now);
    for (const job of this.jobs.takeDue(now)) this.attempt(job, now);
    for (const read of ahead?.takeDue(now, this.clock) ?? []) this.attempt(read, now);
  }

  private catchUp(now: number): void {
    this.endings.catchUp(now);
    this.watches.noteTime(now);
    // Only to have them look.
    if (this.watches.areDue) this.attempt(() => {}, now);
  }

  /** The fault of a turn that nobody asked for must not end the game of all. */
  private attempt(act: (turn: Turn) => void, now: number): void {
    try {
      this.step(act, now, { isWatched: true });
    } catch (error) {
      console.error(error);
    }
  }

  private step<T>(act: (turn: Turn) => T, time?: number, { isWatched, later, noteResult }: Manner<T> = {}): T {
    const work = new Work(this.store);
    const turn = this.turnOn(work, time);
    const result = act(turn);
    this.tellChanges(turn, work);
    if (noteResult && work.hasChanged) noteResult(turn, result);
    const seen = isWatched ? this.look(work, time) : [];
    this.save(work);
    this.audience.deliver([...turn.pushes, ...seen]);
    if (later) later.push(...turn.pushesAfterReply);
    else this.audience.deliver(turn.pushesAfterReply);
    return result;
  }

  private turnOn(work: Work, time?: number): Turn {
    return new Turn(work, this.clock, this.random, this.audience, time);
  }

  private tellChanges(turn: Turn, work: Work): void {
    for (let round = 0, changes = work.takeChanges(); changes.length > 0; round++, changes = work.takeChanges()) {
      if (round === ROUNDS) throw new Error(`${changes[0]!.key} changes without end`);
      for (const change of changes) {
        this.watches.noteChange(change.key);
        tellChange(turn, change);
      }
    }
  }

  /** Has the watches look that are due, and returns what they tell. */
  private look(work: Work, time?: number): Push[] {
    const pushes: Push[] = [];
    for (let round = 0; this.watches.areDue; round++) {
      const due = this.watches.takeDue();
      if (round === ROUNDS) {
        console.error('A watch changes what it reads, again and again');
        break;
      }
      for (const look of due) {
        const turn = this.turnOn(work, time);
        try {
          look(turn);
          this.tellChanges(turn, work);
        } catch (error) {
          // The request that caused it was in order, and so are the other players.
          console.error(error);
        }
        pushes.push(...turn.pushes, ...turn.pushesAfterReply);
      }
    }
    return pushes;
  }

  private save(work: Work): void {
    try {
      work.save();
    } catch (error) {
      // The watches have seen what will never be.
      for (const key of work.changed) this.watches.noteChange(key);
      throw error;
    }
  }
}
