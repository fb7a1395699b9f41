/*
 * Checks friendship, applications, blocking, search and daily gifts of points, mostly by the
 * result numbers of the requests. Each test makes its own new players, either a pair who became
 * friends by request or visitors given invented friends directly on the server. The clock is
 * shared, so a day passed in one test is passed for those after it.
 */
import { expect, it } from 'vitest';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import * as m from '../../../protocol/messages';
import { Deed, doneToday } from '../../game/deeds';
import { tipsOf } from '../../game/redPoints';
import { daily, MINUTE } from '../../game/time/periods';
import { owned } from '../../rules/goods/goods';
import { rivalCode } from '../../rules/player/rivals';
import { befriend, contactsOf } from '../../rules/social/friends';
import { testServer } from '../../testServer';

/**
 * This is ten in the morning at UTC+8, where the server's day turns at midnight, so passing a few
 * minutes does not reach the next day.
 */
const server = testServer({ now: () => Date.UTC(2026, 0, 5, 2) });
/**
 * Counts up through the whole file, so that no two visitors get the same name.
 */
let visitors = 0;
/**
 * The tests read the badges by position: 0 for friends who can be given points, 1 for gifts to
 * collect, 2 for applications.
 */
const BADGES = [RedPointId.主城_好友_好友切页, RedPointId.主城_好友_赠送切页, RedPointId.主城_好友_申请切页];

/**
 * Two request types stand for all that carry just a player code; others of the same shape, such as
 * those for blocking or giving, fit as well.
 */
type Deal = typeof m.FriendApplicantRequest | typeof m.FriendDeleteRequest;

/** A new player with so many invented friends. */
async function visitor(friends = 0) {
  const client = await server.join(`new.friend${++visitors}`);
  const { onServer } = client;
  // Friends are written straight into the player's state, numbered from 0, so a visitor with 12 of
  // them has r0 to r11. No request is made, so nothing has to be accepted.
  const addFriends = (count: number) =>
    onServer((player) => {
      for (let number = 0; number < count; number++) befriend(player, rivalCode(number));
    });
  addFriends(friends);
  return {
    client,
    code: client.code,
    onServer,
    addFriends,
    /** The result of a request about another player. */
    deal: async (request: Deal, { code }: { code: string }) =>
      (await client.ask(request as typeof m.FriendDeleteRequest, { playerCode: code })).result?.number,
    friends: async () => (await client.ask(m.FriendListRequest)).friends,
    applicants: async () => (await client.ask(m.FriendApplicantListRequest)).applicants.map((one) => one.playerCode),
    points: () => onServer((player) => owned(player, RewardType.TYPE_友情点, -1)),
    badges: () => onServer((player) => BADGES.map((id) => tipsOf(player)[id] ?? false)),
  };
}

/**
 * Friendship is made the way clients do it: the first applies and the second accepts.
 */
async function pair() {
  const [a, b] = [await visitor(), await visitor()];
  await a.deal(m.FriendApplicantRequest, b);
  await b.deal(m.FriendApplicantReceiveRequest, a);
  return [a, b] as const;
}

it('gives once a day, also to a friend who was deleted and added again', async () => {
  const [a, b] = await pair();
  const before = [a.points(), b.points()];
  await a.deal(m.FriendPointRequest, b);
  // The giver has nobody left to give to, so its badge is dark. The receiver has a gift to collect
  // and can still give one back, so two of its badges are lit.
  expect([a.badges(), b.badges()]).toEqual([
    [false, false, false],
    [true, true, false],
  ]);
  await a.deal(m.FriendDeleteRequest, b);
  expect([await a.friends(), await b.friends(), b.badges()]).toEqual([[], [], [false, false, false]]);
  expect(await a.deal(m.FriendPointRequest, b)).toBe(Result.FriendPointCantGiven);

  // Two who ask each other are friends.
  await a.deal(m.FriendApplicantRequest, b);
  await b.deal(m.FriendApplicantRequest, a);
  expect([await a.applicants(), await b.applicants()]).toEqual([[], []]);
  // The record of having given outlives the deletion, so being friends again does not allow a
  // second gift. The gift itself can be collected again, as the next line shows.
  expect(await a.deal(m.FriendPointRequest, b)).toBe(Result.FriendPointHasGiven);
  expect(await b.deal(m.FriendReceiveRequest, a)).toBe(Result.Success);
  expect(await b.deal(m.FriendReceiveRequest, a)).toBe(Result.FriendPointHasReceive);
  // Ten points go to the one for giving and ten to the other for collecting.
  expect([a.points(), b.points()]).toEqual(before.map((points) => points + 10));

  server.pass(daily);
  expect(await a.deal(m.FriendPointRequest, b)).toBe(Result.Success);
});

it('gives to as many as are left, and counts them for the task', async () => {
  const me = await visitor(12);
  await me.deal(m.FriendPointRequest, { code: 'r11' });
  await me.deal(m.FriendDeleteRequest, { code: 'r11' });
  // Of twelve friends one got a gift and was deleted. Eleven are left, but of the ten gifts a day
  // only nine remain, which makes 9 times 10 points.
  expect((await me.client.ask(m.FriendPointGiveRequest)).rewards).toMatchObject([{ number: 90 }]);
  // This friend got nothing yet, so the refusal comes from the used up day and not from an earlier
  // gift.
  expect(await me.deal(m.FriendPointRequest, { code: 'r10' })).toBe(Result.FriendPointNoTimes);
  expect([me.onServer((player) => doneToday(player, Deed.giveFriendship)), me.badges()[0]]).toEqual([10, false]);
});

it('collects twenty gifts a day, and keeps the others for the next', async () => {
  const me = await visitor(25);
  // A gift from each of the 25 friends is put in directly, five more than can be collected in a
  // day.
  me.onServer((player) => (contactsOf(player).gifts = [...contactsOf(player).friends]));
  expect((await me.client.ask(m.FriendPointReceiveRequest)).receive).toMatchObject([{ number: 200 }]);
  expect(await me.deal(m.FriendReceiveRequest, { code: 'r24' })).toBe(Result.FriendPointReceiveNoTimes);
  // The badge is dark although gifts are left, because none can be collected today; a day later it
  // is lit by those same gifts.
  expect(me.badges()[1]).toBe(false);
  server.pass(daily);
  expect(me.badges()[1]).toBe(true);
  expect(await me.deal(m.FriendReceiveRequest, { code: 'r24' })).toBe(Result.Success);
});

it('keeps the limit of friends on both sides, also when all are accepted', async () => {
  const [me, full, first, second] = [await visitor(99), await visitor(), await visitor(), await visitor()];
  for (const other of [full, first, second]) await other.deal(m.FriendApplicantRequest, me);
  // The friends are added after the application was sent, since a player with 100 friends could no
  // longer apply.
  full.addFriends(100);
  expect(await me.deal(m.FriendApplicantReceiveRequest, full)).toBe(Result.FriendIsFullOppo);
  await me.client.ask(m.FriendReceiveOneButtonRequest);
  // There was room for one. The application of the full player is passed over without stopping the
  // rest, the first takes the last place, and the second stays waiting along with the full one.
  expect(await me.applicants()).toEqual([full.code, second.code]);
  expect(await first.friends()).toMatchObject([{ info: { playerCode: me.code } }]);
  expect((await me.client.ask(m.FriendReceiveOneButtonRequest)).result?.number).toBe(Result.FriendIsFullYou);
  // The two refusals differ by whose list is full: here it is the one who asks, on the next line
  // the one who is asked.
  expect(await me.deal(m.FriendApplicantRequest, { code: 'r500' })).toBe(Result.FriendIsFullYou);
  expect(await first.deal(m.FriendApplicantRequest, full)).toBe(Result.FriendIsFullOppo);
});

it('ends friendship and applications by blocking, until the block is lifted', async () => {
  const [a, b] = await pair();
  expect(await a.deal(m.FriendApplicantRequest, b)).toBe(Result.FriendAlready);
  await a.deal(m.FriendBlackRequest, b);
  expect([await a.friends(), await b.friends()]).toEqual([[], []]);
  expect(await a.deal(m.FriendApplicantRequest, b)).toBe(Result.FriendCantAddBlack);
  // The block was set by one side only, but it stops applications in both directions.
  expect(await b.deal(m.FriendApplicantRequest, a)).toBe(Result.FriendCantAddBlack);
  await a.deal(m.FriendBlackListRemoveRequest, b);
  expect(await a.deal(m.FriendApplicantRequest, b)).toBe(Result.Success);
  await a.deal(m.FriendBlackRequest, b);
  // The application made just before was accepted by the server, so its absence here is the work
  // of the second block.
  expect(await b.deal(m.FriendApplicantReceiveRequest, a)).toBe(Result.FriendApplicationGone);
});

it('finds by a part of the name, but never oneself, a friend or a blocked player', async () => {
  const [[me, friend], blocked, stranger] = [await pair(), await visitor(), await visitor()];
  await me.deal(m.FriendBlackRequest, blocked);
  const found: boolean[] = [];
  for (const other of [me, friend, blocked, stranger]) {
    // The first character is cut off, so a match has to come from inside the name and not from its
    // beginning.
    const keyword = other.onServer(({ profile }) => profile.nickname.slice(1));
    const { players } = await me.client.ask(m.FriendSearchRequest, { keyword });
    found.push(players.some(({ playerCode }) => playerCode === other.code));
  }
  expect(found).toEqual([false, false, false, true]);
  const recommended = (await me.client.ask(m.FriendUpdateRequest)).recommend.map(({ playerCode }) => playerCode);
  // Recommendations must leave out the same three players as the search and include the stranger.
  expect([me, friend, blocked, stranger].map(({ code }) => recommended.includes(code))).toEqual(found);
});

it('has invented players give ten points a day at most, and one of them apply', async () => {
  const me = await visitor(25);
  for (const day of [1, 2]) {
    server.pass(daily);
    // The first collection of the day brings ten gifts of 10 points. A quarter of an hour later
    // there is nothing more, although 25 friends could give.
    for (const gifts of [[{ number: 100 }], []]) {
      server.pass(15 * MINUTE);
      expect((await me.client.ask(m.FriendPointReceiveRequest)).receive).toMatchObject(gifts);
    }
    // No application is answered here, so the list grows by one a day: one after the first, two
    // after the second.
    expect(me.onServer((player) => contactsOf(player).applicants.length)).toBe(day);
  }
});
