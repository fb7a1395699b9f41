import { onReset } from '../base/reset';

/** Texts by key that outlive the page. It never throws, also when the browser forbids or the disk is full. */
class Storage {
  /** What the browser did not take; it lasts as long as the page. */
  private readonly _kept = new Map<string, string>();

  get(key: string): string | null {
    return this._kept.get(key) ?? attempt((disk) => disk.getItem(key)) ?? null;
  }
  set(key: string, value: string): void {
    const stored = attempt((disk) => {
      disk.setItem(key, value);
      return true;
    });
    if (stored) this._kept.delete(key);
    else this._kept.set(key, value);
  }
  remove(key: string): void {
    this._kept.delete(key);
    attempt((disk) => disk.removeItem(key));
  }
  reset(): void {
    this._kept.clear();
  }
}

/** Even naming the store throws where the browser forbids it. */
function attempt<R>(use: (disk: globalThis.Storage) => R): R | undefined {
  try {
    return use(globalThis.localStorage);
  } catch {
    return undefined;
  }
}

export const storage = new Storage();
onReset(() => storage.reset());
