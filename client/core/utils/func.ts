import type { Method } from '../../engine/base/events';
import { Handler } from '../../engine/base/handler';

export interface CallbackRecord {
  func?: Method | null;
  thisObj?: unknown;
  args?: readonly unknown[];
}

/** The forms in which callbacks are passed around. */
export type Callable = Method | Handler | CallbackRecord;

/** Calls any of them. Bound arguments come first, then the given ones. */
export function applyFunc(callable: Callable | null | undefined, owner?: unknown, args?: readonly unknown[]): unknown {
  if (!callable) return null;
  if (typeof callable === 'function') return callable.apply(owner, [...(args ?? [])]);
  if (callable instanceof Handler) return args ? callable.runWith(args) : callable.run();
  return callable.func?.apply(owner ?? callable.thisObj, [...(callable.args ?? []), ...(args ?? [])]);
}
