import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { ViewMgr } from '../../../../ui/view/ViewMgr';

/** The guild's views all lie on one level, each above the one that opened it. */
export const openAbove = (name: string, args?: unknown[], showType: UI_SHOW_TYPE = UI_SHOW_TYPE.TYPE_POPUP) =>
  ViewMgr.createUIByName(name, showType, UI_ZORDER.ZORDER_1st_UI, args);
