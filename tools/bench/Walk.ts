import { mkdirSync, writeFileSync } from 'node:fs';
import type { Browser, CDPSession, Page } from 'playwright';
import type { Mark, ViewWalk } from '../../client/app/dev/play/viewWalk';
import type { TestServer } from '../../server/testStart';
import { phone } from '../../tests/browser/player';
import { pinnedServer, TIME_ZONE } from '../../tests/pinnedServer';
import { installMeter, type Meter } from './meter';

declare const viewWalk: ViewWalk;
declare const meter: Meter;

export type Stop = Awaited<ReturnType<ViewWalk['stops']>>[number];

const newServer = (port = 0) => pinnedServer({ client: 'out/dev', port });

/** In the page. No pixel is shown, and a machine without a graphics chip would spend most of the walk on copying them. */
function skipUploads(): void {
  const gl = WebGL2RenderingContext.prototype;
  const { texImage2D } = gl;
  gl.texImage2D = function (this: WebGL2RenderingContext, ...args: unknown[]) {
    if (!(args.at(-1) instanceof ImageBitmap)) Reflect.apply(texImage2D, this, args);
  };
  gl.generateMipmap = () => {};
}

/** One page that opens view after view by their tours. The developers' client and the content are built. */
export class Walk {
  private readonly page: Page;
  private readonly line: CDPSession;
  private server: TestServer;
  /** The stop for which the game was entered. */
  private entered: Stop | undefined;
  /** Milliseconds in which the page's thread has worked since the tap. */
  private worked = 0;

  private constructor(page: Page, line: CDPSession, server: TestServer) {
    this.page = page;
    this.line = line;
    this.server = server;
    let last = 0;
    /** The shortest time between two marks is what a mark itself takes. */
    let markTime = Number.POSITIVE_INFINITY;
    line.on('Performance.metrics', ({ title, metrics }) => {
      const now = metrics.find(({ name }) => name === 'ThreadTime')!.value * 1000;
      const mark = title as Mark;
      markTime = Math.min(markTime, now - last);
      if (mark === 'tap') this.worked = 0;
      if (mark === 'aside' || mark === 'drawn') this.worked += now - last - markTime;
      last = now;
    });
  }

  static async start(browser: Browser): Promise<Walk> {
    const server = await newServer();
    const { ratio: deviceScaleFactor, ...viewport } = phone;
    const page = await browser.newPage({ viewport, deviceScaleFactor, timezoneId: TIME_ZONE });
    // The hand lets the frames pass.
    await page.addInitScript('requestAnimationFrame = () => 0; __name = (named) => named');
    await page.addInitScript(`(${skipUploads})(); (${installMeter})()`);
    await page.goto(`${server.url}?walk=1`);
    await page.waitForFunction(() => 'viewWalk' in globalThis, null, { polling: 50, timeout: 120_000 });
    await page.addStyleTag({ content: 'canvas { display: none }' });
    const line = await page.context().newCDPSession(page);
    await line.send('Performance.enable');
    return new Walk(page, line, server);
  }

  /** Those that can share a visit to the game follow each other. */
  async stops(): Promise<Stop[]> {
    const stops = await this.page.evaluate(() => viewWalk.stops());
    return stops.sort((a, b) => Number(a.alone) - Number(b.alone) || a.account.localeCompare(b.account));
  }

  /** Tells the work from the tap to the whole view, unless it was there already. */
  async visit(stop: Stop): Promise<number | undefined> {
    const { entered } = this;
    if (entered?.account === stop.account && !entered.alone && !stop.alone) {
      // The views before it may have left the account or the screen in a state that its tour does not expect.
      const worked = await this.open(stop.name).catch(() => undefined);
      if (worked !== undefined) return worked;
    }
    await this.enter(stop);
    return this.open(stop.name);
  }

  pictureBytes(): Promise<number> {
    return this.page.evaluate(() => meter.pictureBytes());
  }

  /** Of what the scripts hold on to. */
  async heapBytes(): Promise<number> {
    await this.line.send('HeapProfiler.collectGarbage');
    return (await this.line.send('Runtime.getHeapUsage')).usedSize;
  }

  async close(): Promise<void> {
    await this.page.close();
    await this.server.close();
  }

  private async enter(stop: Stop): Promise<void> {
    if (this.entered) {
      await this.page.evaluate(() => viewWalk.leave());
      await this.server.close();
      this.server = await newServer(this.server.port);
    }
    this.entered = stop;
    await this.page.evaluate((account) => viewWalk.enter(account), stop.account);
  }

  private async open(name: string): Promise<number | undefined> {
    const { line } = this;
    const profiled = process.argv.includes('--profile');
    if (profiled) {
      await line.send('Profiler.enable');
      await line.send('Profiler.start');
    }
    const opened = await this.page.evaluate((tour) => viewWalk.visit(tour), name);
    // Its answer comes behind the marks.
    await line.send('Performance.getMetrics');
    if (profiled) {
      mkdirSync('out/bench', { recursive: true });
      writeFileSync(`out/bench/${name}.cpuprofile`, JSON.stringify((await line.send('Profiler.stop')).profile));
    }
    return opened ? this.worked : undefined;
  }
}
