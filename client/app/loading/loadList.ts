import { GameConfig } from '../../core/config/GameConfig';
import { pageConfig } from '../../core/config/pageConfig';
import { Res } from '../../core/res/Res';
import type { LoadItem } from '../../engine/loader';

/** Old names that a keyed table answers for have no file of their own. */
function tableFiles(): readonly string[] {
  if (GameConfig.isUseMerge) return [Res.json_mergeJson];
  const keyed = Object.values(Res.CONFIG);
  const twins = new Set<string>(keyed.filter((path) => path.includes('-new')).map((path) => path.replace('-new', '')));
  return [...Object.values(Res.Json).filter((path) => !twins.has(path)), ...keyed];
}

/** All that the login and the first screens of the game need. */
export function loadList(): LoadItem[] {
  if (pageConfig().localFont) delete Res.Common.font;
  return [
    { url: Object.values(Res.Atlas), type: 'atlas' },
    { url: GameConfig.uiUrl, type: 'json' },
    { url: tableFiles(), type: 'json' },
    ...Object.values(Res.Common).flatMap((item) => item as LoadItem | string[]),
    ...Res.LoginRes,
    ...Res.MaincityRes,
  ];
}
