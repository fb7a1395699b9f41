import type { hostHooks } from '../host/hostHooks';

/** What app shells, channel scripts and the console find on the page. The game itself reads none of it. */
interface PageGlobals extends Record<keyof typeof hostHooks, unknown> {
  /** The classes of all messages. */
  tvrmsg: object;
  reloadGame: unknown;
  /** The services. */
  qv: object;
  gservice: { animation: object };
  LogLevel: object;
  GameConfig: object;
  ferrin: { config?: object };
  /** Journeys find by it what a player sees. */
  findShown: unknown;
  /** Files that are newer on the server than in the shell. */
  needUpdate: object;
  // The part of the stage that views lie in, and its margins.
  gameWidth: number;
  gameHeight: number;
  offsetX: number;
  offsetY: number;
}

export function publish(globals: Partial<PageGlobals>): void {
  Object.assign(globalThis, globals);
}
