import { Res } from '../../client/core/res/Res';
import type { LoadItem } from '../../client/engine/loader';

/**
 * Start-up reads some three hundred files. Those of a pack come with one request; texts and pictures lie apart, since
 * the server compresses texts only.
 */
export interface Pack {
  name: string;
  files: ReadonlySet<string>;
}

const addresses = (items: readonly (LoadItem | readonly string[])[]): string[] =>
  items.flatMap((item) => (typeof item === 'string' ? item : 'url' in item ? item.url : item));

const started = addresses([...Object.values(Res.Common), ...Res.LoginRes, ...Res.MaincityRes]);
const isPicture = (address: string) => /\.(png|jpg)$/.test(address);
const isSkeleton = (address: string) => /\/skeleton\.\w+$/.test(address);

export const packs: readonly Pack[] = [
  // What the player sees first.
  { name: 'first.bin', files: new Set(Res.base.filter(isPicture)) },
  {
    name: 'tables.txt',
    files: new Set([...Object.values(Res.CONFIG), ...Object.values(Res.Json), ...Object.values(Res.TXT)]),
  },
  {
    name: 'start.txt',
    files: new Set([...Object.values(Res.Atlas), ...started.filter((address) => /\.(atlas|json|sk)$/.test(address))]),
  },
  { name: 'figures.bin', files: new Set(started.filter((address) => isSkeleton(address) && isPicture(address))) },
];
