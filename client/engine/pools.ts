import { unbuilt } from './unbuilt';

export interface Pooled {
  inPool?: boolean;
  initObj?(...args: never[]): void;
  onRecover?(): void;
}

/** Parked objects by class or by name. Giving back twice is harmless, and a destroyed object never comes out. */
export class Pools {
  /** Takes one out or makes one, then runs its `initObj` with the arguments. */
  take<T extends object>(_of: new () => T, ..._args: unknown[]): T {
    return unbuilt();
  }
  takeNamed<T extends object>(_name: string, _make: () => T, ..._args: unknown[]): T {
    return unbuilt();
  }
  /** Runs `onRecover`, then marks it as `inPool`. */
  give(_object: object, _name?: string): void {
    unbuilt();
  }
  parked(_of: string | (new () => object)): readonly object[] {
    return unbuilt();
  }
  clear(_of?: string | (new () => object)): void {
    unbuilt();
  }
}

export const pools = new Pools();
