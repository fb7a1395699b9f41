import type { CommandMessage, MessageClass } from '../../../../../protocol/codec';
import {
  FortDefeatResponse,
  InfiniteChanllengeExecuteResponse,
  InfiniteChanllengeResponse,
  InfiniteUIResponse,
  SoloRideChanllengeExecuteResponse,
  SoloRideSelectHeroResponse,
  SoloRideUIResponse,
} from '../../../../../protocol/messages';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { requests } from '../../../../net/requests';
import { UI_SHOW_TYPE, UI_ZORDER } from '../../../../ui/tables/UIConst';
import { UIName } from '../../../../ui/tables/UIName';
import { ViewMgr } from '../../../../ui/view/ViewMgr';

const { TYPE_POPUP, TYPE_SHOW } = UI_SHOW_TYPE;
const { ZORDER_2nd_UI, ZORDER_4th_UI } = UI_ZORDER;
const { UI_Name_Sjsl: ENDLESS, UI_Name_SjslFight: ENDLESS_FIGHT } = UIName;
const { UI_Name_Qlzdj: RIDE, UI_Name_QlzdjFight: RIDE_FIGHT } = UIName;

/** One that renews itself may have closed before its answer came, and stays closed. */
const opened = (name: typeof ENDLESS | typeof RIDE) =>
  layerIsInStage(name) ?? (requests.isQuestion() ? null : ViewMgr.genViewSync(name, TYPE_SHOW, ZORDER_2nd_UI));

/** Opens and feeds the views of the gauntlet, the endless trial and the solo ride, for as long as the hub lives. */
export function hearTrials(hub: object): void {
  const { net, ui } = ServiceHub;
  const hear = <Reply extends CommandMessage>(reply: MessageClass<Reply>, func: (reply: Reply) => unknown) =>
    net.listenResponse(reply, { thisObj: hub, func });

  hear(FortDefeatResponse, ({ type, select }) => {
    if (type === 0) ViewMgr.genViewSync(UIName.UI_Name_GgzjSelDif, TYPE_POPUP, ZORDER_2nd_UI, select);
    else ViewMgr.genViewSync(UIName.UI_Name_Ggzj, TYPE_SHOW, ZORDER_2nd_UI, type);
  });

  hear(InfiniteUIResponse, (reply) => opened(ENDLESS)?.updateUI(reply));
  hear(InfiniteChanllengeResponse, ({ battle }) => {
    layerIsInStage(ENDLESS)?.close();
    if (battle) ui.showView(ENDLESS_FIGHT, battle);
  });
  // Who left the view before it had its battles is not called back.
  hear(InfiniteChanllengeExecuteResponse, (reply) => layerIsInStage(ENDLESS_FIGHT)?.setFights(reply, true));

  hear(SoloRideUIResponse, (reply) => opened(RIDE)?.updateUI(reply));
  hear(SoloRideSelectHeroResponse, (reply) => {
    layerIsInStage(RIDE)?.close();
    ViewMgr.genViewSync(UIName.UI_Name_QlzdjSelectHero, TYPE_SHOW, ZORDER_4th_UI, reply);
  });
  hear(SoloRideChanllengeExecuteResponse, (reply) => layerIsInStage(RIDE_FIGHT) ?? ui.showView(RIDE_FIGHT, reply));
}
