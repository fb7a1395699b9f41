import { type Browser, chromium as driver, type Page } from 'playwright';
import type { Found } from '../../client/engine/nodes/finder';
import { chromium, flags } from '../../tools/browser';

const PATIENCE = 30_000;
/** The accounts that have the level for the daily special, whose window opens at every log-in. */
const GREETED = /^(middle|rich|all)\b/;

/** A phone's screen in points, and how many pixels a point has. */
export interface Phone {
  width: number;
  height: number;
  ratio: number;
}
export const phone: Phone = { width: 390, height: 844, ratio: 2 };

export const startBrowser = (...more: string[]): Promise<Browser> =>
  driver.launch({ executablePath: chromium(), args: [...flags, ...more] });

/** Somebody who plays the running game: sees and taps things by the names they have on their pages. */
export class Player {
  readonly page: Page;
  /** Errors that the page wrote to its console. */
  readonly faults: string[] = [];

  private constructor(page: Page) {
    this.page = page;
    page.on('pageerror', (error) => this.faults.push(error.stack ?? error.message));
    page.on('console', (line) => line.type() === 'error' && this.faults.push(line.text()));
  }

  /** Opens the game in a browser profile of its own. */
  static async open(browser: Browser, url: string, { width, height, ratio }: Phone = phone): Promise<Player> {
    const context = await browser.newContext({ viewport: { width, height }, deviceScaleFactor: ratio, hasTouch: true });
    const player = new Player(await context.newPage());
    await player.page.goto(url);
    return player;
  }

  /** What is shown under a path such as "MailLayer btn_close". */
  find(path: string): Promise<Found[]> {
    return this.page.evaluate((wanted) => {
      const { findShown } = globalThis as { findShown?: (path: string) => Found[] };
      return findShown?.(wanted) ?? [];
    }, path);
  }
  async see(path: string, timeout = PATIENCE): Promise<Found> {
    const end = Date.now() + timeout;
    while (Date.now() < end) {
      const [found] = await this.find(path);
      if (found) return found;
      await this.page.waitForTimeout(50);
    }
    throw new Error(`"${path}" did not appear`);
  }
  async seeNoMore(path: string, timeout = PATIENCE): Promise<void> {
    const end = Date.now() + timeout;
    while ((await this.find(path)).length > 0) {
      if (Date.now() > end) throw new Error(`"${path}" did not go`);
      await this.page.waitForTimeout(50);
    }
  }
  /** Its middle, once it stands still: what still grows or slides would be missed. */
  private async spot(path: string): Promise<[x: number, y: number]> {
    let { x, y, width, height } = await this.see(path);
    for (;;) {
      await this.page.waitForTimeout(100);
      const now = await this.see(path);
      if (now.x === x && now.y === y && now.width === width) break;
      ({ x, y, width, height } = now);
    }
    return [x + width / 2, y + height / 2];
  }
  async tap(path: string): Promise<void> {
    await this.page.mouse.click(...(await this.spot(path)));
  }
  /** With a finger, not with a mouse. */
  async touch(path: string): Promise<void> {
    await this.page.touchscreen.tap(...(await this.spot(path)));
  }
  async type(path: string, text: string): Promise<void> {
    await this.tap(path);
    await this.page.keyboard.press('Control+A');
    await this.page.keyboard.type(text);
    await this.page.keyboard.press('Tab');
  }

  private agreed = false;

  /** From the login to the city. */
  async enterGame(name: string, password = name, city = 'MainCityView'): Promise<void> {
    await this.logIn(name, password);
    await this.tap('LoginLayer btn_start');
    await this.seeNoMore('LoginLayer');
    await this.see(city);
    // Until the city has what it asked for, taps do nothing.
    await this.seeNoMore('WaitingLayer');
    if (!GREETED.test(name)) return;
    await this.tap('ActJRTHLayer close');
    await this.seeNoMore('ActJRTHLayer');
  }
  /** Up to the choice of the server. */
  async logIn(name: string, password = name): Promise<void> {
    if (!this.agreed) await this.tap('LoginLayer chk_user');
    this.agreed = true;
    await this.type('LoginLayer input_account', name);
    await this.type('LoginLayer input_password', password);
    await this.tap('LoginLayer btn_login');
    await this.tap('AnnouncementLayer close');
    await this.seeNoMore('AnnouncementLayer');
    await this.see('LoginLayer btn_start');
  }
}
