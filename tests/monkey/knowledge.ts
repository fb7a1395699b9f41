import { OWN_RED_POINTS } from '../../client/core/general/redPoints';
import { ServiceHub } from '../../client/core/hub/ServiceHub';
import { GameData } from '../../client/core/state/GameData';
import { ItemMgr } from '../../client/ui/item/ItemMgr';
import { RedPointId } from '../../protocol/enums/redPointId';
import { isCurrencyType } from '../../protocol/enums/reward';

/** The others are lit anew by each log-in. */
const TOLD_RED_POINTS = Object.entries(RedPointId).filter(([, id]) => !OWN_RED_POINTS.includes(id));

const named = <T>(prefix: string, record: object, read: (value: T) => unknown = (value) => value) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [`${prefix} ${key}`, read(value)]));

/** What the client keeps of the player and shows without asking again, fact by fact. */
export function knowledge(): Record<string, unknown> {
  const player = ServiceHub.player.info;
  const { name, level, exp, power, vipLvl, title, avatar, headImgID, headFrameID, gangName, myGuildTitle } = player;
  // A currency that was once asked for lies there too, but is read from the purse.
  const bags = Object.entries(ItemMgr.tabItemNumber)
    .filter(([type]) => !isCurrencyType(Number(type)))
    .map(([type, bag]) => named<{ number: number }>(`goods ${type}`, bag, ({ number }) => number));
  return {
    ...{ name, level, exp, power, vipLvl, title, avatar, headImgID, headFrameID, gangName, myGuildTitle },
    world: GameData.gameData.game.worldLevel,
    map: GameData.gameData.game.curMapId,
    ...named('currency', player.currency),
    ...named<{ code?: string; dataId?: number; level?: number; star?: number }>('formation', player.format, (hero) =>
      hero.code ? [hero.code, hero.dataId, hero.level, hero.star].join('/') : hero,
    ),
    ...Object.fromEntries(TOLD_RED_POINTS.map(([name, id]) => [`red point ${name}`, GameData.redTips[id]])),
    ...named('activity', GameData.ActStatus),
    ...Object.assign({}, ...bags),
  };
}

/** A fact that is missing is the same as none, no or nought. */
export const differences = (played: Record<string, unknown>, fresh: Record<string, unknown>): string[] =>
  Object.keys({ ...played, ...fresh })
    .filter((fact) => String(played[fact] || 0) !== String(fresh[fact] || 0))
    .map((fact) => `${fact} is ${played[fact]}, after a fresh log-in ${fresh[fact]}`);
