import type { Method } from './events';
import { unbuilt } from './unbuilt';

/** A method with its owner and bound arguments, to be run by somebody else later. */
export class Handler {
  readonly owner: unknown;
  readonly method: Method;
  readonly args: readonly unknown[];
  readonly once: boolean;

  constructor(owner: unknown, method: Method, args: readonly unknown[] = [], once = false) {
    this.owner = owner;
    this.method = method;
    this.args = args;
    this.once = once;
  }
  run(): unknown {
    return unbuilt();
  }
  /** Runs it with more arguments after the bound ones. */
  runWith(_args: readonly unknown[]): unknown {
    return unbuilt();
  }
}
