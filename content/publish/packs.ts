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

/** A picture, the atlas that holds only it, and that atlas' page have this in common. */
const stem = (address: string) => address.replace(/(-\d+)?\.\w+$/, '');
const stems = (items: Parameters<typeof addresses>[0]) => new Set(addresses(items).map(stem));

const first = stems(Res.base.filter((address) => !address.endsWith('.json')));
const started = stems([...Object.values(Res.Common), ...Res.LoginRes, ...Res.MaincityRes, ...Object.values(Res.Atlas)]);

/** The first one that fits takes a file. */
export const packs: readonly Pack[] = [
  // What the player sees first.
  { name: 'first.bin', holds: (address) => first.has(stem(address)) },
  { name: 'tables.txt', holds: (address) => address.startsWith('cfg/') },
  { name: 'start.txt', holds: (address) => started.has(stem(address)) && /\.(atlas|json|sk)$/.test(address) },
  { name: 'figures.bin', holds: (address) => started.has(stem(address)) && address.endsWith('/skeleton.png') },
  { name: 'effects.txt', holds: (address) => /^res\/ani\/.*\.(ani|atlas)$/.test(address) },
];
