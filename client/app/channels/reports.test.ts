/*
 * Checks what leaves the game for others: the digest, the moments reported to the channel, and the
 * signed records for the aggregator. Node's own MD5 is the measure for the digest and the
 * signatures, while a replaced sender catches the requests, so nothing goes over the network.
 */
import { createHash } from 'node:crypto';
import { beforeEach, expect, test, vi } from 'vitest';
import { PlayerRecord } from '../../../protocol/messages';
import { openTables } from '../../core/cfg/testTables';
import { GameConfig } from '../../core/config/GameConfig';
import { GameEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { Res } from '../../core/res/Res';
import { GameData } from '../../core/state/GameData';
import { PlayerProfile } from '../../core/state/PlayerProfile';
import { sendThrough } from '../../engine/loading/http';
import { DataTracker } from './DataTracker';
import { md5 } from './md5';
import { ZorvRecorder } from './ZorvRecorder';

beforeEach(() => {
  // Vitest runs the returned function after each test. The spy also keeps the debug output, which
  // is searched for the key further down.
  const spy = vi.spyOn(console, 'debug').mockReturnValue();
  return () => spy.mockRestore();
});

test('digests of every length around the end of a block', () => {
  // Lengths 0 to 129 pass each point where the padding needs another block: 55 characters still
  // fit into 64 bytes, 56 need 128.
  const texts = Array.from({ length: 130 }, (_, length) => 'fairy-card'.repeat(13).slice(0, length));
  expect(texts.map(md5)).toEqual(texts.map((text) => createHash('md5').update(text, 'latin1').digest('hex')));
});

test('the channel hears of a player who comes, rises and leaves', () => {
  openTables({ [Res.CONFIG.VIPDATA]: { 0: { id: 0 } } });
  const scenes: string[] = [];
  ServiceHub.sdk = { submitPlayerData: (scene: string) => scenes.push(scene) } as never;
  ServiceHub.dataTrakcer = new DataTracker();
  expect(() => new DataTracker()).toThrow('qv.dataTracker');

  // First there is no player at all, then one without an id; neither may be reported.
  SystemEvents.event(GameEvent.EXIT_GAME);
  ServiceHub.player = { info: new PlayerProfile() };
  SystemEvents.event(GameEvent.EXIT_GAME);
  expect(scenes).toEqual([]);

  ServiceHub.player.info.code = 'p7';
  GameData.loadGameData(Object.assign(new PlayerRecord(), { level: 30 }), null);
  SystemEvents.event(GameEvent.ENTER_GAME);
  // Level 30 is the one just loaded, so only the step to 31 counts as a rise.
  GameData.setPlayerLvAndExp(30, 5);
  GameData.setPlayerLvAndExp(31, 0);
  SystemEvents.event(GameEvent.CREATE_CHAR);
  SystemEvents.event(GameEvent.EXIT_GAME);
  expect(scenes).toEqual(['enterServer', 'levelUp', 'createRole', 'exitServer']);
});

const aggregator = {
  appId: 'app',
  unionAppId: 'union',
  openKey: 'a-key',
  userUrl: 'https://users',
  payUrl: 'https://pay',
};

test('the aggregator gets signed records of log-ins and orders', async () => {
  GameConfig.channels = { aggregator };
  const sent: [string, Record<string, string>][] = [];
  sendThrough(async (url, { body }) => {
    sent.push([url, JSON.parse(String(body))]);
    // Failing the payment address sends the second record down the error path.
    if (url.startsWith('https://pay')) throw new Error('unreachable');
    return new Response('{"code":0}');
  });
  // Both callbacks resolve the promise, so it yields the reply or the error text, whichever comes.
  const ending = (post: (callbacks: { success(reply: unknown): void; fail(error: string): void }) => void) =>
    new Promise((resolve) => post({ success: resolve, fail: resolve }));
  const order = { orderNo: 'o1', productNo: '5', amount: 600 };
  expect([
    await ending((callbacks) => ZorvRecorder.loginPost({ code: 'p7' }, callbacks)),
    await ending((callbacks) => ZorvRecorder.payPost(order, callbacks)),
  ]).toEqual([{ code: 0 }, 'unreachable']);
  // Compared as text because the signature covers the exact order of the fields. `isIos` is not
  // set here, hence `p7_undefined`, and the order reuses the id kept by the login before it.
  expect(sent.map(([url, { json }]) => [url, json])).toEqual([
    [
      'https://users/union/miniapp/login',
      '{"simpleCode":"MINIAPP","unionAppId":"union","openUserId":"p7_undefined","nickName":"","adId":""}',
    ],
    [
      'https://pay/union/miniapp/order/submit',
      '{"simpleCode":"MINIAPP","uid":"","unionAppId":"union","openUserId":"p7_undefined","orderNo":"o1","productNo":"5","amount":600,"adId":""}',
    ],
  ]);
  for (const [, { appID, json, ext, sign }] of sent)
    expect(sign).toBe(createHash('md5').update(`${appID}${json}${ext}a-key`).digest('hex'));
  expect(JSON.stringify([sent, vi.mocked(console.debug).mock.calls])).not.toContain('a-key');
});

test('without a key nothing is sent', () => {
  GameConfig.channels = { aggregator: { ...aggregator, openKey: '' } };
  const [send, fail] = [vi.fn(), vi.fn()];
  // `send` is both the sender and the success callback, so its zero calls rule out a request as
  // well as a reported success.
  sendThrough(send);
  ZorvRecorder.loginPost({ code: 'p7' }, { success: send, fail });
  expect([send.mock.calls.length, fail.mock.calls.length]).toEqual([0, 1]);
});
