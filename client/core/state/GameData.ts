import type { Node } from '../../engine/node';
import { onReset } from '../../engine/reset';
import type { WebManager } from '../../net/WebManager';
import { CfgTables } from '../cfg/CfgTables';
import { DataEvents } from '../events/DataEvents';
import { GameEvent } from '../events/GameEvent';
import { SystemEvents } from '../events/SystemEvents';
import { ServiceHub } from '../hub/ServiceHub';
import { Res } from '../res/Res';
import type { PlayerRecord } from './PlayerRecord';

function freshPlayer(): PlayerRecord {
  return {
    id: 0,
    code: '',
    name: '玩家名字',
    level: 1,
    exp: 0,
    heroExp: 0,
    title: 0,
    headImgID: 0,
    headFrameID: 0,
    avatar: '',
    goldNum: 0,
    diamondNum: 0,
    power: 0,
    currency: {},
    format: {},
    province: 0,
    city: 0,
    serverID: 0,
    serverName: '',
    gangName: '',
    myGuild: null,
    vipLvl: 0,
    vipExp: 0,
    vipData: null,
  };
}

function freshRecord() {
  return {
    levelUpTime: 0,
    createTime: 0,
    accountId: 0,
    token: '',
    playerCode: '',
    gameUrls: [] as string[],
    player: freshPlayer(),
    game: { worldLevel: 1 },
  };
}

/** The state of the signed-in player. */
export class GameData {
  static webManager: WebManager | null = null;
  /** The root of the game's views, while in the game. */
  static gameLayer: Node | null = null;
  /** Red-point flags by red-point id. */
  static redTips: Record<number, boolean> = {};
  /** States of the activities by their type. */
  static ActStatus: Record<number, number> = {};
  static gameData = freshRecord();

  private static _isInGame = false;

  static get isInGame(): boolean {
    return GameData._isInGame;
  }
  static set isInGame(value: boolean) {
    if (value === GameData._isInGame) return;
    GameData._isInGame = value;
    SystemEvents.event(GameEvent.IN_GAME);
  }

  static setWorldLevel(level: number): void {
    GameData.gameData.game.worldLevel = level;
  }

  static setPlayerLvAndExp(level: number, exp: number): void {
    const { player } = GameData.gameData;
    const old = player.level;
    player.level = level;
    player.exp = exp;
    DataEvents.emit(GameEvent.Event_LV);
    if (!GameData.gameLayer || level === old || level <= 1) return;
    ServiceHub.ui.showLevelUp(old, level);
    DataEvents.emit(GameEvent.SHOW_LEVEL_UP);
  }

  static setVipLvAndExp(vipLevel: number, vipExp?: number): void {
    const { player } = GameData.gameData;
    player.vipLvl = vipLevel;
    if (vipExp !== undefined) player.vipExp = vipExp;
    player.vipData = CfgTables.getTable(Res.CONFIG.VIPDATA).getCfg(vipLevel) ?? null;
    DataEvents.emit(GameEvent.Event_VIP);
  }

  static reset(): void {
    GameData.gameLayer = null;
    GameData.webManager = null;
    GameData.redTips = {};
    GameData.ActStatus = {};
    GameData.gameData = freshRecord();
    GameData._isInGame = false;
  }
}
onReset(() => GameData.reset());
