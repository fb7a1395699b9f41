/** Which pictures there are, and which of them share an atlas. */
import type { Atlas } from '../atlas/pack';
import * as found from './found';
import type { Entry, Picture } from './picture';

/** Start-up asks for these, whether or not a picture has its place in them. */
const ASKED = ['effect', 'eft_ui', 'herotalk', 'lingfu'].map((name) => `res/atlas/${name}.atlas`);

const all: readonly Entry[] = Object.values(found).flatMap((module) => module.entries);

function atlasOf(address: string): Atlas {
  const own = all.filter(({ atlas }) => atlas === address);
  const pageSize = own.find((entry) => entry.pageSize)?.pageSize;
  return { address, pictures: own.flatMap(({ pictures }) => pictures), pageSize };
}

const addresses = new Set([...all.flatMap(({ atlas }) => atlas ?? []), ...ASKED]);

export const atlases: readonly Atlas[] = [...addresses].map(atlasOf);

export const singles: readonly Picture[] = all.flatMap(({ atlas, pictures }) => (atlas ? [] : pictures));
