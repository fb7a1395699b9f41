/*
 * Plays the mailbox through the requests a client sends and checks the replies, the gold and the
 * red point of the mail button. Each test joins its own player, whose mailbox is emptied, and puts
 * letters in directly on the server side. The tests share one server and its clock, so names must
 * differ, and the last test moves time on for everybody.
 */
import { expect, test } from 'vitest';
import { gold, type ItemValue } from '../../../content/tables/values';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  MailListRequest as List,
  MailReadRequest as Read,
  MailReceivedRequest as Receive,
  MailReceivedAllRequest as ReceiveAll,
  MailReceivedRemoveRequest as Remove,
  MailRemoveReadedRequest as RemoveClaimed,
} from '../../../protocol/messages';
import { DAY } from '../../game/time/periods';
import { owned } from '../../rules/goods/goods';
import { heroRoom } from '../../rules/hero/heroes';
import { mailboxOf, sendLetter, sendNotice } from '../../rules/social/letters';
import { codeOf } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

/** A player with an empty mailbox. */
async function join(name: string) {
  const me = await server.join(`new.${name}`);
  const { onServer } = me;
  // A new account already holds the opening notice and the welcome letter, which would upset the
  // counts and the red point below.
  onServer((player) => void mailboxOf(player).letters.splice(0));
  const send = (...goods: ItemValue[]) =>
    onServer((player) => {
      sendLetter(player.turn, me.code, { title: '信', content: '', goods });
      // A letter just sent is the last in the list. The result has the shape of a request, so it
      // can be passed to ask as it stands.
      return { code: mailboxOf(player).letters.at(-1)!.code };
    });
  const isLit = () => me.isLit(RedPointId.主城_邮件按钮);
  return { me, onServer, send, isLit, purse: () => onServer((player) => owned(player, RewardType.TYPE_GOLD, -1)) };
}

test('what is attached is given once, whichever buttons take it', async () => {
  const { me, send, purse, isLit } = await join('once');
  const before = purse();
  // The amounts are powers of ten, so the sum tells which letters paid: 111 at the end means each
  // paid exactly once.
  const [one, two] = [send(gold(1)), send(gold(10)), send(gold(100))];
  await me.ask(Receive, one);
  expect(await codeOf(me.ask(Receive, one))).toBe(Result.MailRewared);
  expect((await me.ask(Remove, one)).rewards).toEqual([]);
  await me.ask(Read, two);
  // The first letter is gone by now. The second is read but not claimed, so it must survive next
  // to the third.
  expect((await me.ask(RemoveClaimed, { type: 1 })).mails).toHaveLength(2);
  await me.ask(Remove, two);
  // A removed letter answers like an expired one, and the third letter keeps the point lit.
  expect([await codeOf(me.ask(Remove, two)), isLit()]).toEqual([Result.MailExpired, true]);
  await me.ask(ReceiveAll, { type: 1 });
  // A second press finds nothing waiting; it is no error and adds no gold.
  await me.ask(ReceiveAll, { type: 1 });
  expect([purse() - before, isLit()]).toEqual([111, false]);
});

test('a notice reaches the absent as plain words, and the bulk requests keep to their type', async () => {
  const { me, send } = await join('absent');
  me.leave();
  server.game.turn((turn) => sendNotice(turn, { title: '告', content: '<b>甲&乙\n丙' }));
  send(gold(1));
  await me.enter(server);
  const { mails } = await me.ask(ReceiveAll, { type: 1 });
  // The notice comes first and is untouched, because only type 1 was asked for. Its signs arrive
  // escaped and its line break as a tag.
  expect(mails).toMatchObject([{ type: 2, rewarded: false, content: '&lt;b&gt;甲&amp;乙<br/>丙' }, { rewarded: true }]);
  const { code } = mails[0]!;
  expect(await codeOf(me.ask(Receive, { code }))).toBe(Result.MailNoRewared);
  // Reading a letter without goods counts as claiming it, which is what lets the next request
  // clear it away.
  expect((await me.ask(Read, { code })).mail).toMatchObject({ readed: true, rewarded: true });
  expect((await me.ask(RemoveClaimed, { type: 2 })).mails).toMatchObject([{ type: 1 }]);
});

// One hero more than fits blocks the whole letter, including its 10 gold; only the 1 gold of the
// other letter arrives.
test('heroes without room stay in their letter and hold up no other', async () => {
  const { me, onServer, send, purse } = await join('full');
  const before = purse();
  const heroes = onServer((player) => ({
    type: RewardType.TYPE_HERO,
    id: player.roster.heroes[0]!.dataId,
    count: heroRoom(player) + 1,
  }));
  const letter = send(gold(10), heroes);
  send(gold(1));
  const replies = [await codeOf(me.ask(Receive, letter)), await codeOf(me.ask(Remove, letter))];
  expect((await me.ask(ReceiveAll, { type: 1 })).mails).toMatchObject([{ rewarded: false }, { rewarded: true }]);
  // With just the hero letter waiting, the bulk request is refused too. The set shrinks to one
  // entry if all three replies are the same.
  replies.push(await codeOf(me.ask(ReceiveAll, { type: 1 })));
  expect([new Set(replies), purse() - before]).toEqual([new Set([Result.HeroCountUpper]), 1]);
});

test('after seven days a letter is gone, and its red point with it', async () => {
  const { me, send, isLit } = await join('late');
  const letter = send(gold(1));
  // One minute before the seven days are over the letter still counts; at exactly seven days it is
  // gone.
  server.pass(7 * DAY - 60_000);
  expect(isLit()).toBe(true);
  server.pass(60_000);
  expect([isLit(), (await me.ask(List)).mails, await codeOf(me.ask(Receive, letter))]).toEqual([
    false,
    [],
    Result.MailExpired,
  ]);
});
