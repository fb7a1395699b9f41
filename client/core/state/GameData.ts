import { isCurrencyType, RewardType } from '../../../protocol/enums/reward';
import type { CurrencyRecord, FormatRecord, HeroRecord, Playback, UnionMembership } from '../../../protocol/messages';
import type { GameBaseLayer } from '../../app/root/GameBaseLayer';
import type { GameLayer } from '../../biz/module/city/shell/GameLayer';
import type { NewTaskExLayer } from '../../biz/module/city/shell/guide/NewTaskExLayer';
import { onReset } from '../../engine/base/reset';
import type { WebManager } from '../../net/WebManager';
import type { FightValueLayer } from '../../ui/popups/notice/FightValueLayer';
import { CfgUtil } from '../cfg/CfgUtil';
import { DataEvents } from '../events/DataEvents';
import { GameEvent } from '../events/GameEvent';
import { SystemEvents } from '../events/SystemEvents';
import { isOldBattle } from '../general/clearReplies';
import { ServiceHub } from '../hub/ServiceHub';
import { Res } from '../res/Res';
import { SoundMgr } from '../sound/SoundMgr';
import { slotOf } from './formation';
import { type Counter, freshPlay, freshRecord } from './gameRecord';
import { beginGuide, type GuideRecord } from './guideRecord';
import type { StartRecord } from './PlayerProfile';

/** What the bag counts. Currencies lie in the player's purse, and of all else nobody knows an amount. */
const BAG_TYPES: readonly number[] = [
  RewardType.TYPE_ITEM,
  RewardType.TYPE_HERO,
  RewardType.TYPE_EQUIP,
  RewardType.TYPE_碎片,
  RewardType.TYPE_神器碎片,
];

const fresh = () => ({
  webManager: null as WebManager | null,
  gameBaseLayer: null as GameBaseLayer | null,
  /** Only while in the game. */
  gameLayer: null as GameLayer | null,
  /** The guide's overlay, while there is one. */
  newTaskLay: null as NewTaskExLayer | null,
  gameFightValueLay: null as FightValueLayer | null,

  // Settings of this device, 0 or 1.
  agreeUser: 0,
  /** Whether summons come without their animation. */
  jumpSummon: 0,
  /** How fast battles play, 1 or 2. */
  FIGHT_SPEED: 1,

  /** What the server has to tell at the login, as HTML. */
  AnnounceStr: '',
  /** Red-point flags by red-point id. */
  redTips: {} as Record<number, boolean>,
  /** States of the activities by their type. */
  ActStatus: {} as Record<number, number>,
  /** Orders that were still open when the game started. */
  GoodsOrdersList: [] as { myorderid: string }[],
  /** Orders that the app shell handed in. */
  OrderExtList: [] as Record<string, unknown>[],
  /** Seconds of idle rewards that waited when the game started. */
  guaJiRewardTime: 0,
  /** The match-3 board is laid out for the lesson. */
  teachSanXiao: false,
  /** Lines that wait to run through the top bar. */
  scrollTextArray: [] as unknown[],
  /** In seconds. */
  openServerTime: 0,
  gm: false,
  gameData: freshRecord(),
});

let inGame = false;
let guide: GuideRecord | null = null;

/** The state of the signed-in player. Setters store a value and tell it, so whoever shows it draws anew. */
export const GameData = {
  ...fresh(),

  get isInGame(): boolean {
    return inGame;
  },
  set isInGame(value: boolean) {
    if (value === inGame) return;
    inGame = value;
    SystemEvents.event(GameEvent.IN_GAME);
  },
  get gameGuide(): GuideRecord | null {
    return guide;
  },
  set gameGuide(record: GuideRecord | null) {
    guide = record && beginGuide(record);
  },
  get isGuideFinish(): boolean | undefined {
    return guide?.finish;
  },

  get gameIsSound(): number {
    return SoundMgr.config.gameIsSound;
  },

  // The start of the game.
  LoadLocalStorage(): void {
    GameData.agreeUser = CfgUtil.loadDefaultData(0, 'gd.agreeUser', 1);
    GameData.jumpSummon = CfgUtil.loadDefaultData(0, 'gd.jumpSummon', 1);
    SoundMgr.config = { gameIsSound: CfgUtil.loadDefaultData(1, 'gd.gameIsSound', 1) };
  },
  /** Begins with the player's own record; nothing stays of who played before. */
  loadGameData(playerInfo: StartRecord, unionInfo: UnionMembership | null): void {
    const profile = ServiceHub.player.info;
    playerInfo.unionInfo = unionInfo;
    profile.updateBySvrData(playerInfo);
    Object.assign(GameData.gameData, freshPlay(), { player: profile });
    Object.assign(GameData, { FIGHT_SPEED: 1, redTips: {}, ActStatus: {} });
    GameData.setFormatData(playerInfo.format ?? {}, playerInfo.heros);
    GameData.setPlayerLvAndExp(playerInfo.level, playerInfo.exp);
    GameData.setVipLvAndExp(playerInfo.vip);
  },
  initBackStageBattles(battles: readonly Playback[]): void {
    for (const battle of battles) {
      if (isOldBattle(battle)) continue;
      ServiceHub.fight.setFightInfo(battle.battletype, { playback: battle }, true);
    }
  },
  initGameData(): void {
    const key = `gd.FIGHT_SPEED${ServiceHub.player.info.code}`;
    GameData.FIGHT_SPEED = CfgUtil.loadDefaultData(GameData.FIGHT_SPEED, key, 1);
  },

  // The campaign and the world.
  setMapData(mapId: number): void {
    const { game } = GameData.gameData;
    if (mapId === game.curMapId) return;
    game.curMapId = mapId;
    game.curMapData = CfgUtil.getJsonDataById(Res.Json.JSON_map, 'id', mapId) ?? null;
    if (game.curMapData) DataEvents.emit(GameEvent.Event_CHANGE_MISSION);
    else console.error(`no MapData  id = ${mapId}`);
  },
  setWorldLevel(level: number): void {
    GameData.gameData.game.worldLevel = level;
  },

  // Level, VIP and power.
  setPlayerExp(exp: number): void {
    GameData.gameData.player.exp = exp;
    DataEvents.emit(GameEvent.Event_LV);
  },
  setPlayerLvAndExp(level: number, exp: number): void {
    const { player } = GameData.gameData;
    const old = player.level;
    player.level = level;
    player.exp = exp;
    DataEvents.emit(GameEvent.Event_LV);
    if (!GameData.gameLayer || level === old || level <= 1) return;
    ServiceHub.ui.showLevelUp(old, level);
    DataEvents.emit(GameEvent.SHOW_LEVEL_UP);
  },
  setVipLvAndExp(vipLevel: number, vipExp?: number): void {
    const { player } = GameData.gameData;
    player.vipLvl = vipLevel;
    if (vipExp !== undefined) player.vipExp = vipExp;
    DataEvents.emit(GameEvent.Event_VIP);
  },
  setVipExp(exp: number): void {
    GameData.gameData.player.vipExp = exp;
    DataEvents.emit(GameEvent.Event_VIP);
  },
  /** The first value is no change, so it is not shown as one. */
  setFightValue(power: number): void {
    const { player } = GameData.gameData;
    if (player.power !== 0) {
      DataEvents.emit(GameEvent.SHOW_FIGHT_VALUE, { current: player.power, change: power - player.power });
    }
    player.power = power;
    DataEvents.emit(GameEvent.Event_FIGHT);
  },

  // What the player owns.
  setCurrencyNum(list: readonly CurrencyRecord[]): void {
    for (const { type, number } of list) GameData.gameData.player.currency[type] = number;
  },
  getCurrencyNum(type: number): number {
    return GameData.gameData.player.currency[type] ?? 0;
  },
  getGold,
  getDiamond,
  getHeroExp,
  /** The purse holds the new amount by now. */
  setGold(_amount?: number): void {
    DataEvents.emit(GameEvent.Event_GOLD);
  },
  setDiamond(_amount?: number): void {
    DataEvents.emit(GameEvent.Event_DIAMOND);
  },
  setHeroExp(amount: number): void {
    GameData.gameData.player.heroExp = amount;
    DataEvents.emit(GameEvent.Event_HEROEXP);
  },
  setQB: counter('qbNum', GameEvent.Event_QBNUM),
  setYQ: counter('yqNum', GameEvent.Event_YQNUM),
  setZMJF: counter('zmjfNum', GameEvent.Event_ZMJFNUM),
  setPTXB: counter('ptxbNum', GameEvent.Event_PTXB_NUM),
  setGJXB: counter('gjxbNum', GameEvent.Event_GJXB_NUM),
  setLMZJF: counter('lmzNum', GameEvent.Event_LMZ_NUM),
  setTTJF: counter('ttNum', GameEvent.Event_TT_NUM),
  setPPJF: counter('ppNum', GameEvent.Event_PP_NUM),
  setXSDHJF: counter('xsdhNum', GameEvent.Event_XSDH_NUM),
  setSSSJ: counter('sssjNum', GameEvent.Event_SSSJ_NUM),
  setYYS: counter('yysNum', GameEvent.Event_YYS_NUM),
  setJD: counter('jdNum', GameEvent.Event_JD_NUM),
  getItemNumByTypeAndId,

  // The general formation.
  setFormatData(format: Partial<FormatRecord>, heros: HeroRecord[]): void {
    ServiceHub.player.info.updateFormat(format, heros);
    DataEvents.emit(GameEvent.Event_CHANGE_HEROS);
  },
  /** Brings the hero's entry in the formation up to date and returns it. */
  changeFormatData(hero: HeroRecord): HeroRecord | undefined {
    const entry = hero.duty ? ServiceHub.player.info.getHeroInFormat(hero.code) : undefined;
    const { level, star, lock, duty } = hero;
    return entry && Object.assign(entry, { level, star, lock, duty });
  },
  /** The same for a hero who has taken another form: the city and the campaign show its new figure. */
  transformFormatData(hero: HeroRecord): void {
    const entry = ServiceHub.player.info.getHeroInFormat(hero.code);
    if (!entry) return;
    Object.assign(entry, hero);
    DataEvents.emit(GameEvent.Event_CHANGE_HEROS);
  },
  removeFormatData(heroCode: string): void {
    const { format } = GameData.gameData.player;
    const slot = slotOf(format, heroCode);
    if (!slot) return;
    delete format[slot];
    DataEvents.emit(GameEvent.Event_CHANGE_HEROS);
  },
};
onReset(() => {
  Object.assign(GameData, fresh());
  inGame = false;
  guide = null;
});

function getGold(): number;
function getGold(formatted: boolean): number | string;
function getGold(formatted = false): number | string {
  return amountOf(GameData.gameData.player.goldNum, formatted);
}

function getDiamond(): number;
function getDiamond(formatted: boolean): number | string;
function getDiamond(formatted = false): number | string {
  return amountOf(GameData.gameData.player.diamondNum, formatted);
}

function getHeroExp(): number;
function getHeroExp(formatted: boolean): number | string;
function getHeroExp(formatted = false): number | string {
  return amountOf(GameData.gameData.player.heroExp, formatted);
}

const amountOf = (amount: number, formatted: boolean) => (formatted ? CfgUtil.formatNum(amount) : amount);

function getItemNumByTypeAndId(type: number, id: number): number;
function getItemNumByTypeAndId(type: number, id: number, asText: true): string;
function getItemNumByTypeAndId(type: number, id: number, asText = false): number | string {
  let amount = 0;
  if (isCurrencyType(type)) amount = GameData.getCurrencyNum(type);
  else if (BAG_TYPES.includes(type)) amount = ServiceHub.item.getPackageItemNum(type, id);
  return asText ? String(amount) : amount;
}

function counter(name: Counter, event: string) {
  return (amount: number): void => {
    GameData.gameData.game[name] = amount;
    DataEvents.emit(event);
  };
}
