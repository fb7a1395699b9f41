import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { existsSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { CACHE } from './kept';

/** Later builds find nearly all their work done, and each further process takes seconds to start. */
const isFirstBuild = !existsSync(CACHE);

/** The program has told its fault itself. */
export class ProgramFault extends Error {}

/** Runs a program of the build in a process of its own: it sees the files as they are now, and keeps a core busy. */
export async function runProgram(program: string, ...words: readonly string[]): Promise<void> {
  const running = spawn(process.execPath, ['--import', 'tsx', program, ...words], { stdio: 'inherit' });
  const [code, signal] = (await once(running, 'exit')) as [number | null, string | null];
  // The renderer takes the whole program with it.
  if (signal) throw new ProgramFault(`ended by ${signal}; perhaps a shape lies wholly outside its picture`);
  if (code !== 0) throw new ProgramFault(`${program} failed`);
}

/** Runs it several times at once, each with its share of the work. Other steps need some cores too. */
export async function runShared(program: string, into: string): Promise<void> {
  const shares = isFirstBuild ? Math.ceil(availableParallelism() / 2) : 1;
  const running = Array.from({ length: shares }, (_, share) => runProgram(program, into, `${share}`, `${shares}`));
  // None may still write when the step has ended.
  await Promise.allSettled(running);
  await Promise.all(running);
}

/** In a program that `runShared` started: the folder to fill, and what of the work is its own. */
export function myShare<T>(work: readonly T[]): { into: string; own: readonly T[] } {
  const [into = 'out/share', share = '0', shares = '1'] = process.argv.slice(2);
  return { into, own: work.filter((_, i) => i % Number(shares) === Number(share)) };
}
