import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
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

/** Runs a program once for each core: most of the work is drawing, which keeps a core busy. */
export async function inProcesses(program: string, into: string): Promise<void> {
  const shares = availableParallelism();
  const ends = Array.from({ length: shares }, async (_, share) => {
    const command = ['--import', 'tsx', program, into, String(share), String(shares)];
    const [code] = (await once(spawn(process.execPath, command, { stdio: 'inherit' }), 'exit')) as [number | null];
    return code;
  });
  if ((await Promise.all(ends)).some((code) => code !== 0)) throw new Error(`${program} failed.`);
}
