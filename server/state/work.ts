import { copyOf, following, isCopyOf } from './json';
import type { Store, Written } from './store';

export interface Change {
  key: string;
  /** The text as it was; none for a new document. */
  before(): string | undefined;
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
  /** Those that changed. */
  private readonly unsaved = new Map<string, Written>();

  constructor(store: Store) {
    this.store = store;
  }

  /** A document to read and to change in place. */
  find<T extends object>(key: string): T | undefined {
    const known = this.values.get(key) as T | undefined;
    if (known) return this.put(key, known);
    const letters = this.store.lettersOf(key);
    if (letters === 0) return undefined;
    return this.put(key, (letters < LONG ? JSON.parse(this.store.read(key)!) : copyOf(this.store.parsed(key)!)) as T);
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

  /** A new document to be saved as it is; nobody hears of the change. */
  keep(key: string, value: object): void {
    this.unsaved.set(key, [key, JSON.stringify(value)]);
  }

  get hasChanged(): boolean {
    return this.unsaved.size > 0;
  }

  /** What changed since the last call. */
  takeChanges(): Change[] {
    const changes: Change[] = [];
    for (const key of this.touched) {
      const value = this.values.get(key)!;
      const earlier = this.unsaved.get(key)?.[1];
      const before = () => earlier ?? this.store.read(key);
      if (earlier === undefined && this.store.lettersOf(key) >= LONG) {
        const saved = this.store.parsed(key)!;
        const next = following(saved, value) as object;
        if (isCopyOf(saved, next)) continue;
        this.unsaved.set(key, [key, JSON.stringify(value), next]);
      } else {
        const text = JSON.stringify(value);
        if (text === before()) continue;
        this.unsaved.set(key, [key, text]);
      }
      changes.push({ key, before, value });
    }
    this.touched.clear();
    return changes;
  }

  /** Saves the changes that were taken, and tells their keys. */
  save(): Iterable<string> {
    if (this.unsaved.size > 0) this.store.write([...this.unsaved.values()]);
    return this.unsaved.keys();
  }
}
