import type { Browser } from 'playwright';
import { afterAll, beforeAll } from 'vitest';
import { type Phone, Player, startBrowser } from './player';

/** Without a graphics chip every pixel costs time. */
export const SMALL = { width: 320, height: 568, ratio: 1 };

/** A browser for the tests of a file, in which players open the game. */
export function testBrowser() {
  let browser: Browser;
  beforeAll(async () => {
    browser = await startBrowser();
  });
  afterAll(() => browser?.close());
  return { open: (url: string, screen?: Phone): Promise<Player> => Player.open(browser, url, screen) };
}
