/** What one account gains by its many characters: nothing. */
import { expect, it, onTestFinished } from 'vitest';
import type { GameReply } from '../../../protocol/account';
import { Result } from '../../../protocol/enums/result';
import { ChatChannel } from '../../../protocol/enums/social';
import * as m from '../../../protocol/messages';
import { befriend, contactsOf } from '../../rules/social/friends';
import { codeOf, post, TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

/** The account's character on another server. */
async function sibling({ accountId, token }: TestPlayer, serverId: number): Promise<TestPlayer> {
  // The same account and token with another server id give another character, which has a player
  // code of its own.
  const { playerCode: code, gameUrls } = await post<GameReply>(server, 'game', { accountId, token, serverId });
  const player = Object.assign(new TestPlayer(), { accountId, token, code });
  await player.connect(gameUrls![0]!);
  // Leaving is arranged before the sign-in is checked, so the connection is closed even when that
  // check fails.
  onTestFinished(() => player.leave());
  expect((await player.signIn()).result).toBe(true);
  return player;
}

it('lets an account speak once a second, and only from the level that opens the chat', async () => {
  const first = await server.join('rich.crowd');
  const speak = (player: TestPlayer) =>
    codeOf(player.ask(m.ChatSendRequest, { channel: ChatChannel.TYPE_SERVER, text: '有人吗' }));
  // All three are signed in beforehand, so that nothing but the chat requests falls into the
  // second that is tested.
  const crowd = [first, await sibling(first, 3), await sibling(first, 4)];
  // The three speak at once. One success and two refusals show that the pause is counted for the
  // account and not for each character.
  expect(await Promise.all(crowd.map(speak))).toEqual([Result.Success, Result.ChatSendFast, Result.ChatSendFast]);
  expect(await speak(await server.join('new.loud'))).toBe(Result.FunctionNotOpen);
});

it('lets an account wait once in a list of applications, and not come back by another name when blocked', async () => {
  const [me, first] = [await server.join('new.besieged'), await server.join('new.crowd')];
  const apply = (player: TestPlayer) => codeOf(player.ask(m.FriendApplicantRequest, { playerCode: me.code }));
  const [second, third] = [await sibling(first, 3), await sibling(first, 4)];
  // The applications go one after the other, so it is certain that the second character is the
  // later one.
  expect([await apply(first), await apply(second)]).toEqual([Result.Success, Result.Success]);
  // The later application has taken the place of the earlier one, and the list still holds one
  // entry for the account.
  expect(me.onServer((player) => contactsOf(player).applicants)).toEqual([second.code]);
  await me.ask(m.FriendBlackRequest, { playerCode: second.code });
  // Only the second character was blocked by name, yet the third is refused with it.
  expect(await apply(third)).toBe(Result.FriendCantAddBlack);
});

it('lets no account give points to itself', async () => {
  const me = await server.join('new.rich');
  const other = await sibling(me, 3);
  // The friendship is set up on the server directly, so that what is tested is the giving alone.
  me.onServer((player) => befriend(player, other.code));
  expect(await codeOf(other.ask(m.FriendPointRequest, { playerCode: me.code }))).toBe(Result.FriendPointCantGiven);
  // This request names no friend. It must not be a way around the refusal that the request with a
  // player code gets.
  expect(await codeOf(other.ask(m.FriendPointGiveRequest))).toBe(Result.FriendPointCantGiven);
  expect(me.onServer((player) => contactsOf(player).gifts)).toEqual([]);
});
