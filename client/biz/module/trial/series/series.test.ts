/*
 * Plays both trials through the real screens against a test server, checking what is shown as well
 * as which requests were sent. Most cases go through enter, which opens a trial, and several
 * prepare the server's record first with withRecord. winRun then brings an endless run to a given
 * number of victories, and quit leaves a fight by way of its prompt and reward.
 */
import { expect, test } from 'vitest';
import { FuncModule } from '../../../../../protocol/enums/funcModule';
import {
  InfiniteChanllengeExecuteRequest,
  InfiniteChanllengeExecuteResponse,
  InfiniteChanllengeResponse,
  InfiniteFirstRewardRequest,
  InfiniteRankRequest,
  InfiniteUIResponse,
  type LineupEntry,
  SoloRideChanllengeExecuteRequest,
} from '../../../../../protocol/messages';
import { type TestGame, testGame } from '../../../../../tests/testGame';
import { isUnderWay } from '../../../../../tests/tour/fights';
import { GameData } from '../../../../core/state/GameData';
import { lay } from '../../fight/match3/model/testBoard';

const { TYPE_神将试炼: ENDLESS, TYPE_千里走单骑: RIDE } = FuncModule;

/**
 * `before` runs after the game has started but before the trial opens, so the screen already asks
 * for the changed record.
 */
async function enter(account: string, trial: FuncModule, before?: (game: TestGame) => unknown) {
  const game = await testGame(account);
  before?.(game);
  (await game.open('DungeonLayer')).openDungeonUIByID(trial);
  await game.see('btn_start');
  return game;
}

/**
 * Sets the best stage and forgets the chests taken. The account must already have an endless
 * record, as the lookup is asserted.
 */
const withRecord = (best: number) => (game: TestGame) =>
  game.onServer((player) => Object.assign(player.find('endless')!, { best, taken: [] }));

/**
 * The order follows the dialogs: back, confirm, dismiss the reward, and only then is the view
 * expected to go.
 */
async function quit(game: TestGame, view: string) {
  await game.tap(`${view} btnBack`);
  await game.tap('PromptBoardLayer btn_ok');
  await game.tap('RewardLayer img_click');
  await game.seeNoMore(view);
}

test('the endless trial: the anger won on the board is in the report, and a quit pays and leads back', async () => {
  const game = await enter('rich', ENDLESS);
  expect([game.text('lab_start'), game.find('lab_today')]).toEqual(['从106关开始', undefined]);
  await game.tap('SjslLayer btn_start');
  const view = await game.view('SjslFightLayer');
  // The board may be touched only when the heroes stand, the board exists and its lock is off.
  await game.until(() => view.ctrl.leftHeros.length && view.sanxiao && !view.sanxiao.board.isLocked);
  await game.pass(600);
  const { model, board } = view.sanxiao!;
  // Column 2 holds a 1 above a 2. Swapping rows 4 and 5 there makes the bottom row 1 1 1 1, a
  // match of four.
  lay(model, ['', '', '', '', '. . 1', '1 1 2 1']);
  // lay changes the model, so the cell views are set up again from the new cells before they are
  // tapped.
  for (const cell of model.cells.flat()) board.cellViews[cell!.posX]![cell!.posY]!.init(cell!);
  for (const y of [4, 5]) await game.tap(board.cellViews[2]![y]!.toStage(40, 40));
  await game.until(() => !board.isLocked);
  await game.tap('SjslFightLayer btn_fight');
  await game.until(() => isUnderWay(view));

  // Takes the anger of the first six entries of a lineup.
  const angers = (format: LineupEntry[]) => format.slice(0, 6).map(({ anger }) => anger);
  const usual = angers(game.received(InfiniteChanllengeResponse)[0]!.battle!.format);
  const won = angers(game.sent(InfiniteChanllengeExecuteRequest)[0]!.battleReq!.format);
  // Three lineups are compared: the one the server dealt, the one reported after the match, and
  // the one in the playback. The last two must agree and differ from the first.
  expect(won).not.toEqual(usual);
  expect(angers(game.received(InfiniteChanllengeExecuteResponse)[0]!.battleResp[0]!.playback!.format)).toEqual(won);

  await quit(game, 'SjslFightLayer');
  // The run began at stage 106 and was left during its first battle, so 105 stages count as
  // passed.
  expect(game.text('SjslLayer lab_today')).toBe('今日已通关105关');
  await game.leap('day');
  await game.seeNoMore('SjslLayer lab_today');
});

/** Begins an endless trial at stage 1, and sees so many victories at once. The reply that brings the second ten is lost. */
async function winRun(game: TestGame, victories: number) {
  GameData.FIGHT_SPEED = 2;
  await game.tap('SjslLayer btn_start');
  await game.tap('SjslFightLayer btn_fight');
  const { ctrl } = await game.view('SjslFightLayer');
  // Returns while the next battle is under way: with 3 victories asked for, the fourth battle is
  // already running.
  for (let won = 0; ; won++) {
    await game.until(() => ctrl.isFighting, 5000);
    if (won === victories) return;
    await game.leap(60_000);
    // Armed after seven victories, before the eighth battle is ended, and good for one lost reply.
    if (won === 7) game.server.game.mischief.start('closeBeforeReply', { times: 1 });
    ctrl.endFight();
  }
}

test('one battle follows the other, past the tenth too, and a quit pays all that were won', async () => {
  const game = await enter('all', ENDLESS, withRecord(0));
  await winRun(game, 11);
  expect([game.text('lab_chest'), game.sent(InfiniteChanllengeExecuteRequest).length]).toEqual(['可领取', 1]);
  await quit(game, 'SjslFightLayer');
  // No chest has been taken, so the first one, at stage 5, is offered although the run got to 11.
  expect([game.text('lab_boxStage'), game.text('lab_today')]).toEqual(['第5关', '今日已通关11关']);
});

// Each entry pairs the words for the test's title with the way of leaving; the title's %s takes
// the first of them.
test.for([
  ['for the bag', (game: TestGame) => game.tap('MainMenuLayer btn_bag')],
  ['for the other trials', (game: TestGame) => game.tap('MainMenuLayer btn_lilian')],
  [
    'by closing the game',
    async (game: TestGame) => {
      // A reload ends on no trial screen, so the trial is opened again before the reward is looked
      // for.
      await game.reload();
      (await game.open('DungeonLayer')).openDungeonUIByID(ENDLESS);
    },
  ],
] as const)('a run that is left %s pays what was won, and never comes back', async ([, leave]) => {
  const game = await enter('all', ENDLESS, withRecord(0));
  await winRun(game, 3);
  await leave(game);
  await game.tap('RewardLayer img_click');
  expect(game.onServer((player) => player.find('endless/today'))).toMatchObject({ stage: 3 });
  // Ten minutes are skipped to show that neither the fight nor a second reward turns up later.
  await game.leap(600_000);
  await game.pass(2000);
  expect([game.find('SjslFightLayer'), game.find('RewardLayer')]).toEqual([undefined, undefined]);
});

test('chests open one after another, each for one request, until the next is out of reach', async () => {
  // With a best of 12 the chests at 5 and 10 can be opened, while the one at 15 is 15 - 12 = 3
  // stages away.
  const game = await enter('middle', ENDLESS, withRecord(12));
  const chest = () => [game.text('lab_boxStage'), game.text('lab_boxState')];
  for (const stage of [5, 10]) {
    expect(chest()).toEqual([`第${stage}关`, '可领取']);
    await game.tap('btn_box', 2);
    await game.tap('RewardLayer img_click');
    await game.seeNoMore('RewardLayer');
  }
  await game.tap('btn_box');
  expect(chest()).toEqual(['第15关', '3关后可领取']);
  // Two entries also prove that the tap on the chest at 15 sent nothing.
  expect(game.sent(InfiniteFirstRewardRequest)).toMatchObject([{ stage: 5 }, { stage: 10 }]);

  // Feeds the screen a reply directly: at a best of 200 no chest button is left, and a reply
  // without a rank reads as unranked.
  (await game.view('SjslLayer')).updateUI(InfiniteUIResponse.of({ start: 196, best: 200 }));
  expect([game.find('btn_box'), game.text('lab_myRank')]).toEqual([undefined, '未上榜']);
});

test('the ranking is asked for once, and shows the place that the trial shows', async () => {
  const game = await enter('middle', ENDLESS);
  const mine = game.text('lab_myRank');
  await game.tap('img_xiangqing1');
  await game.tap('SjslRankLayer tab_kind[1]');
  expect(game.text('list_band[3] lab_rank')).toBe('4-10');
  await game.tap('SjslRankLayer tab_kind[0]');
  expect(`我的排名:${game.text('panel_self lab_rank')}`).toBe(mine);
  // Counted after switching the tabs there and back, so a change of tab must not ask again.
  expect(game.sent(InfiniteRankRequest)).toHaveLength(1);
});

test('the solo ride waits for a first hero, and sends that one again after thirty seconds', async () => {
  const game = await enter('middle', RIDE);
  const rides = () => game.sent(SoloRideChanllengeExecuteRequest).map(({ hero }) => hero);
  await game.tap('QlzdjLayer btn_start');
  await game.tap('btn_enter');
  // Longer than the thirty seconds of the countdown, to show that none runs while no hero is
  // proposed.
  await game.pass(31_000);
  expect(rides()).toEqual([]);
  await game.tap('list_hero[1] img_bg');
  await game.tap('btn_enter');
  const view = await game.view('QlzdjFightLayer');
  await game.until(() => isUnderWay(view));
  await quit(game, 'QlzdjFightLayer');

  await game.tap('QlzdjLayer btn_start');
  await game.see('lab_time');
  // Just short of the countdown's end: one ride has been sent so far, and the second follows
  // without a tap.
  await game.pass(28_000);
  expect(rides()).toHaveLength(1);
  await game.see('QlzdjFightLayer');
  expect(rides()).toEqual([rides()[0], rides()[0]]);
});

// Covers the way in from the city, which the other cases skip by opening the trial through
// DungeonLayer.
test("the city's button leads through the hub to the endless trial, and its pictures to help and preview", async () => {
  const game = await testGame('middle');
  await game.tap('btn_sjsl');
  await game.tap('SjslLayer img_xiangqing2');
  expect(game.text('SjslRewardLayer list_kind[1] lab_name')).toBe('日常5波奖励');
  await game.tap('SjslRewardLayer close');
  await game.tap('SjslLayer btn_help');
  await game.see('HelpInfoLayer');
});
