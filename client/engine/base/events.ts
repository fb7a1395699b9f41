import { call } from './guard';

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

interface Entry extends Listener {
  /** The moment it was added: an event that began earlier passes it over. */
  since: number;
  removed: boolean;
}

const NONE: readonly unknown[] = [];
let moments = 0;

/** Events that begin now are heard by those who listen already. */
export function moment(): number {
  return ++moments;
}

/**
 * Raises events to its listeners, in order of registration. Safe to change while it raises one: who is removed hears
 * no more, who is added waits for the next one. Adding the same method of an owner again renews its arguments.
 */
export class EventSource {
  private _heard: Map<string, Entry[]> | null = null;

  on<T>(event: string, owner: T, method: Method<T>, args: readonly unknown[] = NONE): this {
    return this.listen(event, owner, method, args);
  }
  once<T>(event: string, owner: T, method: Method<T>, args: readonly unknown[] = NONE): this {
    return this.listen(event, owner, method, args, true);
  }
  off(event: string, owner: unknown, method: Method): this {
    return this.offWhere((entry) => entry.owner === owner && entry.method === method, event);
  }
  /** Without an event: every listener of every event. */
  offAll(event?: string): this {
    return this.offWhere(() => true, event);
  }
  offAllCaller(owner: unknown): this {
    return this.offWhere((entry) => entry.owner === owner);
  }
  /** Without an event: of every event. */
  offWhere(drop: (listener: Listener) => boolean, event?: string): this {
    if (this._heard === null) return this;
    for (const name of event === undefined ? [...this._heard.keys()] : [event]) {
      const entries = this._heard.get(name);
      if (!entries) continue;
      // A new list, since the old one may just be running.
      const kept = entries.filter((entry) => !(entry.removed = entry.removed || drop(entry)));
      if (kept.length > 0) this._heard.set(name, kept);
      else this._heard.delete(name);
    }
    return this;
  }

  /** Tells whether anybody heard it. */
  event(event: string, payload?: unknown): boolean {
    return this.eventSince(moment(), event, payload);
  }
  /** For events that pass through several sources: whoever began to listen after that moment does not hear it. */
  eventSince(began: number, event: string, payload?: unknown): boolean {
    const entries = this._heard?.get(event);
    if (!entries) return false;
    let heard = false;
    for (let i = 0, count = entries.length; i < count; i++) {
      const entry = entries[i]!;
      if (entry.removed || entry.since > began) continue;
      if (entry.once) this.offWhere((other) => other === entry, event);
      call(event, entry.owner, entry.method, entry.args, payload);
      heard = true;
    }
    return heard;
  }
  hasListener(event: string): boolean {
    return this._heard?.has(event) ?? false;
  }
  listeners(): readonly Listener[] {
    return this._heard === null ? [] : [...this._heard.values()].flat();
  }

  protected listen(event: string, owner: unknown, method: Method, args = NONE, once = false): this {
    this._heard ??= new Map();
    const entries = this._heard.get(event);
    const known = entries?.find((entry) => entry.owner === owner && entry.method === method);
    if (known) {
      known.args = args;
      known.once = once;
      return this;
    }
    const entry: Entry = { event, owner, method, args, once, since: moment(), removed: false };
    if (entries) entries.push(entry);
    else this._heard.set(event, [entry]);
    return this;
  }
}
