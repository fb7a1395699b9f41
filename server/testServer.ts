import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll } from 'vitest';
import { type GameServer, type ServerOptions, startServer } from './start';

/** A server with a state of its own for the tests of a file. Its days turn as in China, and its luck is always the same. */
export function testServer(options: Partial<ServerOptions> = {}): Pick<GameServer, 'url' | 'game' | 'pass'> {
  const running = {} as GameServer;
  let folder: string;
  beforeAll(async () => {
    folder = mkdtempSync(join(tmpdir(), 'server-'));
    Object.assign(running, await startServer({ state: folder, development: true, zone: 8, seed: 1, ...options }));
  });
  afterAll(async () => {
    await running.close();
    rmSync(folder, { recursive: true });
  });
  return running;
}
