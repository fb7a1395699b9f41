import { mkdirSync, writeFileSync } from 'node:fs';
import type { Browser, CDPSession, Page } from 'playwright';
import type { ServiceHub } from '../../client/core/hub/ServiceHub';
import { LogLevel } from '../../client/core/log/LogLevel';
import type { GameServer } from '../../server/start';
import { Player, startBrowser } from '../../tests/browser/player';
import { pinnedServer } from '../../tests/pinnedServer';
import { installMeter, type Meter } from './meter';

declare const qv: typeof ServiceHub;
declare const meter: Meter;

/** A server and a browser for one part of the bench. The client and the content are built. */
export async function onBench(measure: (server: GameServer, browser: Browser) => Promise<void>): Promise<void> {
  const server = await pinnedServer({ now: Date.now });
  const browser = await startBrowser();
  try {
    await measure(server, browser);
  } finally {
    await browser.close();
    await server.close();
  }
}

/** Gives a way to wait until no file has been asked for or come for a second. */
function watchFiles(page: Page): () => Promise<void> {
  let last = 0;
  page.on('request', () => (last = Date.now())).on('response', () => (last = Date.now()));
  return async () => {
    while (Date.now() - last < 1000) await page.waitForTimeout(100);
  };
}

export interface Spent<T> {
  result: T;
  /** Milliseconds in which the page worked, took in picture files, and had nothing to do but wait. */
  busy: number;
  pictures: number;
  waiting: number;
}

/** The game in the city, on a processor of a quarter the speed. Its page has a `meter`. */
export class SlowPhone {
  readonly page: Page;
  private readonly line: CDPSession;

  private constructor(page: Page, line: CDPSession) {
    this.page = page;
    this.line = line;
  }

  /** With a button of the main menu, it goes on to that area. */
  static async enter(browser: Browser, server: GameServer, account: string, area?: string): Promise<SlowPhone> {
    const player = await Player.open(browser, 'about:blank');
    const { page } = player;
    // The loader of this file names each function by a helper that the page lacks.
    await page.addInitScript(`globalThis.__name = (named) => named; (${installMeter})()`);
    const quiet = watchFiles(page);
    await page.goto(server.url);
    await player.enterGame(account);
    if (area) {
      await player.tap(`MainMenuLayer ${area}`);
      await player.seeNoMore('MainCityView');
    }
    // Without a graphics chip the page's own thread would fetch each frame's pixels to show them.
    await page.addStyleTag({ content: 'canvas { display: none }' });
    // Prepared accounts need a developers' server, which has the client write lines that no player's does.
    await page.evaluate((level) => Object.assign(qv.logger, { logLevel: level }).logLevel, LogLevel.Trace);
    // The area's own pictures and music are not to be counted with what comes next.
    await quiet();
    const line = await page.context().newCDPSession(page);
    await line.send('Performance.enable');
    await line.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    return new SlowPhone(page, line);
  }

  /** `name` is that of its profile, if those are asked for. */
  async measure<T>(name: string, run: (page: Page) => Promise<T>): Promise<Spent<T>> {
    const { line } = this;
    const profiled = process.argv.includes('--profile');
    if (profiled) {
      await line.send('Profiler.enable');
      await line.send('Profiler.start');
    }
    await this.page.evaluate(() => meter.takePictureTime());
    const before = await this.clocks();
    const result = await run(this.page);
    const pictures = await this.page.evaluate(() => meter.takePictureTime());
    const after = await this.clocks();
    if (profiled) {
      mkdirSync('out/bench', { recursive: true });
      writeFileSync(`out/bench/${name}.cpuprofile`, JSON.stringify((await line.send('Profiler.stop')).profile));
    }
    const busy = after.busy - before.busy;
    return { result, busy: busy - pictures, pictures, waiting: after.now - before.now - busy };
  }

  close(): Promise<void> {
    return this.page.context().close();
  }

  private async clocks() {
    const { metrics } = await this.line.send('Performance.getMetrics');
    const ms = (wanted: string) => metrics.find(({ name }) => name === wanted)!.value * 1000;
    return { now: ms('Timestamp'), busy: ms('TaskDuration') };
  }
}
