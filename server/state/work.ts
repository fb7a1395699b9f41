import { copyOf, thaw } from './json';
import { Snapshot } from './snapshot';
import type { Store } from './store';

export interface Change {
  key: string;
  /** None for a new document. */
  before: Snapshot | undefined;
  after: Snapshot;
}

/**
 * The documents that one request or job works on. They are copies: what changed is saved at once at the end, and a
 * refused request leaves no trace.
 */
export class Work {
  private readonly store: Store;
  private readonly copies = new Map<string, object>();
  /** The copies in which all but some rows are still the frozen ones. */
  private readonly thin = new Set<string>();
  /** Those that were handed out since the last look for changes. */
  private readonly touched = new Set<string>();
  /** Those that changed, as they were at the last look. */
  private readonly unsaved = new Map<string, Snapshot>();

  constructor(store: Store) {
    this.store = store;
  }

  /** A document to read and to change in place. */
  find<T extends object>(key: string): T | undefined {
    const copy = this.copies.get(key) ?? this.latest(key)?.copy();
    if (this.thin.delete(key)) thaw(copy!);
    return copy && this.put(key, copy as T);
  }

  /** One row of a list in a document, to change in place. It spares copying all the others and comparing them. */
  findRow<T extends object>(key: string, list: string, index: number): T {
    let copy = this.copies.get(key) as Record<string, T[]> | undefined;
    if (!copy) {
      const { value } = this.latest(key)!;
      copy = { ...value } as Record<string, T[]>;
      this.thin.add(key);
    }
    if (Object.isFrozen(copy[list])) copy[list] = copy[list]!.slice();
    const rows = this.put(key, copy)[list]!;
    if (Object.isFrozen(rows[index])) rows[index] = copyOf(rows[index]!);
    return rows[index]!;
  }

  /** A document only to read: frozen, unless this work may be changing it. */
  view<T extends object>(key: string): T | undefined {
    return (this.touched.has(key) ? this.copies.get(key) : this.latest(key)?.value) as T | undefined;
  }

  /** A new document, or one in place of the old. */
  put<T extends object>(key: string, value: T): T {
    this.copies.set(key, value);
    this.touched.add(key);
    return value;
  }

  /** A new document to be saved as it is; nobody hears of the change. */
  keep(key: string, value: object): void {
    this.unsaved.set(key, Snapshot.of(JSON.stringify(value)));
  }

  get hasChanged(): boolean {
    return this.unsaved.size > 0;
  }

  /** What changed since the last call. */
  takeChanges(): Change[] {
    const changes: Change[] = [];
    for (const key of this.touched) {
      const before = this.latest(key);
      const value = this.copies.get(key)!;
      const after = before ? before.followedBy(value) : Snapshot.of(JSON.stringify(value));
      if (after === before) continue;
      this.unsaved.set(key, after);
      changes.push({ key, before, after });
    }
    this.touched.clear();
    return changes;
  }

  /** Their keys. */
  get changed(): Iterable<string> {
    return this.unsaved.keys();
  }

  /** Saves the changes that were taken. */
  save(): void {
    if (this.unsaved.size > 0) this.store.write(this.unsaved);
  }

  private latest(key: string): Snapshot | undefined {
    return this.unsaved.get(key) ?? this.store.read(key);
  }
}
