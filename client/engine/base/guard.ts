import type { Method } from './events';
import { onReset } from './reset';

type Report = (place: string, owner: unknown, error: unknown) => void;

const NONE: readonly unknown[] = [];
const toConsole: Report = (place, owner, error) => console.error(`[${place}]`, ownerName(owner), error);
let report = toConsole;
onReset(() => {
  report = toConsole;
});

/** Whoever has a better log than the console takes the reports over. */
export function onFault(to: Report): void {
  report = to;
}

/** Tells about a fault in code that is not the engine's own. */
export function fault(place: string, owner: unknown, error: unknown): void {
  report(place, owner, error);
}

/** Runs code that is not the engine's own: a fault is told with its place and owner, and the update goes on. */
export function guard<R>(place: string, owner: unknown, run: () => R): R | undefined {
  try {
    return run();
  } catch (error) {
    report(place, owner, error);
    return undefined;
  }
}

/** The same for a method with its bound arguments and a payload; it makes no closure, as it runs all the time. */
export function call(
  place: string,
  owner: unknown,
  method: Method,
  args: readonly unknown[] = NONE,
  payload?: unknown,
): unknown {
  try {
    if (payload === undefined) return method.apply(owner, args as unknown[]);
    return args.length === 0 ? method.call(owner, payload) : method.call(owner, ...args, payload);
  } catch (error) {
    report(place, owner, error);
    return undefined;
  }
}

/** A word for a log line: a whole view would fill it with its tree. */
function ownerName(owner: unknown): string {
  if (typeof owner === 'function') return owner.name;
  if (typeof owner !== 'object' || owner === null) return String(owner);
  const kind = owner.constructor?.name ?? 'object';
  const name = (owner as { name?: unknown }).name;
  return typeof name === 'string' && name !== '' && name !== kind ? `${kind} "${name}"` : kind;
}
