import type { Method } from '../base/events';
import { call, fault } from '../base/guard';
import { onReset } from '../base/reset';

interface Call {
  owner: unknown;
  method: Method;
  args: readonly unknown[];
  cleared: boolean;
}

interface Timer extends Call {
  /** Milliseconds, or updates, between two calls. */
  every: number;
  frames: boolean;
  loop: boolean;
  /** The time, or the number of the update, of the next call. */
  due: number;
}

/** A load that ends after its view closed may still ask for one. */
const isOver = (owner: unknown): boolean => (owner as { destroyed?: boolean } | null | undefined)?.destroyed === true;

const NONE: readonly unknown[] = [];
/** Sums of frame times miss whole milliseconds by a hair. */
export const HAIR = 0.001;
/** Deferred calls that always ask for more go on in the next update instead of hanging this one. */
const MAX_DEFERRED = 20_000;

/**
 * Timers keyed by owner and method: starting one again replaces the pending one with its new time and arguments,
 * unless `replace` is false. They follow the engine clock and stand still while the game is paused.
 */
class Timers {
  private _timers: Timer[] = [];
  private _deferred: Call[] = [];
  /** How many of them have run in this update. */
  private _done = 0;
  private _time = 0;
  private _frame = 0;

  once<T>(ms: number, owner: T, method: Method<T>, args: readonly unknown[] = NONE, replace = true): void {
    this._start({ owner, method, args, every: ms, frames: false, loop: false }, replace);
  }
  loop<T>(ms: number, owner: T, method: Method<T>, args: readonly unknown[] = NONE, replace = true): void {
    this._start({ owner, method, args, every: ms, frames: false, loop: true }, replace);
  }
  /** After so many updates: 1 is the next one, 0 is without delay. */
  frameOnce<T>(frames: number, owner: T, method: Method<T>, args: readonly unknown[] = NONE, replace = true): void {
    if (frames > 0) this._start({ owner, method, args, every: frames, frames: true, loop: false }, replace);
    else {
      if (replace) this._replace(owner, method);
      call('timer', owner, method, args);
    }
  }
  frameLoop<T>(frames: number, owner: T, method: Method<T>, args: readonly unknown[] = NONE, replace = true): void {
    this._start({ owner, method, args, every: Math.max(1, frames), frames: true, loop: true }, replace);
  }
  /** At the end of the running update, once for each owner and method; asked between updates, at the end of the next. */
  callLater<T>(owner: T, method: Method<T>, args: readonly unknown[] = NONE): void {
    if (isOver(owner)) return;
    for (let i = this._done; i < this._deferred.length; i++) {
      const one = this._deferred[i]!;
      if (one.cleared || one.owner !== owner || one.method !== method) continue;
      one.args = args;
      return;
    }
    this._deferred.push({ owner, method, args, cleared: false });
  }

  clear(owner: unknown, method: Method): void {
    this._clear((one) => one.owner === owner && one.method === method);
  }
  clearAll(owner: unknown): void {
    this._clear((one) => one.owner === owner);
  }
  /** How many are pending, of one owner or in all. */
  count(owner?: unknown): number {
    const pending = [...this._timers, ...this._deferred].filter((one) => !one.cleared);
    return owner === undefined ? pending.length : pending.filter((one) => one.owner === owner).length;
  }

  /** One update of the clock by so many milliseconds; called by the stage. */
  update(ms: number): void {
    this._time += ms;
    this._frame++;
    const timers = this._timers;
    // Those that are started meanwhile wait for the next update.
    for (let i = 0, count = timers.length; i < count; i++) this._run(timers[i]!);
    if (timers.some((timer) => timer.cleared)) this._timers = this._timers.filter((timer) => !timer.cleared);
  }
  /** Runs the deferred calls, and those that they ask for; called by the stage at the end of an update. */
  runDeferred(): void {
    while (this._done < this._deferred.length && this._done < MAX_DEFERRED) {
      const one = this._deferred[this._done++]!;
      if (one.cleared) continue;
      one.cleared = true;
      call('deferred', one.owner, one.method, one.args);
    }
    this._deferred.splice(0, this._done);
    this._done = 0;
    const next = this._deferred[0];
    if (next) fault('deferred', next.owner, new Error(`"${next.method.name}" defers calls without end`));
  }
  reset(): void {
    this._clear(() => true);
    this._timers = [];
    this._deferred = [];
    this._done = 0;
  }

  private _start(timer: Omit<Timer, 'due' | 'cleared'>, replace: boolean): void {
    if (isOver(timer.owner)) return;
    if (replace) this._replace(timer.owner, timer.method);
    const due = (timer.frames ? this._frame : this._time) + timer.every;
    this._timers.push({ ...timer, due, cleared: false });
  }
  private _replace(owner: unknown, method: Method): void {
    for (const one of this._timers) if (one.owner === owner && one.method === method) one.cleared = true;
  }
  private _run(timer: Timer): void {
    const now = timer.frames ? this._frame : this._time + HAIR;
    while (!timer.cleared && timer.due <= now) {
      // A loop without a length would never end here.
      if (timer.loop) timer.due = timer.every > 0 ? timer.due + timer.every : now + HAIR;
      else timer.cleared = true;
      call('timer', timer.owner, timer.method, timer.args);
    }
  }
  private _clear(which: (one: Call) => boolean): void {
    for (const timer of this._timers) if (which(timer)) timer.cleared = true;
    for (const one of this._deferred) if (which(one)) one.cleared = true;
  }
}

export const timers = new Timers();
onReset(() => timers.reset());
