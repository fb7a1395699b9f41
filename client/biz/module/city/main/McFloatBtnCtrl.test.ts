import { afterEach, expect, test, vi } from 'vitest';
import { ActType } from '../../../../../protocol/enums/activity';
import { Channel, ChannelType } from '../../../../core/config/Channel';
import { GameConfig } from '../../../../core/config/GameConfig';
import { DataEvents } from '../../../../core/events/DataEvents';
import { GameEvent } from '../../../../core/events/GameEvent';
import { SystemEvents } from '../../../../core/events/SystemEvents';
import { wxStatus } from '../../../../core/native/miniGame/wxUtils';
import { GameData } from '../../../../core/state/GameData';
import type { Node } from '../../../../engine/nodes/node';
import type { MainCityView } from './MainCityView';
import { testCity } from './testCity';

const A = ActType;
const ranks = (...types: readonly (readonly [type: ActType, rank: number])[]) =>
  types.map(([type, rank]) => ({ type, rank }));
const shown = (box: Node) => box.children.filter(({ visible }) => visible);
const places = (box: Node) => shown(box).map(({ name, x, y }) => `${name} ${x},${y}`);

afterEach(() => {
  GameConfig.isCanPay = false;
  wxStatus.WX_GZH = 0;
});

test('buttons without an activity come first, then those of higher rank; the seventh begins a new row', () => {
  const seven = [A.TYPE_七天登录, A.TYPE_寻宝, A.TYPE_十连预抽, A.TYPE_等级礼包, A.TYPE_开服限时挑战, A.TYPE_神魔卡池];
  GameConfig.isCanPay = true;
  const { enter } = testCity(
    1,
    ranks(
      [A.TYPE_七天登录, 50],
      [A.TYPE_寻宝, 80],
      [A.TYPE_十连预抽, 72],
      [A.TYPE_等级礼包, 100],
      [A.TYPE_开服限时挑战, 100],
      [A.TYPE_神魔卡池, 50],
      [A.TYPE_翻牌活动, 50],
    ),
  );
  GameData.ActStatus = Object.fromEntries([...seven, A.TYPE_翻牌活动].map((type) => [type, 1]));
  const { box_top, box_right } = enter();
  expect(places(box_top).sort()).toEqual(
    [
      'btn_bcsd -110,0',
      'btn_xstz -200,0',
      'btn_xunbao -290,0',
      'btn_10lian -380,0',
      'btn_qtdl -470,0',
      'btn_smjl -560,0',
      'btn_fp -110,90',
    ].sort(),
  );
  expect(places(box_right)).toEqual([]);
});

test.each([
  [A.TYPE_七日目标, 1, false, 'btn_qrmb', false],
  [A.TYPE_七日目标, 1, true, 'btn_qrmb', true],
  [A.TYPE_特权商城, 1, false, 'btn_tqsc', true],
  [A.TYPE_养成礼包, 4, true, 'btn_yclb', true],
  [A.TYPE_关羽限时, 4, true, 'btn_gyxs', true],
  [A.TYPE_关羽限时, 2, true, 'btn_gyxs', false],
  [A.TYPE_爬塔战令, 1, true, 'btn_ryzl', true],
])('activity %i in state %i, payment %s: %s is there: %s', (type, state, isCanPay, name, there) => {
  const { enter } = testCity();
  GameConfig.isCanPay = isCanPay;
  GameData.ActStatus = { [type]: state };
  expect(enter().btnCtrl.getBtn(name)!.visible).toBe(there);
});

test.each([
  [ChannelType.CHANNEL_WX, 1, ['btn_gongzhong']],
  [ChannelType.CHANNEL_QN, 1, ['btn_gzyl']],
  [ChannelType.CHANNEL_WX, 0, []],
  [ChannelType.CHANNEL_KROQA, 1, []],
])('on the channel %s, with the official account switched to %i: %j', (channel, isOn, names) => {
  const { enter } = testCity();
  Channel.CUR_CHANNEL = channel;
  wxStatus.WX_GZH = isOn;
  const { btnCtrl } = enter();
  expect(['btn_gongzhong', 'btn_gzyl'].filter((name) => btnCtrl.getBtn(name)!.visible)).toEqual(names);
});

test('an offer that has just begun is recommended; any change of an activity shows in the buttons', () => {
  const { enter } = testCity();
  GameConfig.isCanPay = true;
  GameData.ActStatus = {};
  const city = enter();
  const recommended = vi.fn();
  SystemEvents.on(GameEvent.SPECIAL_EVENTS, recommended, recommended);
  const push = (state: number) => {
    GameData.ActStatus[A.TYPE_养成礼包] = state;
    DataEvents.emit(GameEvent.Event_ACT_STATE, { acttype: A.TYPE_养成礼包, state });
    return city.btnCtrl.getBtn('btn_yclb')!.visible;
  };
  expect([push(4), push(0)]).toEqual([true, false]);
  expect(recommended).not.toHaveBeenCalled();
  expect(push(1)).toBe(true);
  expect(recommended.mock.calls).toEqual([
    [{ name: 'activityRecommend', args: { acttype: A.TYPE_养成礼包, state: 1 } }],
  ]);
});

test('two quick taps open a view once; what is closed says so', () => {
  const { enter, tap, step } = testCity();
  const { btnCtrl } = enter();
  const opened = vi.fn();
  SystemEvents.on(GameEvent.OPEN_FUNC, opened, opened);
  vi.spyOn(console, 'log').mockReturnValue();
  const mail = btnCtrl.getBtn('btn_mail')!;
  tap(mail);
  tap(mail);
  expect(opened.mock.calls).toEqual([[expect.objectContaining({ view: 'MailLayer', showType: 3 })]]);
  step(300);
  const war = btnCtrl.getBtn('btn_lianmengzhan')!;
  war.visible = true;
  tap(war);
  expect(opened.mock.lastCall).toEqual([{ view: 'noopen:联盟战' }]);
  vi.restoreAllMocks();
});

test('groups fold into their buttons, and a change of an activity leaves them folded', () => {
  const { enter, tap, step } = testCity();
  const city: MainCityView = enter();
  const sizes = () => [city.box_top, city.box_right, city.box_bottom].map(({ scaleX, alpha }) => scaleX + alpha);
  tap(city.btn_fold_top);
  step(150);
  city.btnCtrl.Flush();
  expect(sizes()).toEqual([0, 0, 2]);
  tap(city.btn_fold_top);
  tap(city.btn_fold_bottom);
  step(150);
  expect(sizes()).toEqual([2, 2, 0]);
});
