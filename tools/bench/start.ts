/** How long a player waits: nothing cached, 9 Mbit/s, 100 ms there and back, a processor of a quarter the speed. */

import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { setTimeout as sleep } from 'node:timers/promises';
import { type Browser, chromium, type LaunchOptions } from 'playwright';
import type { findShown } from '../../client/engine/nodes/finder';
import { GuideSaveRequest, PlayerNameChangeRequest } from '../../protocol/messages';
import { OVER } from '../../server/rules/player/guide';
import { type GameServer, startServer } from '../../server/start';
import { TestPlayer } from '../../server/testPlayer';
import { Player } from '../../tests/browser/player';

const NETWORK = { offline: false, latency: 100, downloadThroughput: 9e6 / 8, uploadThroughput: 9e6 / 8 };
const RUNS = 3;
const ACCOUNT = 'bench';
/** From the first sight of the login to the tap on the start button. */
const LOGGING_IN = 10_000;
/** Bytes; the login's own answers are smaller. */
const LEAST_FILE = 10_000;

interface Start {
  /** Milliseconds from the call of the address. */
  picture: number;
  login: number;
  requests: number;
  bytes: number;
  /** Milliseconds from the first sight of the login: to the last file that came meanwhile, and to the start button. */
  features: number;
  loggingIn: number;
  /** Milliseconds from the tap on the start button. */
  city: number;
}

const shows = (path: string) => (globalThis as unknown as { findShown?: typeof findShown }).findShown?.(path).length;

/** A player with a name and the guide behind, whom the start button leads into the city. */
async function register(server: GameServer): Promise<void> {
  const player = await TestPlayer.join(server, ACCOUNT);
  await player.ask(PlayerNameChangeRequest, { nickname: '青云子' });
  await player.ask(GuideSaveRequest, { guide: JSON.stringify({ guildid: OVER, changename: 1, finish: true }) });
  player.leave();
}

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
  let lastFile = 0;
  line.on('Network.loadingFinished', ({ encodedDataLength }) => {
    requests++;
    bytes += encodedDataLength;
    if (encodedDataLength > LEAST_FILE) lastFile = performance.now();
  });
  await page.goto(url);
  await page.waitForFunction(shows, 'LoginLayer btn_login', { timeout: 60_000 });
  const [picture, login] = await page.evaluate(() => [
    performance.getEntriesByName('first-contentful-paint')[0]!.startTime,
    performance.now(),
  ]);
  const untilLogin = { picture: picture!, login: login!, requests, bytes };

  const shown = performance.now();
  await player.logIn(ACCOUNT);
  const { x, y, width, height } = await player.see('LoginLayer btn_start');
  await sleep(Math.max(0, shown + LOGGING_IN - performance.now()));
  const tapped = performance.now();
  const features = Math.max(0, lastFile - shown);
  await page.mouse.click(x + width / 2, y + height / 2);
  await page.waitForFunction(shows, 'MainCityView', { timeout: 60_000 });
  const city = performance.now() - tapped;
  await context.close();
  return { ...untilLogin, features, loggingIn: tapped - shown, city };
}

/** `options` says which browser and how. The client and the content are built. */
export async function benchStart(options: LaunchOptions): Promise<void> {
  const state = mkdtempSync(join(tmpdir(), 'bench-'));
  const server = await startServer({ state });
  const browser = await chromium.launch(options);
  const runs: Start[] = [];
  try {
    await register(server);
    for (let i = 0; i < RUNS; i++) runs.push(await start(browser, server.url));
  } finally {
    await browser.close();
    await server.close();
    rmSync(state, { recursive: true });
  }
  const median = (of: (run: Start) => number) => runs.map(of).sort((a, b) => a - b)[RUNS >> 1]!;
  const seconds = (of: (run: Start) => number) => `${(median(of) / 1000).toFixed(1)} s`;
  const megabytes = (median((run) => run.bytes) / 1e6).toFixed(2);
  console.log('A player on a slow phone, with nothing in its cache:');
  console.log(`  first picture after ${seconds((run) => run.picture)}`);
  console.log(`  login after ${seconds((run) => run.login)} (5 allowed)`);
  console.log(`  ${median((run) => run.requests)} requests, ${megabytes} MB (1.5 allowed)`);
  console.log(`  logging in took ${seconds((run) => run.loggingIn)}, the features ${seconds((run) => run.features)}`);
  console.log(`  from the start button to the city ${seconds((run) => run.city)} (3 allowed)`);
}
