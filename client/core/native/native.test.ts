/*
 * Checks the exchange of messages between the game and the shell around it, and what takes the
 * shell's place when there is none. `bridgeIn` builds an `AppShell` with or without a stubbed
 * host; requests are read from the shell's `call` mock, and answers are played in through the
 * global `onNativeCall`. An answer finds its callback by name: `pay` is answered by `pay-result`.
 * The last tests cover quick games, which have no such shell here.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { NativeEvent } from '../events/GameEvent';
import { SystemEvents } from '../events/SystemEvents';
import { quickGamePlatform } from './getNative';
import { MiniGameNative } from './MiniGameNative';
import { AppShell } from './NativeBridge';
import type { NativeMessage } from './NativeHost';

const globals = globalThis as { onNativeCall?: (answer: NativeMessage) => void };
const names = { call: 'onJsCall', callWithBack: 'onJsCallWithBack' };
const callback = () => vi.fn((_answer?: NativeMessage) => {});

beforeEach(() => {
  for (const level of ['log', 'warn'] as const) vi.spyOn(console, level).mockReturnValue();
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
  // `unstubAllGlobals` restores only what `stubGlobal` has set, so this one is removed by hand.
  delete globals.onNativeCall;
});

function bridgeIn(shell?: object): AppShell {
  // The host has to be in place before the `AppShell` is made, so that it can be found from the
  // constructor on.
  if (shell) vi.stubGlobal('hostRuntime', { create: () => shell, exit: vi.fn() });
  return new AppShell();
}

test('without a shell every action succeeds at once', () => {
  const native = bridgeIn();
  const done = callback();
  native.init('Shell', {}, names, done);
  native.callWithBackLater('login', done, { a: 1 });
  expect(done.mock.calls).toEqual([[{ __action: 'init-result', code: 0 }], [{ __action: 'login-result', code: 0 }]]);
  expect([native.inNative(), native.bridge]).toEqual([false, undefined]);
});

test('a shell answers later, by the name of the action', () => {
  // Only the first call is refused. The bridge is expected to repeat `init` without its argument,
  // and then to send the action as a message through `names.call`.
  const call = vi.fn().mockReturnValueOnce('java.lang.NoSuchMethodException: init');
  const native = bridgeIn({ call });
  native.init('Shell', { version: '1' }, names, callback());
  expect(call.mock.calls).toEqual([['init', '{"version":"1"}'], ['init'], ['onJsCall', '{"__action":"init"}']]);

  const [first, third] = [callback(), callback()];
  // Asking for `pay` again replaces `first`, which never hears an answer. `second` asks anew while
  // it is being called, so its own entry must be gone before it runs: clearing the entry
  // afterwards would lose `third`. Code 2 finds nobody waiting.
  const second = vi.fn(() => native.callWithBackLater('pay', third));
  native.callWithBackLater('pay', first);
  native.callWithBackLater('pay', second);
  globals.onNativeCall!({ __action: 'pay-result', code: 0 });
  globals.onNativeCall!({ __action: 'pay-result', code: 1 });
  globals.onNativeCall!({ __action: 'pay-result', code: 2 });
  expect([first, second, third].map((one) => one.mock.calls.length)).toEqual([0, 1, 1]);
  expect(third).toHaveBeenCalledWith({ __action: 'pay-result', code: 1 });
});

test('a callback that asks again with itself hears the next answer too', () => {
  const native = bridgeIn({ call: vi.fn() });
  native.init('Shell', {}, names, callback());
  // The same function is registered again, so comparing callbacks after the call could not tell
  // the new request from the old one. Code 1 asks again, the first 0 does not, and the last 0 goes
  // unheard: two calls.
  const retry = vi.fn((answer?: NativeMessage): unknown => answer?.code && native.callWithBackLater('login', retry));
  native.callWithBackLater('login', retry);
  for (const code of [1, 0, 0]) globals.onNativeCall!({ __action: 'login-result', code });
  expect(retry).toHaveBeenCalledTimes(2);
});

test('tokens reach the shell, but no log', () => {
  const call = vi.fn();
  const native = bridgeIn({ call });
  native.init('Shell', {}, names, callback());
  native.call('login', { token: 'abc' });
  native.log('login-result', { data: { token: 'abc' } });
  globals.onNativeCall!({ __action: 'login-result', token: 'abc' });
  // Calls without a text are dropped, and the last two texts are those after `init`. The shell
  // gets the real token with `login`, but the masked one in the log message.
  const texts = call.mock.calls.map(([, text]) => text).filter(Boolean);
  expect(texts.slice(-2)).toEqual([
    '{"token":"abc","__action":"login"}',
    '{"level":"LOG","flag":"login-result","data":{"data":{"token":"***"}},"__action":"send-log"}',
  ]);
  expect(JSON.stringify(vi.mocked(console.log).mock.calls)).not.toContain('abc');
});

test('script errors are reported with their stack', () => {
  const call = vi.fn();
  const native = bridgeIn({ call });
  native.init('Shell', {}, names, callback());
  const error = new TypeError('x');
  // One frame names its method and one does not. The address contains colons too, so only the last
  // two numbers are line and column.
  error.stack = 'TypeError: x\n    at MailLayer.open (http://a/js/game.js:12:34)\n    at http://a/js/game.js:5:6';
  native.onError(error);
  // Nothing may be sent for null: the last call read below must still be the one for the
  // `TypeError`.
  native.onError(null);
  expect(JSON.parse(call.mock.lastCall![1])).toEqual({
    __action: 'jsError',
    message: 'TypeError: x',
    formatStack: [
      { method: 'MailLayer.open', cls: 'http://a/js/game.js', line: 12, col: 34 },
      { method: '', cls: 'http://a/js/game.js', line: 5, col: 6 },
    ],
  });
});

test('a quick game answers itself', () => {
  const [done, heard] = [callback(), callback()];
  SystemEvents.on(NativeEvent.NativeCall, heard, heard);
  new MiniGameNative().callWithBackLater('login', done);
  for (const one of [done, heard]) expect(one).toHaveBeenCalledExactlyOnceWith({ __action: 'login-result', code: 0 });
});

// The first text contains `QuickGame` as well, yet must give 4 and not 2, so the order of the
// checks matters. A bare `huawei` is not enough for 1.
test.each([
  ['OPPO QuickGame MiniGame', 4],
  ['a QuickGame', 2],
  ['a VVGame', 3],
  ['com.huawei.fastapp', 1],
  ['x.huawei', undefined],
  ['Chrome', undefined],
])('%s', (userAgent, platform) => {
  expect(quickGamePlatform(userAgent)).toBe(platform);
});
