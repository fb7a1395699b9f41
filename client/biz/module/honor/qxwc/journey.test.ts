/*
 * Plays raids through the client's layers against a test server, and checks both what is on screen
 * and what the server holds. `change` writes into the server's raid and has the map ask for it
 * again; `inVault` and `openEvent` build on it to bring a game to a single event. `VISITS` holds
 * the steps for each kind of event, shared by the long journey and the chest test.
 */
import { expect, test } from 'vitest';
import { QUIZ_PAYS, RAID_FLOORS } from '../../../../../content/tables/contest/raid';
import { raidQuestions } from '../../../../../content/tables/contest/raidQuestions';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { item } from '../../../../../content/tables/values';
import { FULL_LIFE } from '../../../../../protocol/enums/fight';
import { isRaidEnemy, WuchaoEventType } from '../../../../../protocol/enums/raid';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  WuchaoChanllengeRequest,
  WuchaoCureRequest,
  WuchaoEventGuessResponse,
  WuchaoEventQuizRequest,
  WuchaoEventQuizResponse,
  WuchaoFormatRequest,
  WuchaoNextStageRequest,
  WuchaoPoisonRequest,
  WuchaoShopBuyRequest,
} from '../../../../../protocol/messages';
import { type Raid, raidCycle, raidOf } from '../../../../../server/rules/contest/raid/raid';
import { enterFloor } from '../../../../../server/rules/contest/raid/raidFloor';
import { grant, owned, pay } from '../../../../../server/rules/goods/goods';
import { addHero } from '../../../../../server/rules/hero/heroes';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { lineOf } from '../../../../core/general/heroes/heroes';
import { layerIsInStage } from '../../../../core/general/layerIsInStage';
import { shownMap } from './tourPopups';
import { startRaid } from './tourRaid';

const MAP = 'QxwcMainLayer';
const CHOICE = 'QxwcFightListLayer';
const DETAIL = 'QxwcFightDetailLayer';
const USE = 'QxwcUseItemLayer';
const BET = 'QxwcBetLayer';
const QUIZ = 'QxwcQuestionLayer';
const CHEST = 'QxwcRewardBoxLayer';
const SUPPLY = 'QxwcJunBeiShopLayer';
const { Guess, Quiz, Chest, NewGoods } = WuchaoEventType;

const record = () => shownMap().infoJson;
/**
 * Reads the server's stock, not the client's, so it shows a payment even before any layer does.
 */
const held = (game: TestGame, type: RewardType, id = 0) => game.onServer((player) => owned(player, type, id));
const keys = (game: TestGame) => held(game, RewardType.TYPE_ITEM, Item.vaultKey);
const shown = (game: TestGame, path: string) => game.findAll(path).length;

/**
 * The floor is entered first, so that the fields in `run` have the last word over whatever
 * `enterFloor` writes. With an empty `run` and no floor this is a plain refresh of the map.
 */
async function change(game: TestGame, run: Partial<Raid>, floor?: number): Promise<void> {
  game.onServer((player) => {
    if (floor) enterFloor(player, floor);
    Object.assign(raidOf(player), run);
  });
  // The write above went past the client, so the map has to ask before `record()` can show it.
  shownMap().sendCmd();
  await game.settle();
}
/** On the first floor, with nothing picked by itself. */
async function inVault(): Promise<TestGame> {
  const game = await testGame('rich');
  await game.open('HonorMainLayer');
  await startRaid(game);
  (await game.view(MAP)).ctrl.prepareToPickDropRewards(true);
  return game;
}
/** An event that only the map knows is one that the server refuses. */
async function openEvent(game: TestGame, type: WuchaoEventType, { quiz = 1, gone = false } = {}): Promise<void> {
  // Replaces all events of the floor, guards included, by a single one on level 1, so its box is
  // `img_box0`.
  await change(game, { events: [{ type, level: 1, code: 'found', quiz }] });
  // Has to follow `change`, whose refresh would otherwise leave the map without a box to tap.
  if (gone) game.onServer((player) => void raidOf(player).events.pop());
  await game.tap(`${MAP} img_1 img_box0`);
}

/** What a player does with each kind of event, once it is open. */
const VISITS: Readonly<Record<number, (game: TestGame, quiz: number) => Promise<void>>> = {
  async [Guess](game) {
    const before = held(game, RewardType.TYPE_DIAMOND);
    await game.tap(`${BET} btn_stake3`);
    await game.tap(`${BET} btn_bet`, 2);
    const { bet } = game.received(WuchaoEventGuessResponse).at(-1)!;
    // The server has paid by now, though no reward is on screen yet. If the reply says bet 2, the
    // diamonds have grown by 10 + 10 * 2 = 30.
    expect([held(game, RewardType.TYPE_DIAMOND) - before, shown(game, 'RewardLayer')]).toEqual([10 + 10 * bet, 0]);
    await game.closeRewards();
    const { img_left, img_middle } = layerIsInStage(BET)!;
    // The number in the picture's name is one above `bet`, so bet 2 shows `touzhu_beishu3.png`.
    expect([img_left.visible, img_middle.skin]).toEqual([false, `res/ui/touzhu_beishu${bet + 1}.png`]);
    await game.tap(`${BET} close`);
    // Closing the layer must not bring up the same rewards again.
    expect(shown(game, 'RewardLayer')).toBe(0);
  },
  async [Quiz](game, quiz) {
    const before = held(game, RewardType.TYPE_DIAMOND);
    // Answers count from 1 and cells from 0, so answer 2 is `list_option[1]`.
    await game.tap(`${QUIZ} list_option[${raidQuestions.find(quiz)!.answer - 1}] img_option`);
    // A right answer is marked alone, while a wrong one would show two marks.
    expect([shown(game, `${QUIZ} img_mark`), held(game, RewardType.TYPE_DIAMOND) - before]).toEqual([1, 10]);
    await game.closeRewards();
    await game.seeNoMore(QUIZ);
  },
  async [Chest](game) {
    const before = keys(game);
    await game.tap(`${CHEST} btn_open`, 2);
    await game.closeRewards();
    // Exactly one key is spent, and the layer goes away without being closed by hand.
    expect([keys(game), shown(game, CHEST)]).toEqual([before - 1, 0]);
  },
  // One purchase empties the shelf, so the second tap is answered with a toast. The layer stays
  // open through both and has to be closed here.
  async [NewGoods](game) {
    await game.tap(`${SUPPLY} list_shop[1] img_buy`);
    await game.closeRewards();
    await game.tap(`${SUPPLY} list_shop[1] img_buy`);
    expect(game.toasts.at(-1)).toBe('已售完');
    await game.tap(`${SUPPLY} close`);
  },
};

// One long run in which each step starts from what the one before it left, so the steps can't be
// reordered. It fights the first guard on screen, goes down to the fifth floor by bare requests,
// walks on until each kind of event has been visited, and then jumps to the last floor.
test('a raid with every kind of event, a poison, a dead hero and a pill', { timeout: 120_000 }, async () => {
  const game = await testGame('rich');
  await game.open('HonorMainLayer');
  await game.tap('HonorMainLayer list_modes[0]');
  await game.tap(`${CHOICE} btn_auto`);
  await game.tap(`${CHOICE} btn_enter`);
  const map = await game.view(MAP);
  expect([shown(game, CHOICE), record().heros.length]).toEqual([0, 6]);

  // The first fight is watched, and what it leaves is picked by itself.
  await game.tap(`${MAP} img_1`);
  await game.tap(`${DETAIL} btn_fight`, 2);
  await game.view('GangBossFightLayer');
  // This fight is not skipped, so its end gets a much longer wait than other layers do.
  await game.seeNoMore('GangBossFightLayer', 60_000);
  expect([game.toasts.at(-1), game.sent(WuchaoChanllengeRequest).length]).toEqual(['战斗胜利', 1]);
  await game.closeRewards();

  await game.tap(`${MAP} btn_poison`);
  await game.tap(`${USE} list_target[3] img_bg`);
  await game.tap(`${USE} btn_ok`);
  // The first guard fell in the fight, which left four in the row, sorted by level. Index 3 was
  // the last of them, so the poison leaves levels 2, 3 and 4.
  expect(layerIsInStage(USE)!.list_target.array!.map(({ level }) => level)).toEqual([2, 3, 4]);
  await game.tap(`${USE} btn_ok`);
  // The poisoned guard can no longer be the target either, but `apply` looks at the count first,
  // so the toast speaks of the count. Nothing is sent, and the number of requests stays at 1.
  expect([game.text(`${USE} lab_count`), game.toasts.at(-1)]).toEqual(['剩余：0', '道具数量不足']);
  expect(game.sent(WuchaoPoisonRequest)).toHaveLength(1);
  await game.tap({ x: 320, y: 120 });
  await game.seeNoMore(USE);

  // Each round removes one guard or goes down one floor, without the fight layers. The condition
  // and the search for a guard both read the map's record, which is why every round ends with a
  // refresh.
  while (record().stage < 5) {
    const guard = record().event.find(isRaidEnemy);
    if (guard) await game.ask(WuchaoChanllengeRequest, { code: guard.code, hero: record().heros[0]!.code });
    else await game.ask(WuchaoNextStageRequest);
    await change(game, {});
  }
  await game.tap(`${MAP} img_chest`);
  await game.closeRewards();
  await game.tap(`${MAP} btn_shop`);
  await game.tap('QxwcShopLayer list_shop[0] img_card', 2);
  await game.closeRewards();
  expect(game.sent(WuchaoShopBuyRequest)).toHaveLength(1);
  await game.tap('QxwcShopLayer close');

  // Skipping is refused on the lower floors and works here because the loop above has reached the
  // fifth. The map remembers the choice in `autoSkip`, so the box is tapped just once: another tap
  // would turn skipping off again.
  const fight = async (level: number) => {
    await game.tap(`${MAP} img_${level}`);
    if (!map.autoSkip) await game.tap(`${DETAIL} chk_skip`);
    await game.tap(`${DETAIL} btn_fight`);
  };
  // What lies on a floor varies, so the loop takes whatever it finds: first an event of a kind not
  // yet visited, then a guard, and with neither left it goes down. An event that comes to light
  // after a fight is picked up in the next round.
  const unseen = new Set<number>([Guess, Quiz, Chest, NewGoods]);
  while (unseen.size > 0) {
    const { event } = record();
    const [found, guard] = [event.find(({ type }) => unseen.has(type)), event.find(isRaidEnemy)];
    if (found) {
      // A box is numbered among the events of its own level: with events on levels 1, 2 and 2, the
      // last one is `img_box1`.
      await game.tap(
        `${MAP} img_${found.level} img_box${event.filter(({ level }) => level === found.level).indexOf(found)}`,
      );
      await VISITS[found.type]!(game, found.quiz);
      // A visited event is gone from the record, except the supply, which stays on the floor after
      // a purchase.
      expect(record().event.some(({ code }) => code === found.code)).toBe(found.type === NewGoods);
      unseen.delete(found.type);
    } else if (guard) await fight(guard.level);
    else {
      await game.tap(`${MAP} btn_next`);
      await game.tap('PromptBoardLayer btn_ok');
      await game.settle();
      // Rewards come before the earnings, but just when something was picked up on the way down,
      // so they can't be counted on.
      if (game.find('RewardLayer')) await game.closeRewards();
      const earnings = await game.view('QxwcTotalEarningView');
      expect(earnings.list_reward.array!.length).toBeGreaterThan(4);
      await game.tap('QxwcTotalEarningView close');
    }
  }

  // Worn out before the last boss.
  const [first, second] = record().heros;
  // Every hero is left with a life of 1, so the lost fight takes the first to 0 while the others
  // keep their 1.
  const hps = Object.fromEntries(record().heros.map(({ code }) => [code, 1]));
  await change(game, { hps }, RAID_FLOORS);
  await fight(100);
  await game.tap('FailLayer img_click');
  await game.tap(`${MAP} btn_cure`);
  await game.tap(`${USE} list_target[0] img_bg`);
  await game.tap(`${USE} btn_ok`);
  // The dead hero does not hold the first place in the row, so index 0 is the second hero. The
  // pill adds half a full life to the 1 that was left.
  expect(game.sent(WuchaoCureRequest)).toMatchObject([{ hero: second!.code }]);
  expect(game.onServer((player) => raidOf(player).hps)).toMatchObject({
    [first!.code]: 0,
    [second!.code]: 1 + FULL_LIFE / 2,
  });
  await game.tap(`${USE} close`);
  await game.tap(`${MAP} img_100`);
  // The map no longer offers the dead hero: its choice has moved on to the second one, and the
  // detail shows that hero's power.
  expect([map.selectHero?.code, game.text(`${DETAIL} lab_power`)]).toEqual([second!.code, `${second!.battlepower}`]);
  await game.tap(`${DETAIL} close`);

  await game.tap(`${MAP} btn_rank`);
  expect(game.text('QxwcRankLayer panel_self lab_explore')).toBe(
    `${game.onServer((player) => raidOf(player).explore)}`,
  );
  await game.tap('QxwcRankLayer close');

  // The run ends under the open shop.
  await game.tap(`${MAP} btn_shop`);
  // Leaps by end minus now, exactly to the end of the current period as the server counts it. The
  // choice of heroes then has to appear, and the shop has to go although nobody closed it.
  await game.leap(game.onServer((_, turn) => turn.period(raidCycle).end - turn.now));
  await game.view(CHOICE);
  await game.seeNoMore('QxwcShopLayer');
});

test('the team has six heroes at most, and none of a line twice', async () => {
  const game = await testGame('rich');
  // Gives the best hero a twin. With a best of 5 stars, the new hero gets 5 + 1 = 6, and then the
  // old one is raised to 6 as well, so two equal heroes of one line stand at the head of the list.
  game.onServer((player) => {
    const best = player.roster.heroes.reduce((a, b) => (b.star > a.star ? b : a));
    Object.assign(addHero(player, best.dataId), { star: best.star + 1 });
    best.star++;
  });
  await game.open('HonorMainLayer');
  await game.tap('HonorMainLayer list_modes[0]');
  const view = await game.view(CHOICE);
  const team = () => view.list_team.array!.filter(Boolean);
  // The team is still empty, so this sends nothing. The single request expected at the end of the
  // test proves it.
  await game.tap(`${CHOICE} btn_enter`);
  await game.tap(`${CHOICE} list_hero[1] img_bg`);
  await game.tap(`${CHOICE} list_hero[0] img_bg`);
  // The hero at index 1 went in first, so its twin at index 0 is refused and the team keeps one
  // member.
  expect([game.toasts, team()]).toEqual([['不能上阵同样的英雄'], [view.list_hero.array![1]]]);

  await game.tap(`${CHOICE} box_camp btn_shu`);
  // The list is narrowed to one camp here, yet the automatic choice has to draw on all heroes.
  await game.tap(`${CHOICE} btn_auto`);
  await game.tap(`${CHOICE} box_camp btn_all`);
  const lines = () => team().map(({ dataId }) => lineOf(dataId));
  const heroes = view.list_hero.array!;
  // A set keeps the order of first appearance, so these are the first six distinct lines of the
  // full list, in the order in which the automatic choice takes them.
  expect(lines()).toEqual([...new Set(heroes.map(({ dataId }) => lineOf(dataId)))].slice(0, 6));
  const seventh = heroes.findIndex(({ dataId }) => !lines().includes(lineOf(dataId)));
  // The full team ignores the first tap on the seventh hero. Then hero 0 leaves, the other five
  // move up, and the second tap puts the seventh in the last slot.
  for (const index of [seventh, 0, seventh]) await game.tap(`${CHOICE} list_hero[${index}] img_bg`);
  const chosen = team();
  expect([chosen.length, chosen[5], chosen.includes(heroes[0])]).toEqual([6, heroes[seventh], false]);
  expect(view.lab_power.text).toBe(`${chosen.reduce((sum, { battlepower }) => sum + battlepower, 0)}`);
  await game.tap(`${CHOICE} btn_enter`);
  expect(game.sent(WuchaoFormatRequest)).toMatchObject([{ heros: chosen.map(({ code }) => code) }]);
});

test('fights are not skipped below the fifth floor, and the next detail remembers the hero', async () => {
  const game = await inVault();
  await change(game, {}, 4);
  await game.tap(`${MAP} img_2`);
  await game.tap(`${DETAIL} list_hero[2] img_bg`);
  await game.tap(`${DETAIL} chk_skip`);
  // The tap brings a toast, and the box stays unticked.
  expect([game.toasts, layerIsInStage(DETAIL)!.chk_skip.selected]).toEqual([['通关至第5层可以跳过'], false]);
  await game.tap(`${DETAIL} close`);
  await game.tap(`${MAP} img_3`);
  await game.tap(`${DETAIL} btn_fight`);
  // The hero at index 2 was chosen in the detail of another guard, which was closed without a
  // fight. The choice has to outlive that layer.
  expect(game.sent(WuchaoChanllengeRequest)).toMatchObject([{ hero: record().heros[2]!.code }]);
  await game.view('GangBossFightLayer');
});

test('a refused bet can be placed again, and one that is closed while it spins shows its rewards once', async () => {
  const game = await inVault();
  // Takes away every diamond, counted at this moment, so that the first stake can't be paid.
  game.onServer((player) =>
    pay(player, [{ type: RewardType.TYPE_DIAMOND, id: 0, count: owned(player, RewardType.TYPE_DIAMOND, 0) }]),
  );
  await openEvent(game, Guess);
  await game.tap(`${BET} btn_stake2`);
  await game.tap(`${BET} btn_bet`);
  (await game.view('PromptBoardLayer')).close();
  // This stake goes through with no diamonds left, so the same layer must still accept a bet after
  // the refusal.
  await game.tap(`${BET} btn_stake0`);
  await game.tap(`${BET} btn_bet`);
  await game.tap(`${BET} close`);
  await game.closeRewards();
  // Waits long enough for the spin to have ended, had it gone on after the close. Rewards that
  // appeared now would be a second showing.
  await game.pass(4000);
  expect([shown(game, 'RewardLayer'), record().event]).toEqual([0, []]);
});

test('a wrong answer shows both marks and pays less; a refused one shows none, and neither takes a second', async () => {
  const game = await inVault();
  // Picks a question with two options, its third being -1, whose right answer is 2. Cell 0 is
  // therefore the wrong answer and cell 1 the right one.
  const { id: quiz } = raidQuestions.rows.find(({ option, answer }) => option[2] === -1 && answer === 2)!;
  await openEvent(game, Quiz, { quiz });
  const view = await game.view(QUIZ);
  expect(shown(game, `${QUIZ} img_option`)).toBe(2);
  await game.tap(`${QUIZ} list_option[0] img_option`);
  const marks = view.list_option.cells.flatMap(({ img_mark }) => (img_mark.visible ? img_mark.skin : []));
  expect(marks).toEqual(['tongyong/dt_cuowu.png', 'tongyong/dt_zhengque.png']);
  expect(game.received(WuchaoEventQuizResponse)[0]!.reward).toMatchObject([{ number: QUIZ_PAYS.wrong[0].count }]);
  await game.closeRewards();
  await game.seeNoMore(QUIZ);

  await openEvent(game, Quiz, { quiz, gone: true });
  for (const index of [0, 1]) await game.tap(`${QUIZ} list_option[${index}] img_option`);
  // The two requests are one from the first question and one from the refused one, so the second
  // tap on the latter sent nothing.
  expect([game.sent(WuchaoEventQuizRequest).length, shown(game, `${QUIZ} img_mark`)]).toEqual([2, 0]);
  await game.seeNoMore(QUIZ, 2100);
  expect(game.toasts).toEqual(['该事件已完成']);
});

test('a chest stays shut without its key, and can be opened with one', async () => {
  const game = await inVault();
  // Pays exactly as many keys as are owned, which leaves 0 whatever the account began with.
  game.onServer((player) => pay(player, [item(Item.vaultKey, owned(player, RewardType.TYPE_ITEM, Item.vaultKey))]));
  await openEvent(game, Chest);
  await game.tap(`${CHEST} btn_open`);
  await game.pass(500);
  expect([keys(game), shown(game, CHEST), shown(game, 'RewardLayer')]).toEqual([0, 1, 0]);
  game.onServer((player) => grant(player, [item(Item.vaultKey, 1)]));
  (await game.view('TipGoLayer')).close();
  // The chest's layer is still open from the refused attempt, so the visit goes on in it and
  // spends the one key just granted.
  await VISITS[Chest]!(game, 0);
});

// With 7 floors passed, the list opens at row 2, which still has its button to go on. With all
// floors passed it opens at the top, on a row marked as received.
test.each([
  { passStage: 7, first: 2, toGo: true },
  { passStage: RAID_FLOORS, first: 0, toGo: false },
])('with floor $passStage passed the list of chests begins at row $first', async ({ passStage, first, toGo }) => {
  const game = await inVault();
  // Changes the client's record alone, without asking the server, and hands that same object to
  // the view.
  const view = await game.open('QxwcLvlRewardView', Object.assign(record(), { passStage }));
  const row = view.list_chest.cell(first)!;
  expect([view.list_chest.startIndex, row.btn_go.visible, row.img_received.visible]).toEqual([first, toGo, !toGo]);
  if (!toGo) return;
  await game.tap(row.btn_go);
  await game.seeNoMore('QxwcLvlRewardView');
});
