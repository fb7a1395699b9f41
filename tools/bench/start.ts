/** How long a new player waits: nothing cached, 9 Mbit/s, 100 ms there and back, a processor of a quarter the speed. */

import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { type Browser, chromium, type LaunchOptions } from 'playwright';
import type { findShown } from '../../client/engine/nodes/finder';
import { startServer } from '../../server/start';
import { Player } from '../../tests/player';

const NETWORK = { offline: false, latency: 100, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };
const RUNS = 3;

interface Start {
  /** Milliseconds from the call of the address. */
  picture: number;
  login: number;
  requests: number;
  bytes: number;
  /** Milliseconds from the tap on the start button, for a player who logs in as fast as fingers can. */
  story: number;
}

const shows = (path: string) => (globalThis as unknown as { findShown?: typeof findShown }).findShown?.(path).length;

async function start(browser: Browser, url: string): Promise<Start> {
  const player = await Player.open(browser, 'about:blank');
  const { page } = player;
  const context = page.context();
  const line = await context.newCDPSession(page);
  await line.send('Network.enable');
  await line.send('Network.emulateNetworkConditions', NETWORK);
  await line.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  let requests = 0;
  let bytes = 0;
  line.on('Network.loadingFinished', ({ encodedDataLength }) => {
    requests++;
    bytes += encodedDataLength;
  });
  await page.goto(url);
  await page.waitForFunction(shows, 'LoginLayer btn_login', { timeout: 60_000 });
  const [picture, login] = await page.evaluate(() => [
    performance.getEntriesByName('first-contentful-paint')[0]!.startTime,
    performance.now(),
  ]);
  const untilLogin = { picture: picture!, login: login!, requests, bytes };

  await player.logIn('bench');
  await player.tap('LoginLayer btn_start');
  const tapped = performance.now();
  await page.waitForFunction(shows, 'GameStartLayer', { timeout: 60_000 });
  const story = performance.now() - tapped;
  await context.close();
  return { ...untilLogin, story };
}

/** `options` says which browser and how. The client and the content are built. */
export async function benchStart(options: LaunchOptions): Promise<void> {
  const state = mkdtempSync(join(tmpdir(), 'bench-'));
  const server = await startServer({ state });
  const browser = await chromium.launch(options);
  const runs: Start[] = [];
  try {
    for (let i = 0; i < RUNS; i++) runs.push(await start(browser, server.url));
  } finally {
    await browser.close();
    await server.close();
    rmSync(state, { recursive: true });
  }
  const median = (of: (run: Start) => number) => runs.map(of).sort((a, b) => a - b)[RUNS >> 1]!;
  const seconds = (of: (run: Start) => number) => `${(median(of) / 1000).toFixed(1)} s`;
  console.log('A new player on a slow phone:');
  console.log(`  first picture after ${seconds((run) => run.picture)}, login after ${seconds((run) => run.login)}`);
  console.log(`  ${median((run) => run.requests)} requests, ${(median((run) => run.bytes) / 1e6).toFixed(2)} MB`);
  console.log(`  from the start button to the opening story ${seconds((run) => run.story)}`);
}
