/*
 * Drives a banner through its whole life on a test stage and checks position, visibility and the
 * number of complete events after each step of time. The page gives 400 ms for a slide and 2200 ms
 * for the hold, so an undisturbed run lasts 3000 ms. Three banners follow on one page: one runs
 * out, one is sent away by sliding, one is cut off at once.
 */
import { expect, test, vi } from 'vitest';
import { GameEvent } from '../../../core/events/GameEvent';
import { SystemEvents } from '../../../core/events/SystemEvents';
import { classes } from '../../../engine/base/classes';
import { startTestStage } from '../../../engine/recorder/testStage';
import { ToastCtrl } from './ToastCtrl';
import { UI_toast } from './toast.page';

classes.add('biz/common/component/ToastCtrl', ToastCtrl);

test('a banner slides in, stays, opens its view when tapped and slides out again', () => {
  const { stage, step, tap } = startTestStage(640, 1500);
  const page = stage.addChild(new UI_toast());
  const toast = page.script(ToastCtrl)!;
  const ended = vi.fn();
  const opened = vi.fn();
  page.on('complete', ended, ended);
  SystemEvents.on(GameEvent.OPEN_FUNC, opened, opened);
  expect(toast.isShow).toBe(false);

  toast.toast('日常完成', '登录1次', 'tongyong/icon_task1.png', { name: 'TaskLayer', args: [0] });
  expect(page.box_root.y).toBe(-106);
  step(500);
  // 1500 high, the game area takes 1280 of it.
  expect([page.y, page.box_root.y, page.lab_title.text]).toEqual([110, 8, '日常完成']);
  tap(page.box_root);
  expect(opened).toHaveBeenCalledWith({ name: 'TaskLayer', args: [0], showType: 3 });
  step(2000);
  expect([toast.isShow, ended.mock.calls.length]).toEqual([true, 0]);
  // 500 + 2000 ms was still inside the hold, which ends at 2600; these 600 lead to 3100, past the
  // end at 3000.
  step(600);
  expect([toast.isShow, ended.mock.calls.length]).toEqual([false, 1]);

  toast.toast('成就完成', '', '', null);
  step(500);
  toast.hide();
  step(450);
  expect([toast.isShow, ended.mock.calls.length]).toEqual([false, 2]);
  toast.toast('三', '');
  toast.hide(true);
  // The stopped timeline must not finish later and send a fourth event.
  step(5000);
  expect(ended).toHaveBeenCalledTimes(3);
});
