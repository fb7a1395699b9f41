/** Where the player stands in the campaign, and what that yields. */
import { FightType } from '../../../../protocol/enums/fight';
import { CfgTables } from '../../../core/cfg/CfgTables';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { GameData } from '../../../core/state/GameData';

/** The row of the next stage to fight. */
export const currentStage = () => GameData.gameData.game.curMapData;

export const clearedStages = (): number => GameData.gameData.game.curMapId - 1;

/** The first of these bands that holds the current stage. */
function bandOf<Band extends { levelmin: number; levelmax: number }>(bands: readonly Band[]): Band | undefined {
  const { curMapId } = GameData.gameData.game;
  return bands.find(({ levelmin, levelmax }) => levelmin <= curMapId && curMapId <= levelmax);
}

export const currentDrops = () => bandOf(CfgTables.getTable(Res.Json.JSON_worldproduce).getArray());

/** Outside all bands the last one holds. */
export function intelBand() {
  const bands = CfgTables.getTable(Res.Json.JSON_crusadedet).getArray();
  return bandOf(bands) ?? bands.at(-1)!;
}

export const intelCap = (): number => intelBand().resourcecap + (ServiceHub.player.info.vipData?.meetNumber ?? 0);

/** Of gold, hero experience, player experience and intelligence. */
export const YIELD_ICONS = [
  'tongyong/dj_qianbi.png',
  'item/dj_wujiangjingyan.png',
  'item/dj_zhugongjingyan.png',
  'item/dj_qingbao.png',
] as const;

const WHOLE = 10_000;

/** What a minute brings, in the order of the icons. */
export function idleYields(): number[] {
  const stage = currentStage();
  if (!stage) return [];
  const { vipData } = ServiceHub.player.info;
  const raised = (amount: number, bonus = 0) => Math.floor((amount * (WHOLE + bonus)) / WHOLE);
  return [
    raised(stage.coin, vipData?.var2),
    raised(stage.heroexp, vipData?.var3),
    raised(stage.playerexp, vipData?.var1),
    stage.letter,
  ];
}

/** The stage fight that the server has fought and not settled yet. */
export const runningFight = () => ServiceHub.fight.getFightInfo(FightType.TYPE_征战);
