/*
 * Chooses the background picture for a battle type. A campaign battle takes the picture of the
 * current map, others are looked up in a table, and whatever is not listed there gets the plain
 * ground.
 */
import { FightType } from '../../../../../protocol/enums/fight';
import { GameData } from '../../../../core/state/GameData';

/**
 * For example, 'map_02' becomes 'res/ui/map_02_zhandou.png'.
 */
const land = (map: string) => `res/ui/${map}_zhandou.png`;
const PLAIN = land('map_01');

const GROUNDS: Readonly<Record<string, readonly number[]>> = {
  'res/ui/xlt_bg.png': [FightType.TYPE_修炼塔, FightType.TYPE_战神殿],
  'res/map/jingjichang.jpg': [
    FightType.TYPE_ARENA,
    FightType.TYPE_联盟战,
    FightType.TYPE_灵台试炼,
    FightType.TYPE_天梯,
    FightType.TYPE_限时挑战,
  ],
  'res/map/gongcheng.jpg': [FightType.TYPE_保卫洛阳],
  'res/ui/sl_bg.png': [FightType.TYPE_GANG_BOSS, FightType.TYPE_七擒孟获],
  'res/ui/tx_bg.jpg': [FightType.TYPE_天下第一, FightType.TYPE_修罗试炼],
  [land('map_02')]: [FightType.TYPE_日常副本],
  [land('map_03')]: [FightType.TYPE_奇袭乌巢],
  [land('map_04')]: [FightType.TYPE_赤壁之战],
};

export function getBgByFightType(type: number): string {
  const map = GameData.gameData.game.curMapData?.map;
  // Without a current map this type falls through to the table, where it is not listed, and so
  // ends at PLAIN.
  if (type === FightType.TYPE_征战 && map) return land(map);
  return Object.keys(GROUNDS).find((ground) => GROUNDS[ground]!.includes(type)) ?? PLAIN;
}
