/*
 * Asks a running test server for files from a temporary client and content folder, and checks
 * names, headers, packing, caching, refusals and memory use. The files are written while the
 * module loads, before testServer's beforeAll hook starts the server. The tests share that folder,
 * and one of them rewrites `item-new.json` with a much shorter text, so tests that need the long
 * one must run before it.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { request } from 'node:http';
import { connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, expect, it } from 'vitest';
import { testServer } from '../testServer';

const folder = mkdtempSync(join(tmpdir(), 'files-'));
/**
 * Joining `..` gives the folder that holds the file. An existing file is overwritten, which a test
 * below uses to change one.
 */
const put = (name: string, text: string) => {
  mkdirSync(join(folder, name, '..'), { recursive: true });
  writeFileSync(join(folder, name), text);
};
// It lies beside the two served folders, so a path that climbs one level out of either would reach
// it.
put('secret.txt', 'secret');
put('client/index.html', '<title>游戏</title>');
put('client/assets/main-1a2b.js', 'play()');
// 2000 characters of three bytes each make 6011 bytes with the JSON around them, well above the
// 1024 from which texts are packed.
put('content/tables/cfg/item-new.json', JSON.stringify({ text: '仙玉'.repeat(1000) }));
put('content/sound/loud.mp3', 'la'.repeat(200_000));
put('content/atlas/res/atlas/comp.atlas', '{}');
afterAll(() => rmSync(folder, { recursive: true }));

const server = testServer({ client: join(folder, 'client'), content: join(folder, 'content') });
/**
 * The URL is read at each call, because `server` has none until the server has started.
 */
const get = (path: string, headers = {}) => fetch(new URL(path, server.url), { headers });

it.each([
  ['', 'text/html; charset=utf-8', 'no-cache'],
  ['assets/main-1a2b.js', 'text/javascript; charset=utf-8', 'public, max-age=31536000, immutable'],
  ['cfg/item-new.json', 'application/json', 'no-cache'],
  ['res/atlas/comp.atlas', 'application/json', 'no-cache'],
])('serves /%s by its logical name', async (path, type, caching) => {
  const { status, headers } = await get(path);
  expect([status, headers.get('content-type'), headers.get('cache-control')]).toEqual([200, type, caching]);
});

// The server's order decides, not the browser's: brotli wins although gzip is named first.
// Unpacked answers carry no coding header, hence null.
it.each([
  ['gzip, deflate, br, zstd', 'br'],
  ['gzip, deflate', 'gzip'],
  ['identity', null],
])('packs texts for who takes %s', async (accepted, coding) => {
  const { headers } = await get('cfg/item-new.json', { 'Accept-Encoding': accepted });
  expect(headers.get('content-encoding')).toBe(coding);
});

it('packs texts, and sends nothing that has not changed', async () => {
  const first = await get('cfg/item-new.json');
  expect(Number(first.headers.get('content-length'))).toBeLessThan(200);
  expect(((await first.json()) as { text: string }).text).toHaveLength(2000);
  const again = { 'If-None-Match': first.headers.get('etag')! };
  expect((await get('cfg/item-new.json', again)).status).toBe(304);
  // The tag is made of size and time of change. The new text has 14 bytes instead of 6011, so the
  // tag differs even if the clock has not moved on.
  put('content/tables/cfg/item-new.json', '{"text":"新"}');
  expect(await (await get('cfg/item-new.json', again)).json()).toEqual({ text: '新' });
});

it.each([
  '/../secret.txt',
  '/%2e%2e/secret.txt',
  '/..%2fsecret.txt',
  '/nothing.png',
  '/assets',
  '/%00',
  '/index.html/x',
  `/${'x'.repeat(300)}`,
])('gives nothing for %s', async (path) => {
  // fetch would tidy the path up before sending it.
  const status = await new Promise((done) =>
    request(server.url, { path }, (response) => done(response.resume().statusCode)).end(),
  );
  expect(status).toBe(404);
});

it('keeps one answer for a connection that reads nothing, and the rest for when it reads', {
  timeout: 30_000,
}, async () => {
  const { host, port } = new URL(server.url);
  // The server runs in this process, so the buffers it holds for the silent connection are counted
  // here.
  const before = process.memoryUsage().arrayBuffers;
  const silent = connect(Number(port), '127.0.0.1').pause();
  // 80 answers of 400,000 bytes make 32,000,000, far above the 10,000,000 allowed below. 80 also
  // stays under the 100 waiting requests at which oneByOne cuts a connection.
  silent.write(`GET /loud.mp3 HTTP/1.1\r\nHost: ${host}\r\n\r\n`.repeat(80));
  for (let asked = 0; asked < 3; asked++) await (await get('loud.mp3')).text();
  expect(process.memoryUsage().arrayBuffers - before).toBeLessThan(10_000_000);
  let read = 0;
  silent.on('data', ({ length }) => (read += length)).resume();
  // With the headers on top, more than 32,000,000 bytes arrive only if no answer was dropped.
  await expect.poll(() => read, { timeout: 20_000 }).toBeGreaterThan(32_000_000);
  silent.destroy();
});

it('does not let pages of other sites speak for the player', async () => {
  const ask = (origin: string) =>
    fetch(new URL('login', server.url), { method: 'POST', headers: { Origin: origin }, body: '{"username":"x"}' });
  expect((await ask('http://elsewhere.example')).status).toBe(404);
  // An Origin header has no closing slash, so the one at the end of the URL is cut off.
  expect((await ask(server.url.slice(0, -1))).status).toBe(200);
});
