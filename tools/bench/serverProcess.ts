/** A development server in a process of its own, so that a bench measures it and not itself. */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

/** Lends an empty folder for a server's state. */
export async function inNewWorld<T>(act: (state: string) => Promise<T>): Promise<T> {
  const state = mkdtempSync(join(tmpdir(), 'bench-'));
  try {
    return await act(state);
  } finally {
    rmSync(state, { recursive: true });
  }
}

/** `act` is told how many milliseconds the start took. The server has ended when this returns. */
export async function withServer<T>(state: string, act: (url: string, started: number) => Promise<T>): Promise<T> {
  const args = ['--import', 'tsx', 'server/main.ts', '--port', '0', '--state', state, '--development'];
  const begun = performance.now();
  const server = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'inherit'] });
  const ended = once(server, 'exit');
  try {
    const [greeting] = await Promise.race([once(server.stdout, 'data'), ended]);
    const url = /http\S+/.exec(String(greeting))?.[0];
    if (!url) throw new Error('The server did not start');
    return await act(url, performance.now() - begun);
  } finally {
    server.kill();
    await ended;
  }
}
