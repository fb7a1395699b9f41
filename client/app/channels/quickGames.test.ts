/*
 * Runs the phone makers' SDKs against recording scripts, from the login to the payment. Each test
 * gets new scripts, settings and a player; `start` builds an SDK by its channel name and collects
 * the login and logout events it emits. The expectations then compare those events, and the calls
 * the scripts have noted in `asked`, with what each channel is to receive.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { OrderResponse } from '../../../protocol/messages';
import { Channel } from '../../core/config/Channel';
import { GameConfig } from '../../core/config/GameConfig';
import { SdkEvent } from '../../core/events/GameEvent';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { MiniGameNative } from '../../core/native/MiniGameNative';
import { PlayerProfile } from '../../core/state/PlayerProfile';
import { startTestStage } from '../../engine/recorder/testStage';
import { SdkModule } from '../sdk/SdkModule';
import { channelScripts } from './channelScripts';
import { StandInFastScript, StandInMixScript } from './standInScripts';
import { standInSettings } from './standInSettings';

/**
 * The SDKs find their script through `channelScripts`, which is emptied after each test.
 */
let mix: StandInMixScript;
let fast: StandInFastScript;

beforeEach(() => {
  for (const level of ['log', 'trace'] as const) vi.spyOn(console, level).mockReturnValue();
  mix = new StandInMixScript();
  fast = new StandInFastScript();
  GameConfig.channels = standInSettings;
  // Built anew for each test because the constructor of the Huawei SDK writes into this very
  // object: it changes `target` and the url of `clientParam_prod`.
  GameConfig.host = {
    target: 'prod',
    prod_hw: { url: 'https://huawei.example' },
    prod: { url: 'https://all.example' },
    clientParam_prod: { url: 'http://params.example', url_https: 'https://params.example' },
    pay: { url: 'https://pay.example' },
  };
  ServiceHub.native = new MiniGameNative();
  // The code `p7` is what the expectations below look for as the id of the role.
  const info = Object.assign(new PlayerProfile(), { code: 'p7', name: '云中', power: 9, createTime: 5 });
  info.gameServer = { id: 3, offset: 100, name: '103服' };
  ServiceHub.player = { info };
});
afterEach(() => {
  delete channelScripts.BWMIX;
  delete channelScripts.BWFAST;
  vi.restoreAllMocks();
});

/** An SDK, and what it tells of logging in and out. */
function start(name: string) {
  const { step } = startTestStage();
  const sdk = SdkModule.genSDK({ name, channel: 'somewhere' });
  const told: unknown[][] = [];
  for (const event of [SdkEvent.LOGIN_RESULT, SdkEvent.LOGOUT_RESULT])
    sdk.on(event, told, (answer) => told.push([event, answer]));
  // The two awaits let the promise of `start` settle and its continuation run before the stage
  // moves on. `splice(0)` empties the list, so each call returns only what was told since the last
  // one.
  const arrived = async () => {
    await Promise.resolve();
    await Promise.resolve();
    step(50);
    return told.splice(0);
  };
  return { sdk, arrived };
}

// Only Huawei has another address, because its constructor sets the target to `prod_hw` and the
// url is taken from that entry of the host settings.
test.each([
  ['fast_huaweih5', 'https://huawei.example/login'],
  ['fast_xiaomi', 'https://all.example/login'],
  ['fast_oppo', 'https://all.example/login'],
  ['fast_vivo', 'https://all.example/login'],
])('%s logs in with what its script tells, in the name of the publisher', async (name, url) => {
  const { sdk, arrived } = start(name);
  // The channel `somewhere` that `start` asks for does not survive: the base class replaces the
  // settings with the publisher's name and the channel of the class.
  expect([Channel.CUR_CHANNEL, GameConfig.sdk]).toEqual([name, { name: 'brenwick', channel: name }]);
  sdk.login();
  expect(await arrived()).toMatchObject([['sdkLoginResult', { code: 0, uid: 'new' }]]);
  // The account comes from `userName` in one script and from `uname` in the other, yet ends in the
  // same field.
  const user = { uid: 'new', token: 'of-the-channel', account: '测试玩家' };
  expect(sdk.loginData).toEqual({ business: 'brenwick', subChannel: name, ...user });
  expect([sdk.getSvrUrl('login'), sdk.nativeLogin]).toEqual([url, true]);
});

test('Huawei asks for the parameters of the client over an encrypted line', () => {
  start('fast_huaweih5');
  expect([GameConfig.host.target, GameConfig.host.clientParam_prod?.url]).toEqual([
    'prod_hw',
    'https://params.example',
  ]);
});

test.each([
  ['fast_xiaomi', 'XIAOMI_FAST', 'xiaomi'],
  ['fast_oppo', 'OPPO_FAST', 'oppo'],
  ['fast_vivo', 'VIVO_FAST', 'vivo'],
] as const)('%s opens the shared script with names of its own, once', async (name, channel, maker) => {
  const { sdk, arrived } = start(name);
  // The second login finds `inited` set and skips the start, so `initBw` is expected once only.
  for (let i = 0; i < 2; i++) {
    sdk.login();
    await arrived();
  }
  const { appID, openKey, productNo } = standInSettings.fast;
  expect(fast.asked).toEqual([['initBw', { appID, openKey, productNo, ...standInSettings.fast[maker], channel }]]);
});

// One channel for each of the two scripts is enough here, since the oppo and vivo classes differ
// from Xiaomi's only in the maker they pass.
describe.each(['fast_huaweih5', 'fast_xiaomi'])('%s', (name) => {
  const script = () => (name === 'fast_huaweih5' ? mix : fast);

  test('tells a failure with a text, so that the player can try again', async () => {
    const { sdk, arrived } = start(name);
    // When the start fails, the base class hands over no message, so any text that is not empty
    // will do. A refusal by the login itself has to arrive word for word.
    for (const [refusal, message] of [
      ['init', expect.toSatisfy(Boolean)],
      ['账号已冻结', '账号已冻结'],
    ]) {
      script().refusal = refusal;
      sdk.login();
      expect(await arrived()).toEqual([['sdkLoginResult', { code: expect.toSatisfy(Boolean), message }]]);
    }
    // The same SDK has to recover: a failed start leaves `inited` false, so the next login starts
    // the script again.
    script().refusal = undefined;
    sdk.login();
    expect(await arrived()).toMatchObject([['sdkLoginResult', { code: 0 }]]);
  });

  test('leaves, and lets somebody else in', async () => {
    const { sdk, arrived } = start(name);
    sdk.logout();
    expect(await arrived()).toMatchObject([['sdkLogoutResult', { code: 0 }]]);
    sdk.switchAccount();
    expect(await arrived()).toMatchObject([['sdkLoginResult', { uid: 'new' }]]);
    // One logout comes from `logout` and one from `switchAccount`, which tells of the new login
    // but emits no logout event.
    expect(script().asked.filter(([call]) => call === 'logout')).toHaveLength(2);
  });

  test('does not start without its script or its settings', () => {
    GameConfig.channels = {};
    expect(() => start(name)).toThrow('channels.');
    // The settings are still empty here, but the script field is initialised first, so the error
    // now names the script.
    delete channelScripts.BWMIX;
    delete channelScripts.BWFAST;
    expect(() => start(name)).toThrow('BW');
  });
});

/**
 * Neither table of role names mentions these fields, so they reach both scripts under their shared
 * names.
 */
const sharedRole = { partyname: '无', balanceid: 1, profession: '无' };

test('Huawei gets roles and orders under its own names', () => {
  const { sdk } = start('fast_huaweih5');
  sdk.submitPlayerData('levelUp');
  pay(sdk);
  // Reports and orders use the same five names here, so one object serves both expectations.
  const role = { server_id: 3, server_name: '103服', role_id: 'p7', role_name: '云中', role_level: 1 };
  expect(mix.asked).toEqual([
    ['logRole', expect.objectContaining({ ...sharedRole, ...role, power: 9, reborn_level: 0, type: 'levelUp' })],
    [
      'showPay',
      {
        ...role,
        productNo: standInSettings.huawei.productNo,
        amount: 600,
        orderId: 'o1',
        userpara: '{"orderId":"o1"}',
        productName: '60仙玉',
        productId: 90003,
        callbackUrl: 'https://pay.example',
      },
    ],
  ]);
  // Renaming has to move a field, not copy it: the old name must be gone.
  for (const old of ['zoneid', 'roleid', 'rolelevel']) expect(mix.asked[0]![1]).not.toHaveProperty(old);
});

test('the other makers get roles and orders under theirs, and the moment as a number', () => {
  const { sdk } = start('fast_vivo');
  // `elsewhere` has no number, so the script gets null for it, which reads as undefined in the
  // list below.
  for (const scene of ['enterServer', 'createRole', 'levelUp', 'exitServer', 'elsewhere']) sdk.submitPlayerData(scene);
  expect(fast.asked.map(([, role]) => (role as { actionType: number } | null)?.actionType)).toEqual([
    0,
    1,
    2,
    3,
    undefined,
  ]);
  const role = { zoneId: 3, zoneName: '103服', openId: 'p7', roleId: 'p7', roleName: '云中', rolelevel: 1 };
  const rest = { vipLevel: 0, powerValue: 9, createRoleTimestamp: 5, gender: 0 };
  expect(fast.asked[0]![1]).toMatchObject({ ...sharedRole, ...role, ...rest });
  for (const old of ['zoneid', 'roleid', 'vip', 'power']) expect(fast.asked[0]![1]).not.toHaveProperty(old);

  // Drops the five reports in place, so that the payment is the only call left to compare.
  fast.asked.length = 0;
  pay(sdk);
  const order = { orderId: 'o1', userpara: '{"orderId":"o1"}', callbackUrl: 'https://pay.example' };
  const goods = { productNo: standInSettings.fast.productNo, price: 600, orderName: '60仙玉' };
  expect(fast.asked).toEqual([['payBw', { ...order, ...goods, server_id: 3, role_id: 'p7' }]]);
});

/** The order has come. */
function pay(sdk: object): void {
  // The order travels as JSON text inside the response, and the SDK parses it.
  const orderinfo = JSON.stringify({ myorderid: 'o1', goodsprice: 600, goodsid: 90003 });
  // The method is protected, so it is fetched by name and called with the SDK as its `this`.
  const answer = Reflect.get(sdk, 'onGetOrderInfoResult') as (goods: object, response: OrderResponse) => void;
  answer.call(sdk, { id: 90003, name: '60仙玉' }, OrderResponse.of({ orderinfo }));
}
