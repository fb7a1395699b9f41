/*
 * Lists the event banners of the hall and opens the event behind each. Some entrances open their
 * view directly; the raid and the defence only send a request, and `onRaid` or `onDefence` picks
 * the view when the reply arrives. The raid's replies also move an open raid between its team list
 * and its map, so those two views follow the server's stage rather than the player's taps.
 */
import { FuncModule } from '../../../../protocol/enums/funcModule';
import { SiegeState } from '../../../../protocol/enums/siege';
import { GuardUIRequest, GuardUIResponse, WuchaoUIRequest, WuchaoUIResponse } from '../../../../protocol/messages';
import { CfgUtil } from '../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../core/events/DataEvents';
import { GameEvent } from '../../../core/events/GameEvent';
import { layerIsInStage } from '../../../core/general/layerIsInStage';
import { btnAddClick } from '../../../core/general/widgets/buttons';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { Res } from '../../../core/res/Res';
import { live } from '../../../net/live';
import { requests } from '../../../net/requests';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../ui/tables/UIConst';
import { UIName } from '../../../ui/tables/UIName';
import { gameview } from '../../../ui/view/gameview';
import { ViewMgr } from '../../../ui/view/ViewMgr';
import { bannersOf, type Entrances, showMode } from '../trial/hub/banners';
import { UI_rongyaozhanchang_dating } from './HonorMainLayer.page';

const { TYPE_POPUP } = UI_SHOW_TYPE;
const { ZORDER_2nd_UI } = UI_ZORDER;

/** Those that ask the server open with its reply. */
const ENTRANCES: Entrances = {
  [FuncModule.TYPE_决战乌巢]: () => ServiceHub.net.sendMsg(WuchaoUIRequest),
  [FuncModule.TYPE_七擒孟获]: () => ViewMgr.genViewSync(UIName.UI_Name_WorldBoss, TYPE_POPUP, ZORDER_2nd_UI),
  [FuncModule.TYPE_火烧赤壁]: () => ViewMgr.genViewSync(UIName.UI_Name_HscbMain, TYPE_POPUP, ZORDER_2nd_UI),
  [FuncModule.TYPE_守卫洛阳]: () => ServiceHub.net.sendMsg(GuardUIRequest),
};

/**
 * Either view counts, the map or the team list. The result is the view found, and callers use it
 * only as a yes or no.
 */
const isInRaid = () => layerIsInStage(UIName.UI_Name_QXWC) ?? layerIsInStage(UIName.UI_Name_QXWC_FightList);

/**
 * The hall of the glory battlefield. It stays open below its events, and alone hears the replies that tell which view of
 * the raid or of the defence is due, whoever has asked. So every way into one leads through here.
 */
@gameview('HonorMainLayer', { isRootView: true, isFullScreen: true, manualClose: true, modalClose: false })
export class HonorMainLayer extends UI_rongyaozhanchang_dating {
  constructor() {
    super();
    const { list_modes: list } = this;
    list.scrollBar.hide = true;
    list.onRender(this, (cell) => showMode(cell, ENTRANCES)).array = bannersOf(CfgUtil.getJsonRes(Res.Json.JSON_honor));
    btnAddClick(this.btn_close, this, this.closeDialog);
    // A red tip changes only how the banners look, so the list is drawn again with the rows it
    // has.
    DataEvents.on(GameEvent.Event_RED_TIP, this, () => list.refresh());
    ServiceHub.net.listenResponse(WuchaoUIResponse, { thisObj: this, func: this.onRaid });
    ServiceHub.net.listenResponse(GuardUIResponse, { thisObj: this, func: this.onDefence });
    // The handler is empty because `onRaid`, registered above, hears the same response. The last
    // function gives fields while a raid view is on stage and null otherwise.
    live(
      this,
      WuchaoUIRequest,
      () => {},
      () => (isInRaid() ? {} : null),
    );
  }

  closeDialog(): void {
    this.close();
  }

  private onRaid(record: WuchaoUIResponse): void {
    console.log('[宝库探险]:', record);
    // A raid that was closed before its answer came stays closed.
    if (requests.isQuestion() && !isInRaid()) return;
    // Looked up once for both branches: stage 0 closes the map, and a later stage updates it in
    // place or creates it when there is none.
    const map = layerIsInStage(UIName.UI_Name_QXWC);
    // Stage 0 belongs to the team list. A list that is already open is left untouched, so a
    // repeated reply does not undo a choice in progress.
    if (record.stage === 0) {
      map?.close();
      // Who is choosing a team goes on.
      if (layerIsInStage(UIName.UI_Name_QXWC_FightList)) return;
      ViewMgr.createUIByName(UIName.UI_Name_QXWC_FightList, TYPE_POPUP, ZORDER_2nd_UI, record);
      return;
    }
    // From here on the raid is under way, so the team list gives way to the map.
    layerIsInStage(UIName.UI_Name_QXWC_FightList)?.close();
    if (map) map.updateUI(record);
    else ViewMgr.createUIByName(UIName.UI_Name_QXWC, TYPE_POPUP, ZORDER_2nd_UI, record);
  }
  private onDefence(reply: GuardUIResponse): void {
    // Only a running siege leads to the besieged city. Any other state, such as `CHOSEN` or
    // `HELD`, leads to the waiting view. The reply is handed on whole, as the data that the view
    // opens with.
    const name = reply.state === SiegeState.RUNNING ? UIName.UI_Name_BwlyBegin : UIName.UI_Name_BwlyWait;
    ViewMgr.createUIByName(name, TYPE_POPUP, ZORDER_2nd_UI, reply);
  }
}
