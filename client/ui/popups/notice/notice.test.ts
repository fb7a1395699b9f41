/*
 * Tests the notices, the task texts and the battle power counter on a test stage, with a test net
 * and stepped time. Before each test a new stage and a table of four tasks are set up, and
 * NoticeMgr and TaskMgr are added to a node as scripts, which creates the banner and registers the
 * task handler. The tests that look at the banner find its ToastCtrl among the children of the
 * stage, and views.step moves them through its showing and hiding.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { TipsDdialogNotifyType } from '../../../../protocol/kinds';
import { TipsDialogNotification } from '../../../../protocol/messages';
import { ToastCtrl } from '../../../biz/common/component/ToastCtrl';
import { openTables } from '../../../core/cfg/testTables';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { Res } from '../../../core/res/Res';
import { classes } from '../../../engine/base/classes';
import { Node } from '../../../engine/nodes/node';
import { UI_SHOW_TYPE } from '../../tables/UIConst';
import { startTestViews, type TestViews } from '../../view/testView';
import { ViewMgr } from '../../view/ViewMgr';
import { startTestNet } from '../testNet';
import { FightValueLayer } from './FightValueLayer';
import { NoticeMgr } from './NoticeMgr';
import { TaskMgr } from './TaskMgr';

let views: TestViews;
let net: ReturnType<typeof startTestNet>;

/**
 * By default a daily task whose text has neither N nor x, so that getTaskInfo adds the number and
 * the unit; `more` replaces single fields.
 */
const task = (id: number, more: object = {}) => ({
  id,
  type: 0,
  finish: 1001,
  finishref: [3],
  descriptio1: '进行召唤',
  description2: '次',
  ...more,
});

beforeEach(() => {
  views = startTestViews();
  classes.add('biz/common/component/ToastCtrl', ToastCtrl);
  openTables({
    [Res.CONFIG.TASK]: {
      1: task(1),
      2: task(2, { type: 1 }),
      3: task(3, { descriptio1: '获得N件x色装备', finishref: [3, 5] }),
      250000: task(250000, { descriptio1: '获得N件' }),
    },
  });
  net = startTestNet();
  const root = views.stage.addChild(new Node());
  root.addScript(NoticeMgr);
  root.addScript(TaskMgr);
});

test('the handler of a kind of notice runs on its caller', () => {
  const [func, caller] = [vi.fn(() => null), {}];
  // Any type but 0 would do: getNoticeInfo returns null for a type or number of 0 before it looks
  // for a handler.
  NoticeMgr.regNoticeInfoHandler(77, { func, caller });
  NoticeMgr.getNoticeInfo(77, 5);
  expect([func.mock.contexts[0] === caller, func.mock.calls]).toEqual([true, [[5]]]);
});

test('notices wait for the game, then come one after the other', () => {
  const toast = views.stage.children.flatMap((child) => child.script(ToastCtrl) ?? [])[0]!;
  const shown = () => (toast.isShow ? [toast.title.text, toast.msg.text] : null);
  // Outside the game all three go to the pool. Entering shows the first, and each 'complete' of
  // the toast page fetches the next.
  net.answer(TipsDialogNotification, { type: TipsDdialogNotifyType.dailyTask, intListPram: [1, 2, 3] });
  expect(shown()).toBeNull();
  SystemEvents.event(GameEvent.IN_GAME);
  expect(shown()).toEqual(['日常完成', '进行召唤3次']);
  views.step(3100);
  expect(shown()).toEqual(['成就完成', '进行召唤3次']);
  views.step(3100);
  expect(shown()).toEqual(['日常完成', '获得3件5色装备']);
  views.step(3100);
  expect(shown()).toBeNull();
});

test('a banner opens a link, or a view with its arguments; what cannot be opened does not show', () => {
  const toast = views.stage.children.flatMap((child) => child.script(ToastCtrl) ?? [])[0]!;
  SystemEvents.event(GameEvent.IN_GAME);
  const opened = vi.fn();
  SystemEvents.on(GameEvent.OPEN_FUNC, opened, opened);
  // Hides the banner at once after the tap, as a notice given while one is shown would go to the
  // pool. The splice empties the recorded calls, so each tap reports its own request, or
  // undefined.
  const tapped = () => {
    views.step(500);
    views.tap(toast.boxRoot);
    NoticeMgr.hideToastTop(true);
    return opened.mock.calls.splice(0)[0]?.[0];
  };
  const { TYPE_SHOW_TRUE: showType } = UI_SHOW_TYPE;
  NoticeMgr.toastTop('飞书', '新的来信', 'mail.png', { name: 'MailLayer' });
  expect(tapped()).toEqual({ name: 'MailLayer', showType });
  NoticeMgr.toastTop('坊市', '新货', { name: 'ShopLayer', icon: 'shop.png' }, [2]);
  expect(tapped()).toEqual({ name: 'ShopLayer', icon: 'shop.png', args: [2], showType });
  // A link that is an array is turned away with a warning: it is neither shown nor put in the
  // pool. The cast gets it past the types.
  NoticeMgr.toastTop('飞书', '新的来信', 'mail.png', ['MailLayer'] as never);
  expect(toast.isShow).toBe(false);
});

test('some tasks say all by themselves', () => {
  // The id lies between 200000 and 300000, so the N stays.
  expect(TaskMgr.getNoticeInfo(250000)!.msg).toBe('获得N件');
});

test('battle power counts to its new value, fades, and takes what came meanwhile in one', () => {
  const counter = ViewMgr.genViewSync(FightValueLayer, UI_SHOW_TYPE.TYPE_ADD_CHILD, 12_000)!;
  const shown = () => (counter.visible ? [counter.fot_fight.value, counter.fot_change.value] : null);
  expect(shown()).toBeNull();
  counter.SetArray(1000, 3000);
  expect(shown()).toEqual(['1000', '+3000']);
  // 3000 in 30 steps is 100 for each tick of 20 ms, so 300 ms bring it near 2500; the bounds allow
  // for a few ticks either way.
  views.step(300);
  const [half] = shown()!;
  expect(Number(half)).toBeGreaterThan(2000);
  expect(Number(half)).toBeLessThan(3000);
  // The count ends after 600 ms, so at 700 the fade is under way and the layer is still visible.
  views.step(400);
  expect(shown()).toEqual(['4000', '+3000']);
  counter.SetArray(4000, 100);
  counter.SetArray(4100, 500);
  // At 1700 ms the fade is over, but the pause runs until about 2000, so the old value still
  // stands.
  views.step(1000);
  expect(shown()![0]).toBe('4000');
  // At 2150 ms the next count has begun, with both changes in one.
  views.step(450);
  expect(shown()![1]).toBe('+600');
  // The second run needs about 2000 ms for count, fade and pause; as nothing waits after it, the
  // layer hides.
  views.step(2600);
  expect(shown()).toBeNull();
  counter.SetArray(1000, -45);
  expect(shown()![1]).toBe('-45');
  // Steps of -2 take 23 ticks, about 460 ms.
  views.step(600);
  expect(shown()![0]).toBe('955');
});
