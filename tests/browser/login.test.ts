/*
 * Follows visitors through login, start, a purchase and logging out, and then cuts the line at
 * different moments. In the second test the page's WebSockets run through `Lines`, which forwards
 * messages until a budget is used up and refuses new lines after that. Each cut has to end in the
 * prompt that leads back to the login, where the lines are mended before the next try.
 */
import type { WebSocketRoute } from 'playwright';
import { expect, test } from 'vitest';
import { testServer } from '../../server/testServer';
import type { Player } from './player';
import { SMALL, testBrowser } from './testBrowser';

const server = testServer();
const browser = testBrowser();

/** The services, as the page offers them to its console. */
declare const qv: {
  game: { toLogin(viewType: number): void };
  sdk: { pay(goods: { id: number; name: string }): void };
};
const LOG_OUT = 2;
/** In the game a lost line is looked for half a minute, which takes longer where frames are slow. */
const GIVING_UP = 120_000;

async function signIn(player: Player, name: string): Promise<void> {
  await player.type('LoginLayer input_account', name);
  await player.type('LoginLayer input_password', name);
  await player.tap('LoginLayer btn_login');
  await player.tap('AnnouncementLayer close');
}

test('a visitor becomes a player, buys and leaves; the next one meets nothing of it', async () => {
  const player = await browser.open(server.url);
  const { page } = player;
  const shown = async (name: string) => (await player.see(name)).label;

  await signIn(player, 'new.somebody');
  await player.tap('LoginLayer btn_start');
  await player.tap('PromptBoardLayer btn_ok');
  await player.seeNoMore('PromptBoardLayer');
  await player.tap('LoginLayer btn_start');
  await player.see('MainCityView');
  expect(await shown('lab_diamond')).toBe('0');

  await page.evaluate(() => qv.sdk.pay({ id: 90003, name: '60仙玉' }));
  await page.getByRole('button', { name: '支付成功' }).click({ timeout: 120_000 });
  await player.see('RewardLayer');
  expect(await shown('lab_diamond')).toBe('120');

  // Handed over as an argument, as the function runs in the page and cannot see the constants of
  // the test.
  await page.evaluate((how) => qv.game.toLogin(how), LOG_OUT);
  expect(await shown('LoginLayer input_account')).toBe('new.somebody');
  await signIn(player, 'new');
  await player.tap('LoginLayer btn_start');
  await player.see('MainCityView');
  // Balance and reward of the first player must not show for the second, who plays in the same
  // page.
  expect([await shown('lab_diamond'), await player.find('RewardLayer')]).toEqual(['0', []]);
  expect(player.faults).toEqual([]);
  await page.context().close();
});

/** The lines between the page and the game server, which can all be cut for good. */
class Lines {
  private readonly open = new Set<WebSocketRoute>();
  /** After so many messages; none at all with 0. */
  private left = Number.POSITIVE_INFINITY;

  connect(line: WebSocketRoute): void {
    // After a cut the budget is 0, so attempts to connect again fail too until mend().
    if (this.left <= 0) {
      line.close();
      return;
    }
    this.open.add(line);
    const there = line.connectToServer();
    line.onMessage((message) => {
      // Counted before it is sent, so the message that uses up the budget is lost: with 1 not even
      // the first arrives, with 2 the first arrives and the second cuts the line.
      this.left--;
      if (this.left > 0) there.send(message);
      else this.cut();
    });
  }
  cutAfter(messages: number): void {
    this.left = messages;
  }
  cut(): void {
    this.left = 0;
    for (const line of this.open) line.close();
    this.open.clear();
  }
  /**
   * Infinity minus one is still Infinity, so a mended line never runs out.
   */
  mend(): void {
    this.left = Number.POSITIVE_INFINITY;
  }
}

test('wherever the line is lost, the player is told and can begin again', async () => {
  const player = await browser.open('about:blank', SMALL);
  const { page } = player;
  const lines = new Lines();
  await page.routeWebSocket(/\/ws/, (line) => lines.connect(line));
  await page.goto(server.url);
  const beginAgain = async () => {
    await player.see('closeWeb btn_ok', GIVING_UP);
    await player.tap('closeWeb btn_ok');
    await player.see('LoginLayer btn_login');
    // Comes only after the login is back, so the lost game finds no line while the prompt is
    // awaited.
    lines.mend();
  };

  // Before it is open, before the server knows the player, before the game starts.
  for (const messages of [0, 1, 2]) {
    await player.logIn('new');
    // Set after logging in, so the count begins with the start button.
    lines.cutAfter(messages);
    await player.tap('LoginLayer btn_start');
    await beginAgain();
  }
  await player.enterGame('new');
  lines.cut();
  await beginAgain();
  await player.enterGame('new');
  await page.context().close();
});
