import type { HeroRecord } from '../../../../../../protocol/messages';
import { HeroSelectMode } from '../../../../../core/enums/popups';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';

/** The picker hands its choice to `SetSelect` of the page on show. */
export function pickOne(candidates: readonly HeroRecord[], chosen: HeroRecord | undefined): void {
  const args = [HeroSelectMode.PLAIN, candidates, chosen ? [chosen] : [], 1] as const;
  ViewMgr.createUIByName(UIName.UI_Name_HeroSelect, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, args);
}
