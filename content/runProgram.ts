import { spawn } from 'node:child_process';
import { once } from 'node:events';

/** Runs a program of the build in a process of its own: it sees the files as they are now, and keeps a core busy. */
export async function runProgram(program: string, ...words: readonly string[]): Promise<void> {
  const running = spawn(process.execPath, ['--import', 'tsx', program, ...words], { stdio: 'inherit' });
  const [code] = (await once(running, 'exit')) as [number | null];
  if (code !== 0) throw new Error(`${program} failed.`);
}
