import type { StartGameResponse } from '../../../protocol/messages';
import { GameConfig } from '../config/GameConfig';
import { initRedTrue } from '../general/redPoints';
import { updateDatas } from '../general/rewards';
import { GameData } from './GameData';
import type { GuideRecord } from './guideRecord';

/** Takes over what the server tells at the start of the game. The offset is that between a server and its number. */
export function applyGameStart(reply: StartGameResponse, serverOffset: number): void {
  GameData.loadGameData(Object.assign(reply.playerinfo!, { serverOffset }), reply.unionInfo);
  updateDatas(reply.currency);
  GameData.initBackStageBattles(reply.battles);
  GameData.redTips = Object.fromEntries(reply.tips.map(({ id, open }) => [id, open]));
  initRedTrue();
  GameData.setMapData(reply.mapId);
  GameData.guaJiRewardTime = reply.time / 1000;
  GameData.gameData.game.worldLevel = reply.worldlevel;
  GameData.gm = reply.gm;
  GameConfig.isCanPay = reply.recharge;
  GameData.ActStatus = Object.fromEntries(reply.actopens.map(({ acttype, state }) => [acttype, state]));
  GameData.teachSanXiao = false;
  GameData.gameGuide = readJson<GuideRecord>(reply.guide, {});
  GameData.GoodsOrdersList = readJson<string[]>(reply.orderids, []).map((myorderid) => ({ myorderid }));
  GameData.openServerTime = reply.openServerTime;
}

/** A text that got damaged must not keep the player out for good. */
function readJson<T>(text: string, nothing: T): T {
  if (!text) return nothing;
  try {
    return JSON.parse(text) ?? nothing;
  } catch (error) {
    console.error('[login]', text, error);
    return nothing;
  }
}
