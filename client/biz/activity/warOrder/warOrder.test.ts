/*
 * Plays the daily war order and that of the tower from both sides, the page and the server. Each
 * test starts a game of its own under a named account, brings it into a state by deeds, payments
 * or leaps in time, and then looks at the page or asks the server directly. Requests that go past
 * the page show what the server itself refuses, while taps show what the page makes of its
 * answers. Within a test the order of steps matters, since claims and purchases build on one
 * another.
 */
import { expect, it } from 'vitest';
import { ActType } from '../../../../protocol/enums/activity';
import { RedPointId } from '../../../../protocol/enums/redPointId';
import { Result } from '../../../../protocol/enums/result';
import {
  DailyTaskProgressAcquireRequest,
  DailyTaskProgressBonusReceiveRequest,
  WarOrderClimbPanelRequest,
  WarOrderClimbRewardRequest,
  WarOrderDailyPanelRequest,
  WarOrderDailyRewardRequest,
  WarOrderDailyRewardResponse,
} from '../../../../protocol/messages';
import { Deed, did } from '../../../../server/game/deeds';
import { DAY } from '../../../../server/game/time/periods';
import { towerOf } from '../../../../server/rules/trial/towerFloor';
import { testGame } from '../../../../tests/testGame';
import { purchase } from '../../../../tests/testPurchase';
import { getIsRed } from '../../../core/general/redPoints';
import { GameData } from '../../../core/state/GameData';
import { advancedTotals, CLIMB, dailyStanding, levelsOf } from './orderRules';

const PAGE = 'Act_WarOrderLayer';
const WELFARE = 'Act_WarOrderWelfareLayer';
const BUY = 'Act_WarOrderBuyLayer btn_buy';
/**
 * The first row as it is at that moment, not a fixed level: once a level is fully claimed, the
 * next one stands here.
 */
const LEVEL = `${PAGE} box_richang list_array[0]`;

it('rises by daily tasks, and pays what is left of a level after a late purchase', async () => {
  const game = await testGame('middle');
  const isLit = () => getIsRed(RedPointId.活动_日常战令);
  const claim = (type: number, id: number) => game.ask(WarOrderDailyRewardRequest, { type, id });
  const paidKinds = () => game.received(WarOrderDailyRewardResponse).at(-1)!.rewards.length;
  expect(isLit()).toBe(false);
  game.onServer((player) => did(player, Deed.convertGold));
  const { tasks } = await game.ask(DailyTaskProgressAcquireRequest);
  // The bonus of the finished task lifts the order to 10 points: enough for level 1, while level 2
  // asks for 25 in total.
  await game.ask(DailyTaskProgressBonusReceiveRequest, { code: tasks.findLast(({ finish }) => finish)!.code });
  const page = await game.open(PAGE);
  await game.see(`${LEVEL} img_lock`);
  expect([isLit(), page.lab_lv.text, page.lab_progress.text]).toEqual([true, '1', '10/25']);

  await game.tap(`${LEVEL} btn_get`, 2);
  await game.closeRewards();
  expect(isLit()).toBe(false);
  // The server must tell the cases apart: level 1 is already claimed, level 2 is not reached with
  // 10 points, and the last two pairs of type and id are no valid claims at all.
  await expect(claim(1, 1)).rejects.toThrow(`${Result.ActHadGet}`);
  await expect(claim(1, 2)).rejects.toThrow(`${Result.ActNOFinish}`);
  await expect(claim(2, 201)).rejects.toThrow(`${Result.ParamError}`);
  await expect(claim(3, 1)).rejects.toThrow(`${Result.ParamError}`);

  await game.tap(`${LEVEL} btn_again`);
  await purchase(game, BUY);
  await game.seeNoMore(`${LEVEL} img_lock`);
  expect([isLit(), page.btn_buy.visible]).toEqual([true, false]);
  // The page has just hidden its button, but the server has to refuse a second purchase by itself.
  await expect(game.pay(93036)).rejects.toThrow(`${Result.PayCannotBuy}`);
  await game.tap(`${LEVEL} btn_get`);
  await game.closeRewards();
  expect([paidKinds(), game.text(`${LEVEL} lab_lv`)]).toEqual([2, '2']);
  await game.tap(`${PAGE} box_richang btn_go`);
  await game.tap('TaskLayer');
});

it('has levels up to 3070 points, and sums their paid rewards', async () => {
  await testGame('middle');
  // The goal is a total, not what is missing: 100 points are level 5, with the next at 135. One
  // point short of 3070 is still level 49; from there on level 50 and its goal stay as they are.
  const standings = [9, 10, 100, 3000, 3069, 3070, 4000]
    .map(dailyStanding)
    .map(({ level, goal }) => `${level}:${goal}`);
  expect(standings).toEqual(['0:10', '1:25', '5:135', '49:3070', '49:3070', '50:3070', '50:3070']);
  const totals = advancedTotals(ActType.TYPE_日常战令).map(({ id, count }) => `${id}:${count}`);
  expect(totals).toEqual(['-1:1400', '101:1300', '1026:65', '1028:5', '8015:250']);
});

it('begins the daily order anew after 35 days, and never that of the tower', async () => {
  const game = await testGame('rich');
  await game.pay(93036);
  await game.pay(93037);
  await game.ask(WarOrderDailyRewardRequest, { type: 1, id: 1 });
  await game.ask(WarOrderClimbRewardRequest, { type: 1, id: 20 });
  // After 34 days the same order still runs, so its points, purchase and claim must be there. The
  // next leap crosses its end.
  await game.leap(34 * DAY);
  const late = await game.ask(WarOrderDailyPanelRequest);
  expect(late).toMatchObject({ score: 60, cost: true, costRewardIds: [1] });
  expect(late.costTimes).toBeGreaterThanOrEqual(50);
  await game.leap('day');
  const fresh = { score: 0, cost: false, costTimes: 1, rewardIds: [], costRewardIds: [] };
  // The new end lies exactly 35 days after the old one, so it does not depend on when the player
  // asks.
  expect(await game.ask(WarOrderDailyPanelRequest)).toMatchObject({ ...fresh, endTime: late.endTime + 35 * DAY });
  expect(await game.ask(WarOrderClimbPanelRequest)).toMatchObject({ towerLv: 150, cost: true, costRewardIds: [20] });
  // It passes only because the new order counts as not bought; a refusal would fail the test here.
  await game.pay(93036);
});

it("moves the welfare list by anybody's purchase, and redraws it after the player's own", async () => {
  const game = await testGame('rich');
  const ROW = `${WELFARE} lst_item[0]`;
  // Two other accounts buy first. Their purchases alone must fill the first row for a player who
  // has bought nothing, and leave the second row out of reach.
  await game.pay(93036);
  await game.logOut();
  await game.logIn('all');
  await game.pay(93036);
  await game.logOut();
  await game.logIn('middle');
  await game.open(PAGE);
  await game.see(`${PAGE} box_richang btn_fuli img_red`);
  await game.tap(`${PAGE} box_richang btn_fuli`);
  await game.see(`${WELFARE} lst_item[1] btn_no`);
  expect(game.text(`${ROW} lab_rate`)).toBe('3/3');
  await game.tap(`${ROW} btn_get`);
  await game.closeRewards();
  await game.seeNoMore(`${PAGE} box_richang btn_fuli img_red`);
  await game.tap(`${ROW} btn_again`);
  await purchase(game, BUY);
  await game.tap(`${ROW} btn_get`);
  await game.closeRewards();
  await game.see(`${ROW} img_get`);
  expect(game.text(`${WELFARE} lab_number`)).toBe('4');
});

it('lists the open kinds at each opening, and remembers the chosen one', async () => {
  const game = await testGame('middle');
  const TOWER = ActType.TYPE_爬塔战令;
  const close = async () => {
    await game.tap(`${PAGE} close`);
    await game.seeNoMore(PAGE);
  };
  // While the tower's order is closed, even an opening that asks for it must show the daily one.
  GameData.ActStatus[TOWER] = 0;
  await game.open(PAGE, [TOWER]);
  await game.see(`${PAGE} box_richang`);
  await close();
  GameData.ActStatus[TOWER] = 1;
  await game.open(PAGE, [TOWER]);
  await game.see(`${PAGE} box_pata list_array[2] btn_no`);
  await close();
  // This way in must lead back to the tower's order, which was shown last.
  await game.tap('MainCityView btn_ryzl');
  await game.tap(`${PAGE} box_pata list_array[1] btn_get`);
  await game.closeRewards();
  await game.tap(`${PAGE} list_type[0] img_frame`);
  await game.see(`${PAGE} box_richang`);
  await game.tap(`${PAGE} list_type[1] img_frame`);
  await game.tap(`${PAGE} box_pata btn_go`);
  await game.view('XiuLianTaLayer');
  await game.tap('XiuLianTaLayer btn_order');
  await game.see(`${PAGE} box_pata list_array[1] btn_again`);
});

it('opens where a reward waits, behind all that only a purchase would bring', async () => {
  const game = await testGame('middle');
  game.onServer((player) => did(player, Deed.gainVitality, 2000));
  // Without a purchase only the free parts of levels 1 to 30 are claimed. They fill rows 0 to 29,
  // so the list must start at index 30, which is level 31.
  for (let id = 1; id <= 30; id++) await game.ask(WarOrderDailyRewardRequest, { type: 1, id });
  const { list_richang } = await game.open(PAGE);
  await game.until(() => list_richang.startIndex === 30);
});

it('marks an order whose last level is claimed', async () => {
  const game = await testGame('rich');
  const [first, ...others] = levelsOf(CLIMB);
  // The ids of these levels are compared with floors, so setting the floor to the last id reaches
  // them all at once.
  game.onServer((player) => (towerOf(player).floor = others.at(-1)!.id));
  await game.pay(93037);
  // Leaves just the first level open, so that a single tap on the page takes the order from one
  // row to none.
  for (const { id } of others) await game.ask(WarOrderClimbRewardRequest, { type: 1, id });
  await game.reload();
  const page = await game.open(PAGE, [CLIMB]);
  await game.see(`${PAGE} box_pata list_array[0] btn_get`);
  expect([page.list_pata.array, page.img_get.visible]).toEqual([[first], false]);
  await game.tap(`${PAGE} box_pata list_array[0] btn_get`);
  await game.closeRewards();
  expect([page.list_pata.array, page.img_get.visible]).toEqual([[], true]);
});
