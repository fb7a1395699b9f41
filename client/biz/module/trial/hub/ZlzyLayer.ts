/*
 * Lists the contests the world has reached and opens the one that has a view. Unlike the hub of
 * the trials it asks the server for nothing: a tap checks the function and opens the view
 * directly. The shared banner helpers do the filtering and drawing, and this class adds the line
 * of text.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { Res } from '../../../../core/res/Res';
import type { CellOf } from '../../../../engine/controls/list';
import { showNoOpen } from '../../../../ui/helper/messages';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { type Banner, bannersOf, showBanner, showChains } from './banners';
import { UI_zhuluzhongyuan } from './ZlzyLayer.page';

/** The hub of the Central Plains. */
@gameview('ZlzyLayer', { isRootView: true, isFullScreen: true, modalClose: false })
export class ZlzyLayer extends UI_zhuluzhongyuan {
  constructor() {
    super();
    // Empty when the world has reached none of the contests.
    this.list_contests.onRender(this, this.showContest).array = bannersOf(CfgUtil.getJsonRes(Res.Json.JSON_chaselist));
  }

  private showContest(cell: CellOf<ZlzyLayer['list_contests'], Banner & { text: string }>): void {
    showBanner(cell, this, this.openContest);
    cell.lab_text.text = cell.dataSource.text;
    showChains(cell);
  }
  /**
   * One contest has a view, and other banners answer with the message that they are not open. For
   * that one the function check decides, as a listed banner can still be locked for this player.
   */
  private openContest({ modular, name }: Banner): void {
    if (modular !== FuncModule.TYPE_中原擂台) showNoOpen(name);
    else if (checkFunctionIsOpen(modular, true))
      ViewMgr.genViewSync(UIName.UI_Name_ZYLT, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_2nd_UI);
  }
}
