/*
 * Drives red points through a test server, with players who join, send requests and hear
 * notifications. The tests have a point of their own, whose condition `play` puts into `trial`;
 * they then change a document or pass time, and `toldOf` gathers what the player heard of the
 * point. All share one server, so each joins under another name.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { RedPointId } from '../../protocol/enums/redPointId';
import {
  HerosRequest,
  ItemUseRequest,
  NiuBeeRequest,
  NiuBeeTaskBonusRequest,
  NiuBeeTaskBonusResponse,
  RestartGameRequest,
  StartGameRequest,
  TipNotification,
} from '../../protocol/messages';
import { TestPlayer } from '../testPlayer';
import { testServer } from '../testServer';
import type { Player } from './player';
import { redPoint } from './redPoints';
import { DAY, daily, HOUR, SECOND } from './time/periods';

const server = testServer({ now: () => Date.parse('2030-01-01T12:00+08:00') });

/** A red point of the tests' own. Its condition holds only for the player whom a test names. */
const POINT = 0x7e57 as RedPointId;
/**
 * The point is registered once for the whole file, so tests swap its condition here. While this is
 * undefined the point is unlit for everybody.
 */
let trial: { code: string; isLit(player: Player): boolean } | undefined;
redPoint(POINT, (player) => player.code === trial?.code && trial.isLit(player));

let player: TestPlayer;
afterEach(() => {
  trial = undefined;
  player.leave();
});

/**
 * `trial` is no document, so setting it wakes no watch. It is therefore set after joining, which
 * gives the code, and before entering, which makes the watches look.
 */
async function play(name: string, isLit: (player: Player) => boolean): Promise<void> {
  player = await TestPlayer.join(server, name);
  trial = { code: player.code, isLit };
  await player.enter(server);
}

/** What the player hears of the point because of something that the server does. */
async function toldOf(act: () => unknown): Promise<boolean[]> {
  // `act` runs before the reply is awaited, so what it makes the server tell is heard by then. An
  // empty list means that the point was not mentioned.
  const done = player.ask(HerosRequest);
  act();
  await done;
  return player.all(TipNotification).flatMap(({ tip }) => (tip!.id === POINT ? [tip!.open] : []));
}

/**
 * Until `setGift` is called the time is out of reach, so a condition that asks for it stays false.
 */
const giftOf = (owner: Player) => owner.doc('test/gift', () => ({ from: Number.MAX_SAFE_INTEGER }));
const setGift = (after: number) =>
  server.game.turn((turn) => (giftOf(turn.player(player.code)).from = turn.now + after));

it('brings a lit point with the start, and puts it out before the reply that takes the last reward', async () => {
  player = await TestPlayer.join(server, 'middle');
  expect((await player.ask(StartGameRequest)).tips).toContainEqual({ id: RedPointId.神器, open: true });
  expect(player.all(TipNotification)).toEqual([]);
  const told: boolean[] = [];
  for (const { code } of (await player.ask(NiuBeeRequest)).tasks.filter(({ finish }) => finish)) {
    await player.ask(NiuBeeTaskBonusRequest, { code });
    told.push(player.all(TipNotification).some(({ tip }) => tip!.id === RedPointId.神器));
  }
  // Two rewards are ready: after the first one is left and nothing is told, the second puts the
  // point out.
  expect(told).toEqual([false, true]);
  expect(player.heard.at(-1)!.proto).toBe(NiuBeeTaskBonusResponse.proto);
});

it('follows documents and times that the condition asked for, and nothing else', async () => {
  const isLit = vi.fn((owner: Player) => owner.turn.reached(giftOf(owner).from));
  await play('rich.gift', isLit);
  expect(await toldOf(() => setGift(HOUR))).toEqual([]);
  isLit.mockClear();
  await player.ask(ItemUseRequest, { dataId: 2001, num: 1 });
  // One millisecond short of the gift's time. `reached` holds from the very moment on, so the next
  // single millisecond lights the point.
  server.pass(HOUR - 1);
  expect(isLit).not.toHaveBeenCalled();
  expect(await toldOf(() => server.pass(1))).toEqual([true]);
  expect(await toldOf(() => setGift(SECOND))).toEqual([false]);
});

it('follows what all players share, even before there is such a document, and the turn of the day', async () => {
  const takenBy = (owner: Player) => owner.doc('test/taken', () => ({ taken: false }), daily);
  // `find` counts among the grounds even when it finds nothing, so making the document later wakes
  // the watch.
  await play('new.feast', (owner) => !!owner.turn.find('test/feast') && !takenBy(owner).taken);
  expect(await toldOf(() => server.game.turn((turn) => turn.doc('test/feast', () => ({}))))).toEqual([true]);
  expect(await toldOf(() => server.game.turn((turn) => (takenBy(turn.player(player.code)).taken = true)))).toEqual([
    false,
  ]);
  expect(await toldOf(() => server.pass(daily))).toEqual([true]);
});

it('tells a client that goes on what happened while it was away', async () => {
  const isLit = vi.fn((owner: Player) => owner.turn.reached(giftOf(owner).from));
  await play('new.away', isLit);
  setGift(HOUR);
  player.leave();
  // The game may notice the leaving only later, and until then the player's watches would still
  // look.
  await vi.waitFor(() => expect(server.game.turn(({ online }) => online)).not.toContain(player.code), 10_000);
  isLit.mockClear();
  server.pass(DAY);
  expect(isLit).not.toHaveBeenCalled();
  await player.enter(server);
  expect(player.all(TipNotification)).toEqual([]);
  await player.ask(RestartGameRequest);
  expect(player.all(TipNotification)).toContainEqual({ tip: { id: POINT, open: true } });
});

it('keeps what a condition changes, though it reads without copies, and never keeps it twice', async () => {
  const seenBy = (owner: Player) => owner.doc('test/seen', () => ({ times: [] as number[] })).times;
  await play('new.seen', (owner) => {
    const { from } = giftOf(owner);
    // Under `turn.reading` the documents are frozen: the push throws a TypeError and the condition
    // runs again on copies. Its own change wakes the watch once more, and `includes` ends that.
    if (owner.turn.reached(from) && !seenBy(owner).includes(from)) seenBy(owner).push(from);
    return seenBy(owner).length > 0;
  });
  expect(await toldOf(() => setGift(0))).toEqual([true]);
  expect(server.game.turn((turn) => seenBy(turn.player(player.code)))).toHaveLength(1);
});

it('lets the game go on when a condition fails', async () => {
  const error = vi.spyOn(console, 'error').mockReturnValue();
  await play('middle.fault', () => {
    throw new Error('broken');
  });
  expect((await player.ask(StartGameRequest)).tips).toContainEqual({ id: RedPointId.神器, open: true });
  expect(error).toHaveBeenCalled();
  error.mockRestore();
});
