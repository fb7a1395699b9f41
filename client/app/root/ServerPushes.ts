/*
 * Turns server messages that concern the whole game into events, changes of state and view
 * updates. listen registers the handlers under this object, and end takes them off by that same
 * key. Ordinary handlers hear successful replies only, while the two battle settlements also hear
 * refusals and go through onFightResult. Views are looked up when a message arrives, so one that
 * is not on stage is skipped.
 */
import type { CommandMessage, MessageClass } from '../../../protocol/codec';
import { FightType } from '../../../protocol/enums/fight';
import {
  ActivityChangeNotification,
  BattlePowerNotification,
  ChatHistoryResponse,
  ChatNotification,
  type ChatRecord,
  ConquestEnemyBattleClearResponse,
  CurrencyNotification,
  FortDefeatChanllengeBattleClearResponse,
  GetItemNotification,
  StartGameResponse,
} from '../../../protocol/messages';
import { chatList } from '../../biz/module/city/shell/chat/chatList';
import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { endFightView } from '../../core/general/clearReplies';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { updateDatas } from '../../core/general/rewards';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import type { Node } from '../../engine/nodes/node';
import { timers } from '../../engine/time/timers';
import { UIName } from '../../ui/tables/UIName';
import { onFightResult } from './onFightResult';
import { showPowerGain } from './showPowerGain';

/** What the server tells that concerns the whole game. Failed results are shown by the request API and end there. */
export class ServerPushes {
  listen(root: Node): void {
    const hear = <Reply extends CommandMessage>(of: MessageClass<Reply>, func: (reply: Reply) => void) =>
      ServiceHub.net.listenResponse(of, { thisObj: this, func });
    hear(StartGameResponse, (reply) => {
      SystemEvents.event(GameEvent.GAME_START, reply);
      // callLater waits until the handlers of the current message have run, so GAME_START is heard
      // everywhere before GAME_START_LATER follows with the same reply.
      timers.callLater(root, startLater, [reply]);
    });
    hear(CurrencyNotification, ({ currency }) => updateDatas([currency!]));
    hear(GetItemNotification, ({ items }) => ServiceHub.ui.showRewardPanel(items));
    hear(BattlePowerNotification, ({ power }) => {
      // showPowerGain compares with the power still stored in GameData, so it has to run before
      // setFightValue. From 100 to 150 it shows a gain of 50; the other way round it would compare
      // 150 with 150 and show nothing.
      showPowerGain(power);
      GameData.setFightValue(power);
    });
    hear(ActivityChangeNotification, ({ actId }) => ServiceHub.action.getActivityQuery({ actId }, this));
    hear(ChatNotification, ({ msg, channel }) => {
      readChat(msg!, channel, true);
      GameData.gameLayer?.showChatRed();
      const chat = layerIsInStage(UIName.UI_Name_Chat);
      chat?.initChatList();
      chat?.updateRedPoint();
    });
    hear(ChatHistoryResponse, ({ msg, channel }) => {
      // What was pushed before the history came is part of it.
      chatList(channel)?.splice(0);
      // History lines go in as not new, so they do not count as unread, and the view is redrawn
      // once after the last of them.
      for (const one of msg) readChat(one, channel, false);
      layerIsInStage(UIName.UI_Name_Chat)?.initChatList();
    });
    // A refusal ends the fight on screen too.
    const hearAll = <Reply extends CommandMessage>(of: MessageClass<Reply>, func: (reply: Reply) => void) =>
      ServiceHub.net.listenResponse(of, { thisObj: this, func, onError: null });
    hearAll(ConquestEnemyBattleClearResponse, (reply) =>
      onFightResult(reply, FightType.TYPE_征战, { onWin: () => GameData.setMapData(reply.mapId) }),
    );
    hearAll(FortDefeatChanllengeBattleClearResponse, (reply) =>
      onFightResult(reply, FightType.TYPE_过关斩将, {
        winLayer: UIName.UI_Name_XiuLianTaWin,
        // Runs after a win, a loss and a refusal alike, since onFightResult calls it without
        // looking at the outcome.
        afterAll: () => endFightView(layerIsInStage(UIName.UI_Name_GgzjFight), reply),
      }),
    );
  }
  end(): void {
    ServiceHub.net.rmListener(this);
  }
}

/** When everybody has heard GAME_START. */
const startLater = (reply: StartGameResponse) => SystemEvents.event(GameEvent.GAME_START_LATER, reply);

function readChat(msg: ChatRecord, channel: number, isNew: boolean): void {
  ServiceHub.chat.readChat(msg, channel, isNew);
  // Announced only after the chat service has the message, so a listener can already find it
  // there.
  DataEvents.emit(GameEvent.READ_CHAT, { msg, channel });
}
