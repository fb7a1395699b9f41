/*
 * Checks how the player's state is filled from the server's start reply, how later setters change
 * it and which events they raise. A test first signs a profile in with `logIn`, then passes a
 * reply to applyGameStart, and reads the result from GameData. Fight, UI and bag are small fakes
 * on ServiceHub, and the tables hold just the rows needed here. The clock stands still at `NOW`,
 * because the age of a battle decides whether it is kept.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { Draft } from '../../../protocol/codec';
import { StartGameResponse } from '../../../protocol/messages';
import type { GameLayer } from '../../biz/module/city/shell/GameLayer';
import { storage } from '../../engine/loading/storage';
import type { UIMgr } from '../../ui/facade/UIMgr';
import type { ItemMgr } from '../../ui/item/ItemMgr';
import { openTables } from '../cfg/testTables';
import { GameConfig } from '../config/GameConfig';
import { DataEvents } from '../events/DataEvents';
import { GameEvent } from '../events/GameEvent';
import { SystemEvents } from '../events/SystemEvents';
import { ServiceHub } from '../hub/ServiceHub';
import { Res } from '../res/Res';
import { SoundMgr } from '../sound/SoundMgr';
import { applyGameStart } from './applyGameStart';
import { GameData } from './GameData';
import { PlayerProfile } from './PlayerProfile';

const NOW = Date.UTC(2024, 4, 1);
const fights = vi.fn();
const showLevelUp = vi.fn();

/**
 * Has to run before applyGameStart, which fills the profile found on ServiceHub instead of making
 * its own.
 */
function logIn(code: string): PlayerProfile {
  const info = new PlayerProfile();
  info.code = code;
  ServiceHub.player = { info };
  return info;
}

/** The names of the events that something raises on the data bus, in their order. */
function eventsOf(run: () => void): string[] {
  // The spy lets the calls through, so listeners still run while the names are collected.
  const emit = vi.spyOn(DataEvents, 'emit');
  run();
  const names = emit.mock.calls.map(([name]) => name);
  emit.mockRestore();
  return names;
}

const hero = (code: string, duty = false) => ({ code, dataId: 2110101, star: 1, level: 5, duty });
/** A reply as it comes over the wire. */
const start = (fields: Draft<StartGameResponse>) => StartGameResponse.decode(StartGameResponse.encode(fields));
/**
 * A function rather than a constant: loading writes `unionInfo` into the player record, and some
 * tests alter the reply, so each call decodes a new one.
 */
const firstStart = () =>
  start({
    playerinfo: {
      nickname: '青玄',
      level: 30,
      vip: 2,
      serverId: 3,
      heros: [hero('9'), hero('7', true)],
      format: { FU: '7', NB1: '55' },
    },
    unionInfo: { id: 'g1', name: '云门', memberType: 0 },
    currency: [
      { type: 1, number: 50 },
      { type: 2, number: 123_456 },
      { type: 19, number: 5 },
    ],
    battles: [
      { battletype: 1, endtime: NOW - 1_799_999 },
      { battletype: 2, endtime: NOW - 1_800_000 },
    ],
    tips: [
      { id: 12, open: true },
      { id: 65281, open: false },
    ],
    mapId: 4,
    time: 90_000,
    worldlevel: 20,
    gm: true,
    recharge: true,
    actopens: [{ acttype: 8, state: 5 }],
    guide: '{"guildid":301,"changename":1}',
    orderids: '["a"]',
    openServerTime: 1_700_000_000,
  });

// The function returned at the end is run by vitest after each test and brings back the real clock
// and the spied methods.
beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
  openTables({
    [Res.CONFIG.VIPDATA]: { 0: { viplv: 0 }, 2: { viplv: 2 } },
    [Res.CONFIG.WORLD_MAP]: { 4: { id: 4, name: '第四关' }, 5: { id: 5 } },
  });
  ServiceHub.fight = { setFightInfo: fights } as never;
  ServiceHub.ui = { showLevelUp } as Partial<UIMgr> as UIMgr;
  ServiceHub.item = {
    // Makes the amount show which arguments arrived: type 5 and id 3 give 503.
    getPackageItemNum: (type: number, id: number) => type * 100 + id,
  } as Partial<ItemMgr> as ItemMgr;
  return () => {
    vi.useRealTimers();
    vi.restoreAllMocks();
    vi.clearAllMocks();
  };
});

describe('the start of the game', () => {
  test('fills the state and tells of it', () => {
    const info = logIn('100');
    // The 1000 and the reply's `serverId` 3 meet in the server name, 1003服.
    const events = eventsOf(() => applyGameStart(firstStart(), 1000));
    const { Event_CHANGE_HEROS, Event_LV, Event_VIP, Event_DIAMOND, Event_GOLD, Event_ZMJFNUM } = GameEvent;
    expect(events).toEqual([
      Event_CHANGE_HEROS,
      Event_LV,
      Event_VIP,
      Event_DIAMOND,
      Event_GOLD,
      Event_ZMJFNUM,
      GameEvent.Event_RED_TIP,
      GameEvent.Event_CHANGE_MISSION,
    ]);
    // The level did change, but `gameLayer` is still null, so setPlayerLvAndExp stops after
    // Event_LV.
    expect(showLevelUp).not.toHaveBeenCalled();

    const { player, game } = GameData.gameData;
    expect(player).toBe(info);
    expect(player).toMatchObject({
      name: '青玄',
      level: 30,
      serverName: '1003服',
      gangName: '云门',
      vipData: { viplv: 2 },
    });
    expect([player.getHeroInFormat('7')?.code, player.getFormatByMode()]).toEqual(['7', { FU: '7', NB1: '55' }]);
    // Types 1, 2 and 19 of the reply's currencies end up as diamonds, gold and `zmjfNum`; 123456
    // gold is shortened to 12万 when formatted.
    expect([GameData.getGold(true), GameData.getDiamond(), game.zmjfNum]).toEqual(['12万', 50, 5]);
    // The reply's `time` of 90000 is kept as 90 seconds.
    expect([game.curMapData?.name, game.worldLevel, GameData.guaJiRewardTime]).toEqual(['第四关', 20, 90]);
    expect([GameData.gm, GameConfig.isCanPay, GameData.ActStatus[8]]).toEqual([true, true, 5]);
    expect([GameData.isGuideFinish, GameData.GoodsOrdersList]).toEqual([true, [{ myorderid: 'a' }]]);
    // The client's own badges win over what the server says of them.
    expect([GameData.redTips[12], GameData.redTips[65281]]).toEqual([true, true]);
    // The first battle ended 1799999 ms ago and is handed on; the second, at exactly 1800000 ms,
    // already counts as old.
    expect(fights.mock.calls.map(([type]) => type)).toEqual([1]);
  });

  test('of a second account shows nothing of the first', () => {
    logIn('100');
    applyGameStart(firstStart(), 0);
    GameData.FIGHT_SPEED = 2;
    GameData.gameData.createTime = 1;

    logIn('200');
    // This reply leaves most fields out, so whatever the first account had must be cleared by
    // loading, not overwritten by new values.
    const events = eventsOf(() => applyGameStart(start({ playerinfo: { level: 1 }, mapId: 4 }), 0));
    // Reads the speed under a key that ends in the player's code. Nothing is stored for 200, so
    // the 1 set by loadGameData stays.
    GameData.initGameData();
    const { player, game, createTime } = GameData.gameData;
    expect(player).toMatchObject({ code: '200', name: '', vipLvl: 0, currency: {}, format: {}, gangName: '' });
    expect([game.zmjfNum, game.worldLevel, createTime, GameData.FIGHT_SPEED]).toEqual([0, 0, 0, 1]);
    expect([GameData.redTips[12], GameData.ActStatus, GameData.GoodsOrdersList]).toEqual([undefined, {}, []]);
    expect([GameData.gameGuide, GameData.gm]).toEqual([{}, false]);
    // The same stage again is news to the new player's views.
    expect(events).toContain(GameEvent.Event_CHANGE_MISSION);
  });

  test('goes on when a stored text is damaged', () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    logIn('100');
    // The texts are damaged after decoding. Each is caught by itself, hence two errors and two
    // empty values.
    applyGameStart(Object.assign(firstStart(), { guide: '{"gui', orderids: 'x' }), 0);
    expect([GameData.gameGuide, GameData.GoodsOrdersList]).toEqual([{}, []]);
    expect(error).toHaveBeenCalledTimes(2);
  });
});

describe('a change of', () => {
  beforeEach(() => {
    logIn('100');
    applyGameStart(firstStart(), 0);
  });

  test('the level opens its view in the game only', () => {
    const { Event_LV, SHOW_LEVEL_UP } = GameEvent;
    expect(eventsOf(() => GameData.setPlayerLvAndExp(31, 0))).toEqual([Event_LV]);
    // Any object will do, since setPlayerLvAndExp just asks whether there is a layer.
    GameData.gameLayer = {} as GameLayer;
    // The level stays 31 and only the experience moves, so no level-up is shown.
    expect(eventsOf(() => GameData.setPlayerLvAndExp(31, 5))).toEqual([Event_LV]);
    expect(eventsOf(() => GameData.setPlayerLvAndExp(32, 5))).toEqual([Event_LV, SHOW_LEVEL_UP]);
    expect(showLevelUp.mock.calls).toEqual([[31, 32]]);
  });

  test('the power is shown from the second value on', () => {
    const heard = vi.fn();
    const { player } = GameData.gameData;
    // Notes the stored power at the moment of the event. It is still the old 100, because
    // setFightValue tells the change before it stores the new value.
    DataEvents.on(GameEvent.SHOW_FIGHT_VALUE, heard, (data) => heard(data, player.power));
    // The power was 0 until now, which setFightValue takes as the first value.
    expect(eventsOf(() => GameData.setFightValue(100))).toEqual([GameEvent.Event_FIGHT]);
    GameData.setFightValue(80);
    expect(heard.mock.calls).toEqual([[{ current: 100, change: -20 }, 100]]);
    expect(player.power).toBe(80);
  });

  test('the stage is told once, and never for one that no table knows', () => {
    const error = vi.spyOn(console, 'error').mockReturnValue();
    // Stage 4 is already current from the start reply.
    expect(eventsOf(() => GameData.setMapData(4))).toEqual([]);
    expect(eventsOf(() => GameData.setMapData(5))).toEqual([GameEvent.Event_CHANGE_MISSION]);
    vi.spyOn(console, 'warn').mockReturnValueOnce();
    // The first call stores 6 although no row exists, so the second returns early and the error is
    // logged once.
    expect(eventsOf(() => [6, 6].forEach(GameData.setMapData))).toEqual([]);
    expect(error).toHaveBeenCalledExactlyOnceWith('no MapData  id = 6');
    expect(GameData.gameData.game).toMatchObject({ curMapId: 6, curMapData: null });
  });

  test('the formation', () => {
    const { changeFormatData, removeFormatData } = GameData;
    const raised = { ...firstStart().playerinfo!.heros[1]!, star: 3, lock: true };
    // The same object must come back, since the entry is changed in place and others may hold it.
    expect(changeFormatData(raised)).toBe(GameData.gameData.player.format.FU);
    expect(GameData.gameData.player.format.FU).toMatchObject({ star: 3, lock: true });
    // Neither is updated: one hero is off duty, the other has no place in the formation.
    expect([changeFormatData({ ...raised, duty: false }), changeFormatData({ ...raised, code: '9' })]).toEqual([
      undefined,
      undefined,
    ]);
    // Only the first call finds a slot. The second 7 is gone by then, and the 55 under NB1 is left
    // alone.
    expect(eventsOf(() => ['7', '7', '55'].forEach(removeFormatData))).toEqual([GameEvent.Event_CHANGE_HEROS]);
    expect(GameData.gameData.player.getFormatByMode()).toEqual({ NB1: '55' });
  });

  test('the place in or outside the game', () => {
    const heard = vi.fn();
    SystemEvents.on(GameEvent.IN_GAME, heard, heard);
    // Setting the same value again is silent, so three assignments raise two events.
    for (const inGame of [true, true, false]) GameData.isInGame = inGame;
    expect(heard).toHaveBeenCalledTimes(2);
  });
});

// Type 2 is read from the purse, while 5 and 40 come from the fake bag as type times 100 plus id.
test.each([
  [2, -1, 123_456],
  [5, 3, 503],
  [40, 3, 4003],
  // Kept in the purse, but spent only where they are earned.
  [19, -1, 0],
  [9, 3, 0],
])('of type %i and id %i the player owns %i', (type, id, amount) => {
  logIn('100');
  applyGameStart(firstStart(), 0);
  expect(GameData.getItemNumByTypeAndId(type, id)).toBe(amount);
  expect(GameData.getItemNumByTypeAndId(type, id, true)).toBe(String(amount));
});

// A finished guide ignores `isGuiding` being set to true. The flag also stays out of the JSON, so
// it never reaches a saved record.
test.each([
  [{ guildid: -1 }, true, false],
  [{ guildid: 4 }, undefined, true],
  [{ guildid: 4, finish: true }, true, false],
])('the guide %o', (record, finished, guiding) => {
  GameData.gameGuide = record;
  const saved = JSON.stringify(record);
  expect([GameData.isGuideFinish, GameData.gameGuide!.isGuiding]).toEqual([finished, false]);
  GameData.gameGuide!.isGuiding = true;
  expect([GameData.gameGuide!.isGuiding, JSON.stringify(GameData.gameGuide)]).toEqual([guiding, saved]);
});

// The empty text falls back to the default 1 for sound, whereas a stored 0 is a real value and
// must win over that default.
test('settings of the device are numbers, and an empty one is none', () => {
  storage.set('gd.gameIsSound', '');
  storage.set('gd.agreeUser', '1');
  GameData.LoadLocalStorage();
  expect([GameData.gameIsSound, GameData.agreeUser, GameData.jumpSummon]).toEqual([1, 1, 0]);
  storage.set('gd.gameIsSound', '0');
  GameData.LoadLocalStorage();
  expect([GameData.gameIsSound, SoundMgr.config.gameIsSound]).toEqual([0, 0]);
});
