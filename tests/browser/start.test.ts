/*
 * Drives the login of the running game in a real browser, on screens of several shapes and with
 * some of its files refused or held back. The tests share one server and one browser, but a player
 * has a browser context of its own, which the test closes at its end. Where requests are to be
 * caught, the player opens a blank page first, so that the route stands before the game asks for
 * anything.
 */
import { expect, test } from 'vitest';
import { testServer } from '../../server/testServer';
import type { Player } from './player';
import { testBrowser } from './testBrowser';

const server = testServer();
const browser = testBrowser();

/** Whether the game writes with its own font: neither with the system's nor with the sign for a missing letter. */
const writes = ({ page }: Player, letter: string) =>
  page.evaluate((own) => {
    const draw = (font: string, text: string) => {
      const canvas = document.createElement('canvas');
      const pen = canvas.getContext('2d')!;
      pen.font = font;
      pen.fillText(text, 0, 50);
      return canvas.toDataURL();
    };
    // The set keeps three pictures only if no two are alike. Were the font not loaded, or the
    // letter not in it, the first would fall back to sans-serif and equal the second.
    const game = '40px fzcy, sans-serif';
    return new Set([draw(game, own), draw('40px sans-serif', own), draw(game, '\ue000')]).size === 3;
  }, letter);

test.each([
  ['a small phone', 360, 640, 2],
  ['a long phone', 390, 844, 3],
  ['a tablet', 768, 1024, 2],
  ['a window that lies on its side', 1280, 800, 1],
])('on %s the login comes without a fault, and all of it can be reached', async (_, width, height, ratio) => {
  const player = await browser.open(server.url, { width, height, ratio });
  for (const name of ['input_account', 'btn_login', 'btn_notice']) {
    const found = await player.see(`LoginLayer ${name}`);
    expect(found.x).toBeGreaterThanOrEqual(0);
    expect(found.y).toBeGreaterThanOrEqual(0);
    expect(found.x + found.width).toBeLessThanOrEqual(width);
    expect(found.y + found.height).toBeLessThanOrEqual(height);
  }
  expect([await writes(player, '登'), player.faults]).toEqual([true, []]);
  await player.page.context().close();
});

/** A player whose first requests for such a file fail. */
async function without(file: RegExp, times = 1): Promise<Player> {
  const player = await browser.open('about:blank');
  // After `times` aborts the route lets requests through, so with the default of 1 the next
  // attempt succeeds.
  await player.page.route(file, (route) => route.abort(), { times });
  await player.page.goto(server.url);
  return player;
}

test('files of the login that do not come can be asked for again', async () => {
  const player = await without(/login-\w+\.txt/, 100);
  await player.see('LoadingLayer btn_retry');
  // The route may have aborts left of its 100, so it has to go before the retry is tapped.
  await player.page.unrouteAll();
  await player.tap('LoadingLayer btn_retry');
  await player.see('LoginLayer btn_login');
  await player.page.context().close();
});

test('tables that do not come are asked for again at the start button', async () => {
  const player = await without(/tables-/);
  await player.enterGame('new.late');
  await player.page.context().close();
});

test('without the second script the game is not entered, and the page can be opened again', async () => {
  const player = await without(/features-/, 100);
  await player.logIn('unlucky');
  await player.tap('LoginLayer btn_start');
  // The wait for the load starts before the tap; begun afterwards, it could miss the event.
  await Promise.all([player.page.waitForEvent('load'), player.tap('PromptBoardLayer btn_ok')]);
  await player.see('LoginLayer btn_login');
  await player.page.context().close();
});

/** What a slow phone loads in the five seconds that a new player waits. */
const BUDGET = 1_500_000;

test('the login needs nothing of the features and keeps to its bytes; the start button waits for the rest', async () => {
  const player = await browser.open('about:blank');
  const { page } = player;
  let release = () => {};
  const held = new Promise<void>((over) => (release = over));
  // These requests are held, not refused, until `release` is called: a login that needed one of
  // them would never show its button.
  await page.route(/\/(features|tables|game|ui)-|\/fonts\/game\//, (route) => held.then(() => route.continue()));
  await page.goto(server.url);
  await player.see('LoginLayer btn_login');
  // Requests still held have no entry yet, so the sum covers what came before the login stood.
  const sizes = await page.evaluate(() =>
    (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      // The music plays as it comes.
      .filter(({ name }) => !name.includes('/sound/'))
      .map(({ transferSize }) => transferSize),
  );
  expect(sizes.reduce((sum, size) => sum + size)).toBeLessThan(BUDGET);

  await player.logIn('new.quick');
  await player.tap('LoginLayer btn_start');
  await player.see('WaitingLayer');
  // Released only after the waiting window was seen, which proves that the start button really
  // waited.
  release();
  await player.see('MainCityView');
  expect(player.faults).toEqual([]);
  await page.context().close();
});

test('a server that cannot be reached is told of, and the page can be opened again', async () => {
  const player = await without(/config\.json/);
  await player.page.getByRole('button', { name: '重新加载' }).click();
  await player.see('LoginLayer btn_login');
  await player.page.context().close();
});
