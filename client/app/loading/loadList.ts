import { GameConfig } from '../../core/config/GameConfig';
import { pageConfig } from '../../core/config/pageConfig';
import { Res } from '../../core/res/Res';
import type { LoadItem } from '../../engine/loader';
import { picturePages } from './picturePages';
import { isPublished } from './versions';

/** Old names that a keyed table answers for have no file of their own. */
function tableFiles(): readonly string[] {
  if (GameConfig.isUseMerge) return [Res.json_mergeJson];
  const keyed = Object.values(Res.CONFIG);
  const twins = new Set<string>(keyed.filter((path) => path.includes('-new')).map((path) => path.replace('-new', '')));
  return [...Object.values(Res.Json).filter((path) => !twins.has(path)), ...keyed];
}

const isAtlas = (address: string) => address.endsWith('.atlas');

/** An atlas counts as loaded with its index; its pictures come when they are first shown. */
const atlasFiles = () =>
  [...new Set([...Object.values(Res.Atlas), ...Res.LoginRes.filter(isAtlas)])].filter(isPublished);

/** Without any of these the game would go wrong later. */
export const neededFiles = (): string[] => [...atlasFiles(), GameConfig.uiUrl, ...tableFiles()];

/** The font, the legal texts and what moves on the first screens: the game can be played without. */
export function extraFiles(): LoadItem[] {
  if (pageConfig().localFont) delete Res.Common.font;
  const pictures = Res.LoginRes.filter((address) => !isAtlas(address));
  const items = [...Object.values(Res.Common), ...pictures, ...Res.MaincityRes];
  return items.flatMap((item) => item as LoadItem | string[]);
}

/** The login view shows them, so they come before it. */
export const loginPictures = () => picturePages([Res.Atlas.atlas_tongyong, ...Res.LoginRes]);
