/*
 * Drives the hooks the way a shell does: a test lays orderExt or JavaFuncs on the global object,
 * calls a hook and reads the effect from GameData, the collected tips or a spy. A new AppShell and
 * an empty tip list come before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GameEvent, PayEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { AppShell } from '../../core/native/NativeBridge';
import { GameData } from '../../core/state/GameData';
import { hostHooks } from './hostHooks';

const page = globalThis as { orderExt?: object; JavaFuncs?: object };
const tips: string[] = [];

beforeEach(() => {
  tips.length = 0;
  SystemEvents.on(GameEvent.SHOW_TIP_LAYER, tips, (text: string) => tips.push(text));
  ServiceHub.native = new AppShell();
  // Vitest runs the returned function after the test, so no page property leaks into the next one.
  return () => {
    delete page.orderExt;
    delete page.JavaFuncs;
  };
});

test('a payment that the shell hands over twice is kept once', () => {
  for (const developerPayload of ['a', 'a', 'b']) {
    // A new object each round: the second 'a' is dropped for its equal developerPayload, not for
    // being the same object.
    page.orderExt = { developerPayload };
    hostHooks.sendOrderExt();
  }
  expect(GameData.OrderExtList).toEqual([{ developerPayload: 'a' }, { developerPayload: 'b' }]);
});

test('an answer goes to the shell as it is, and outside of it the player hears why not', () => {
  hostHooks.orderExtResponse('data');
  expect(tips).toEqual([expect.stringMatching(/^验证订单失败 {2}./)]);
  const call = vi.fn();
  // Already set, so the `??=` in orderExtResponse keeps it and does not ask the native bridge.
  page.JavaFuncs = { call };
  hostHooks.orderExtResponse('data');
  expect(call).toHaveBeenCalledExactlyOnceWith('orderExtResponse', 'data');
});

test.each(['__payError', '__payClose'] as const)('after %s nobody waits for the payment', (hook) => {
  const told = vi.fn();
  SystemEvents.on(PayEvent.ORDER_INFO, told, told);
  hostHooks[hook]();
  // One call with null as its only argument, from clearing currOrder, and one tip.
  expect([told.mock.calls, tips.length]).toEqual([[[null]], 1]);
});
