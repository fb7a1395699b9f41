/** A new player's first stage in a real browser. */
import { expect, test } from 'vitest';
import type { ServiceHub } from '../../client/core/hub/ServiceHub';
import { campaignOf } from '../../server/rules/campaign/campaign';
import { testServer } from '../../server/testServer';
import { SMALL, testBrowser } from './testBrowser';

declare const qv: typeof ServiceHub;

/**
 * Milliseconds for one slow wait. The test waits this long at two places, for the round after the
 * formation is saved and for the victory, so it gets twice as much in all.
 */
const LONGEST = 120_000;

const server = testServer();
const browser = testBrowser();

test('tab, formation, stage fight, victory', { timeout: 2 * LONGEST }, async () => {
  const player = await browser.open(server.url, SMALL);
  await player.enterGame('new.campaign');
  await player.tap('btn_war');
  await player.tap('NewWarLayer btnFight');
  await player.tap('BuZhenLayer btn_save');
  await player.see('NewWarLayer bgRound', LONGEST);
  await player.see('WarFightWinLayer', LONGEST);
  const code = await player.page.evaluate(() => qv.player.info.code);
  // The server's own state is asked, so the victory must have been booked there and not only
  // shown.
  expect(server.game.turn((turn) => campaignOf(turn.player(code)).mapId)).toBe(2);
});
