import type { Ease } from './ease';
import type { Handler } from './handler';
import { unbuilt } from './unbuilt';

export interface TweenOptions {
  ease?: Ease;
  delay?: number;
  done?: Handler | (() => void);
  /** Ends the tweens that already run on the target. */
  replace?: boolean;
}

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

/** Moves numeric properties of any object over time. Several run side by side on one target. */
export class Tweens {
  to<T extends object>(_target: T, _values: Numbers<T>, _ms: number, _options?: TweenOptions): void {
    unbuilt();
  }
  from<T extends object>(_target: T, _values: Numbers<T>, _ms: number, _options?: TweenOptions): void {
    unbuilt();
  }
  /** Ends the target's tweens where they stand; no end handler runs. */
  clearAll(_target: object): void {
    unbuilt();
  }
  count(_target?: object): number {
    return unbuilt();
  }
  update(_ms: number): void {
    unbuilt();
  }
}

export const tweens = new Tweens();
