import { unbuilt } from './unbuilt';

/** Texts by key that outlive the page. It never throws, also when the browser forbids or the disk is full. */
export class Storage {
  get(_key: string): string | null {
    return unbuilt();
  }
  set(_key: string, _value: string): void {
    unbuilt();
  }
  remove(_key: string): void {
    unbuilt();
  }
}

export const storage = new Storage();
