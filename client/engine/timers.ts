import type { Method } from './events';
import { unbuilt } from './unbuilt';

/**
 * Timers keyed by owner and method: starting one again replaces the pending one with its new time and arguments,
 * unless `replace` is false. They follow the engine clock and stand still while the game is paused.
 */
export class Timers {
  once<T>(_ms: number, _owner: T, _method: Method<T>, _args?: readonly unknown[], _replace = true): void {
    unbuilt();
  }
  loop<T>(_ms: number, _owner: T, _method: Method<T>, _args?: readonly unknown[], _replace = true): void {
    unbuilt();
  }
  /** After so many updates: 1 is the next one, 0 is without delay. */
  frameOnce<T>(_frames: number, _owner: T, _method: Method<T>, _args?: readonly unknown[], _replace = true): void {
    unbuilt();
  }
  frameLoop<T>(_frames: number, _owner: T, _method: Method<T>, _args?: readonly unknown[], _replace = true): void {
    unbuilt();
  }
  /** At the end of the running update, once for each owner and method; asked between updates, at the end of the next. */
  callLater<T>(_owner: T, _method: Method<T>, _args?: readonly unknown[]): void {
    unbuilt();
  }
  clear(_owner: unknown, _method: Method): void {
    unbuilt();
  }
  clearAll(_owner: unknown): void {
    unbuilt();
  }
  /** How many are pending, of one owner or in all. */
  count(_owner?: unknown): number {
    return unbuilt();
  }
  /** One update of the clock by so many milliseconds; called by the stage. */
  update(_ms: number): void {
    unbuilt();
  }
}

export const timers = new Timers();
