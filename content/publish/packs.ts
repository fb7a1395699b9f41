import { Res } from '../../client/core/res/Res';
import type { LoadItem } from '../../client/engine/loader';

/**
 * Start-up reads some three hundred files. Those of a pack come with one request; texts and pictures lie apart, since
 * the server compresses texts only.
 */
export interface Pack {
  name: string;
  holds(address: string): boolean;
}

const addresses = (items: readonly (LoadItem | readonly string[])[]): string[] =>
  items.flatMap((item) => (typeof item === 'string' ? item : 'url' in item ? item.url : item));

const started = new Set(addresses([...Object.values(Res.Common), ...Res.LoginRes, ...Res.MaincityRes]));
const atlases = new Set<string>(Object.values(Res.Atlas));
const isPicture = (address: string) => /\.(png|jpg)$/.test(address);

/** The first one that fits takes a file. */
export const packs: readonly Pack[] = [
  // What the player sees first.
  { name: 'first.bin', holds: (address) => Res.base.includes(address) && isPicture(address) },
  { name: 'tables.txt', holds: (address) => address.startsWith('cfg/') },
  {
    name: 'start.txt',
    holds: (address) => atlases.has(address) || (started.has(address) && /\.(atlas|json|sk)$/.test(address)),
  },
  { name: 'figures.bin', holds: (address) => started.has(address) && address.endsWith('/skeleton.png') },
  { name: 'effects.txt', holds: (address) => /^res\/ani\/.*\.(ani|atlas)$/.test(address) },
];
