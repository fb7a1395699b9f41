import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Clock } from './game/time/clock';
import { type GameServer, type ServerOptions, startServer } from './start';
import { Store } from './state/store';

export interface TestServer extends GameServer {
  /** Stops, stands still for so many milliseconds, and starts on the same state and port. Players must enter again. */
  restart(stillFor?: number): Promise<void>;
}

/** Lets so many milliseconds pass over the state of a server that does not run. */
export function standStill(options: ServerOptions, span: number): void {
  const store = new Store(join(options.state, 'game.db'));
  new Clock(store, options).pass(span);
  store.close();
}

/**
 * Starts a server whose state ends with it. Its days turn as in China, and its luck is always the same.
 * `handle` stays the same object through restarts.
 */
export async function startTestServer(given: Partial<ServerOptions>, handle: object = {}): Promise<TestServer> {
  const state = mkdtempSync(join(tmpdir(), 'server-'));
  const options = { state, development: true, zone: 8, seed: 1, ...given };
  let running = await startServer(options);
  const own = {
    async restart(stillFor = 0) {
      await running.close();
      standStill(options, stillFor);
      running = await startServer({ ...options, port: running.port });
      Object.assign(handle, running, own);
    },
    close: () => running.close().finally(() => rmSync(state, { recursive: true })),
  };
  return Object.assign(handle, running, own);
}
