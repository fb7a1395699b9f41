import { copyOf, isCopyOf } from './json';
import type { Store } from './store';

export interface Change {
  key: string;
  /** The text as it was; none for a new document. */
  before: string | undefined;
  value: object;
}

/** Letters from which on a document is not read from its text each time. Nearly every turn looks at the roster. */
const LONG = 8000;

/**
 * The documents that one request or job works on. They are copies: what changed is saved at once at the end, and a
 * refused request leaves no trace.
 */
export class Work {
  private readonly store: Store;
  private readonly values = new Map<string, object>();
  /** Those that were handed out since the last look for changes. */
  private readonly touched = new Set<string>();
  /** The texts of those that changed. */
  private readonly unsaved = new Map<string, string>();

  constructor(store: Store) {
    this.store = store;
  }

  /** A document to read and to change in place. */
  find<T extends object>(key: string): T | undefined {
    const known = this.values.get(key) as T | undefined;
    if (known) return this.put(key, known);
    const saved = this.store.read(key);
    if (saved === undefined) return undefined;
    return this.put(key, (saved.length < LONG ? JSON.parse(saved) : copyOf(this.store.parsed(key)!)) as T);
  }

  /** A document only to read. Unless this work has a copy already, it is the store's own and frozen. */
  view<T extends object>(key: string): T | undefined {
    return this.values.has(key) ? this.find(key) : (this.store.parsed(key) as T | undefined);
  }

  /** A new document, or one in place of the old. */
  put<T extends object>(key: string, value: T): T {
    this.values.set(key, value);
    this.touched.add(key);
    return value;
  }

  /** What changed since the last call. */
  takeChanges(): Change[] {
    const changes: Change[] = [];
    for (const key of this.touched) {
      const value = this.values.get(key)!;
      const before = this.unsaved.get(key) ?? this.store.read(key);
      const isLong = !this.unsaved.has(key) && before !== undefined && before.length >= LONG;
      if (isLong && isCopyOf(this.store.parsed(key)!, value)) continue;
      const text = JSON.stringify(value);
      if (text === before) continue;
      this.unsaved.set(key, text);
      changes.push({ key, before, value });
    }
    this.touched.clear();
    return changes;
  }

  /** Saves the changes that were taken, and tells their keys. */
  save(): Iterable<string> {
    if (this.unsaved.size > 0)
      this.store.write(
        [...this.unsaved].map(([key, text]) => [key, text, text.length < LONG ? undefined : this.values.get(key)]),
      );
    return this.unsaved.keys();
  }
}
