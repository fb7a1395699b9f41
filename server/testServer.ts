import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll } from 'vitest';
import { type GameServer, type ServerOptions, startServer } from './start';

/** A server with a state of its own for the tests of a file. */
export function testServer(options: Partial<ServerOptions> = {}): Pick<GameServer, 'url' | 'game'> {
  const running = {} as GameServer;
  let folder: string;
  beforeAll(async () => {
    folder = mkdtempSync(join(tmpdir(), 'server-'));
    Object.assign(running, await startServer({ state: folder, development: true, ...options }));
  });
  afterAll(async () => {
    await running.close();
    rmSync(folder, { recursive: true });
  });
  return running;
}
