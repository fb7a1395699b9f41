import { Res } from '../../client/core/res/Res';
import { LOGIN_PAGES } from '../../client/core/res/versions';
import type { LoadItem } from '../../client/engine/loading/loader';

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
const { eff_wait = [], txt = [] } = Res.Common;
const login = stems([eff_wait, txt, LOGIN_PAGES, Res.Atlas.atlas_tongyong, ...Res.LoginRes]);
const game = stems([...Object.values(Res.Common), ...Object.values(Res.Atlas)]);
const city = stems(Res.MaincityRes);

/** Of skeletons: atlases come when they are first shown, page by page. */
const isPicture = (address: string) => address.endsWith('/skeleton.png');
const isText = (address: string) => /\.(atlas|json|sk|txt)$/.test(address);

/** The first one that fits takes a file. */
export const packs: readonly Pack[] = [
  // What the player sees first.
  { name: 'first.bin', holds: (address) => first.has(stem(address)) },
  { name: 'login.txt', holds: (address) => login.has(stem(address)) && isText(address) },
  { name: 'login.bin', holds: (address) => login.has(stem(address)) && isPicture(address) },
  // These come while the player logs in.
  { name: 'tables.txt', holds: (address) => address.startsWith('cfg/') },
  { name: 'game.txt', holds: (address) => game.has(stem(address)) && isText(address) },
  { name: 'game.bin', holds: (address) => game.has(stem(address)) && isPicture(address) },
  { name: 'city.txt', holds: (address) => city.has(stem(address)) && isText(address) },
  { name: 'city.bin', holds: (address) => city.has(stem(address)) && isPicture(address) },
  { name: 'effects.txt', holds: (address) => /^res\/ani\/.*\.(ani|atlas)$/.test(address) },
];
