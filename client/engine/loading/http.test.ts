/*
 * Sends one request per row through a replaced transport and checks that it closes with a single
 * `complete` or `error`. Progress is heard only in the row whose answer states its length.
 */
import { expect, test } from 'vitest';
import { HttpRequest, sendThrough } from './http';

const later = () => new Promise((resolve) => setTimeout(resolve, 5));

test.each([
  [
    'json',
    new Response('{"result":0}', { headers: { 'content-length': '12' } }),
    ['progress 1', 'complete {"result":0}'],
  ],
  ['text', new Response('好'), ['complete "好"']],
  ['json', new Response('<html>'), [expect.stringContaining('error')]],
  ['text', new Response('', { status: 503, statusText: 'Busy' }), ['error "503 Busy"']],
  ['text', new Error('offline'), ['error "offline"']],
] as const)('a %s request ends with one event', async (kind, reply, events) => {
  const heard: string[] = [];
  const sent: unknown[] = [];
  sendThrough(async (url, { method, headers, body }) => {
    sent.push([url, method, new Headers(headers).get('x-a'), body]);
    // Throwing inside the async function rejects its promise, which is how `fetch` tells of a lost
    // connection.
    if (reply instanceof Error) throw reply;
    return reply;
  });
  const request = new HttpRequest();
  for (const event of ['progress', 'complete', 'error'])
    request.on(event, null, (payload) => heard.push(`${event} ${JSON.stringify(payload)}`));
  request.send('/login', '{}', 'post', kind, ['x-a', '1']);
  // No event may come within the call of `send` itself; they all arrive in later turns.
  expect(heard).toEqual([]);
  await later();
  expect(heard).toEqual(events);
  expect(sent).toEqual([['/login', 'POST', '1', '{}']]);
});
