import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import { runProgram } from '../runProgram';
import { type Puppet, skeletonFiles } from './skeleton';

export interface SkeletonSource {
  /** Of its data; the picture lies beside it. */
  address: string;
  puppet(): Puppet;
}

/** What a program gets from `inProcesses`: the folder to fill, and its share of the work. */
export async function writeSkeletons(sources: readonly SkeletonSource[]): Promise<void> {
  const [into = 'out/skeletons', share = '0', shares = '1'] = process.argv.slice(2);
  for (const { address, puppet } of sources.filter((_, i) => i % Number(shares) === Number(share))) {
    const { data, picture } = await skeletonFiles(puppet());
    const file = join(into, address);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, data);
    writeFileSync(file.replace(/\.\w+$/, '.png'), picture);
  }
}

/** Runs a program once for each core: most of the work is drawing. */
export async function inProcesses(program: string, into: string): Promise<void> {
  const shares = availableParallelism();
  await Promise.all(Array.from({ length: shares }, (_, share) => runProgram(program, into, `${share}`, `${shares}`)));
}
