/*
 * Lists the trials the world has reached and opens the one that is tapped. A tap goes through
 * `openDungeonUI`, which either opens a view at once or sends a request. The reply to a request
 * comes to the listeners that `hearTrials` ties to this hub, and they open the trial's view. Red
 * dots are worked out while a banner is drawn, so the list is drawn again when red points change.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { FortDefeatRequest, InfiniteUIRequest, SoloRideUIRequest } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { checkFunctionIsOpen } from '../../../../core/general/functions';
import { btnAddClick } from '../../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import type { CellOf } from '../../../../engine/controls/list';
import { leaveForMainScreen } from '../../../../ui/helper/mainMenu';
import { showNoOpen } from '../../../../ui/helper/messages';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { type Banner, bannersOf, showBanner, showChains } from './banners';
import { UI_fuben } from './DungeonLayer.page';
import { hearTrials } from './hearTrials';

/** The trials behind a check of their function. Those that ask the server open with its reply. */
const ENTRANCES: Readonly<Partial<Record<number, () => unknown>>> = {
  // The view opens when `InfiniteUIResponse` arrives, and is fed from that same reply.
  [FuncModule.TYPE_神将试炼]: () => ServiceHub.net.sendMsg(InfiniteUIRequest),
  // The reply decides which view opens: type 0 leads to the choice of difficulty, another type to
  // the run itself.
  [FuncModule.TYPE_过关斩将]: () => ServiceHub.net.sendMsg(FortDefeatRequest),
  // Needs nothing from the server first, so it opens straight away.
  [FuncModule.TYPE_武魂殿]: () =>
    ViewMgr.genViewSync(UIName.UI_Name_Zsd, UI_SHOW_TYPE.TYPE_POPUP, UI_ZORDER.ZORDER_2nd_UI),
  [FuncModule.TYPE_千里走单骑]: () => ServiceHub.net.sendMsg(SoloRideUIRequest),
};

/** The hub of the trials. It stays open below them and hears their replies, so every way into one leads through here. */
@gameview('DungeonLayer', { isRootView: true, isFullScreen: true, manualClose: true, modalClose: false })
export class DungeonLayer extends UI_fuben {
  constructor() {
    super();
    const { list_trials: list } = this;
    list.scrollBar.hide = true;
    // The renderer is set before the rows, so it is in place when they arrive.
    list.onRender(this, this.showTrial).array = bannersOf(CfgUtil.getJsonRes(Res.Json.JSON_exercise));
    btnAddClick(this.btn_close, this, this.closeDialog);
    DataEvents.on(GameEvent.Event_RED_TIP, this, () => list.refresh());
    // Without these listeners the requests in `ENTRANCES` would be answered with nothing to open
    // the views.
    hearTrials(this);
  }

  openDungeonUI({ modular, name }: { modular: number; name?: string }): void {
    const enter = ENTRANCES[modular];
    // Daily dungeons have no entry in `ENTRANCES`, so this must come before the test for a missing
    // entrance, which would report them as not open. No check of the function is made here.
    if (modular === FuncModule.TYPE_日常副本) ServiceHub.ui.showView(UIName.UI_Name_DailyDungeon);
    else if (!enter) showNoOpen(name);
    else if (checkFunctionIsOpen(modular, true)) enter();
  }
  openDungeonUIByID(modular: number): void {
    this.openDungeonUI({ modular, name: 'unknown' });
  }

  closeDialog(): void {
    leaveForMainScreen(this);
  }

  private showTrial(cell: CellOf<DungeonLayer['list_trials'], Banner>): void {
    showBanner(cell, this, this.openDungeonUI);
    showChains(cell);
  }
}
