/*
 * Drives the SDKs that `SdkModule.genSDK` makes, with a scripted app shell or in a plain browser.
 * `start` wires native, configuration and SDK together and collects in `told` what the SDK emits.
 * A test that wants a shell creates its `TestShell` before `start`, because the constructor puts
 * the host runtime on the page. From then on the test calls the SDK, reads what the shell was
 * asked, and answers in its place.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { OrderResponse } from '../../../protocol/messages';
import { Channel } from '../../core/config/Channel';
import { GameConfig } from '../../core/config/GameConfig';
import { SdkEvent } from '../../core/events/GameEvent';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { AppShell } from '../../core/native/NativeBridge';
import { PlayerProfile } from '../../core/state/PlayerProfile';
import { startTestStage } from '../../engine/recorder/testStage';
import { SdkModule } from './SdkModule';
import { TestShell } from './testShell';

const names = { call: 'onJsCall', callWithBack: 'onJsCallWithBack' };
/**
 * Shared with `start` and the clean-up; it stays undefined in tests that play in a plain browser.
 */
let shell: TestShell | undefined;

beforeEach(() => {
  // Errors are left out of the list, so they still show in the test's output.
  for (const level of ['log', 'trace', 'info', 'warn'] as const) vi.spyOn(console, level).mockReturnValue();
});
afterEach(() => {
  // Takes the host runtime off the page again; otherwise the next test without a shell would still
  // find one.
  shell?.leave();
  shell = undefined;
  vi.restoreAllMocks();
});

/** An SDK, and what it tells. */
function start(name: string, channel = '') {
  const stage = startTestStage();
  const native = new AppShell();
  native.init('Shell', {}, names, () => {});
  ServiceHub.native = native;
  GameConfig.sdk = { name, channel };
  const sdk = SdkModule.genSDK(GameConfig.sdk);
  const told: unknown[][] = [];
  // One listener for each event, so `told` keeps the order in which different events were emitted.
  for (const event of Object.values(SdkEvent)) sdk.on(event, told, (answer) => told.push([event, answer]));
  // Drops what was asked during the set-up, so that tests see just the requests they cause
  // themselves.
  shell?.actions();
  return { ...stage, sdk, told };
}

test('the account service: a configured name, an address, or a host', () => {
  const { sdk } = start('kroqa');
  GameConfig.host = { target: '', prod: { url: 'http://accounts.example/game/' } };
  // A configured name gives its url, and a full address is kept. A bare host gets https, but
  // localhost and numeric addresses get http, and a host without a port gets 18001.
  // `10.example.com` begins like a numeric address and still counts as a name.
  const urls: Record<string, string> = {
    prod: 'http://accounts.example/game/login',
    'https://other.example:99': 'https://other.example:99/login',
    'game.example': 'https://game.example:18001/login',
    '10.example.com:80': 'https://10.example.com:80/login',
    'localhost:9000': 'http://localhost:9000/login',
    '192.168.1.5': 'http://192.168.1.5:18001/login',
    '[::1]:7': 'http://[::1]:7/login',
  };
  const found = Object.keys(urls).map((target) => {
    sdk.svrHost = target;
    return [target, sdk.getSvrUrl('login')];
  });
  expect(Object.fromEntries(found)).toEqual(urls);
  // Setting `svrHost` writes through to the configuration, so the last target of the loop remains
  // there.
  expect(GameConfig.host.target).toBe('[::1]:7');
});

// An unknown SDK name falls back to the one called `web`, whatever the channel is.
test.each([
  ['kroqa', '', { name: 'kroqa' }, false],
  ['unknown', 'web', { name: 'web' }, true],
  ['brenwick', 'SAMSUNG', { name: 'SAMSUNG', schannel: 'SAMSUNG' }, true],
])('the SDK %s in the channel "%s"', (name, channel, currChannel, nativeLogin) => {
  const { sdk } = start(name, channel);
  expect([sdk.currChannel, sdk.nativeLogin, Channel.CUR_CHANNEL]).toEqual([currChannel, nativeLogin, currChannel.name]);
  expect(sdk.loginViewCfg?.silentClose ?? false).toBe(channel === 'SAMSUNG');
});

test('the shell logs in; of its answers within a frame the last one counts', () => {
  shell = new TestShell();
  const { sdk, told, step } = start('brenwick', 'web');
  sdk.login();
  expect(shell.actions()).toEqual(['initSDK']);
  shell.answer('initSDK', { code: 0 });
  sdk.login();
  // One login waited for `initSDK` and goes out after its answer; the second call adds the other.
  expect(shell.actions()).toEqual(['login', 'login']);
  shell.answer('login', { code: 0, uid: '1', token: 'old' });
  shell.answer('login', { code: 0, uid: '2', token: 'new', key: 'name', authState: 0 });
  shell.answer('switch-account', { code: 0 });
  // Answers are held back until the next frame, so nothing has been told yet.
  expect(told).toEqual([]);
  step(50);
  expect(told).toEqual([
    ['sdkLoginResult', expect.objectContaining({ uid: '2' })],
    ['sdkSwitchAccountResult', expect.objectContaining({ code: 0 })],
  ]);
  // `account` comes from the answer's `key`, while `business` and `subChannel` come from the
  // configuration.
  expect(sdk.loginData).toEqual({ business: 'brenwick', subChannel: 'web', uid: '2', token: 'new', account: 'name' });

  // The real name was not shown yet.
  const done = vi.fn();
  // False means that the answer is still to come; `done` is kept and called when it does.
  expect(sdk.autonymAuth(done)).toBe(false);
  shell.answer('autonymAuth', { code: 0 });
  // The elements are evaluated from left to right: the calls are counted before `autonymAuth` is
  // asked again.
  expect([done.mock.calls.length, sdk.autonymAuth(done)]).toEqual([1, true]);
});

test('a shell that cannot start its SDK fails the login instead of leaving it waiting', () => {
  shell = new TestShell();
  const { sdk, told } = start('brenwick', 'web');
  sdk.login();
  shell.answer('initSDK', { code: 5 });
  // This failure is told at once, without a step of the stage.
  expect(told).toEqual([['sdkLoginResult', { code: 5, message: '登录异常，请重新登录' }]]);
  // Empties the record of the first `initSDK`, so the list below shows that a failed start is
  // tried again at the next login.
  shell.actions();
  sdk.login();
  expect(shell.actions()).toEqual(['initSDK']);
});

test('the shell gets the player and the orders', () => {
  shell = new TestShell();
  const { sdk } = start('brenwick', 'web');
  const info = Object.assign(new PlayerProfile(), { name: '云中', power: 7 });
  // `balancenum` below is this 12, read through the profile's wallet.
  info.diamondNum = 12;
  ServiceHub.player = { info };
  sdk.submitPlayerData('enterGame');
  const orderinfo = JSON.stringify({ myorderid: 'o1', goodsprice: 600 });
  // `Reflect.get` reaches the method past its access modifier; the method comes unbound, hence
  // `pay.call(sdk, ...)`.
  const pay = Reflect.get(sdk, 'onGetOrderInfoResult') as (goods: object, response: OrderResponse) => void;
  pay.call(sdk, { id: 1, name: '60仙玉' }, OrderResponse.of({ orderinfo }));
  // `asked` holds whole messages, where `actions()` would give their names and empty the list.
  expect(shell.asked).toEqual([
    expect.objectContaining({
      __action: 'submitPlayerInfo',
      type: 'enterGame',
      rolename: '云中',
      balancenum: 12,
      partyname: '无',
      partyroleid: 0,
    }),
    { __action: 'pay', orderId: 'o1', orderName: '60仙玉', price: 600, userpara: '{"orderId":"o1"}', payTitle: '1' },
  ]);
});

test('a plain browser reports nobody, and its log-out succeeds', () => {
  const { sdk, told, step } = start('kroqa');
  // Without a shell there is no role data to log, and the real-name check counts as passed.
  expect([sdk.getRoleLogData('enterGame'), sdk.autonymAuth()]).toEqual([undefined, true]);
  sdk.logout();
  step(50);
  expect(told).toEqual([['sdkLogoutResult', { __action: 'logout-result', code: 0 }]]);
});
