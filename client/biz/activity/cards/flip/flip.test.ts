/*
 * Plays the flip-card event against a test game, both through its views and with direct requests.
 * Two tests cover the board: one by tapping through a whole round, the other by checking the
 * server's refusals and the event's calendar. The other two cover the turntable and the tasks with
 * their boxes. Every test starts from a new player of its own, so the amounts given at its start
 * explain the counts expected later.
 */
import { expect, it } from 'vitest';
import { CanGet } from '../../../../../protocol/enums/activity';
import { FlipTab } from '../../../../../protocol/enums/cardEvents';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { Result } from '../../../../../protocol/enums/result';
import {
  ActFlopCardActiveInfoRequest,
  ActFlopCardBoxDrawRewardRequest,
  ActFlopCardLuckDrawInfoRequest,
  ActFlopCardLuckDrawRequest,
  ActFlopCardNextRequest,
  ActFlopCardSelectDrawRequest,
  ActFlopCardTaskDrawRewardRequest,
  ActFlopCardTurnRequest,
  ActFlopCardTurnResponse,
} from '../../../../../protocol/messages';
import { Deed, did } from '../../../../../server/game/deeds';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { getIsRed } from '../../../../core/general/redPoints';
import { DAY } from '../../../../core/utils/durations';

const BOARD = 'Act_FPChouJiangLayer';
const CHOICE = 'Act_FPSettingLayer';
const TASKS = 'Act_FPTaskLayer';

/** Without tokens or lamps, at the level that opens the event. */
async function ordinaryPlayer() {
  const game = await testGame('new');
  await game.gm('levelUp_20');
  return game;
}
/**
 * The view exists before its data does, so the helper returns only once info has arrived.
 */
async function openBoard(game: TestGame) {
  await game.open('Act_FPMainLayer', [FlipTab.BOARD]);
  const view = await game.view(BOARD);
  await game.until(() => view.info);
  return view;
}
async function openTasks(game: TestGame) {
  await game.open('Act_FPMainLayer', [FlipTab.TASKS]);
  const view = await game.view(TASKS);
  await game.until(() => view.info);
  return view;
}
/**
 * A refusal comes as a rejected promise with the result code in its message. The caller has to
 * await the returned expectation, or a failure would go unnoticed by the test.
 */
const refused = (asked: Promise<unknown>, result: number) => expect(asked).rejects.toThrow(`${result}`);

it('chooses a grand prize, turns cards until it comes, and begins the next round', async () => {
  const game = await ordinaryPlayer();
  // One token for each of the 20 cards, so the loop below cannot run out even if the grand prize
  // comes last.
  await game.gm('addGoods_5_1038_20');
  const view = await openBoard(game);
  // With no grand prize chosen, a tap on a card brings only the hint to choose one.
  await game.tap(`${BOARD} list_array[0] img_base`);
  await game.until(() => game.toasts.includes('请先点击加号，设置终极大奖！'));

  await game.tap(view.img_target);
  // The fourth choice opens in round 2, so in round 1 the tap explains this and marks nothing.
  await game.tap(`${CHOICE} list_array[3] box_choice`);
  await game.until(() => game.toasts.includes('第2轮可选'));
  // 1100 ms is longer than the 1000 ms hold, so this shows the item's details instead of marking
  // the choice.
  await game.press(`${CHOICE} list_array[2] box_choice`, 1100);
  (await game.view('PublicInfoLayer')).close();
  await game.tap(`${CHOICE} btn_ok`);
  await game.seeNoMore(CHOICE);
  // Neither the locked tap nor the hold left a mark, so OK closed the dialog without a request.
  // The tap on the card had sent none either.
  expect([game.sent(ActFlopCardSelectDrawRequest), game.sent(ActFlopCardLuckDrawRequest)]).toEqual([[], []]);

  await game.tap(view.img_target);
  await game.tap(`${CHOICE} list_array[1] box_choice`);
  await game.tap(`${CHOICE} btn_ok`);
  await game.until(() => view.img_prize.visible);

  let turned = 0;
  // Where the grand prize lies is not known beforehand. The button for the next round is the sign
  // that it has come.
  while (!view.btn_flush.visible) {
    await game.tap(`${BOARD} list_array[${turned++}] img_base`, 2);
    await game.view('RewardLayer');
    await game.closeRewards();
  }
  expect(game.sent(ActFlopCardLuckDrawRequest)).toHaveLength(turned);
  // Each card costs one token: after 7 cards the label would read 13.
  expect(view.lab_cost.text).toBe(`${20 - turned}`);
  // The card turned last must hold the prize picked above, the second candidate.
  expect(view.info!.fcs[turned - 1]!.cur).toEqual(view.info!.fcgs[1]!.cur);
  expect(game.findAll(`${BOARD} list_array img_target`)).toHaveLength(1);
  await game.tap(view.img_target);
  await game.until(() => game.toasts.includes('已经获得此轮的终极大奖!'));

  await game.tap(view.btn_flush);
  // Long enough for the cards to turn back, which takes two halves of 150 ms.
  await game.pass(400);
  expect([view.lab_turn.text, view.img_none.visible, view.btn_flush.visible]).toEqual(['第2轮', true, false]);
  expect(game.findAll(`${BOARD} list_array img_base`)).toHaveLength(20);
});

it('hides what lies face down, holds one grand prize, refuses what is out of turn, and is fresh in three weeks', async () => {
  const game = await ordinaryPlayer();
  const board = () => game.ask(ActFlopCardLuckDrawInfoRequest);
  const flip = (position: number) => game.ask(ActFlopCardLuckDrawRequest, { position });
  const choose = (id: number) => game.ask(ActFlopCardSelectDrawRequest, { id });
  // The missing choice is reported first, although this player has no tokens either.
  await refused(flip(1), Result.ActNOSelect);
  await refused(choose(4), Result.ActNOUnlock);
  await refused(choose(99), Result.ParamError);
  await choose(1);
  // Now a prize is chosen, and it is the lack of tokens that stops the card.
  await expect(flip(1)).rejects.toThrow('refused');
  await refused(game.ask(ActFlopCardNextRequest), Result.ActNOFinish);
  expect(getIsRed(RedPointId.活动_翻牌_抽奖)).toBe(false);

  // One more than there are cards. The 20 turns below leave 1, which is the itemnum expected at
  // the end, so the refused turns must cost nothing.
  await game.gm('addGoods_5_1038_21');
  expect(getIsRed(RedPointId.活动_翻牌_抽奖)).toBe(true);
  await refused(flip(21), Result.ParamError);
  await flip(1);
  await refused(flip(1), Result.ActHadGet);
  // After one turn just one card may tell its content; the other 19 must not give away a prize or
  // where the grand one lies.
  expect((await board()).fcs.filter(({ cur, grand }) => cur || grand)).toHaveLength(1);
  for (let position = 2; position <= 20; position++) await flip(position);
  expect((await board()).fcs.filter(({ grand }) => grand)).toHaveLength(1);
  await refused(choose(2), Result.ActHadGet);
  await game.ask(ActFlopCardNextRequest);
  // The same choice was refused as locked in round 1. It passes now because the round has moved on
  // to 2.
  await choose(4);

  // After one week the event is closed. Two more make 21 days, when it is open again at round 1
  // with no choice made, yet with the spare token kept.
  await game.leap(7 * DAY);
  await refused(flip(1), Result.ActNoOpen);
  await game.leap(14 * DAY);
  expect(await board()).toMatchObject({ turnnum: 1, grandid: 0, itemnum: 1 });
});

it('lands on the prize, keeps its tab meanwhile, and repeats without a spin', async () => {
  const game = await ordinaryPlayer();
  // Enough for two batches and one single draw: 21 - 10 - 10 - 1 = 0.
  await game.gm('addGoods_5_1040_21');
  await refused(game.ask(ActFlopCardTurnRequest, { type: 2 }), Result.ParamError);
  const view = await openTasks(game);
  await game.tap(`${TASKS} btn_num15`, 2);
  // Both taps fall into the spin and must do nothing: the turntable stays in view and the count
  // stays at 11.
  for (const button of ['img_type1', 'btn_num1']) await game.tap(`${TASKS} ${button}`);
  expect([view.img_xunbao.visible, view.lab_itemnum.text]).toEqual([true, '11']);
  await game.until(() => !view.spin.beginTurn);
  const { positions, display } = game.received(ActFlopCardTurnResponse).at(-1)!;
  // The wheel counts its places from 0, the server from 1.
  expect(view.spin.rewardSelectIndex + 1).toBe(positions[0]);
  expect(positions.map((position) => view.info!.fts[position - 1]!.cur)).toEqual(display);

  await game.tap('RewardLayer btn_10times');
  // A repeat from the reward popup draws again at once, 11 - 10 = 1, without turning the wheel.
  expect([view.spin.beginTurn, view.lab_itemnum.text]).toEqual([false, '1']);
  await game.pass(600);
  await game.tap('RewardLayer btn_ok');

  await game.tap(`${TASKS} btn_num1`);
  // Leaves the page in the middle of a spin. No reward popup may follow on the other page, though
  // the lamp is spent on the server.
  await game.tap('Act_FPMainLayer list_type[0] img_frame');
  await game.pass(5000);
  expect(game.find('RewardLayer')).toBeUndefined();
  expect((await game.ask(ActFlopCardActiveInfoRequest)).itemnum).toBe(0);
});

it('counts deeds, pays tasks and boxes once, and leads to what is left to do', async () => {
  const game = await ordinaryPlayer();
  expect(getIsRed(RedPointId.活动_翻牌_活跃任务)).toBe(false);
  await refused(game.ask(ActFlopCardBoxDrawRewardRequest, { id: 1 }), Result.ActNOFinish);
  // The deeds are entered directly on the server, five of each kind, which is enough to finish
  // five tasks.
  game.onServer((player) => {
    for (const deed of [Deed.sweep, Deed.summon, Deed.buyInShop]) did(player, deed, 5);
  });
  const view = await openTasks(game);
  await game.tap(`${TASKS} img_type1`);
  expect([view.lab_task.text, getIsRed(RedPointId.活动_翻牌_活跃任务)]).toEqual(['任务完成数量:5/20', true]);

  await game.tap(`${TASKS} list_array[0] btn_get`);
  await game.closeRewards();
  // The task just claimed is the only one in this state, so its id can serve for the second
  // attempt.
  const { id } = view.info!.fats.find(({ canget }) => canget === CanGet.TAKEN)!;
  await refused(game.ask(ActFlopCardTaskDrawRewardRequest, { id }), Result.ActHadGet);
  await game.tap(`${TASKS} box_1 img_box`, 2);
  await game.view('RewardLayer');
  await game.closeRewards();
  // The task and the first box together brought the two lamps, as the player began with none.
  expect([view.info!.fatnbs[0]!.canget, view.info!.itemnum]).toEqual([CanGet.TAKEN, 2]);
  // The second box is not reached yet, so a tap shows what it holds instead of claiming it.
  await game.tap(`${TASKS} box_2 img_box`);
  (await game.view('PublicReceiveLayer')).close();

  await game.tap(`${TASKS} list_array[4] btn_go`);
  await game.view('NewWarLayer');
});
