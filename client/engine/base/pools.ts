import { call } from './guard';
import { onReset } from './reset';

interface Pooled {
  /** Absent until it has been in a pool. */
  inPool?: boolean;
  readonly destroyed?: boolean;
  initObj?(...args: never[]): void;
  onRecover?(): void;
}

type Key = string | (new () => object);

/** Parked objects by class or by name. Giving back twice is harmless, and a destroyed object never comes out. */
class Pools {
  private readonly _parked = new Map<Key, Pooled[]>();
  private readonly _leaving = new Set<Pooled>();

  /** Takes one out or makes one, then runs its `initObj` with the arguments. */
  take<T extends object>(of: new () => T, ...args: unknown[]): T {
    return this._take(of, () => new of(), args);
  }
  takeNamed<T extends object>(name: string, make: () => T, ...args: unknown[]): T {
    return this._take(name, make, args);
  }
  /** Runs `onRecover`, then marks it as `inPool`. */
  give(object: object, name?: string): void {
    const pooled = object as Pooled;
    if (pooled.inPool || pooled.destroyed || this._leaving.has(pooled)) return;
    // Cleaning up may lead back here.
    this._leaving.add(pooled);
    if (pooled.onRecover) call('pool', pooled, pooled.onRecover);
    this._leaving.delete(pooled);
    pooled.inPool = true;
    const key = name ?? (object.constructor as new () => object);
    const parked = this._parked.get(key);
    if (parked) parked.push(pooled);
    else this._parked.set(key, [pooled]);
  }
  parked(of: Key): readonly object[] {
    return this._parked.get(of)?.filter((one) => !one.destroyed) ?? [];
  }
  count(): number {
    let sum = 0;
    for (const key of this._parked.keys()) sum += this.parked(key).length;
    return sum;
  }
  clear(of?: Key): void {
    if (of === undefined) this._parked.clear();
    else this._parked.delete(of);
  }

  private _take<T extends object>(key: Key, make: () => T, args: readonly unknown[]): T {
    const parked = this._parked.get(key);
    let object: Pooled | undefined;
    while (parked && parked.length > 0 && !object) {
      const last = parked.pop()!;
      if (!last.destroyed) object = last;
    }
    if (object) object.inPool = false;
    else object = make() as Pooled;
    if (object.initObj) call('pool', object, object.initObj as (...args: unknown[]) => void, args);
    return object as T;
  }
}

export const pools = new Pools();
onReset(() => pools.clear());
