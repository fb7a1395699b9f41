/*
 * Lists the contests as cards and opens the one that is tapped. The cards come from a config
 * table, and `showMode` joins each to the entrances, keyed by module. The ladder opens directly,
 * while the tournament first asks the server for its state.
 */
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { KowState } from '../../../../../protocol/enums/tournament';
import { KowUIRequest, type KowUIResponse } from '../../../../../protocol/messages';
import { CfgUtil } from '../../../../core/cfg/CfgUtil';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { Res } from '../../../../core/res/Res';
import { UIText } from '../../../../core/text/UIText';
import { operation } from '../../../../net/operation';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { gameview } from '../../../../ui/view/gameview';
import { ViewMgr } from '../../../../ui/view/ViewMgr';
import { type Entrances, showMode } from '../../trial/hub/banners';
import { UI_kuafuzhan } from './KuaFuZhanLayer.page';

const { TYPE_SHOW } = UI_SHOW_TYPE;
const { ZORDER_2nd_UI } = UI_ZORDER;

/** The way into the contests between the players of all servers. */
@gameview('KuaFuZhanLayer', { isRootView: true, isFullScreen: true })
export class KuaFuZhanLayer extends UI_kuafuzhan {
  /**
   * The entrances are functions, so nothing is opened or asked for until one is called.
   */
  private readonly entrances: Entrances = {
    [FuncModule.TYPE_天梯争霸]: () => ViewMgr.createUIByName(UIName.UI_Name_TianTi, TYPE_SHOW, ZORDER_2nd_UI),
    [FuncModule.TYPE_天下第一]: () => operation(KowUIRequest)({}, this, this.enterTournament),
  };

  constructor() {
    super();
    const { list_modes: list } = this;
    const modes = CfgUtil.getJsonRes(Res.Json.JSON_fightlist) ?? [];
    list.scrollBar.hide = true;
    // `toSorted` returns a new array, so the config table keeps its order. The highest priority
    // comes first: 20 stands before 10.
    list.onRender(this, (cell) => showMode(cell, this.entrances)).array = modes.toSorted(
      (a, b) => b.priority - a.priority,
    );
    // Draws the cards again when a red hint changes, since the hints are part of the cards.
    DataEvents.on(GameEvent.Event_RED_TIP, this, () => list.refresh());
  }

  /**
   * Only a closed tournament is refused, with a floating tip; any other state opens its view.
   */
  private enterTournament({ state }: KowUIResponse): void {
    if (state === KowState.CLOSED) ServiceHub.ui.floatTips(UIText.TEXT_TXDY_MAIN_INFO4);
    else ViewMgr.createUIByName(UIName.UI_Name_TXDYMain, TYPE_SHOW, ZORDER_2nd_UI);
  }
}
