/*
 * Checks the helpers gathered in `generalFunc` against small hand-made tables and a fresh player.
 * Most tests set a table or a field of GameData, call a helper and compare the text or flag it
 * returns. The last group runs on fake timers and follows a resumed game through the heartbeat
 * check to a reconnect or to none.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import type { GameLayer } from '../../biz/module/city/shell/GameLayer';
import { stage } from '../../engine/nodes/stage';
import type { WebManager } from '../../net/WebManager';
import { openTables } from '../cfg/testTables';
import { DataEvents } from '../events/DataEvents';
import { GameEvent } from '../events/GameEvent';
import { ServiceHub } from '../hub/ServiceHub';
import { Res } from '../res/Res';
import { GameData } from '../state/GameData';
import { PlayerProfile } from '../state/PlayerProfile';
import { generalFunc } from './generalFunc';
import { heartArrived, timeoutCloseConnect } from './heartCheck';

beforeEach(() => {
  vi.spyOn(console, 'log').mockReturnValue();
  // Both paths must lead to the same profile, since helpers read the player through ServiceHub and
  // through GameData. The function returned below runs after each test.
  ServiceHub.player = { info: new PlayerProfile() };
  GameData.gameData.player = ServiceHub.player.info;
  return () => vi.restoreAllMocks();
});

test('what start-up has not set yet says so by its name', () => {
  expect(() => generalFunc.LinkGo({ linktype: 'ShopLayer' })).toThrow('generalFunc.LinkGo');
});

test('new amounts are all known before the first is told', () => {
  const seen = vi.fn();
  for (const event of [GameEvent.Event_DIAMOND, GameEvent.Event_GOLD])
    DataEvents.on(event, seen, () => seen(GameData.getDiamond(), GameData.getGold()));
  // Both listeners read both amounts. If each amount were stored and told in turn, the first call
  // would still see an old value beside the new one.
  generalFunc.updateDatas([
    { type: 1, number: 3 },
    { type: 2, number: 4 },
    { type: 16, number: 5 },
  ]);
  expect([seen.mock.calls, GameData.getCurrencyNum(16)]).toEqual([
    [
      [3, 4],
      [3, 4],
    ],
    5,
  ]);
  // A reward without a type takes the one passed in, and a missing number counts as 1.
  expect(generalFunc.getRewardStruct({ dataId: 101 }, 5)).toEqual([{ type: 5, id: 101, num: 1 }]);
});

// A level equal to the table's is enough. When both levels are too low, as in the last row, the
// text names the world level.
test.each([
  [90, 35, true, ''],
  [90, 30, false, '世界等级35级开启'],
  [89, 35, false, '修士等级90级开启'],
  [1, 1, false, '世界等级35级开启'],
])('a function at level %i and world level %i', (level, worldLevel, isOpen, str) => {
  openTables({ [Res.Json.JSON_Function]: [{ modular: 8, playerlv: 90, wordlv: 35, name: '位面之战' }] });
  const board = vi.fn();
  generalFunc.showPromptBoard = board;
  ServiceHub.player.info.level = level;
  GameData.setWorldLevel(worldLevel);
  expect(generalFunc.checkFunctionIsOpen2(8)).toEqual({ isOpen, str });
  // Function 9 has no row: it counts as closed, but there is no condition to name, so no board is
  // shown for it.
  expect([generalFunc.checkFunctionIsOpen(8, true), generalFunc.checkFunctionIsOpen(9, true)]).toEqual([isOpen, false]);
  const texts = board.mock.calls.map(([html]) => html.replace(/<[^>]*>/g, ''));
  const [condition, needed] = str.startsWith('世') ? ['世界等级达到', 35] : ['修士等级达到', 90];
  expect(texts).toEqual(isOpen ? [] : [`${condition} ${needed} 级开启位面之战`]);
});

test('badges', () => {
  openTables({ [Res.Json.JSON_ActControl]: [{ type: 2, gradecondition: 10, levelcondition: 3 }] });
  const { getIsRed, checkRedTipType, initRedTrue } = generalFunc;
  const error = vi.spyOn(console, 'error').mockReturnValue();
  const told = vi.fn();
  DataEvents.on(GameEvent.Event_RED_TIP, told, told);
  // Before `initRedTrue` the type has no entry, so the call logs an error and adds none.
  checkRedTipType(65281);
  expect([error.mock.calls, GameData.redTips]).toEqual([[['gd.redTips    no type = 65281']], {}]);
  initRedTrue();
  // The badge is set three times but the listener is told only twice, as the last call repeats
  // false.
  for (const on of [true, false, false]) checkRedTipType(65281, on);
  expect([told.mock.calls.length, getIsRed(65281), getIsRed(65284), getIsRed(1)]).toEqual([2, false, true, false]);

  GameData.redTips[16401] = true;
  // The second argument is an activity type. Type 2 has a row whose conditions are not met yet,
  // which hides the badge; type 3 has no row and hides nothing.
  const asked = () => [getIsRed(16401), getIsRed(16401, 2), getIsRed(16401, 3)];
  expect(asked()).toEqual([true, false, true]);
  ServiceHub.player.info.level = 10;
  GameData.gameData.game.curMapId = 3;
  expect(asked()).toEqual([true, true, true]);
});

test('texts of tasks and skills', () => {
  openTables({ [Res.CONFIG.WORLD_MAP]: { 5: { name: '青云山' } } });
  vi.spyOn(console, 'warn').mockReturnValue();
  const task = (finish: number, target: number) => ({
    finish,
    finishref: [target],
    descriptio1: '达到',
    description2: '层',
  });
  const { getTaskInfo, getTaskProgress, getSkillInfo, getSkillNumInfo } = generalFunc;
  // For finish 1018 the target is a map id, shown by its name. Map 6 is not in the table, so the
  // whole text is empty.
  expect([5, 6].map((stage) => getTaskInfo(task(1018, stage)))).toEqual(['达到青云山层', '']);
  // Finish 1019 is shown in hundredths, 5000 as 50, while the brackets keep the raw numbers.
  // `getTaskProgress` scales both sides and rounds down, 2550 to 25.
  expect(getTaskInfo(task(1019, 5000), 2550, 0, true)).toBe('达到50层（2550/5000）');
  expect(getTaskInfo(task(1001, 200_000), 3, 0, true)).toBe('达到20万层（3/20万）');
  expect([getTaskProgress(task(1019, 5000), 2550), getTaskProgress(task(1001, 7), 3)]).toEqual(['25/50', '3/7']);
  const skill = { describe: '造成%s%伤害，持续%s回合', parametertype: [1, -1, 0], parameternum: [250, 9, 2] };
  // The parameter of type -1 is left out, so 2 fills the second gap. Type 1 gives 100 plus a
  // hundredth of 250, rounded down to 102.
  expect([getSkillInfo(skill, 1), getSkillInfo(undefined, 1)]).toEqual(['造成102%伤害，持续2回合', '']);
  // The value at level 3 is 250 + 3 * 50 = 400. Type 0 returns it as a number, type 1 as 100 + 4,
  // type 2 as 4, and an unknown type gives an empty text.
  expect([0, 1, 2, 3].map((type) => getSkillNumInfo(3, 250, 50, type))).toEqual([400, '104', '4', '']);
});

test('where a shop stands', () => {
  const shop = (id: number, shoptype: number, pagetype: number, group: number) => ({ id, shoptype, pagetype, group });
  openTables({ [Res.CONFIG.SHOP]: { 1: shop(1, 1, 1, 1), 2: shop(2, 3, 2, 3), 3: shop(3, 6, 2, 3) } });
  // An unlisted shop type gives an empty object, not undefined.
  expect([generalFunc.getShopInfo(6), generalFunc.getShopInfo(9)]).toEqual([{ type: 1, index: 2, index2: 1 }, {}]);
});

// Values sit on the borders between units. Under a minute still counts as 1, and exactly seven
// days already takes the fixed text for anything older.
test.each([
  [59, '1分钟前'],
  [3599, '59分钟前'],
  [3600, '1小时前'],
  [86_400, '1天前'],
  [604_800, '7天前'],
])('%i seconds ago', (seconds, text) => {
  const now = Date.UTC(2024, 4, 1);
  GameData.webManager = { getServerTime: () => now } as WebManager;
  expect(generalFunc.getTimeStatus(now - seconds * 1000)).toBe(text);
});

// Type 108 is open without any state, while `getIsActOpen` still answers false for it. The last
// row needs ActStatus emptied between tests, or type 7 would keep the 5 set just before.
test.each([
  [108, undefined, true],
  [8, 5, true],
  [8, 4, false],
  [15, 4, true],
  [20, 3, true],
  [7, 1, true],
  [7, 5, false],
  [7, undefined, false],
])('the activity %i in state %s', (type, state, isOpen) => {
  if (state !== undefined) GameData.ActStatus[type] = state;
  expect([generalFunc.getActState(type), generalFunc.getIsActOpen(type)]).toEqual([isOpen, state ?? false]);
});

test('numbers in texts', () => {
  // Digits are needed on both sides of a point. A leading zero passes, but a negative zero does
  // not, though -0.5 does.
  const texts = ['12.50', '0', '-3', '-01', '-0.5', '-0', '-0.0', '.5', '5.', '1e3', '', 'x'];
  expect(texts.filter(generalFunc.isNumber)).toEqual(['12.50', '0', '-3', '-01', '-0.5']);
});

describe('a game that comes back', () => {
  // These mocks are shared by the whole group, so their counts are cleared after each test.
  const [updateHeat, reconnect] = [vi.fn(), vi.fn()];
  beforeEach(() => {
    vi.useFakeTimers();
    GameData.webManager = { reconnect } as Partial<WebManager> as WebManager;
    GameData.gameLayer = { updateHeat } as Partial<GameLayer> as GameLayer;
    return () => {
      vi.useRealTimers();
      vi.clearAllMocks();
    };
  });

  test('runs again and asks the server for a sign of life', () => {
    generalFunc.pauseGame();
    expect([stage.timeScale, stage.rendering]).toEqual([0, false]);
    generalFunc.resumeGame();
    expect([stage.timeScale, stage.rendering, updateHeat.mock.calls.length]).toEqual([1, true, 1]);
    // One millisecond before the 2000 of patience run out. The answer clears the timer, so the
    // 5000 that follow bring no reconnect.
    vi.advanceTimersByTime(1999);
    heartArrived();
    expect(timeoutCloseConnect).toBeNull();
    vi.advanceTimersByTime(5000);
    expect(reconnect).not.toHaveBeenCalled();
  });

  test('connects anew, once, when none comes', () => {
    generalFunc.resumeGame();
    vi.advanceTimersByTime(1000);
    // The second resume replaces the first timer and starts the wait afresh. At 2999 nothing has
    // fired, though the first timer would have been due at 2000; one reconnect follows at 3000.
    generalFunc.resumeGame();
    vi.advanceTimersByTime(1999);
    expect([reconnect.mock.calls.length, timeoutCloseConnect]).toEqual([0, expect.anything()]);
    vi.advanceTimersByTime(5000);
    expect([reconnect.mock.calls.length, timeoutCloseConnect]).toEqual([1, null]);
  });

  test('asks nobody at the login', () => {
    // Without a game layer the check returns before it sends a heartbeat or sets a timer, even
    // though a web manager exists.
    GameData.gameLayer = null;
    generalFunc.resumeGame();
    expect([updateHeat.mock.calls.length, timeoutCloseConnect]).toEqual([0, null]);
  });
});
