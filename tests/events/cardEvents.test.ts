import { beforeAll, expect, it } from 'vitest';
import { activities } from '../../content/tables/activity/activities';
import { flipTasks } from '../../content/tables/activity/cards/flipTasks';
import { boardTasks } from '../../content/tables/activity/cards/ghostTasks';
import { treeTasks } from '../../content/tables/activity/cards/treeTasks';
import { treeBoxes } from '../../content/tables/activity/cards/weekly';
import { functions } from '../../content/tables/player/functions';
import { tasks } from '../../content/tables/tasks';
import type { RequestClass } from '../../protocol/codec';
import { ActType, CanGet } from '../../protocol/enums/activity';
import { FuncModule } from '../../protocol/enums/funcModule';
import { ItemShopPage } from '../../protocol/enums/shop';
import * as m from '../../protocol/messages';
import { activity } from '../../server/rules/activity/activity';
import { spent } from '../../server/rules/activity/spending';
import { mailboxOf } from '../../server/rules/social/letters';
import { testServer } from '../../server/testServer';
import * as collecting from '../steady/collecting';
import { duel } from '../steady/contests';
import * as fighting from '../steady/fighting';
import * as raising from '../steady/raising';
import { type Habit, SteadyPlayer } from '../steady/SteadyPlayer';

const { TYPE_翻牌活动: FLIP, TYPE_神魔卡池: GODS, TYPE_周卡活动: WEEKLY } = ActType;
/** The player comes a day after the server's opening. Each event has a week, and the fourth is the flip cards' again. */
const [SECOND_FLIP_ROUND, LAST_DAY] = [21, 27];
/** The campaign is left alone from here on: the events ask for no more. */
const STRONG_ENOUGH = 25;
const WISH = { selectids: [1, 3, 4] };

type Claim = RequestClass<{ id: number }, { result: m.ResultInfo | null }>;

const claimedTasks = new Set<number>();
const wishDays: number[] = [];
const letterDays: number[] = [];
let lastRead = 0;

async function claimOpen(rows: readonly { id: number; canget: number; taskid?: number }[], claim: Claim) {
  for (const { id, taskid } of rows.filter(({ canget }) => canget === CanGet.OPEN))
    if ((await me.ask(claim, { id })) && taskid) claimedTasks.add(taskid);
}

const daily =
  (name: string, habit: Habit): Habit =>
  async () =>
    me.isFirstToday(name) && habit(me);
const during =
  (type: ActType, habit: Habit): Habit =>
  async () =>
    me.look((player) => activity(type).isOpen(player)) && habit(me);
const whileWeak =
  (habit: Habit): Habit =>
  async () =>
    me.look(({ profile }) => profile.level < STRONG_ENOUGH) && habit(me);

const shop: Habit = async () => {
  if (!me.mayEnter(FuncModule.TYPE_商铺)) return;
  for (const { id } of (await me.ask(m.ItemShopRequest, { type: ItemShopPage.PAGE1 }))!.goods)
    if (await me.ask(m.ItemShopBuyRequest, { id, num: 1 })) return;
};

/** Three tries a day, won or lost. */
const tryTower: Habit = async () => {
  for (let tries = 0; tries < 3 && me.mayEnter(FuncModule.TYPE_修炼塔); tries++) {
    const { towerLv } = (await me.ask(m.WarOrderClimbPanelRequest))!;
    if (await me.ask(m.TowerChanllengeRequest, { floor: towerLv + 1 }))
      await me.fight(m.TowerChanllengeExecuteRequest, m.TowerChanllengeBattleClearRequest);
  }
};

const readLetters: Habit = async () => {
  const { letters } = me.look(mailboxOf);
  for (const { title } of letters.filter(({ sendtime }) => sendtime > lastRead))
    if (title === '心愿达成') letterDays.push(me.day);
  lastRead = server.game.now();
};

const flipCards: Habit = async () => {
  const round = me.day < SECOND_FLIP_ROUND ? 'first' : 'second';
  if (await me.ask(m.ActFlopCardWishSelectRequest, WISH)) wishDays.push(me.day);
  const { fats, fatnbs } = (await me.ask(m.ActFlopCardActiveInfoRequest))!;
  await claimOpen(fats, m.ActFlopCardTaskDrawRewardRequest);
  await claimOpen(fatnbs, m.ActFlopCardBoxDrawRewardRequest);
  while (await me.ask(m.ActFlopCardTurnRequest, { type: 1 })) me.note(`spin in the ${round} round`);
  for (;;) {
    if (await me.ask(m.ActFlopCardNextRequest)) me.note(`grand prize in the ${round} round`);
    const { fcs, fcgs } = (await me.ask(m.ActFlopCardLuckDrawInfoRequest))!;
    await me.ask(m.ActFlopCardSelectDrawRequest, { id: fcgs[0]!.id });
    if (!(await me.ask(m.ActFlopCardLuckDrawRequest, { position: fcs.find(({ flop }) => !flop)!.position }))) break;
  }
  if (me.diary['flip-card pool']) return;
  await me.ask(m.ActFlopCardGachaHeroSelectRequest, { selectedIndex: 0 });
  if (await me.ask(m.ActFlopCardGachaHeroRequest, { one: true })) me.note('flip-card pool');
};

const summonGods: Habit = async () => {
  const board = async () => (await me.ask(m.ActGhostActiveTaskInfoRequest))!;
  await claimOpen((await board()).activetask, m.ActGhostActiveTaskDrawRewardRequest);
  await claimOpen((await board()).zbs, m.ActGhostActiveTaskGroupBoxDrawRewardRequest);
  const { tnbs, finishactivetasknum } = await board();
  if (finishactivetasknum > 0) me.note('line of the board');
  await claimOpen(tnbs, m.ActGhostActiveTaskNumDrawRewardRequest);
  await me.ask(m.ActGhostGachaHeroSelectRequest, { id: 1 });
  while (await me.ask(m.ActGhostGachaHeroRequest, { id: 1, type: 1 })) me.note('pool of gods and demons');
  const { gachatask } = (await me.ask(m.ActGhostGachaTaskInfoRequest))!;
  if (gachatask.some(({ canget }) => canget === CanGet.OPEN)) me.note('summon task');
  await claimOpen(gachatask, m.ActGhostGachaHeroTaskDrawRewardRequest);
};

const tendTree: Habit = async () => {
  const tree = async () => (await me.ask(m.ActWeeklyCardActiveInfoRequest))!;
  if (await me.ask(m.ActWeeklyCardWishSelectRequest, WISH)) wishDays.push(me.day);
  await claimOpen((await tree()).wcats, m.ActWeeklyCardActiveTaskDrawRewardRequest);
  while (await me.ask(m.ActWeeklyCardActiveTaskCurrencyRequest));
  const { wcabs, keynum } = await tree();
  if (keynum >= treeBoxes.at(-1)!.condition) me.note('grown tree');
  await claimOpen(wcabs, m.ActWeeklyCardActiveBoxDrawRewardRequest);
  if (await me.ask(m.ActWeeklyCardTargetDrawRewardRequest)) me.note('crystal target');
  if (me.diary['weekly-card pool']) return;
  await me.ask(m.ActWeeklyCardGachaHeroSelectRequest, { selectedIndex: 0 });
  if (await me.ask(m.ActWeeklyCardGachaHeroRequest, { one: true })) me.note('weekly-card pool');
};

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
  during(FLIP, flipCards),
  during(GODS, summonGods),
  during(WEEKLY, tendTree),
];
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
      ...['spin in the first round', 'grand prize in the first round', 'flip-card pool'],
      ...['line of the board', 'pool of gods and demons', 'summon task'],
      ...['grown tree', 'crystal target', 'weekly-card pool'],
      ...['spin in the second round', 'grand prize in the second round'],
    ]),
  );
});

it('finishes every task by play', () => {
  expect([...flipTasks, ...boardTasks, ...treeTasks].filter(({ id }) => !claimedTasks.has(id))).toEqual([]);
});

it('finds the letter of each wish on the next day', () => {
  const days = Array.from({ length: LAST_DAY }, (_, index) => index + 1);
  // The second week, that of gods and demons, has no wishes.
  expect(wishDays).toEqual(days.filter((day) => day < 7 || day >= 14));
  expect(letterDays).toEqual(wishDays.slice(0, -1).map((day) => day + 1));
});

it.each([
  [FLIP, flipTasks],
  [GODS, boardTasks],
  [WEEKLY, treeTasks],
])('asks in event %i for no function that is closed at its level', (event, rows) => {
  const { gradecondition } = activities.rows.find(({ type }) => type === event)!;
  const modules = rows.map(({ id }) => tasks.find(id)!.linkmodular);
  expect(functions.rows.filter((row) => modules.includes(row.modular) && row.playerlv > gradecondition)).toEqual([]);
});
