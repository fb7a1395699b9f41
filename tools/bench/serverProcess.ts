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

export interface ServerProcess {
  url: string;
  /** Milliseconds that the start took. */
  started: number;
  /** Milliseconds of processor time so far, on all threads. */
  spent(): Promise<number>;
}

/** The server has ended when this returns. With `-- --profile` it leaves its profile in out/bench/. */
export async function withServer<T>(state: string, act: (server: ServerProcess) => Promise<T>): Promise<T> {
  const profile = process.argv.includes('--profile') ? ['--cpu-prof', '--cpu-prof-dir=out/bench'] : [];
  const scripts = ['--import', 'tsx', '--import', './tools/bench/tellSpent.ts', 'server/main.ts'];
  const args = [...profile, ...scripts, '--port', '0', '--state', state, '--development'];
  const begun = performance.now();
  const server = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'inherit', 'ipc'] });
  const ended = once(server, 'exit');
  try {
    const [greeting] = await Promise.race([once(server.stdout!, 'data'), ended]);
    const url = /http\S+/.exec(String(greeting))?.[0];
    if (!url) throw new Error('The server did not start');
    const started = performance.now() - begun;
    const spent = async () => {
      server.send('spent');
      const [ms] = await once(server, 'message');
      return ms as number;
    };
    return await act({ url, started, spent });
  } finally {
    server.kill();
    await ended;
  }
}
