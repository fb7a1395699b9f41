import type { Browser, Page } from 'playwright';
import type { ViewTour } from '../../client/app/dev/play/viewTour';
import { wantedFonts } from '../../content/fonts/wanted';
import { startBrowser } from '../browser/player';
import { pinnedServer, TIME_ZONE } from '../pinnedServer';

declare const viewTour: ViewTour;

const WIDTH = 640;
/** Of real time, on a machine that has other things to do. */
const PATIENCE = 120_000;
/** The browser's own bars are pages too, which take seconds to start although nobody sees them. */
const NO_BARS =
  '--disable-features=InitialWebUI,WebUIOmniboxPopup,WebUIOmniboxAimPopup,WebUIOmniboxFullPopup,WebUIReloadButton,PreloadTopChromeWebUI';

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
}

/** A browser that opens one state of a view after the other, each on a new server. */
export class Guide {
  private readonly browser: Browser;
  private readonly screen: Screen;
  /** It stays from state to state, since loading it costs as much as ten pictures; so the servers keep their port. */
  private page: Page | undefined;
  private port = 0;
  private readonly faults: string[] = [];

  private constructor(browser: Browser, screen: Screen) {
    this.browser = browser;
    this.screen = screen;
  }

  static async start(screen: Screen): Promise<Guide> {
    return new Guide(await startBrowser(NO_BARS), screen);
  }

  async visit(name: string, state: string): Promise<Visit> {
    const server = await pinnedServer({ client: 'out/dev', port: this.port });
    this.port = server.port;
    const visit: Visit = { pictures: [], faults: [], states: [] };
    const impatience = setTimeout(() => {
      this.faults.push('It took too long.');
      void this.dropPage();
    }, PATIENCE);
    try {
      await this.look(this.page ?? (await this.openPage(server.url)), name, state, visit);
    } catch (error) {
      this.faults.push((error as Error).message);
      await this.dropPage();
    }
    clearTimeout(impatience);
    await server.close();
    return { ...visit, faults: this.faults.splice(0) };
  }

  close(): Promise<void> {
    return this.browser.close();
  }

  private async openPage(url: string): Promise<Page> {
    const { height, scale: deviceScaleFactor } = this.screen;
    const viewport = { width: WIDTH, height };
    const page = await this.browser.newPage({ viewport, deviceScaleFactor, timezoneId: TIME_ZONE });
    this.page = page;
    page.on('pageerror', (error) => this.faults.push(error.stack ?? error.message));
    page.on(
      'console',
      (line) => line.type() === 'error' && this.faults.push(line.text() + fileOf(line.location().url)),
    );
    // The tour's hand lets the frames pass.
    await page.addInitScript('requestAnimationFrame = () => 0');
    await page.goto(`${url}?tour=1`, { waitUntil: 'commit' });
    while (!(await page.evaluate(() => 'viewTour' in globalThis))) {
      if (this.faults.length > 0) throw new Error('The game did not start.');
      await page.waitForTimeout(50);
    }
    return page;
  }
  private async dropPage(): Promise<void> {
    const { page } = this;
    this.page = undefined;
    await page?.close();
  }

  private async look(page: Page, name: string, state: string, visit: Visit): Promise<void> {
    visit.states = await page.evaluate((tour) => viewTour.states(tour), name);
    if (state && !visit.states.includes(state)) throw new Error(`Its states are: ${visit.states.join(', ')}`);
    try {
      const pictures = await page.evaluate(([tour, stop]) => viewTour.visit(tour, stop), [name, state] as const);
      visit.pictures = pictures.map(bytesOf);
    } catch (error) {
      // How far it came tells more than the error.
      visit.pictures = await page
        .evaluate(() => viewTour.picture())
        .then(
          (one) => [bytesOf(one)],
          () => [],
        );
      throw error;
    }
    this.faults.push(...strangeLetters(await page.evaluate(() => viewTour.letterings())));
    await page.evaluate(() => viewTour.leave());
  }
}

const fonts = new Map(wantedFonts().map(({ file, characters }) => [file.replace('.ttf', ''), characters]));

/** The common font stands in for letters that another of ours lacks, and one word in two hands looks broken. */
function strangeLetters(letterings: readonly (readonly [font: string, text: string])[]): string[] {
  return letterings.flatMap(([font, text]) => {
    const own = fonts.get(font);
    const strange = own ? [...text.replace(/\s/g, '')].filter((letter) => !own.includes(letter)) : [];
    return strange.length > 0 ? `"${text}": ${font} has no ${strange.join('')}` : [];
  });
}

const bytesOf = (address: string) => Buffer.from(address.slice(address.indexOf(',') + 1), 'base64');
/** The browser does not say in its words which file it missed. */
const fileOf = (url: string) => (url.endsWith('.js') ? '' : ` ${url}`);
