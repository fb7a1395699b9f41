/*
 * Writes what the server pushes into `GameData`: each entry decodes its own message and stores the
 * fields, directly or through a setter. An entry that emits an event does so after the write, so
 * its listeners already read the new state.
 */
import {
  ActiveOpenAndCloseNotification,
  PlayerProfileNotification,
  PlayerTitleNotification,
  TipNotification,
  UpgrageNotification,
  VipUpgrageNotification,
  WorldLevelNotification,
} from '../../protocol/messages';
import { DataEvents } from '../core/events/DataEvents';
import { GameEvent } from '../core/events/GameEvent';
import { GameData } from '../core/state/GameData';

/** The pushes that change the player's state and have no other listeners, by their command. */
export const pushes: Readonly<Record<number, (data: Uint8Array) => void>> = {
  [PlayerTitleNotification.proto](data) {
    GameData.gameData.player.title = PlayerTitleNotification.decode(data).title;
  },
  [PlayerProfileNotification.proto](data) {
    const { nickname, head, headFrame, avatar, region, city } = PlayerProfileNotification.decode(data);
    const { player } = GameData.gameData;
    player.name = nickname;
    // Replaces the whole object, so a reference kept from before goes on showing the old head.
    player.head = { imgID: head, frameID: headFrame };
    player.avatar = avatar;
    player.location = { province: region, city };
    DataEvents.emit(GameEvent.Event_HEAD);
  },
  [WorldLevelNotification.proto](data) {
    GameData.setWorldLevel(WorldLevelNotification.decode(data).worldlevel);
  },
  [TipNotification.proto](data) {
    const { tip } = TipNotification.decode(data);
    // Without a tip there is no id to store under; the state stays and no event is emitted.
    if (!tip) return;
    console.trace('解析红点数据', tip);
    GameData.redTips[tip.id] = tip.open;
    DataEvents.emit(GameEvent.Event_RED_TIP);
  },
  [UpgrageNotification.proto](data) {
    const { level, exp } = UpgrageNotification.decode(data);
    GameData.setPlayerLvAndExp(level, exp);
  },
  [VipUpgrageNotification.proto](data) {
    GameData.setVipLvAndExp(VipUpgrageNotification.decode(data).viplevel);
  },
  [ActiveOpenAndCloseNotification.proto](data) {
    const { actopens } = ActiveOpenAndCloseNotification.decode(data);
    if (!actopens) return;
    GameData.ActStatus[actopens.acttype] = actopens.state;
    // The entry goes along with the event, so a listener can tell which `acttype` has changed.
    DataEvents.emit(GameEvent.Event_ACT_STATE, actopens);
  },
};
