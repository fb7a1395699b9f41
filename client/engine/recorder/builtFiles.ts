import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import type { Fetcher } from '../loading/fetchFile';

const BUILT = 'out/content';

/** Serves what the content build made, from whichever step it came, so that tests need no server. */
export const builtFile: Fetcher = async (address) => {
  for (const step of existsSync(BUILT) ? readdirSync(BUILT) : []) {
    const file = join(BUILT, step, address);
    if (!existsSync(file)) continue;
    const bytes = readFileSync(file);
    return bytes.buffer.slice(bytes.byteOffset, bytes.byteOffset + bytes.byteLength) as ArrayBuffer;
  }
  throw new Error(`The content build made no ${address}`);
};
