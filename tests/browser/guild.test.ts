/** Two players run a guild, each in a real browser. */
import { expect, test } from 'vitest';
import { joinGuild, quitGuild } from '../../server/rules/guild/members';
import { guildFor } from '../../server/rules/guild/rights';
import { testServer } from '../../server/testServer';
import type { Player } from './player';
import { SMALL, testBrowser } from './testBrowser';

const server = testServer();
const browser = testBrowser();

/**
 * Waits before each tap until the waiting layer is gone, since a tap that meets it does nothing.
 */
async function tapAll(player: Player, ...paths: string[]): Promise<void> {
  for (const path of paths) {
    await player.seeNoMore('WaitingLayer');
    await player.tap(path);
  }
}

/** On the member who stands right below the leader. */
async function operate(player: Player, button: string): Promise<void> {
  // Rows count from 0 and the leader stands in the first, so this is the second.
  await tapAll(player, 'GangManagerLayer list_members[1] btn_member', `GangOperateLayer ${button}`);
  await player.seeNoMore('GangOperateLayer');
}

test('found, invite, apply, accept, promote, rename, hand over, expel, quit, dismiss', {
  timeout: 400_000,
}, async () => {
  const founder = await browser.open(server.url, SMALL);
  await founder.enterGame('rich.founder');
  server.game.turn((turn) => {
    // Only the founder has come so far, so he is the first one online. He leaves the guild he has,
    // as he is to found one himself.
    const player = turn.player(turn.online[0]!);
    quitGuild(player, guildFor(player));
  });
  // The order of arrival counts: from here on turn.online[0] is the founder and turn.online[1] the
  // heir.
  const heir = await browser.open(server.url, SMALL);
  await heir.enterGame('middle.heir');

  await tapAll(founder, 'MainMenuLayer btn_gang', 'GangSelectLayer btn_create');
  await founder.type('GangCreateLayer input_name', '问剑山');
  await founder.type('GangCreateLayer input_abbr', '问');
  await founder.tap('GangCreateLayer btn_create');
  await founder.seeNoMore('GangCreateLayer');
  await tapAll(founder, 'GangMainLayer btn_manage', 'GangManagerLayer btn_recruit', 'PromptBoardLayer btn_ok');
  await tapAll(heir, 'GameLayer btn_chat', 'ChatLayer btn_join', 'ChatLayer close');

  // The red mark shows that the heir's request has reached the founder's page, so the list has a
  // row to accept.
  await founder.see('GangManagerLayer btn_apply img_red');
  await tapAll(
    founder,
    'GangManagerLayer btn_apply',
    'GangApplyLayer list_players[0] btn_accept',
    'GangApplyLayer close',
  );
  await founder.seeNoMore('GangApplyLayer');
  await operate(founder, 'btn_promote');
  await tapAll(founder, 'GangManagerLayer btn_rename');
  await founder.type('GangCreateLayer input_name', '藏锋谷');
  await founder.tap('GangCreateLayer btn_create');
  await founder.seeNoMore('GangCreateLayer');
  await operate(founder, 'btn_handOver');
  // A sign that the rights went over: the former leader no longer has this button.
  await founder.seeNoMore('GangManagerLayer btn_apply');

  await tapAll(heir, 'MainMenuLayer btn_gang', 'GangMainLayer btn_manage');
  // Looked up through the heir, so this shows both that he is in the guild and that the new name
  // was stored.
  expect(server.game.turn((turn) => guildFor(turn.player(turn.online[1]!)).name)).toBe('藏锋谷');
  // The heir leads now, so the member below the leader is the founder, and he is the one expelled.
  await operate(heir, 'btn_kick');
  await founder.seeNoMore('GangMainLayer');
  await founder.seeNoMore('GangManagerLayer');
  // Put back by the server's rules directly, so that quitting by himself can be tried without a
  // second request.
  server.game.turn((turn) => joinGuild(turn, guildFor(turn.player(turn.online[1]!)), turn.online[0]!));
  await tapAll(founder, 'MainMenuLayer btn_gang', 'GangMainLayer btn_manage');
  await tapAll(founder, 'GangManagerLayer btn_quit', 'PromptBoardLayer btn_ok');
  await founder.seeNoMore('GangMainLayer');
  // The same button as the founder's before, but the heir is the last one left, so this ends the
  // guild.
  await tapAll(heir, 'GangManagerLayer btn_quit', 'PromptBoardLayer btn_ok');
  await heir.seeNoMore('GangMainLayer');
  expect([...founder.faults, ...heir.faults]).toEqual([]);
});
