/*
 * Plays through a visit to the city in a real browser against a server in the same process, and
 * compares what is typed with what that server knows. The chat is used before and after a
 * connection that is broken on purpose, then the window changes its size twice. It is all one
 * test, so each step begins with what the last one left on the screen.
 */
import { expect, test, vi } from 'vitest';
import { chatHistory } from '../../server/rules/social/chat';
import { testServer } from '../../server/testServer';
import { testBrowser } from './testBrowser';

const SERVER_CHANNEL = 2;

const server = testServer();
const browser = testBrowser();

/** What was said on the server, as the server knows it. */
const said = () => server.game.turn((turn) => chatHistory(turn, SERVER_CHANNEL, 'all').map(({ text }) => text));

test('a player stands in the city, talks, loses the line, talks on, and turns the screen', async () => {
  const player = await browser.open(server.url);
  const { page } = player;
  await player.enterGame('middle');

  const talk = async (text: string) => {
    await player.type('ChatLayer input_text', text);
    await player.tap('ChatLayer btn_send');
    await expect.poll(said, { timeout: 10_000 }).toContain(text);
  };
  await player.tap('GameLayer btn_chat');
  await talk('有人吗');
  await player.see('ChatLayer html_text');
  // Set only now, so the first text went through undisturbed. Whether '断了' arrives is left open;
  // the next text is the one checked.
  server.game.mischief.start('closeBeforeReply', { times: 1 });
  await player.type('ChatLayer input_text', '断了');
  await player.tap('ChatLayer btn_send');
  // A tap that meets the waiting layer of the new connection does nothing, so the player tries again.
  await vi.waitFor(() => talk('又来了'), 60_000);
  await player.tap('ChatLayer close');
  await player.seeNoMore('ChatLayer');

  for (const [width, height] of [
    [768, 1024],
    [360, 640],
  ] as const) {
    await page.setViewportSize({ width, height });
    await expect
      .poll(async () => {
        // Asked again until it fits, as the layout may follow the window with a delay, and rounded
        // because a scaled stage can give fractions of a pixel.
        const bar = await player.see('MainMenuLayer btn_city');
        return Math.round(bar.y + bar.height);
      })
      .toBe(height);
  }
  expect(player.faults).toEqual([]);
  await page.context().close();
});
