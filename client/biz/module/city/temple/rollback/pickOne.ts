/*
 * Opens the hero popup for a choice of one and hands the result to the page that asked.
 */
import type { HeroRecord } from '../../../../../../protocol/messages';
import { HeroSelectMode } from '../../../../../core/enums/popups';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../../ui/tables/UIConst';
import { UIName } from '../../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../../ui/view/ViewMgr';

/** A page whose rollback takes one hero. */
interface Page {
  SetSelect(heroes: readonly HeroRecord[]): void;
}

export function pickOne(page: Page, candidates: readonly HeroRecord[], chosen: HeroRecord | undefined): void {
  // An arrow, so that `SetSelect` keeps its page as `this` when the popup calls it.
  const take = (heroes: readonly HeroRecord[]) => page.SetSelect(heroes);
  // The 1 is the number of heroes to take; the present choice goes in as a list of one or none.
  const args = [HeroSelectMode.PLAIN, candidates, chosen ? [chosen] : [], 1, take] as const;
  ViewMgr.createUIByName(UIName.UI_Name_HeroSelect, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_1st_UI, args);
}
