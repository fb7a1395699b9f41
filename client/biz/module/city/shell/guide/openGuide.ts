/*
 * Puts the guide's overlay on the stage at most once and keeps GameData.newTaskLay in step with
 * what is found there.
 */
import { layerIsInStage } from '../../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../../core/hub/ServiceHub';
import { GameData } from '../../../../../core/state/GameData';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';

const name = UIName.UI_NAME_NewTaskEx;

/** The overlay, which is put on the stage unless it is there. */
export function openGuide() {
  if (!layerIsInStage(name))
    ServiceHub.ui.showView({ name, showType: UI_SHOW_TYPE.TYPE_ADD_CHILD, zorder: UI_ZORDER.ZORDER_GUIDE });
  // Looked up again because the call above may just have added it; undefined, and null in
  // GameData, if it is still not there.
  const overlay = layerIsInStage(name);
  GameData.newTaskLay = overlay ?? null;
  return overlay;
}
