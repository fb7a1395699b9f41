/*
 * Plays two months on a test server to check when activities open, end and come round again. One
 * player, the walker, visits each morning, takes what can be had once per round and compares the
 * outcome with whether the round is new. The tables say how to visit each activity and whether it
 * returns, runs once or lasts; the maps further down carry what was seen from one day to the next.
 * A second test then joins the same server, whose clock has moved on by then, so the order of the
 * two matters.
 */
import { expect, it } from 'vitest';
import { TOP } from '../../../client/biz/module/city/main/floatButtons';
import { practiceTasks } from '../../../content/tables/activity/goals/practice';
import { rushTasks } from '../../../content/tables/activity/goals/rushRanks';
import { sevenDayRows } from '../../../content/tables/activity/goals/sevenDayGoals';
import { rechargeMilestones } from '../../../content/tables/activity/goals/warLog';
import { levelPackages } from '../../../content/tables/activity/packs/levelPackages';
import { chargesOf, rechargePacks } from '../../../content/tables/goods/charges';
import type { ActivityTask } from '../../../content/tables/tasks';
import { ActType as A, RushRankType, SevenDayRowType, WarLogTrack } from '../../../protocol/enums/activity';
import { Result } from '../../../protocol/enums/result';
import * as m from '../../../protocol/messages';
import { Deed, did } from '../../game/deeds';
import { DAY, daily, HOUR } from '../../game/time/periods';
import { activity } from '../../rules/activity/activity';
import { buy } from '../../rules/activity/testActivity';
import { mailboxOf } from '../../rules/social/letters';
import { codeOf, TestPlayer } from '../../testPlayer';
import { testServer } from '../../testServer';

/**
 * The clock starts at ten in the morning, and the nights below are measured so that each visit
 * falls at that hour again.
 */
const server = testServer({ now: () => Date.parse('2024-01-01T10:00+08:00') });
const WALKER = 'middle.walker';
let me: TestPlayer;

/** What the walker does of an activity each day. */
interface Visit {
  /** Takes something that there is only once in a round. Tells the result code. */
  take?(): Promise<number> | number;
  /** The end that its page counts down to. */
  end?(): Promise<number>;
}

/** The cheapest pack, as often as it goes. */
const buysOut = (type: A) => () => {
  // The type must have a limit on its first pack, or the loop below would not end. Only the first
  // result is returned: it tells whether the pack was still to be had, and the rest use up the
  // limit so that a later visit in the same round has to fail.
  const once = () => buy(server.game, me.code, chargesOf(type)[0]!.id);
  const first = once();
  while (once() === Result.Success);
  return first;
};
/**
 * Does the deed that the task asks for, in the full amount, straight on the server instead of
 * playing for it.
 */
const meet = ({ goal, target }: ActivityTask) =>
  me.onServer((player) => did(player, Deed[goal as keyof typeof Deed], target));

const race = (type: RushRankType): Visit => ({
  take() {
    // The deed is done on each visit, also when the race is closed or its reward taken. A refusal
    // then cannot come from an unfinished task.
    meet(rushTasks[type][0]!);
    return codeOf(me.ask(m.ActRushRankPersonalDrawRewardRequest, { type, id: rushTasks[type][0]!.id }));
  },
  end: async () => (await me.ask(m.ActRushRankPersonalInfoRequest, { type })).end,
});

const freePack = sevenDayRows.rows.find(({ type, finishref }) => type === SevenDayRowType.PACK && !finishref[0])!;

/**
 * Activities that must open at least twice within the two months. Those without an end are checked
 * only for opening and for what they give. The last line adds a visit for each race, as the rush
 * rank types serve as activity types too.
 */
const IN_ROUNDS: Partial<Record<A, Visit>> = {
  [A.TYPE_每日首充]: { take: () => codeOf(me.ask(m.ActMrscDrawRewardRequest, { rewardid: 100 })) },
  [A.TYPE_每日累充]: {
    take: () => codeOf(me.ask(m.ActMrlcDrawRewardRequest, { id: 1 })),
    end: async () => (await me.ask(m.ActMrlcInfoRequest)).endTime,
  },
  [A.TYPE_累充好礼]: {
    take: () => codeOf(me.ask(m.ActPayDayDrawRewardRequest, { id: 1 })),
    end: async () => (await me.ask(m.ActPayDayInfoRequest)).end,
  },
  [A.TYPE_征战日志]: {
    take: () =>
      codeOf(me.ask(m.ActWarLogDrawRewardRequest, { type: WarLogTrack.RECHARGE, id: rechargeMilestones.rows[0]!.id })),
    end: async () => (await me.ask(m.ActWarLogInfoRequest)).endtime,
  },
  [A.TYPE_签到]: { take: () => codeOf(me.ask(m.ActSigninDrawRewardRequest, { day: 1 })) },
  [A.TYPE_修行达标]: {
    async take() {
      meet(practiceTasks[0]!);
      const { tasks } = await me.ask(m.ActPracticeAchievePanelRequest);
      return codeOf(me.ask(m.ActPracticeAchieveRewardRequest, { taskCode: tasks[0]!.code }));
    },
    end: async () => (await me.ask(m.ActPracticeAchievePanelRequest)).endTime,
  },
  [A.TYPE_限时兑换]: { end: async () => (await me.ask(m.ActLimitExchangeInfoRequest)).exchangeend },
  [A.TYPE_限时抢购]: { take: buysOut(A.TYPE_限时抢购), end: async () => (await me.ask(m.ActFlashSaleInfoRequest)).end },
  [A.TYPE_每周特惠]: { take: buysOut(A.TYPE_每周特惠), end: async () => (await me.ask(m.WeekPayInfoRequest)).end },
  [A.TYPE_每月特惠]: { take: buysOut(A.TYPE_每月特惠), end: async () => (await me.ask(m.MonthPayInfoRequest)).end },
  [A.TYPE_材料特惠]: {
    take: buysOut(A.TYPE_材料特惠),
    end: async () => (await me.ask(m.DataDiscountPayInfoRequest)).end,
  },
  [A.TYPE_关羽限时]: {
    take: buysOut(A.TYPE_关羽限时),
    end: async () => (await me.ask(m.ActGuanYuRecruitRequest)).gyinfos[0]!.endtime,
  },
  [A.TYPE_限时礼包]: { take: buysOut(A.TYPE_限时礼包) },
  [A.TYPE_每日特惠]: { take: buysOut(A.TYPE_每日特惠) },
  [A.TYPE_每日礼包]: { take: () => codeOf(me.ask(m.GetDayGiftRequest)) },
  ...Object.fromEntries(Object.values(RushRankType).map((type) => [type, race(type)])),
};

/**
 * Activities that must have exactly one round and be closed at the end. An empty visit takes
 * nothing, but its rounds are still counted.
 */
const ONCE: Partial<Record<A, Visit>> = {
  [A.TYPE_等级礼包]: {
    take: () => codeOf(me.ask(m.ActLevelPackageDrawRewardRequest, { id: levelPackages[0]!.id })),
    end: async () => (await me.ask(m.ActLevelPackageInfoRequest)).endTime,
  },
  [A.TYPE_七日目标]: {
    take: () => codeOf(me.ask(m.ActSevenGoalBuyGiftRequest, { id: freePack.id })),
    end: async () => (await me.ask(m.ActSevenGoalInfoRequest)).endtime,
  },
  [A.TYPE_一元礼包]: { take: buysOut(A.TYPE_一元礼包) },
  [A.TYPE_开服限时挑战]: {},
  [A.TYPE_等级礼包限时]: {},
  [A.TYPE_养成礼包]: {},
};

/** They stay until the player is through with them, and this one never is. */
const LASTING = [
  ...[A.TYPE_超值首充, A.TYPE_七天登录, A.TYPE_十连预抽, A.TYPE_寻宝, A.TYPE_兑换码, A.TYPE_特权商城],
  ...[A.TYPE_尊贵月卡, A.TYPE_月基金, A.TYPE_成长基金, A.TYPE_修炼塔基金, A.TYPE_征战基金, A.TYPE_扫荡基金],
];

/** A hero's star may bring the growth packs on any day. */
const ON_TOP = Object.values(TOP)
  .flatMap(({ actState }) => actState ?? [])
  .filter((type) => type !== A.TYPE_养成礼包);
/**
 * Two rows of six buttons make 12. One place stays free for the growth packs, which are left out
 * of the list above, so 11 remain.
 */
const ROOM_ON_TOP = 2 * 6 - 1;

/** After which day the walker is gone for how many nights, and whether the server stands still meanwhile. */
const BREAKS: Record<number, [nights: number, isStopped: boolean]> = {
  2: [1, true],
  10: [5, false],
  24: [6, true],
  44: [3, true],
};

/**
 * The numbers of the runs in which each activity was seen open. A number not yet in the list means
 * a new round.
 */
const rounds = new Map<A, number[]>();
/**
 * The end that each page gave when it was last seen open, checked on the following visits.
 */
const ends = new Map<A, number>();
/**
 * Top buttons that were open at least once, so that the test can tell in the end that the list was
 * really exercised.
 */
const met = new Set<A>();
/**
 * What the client believes about each activity, from the login reply and the pushes since. It is
 * empty after an absence, as nothing was heard meanwhile.
 */
const states = new Map<number, number>();
/**
 * Object keys come back as strings, so they are turned into numbers again to match the keys of the
 * maps.
 */
const entries = (visits: Partial<Record<A, Visit>>) =>
  Object.entries(visits).map(([type, visit]) => [Number(type) as A, visit] as const);

async function liveADay(day: number): Promise<void> {
  // The login reply is the reference for the day: the pushes of the night are compared with it,
  // and the visits below go by it.
  const told = new Map((await me.ask(m.StartGameRequest)).actopens.map(({ acttype, state }) => [acttype, state]));
  // Who stayed through the night has heard of each change.
  if (states.size > 0) expect(states, `day ${day}`).toEqual(told);
  for (const [type, state] of told) states.set(type, state);
  const isOpen = (type: A) => Boolean(told.get(type));
  for (const type of ON_TOP.filter(isOpen)) met.add(type);
  expect(ON_TOP.filter(isOpen).length, `day ${day}`).toBeLessThanOrEqual(ROOM_ON_TOP);
  // Comparing the filtered list with the whole one names the missing types when it fails.
  expect(LASTING.filter(isOpen), `day ${day}`).toEqual(LASTING);
  // A payment each day, made before the visits, so that the rewards for paying are within reach.
  expect(buy(server.game, me.code, rechargePacks.at(-1)!.id)).toBe(Result.Success);

  for (const [type, { take, end }] of entries({ ...IN_ROUNDS, ...ONCE })) {
    const where = `${type} on day ${day}`;
    const seen = rounds.get(type) ?? [];
    const { number } = me.onServer((player) => activity(type).run(player));
    // Fresh means open in a run not met before. On the first visit of a round the taking must
    // succeed, and on later visits of the same round it must fail.
    const isFresh = isOpen(type) && !seen.includes(number);
    if (isFresh) rounds.set(type, [...seen, number]);
    // Until the promised end the same round must still be open; from then on it must be closed or
    // replaced by a new one. If day 0 promised the start of day 3, day 2 still sees the old round
    // and day 3 must not.
    if (ends.has(type)) expect(isOpen(type) && !isFresh, where).toBe(server.game.now() < ends.get(type)!);
    // Read only after the check above, since a new round brings a new end that would hide a broken
    // promise of the old one.
    if (end && isOpen(type)) ends.set(type, await end());
    // Tried on closed activities as well, because these must answer with ActNoOpen and not hand
    // anything out.
    const code = await take?.();
    if (take && !isOpen(type)) expect(code, where).toBe(Result.ActNoOpen);
    else if (take) expect(code === Result.Success, `${where}: ${code}`).toBe(isFresh);
  }
}

async function stayTheNight(): Promise<void> {
  // Goes in two steps, over the change of the day and then on to ten in the morning, while the
  // player stays connected and hears the pushes.
  server.pass(daily);
  server.pass(10 * HOUR);
  // Its reply comes behind all that the night has pushed.
  await me.ask(m.WeiXinOnlineDotRequest);
  // Applied in the order of arrival, so the last state told of an activity is the one that stands.
  for (const { actopens } of me.all(m.ActiveOpenAndCloseNotification)) states.set(actopens!.acttype, actopens!.state);
}

async function goAway(nights: number, isStopped: boolean): Promise<void> {
  me.leave();
  // The changes during the absence are not pushed to this player, so the old states would be
  // wrong. Clearing them makes the next visit skip the comparison.
  states.clear();
  // Either way the same time goes by. With a restart the server is down for it and has to catch up
  // on what ended meanwhile.
  if (isStopped) await server.restart(nights * DAY);
  else server.pass(nights * DAY);
  // The visits read this variable when they run, so they go through the new connection from here
  // on.
  me = await TestPlayer.join(server, WALKER);
}

it('opens, ends and renews every activity through two months, with absences and stops of the server', async () => {
  me = await TestPlayer.join(server, WALKER);
  const letters = new Set<string>();
  for (let day = 0; day < 62; ) {
    await liveADay(day);
    // Gathered on each visit by code, so a letter that stays in the mailbox for several days
    // counts once.
    for (const letter of me.onServer(mailboxOf).letters)
      if (letter.content.includes('点金冲榜')) letters.add(letter.code);
    const away = BREAKS[day];
    await (away ? goAway(...away) : stayTheNight());
    // An absence skips its nights: after the visit of day 10 the next one is on day 15. Without
    // one the next day follows.
    day += away?.[0] ?? 1;
  }
  me.leave();

  for (const [type] of entries(IN_ROUNDS)) expect(rounds.get(type)?.length, `${type}`).toBeGreaterThan(1);
  // One round seen and a last told state of 0, which is closed. The type is included so that a
  // failure shows which activity it was.
  for (const [type] of entries(ONCE)) expect([type, rounds.get(type)?.length, states.get(type)]).toEqual([type, 1, 0]);
  expect(met).toEqual(new Set(ON_TOP));
  // One for each race that the walker ran, also for those that ended while the server stood still.
  expect(letters.size).toBe(rounds.get(A.TYPE_点金冲榜)!.length);
}, 120_000);

// Relies on the test above having moved the shared server on by two months. The newcomer then logs
// in on 30 days in a row, and each time the open top buttons have to fit.
it('keeps to two rows of buttons for a player who comes to an old server', async () => {
  const late = await TestPlayer.join(server, 'all.late');
  for (let day = 0; day < 30; day++, server.pass(daily)) {
    const { actopens } = await late.ask(m.StartGameRequest);
    const open = ON_TOP.filter((type) => actopens.some(({ acttype, state }) => acttype === type && state > 0));
    expect(open.length, `day ${day}`).toBeLessThanOrEqual(ROOM_ON_TOP);
  }
  late.leave();
});
