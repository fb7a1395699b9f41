import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';

/** Runs a program of the build in a process of its own: it sees the files as they are now, and keeps a core busy. */
export async function runProgram(program: string, ...words: readonly string[]): Promise<void> {
  const running = spawn(process.execPath, ['--import', 'tsx', program, ...words], { stdio: 'inherit' });
  const [code] = (await once(running, 'exit')) as [number | null];
  if (code !== 0) throw new Error(`${program} failed.`);
}

/** Runs it several times at once, each with its share of the work. Other steps need some cores too. */
export async function runShared(program: string, into: string): Promise<void> {
  const shares = Math.ceil(availableParallelism() / 2);
  await Promise.all(Array.from({ length: shares }, (_, share) => runProgram(program, into, `${share}`, `${shares}`)));
}

/** In a program that `runShared` started: the folder to fill, and what of the work is its own. */
export function myShare<T>(work: readonly T[]): { into: string; own: readonly T[] } {
  const [into = 'out/share', share = '0', shares = '1'] = process.argv.slice(2);
  return { into, own: work.filter((_, i) => i % Number(shares) === Number(share)) };
}
