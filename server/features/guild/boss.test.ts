/*
 * Plays the guild boss through real requests on one test server, with players who join under
 * prepared names. The tests share that server and its clock, so time passed in one test stays
 * passed in the next, and each uses its own player names. Where a fight would be too slow or too
 * uncertain, `wound` strikes the boss directly and leaves exactly the life that a test needs. They
 * cover shared life and letters, invented members, the sale of tries and the return of the last
 * boss.
 */
import { expect, it } from 'vitest';
import { guildBosses } from '../../../content/tables/guild/bosses';
import { Result } from '../../../protocol/enums/result';
import {
  HerosRequest,
  UnionBossChanllengeExecuteRequest,
  UnionBossChanllengePurchaseRequest,
  UnionBossRankRequest,
  UnionBossRequest,
  UnionBossSweepRequest,
  UnionQuickRequest,
  UnionQuitRequest,
} from '../../../protocol/messages';
import { DAY, HOUR } from '../../game/time/periods';
import { bossOf, strike } from '../../rules/guild/boss';
import { guildOf } from '../../rules/guild/guilds';
import { TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

/**
 * The hour matters: passing whole days keeps the clock at 01:00, so a later wait of twelve hours
 * ends at 13:00 on the same date.
 */
const server = testServer({ now: () => Date.parse('2030-01-01T01:00+08:00') });

/**
 * Filters by the start or subject that boss letters share, so that other letters a player may have
 * do not disturb the comparison.
 */
const lettersOf = (who: TestPlayer) => who.letters('宗门首领').map(({ title }) => title);
const BOTH_LETTERS = ['宗门首领击杀奖励', '宗门首领排名奖励'];

/** Another member takes all but so much of the current boss's life. */
const wound = ({ code }: TestPlayer, left: number) =>
  server.game.turn((turn) => {
    // The blow is worked out from the present life: with 5000 left and 700 wanted, r0 strikes for
    // 4300.
    const guild = guildOf(turn, code)!;
    strike(turn, guild, 'r0', bossOf(turn, guild).residual - left);
  });

it('lets two members share one life, counts the last blow up to what is left, and writes to both', async () => {
  const [one, two] = [await TestPlayer.join(server, 'rich.one'), await TestPlayer.join(server, 'rich.two')];
  const before = await two.ask(UnionBossRequest);
  // A sweep repeats an earlier blow, so it is refused until the player has fought this boss.
  expect((await one.ask(UnionBossSweepRequest)).result?.number).toBe(Result.UnionBossShouldChallengeOne);
  const { damage, rewards } = await one.ask(UnionBossChanllengeExecuteRequest);
  expect([damage > 50_000, rewards.length]).toEqual([true, 2]);
  // The sweep does the same damage as the fight, which makes 2 * damage in all and leaves one of
  // three tries. The second player sees the life fall but keeps their own three tries and a damage
  // of 0.
  expect((await one.ask(UnionBossSweepRequest)).damage).toBe(damage);
  expect(await one.ask(UnionBossRequest)).toMatchObject({ damage: 2 * damage, times: 1, buytimes: 4 });
  expect(await two.ask(UnionBossRequest)).toMatchObject({
    residual: before.residual - 2 * damage,
    damage: 0,
    times: 3,
  });

  // With 700 left, a blow that would do far more is counted as 700, and the boss falls.
  wound(one, 700);
  expect(await two.ask(UnionBossChanllengeExecuteRequest)).toMatchObject({ damage: 700, battleResult: 1 });
  expect([lettersOf(one), lettersOf(two)]).toEqual([BOTH_LETTERS, BOTH_LETTERS]);
  const { life } = guildBosses.find(2)!;
  // The next boss starts with full life and an empty ranking, and the sweep must be earned again
  // by a fight against it.
  expect(await one.ask(UnionBossRequest)).toMatchObject({ bossId: 2, residual: life, damage: 0, top: [] });
  expect((await one.ask(UnionBossSweepRequest)).result?.number).toBe(Result.UnionBossShouldChallengeOne);
  // A dead boss can still be looked at by its id. The tries are those of the player, not of the
  // boss, so one is left here as well.
  expect(await one.ask(UnionBossRequest, { bossId: 1 })).toMatchObject({ residual: 0, times: 1 });
  const { rank, my } = await two.ask(UnionBossRankRequest, { bossId: 1 });
  // The damage in the ranking, r0's included, adds up to exactly the full life, so nothing beyond
  // it was counted.
  expect([rank.reduce((sum, entry) => sum + entry.damage, 0), my?.damage]).toEqual([before.hp, 700]);
});

it('has invented members finish a boss in days, and pays one who left and never looked again', async () => {
  const player = await TestPlayer.join(server, 'rich.leaver');
  const { bossId } = await player.ask(UnionBossRequest);
  await player.ask(UnionBossChanllengeExecuteRequest);
  await player.ask(UnionQuitRequest);
  // The player is out of the guild before the boss falls, yet has struck it and is owed the
  // letters.
  expect((await player.ask(UnionBossRequest)).result?.number).toBe(Result.UnionOut);
  server.pass(3 * DAY);
  const stayer = await TestPlayer.join(server, 'rich.stayer');
  // Checked before anybody asks for the lair again, so the letters cannot have come from such a
  // request.
  expect(lettersOf(player)).toEqual(BOTH_LETTERS);
  expect((await stayer.ask(UnionBossRequest)).bossId - bossId).toBeLessThanOrEqual(3);
});

it('sells four tries a day, and gives none anew in another guild', async () => {
  const player = await TestPlayer.join(server, 'rich.mover');
  const buy = (times: number) => player.ask(UnionBossChanllengePurchaseRequest, { times });
  // Three free tries and four bought ones make seven, and nothing is left to buy.
  expect(await buy(4)).toMatchObject({ times: 7, buytimes: 0 });
  expect((await buy(1)).result?.number).toBe(Result.UnionBossBuyTimesLack);
  for (let fight = 0; fight < 7; fight++) await player.ask(UnionBossChanllengeExecuteRequest);
  await player.ask(UnionQuitRequest);
  // One who quit has to wait twelve hours for a new guild. The day is still the same, so the seven
  // used tries must still count there.
  server.pass(12 * HOUR);
  await player.ask(HerosRequest);
  await player.ask(UnionQuickRequest);
  expect((await player.ask(UnionBossChanllengeExecuteRequest)).result?.number).toBe(Result.UnionBossTimesLack);
});

it('brings the last boss back with its full life', async () => {
  const player = await TestPlayer.join(server, 'all');
  await player.ask(UnionBossRequest);
  // As many kills as there are bosses bring down the last one even from the first, so it must have
  // come back by the end.
  for (const _ of guildBosses.rows) wound(player, 0);
  const { id, life } = guildBosses.rows.at(-1)!;
  expect(await player.ask(UnionBossRequest)).toMatchObject({ bossId: id, residual: life, top: [] });
});
