/*
 * Goes through the sources that myShare returns as own, draws each one and writes its data to the
 * address under into, with the picture beside it.
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { myShare } from '../runProgram';
import { type Puppet, skeletonFiles } from './skeleton';

export interface SkeletonSource {
  /** Of its data; the picture lies beside it. */
  address: string;
  puppet(): Puppet;
}

/** For the programs of the build. */
export async function writeSkeletons(sources: readonly SkeletonSource[]): Promise<void> {
  const { into, own } = myShare(sources);
  for (const { address, puppet } of own) {
    const { data, picture } = await skeletonFiles(puppet());
    const file = join(into, address);
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(file, data);
    // The address needs an extension: lion.json gives lion.png, but a bare lion would send both
    // writes to the same path.
    writeFileSync(file.replace(/\.\w+$/, '.png'), picture);
  }
}
