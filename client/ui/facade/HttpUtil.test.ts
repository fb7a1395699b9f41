/*
 * Sends requests through a function given to sendThrough instead of the network, and checks both
 * what goes out and what the listeners receive.
 */
import { expect, test, vi } from 'vitest';
import { sendThrough } from '../../engine/loading/http';
import { HttpUtil } from './HttpUtil';

test.each([
  ['a text as it is', 'a b&c', {}, 'a b&c'],
  ['fields as JSON', { shenhe: 1 }, {}, '{"shenhe":1}'],
  ['fields as pairs', { name: '一&二', n: 1 }, { paramForm: 'text' }, 'name=%E4%B8%80%26%E4%BA%8C&n=1'],
] as const)('sends %s', async (_what, param, options, body) => {
  const sent: RequestInit[] = [];
  sendThrough(async (_url, request) => {
    sent.push(request);
    // The listener gets this as an object, since the response type is json unless an option says
    // otherwise.
    return new Response('{"result":0}');
  });
  const answer = await new Promise((resolve) => {
    HttpUtil.send('https://host/param', param, { method: 'post', onComplete: { func: resolve }, ...options });
  });
  // The content type is the same in all three rows: only a text sent as raw bytes has another
  // default.
  expect([answer, sent[0]!.body, new Headers(sent[0]!.headers).get('content-type')]).toEqual([
    { result: 0 },
    body,
    'application/x-www-form-urlencoded',
  ]);
});

test('tells of a failure, and logs no password', async () => {
  const log = vi.spyOn(console, 'debug').mockReturnValue();
  sendThrough(async () => new Response('', { status: 500, statusText: 'broken' }));
  const error = await new Promise((resolve) => {
    HttpUtil.send('https://host/login', { password: 'geheim' }, { method: 'post', onError: { func: resolve } });
  });
  expect(error).toBe('500 broken');
  // Searches everything that was logged, as send also logs the parameters, once withoutSecrets has
  // been over them.
  expect(JSON.stringify(log.mock.calls)).not.toContain('geheim');
});
