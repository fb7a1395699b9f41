import { layerIsInStage } from '../../core/general/layerIsInStage';
import { GameData } from '../../core/state/GameData';
import { stage } from '../../engine/nodes/stage';
import type { FightValueLayer } from '../../ui/popups/notice/FightValueLayer';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../ui/tables/UIConst';
import { UIName } from '../../ui/tables/UIName';
import { ViewMgr } from '../../ui/view/ViewMgr';

/** Above the middle of the screen. */
const RISE = 300;

function popUp(): FightValueLayer | null {
  const { TYPE_ADD_CHILD } = UI_SHOW_TYPE;
  const { ZORDER_Prompt_UI } = UI_ZORDER;
  const layer = ViewMgr.genViewSync('FightValueLayer', TYPE_ADD_CHILD, ZORDER_Prompt_UI);
  if (layer) layer.y = stage.height / 2 - RISE;
  return layer;
}

/** Counts the battle power up. After a log-in it rises from nothing, which is no gain. */
export function showPowerGain(power: number): void {
  const old = GameData.gameData.player.power;
  if (old === 0 || power <= old || layerIsInStage(UIName.UI_Name_GameStart)) return;
  GameData.gameFightValueLay ??= popUp();
  GameData.gameFightValueLay?.SetArray(old, power - old);
}
