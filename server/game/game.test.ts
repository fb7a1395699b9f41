/*
 * Drives a whole server over real connections to check what holds for every feature: the order of
 * pushes and replies, refusals, signing in, and faults made on purpose. Each test joins with its
 * own account names, and the server lives on from one test to the next. What a player has heard
 * starts afresh with each question, so the counts below cover the latest exchange only.
 */
import { afterEach, expect, it } from 'vitest';
import { Result } from '../../protocol/enums/result';
import { RewardType } from '../../protocol/enums/reward';
import {
  AuthenticationResponse,
  BattlePowerNotification,
  ChatNotification,
  ChatSendRequest,
  CurrencyNotification,
  FormatSaveRequest,
  HeartbeatRequest,
  HeartbeatResponse,
  ItemChangeNotification,
  ItemUseRequest,
  ItemUseResponse,
  KickoutNotification,
  PackageItemNumberRequest,
  PlayerInfoRequest,
  PlayerInfoResponse,
  ReplacedNotification,
  StartGameRequest,
  TipNotification,
  UnionApplyRequest,
  UnionPlayerNotification,
  UnionQuitRequest,
  UnionQuitResponse,
} from '../../protocol/messages';
import { TestPlayer } from '../testPlayer';
import { testServer } from '../testServer';
import { answer } from './answer';
import { Deed, doneEver } from './deeds';

const server = testServer();
const players: TestPlayer[] = [];
/**
 * Remembers each player, so that the connection is closed even when a test fails halfway.
 */
const join = async (name: string) => {
  const player = await TestPlayer.join(server, name);
  players.push(player);
  return player;
};
afterEach(() => {
  // Mischief belongs to the shared server, and what is left of it would strike in the next test.
  server.game.mischief.stop();
  // Emptying the list while walking it keeps a player from leaving again after a later test.
  for (const player of players.splice(0)) player.leave();
});

const item = (dataId: number) => ({ type: RewardType.TYPE_ITEM, dataId });

it('tells the new absolute amounts before the reply, and keeps them', async () => {
  const player = await join('rich.use');
  const { item: before } = await player.ask(PackageItemNumberRequest, item(1001));
  const { reward } = await player.ask(ItemUseRequest, { dataId: 2001, num: 3 });
  // Each of the three gives 5, 50,000 and 20,000.
  expect(reward.map(({ number }) => number)).toEqual([15, 150_000, 60_000]);
  const [changed] = player.all(ItemChangeNotification);
  // The push carries the new total, not the 15 that were added.
  expect(changed!.items.find(({ dataId }) => dataId === 1001)!.number).toBe(before!.number + 15);
  expect(player.all(CurrencyNotification)).toHaveLength(2);
  // The reply comes last, so a client knows the new amounts by the time it handles the reply.
  expect(player.heard.at(-1)!.proto).toBe(ItemUseResponse.proto);
  expect((await player.ask(PackageItemNumberRequest, item(1001))).item!.number).toBe(before!.number + 15);
});

it('changes nothing when it refuses', async () => {
  const player = await join('middle.refuse');
  const { result } = await player.ask(ItemUseRequest, { dataId: 2001, num: 500 });
  expect(result).toMatchObject({ number: Result.CostFail, params: [RewardType.TYPE_ITEM, 2001] });
  // Nothing but the refusal itself: no push speaks of a change that was undone.
  expect(player.heard).toHaveLength(1);
  expect((await player.ask(PackageItemNumberRequest, item(2001))).item!.number).toBe(20);
});

it('raises the power with the formation that is saved', async () => {
  const player = await join('middle.format');
  const { playerinfo } = await player.ask(StartGameRequest);
  const [hero] = playerinfo!.heros.filter(({ duty }) => duty);
  const { format } = await player.ask(FormatSaveRequest, { type: 1, format: { BM: hero!.code } });
  expect(format).toMatchObject({ BM: hero!.code, FU: '' });
  // Without a push the power falls back to 0, and the next line fails with a plain comparison.
  const [{ power } = { power: 0 }] = player.all(BattlePowerNotification);
  // With a single hero in the formation, the player's power is that hero's.
  expect(power).toBe(hero!.battlepower);
  expect((await player.ask(StartGameRequest)).playerinfo!.power).toBe(power);
});

it('lets the newest connection of an account have the game', async () => {
  const first = await join('new.twice');
  // Both waits begin before the second connection, which sets off what they wait for.
  const gone = first.closed();
  const replaced = first.next(ReplacedNotification);
  const second = await join('new.twice');
  await Promise.all([replaced, gone]);
  expect((await second.ask(StartGameRequest)).result.number).toBe(0);
});

it('knows one player for each connection', async () => {
  const [first, second] = [await join('new.one'), await join('new.two')];
  // The first connection now signs in as the second player. Its own player must drop out, and the
  // other must not be listed twice.
  Object.assign(first, { accountId: second.accountId, token: second.token });
  await first.signIn();
  expect(server.game.turn(({ online }) => online)).toEqual([second.code]);
});

it('notes nothing when a connection signs in again', async () => {
  const player = await join('new.again');
  for (let time = 0; time < 3; time++) expect((await player.signIn()).result).toBe(true);
  // Signing in again on the same connection is neither a coming nor a going.
  expect(player.onServer((one) => [doneEver(one, Deed.enter), doneEver(one, Deed.leave)])).toEqual([1, 0]);
});

it('shows a chat line to all, the speaker too', async () => {
  const [speaker, hearer] = [await join('rich.speaker'), await join('new.hearer')];
  const heard = hearer.next(ChatNotification);
  await speaker.ask(ChatSendRequest, { channel: 2, text: '<b>有人吗</b>' });
  // The text travels as it was written, markup included.
  expect((await heard).msg).toMatchObject({ text: '<b>有人吗</b>', source: { playerCode: speaker.code } });
  expect(speaker.all(ChatNotification)).toHaveLength(1);
});

it('answers who is not signed in with heartbeats only', async () => {
  const { game } = server;
  const stranger = new TestPlayer();
  await stranger.connect(`${server.url.replace('http', 'ws')}ws?server=1`);
  // Sent without waiting, since no reply will come. The heartbeat after it is answered, which
  // shows that the line itself works.
  stranger.send(StartGameRequest, {});
  // A precision of -3 allows a difference of less than 500 milliseconds.
  expect((await stranger.ask(HeartbeatRequest)).timestamp).toBeCloseTo(game.now(), -3);
  expect((await stranger.signIn()).result).toBe(false);
  expect(stranger.heard).toHaveLength(1);
  stranger.leave();
});

it('sends what follows a reply after it, and a refusal with its fields', async () => {
  const player = await join('middle.guild');
  await player.ask(UnionApplyRequest, { code: 'g1' });
  await player.ask(UnionQuitRequest);
  // This push follows the reply, so it has to be waited for; changed amounts, by contrast, come
  // before theirs.
  await player.next(UnionPlayerNotification);
  expect(player.heard.slice(-2).map(({ proto }) => proto)).toEqual([
    UnionQuitResponse.proto,
    UnionPlayerNotification.proto,
  ]);
  const refused = await player.ask(UnionApplyRequest, { code: 'g1' });
  // A refusal can fill other fields of the reply, here how long the player has to wait.
  expect([refused.result.number, refused.cd > 0]).toEqual([Result.UnionJoinForbid, true]);
});

it('takes no second answer to a request', () => {
  // The error comes before anything is stored, so the first rule stays in place.
  expect(() => answer(ItemUseRequest, () => ({}))).toThrow('ItemUseRequest is answered twice');
});

it('misbehaves when it is told to', async () => {
  const player = await join('new.mischief');
  const { mischief } = server.game;
  const who = { playerCode: 'r1' };

  mischief.start('double', { times: 1 });
  await player.ask(PlayerInfoRequest, who);
  // The heartbeat's reply comes behind the doubled one, so the spare copy cannot slip into the
  // next count.
  await player.ask(HeartbeatRequest);
  mischief.start('drop', { times: 1 });
  player.send(PlayerInfoRequest, who);
  // Once this is answered, the missing reply is known to be dropped and not merely late.
  await player.ask(HeartbeatRequest);
  expect(player.all(PlayerInfoResponse)).toHaveLength(0);
  mischief.start('unknownResult', { times: 1 });
  expect((await player.ask(PlayerInfoRequest, who)).result.number).toBeGreaterThan(480_005);
  mischief.start('reorder', { times: 1 });
  player.send(PlayerInfoRequest, who);
  await player.ask(HeartbeatRequest);
  await player.next(PlayerInfoResponse);
  // Asked for first and heard second: the reply was held back until the next one had gone out.
  expect(player.heard.map(({ proto }) => proto)).toEqual([HeartbeatResponse.proto, PlayerInfoResponse.proto]);
  mischief.start('pushBeforeLogin', { times: 1 });
  mischief.start('refuseToken', { times: 1 });
  expect((await player.signIn()).result).toBe(false);
  // Two kinds can be under way together: a push that comes too early, and then a sign-in that
  // fails.
  expect(player.heard.map(({ proto }) => proto)).toEqual([TipNotification.proto, AuthenticationResponse.proto]);
  mischief.start('kickOut', { times: 1 });
  const gone = player.closed();
  // The request is still answered; the notice and the end of the connection come after it.
  await player.ask(PlayerInfoRequest, who);
  await player.next(KickoutNotification);
  await gone;
});

it('strikes at the same moments with the same seed', () => {
  const { mischief } = server.game;
  const pattern = (seed: number) => {
    // Starting again with a seed begins its series anew, which is why the same seed can be
    // compared with itself.
    mischief.start('drop', { seed, share: 0.3 });
    return Array.from({ length: 200 }, () => mischief.strikes('drop'));
  };
  const hits = pattern(5);
  expect(pattern(5)).toEqual(hits);
  expect(pattern(6)).not.toEqual(hits);
  const struck = hits.filter(Boolean).length;
  // A share of 0.3 makes about 60 of 200. The bounds leave 20 on either side, and with a fixed
  // seed the outcome does not vary between runs.
  expect(struck > 40 && struck < 80, `${struck} of 200`).toBe(true);
});
