import { unbuilt } from './unbuilt';

/** A listener runs on its owner, with the bound arguments first and then the payload. */
// biome-ignore lint/suspicious/noExplicitAny: the payload's type is known to the two ends only
export type Method<T = any> = (this: T, ...args: any[]) => unknown;

export interface Listener {
  event: string;
  owner: unknown;
  method: Method;
  args: readonly unknown[];
  once: boolean;
}

/** Raises events to its listeners, in order of registration. Safe to change while it raises one. */
export class EventSource {
  on<T>(_event: string, _owner: T, _method: Method<T>, _args?: readonly unknown[]): this {
    return unbuilt();
  }
  once<T>(_event: string, _owner: T, _method: Method<T>, _args?: readonly unknown[]): this {
    return unbuilt();
  }
  off(_event: string, _owner: unknown, _method: Method): this {
    return unbuilt();
  }
  /** Without an event: every listener of every event. */
  offAll(_event?: string): this {
    return unbuilt();
  }
  offAllCaller(_owner: unknown): this {
    return unbuilt();
  }
  /** Tells whether anybody heard it. */
  event(_event: string, _payload?: unknown): boolean {
    return unbuilt();
  }
  hasListener(_event: string): boolean {
    return unbuilt();
  }
  listeners(): readonly Listener[] {
    return unbuilt();
  }
}
