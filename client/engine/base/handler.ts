import type { Method } from './events';
import { call } from './guard';

/** A method with its owner and bound arguments, to be run by somebody else later. */
export class Handler {
  readonly owner: unknown;
  readonly method: Method;
  readonly args: readonly unknown[];
  readonly once: boolean;
  private _spent = false;

  constructor(owner: unknown, method: Method, args: readonly unknown[] = [], once = false) {
    this.owner = owner;
    this.method = method;
    this.args = args;
    this.once = once;
  }
  run(): unknown {
    return this.runWith([]);
  }
  /** Runs it with more arguments after the bound ones. */
  runWith(args: readonly unknown[]): unknown {
    if (this._spent) return undefined;
    this._spent = this.once;
    return call('handler', this.owner, this.method, args.length === 0 ? this.args : [...this.args, ...args]);
  }
}

/** What may be given where somebody wants to be told of an end. */
export type Callback = Handler | (() => void);

export function runCallback(place: string, owner: unknown, callback: Callback | undefined): void {
  if (callback instanceof Handler) callback.run();
  else if (callback) call(place, owner, callback);
}
