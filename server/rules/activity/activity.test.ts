/*
 * Drives activities, ladders, payments and draws on one test server whose clock `server.pass`
 * moves forward. The tests share that server, so time adds up from one to the next, and expected
 * times are reckoned from a run or a day read within the test. The sale's two ending rules are
 * registered when the module loads, before its test runs.
 */
import { expect, it } from 'vitest';
import { gold } from '../../../content/tables/values';
import { ActType, CanGet } from '../../../protocol/enums/activity';
import { Result } from '../../../protocol/enums/result';
import { PlayerGMOrderRequest } from '../../../protocol/messages';
import { Random } from '../../game/random';
import { DAY, daily } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';
import { activity } from './activity';
import { drawBatch } from './draws';
import { ladder } from './ladder';
import { spent, spentToday } from './spending';
import { buy } from './testActivity';

const server = testServer();

async function join(account: string) {
  const client = await TestPlayer.join(server, account);
  return { client, onServer: client.onServer };
}
const refusal = (code: number) => expect.objectContaining({ code });

it('runs for its days, refuses after them, and starts fresh in the next round', async () => {
  const { client, onServer } = await join('middle');
  // The rush runs on the first of every four days since the opening, so the server must still
  // stand on such a day here.
  const rush = activity(ActType.TYPE_点金冲榜);
  const rungs = ladder(rush, {
    name: 'test',
    rows: [{ id: 1 }, { id: 2 }],
    reached: (_player, { id }) => id === 1,
    goods: () => [gold(5)],
  });
  const states = () => onServer(rungs.list).map(({ canget }) => canget);
  const claim = (id: number) => () => onServer((player) => rungs.claim(player, id));
  const first = onServer((player) => rush.check(player));
  expect(first.end - first.start).toBe(DAY);
  expect(claim(1)()).toMatchObject([{ number: 5 }]);
  expect(claim(1)).toThrow(refusal(Result.ActHadGet));
  expect(claim(2)).toThrow(refusal(Result.ActNOFinish));
  expect(states()).toEqual([CanGet.TAKEN, CanGet.NOT_YET]);

  server.pass(daily);
  // The claim from round 0 is still on record; ActNoOpen instead of ActHadGet shows that the
  // activity is checked before the rung.
  expect(claim(1)).toThrow(refusal(Result.ActNoOpen));
  server.pass(3 * DAY);
  expect(onServer((player) => rush.check(player))).toEqual({
    number: 1,
    start: first.start + 4 * DAY,
    end: first.end + 4 * DAY,
  });
  expect(states()).toEqual([CanGet.OPEN, CanGet.NOT_YET]);
  client.leave();
});

it("counts some activities from the player's first day, and gives a period to what an operator opens", async () => {
  const challenge = activity(ActType.TYPE_开服限时挑战);
  // Puts the join far past the opening, where a window counted from the server would have closed
  // already.
  server.pass(30 * DAY);
  const { client, onServer } = await join('middle.late');
  server.pass(6 * DAY);
  expect(onServer((player) => [challenge.isOpen(player), challenge.day(player)])).toEqual([true, 7]);
  server.pass(daily);
  expect(onServer((player) => challenge.isOpen(player))).toBe(false);
  await client.ask(PlayerGMOrderRequest, { order: `activity_${challenge.type}_1` });
  // The second seven-day round begins today, but the calendar leaves it shut because the activity
  // runs once. Opened by hand, it takes the whole round as its run: today's start plus 7 days.
  expect(onServer((player) => challenge.check(player)).end).toBe(
    onServer(({ turn }) => turn.period(daily).start) + 7 * DAY,
  );
  client.leave();
});

it('keeps one record of all payments', async () => {
  const { client, onServer } = await join('middle.paying');
  buy(server.game, client.code, 90003);
  server.pass(daily);
  buy(server.game, client.code, 90004);
  expect([onServer((player) => spent(player)), onServer(spentToday)]).toEqual([2400, 1800]);
  client.leave();
});

it('draws a rare prize once at most, also within a batch', () => {
  const [rare, common] = [{ weight: 100 }, { weight: 1 }];
  // Once the rare prize is won, only the common one is left; otherwise its weight of 100 to 1
  // would bring it again and again.
  const drawn = drawBatch(new Random(1), [rare, common], 15, (prize) => prize === rare);
  expect([drawn.length, drawn.filter((prize) => prize === rare).length]).toEqual([15, 1]);
});

const sale = activity(ActType.TYPE_限时抢购);
const tallyOf = sale.doc('test', () => ({ points: 0 }));
/** Only a server that has this diary notes its endings. */
const diaryOf = (turn: Turn) => turn.find<string[]>('test/activityEndings');
sale.atEnd((turn, { number }) => diaryOf(turn)?.push(`round ${number}`));
sale.atEndForEach((player) => {
  // The turn stands at the run's last moment, so this is still the tally of the ending round.
  if (diaryOf(player.turn) && tallyOf(player).points > 0)
    diaryOf(player.turn)!.push(`${tallyOf(player).points} points`);
});

it('ends each run once, and finds what a player who is away left in it', async () => {
  server.pass(sale.rounds);
  const { client, onServer } = await join('middle.away');
  const { number } = onServer((player) => {
    player.turn.doc('test/activityEndings', () => []);
    tallyOf(player).points = 7;
    return sale.run(player);
  });
  client.leave();
  server.pass(14 * DAY);
  // Runs end after 4 and 11 of the 14 days. The 7 points appear once, as the second round has a
  // fresh tally of 0.
  expect(onServer(({ turn }) => diaryOf(turn))).toEqual([`round ${number}`, '7 points', `round ${number + 1}`]);
});
