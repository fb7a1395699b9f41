/*
 * Follows one visit of the world boss from before its opening until days after its end. One player
 * fights, sweeps and buys tries, while the other only looks on and worships. The clock is set by
 * the test and moved by hand, and each step depends on the time and the tries left by the one
 * before.
 */
import { expect, it } from 'vitest';
import { worldBossGoals } from '../../../content/tables/contest/worldBoss';
import { summed } from '../../../content/tables/values';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import {
  WorldBossChanllengeQuickRequest,
  WorldBossChanllengeRequest,
  WorldBossPurchaseRequest,
  WorldBossRankRequest,
  WorldBossRankWorshipRequest,
  WorldBossUIRequest,
} from '../../../protocol/messages';
import { DAY, HOUR, MINUTE } from '../../game/time/periods';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

const TUESDAY = Date.parse('2030-01-01T00:00+08:00');
/**
 * Starts at seven in the morning in the zone of the date above, an hour before the boss opens.
 */
const server = testServer({ now: () => TUESDAY + 7 * HOUR });

it('runs a day from its opening to the letters, which come once and only to those who fought', async () => {
  const [hero, idler] = [await TestPlayer.join(server, 'all'), await TestPlayer.join(server, 'rich')];
  // A refusal because of the hour also carries the next opening time, so both are compared
  // together.
  const closed = (opentime: number) => ({ result: { number: Result.WorldBossNotOpen }, opentime });
  expect(await hero.ask(WorldBossUIRequest)).toMatchObject(closed(TUESDAY + 8 * HOUR));
  expect((await hero.ask(WorldBossChanllengeRequest)).result?.number).toBe(Result.WorldBossNotOpen);

  server.pass(HOUR);
  expect(await hero.ask(WorldBossUIRequest)).toMatchObject({ totalDamage: 0, times: 2, buytimes: 3, top: [] });
  // A sweep repeats an earlier blow, and there is none yet. This refusal uses no try, as the count
  // below proves.
  expect((await hero.ask(WorldBossChanllengeQuickRequest)).result?.number).toBe(Result.WorldBossShouldChallengeOne);
  const { damage } = await hero.ask(WorldBossChanllengeRequest);
  // Two free tries less one fight, plus three bought, leave 4.
  expect(await hero.ask(WorldBossPurchaseRequest, { times: 3 })).toMatchObject({ times: 4, buytimes: 0 });
  for (let sweep = 0; sweep < 4; sweep++) expect((await hero.ask(WorldBossChanllengeQuickRequest)).damage).toBe(damage);
  expect((await hero.ask(WorldBossChanllengeQuickRequest)).result?.number).toBe(Result.WorldBossTimesLack);
  // One fight and four sweeps make five equal blows. The player who asks has not fought, so the
  // total is that of all players.
  expect((await idler.ask(WorldBossUIRequest)).totalDamage).toBe(5 * damage);

  const worship = (player: TestPlayer) => player.ask(WorldBossRankWorshipRequest, { rank: 1 });
  expect((await worship(hero)).result?.number).toBe(Result.WorshipSelf);
  // Someone who never fought may worship. Such a player is listed with rank 0, and its single
  // worship is now used up.
  expect(await worship(idler)).toMatchObject({ rank: [{ fans: 1 }], my: { rank: 0 }, times: 0 });
  expect((await worship(idler)).result?.number).toBe(Result.WorshipDone);

  // The clock stands at 21:59, the last minute in which the boss is open and no letter may have
  // gone out.
  server.pass(14 * HOUR - MINUTE);
  expect((await hero.ask(WorldBossUIRequest)).totalDamage).toBeGreaterThan(worldBossGoals.rows[0]!.condition);
  expect(hero.letters('讨伐魔王')).toEqual([]);
  server.pass(MINUTE);
  // The next opening is two days after this one, so the boss stays away for the day between.
  expect(await hero.ask(WorldBossUIRequest)).toMatchObject(closed(TUESDAY + 2 * DAY + 8 * HOUR));

  server.pass(4 * DAY - HOUR);
  expect((await hero.ask(WorldBossRankRequest)).my).toMatchObject({ rank: 0, damage: 0 });
  // The titles of both letters begin with these words, and they come in the order in which they
  // are sent: first the goals, then the rank. Nothing follows for the later visit, in which the
  // hero did not fight.
  const [goals, band, ...more] = hero.letters('讨伐魔王');
  expect(goals?.goods).toEqual(summed(worldBossGoals.rows.flatMap(({ itemValue }) => itemValue)));
  expect(band?.goods).toContainEqual({ type: RewardType.TYPE_称号, id: 9, count: 1 });
  expect([more, idler.letters('讨伐魔王')]).toEqual([[], []]);
});
