/*
 * Checks the pop-ups behind UIHelper on a test stage: lack of diamonds or gold, failed requests,
 * the lost connection and the chain of pop-ups after entering the game. Boards and toasts are real
 * layers found on the stage, while views opened through ServiceHub land in spies. Toasts, error
 * messages and taps depend on time, so the tests move the clock forward with step. Several tests
 * change shared state such as GameConfig and GameData before they call the helper.
 */
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { ActHubType, ActType } from '../../../protocol/enums/activity';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { openTables } from '../../core/cfg/testTables';
import { GameConfig } from '../../core/config/GameConfig';
import { layerIsInStage } from '../../core/general/layerIsInStage';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { PlayerProfile } from '../../core/state/PlayerProfile';
import { classes } from '../../engine/base/classes';
import { Node } from '../../engine/nodes/node';
import type { PromptBoardLayer } from '../prompt/PromptBoardLayer';
import type { TipLayer } from '../toast/TipLayer';
import { startTestViews, type TestViews } from '../view/testView';
import { showWaitLayer } from '../waiting/WaitingLayer';
import { DailyPopupSetting } from './autoPopups';
import { UIHelper } from './UIHelper';

const showView = vi.fn();
const showTipGo = vi.fn();
const toLogin = vi.fn();
let views: TestViews;

const board = () => layerIsInStage('PromptBoardLayer');
/**
 * Reads the text of the toasts now on the stage, so a message still waiting in a timer is not
 * among them.
 */
const toasts = () =>
  views.stage.children.filter((child) => child.name === 'TipLayer').map((tip) => (tip as TipLayer).lab_tip.text);

beforeEach(() => {
  vi.clearAllMocks();
  views = startTestViews();
  // The jump table is empty on purpose: without a known source, a lack of items ends in a toast
  // that names the item.
  openTables({
    [Res.CONFIG.RESULT]: { 5: { id: 5, comment: '今日已领取' } },
    [Res.Json.JSON_ActControl]: [{ type: ActType.TYPE_每日特惠, gradecondition: 10, levelcondition: 20 }],
    [Res.Json.JSON_GetJump]: [],
    [Res.CONFIG.ITEM]: { 7: { id: 7, name: '升阶玉' } },
    [Res.Json.JSON_headframe]: [{ id: 3, name: '金龙框' }],
  });
  ServiceHub.player = { info: new PlayerProfile() };
  // showView and openAsGuest share one spy, so the expectations don't tell which of the two was
  // called.
  ServiceHub.ui = { showView, openAsGuest: showView, showTipGo } as never;
  ServiceHub.game = { toLogin };
});

test('who lacks diamonds is led to a running sale, else to the recharge window; without payment it stays at a word', () => {
  expect(UIHelper.checkBuyDiamond(1)).toBe(false);
  expect([toasts(), board()]).toEqual([['仙玉不足'], undefined]);
  GameConfig.isCanPay = true;
  // Asks for one diamond too many, accepts the offer and returns what that opened. The splice also
  // empties the record, so the next round starts from nothing.
  const agree = () => {
    expect(UIHelper.checkBuyDiamond(1)).toBe(false);
    views.step(300);
    views.tap(board()!.btn_ok);
    return showView.mock.calls.splice(0);
  };
  expect(agree()).toEqual([['ChongZhiLayer']]);
  // A status for the daily gift makes it a running sale, which now goes before the recharge
  // window.
  GameData.ActStatus = { [ActType.TYPE_每日礼包]: 1 };
  expect(agree()).toEqual([['ActionBgLayer', [ActHubType.TYPE_礼包, ActType.TYPE_每日礼包]]]);
  // Asked for directly, the recharge window opens although the sale is still running.
  UIHelper.openRecharge(true);
  expect(showView.mock.calls).toEqual([['ChongZhiLayer']]);
  expect([UIHelper.checkBuyGold(1), showTipGo.mock.calls]).toEqual([
    false,
    [[{ type: RewardType.TYPE_GOLD, id: -1, num: 0 }]],
  ]);
});

// Code 0 gives the general data error, 5 the text of its table row, and 777 has no row. For
// CostFail the params are type and id: item 7 is named from the table, item 8 has no row and gets
// the general text.
test.each([
  [{ number: 5, params: [] }, '今日已领取'],
  [{ number: 0, params: [] }, '数据错误'],
  [{ number: 777, params: [] }, 'no msg by id = 777'],
  [{ number: Result.CostFail, params: [RewardType.TYPE_DIAMOND, -1] }, '仙玉不足'],
  [{ number: Result.CostFail, params: [RewardType.TYPE_情报, -1] }, '情报不足'],
  [{ number: Result.CostFail, params: [RewardType.TYPE_ITEM, 7] }, '升阶玉不足'],
  [{ number: Result.CostFail, params: [RewardType.TYPE_ITEM, 8] }, '资源不足'],
  [{ number: Result.CostFail, params: [RewardType.TYPE_头像框, 3] }, '金龙框不足'],
])('of several failures only the last is shown: %o as %s', (result, text) => {
  // This first failure must leave no trace, since the second call takes its place in the timer.
  UIHelper.showErrorByResult({ number: 999, params: [] });
  UIHelper.showErrorByResult(result);
  expect(toasts()).toEqual([]);
  // The message waits two frames, about 33 ms at 60 frames a second, so 50 ms is enough.
  views.step(50);
  expect(toasts()).toEqual([text]);
});

test('a lost connection shows one board above everything, which leads to the login', () => {
  const { stage, step, tap } = views;
  const closeConnect = vi.fn();
  GameData.webManager = { closeConnect } as never;
  // A waiting layer is open beforehand, as it would be when a request gets no answer.
  showWaitLayer(true);
  // The first call puts up the board and closes the connection; the next two find the board by its
  // name and return at once.
  for (let i = 0; i < 3; i++) UIHelper.reloadGame();
  const boards = stage.children.filter(({ name }) => name === 'closeWeb') as PromptBoardLayer[];
  expect([boards.length, closeConnect.mock.calls.length, GameData.webManager]).toEqual([1, 1, null]);
  // What lies behind can't be touched, and the board stays.
  const below = stage.addChild(Object.assign(new Node(), { width: 640, height: 1136 }));
  const touched = vi.fn();
  below.on('click', below, touched);
  // The corner lies outside the board's buttons but on its black background, which fills the stage
  // and takes the tap.
  stage.tap(5, 5);
  expect([touched.mock.calls.length, boards[0]!.onStage]).toEqual([0, true]);
  tap(boards[0]!.btn_ok);
  // Without a second argument the login view begins as after a logout, which is 2; a truthy one,
  // as in the call below, gives 0.
  expect([toLogin.mock.calls, boards[0]!.destroyed]).toEqual([[[2]], true]);
  step(300);
  UIHelper.reloadGame('登录失败', 1);
  tap((stage.find('closeWeb') as PromptBoardLayer).btn_ok);
  expect(toLogin).toHaveBeenLastCalledWith(0);
});

test('after entering the game the due pop-ups follow each other, but not under the guide', () => {
  const openJRTH = vi.fn();
  GameConfig.isCanPay = true;
  GameData.gameLayer = { cityLayer: { openJRTH } } as never;
  // Longer than the 21600 seconds from which idle rewards get a pop-up.
  GameData.guaJiRewardTime = 30_000;
  DailyPopupSetting.todayShow = 0;
  UIHelper.showAutoLayer();
  expect([openJRTH.mock.calls, showView.mock.calls]).toEqual([[], []]);

  // With no class registered, the chain runs through to its end without showing anything. A
  // skipped step isn't run either, so the idle time stays untouched for later.
  const known = vi.spyOn(classes, 'get').mockReturnValue(undefined);
  // Restores the spy even if an expectation below fails.
  onTestFinished(() => known.mockRestore());
  UIHelper.nowNextLayer = 'GjsyLayer';
  UIHelper.showAutoLayer();
  expect([showView.mock.calls, UIHelper.nowNextLayer]).toEqual([[], 'null']);

  known.mockReturnValue(Node);
  UIHelper.nowNextLayer = 'ShowLayer';
  // While the guide is visible the chain returns before its first step, so the next pop-up stays
  // the same and isn't lost.
  const guide = new Node();
  Object.assign(GameData, { newTaskLay: guide });
  UIHelper.showAutoLayer();
  expect(UIHelper.nowNextLayer).toBe('ShowLayer');
  guide.visible = false;
  // Level 10 and map 20 are exactly the limits in the table row, which count as reached.
  Object.assign(GameData.gameData.player, { level: 10 });
  Object.assign(GameData.gameData.game, { curMapId: 20 });
  GameData.ActStatus = { [ActType.TYPE_每日特惠]: 1 };
  // The announcement is switched off for today, so this one call passes over it and shows the
  // daily offer. The next name is already set by then.
  UIHelper.showAutoLayer();
  expect([openJRTH.mock.calls.length, showView.mock.calls, UIHelper.nowNextLayer]).toEqual([1, [], 'GjsyLayer']);
  UIHelper.showAutoLayer();
  // The idle time is handed over once and set to 0. The spy returns undefined, which is not null
  // and therefore counts as shown, so the chain stops here.
  expect([showView.mock.calls, GameData.guaJiRewardTime]).toEqual([[['GjsyLayer', 30_000]], 0]);
  UIHelper.showAutoLayer();
  expect([UIHelper.nowNextLayer, showView.mock.calls.length]).toEqual(['null', 1]);
});
