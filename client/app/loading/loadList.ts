import { GameConfig } from '../../core/config/GameConfig';
import { pageConfig } from '../../core/config/pageConfig';
import { Res } from '../../core/res/Res';
import { isPublished, LOGIN_PAGES } from '../../core/res/versions';
import type { LoadItem } from '../../engine/loading/loader';
import { picturePages } from '../../engine/loading/picturePages';
import { CityLayers } from '../../ui/tables/CityScape';

const GAME_LETTERS = 'fonts/game/fzcy.ttf';
/** The brush of titles, the script of names, and what only players write; until they come, texts show in the first. */
export const MORE_LETTERS = ['fonts/Ma Shan Zheng.ttf', 'fonts/Noto Serif SC.ttf', 'fonts/more/fzcy.ttf'];

/** The pages and all tables. Old names that a keyed table answers for have no file of their own. */
export function tableFiles(): string[] {
  if (GameConfig.isUseMerge) return [GameConfig.uiUrl, Res.json_mergeJson];
  const keyed = Object.values(Res.CONFIG);
  const twins = new Set<string>(keyed.filter((path) => path.includes('-new')).map((path) => path.replace('-new', '')));
  return [GameConfig.uiUrl, ...Object.values(Res.Json).filter((path) => !twins.has(path)), ...keyed];
}

const isAtlas = (address: string) => address.endsWith('.atlas');

/** An atlas counts as loaded with its index; its pictures come when they are first shown. */
export const atlasFiles = (): string[] => [...new Set(Object.values(Res.Atlas))].filter(isPublished);

/** Without these there is no login. */
export const loginIndexes = (): string[] => [
  LOGIN_PAGES,
  ...[Res.Atlas.atlas_tongyong, ...Res.LoginRes.filter(isAtlas)].filter(isPublished),
];

/** The login's letters, the legal texts, the sign of waiting and the login's background. */
export function loginFiles(): LoadItem[] {
  if (pageConfig().localFont) delete Res.Common.font;
  const { font = [], eff_wait = [], txt = [] } = Res.Common;
  return [...Res.LoginRes.filter((address) => !isAtlas(address)), ...([font, eff_wait, txt].flat() as LoadItem[])];
}

/** The rest of the game's letters, and the figures that any screen may show. */
export const commonFiles = (): LoadItem[] => [
  ...(Res.Common.font ? [GAME_LETTERS] : []),
  ...(Object.values(Res.Common).flat() as LoadItem[]),
];

/** The ground of the city, so that it stands there when the player arrives. */
export const cityPictures: readonly string[] = Object.values(CityLayers).map(({ skin }) => skin);

/** The login view shows them, so they come before it. */
export const loginPictures = () => picturePages([Res.Atlas.atlas_tongyong, ...Res.LoginRes]);
