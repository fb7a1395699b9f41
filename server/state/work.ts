import type { Store } from './store';

interface Loaded {
  /** The text as it is saved. */
  saved: string | undefined;
  value: object;
}

export interface Change {
  key: string;
  before: string | undefined;
  text: string;
  value: object;
}

/**
 * The documents that one request or job works on. They are copies: what changed is saved at once at the end, and a
 * refused request leaves no trace.
 */
export class Work {
  private readonly store: Store;
  private readonly loaded = new Map<string, Loaded>();

  constructor(store: Store) {
    this.store = store;
  }

  /** A document to read and to change in place; `fresh` makes it the first time. */
  doc<T extends object>(key: string, fresh: () => T): T {
    return this.find<T>(key) ?? this.add(key, fresh());
  }

  find<T extends object>(key: string): T | undefined {
    const known = this.loaded.get(key);
    if (known) return known.value as T;
    const saved = this.store.read(key);
    if (saved === undefined) return undefined;
    const value = JSON.parse(saved) as T;
    this.loaded.set(key, { saved, value });
    return value;
  }

  private add<T extends object>(key: string, value: T): T {
    this.loaded.set(key, { saved: undefined, value });
    return value;
  }

  /** Saves what changed and tells it. */
  save(): Change[] {
    const changes: Change[] = [];
    for (const [key, { saved, value }] of this.loaded) {
      const text = JSON.stringify(value);
      if (text !== saved) changes.push({ key, before: saved, text, value });
    }
    if (changes.length > 0) this.store.write(changes.map(({ key, text }) => [key, text]));
    return changes;
  }
}
