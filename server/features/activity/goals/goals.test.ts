/*
 * Plays through the goal events on one shared server: the races, the weekly practice, the seven
 * days and the war log. Deeds are either done through real requests or noted directly with `did`,
 * and the answers are then compared with the tables. Much of it is about borders in time, so the
 * tests jump to the start of a round first and then pass days or whole rounds. The clock runs on
 * from one test to the next, which is why each brings in players of its own.
 */
import { expect, it } from 'vitest';
import { practiceTasks } from '../../../../content/tables/activity/goals/practice';
import { rushTasks } from '../../../../content/tables/activity/goals/rushRanks';
import { sevenDayBoxes, sevenDayRows } from '../../../../content/tables/activity/goals/sevenDayGoals';
import { tokenMilestones, warLogTasks } from '../../../../content/tables/activity/goals/warLog';
import { levyKinds } from '../../../../content/tables/activity/levy';
import { charges } from '../../../../content/tables/goods/charges';
import { Goal, tasks } from '../../../../content/tables/tasks';
import { ActType, CanGet, RushRankType, WarLogTrack } from '../../../../protocol/enums/activity';
import { ALL_MISSIONS } from '../../../../protocol/enums/mission';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import * as m from '../../../../protocol/messages';
import { Deed, did } from '../../../game/deeds';
import { DAY, daily, HOUR } from '../../../game/time/periods';
import { activity } from '../../../rules/activity/activity';
import { buy } from '../../../rules/activity/testActivity';
import { mailboxOf } from '../../../rules/social/letters';
import { codeOf, TestPlayer } from '../../../testPlayer';
import { testServer } from '../../../testServer';

const server = testServer();
/**
 * Moves the clock on by the event's own rounds, so a test starts at a known point whatever time
 * the ones before it used up.
 */
const nextRound = (type: ActType) => server.pass(activity(type).rounds);
/**
 * Finds a charge by its price. The table holds hundredths, so 6 yuan is looked up as 600.
 */
const pack = (yuan: number) => charges.rows.find(({ type, money }) => type === 0 && money === yuan * 100)!.id;

it('ranks two players in a race, pays their places once, and begins the next round at nothing', async () => {
  const type = RushRankType.TYPE_DIANJIN;
  const [first, second] = [await TestPlayer.join(server, 'middle.a'), await TestPlayer.join(server, 'middle.b')];
  nextRound(type);
  // The second player stays behind on purpose: 60 deeds against 49 and the one conversion that
  // follows.
  first.onServer((player) => did(player, Deed.convertGold, 60));
  second.onServer((player) => did(player, Deed.convertGold, 49));
  // A real request beside the noted deeds. A score of 500 cannot come from the 49 alone, so this
  // shows that the conversion itself counts for the race.
  await second.ask(m.CoinConversionRequest, { dataId: 101 });
  const { rank, my } = await second.ask(m.ActRushRankRankInfoRequest, { type });
  // Invented rivals share the board, yet this early in the round the two players must hold the
  // first places.
  expect(rank.slice(0, 2).map(({ playerInfo }) => playerInfo!.playerCode)).toEqual([first.code, second.code]);
  expect(my).toMatchObject({ rank: 2, score: 500 });

  const claim = () => codeOf(first.ask(m.ActRushRankPersonalDrawRewardRequest, { type, id: rushTasks[type][0]!.id }));
  expect([await claim(), await claim()]).toEqual([Result.Success, Result.ActHadGet]);
  server.pass(daily);
  // A day later the race is closed, so a claim is refused for that reason; in the next round the
  // same claim fails because the goal is unfinished again.
  expect(await claim()).toBe(Result.ActNoOpen);
  nextRound(type);
  expect(await claim()).toBe(Result.ActNOFinish);
  expect((await second.ask(m.ActRushRankRankInfoRequest, { type })).my).toMatchObject({ rank: 0, score: 0 });
  // All letters are joined into one text and searched for every mention of a place. Exactly one
  // match means that the race was mailed once and the later round added nothing.
  const letters = second
    .onServer(mailboxOf)
    .letters.map(({ content }) => content)
    .join();
  expect(letters.match(/点金冲榜中位列第\d+名/g)).toEqual(['点金冲榜中位列第2名']);
});

it("lets who spends diamonds reach the gold race's last goal within its day", async () => {
  const type = RushRankType.TYPE_DIANJIN;
  const me = await TestPlayer.join(server, 'middle.gold');
  nextRound(type);
  // Two visits ten hours apart, both within the race's day.
  for (const _visit of ['night', 'morning']) {
    // Repeats each kind of conversion until it is refused, so a visit uses up all that is allowed
    // and can be paid for at that time.
    for (const { id } of levyKinds.rows)
      while ((await codeOf(me.ask(m.CoinConversionRequest, { dataId: id }))) === Result.Success);
    server.pass(10 * HOUR);
  }
  const { cbtaskinfos } = await me.ask(m.ActRushRankPersonalInfoRequest, { type });
  // All goals must be open, the last one included, and none taken, since nothing was claimed.
  expect(cbtaskinfos.map(({ canget }) => canget)).toEqual(rushTasks[type].map(() => CanGet.OPEN));
});

it('counts a finished mission for its race', async () => {
  const type = RushRankType.TYPE_JIAOFEI;
  const me = await TestPlayer.join(server, 'middle.missions');
  nextRound(type);
  // The missions are finished by a request and not noted by hand, so this covers the way from the
  // mission to the race's goals and its red point.
  await me.ask(m.BanditBonusReceiveRequest, { id: ALL_MISSIONS });
  const { cbtaskinfos } = await me.ask(m.ActRushRankPersonalInfoRequest, { type });
  expect(cbtaskinfos.map(({ progress }) => progress)).toEqual([1, 2, 2, 2]);
  expect(me.isLit(RedPointId.活动_冲榜剿匪次数奖励)).toBe(true);
});

it('pays nothing of the next week of practice for a page of the last', async () => {
  const me = await TestPlayer.join(server, 'middle.practice');
  // The cast tells the compiler that there is a first task, which spares a check for undefined.
  const [{ goal, target }] = practiceTasks as [(typeof practiceTasks)[number]];
  const firstTask = async () => (await me.ask(m.ActPracticeAchievePanelRequest)).tasks[0]!;
  me.onServer((player) => did(player, Deed[goal], target));
  // Keeps the task as the old page shows it, with the code of the week that is about to end.
  const old = await firstTask();
  nextRound(ActType.TYPE_修行达标);
  expect([old.finish, (await firstTask()).progress]).toEqual([true, 0]);
  // Finishes the same task in the new week as well. Without this the claim could fail for being
  // unfinished, and the test would not show that the old code is what gets refused.
  me.onServer((player) => did(player, Deed[goal], target));
  expect(await codeOf(me.ask(m.ActPracticeAchieveRewardRequest, { taskCode: old.code }))).toBe(Result.ActInvalid);
});

it('opens the seven days one by one, and checks day, VIP level and price of a pack', async () => {
  const me = await TestPlayer.join(server, 'new.packs');
  const buyPack = (id: number) => codeOf(me.ask(m.ActSevenGoalBuyGiftRequest, { id }));
  // Four neighbouring ids of the first day; the gap skips 117, which is not needed here.
  const [free, cheap, , forVip] = [115, 116, 117, 118];
  // The free pack alone keeps the light on, and it goes out once the pack is taken.
  expect(me.isLit(RedPointId.活动_七日目标奖励)).toBe(true);
  expect([await buyPack(free), await buyPack(free)]).toEqual([Result.Success, Result.ActHadGet]);
  expect(me.isLit(RedPointId.活动_七日目标奖励)).toBe(false);
  // Adding 100 gives the same place on the second day, which is not open yet. The other two fail
  // for the VIP level and for an id that is no pack.
  expect([await buyPack(free + 100), await buyPack(forVip), await buyPack(103)]).toEqual([
    Result.ActNOFinish,
    Result.NoViplv,
    Result.ParamError,
  ]);
  expect(await buyPack(cheap)).not.toBe(Result.Success);

  // Two equal payments on different days, so that goals for the total and goals for a single day
  // come apart: 1200 for one and 600 for the other.
  buy(server.game, me.code, pack(6));
  server.pass(daily);
  buy(server.game, me.code, pack(6));
  const diamonds = () => me.diamonds();
  const before = diamonds();
  expect(await me.ask(m.ActSevenGoalBuyGiftRequest, { id: cheap })).toMatchObject({
    buyid: [free, cheap],
    finishnum: 2,
  });
  // The first number of `finishref` is the price, and exactly that much must be gone.
  expect(before - diamonds()).toBe(sevenDayRows.find(cheap)!.finishref[0]);
  const { days, sevengoaltask } = await me.ask(m.ActSevenGoalInfoRequest);
  const paying = sevengoaltask.filter(({ id }) => [101, 102, 201, 202].includes(id));
  expect([days, ...paying.map(({ progress, canget }) => [progress, canget])]).toEqual([
    2,
    [600, CanGet.OPEN],
    [600, CanGet.OPEN],
    [1200, CanGet.NOT_YET],
    [600, CanGet.NOT_YET],
  ]);
  // By now more than seven days have passed since joining, so even an open goal can no longer be
  // claimed.
  server.pass(7 * DAY);
  expect(await codeOf(me.ask(m.ActSevenGoalDrawRewardRequest, { type: 1, id: 101 }))).toBe(Result.ActNoOpen);
});

// Checks the tables alone, without a player: leaving out the payment goals and the rows whose
// second `finishref` number is not 0, more rows must remain than the last box asks for.
it('has enough goals for the last box without any payment', () => {
  const paid: unknown[] = [Goal.payInAll, Goal.payInADay];
  const open = sevenDayRows.rows.filter(
    (row) => row.finishref[1] === 0 && !paid.includes(tasks.find(row.taskid1)?.finish),
  );
  expect(open.length).toBeGreaterThan(sevenDayBoxes.rows.at(-1)!.condition);
});

it("gathers the log's tokens day by day, and clears them and the payments with the round", async () => {
  const me = await TestPlayer.join(server, 'middle.log');
  // Paid before the round begins, so it must not appear in the amount checked below: 5000 is the
  // 50 yuan of the round alone.
  buy(server.game, me.code, pack(6));
  nextRound(ActType.TYPE_征战日志);
  buy(server.game, me.code, pack(50));
  const claimTask = (id: number) => codeOf(me.ask(m.ActWarLogTaskDrawRewardRequest, { id }));
  const claim = (index: number) =>
    codeOf(me.ask(m.ActWarLogDrawRewardRequest, { type: WarLogTrack.TOKENS, id: tokenMilestones.rows[index]!.id }));
  // Two days of the same work. On the second, each task must be unfinished again before its deed
  // is done, which shows that the tasks start afresh daily while the tokens add up.
  for (const day of [0, 1]) {
    for (const { id, goal, target } of warLogTasks) {
      expect(await claimTask(id)).toBe(Result.ActNOFinish);
      me.onServer((player) => did(player, Deed[goal], target));
      expect([await claimTask(id), await claimTask(id)]).toEqual([Result.Success, Result.ActHadGet]);
    }
    // A day's tokens reach exactly one more milestone: on day 0 index 1 is refused and index 0
    // paid, on day 1 index 2 is refused and index 1 paid.
    expect([await claim(day + 1), await claim(day)]).toEqual([Result.ActNOFinish, Result.Success]);
    // With every finished task and reached milestone claimed, nothing is left to light it.
    expect(me.isLit(RedPointId.活动_征战日志奖励)).toBe(false);
    server.pass(daily);
  }
  // The tasks of the two days have brought 100 tokens together.
  expect(await me.ask(m.ActWarLogInfoRequest)).toMatchObject({ zzexp: 100, payamount: 5000 });
  nextRound(ActType.TYPE_征战日志);
  expect(await me.ask(m.ActWarLogInfoRequest)).toMatchObject({ zzexp: 0, payamount: 0 });
});
