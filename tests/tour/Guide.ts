import type { Browser, BrowserContext, Page } from 'playwright';
import type { ViewTour } from '../../client/app/dev/play/viewTour';
import { pinnedServer, TIME_ZONE } from '../pinnedServer';
import { startBrowser } from '../player';

declare const viewTour: ViewTour;

const WIDTH = 640;
/** Of real time, on a machine that has other things to do. */
const PATIENCE = 120_000;

export interface Screen {
  /** Of the stage. */
  height: number;
  /** Pixels for each of its points. */
  scale: number;
}

export interface Visit {
  /** One, or the frames of an animation. */
  pictures: Buffer[];
  faults: string[];
  /** The tour's further states. */
  states: string[];
  untold: string[];
}

/** A browser that opens one state of a view after the other, each in a new game. */
export class Guide {
  private readonly browser: Browser;
  private readonly context: BrowserContext;
  /** Always the same, so that the browser keeps files and compiled scripts. */
  private port = 0;

  private constructor(browser: Browser, context: BrowserContext) {
    this.browser = browser;
    this.context = context;
  }

  static async start({ height, scale }: Screen): Promise<Guide> {
    const browser = await startBrowser();
    const viewport = { width: WIDTH, height };
    const context = await browser.newContext({ viewport, deviceScaleFactor: scale, timezoneId: TIME_ZONE });
    // The tour's hand lets the frames pass. As text, since a function would take our compiler's helpers along.
    await context.addInitScript('requestAnimationFrame = () => 0; localStorage.clear()');
    return new Guide(browser, context);
  }

  async visit(name: string, state: string): Promise<Visit> {
    const server = await pinnedServer({ client: 'out/dev', port: this.port });
    this.port = server.port;
    const page = await this.context.newPage();
    const visit: Visit = { pictures: [], faults: [], states: [], untold: [] };
    page.on('pageerror', (error) => visit.faults.push(error.stack ?? error.message));
    page.on(
      'console',
      (line) => line.type() === 'error' && visit.faults.push(`${line.text()} ${fileOf(line.location().url)}`),
    );
    const impatience = setTimeout(() => void page.close(), PATIENCE);
    try {
      await page.goto(`${server.url}?tour=1`, { waitUntil: 'commit' });
      await page.waitForFunction(() => 'viewTour' in globalThis, undefined, { polling: 20, timeout: 0 });
      await this.look(page, name, state, visit);
    } catch (error) {
      visit.faults.push(page.isClosed() ? 'It took too long.' : (error as Error).message);
    } finally {
      clearTimeout(impatience);
      const told = visit.faults.length;
      await page.close();
      await server.close();
      visit.faults.length = told;
    }
    return visit;
  }

  private async look(page: Page, name: string, state: string, visit: Visit): Promise<void> {
    visit.states = await page.evaluate((tour) => viewTour.states(tour), name);
    if (state && !visit.states.includes(state)) throw new Error(`Its states are: ${visit.states.join(', ')}`);
    const pictures = await page
      .evaluate(([tour, stop]) => viewTour.visit(tour, stop), [name, state] as const)
      // How far it came tells more than the error.
      .catch(async (error: Error) => {
        visit.faults.push(error.message);
        return [await page.evaluate(() => viewTour.picture())];
      });
    visit.pictures = pictures.map((address) => Buffer.from(address.slice(address.indexOf(',') + 1), 'base64'));
    visit.untold = await page.evaluate(() => viewTour.untoldViews());
  }

  close(): Promise<void> {
    return this.browser.close();
  }
}

/** The browser does not say in its words which file it missed. */
const fileOf = (url: string) => (url.endsWith('.js') ? '' : url);
