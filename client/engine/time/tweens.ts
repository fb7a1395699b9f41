import { fault } from '../base/guard';
import { type Callback, runCallback } from '../base/handler';
import { onReset } from '../base/reset';
import { type Ease, linear } from './ease';
import { HAIR } from './timers';

interface TweenOptions {
  ease?: Ease;
  delay?: number;
  done?: Callback;
  /** Ends the tweens that already run on the target. */
  replace?: boolean;
}

type Numbers<T> = { [K in keyof T as T[K] extends number ? K : never]?: number };

interface Tween {
  target: Record<string, number>;
  /** Where the values lead. */
  to: Readonly<Record<string, number>>;
  /** Where they began; read when the delay is over, since others may move the target until then. */
  from: Record<string, number> | null;
  ms: number;
  /** Below 0 while it is delayed. */
  time: number;
  ease: Ease;
  done: Callback | undefined;
  ended: boolean;
}

/** Moves numeric properties of any object over time. Several run side by side on one target. */
class Tweens {
  private _tweens: Tween[] = [];

  to<T extends object>(target: T, values: Numbers<T>, ms: number, options: TweenOptions = {}): void {
    this._start(target, values, ms, options, null);
  }
  /** Sets the values at once and leads them back to what they were. */
  from<T extends object>(target: T, values: Numbers<T>, ms: number, options: TweenOptions = {}): void {
    const now = read(target as Record<string, number>, values);
    Object.assign(target, values);
    this._start(target, now, ms, options, { ...(values as Record<string, number>) });
  }
  /** Ends the target's tweens where they stand; no end handler runs. */
  clearAll(target: object): void {
    for (const tween of this._tweens) if (tween.target === target) tween.ended = true;
  }
  count(target?: object): number {
    return this._tweens.filter((tween) => !tween.ended && (target === undefined || tween.target === target)).length;
  }
  update(ms: number): void {
    const tweens = this._tweens;
    // Those that end handlers start wait for the next update.
    for (let i = 0, count = tweens.length; i < count; i++) {
      const tween = tweens[i]!;
      if (!tween.ended) advance(tween, ms);
    }
    if (tweens.some((tween) => tween.ended)) this._tweens = this._tweens.filter((tween) => !tween.ended);
  }
  reset(): void {
    for (const tween of this._tweens) tween.ended = true;
    this._tweens = [];
  }

  private _start(
    target: object,
    values: object,
    ms: number,
    { ease = linear, delay = 0, done, replace = false }: TweenOptions,
    from: Record<string, number> | null,
  ): void {
    if ((target as { destroyed?: boolean }).destroyed) return;
    if (replace) this.clearAll(target);
    const numbers = target as Record<string, number>;
    this._tweens.push({
      target: numbers,
      to: values as Record<string, number>,
      from: from ?? (delay > 0 ? null : read(numbers, values)),
      ms: Math.max(0, ms),
      time: -delay,
      ease,
      done,
      ended: false,
    });
  }
}

function read(target: Record<string, number>, values: object): Record<string, number> {
  const now: Record<string, number> = {};
  for (const key in values) now[key] = target[key] ?? 0;
  return now;
}

function advance(tween: Tween, ms: number): void {
  tween.time += ms;
  if (tween.time < -HAIR) return;
  const { target, to } = tween;
  const over = tween.time + HAIR >= tween.ms;
  try {
    const from = (tween.from ??= read(target, to));
    const part = over ? 1 : tween.ease(Math.max(0, tween.time) / tween.ms);
    for (const key in to) target[key] = over ? to[key]! : from[key]! + (to[key]! - from[key]!) * part;
  } catch (error) {
    // The setter belongs to the target; a broken one would fail again in every update.
    tween.ended = true;
    fault('tween', target, error);
  }
  if (!over || tween.ended) return;
  tween.ended = true;
  runCallback('tween', target, tween.done);
}

export const tweens = new Tweens();
onReset(() => tweens.reset());
