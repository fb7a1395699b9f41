import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type GameServer, type ServerOptions, startServer } from '../server/start';

export const TIME_ZONE = 'Asia/Shanghai';
/** Ten in the morning of a Monday, there. */
export const MORNING = Date.parse('2024-01-01T10:00+08:00');

/** A new server on which all happens as it did the last time: the same day, the same luck. Its state ends with it. */
export async function pinnedServer(options: Partial<ServerOptions>): Promise<GameServer> {
  const state = mkdtempSync(join(tmpdir(), 'game-'));
  const server = await startServer({ state, development: true, zone: 8, seed: 1, now: () => MORNING, ...options });
  const close = () => server.close().finally(() => rmSync(state, { recursive: true }));
  return { ...server, close };
}
