/*
 * Cuts the network under a running game and checks that the player stays where he was. The page's
 * WebSocket is routed through `Network`, which passes frames on or swallows them, while the server
 * runs on in the same process. The loss falls right before a tap that needs the server, and the
 * reward must appear once the network is back.
 */
import type { WebSocketRoute } from 'playwright';
import { expect, test } from 'vitest';
import { gold } from '../../content/tables/values';
import { sendLetter } from '../../server/rules/social/letters';
import { testServer } from '../../server/testServer';
import { SMALL, testBrowser } from './testBrowser';

const server = testServer();
const browser = testBrowser();

/** The services, as the page offers them to its console. */
declare const qv: { player: { info: { code: string } } };

/** A network that can go away: open lines fall silent for good, as when a phone changes the network, and new ones fail. */
class Network {
  isThere = true;

  connect(line: WebSocketRoute): void {
    if (!this.isThere) {
      line.close();
      return;
    }
    const far = line.connectToServer();
    // The number of losses at the opening marks the line. One opened at 0 stays silent after
    // lose() makes it 1, even when isThere is true again; one opened afterwards starts with 1 and
    // works.
    const since = this.losses;
    const isAlive = () => this.isThere && this.losses === since;
    line.onMessage((frame) => isAlive() && far.send(frame));
    far.onMessage((frame) => isAlive() && line.send(frame));
  }

  private losses = 0;
  lose(): void {
    this.isThere = false;
    this.losses++;
  }
}

test('five seconds without a network leave the player where he was, and what he did is shown', async () => {
  // Begins with an empty page, because the route has to stand before the game opens its socket.
  const player = await browser.open('about:blank', SMALL);
  const network = new Network();
  await player.page.routeWebSocket(/\/ws/, (line) => network.connect(line));
  await player.page.goto(server.url);
  await player.enterGame('new');
  await player.seeNoMore('WaitingLayer');
  const letter = { title: '一封信', content: '', goods: [gold(5)] };
  const code = await player.page.evaluate(() => qv.player.info.code);
  server.game.turn((turn) => sendLetter(turn, code, letter));
  await player.tap('MainCityView btn_mail');
  await player.see('MailLayer btn_allreceive');

  network.lose();
  await player.tap('MailLayer btn_allreceive');
  await player.page.waitForTimeout(5000);
  network.isThere = true;
  await player.see('RewardLayer');
  await player.tap('RewardLayer img_click');
  await player.see('MailLayer');
  // closeWeb is the prompt that would have sent him back to the login.
  expect([await player.find('closeWeb'), player.faults]).toEqual([[], []]);
});
