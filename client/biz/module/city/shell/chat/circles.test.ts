/*
 * Plays a leave from a guild and two moves between provinces against a test server, and checks
 * that the client's chat history and unread count follow. The replies are handled by the running
 * game, which ends up in ChatMgr.beginAnew for a province; the tests look at the result after
 * settling.
 */
import { expect, test } from 'vitest';
import { ChatChannel } from '../../../../../../protocol/enums/social';
import { PlayerRegionChangeRequest, UnionQuitRequest } from '../../../../../../protocol/messages';
import { membershipOf } from '../../../../../../server/rules/guild/guilds';
import { say } from '../../../../../../server/rules/social/chat';
import { type TestGame, testGame } from '../../../../../../tests/testGame';
import { ChatMgr } from './ChatMgr';
import { chatList } from './chatList';

const { TYPE_GANG, TYPE_PROVINCE } = ChatChannel;
const heard = (channel: number) => chatList(channel)!.map(({ msg }) => msg.text);

/**
 * Speaks on the server directly, so the player need not belong to the circle that is addressed.
 */
const speak = (game: TestGame, channel: number, circle: string, text: string) =>
  game.onServer((_player, turn) => say(turn, channel, circle, { text }));

test('who leaves a guild takes neither its words nor their count along', async () => {
  const game = await testGame('rich');
  speak(
    game,
    TYPE_GANG,
    game.onServer((player) => membershipOf(player).code),
    '同门好',
  );
  await game.settle();
  expect([heard(TYPE_GANG), ChatMgr.getChatRedNumber(TYPE_GANG)]).toEqual([['同门好'], '1']);
  await game.ask(UnionQuitRequest);
  await game.settle();
  expect([heard(TYPE_GANG), ChatMgr.getChatRedNumber(TYPE_GANG)]).toEqual([[], '0']);
});

test('who moves to another province reads what was said there, also in an open chat', async () => {
  const game = await testGame('middle');
  speak(game, TYPE_PROVINCE, '3', '老乡好');
  const chat = await game.open('ChatLayer');
  // The words were said in circle 3 before the player came, so they can reach the list through the
  // history alone.
  await game.ask(PlayerRegionChangeRequest, { region: 3, city: 301 });
  await game.settle();
  await game.tap(chat.tab_channel.tab(1)!);
  const shown = () => chat.panel_chat.content.children.length;
  expect([heard(TYPE_PROVINCE), shown()]).toEqual([['老乡好'], 1]);
  // Nothing was said in circle 4: both the stored list and the bubbles in the open view must be
  // empty.
  await game.ask(PlayerRegionChangeRequest, { region: 4, city: 401 });
  await game.settle();
  expect([heard(TYPE_PROVINCE), shown()]).toEqual([[], 0]);
});
