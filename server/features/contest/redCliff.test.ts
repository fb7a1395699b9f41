/*
 * Plays the weekly contest of the camps through its requests, from a Monday on. A helper joins a
 * player and offers shortcuts that use up tries, field a lone hero or start a battle whose
 * settling is left to the test. The tests then move the clock over days and weeks to see which
 * camps open, what progress and tries survive, and when the board is paid.
 */
import { expect, it } from 'vitest';
import { cliffBands, cliffLevels } from '../../../content/tables/contest/redCliff';
import { formId, heroLines } from '../../../content/tables/hero/heroLines';
import { bandOfRank } from '../../../content/tables/social/rankBands';
import { RedPointId } from '../../../protocol/enums/redPointId';
import { Result } from '../../../protocol/enums/result';
import { FormatType } from '../../../protocol/kinds';
import {
  ChibiBuyTimesRequest as Buy,
  ChibiChanllengeRequest as Challenge,
  ChibiChanllengeBattleClearRequest as Clear,
  ChibiChanllengeExecuteRequest as Execute,
  MailListRequest,
  ChibiRankRequest as Ranks,
  ChibiMainRequest as State,
  ChibiSweepRequest as Sweep,
} from '../../../protocol/messages';
import { DAY, daily, MINUTE, weekly } from '../../game/time/periods';
import { clearLevel, cliffTries } from '../../rules/contest/redCliff';
import { reward } from '../../rules/goods/goods';
import { addHero, emptyFormat, HERO_SLOTS } from '../../rules/hero/heroes';
import { codeOf } from '../../testPlayer';
import { testServer } from '../../testServer';

const server = testServer();

/** On a Monday, with nothing cleared. */
async function join(name: string) {
  const client = await server.join(name);
  // Levels that a prepared account has cleared count for the week in which it joined, so passing
  // into the next one leaves it with none.
  server.pass(weekly);
  const { onServer } = client;
  return {
    client,
    onServer,
    isRed: () => client.isLit(RedPointId.荣耀战场_火烧赤壁),
    useTries: (count: number) =>
      onServer((player) => {
        // Tries are used directly, without battles, so progress and rewards stay as they are.
        for (let used = 0; used < count; used++) cliffTries.use(player);
      }),
    /** A single untrained hero of a camp. */
    fieldOne: (camp: number) =>
      onServer((player) => {
        const line = heroLines.find((one) => one.camp === camp)!;
        const { code } = addHero(player, formId(line, line.stars[0]!));
        // The whole formation is replaced, so no other hero can help to meet the camp's demand.
        player.formats[FormatType.CHI_BI] = { ...emptyFormat(), [HERO_SLOTS[0]!]: code };
      }),
    /** What it gives settles the battle. */
    async fight(id: number) {
      expect(await codeOf(client.ask(Challenge, { id }))).toBe(Result.Success);
      const battleCode = (await client.ask(Execute)).battleResp!.playback!.battlecode;
      // The win is claimed by a separate call, which lets a test pass time or send other requests
      // while the battle is open.
      return () => client.ask(Clear, { battleCode });
    },
  };
}

it('opens the camps through a week, keeps their progress for the weekend, and pays the board once on Monday', async () => {
  const { client, onServer, fight } = await join('all.week');
  const clear = await fight(101);
  server.pass(5 * MINUTE);
  expect((await clear()).rewards).toMatchObject(cliffLevels.find(101)!.itemValueFirst.map(reward));
  // One of the day's 20 tries went to the win.
  expect((await client.ask(State)).times).toBe(19);
  // Progress in a camp that is closed on Monday is set by hand, to be counted later.
  onServer((player) => clearLevel(player, { type: 6, rank: 9 }));

  const week = [];
  for (let day = 0; day < 7; day++) {
    // The clock is not moved before the first look, so the list begins with Monday.
    if (day > 0) server.pass(daily);
    week.push((await client.ask(State)).boss.flatMap(({ type, open }) => (open ? type : [])).join(''));
  }
  // One camp opens on each weekday, and all five on Saturday and Sunday; there is no camp 4.
  expect(week).toEqual(['1', '2', '3', '5', '6', '12356', '12356']);
  // By Sunday the tries are 20 again, so one sweep leaves 19. It also shows that Monday's win
  // still counts.
  expect(await client.ask(Sweep, { id: 101 })).toMatchObject({ times: 19 });
  const { my } = await client.ask(Ranks);
  // The score adds up the ranks reached: 1 in the first camp and 9 in the sixth.
  expect(my!.score).toBe(10);

  // Eight days from Sunday cross the end of two weeks. In the second the player has no score, so
  // exactly one letter is expected.
  server.pass(8 * DAY);
  expect((await client.ask(State)).boss.map(({ finish }) => finish)).toEqual([0, 0, 0, 0, 0]);
  expect((await client.ask(Ranks)).my).toMatchObject({ rank: 0, score: 0 });
  const letters = (await client.ask(MailListRequest)).mails.filter(({ content }) =>
    content.includes(`仙界讨伐中位列第${my!.rank}名`),
  );
  expect(letters).toMatchObject([{ rewards: bandOfRank(cliffBands.rows, my!.rank)!.itemValue.map(reward) }]);
});

it('checks day, order, camp heroes and tries, and takes no try for a lost fight', async () => {
  const { client, fieldOne, fight, useTries } = await join('rich.rules');
  // The hero is of the wrong camp for level 101, which keeps that check for the last row of the
  // table.
  fieldOne(2);
  // On Monday camp 2 is closed, 102 skips a rank, 401 does not exist, and 101 cannot be swept
  // before it is won. Only the last request gets as far as the heroes.
  for (const [request, id, code] of [
    [Challenge, 201, Result.ChibiTimeWrong],
    [Sweep, 201, Result.ChibiTimeWrong],
    [Challenge, 102, Result.ChibiCantChallenge],
    [Challenge, 401, Result.ChibiCantChallenge],
    [Sweep, 101, Result.ChibiCantChallenge],
    [Challenge, 101, Result.ChibiHeroRaceNum],
  ] as const)
    expect([id, await codeOf(client.ask(request as typeof Sweep, { id }))]).toEqual([id, code]);

  fieldOne(1);
  const clear = await fight(101);
  server.pass(5 * MINUTE);
  // A lone untrained hero loses. The claim itself succeeds but brings nothing, and the 20 tries
  // and the progress are untouched.
  expect(await clear()).toMatchObject({ result: { number: Result.Success }, rewards: [] });
  const { times, boss } = await client.ask(State);
  expect([times, boss[0]!.finish]).toEqual([20, 0]);
  useTries(20);
  expect(await codeOf(client.ask(Challenge, { id: 101 }))).toBe(Result.ChibiNoTime);
});

it('sells five tries a day, and is red while there is something to do with them', async () => {
  const { client, onServer, isRed, useTries } = await join('rich.tries');
  const held = () => client.diamonds();
  // A player who has not looked in today is reminded even with nothing to sweep.
  expect(isRed()).toBe(true);
  await client.ask(State);
  expect(isRed()).toBe(false);
  // With the visit made, a level that can be swept is what lights the dot again; without tries it
  // goes out.
  onServer((player) => clearLevel(player, { type: 1, rank: 1 }));
  expect(isRed()).toBe(true);
  useTries(20);
  expect(isRed()).toBe(false);

  const before = held();
  // All 20 tries are used, so the tries left equal the number bought, while the purchases left
  // fall from 4 to 0.
  for (let times = 1; times <= 5; times++) expect(await client.ask(Buy)).toMatchObject({ times, buytimes: 5 - times });
  expect(await codeOf(client.ask(Buy))).toBe(Result.ChibiBuyTimeOut);
  // The five purchases cost 250 diamonds together, and the refused sixth costs nothing.
  expect(before - held()).toBe(250);
});

it('keeps the last try for the battle that runs, and carries no win into the next week', async () => {
  const { client, onServer, fight, useTries } = await join('all.late');
  onServer((player) => clearLevel(player, { type: 1, rank: 1 }));
  // One try is left, and the battle begun next has not taken it yet.
  useTries(19);
  const clear = await fight(102);
  // The sweep first settles the open battle, whose win uses that try, and then finds none for
  // itself.
  expect(await codeOf(client.ask(Sweep, { id: 101 }))).toBe(Result.ChibiNoTime);
  server.pass(weekly);
  // The win is paid although the week has turned, but the new week's progress starts at 0.
  expect((await clear()).rewards).not.toEqual([]);
  expect((await client.ask(State)).boss[0]!.finish).toBe(0);
});
