/*
 * Plays the gauntlet through a test game, from the choice of difficulty over the map and the
 * formation to fights, chests, revivals and the shop. Most tests first shape the run on the server
 * and then tap their way through the client, so setRun has to come before the map is entered. They
 * check the screen together with the requests sent and the points paid, above all that a fight
 * pays once and that a refusal sends nothing.
 */
import { expect, test } from 'vitest';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { gauntletStages } from '../../../../../content/tables/trial/gauntlet';
import { FightType } from '../../../../../protocol/enums/fight';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import { Result } from '../../../../../protocol/enums/result';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  CreditConquestShopRequest,
  FortDefeatChanllengeQuickRequest,
  FortDefeatChanllengeRequest,
  FortDefeatMapRequest,
  FortDefeatReviveRequest,
} from '../../../../../protocol/messages';
import { charged } from '../../../../../server/battle/road/charge';
import { randomBattle } from '../../../../../server/battle/testBattles';
import { owned } from '../../../../../server/rules/goods/goods';
import { type Run, runOf } from '../../../../../server/rules/trial/gauntlet';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { getErrorMsg } from '../../../../core/general/lookUps';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { UIText } from '../../../../core/text/UIText';

const MAP = 'GgzjLayer';
const FIGHT = 'GgzjFightLayer';
const BOARD = 'GgzjBuZhenLayer';
const LONGEST = 120_000;
/**
 * Time given to the board after a hero is tapped away, before the next tap.
 */
const FLOWN = 400;

/**
 * Replaces just the fields that are passed. A new hps takes the place of the whole former one, so
 * heroes left out of it are no longer recorded there.
 */
const setRun = (game: TestGame, run: Partial<Run>) => game.onServer((player) => void Object.assign(runOf(player), run));
const points = (game: TestGame) => game.onServer(({ purse }) => purse[RewardType.TYPE_过关斩将积分] ?? 0);
/**
 * Points that a stage pays, by its number in the table. Numbers run on over the difficulties with
 * 15 to each: station 0 is stage 1 in the first and 16 in the second.
 */
const pointsOf = (stage: number) => gauntletStages.find(stage)!.itemValue[0]!.count;

/**
 * Goes through the hub as a player does, so the hub decides whether the choice or the map comes
 * up.
 */
async function enter(game: TestGame): Promise<void> {
  (await game.open('DungeonLayer')).openDungeonUIByID(FuncModule.TYPE_过关斩将);
  await game.settle();
}
async function toFormation(game: TestGame, station: number): Promise<void> {
  await game.tap(`${MAP} img_${station}`);
  await game.tap('GgzjPlayerInfoLayer btn_buzhen');
}
async function fightStage(game: TestGame, station: number): Promise<void> {
  await toFormation(game, station);
  await game.tap(`${BOARD} btn_fight`);
}
/**
 * Waits for the fight view to go as well, so that the next tap meets the map.
 */
async function takeVictory(game: TestGame): Promise<void> {
  await game.until(() => game.find('XiuLianTaWinLayer'), LONGEST);
  await game.tap('XiuLianTaWinLayer btn_ok');
  await game.seeNoMore(FIGHT);
}

test('from the hub through the choice, a fight and a quick one to the first chest', async () => {
  const game = await testGame('rich');
  const marrow = () => game.onServer((player) => owned(player, RewardType.TYPE_ITEM, Item.sealMarrow));
  const before = marrow();
  // As after a match-3 phase of today.
  game.onServer((player) => void charged(player, randomBattle(1), null, 0));
  await enter(game);
  const choice = await game.view('GgzjSelDifLayer');
  // The third difficulty is still locked for this account, so its card shows the condition in
  // place of the button.
  expect([choice.btn_select2.visible, choice.lab_lock2.text]).toEqual([false, '精英模式通关后开启']);
  await game.tap('GgzjSelDifLayer btn_select1');
  const map = await game.view(MAP);
  await game.tap(`${MAP} img_1`);
  // Station 1 cannot be entered before station 0 is won.
  expect([game.toasts.at(-1), map.lab_1.text, map.lab_2.text]).toEqual(['通关前一关才能挑战', '0', '0']);
  // The chest is tried before any stage is won; the count at the end shows that this did not pay
  // in addition.
  await game.tap(`${MAP} img_box1`);
  await game.tap('GgzjRewardLayer btn_receive');

  await fightStage(game, 0);
  await takeVictory(game);
  // Station 0 of the second difficulty is stage 16, whose points now appear on the map.
  expect([game.find(`${MAP} img_0`)!.gray, map.lab_1.text]).toEqual([true, `${pointsOf(16)}`]);
  for (const station of [1, 2]) {
    await toFormation(game, station);
    await game.tap(`${BOARD} btn_fast`);
    await takeVictory(game);
  }
  // Stations 1 and 2 went out as stages 17 and 18, by the quick request.
  expect(game.sent(FortDefeatChanllengeQuickRequest).map(({ fortId }) => fortId)).toEqual([17, 18]);

  await game.tap(`${MAP} img_box1`);
  await game.tap('GgzjRewardLayer btn_receive');
  await game.see('RewardLayer');
  expect([marrow() - before, game.find(`${MAP} img_box1`)!.alpha]).toEqual([4, 1]);
});

test.each(['the map', 'the background'])('after a reload %s takes the fight up, which pays once', async (where) => {
  const game = await testGame('middle');
  const before = points(game);
  await enter(game);
  await fightStage(game, 7);
  // The fight must be under way before the reload, or there would be nothing to take up.
  await game.until(() => ServiceHub.fight.getFightInfo(FightType.TYPE_过关斩将));
  await game.reload();
  // In the other case nobody enters the gauntlet, and the fight has to come to its end on its own.
  if (where === 'the map') {
    await enter(game);
    await game.see(FIGHT);
  }
  await game.until(() => game.find('XiuLianTaWinLayer'), LONGEST);
  await game.tap('XiuLianTaWinLayer btn_go');
  await game.until(() => game.find(`${MAP} img_7`)?.gray);
  // Gives a second payment time to arrive before the points are compared.
  await game.pass(15_000);
  // Station 7 of the first difficulty is stage 8.
  expect(points(game) - before).toBe(pointsOf(8));
});

test('the formation leaves out the dead, keeps its heroes over a change of artifact, and needs somebody', async () => {
  const game = await testGame('rich');
  // Copies the formation before anything changes it, so the codes can still be compared after
  // heroes are taken off the board.
  const { FU, FM, FD, BU, BM, BD } = game.onServer(({ formats }) => ({ ...formats[1]! }));
  // Health 0 marks a hero as dead. The type stands for a choice already made, so entering leads to
  // the map.
  setRun(game, { type: 1, hps: { [FU]: 0 } });
  await enter(game);
  await toFormation(game, 0);
  const board = await game.view(BOARD);
  expect(board.btn_fast.visible).toBe(false);
  const remove = async (slot: number) => {
    await game.tap(`${BOARD} slot${slot}`);
    await game.pass(FLOWN);
  };
  // Slot 2 holds FM, who is alive and is taken off by hand.
  await remove(2);
  await game.tap(`${BOARD} btn_shenqi`);
  await game.tap('ShenQiFormationLayer list_shenqi[0]');
  await game.tap('ShenQiFormationLayer btn_save');
  expect([game.find(`${BOARD} img_shenqiEmpty`), game.find('ShenQiFormationLayer')]).toEqual([undefined, undefined]);
  await game.tap(`${BOARD} btn_fight`);
  const { format } = game.sent(FortDefeatChanllengeRequest)[0]!;
  // FU is missing because he is dead and FM because he was removed. The other four have outlasted
  // the change of artifact, which itself must be some code that is not empty.
  expect(format).toMatchObject({ FU: '', FM: '', FD, BU, BM, BD, NB1: expect.stringMatching(/./) });

  await game.reload();
  // BD alone is left alive. He stands in slot 6, so taking him off empties the board.
  setRun(game, { hps: Object.fromEntries([FU, FM, FD, BU, BM].map((code) => [code, 0])) });
  await enter(game);
  await toFormation(game, 0);
  await remove(6);
  await game.tap(`${BOARD} btn_fight`);
  // The one request is from the fight before the reload; the empty board was refused without
  // sending another.
  expect([game.toasts.at(-1), game.sent(FortDefeatChanllengeRequest).length]).toEqual(['至少上阵一个英雄才能挑战', 1]);
});

test('the dead are revived from the strip and several at once, at rising prices', async () => {
  const game = await testGame('middle');
  const { FU, FM, FD } = game.onServer(({ formats }) => ({ ...formats[1]! }));
  setRun(game, { hps: { [FU]: 0, [FM]: 0, [FD]: 0 } });
  await enter(game);
  await game.tap(`${MAP} lst_format[0] btn_revive`);
  await game.tap('PromptBoardLayer btn_ok');
  expect([game.toasts.at(-1), game.find(`${MAP} lst_format[0] img_hp`)!.visible]).toEqual(['复活成功', true]);

  await game.tap(`${MAP} btn_relife`);
  const popup = await game.view('RelifeLayer');
  // Nobody is chosen yet, and the list of requests at the end shows that this tap sent none.
  await game.tap('RelifeLayer btn_relife');
  for (const index of [0, 1]) await game.tap(`RelifeLayer lst_hero[${index}] img_bg`);
  // The first revival was made from the strip, so these are the second and third of the run, at
  // 120 and 150.
  expect(popup.lab_price.text).toBe(`${120 + 150}`);
  await game.pass(300);
  await game.tap('RelifeLayer btn_relife');
  // No dead are left, so the popup shows its empty state and a price of 0.
  expect([popup.lab_price.text, popup.box_empty.visible]).toEqual(['0', true]);
  expect(game.sent(FortDefeatReviveRequest).map(({ codes }) => codes.length)).toEqual([1, 2]);
});

test('no more dead are chosen than come back at once, and any of them can be let go', async () => {
  const game = await testGame('rich');
  // Eight dead are more than the six that can be chosen at once.
  const dead = game.onServer(({ roster }) => roster.heroes.slice(0, 8).map(({ code }) => [code, 0] as const));
  setRun(game, { type: 1, hps: Object.fromEntries(dead) });
  await enter(game);
  await game.tap(`${MAP} btn_relife`);
  const chosen = () => game.findAll('RelifeLayer lst_hero img_chosen').length;
  const tap = async (...indices: number[]) => {
    for (const index of indices) await game.tap(`RelifeLayer lst_hero[${index}] img_bg`);
  };
  await tap(0, 1, 2, 3, 4, 5, 6);
  // The seventh tap is answered with the limit and leaves six chosen.
  expect([chosen(), game.toasts.at(-1)]).toEqual([6, '选择英雄进行复活，每次最多可选择6个英雄']);
  // Letting go of index 0 makes five, so index 6, refused before, now fits.
  await tap(0, 6);
  expect(chosen()).toBe(6);
});

test('a defeat leaves the stage standing and the fallen dead, who are not revived without diamonds', async () => {
  const game = await testGame('middle');
  const { FU, FM, FD, BU, BM, BD } = game.onServer(({ formats, purse }) => {
    // Too few diamonds for a revival, which the last part of the test relies on.
    purse[RewardType.TYPE_DIAMOND] = 99;
    return { ...formats[1]! };
  });
  // FU is the last one standing and has 1 health, so the fight is bound to be lost. With 14 stages
  // finished, station 14 is the next one.
  setRun(game, { finish: 14, hps: { [FU]: 1, [FM]: 0, [FD]: 0, [BU]: 0, [BM]: 0, [BD]: 0 } });
  const before = points(game);
  await enter(game);
  await fightStage(game, 14);
  await game.until(() => game.find('FailLayer'), LONGEST);
  await game.tap('FailLayer img_click');
  await game.seeNoMore(FIGHT);
  await game.see(`${MAP} lst_format[0] btn_revive`);
  const { lst_format } = await game.view(MAP);
  // The stage is not marked as won and no points were paid.
  expect([lst_format.array!.length, game.find(`${MAP} img_14`)!.gray, points(game)]).toEqual([1, false, before]);

  await game.tap(`${MAP} btn_relife`);
  await game.tap('RelifeLayer lst_hero[0] img_bg');
  await game.tap('RelifeLayer btn_relife');
  await game.see('PromptBoardLayer');
  // The prompt comes up in place of the request.
  expect(game.sent(FortDefeatReviveRequest)).toEqual([]);
});

test('the shop button leads to the goods that are sold for the points', async () => {
  const game = await testGame('middle');
  await enter(game);
  await game.tap(`${MAP} btn_shop`);
  await game.see('ShopLayer list_shopex[0]');
  // Opening the shop by this button asks for the goods of the points once.
  expect(game.sent(CreditConquestShopRequest)).toHaveLength(1);
});

test('a finished run says so once, and at midnight gives way to the choice', async () => {
  const game = await testGame('middle');
  // All 15 stages are done.
  setRun(game, { finish: 15 });
  await enter(game);
  const map = await game.view(MAP);
  // Asks for the map a second time; the tip must not be repeated with the second reply.
  map.sendCmd();
  await game.settle();
  const told = game.toasts.filter((text) => text === UIText.TEXT_GGZJ_INFO_TIP);
  expect([told.length, map.ani_fight.visible]).toEqual([1, false]);
  await game.leap('day');
  await game.see('GgzjSelDifLayer');
  // The two map requests are the opening and the one sent by hand, so midnight led to the choice
  // without another.
  expect([game.find(MAP), game.sent(FortDefeatMapRequest).length]).toEqual([undefined, 2]);
});

test('a refused map says why and closes', async () => {
  const game = await testGame('rich');
  // Opens the map directly with the third difficulty, past the choice that would not have offered
  // it to this account, so that the server has to refuse.
  ServiceHub.ui.showView(MAP, 3);
  await game.until(() => game.toasts.includes(getErrorMsg(Result.FortDefeatDifficultCantSelect)));
  await game.seeNoMore(MAP);
});
