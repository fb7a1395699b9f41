/*
 * Lets one steady player live through the days of the card events on a test server, and then
 * checks what came of it. The days are played once, before the tests, by the habits put together
 * here; the tests only read the player's diary, its paid tasks and the days of its letters, so
 * they do not disturb one another. The last test needs no play and compares tables alone.
 */
import { beforeAll, expect, it } from 'vitest';
import { activities } from '../../content/tables/activity/activities';
import { flipTasks } from '../../content/tables/activity/cards/flipTasks';
import { boardTasks } from '../../content/tables/activity/cards/ghostTasks';
import { treeTasks } from '../../content/tables/activity/cards/treeTasks';
import { functions } from '../../content/tables/player/functions';
import { tasks } from '../../content/tables/tasks';
import { ActType } from '../../protocol/enums/activity';
import { FuncModule } from '../../protocol/enums/funcModule';
import { ItemShopPage } from '../../protocol/enums/shop';
import * as m from '../../protocol/messages';
import { spent } from '../../server/rules/activity/spending';
import { mailboxOf } from '../../server/rules/social/letters';
import { testServer } from '../../server/testServer';
import * as collecting from '../steady/collecting';
import { duel } from '../steady/contests';
import * as events from '../steady/events';
import * as fighting from '../steady/fighting';
import * as raising from '../steady/raising';
import { type Habit, SteadyPlayer } from '../steady/SteadyPlayer';

const { TYPE_翻牌活动: FLIP, TYPE_神魔卡池: GODS, TYPE_周卡活动: WEEKLY } = ActType;
/** The player comes a day after the server's opening. Each event has a week, and the fourth is the flip cards' again. */
const [SECOND_FLIP_ROUND, LAST_DAY] = [21, 27];
/** The campaign is left alone from here on: the events ask for no more. */
const STRONG_ENOUGH = 25;

const letterDays: number[] = [];
let lastRead = 0;

/**
 * The name is the key by which a habit is known as done today, so two daily habits must not share
 * one.
 */
const daily =
  (name: string, habit: Habit): Habit =>
  async () =>
    me.isFirstToday(name) && habit(me);
/**
 * The level is read at each call: at 24 the habit still runs, from 25 on it is skipped.
 */
const whileWeak =
  (habit: Habit): Habit =>
  async () =>
    me.look(({ profile }) => profile.level < STRONG_ENOUGH) && habit(me);

/**
 * Buys one thing at most: it goes through the goods in order and stops at the first purchase that
 * gets an answer.
 */
const shop: Habit = async () => {
  if (!me.mayEnter(FuncModule.TYPE_商铺)) return;
  for (const { id } of (await me.ask(m.ItemShopRequest, { type: ItemShopPage.PAGE1 }))!.goods)
    if (await me.ask(m.ItemShopBuyRequest, { id, num: 1 })) return;
};

/** Three tries a day, won or lost. */
const tryTower: Habit = async () => {
  // The panel is asked anew for each try, since a victory moves the next floor up. A refused
  // challenge skips the fight but still uses up one of the three rounds.
  for (let tries = 0; tries < 3 && me.mayEnter(FuncModule.TYPE_修炼塔); tries++) {
    const { towerLv } = (await me.ask(m.WarOrderClimbPanelRequest))!;
    if (await me.ask(m.TowerChanllengeRequest, { floor: towerLv + 1 }))
      await me.fight(m.TowerChanllengeExecuteRequest, m.TowerChanllengeBattleClearRequest);
  }
};

/**
 * Only letters sent after the last reading count, so a wish letter that stays in the mailbox is
 * not noted twice.
 */
const readLetters: Habit = async () => {
  const { letters } = me.look(mailboxOf);
  for (const { title } of letters.filter(({ sendtime }) => sendtime > lastRead))
    if (title === '心愿达成') letterDays.push(me.day);
  lastRead = server.game.now();
};

/** One draw for diamonds, since this player does not wish for the charm. */
const drawOnce: Habit = async () => {
  // The draw is noted only when it was answered; a refused one is tried again at the next call.
  if (!me.takesPart(FLIP) || me.diary['flip-card pool']) return;
  await me.ask(m.ActFlopCardGachaHeroSelectRequest, { selectedIndex: 0 });
  if (await me.ask(m.ActFlopCardGachaHeroRequest, { one: true })) me.note('flip-card pool');
};

/**
 * A fixed start in place of the real clock, so that the outcome does not hang on the day the tests
 * run.
 */
const server = testServer({ now: () => Date.UTC(2026, 0, 4, 12) });
const habits = [
  readLetters,
  collecting.claimIdleRewards,
  collecting.makeRoom,
  collecting.claimMail,
  collecting.convertGold,
  collecting.claimTasks,
  collecting.summon,
  ...[collecting.claimStageRewards, raising.lineUp, raising.raiseLevels, fighting.fightStages].map(whileWeak),
  collecting.sweep,
  daily('equip', raising.equip),
  daily('dungeons', fighting.clearDungeons),
  daily('tower', tryTower),
  daily('shop', shop),
  duel,
  collecting.sendMissions,
  events.flipCards,
  drawOnce,
  events.summonGods,
  events.waterTree,
];
/**
 * The habits above name `me` before it exists. That works because they read it only when they are
 * called, which is not before the first day is played.
 */
const me: SteadyPlayer = new SteadyPlayer(server, { habits, errands: [] });

beforeAll(async () => {
  while (me.day < LAST_DAY) await me.playDay();
}, 300_000);

it('is played by an ordinary account that never pays', () => {
  expect(me.look((player) => [player.profile.gm, spent(player)])).toEqual([false, 0]);
});

it('reaches what each event offers', () => {
  expect(Object.keys(me.diary)).toEqual(
    expect.arrayContaining([
      ...['flip cards', 'flip-card pool'],
      ...['line of the board', 'gods and demons', 'summon task'],
      ...['grown tree', 'crystal target', 'weekly-card pool'],
    ]),
  );
});

it.each(['spin', 'grand prize'])('has a %s in both rounds of the flip cards', (event) => {
  // With no such day, `days[0]` is undefined and the comparison fails, so a missing event cannot
  // pass.
  const days = me.daysOf(event);
  expect(days[0]).toBeLessThan(SECOND_FLIP_ROUND);
  expect(days.at(-1)).toBeGreaterThanOrEqual(SECOND_FLIP_ROUND);
});

// Compared with an empty list, so that a failure names the tasks left over.
it('finishes every task by play', () => {
  expect([...flipTasks, ...boardTasks, ...treeTasks].filter(({ id }) => !me.paidTasks.has(id))).toEqual([]);
});

it('finds the letter of each wish on the next day', () => {
  const days = Array.from({ length: LAST_DAY }, (_, index) => index + 1);
  const wishDays = me.daysOf('wish');
  // The second week, that of gods and demons, has no wishes.
  expect(wishDays).toEqual(days.filter((day) => day < 7 || day >= 14));
  // Wishes fall on days 1 to 6 and 14 to 27. The letter for day 6 comes on day 7, when the wishes
  // already pause; that for day 27 would come on day 28, which is not played, so the last wish is
  // left out.
  expect(letterDays).toEqual(wishDays.slice(0, -1).map((day) => day + 1));
});

it.each([
  [FLIP, flipTasks],
  [GODS, boardTasks],
  [WEEKLY, treeTasks],
])('asks in event %i for no function that is closed at its level', (event, rows) => {
  const { gradecondition } = activities.rows.find(({ type }) => type === event)!;
  const modules = rows.map(({ id }) => tasks.find(id)!.linkmodular);
  // If the event opened at level 10, a task that leads to a function of level 12 would be listed
  // here.
  expect(functions.rows.filter((row) => modules.includes(row.modular) && row.playerlv > gradecondition)).toEqual([]);
});
