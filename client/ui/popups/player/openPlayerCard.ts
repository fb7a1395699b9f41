import { UI_SHOW_TYPE, UI_ZORDER } from '../../tables/UIConst';
import { UIName } from '../../tables/UIName';
import { ViewMgr } from '../../view/ViewMgr';

const NOBODY = '-1';

/** What a tap on the head of a listed player does. */
export function openPlayerCard(playerCode: string, zorder: number = UI_ZORDER.ZORDER_1st_UI): void {
  if (!playerCode || playerCode === NOBODY) return;
  const args = [playerCode] as const;
  ViewMgr.createUIByName(UIName.UI_Name_PersonalInfo, UI_SHOW_TYPE.TYPE_POPUP, zorder, args);
}
