/*
 * Runs the announcement view as one of the automatic pop-ups, from its first picture to its close,
 * and then checks that the ticked box holds for the day. Both tests start through
 * `UIHelper.showAutoLayer` with `nowNextLayer` set, and share a clock that the first one moves on
 * by a day.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { GameData } from '../../../../core/state/GameData';
import { PlayerProfile } from '../../../../core/state/PlayerProfile';
import { DAY } from '../../../../core/utils/durations';
import { config as clock } from '../../../../core/utils/time';
import { storage } from '../../../../engine/loading/storage';
import { DailyPopupSetting } from '../../../../ui/helper/autoPopups';
import { UIHelper } from '../../../../ui/helper/UIHelper';
import { startTestViews, type TestViews } from '../../../../ui/view/testView';
import { loadDailyPopup } from './dailyPopup';
import { ShowLayer } from './ShowLayer';

let all: TestViews;
let now = Date.UTC(2024, 0, 1, 4);
const changeTitleMainZorder = vi.fn();

beforeEach(() => {
  all = startTestViews();
  // Reads `now` at each call, so that adding to it later moves the time for the server's clock as
  // well.
  clock.now = () => now;
  GameData.webManager = { getServerTime: clock.now } as never;
  GameData.gameLayer = { changeTitleMainZorder } as never;
  GameData.gameData.player = Object.assign(new PlayerProfile(), { code: '77' });
});
afterEach(() => {
  changeTitleMainZorder.mockClear();
  // The keys end in the player's code, 77, and would carry the ticked box into the next test.
  for (const key of ['todayShow_77', 'todayShowTime_77']) storage.remove(key);
});

test('taps lead through the pages and out; who wants them no more today is left alone until tomorrow', () => {
  ShowLayer.pages = ['a.png', 'b.png'];
  UIHelper.nowNextLayer = 'ShowLayer';
  UIHelper.showAutoLayer();
  all.step(300);
  const view = layerIsInStage('ShowLayer')!;
  const state = () => [view.imgbg.skin, view.btn_left.visible, view.btn_right.visible];
  expect([state(), changeTitleMainZorder.mock.lastCall]).toEqual([['a.png', false, true], [1]]);
  all.tap(view.imgbg);
  expect(state()).toEqual(['b.png', true, false]);
  all.tap(view.btn_left);
  expect(state()).toEqual(['a.png', false, true]);
  all.tap(view.chk_today);
  all.tap(view.imgbg);
  all.tap(view.imgbg);
  // An empty list here means a call without arguments, where opening had passed 1.
  expect([view.destroyed, changeTitleMainZorder.mock.lastCall, UIHelper.nowNextLayer]).toEqual([true, [], 'null']);

  // Set to 1 by hand, so that the 0 below can only come from what was saved.
  DailyPopupSetting.todayShow = 1;
  loadDailyPopup();
  expect(DailyPopupSetting.todayShow).toBe(0);
  now += DAY;
  loadDailyPopup();
  expect(DailyPopupSetting.todayShow).toBe(1);
});

test('without pages the next pop-up follows at once', () => {
  UIHelper.nowNextLayer = 'ShowLayer';
  UIHelper.showAutoLayer();
  all.step(50);
  expect([layerIsInStage('ShowLayer'), UIHelper.nowNextLayer]).toEqual([undefined, 'null']);
});
