/*
 * Plays the hubs of the trials and contests against a test game with its own server. The tests
 * cover locked banners, opening by reply, answers that come late, the way in from the city,
 * refused settlements and the world level that reveals a contest. Each starts a game with an
 * account of its own, so no state passes from one test to the next.
 */
import { expect, test } from 'vitest';
import { RedPointId } from '../../../../../protocol/enums/redPointId';
import { Result } from '../../../../../protocol/enums/result';
import {
  FortDefeatRequest,
  InfiniteChanllengeBattleClearResponse,
  InfiniteUIRequest,
  SoloRideUIRequest,
} from '../../../../../protocol/messages';
import { testGame } from '../../../../../tests/testGame';
import { outdate } from '../../../../net/live';
import { UIHelper } from '../../../../ui/helper/UIHelper';

/** Those of many battles, with their places in the hub. */
const WITH_RUNS = [
  [1, 'SjslLayer'],
  [4, 'QlzdjLayer'],
] as const;
/**
 * Builds the path to a part of a banner, by default the picture that takes the tap.
 */
const row = (index: number, part = 'img_bg') => `DungeonLayer list_trials[${index}] ${part}`;

// At level 21 the trial that asks for 22 is still locked, so four of the five banners wear chains.
test('split banners show their locks and red points, scroll, and take taps beside their rewards', async () => {
  const game = await testGame('new');
  await game.gm('levelUp_21');
  (await game.view('LevelUpLayer')).close();
  UIHelper.LinkGo({ linktype: 'DailyDungeonLayer' });
  const { list_trials: list } = await game.view('DungeonLayer');
  await game.settle();
  const rows = [0, 1, 2, 3, 4];
  // The first banner is open and its chains are hidden, so no text is found there.
  expect(rows.map((index) => game.text(row(index, 'img_notopen')))).toEqual([
    undefined,
    ...[30, 22, 40, 45].map((level) => `修士等级${level}级开启`),
  ]);
  expect(rows.filter((index) => game.find(row(index, 'img_red')))).toEqual([0]);

  // A tap on a reward must show the item and not reach the banner beneath it.
  await game.tap(row(0, 'lst_reward[3] img_bg'));
  expect(game.find('DailyDungeonLayer')).toBeUndefined();
  (await game.view('PublicInfoLayer')).close();
  // The drag starts on the list and must scroll it without counting as a tap, which on a locked
  // banner would bring up the prompt.
  await game.drag({ x: 400, y: 700 }, { x: 400, y: 400 }, { hold: 200 });
  await game.pass(1000);
  expect([list.scrollBar.value > 0, game.find('PromptBoardLayer')]).toEqual([true, undefined]);
  for (const index of [1, 2, 3, 4]) {
    await game.tap(row(index));
    (await game.view('PromptBoardLayer')).close();
  }
  // Taps on locked banners must stop at the prompt and send no request.
  expect([game.sent(InfiniteUIRequest), game.sent(FortDefeatRequest), game.sent(SoloRideUIRequest)].flat()).toEqual([]);
});

test('a trial opens with its reply, and a second reply refreshes it', async () => {
  const game = await testGame('middle');
  const hub = await game.open('DungeonLayer');
  for (const [index, name] of WITH_RUNS) {
    await game.tap(row(index));
    const view = await game.view(name);
    // Enters again by a direct call while the trial is open. The second reply must find the same
    // view, not stack another.
    hub.openDungeonUI(hub.list_trials.array![index]);
    await game.settle();
    expect(game.findAll(name)).toEqual([view]);
    view.close();
  }
  hub.openDungeonUIByID(99);
  expect(game.toasts.at(-1)).toBe('unknown功能尚未开启');
});

// Guards the rule in `hearTrials` that an answer to a view's own renewal does not open the view
// again.
test('a trial that the player has closed stays closed, though an answer for it comes late', async () => {
  const game = await testGame('middle');
  await game.open('DungeonLayer');
  for (const [index, name] of WITH_RUNS) {
    await game.tap(row(index));
    const view = await game.view(name);
    // The order matters: replies are slowed first, then the data is made stale so the view asks
    // again, and it is closed while that answer is still on its way. The 3000 ms leave time for
    // the answer to land.
    game.server.game.mischief.start('delay');
    outdate();
    await game.pass(100);
    view.close();
    await game.pass(3000);
    game.server.game.mischief.stop();
    expect(game.find(name)).toBeUndefined();
  }
});

test("the city's button leads through the hub into the endless trial", async () => {
  const game = await testGame('middle');
  await game.gm(`redPoint_${RedPointId.历练_神将试炼切页}_1`);
  await game.reload();
  await game.tap('btn_sjsl');
  // Closing the trial must leave the hub underneath, which is then closed by its own button.
  (await game.view('SjslLayer')).close();
  await game.tap('DungeonLayer btn_close');
  await game.seeNoMore('DungeonLayer');
});

// Pairs of a refusal and the toasts it may raise. The first two pass in silence, and the third is
// told to the player once.
test.for([
  [Result.BattleHasSettled, 0],
  [Result.BattleIsNotFinished, 0],
  [Result.FunctionNotOpen, 1],
] as const)('a settlement refused with %i brings %i toasts', async ([number, toasts]) => {
  const game = await testGame('middle');
  await game.open('DungeonLayer');
  // The server pushes the refusal unasked, so no battle has to be fought first.
  game.onServer((player) => player.tell(InfiniteChanllengeBattleClearResponse, { result: { number } }));
  await game.pass(500);
  expect(game.toasts).toHaveLength(toasts);
});

test('the Central Plains list their contest once the world has come so far', async () => {
  const game = await testGame('middle');
  await game.gm('worldLevel_44');
  const early = await game.open('ZlzyLayer');
  expect(early.list_contests.array).toEqual([]);
  early.close();
  // One level more and the contest is listed, yet still locked for this player: the world level
  // and the player's own level are separate conditions.
  await game.gm('worldLevel_45');
  await game.open('ZlzyLayer');
  await game.tap('ZlzyLayer list_contests[0] img_bg');
  await game.see('PromptBoardLayer');
  expect(game.text('ZlzyLayer list_contests[0] lab_notopen')).toMatch(/级开启$/);
});
