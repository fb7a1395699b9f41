/*
 * Plays the gods and demons event through its views against a test game. The first test follows a
 * token from the board to a summon and on to a summoning task, so its steps depend on their order.
 * The others check that a count box is claimed once, and that tasks of the board lead to a view
 * that can be tapped.
 */
import { expect, test } from 'vitest';
import { boardTasks } from '../../../../../content/tables/activity/cards/ghostTasks';
import { Item } from '../../../../../content/tables/goods/itemIds';
import { item } from '../../../../../content/tables/values';
import { GhostTab } from '../../../../../protocol/enums/cardEvents';
import { RewardType } from '../../../../../protocol/enums/reward';
import {
  ActGhostActiveTaskDrawRewardRequest,
  ActGhostActiveTaskGroupBoxDrawRewardRequest,
  ActGhostActiveTaskNumDrawRewardRequest,
  ActGhostGachaHeroRequest,
} from '../../../../../protocol/messages';
import { Deed, did } from '../../../../../server/game/deeds';
import { DAY } from '../../../../../server/game/time/periods';
import { owned, pay } from '../../../../../server/rules/goods/goods';
import { testGame } from '../../../../../tests/testGame';
import type { ProgressBar } from '../../../../engine/controls/progressBar';
import type { RichText } from '../../../../engine/text/richText';
import { playFirstRow } from './tasks/tourBoard';

const HOST = 'Act_SMKCMainLayer';
const POOL = 'Act_SMKCJiangLinLayer';
const TASKS = 'Act_SMKCTaskLayer';

/**
 * The clock is moved on before any view is opened, so the views start inside the event.
 */
async function inTheEvent() {
  const game = await testGame('middle');
  await game.leap(7 * DAY);
  return game;
}

test('a line of the board pays the token for a summon, and the summon does a task', async () => {
  const game = await inTheEvent();
  // Takes away all tokens owned, so the one earned below is the only one and the count can be
  // checked against zero.
  game.onServer((player) =>
    pay(player, [item(Item.adventToken, owned(player, RewardType.TYPE_ITEM, Item.adventToken))]),
  );
  await playFirstRow(game);
  await game.open(HOST, [GhostTab.TASKS]);
  await game.see(`${TASKS} img_type2 img_red`);
  await game.tap(`${TASKS} img_type2`);
  // The reward popup is closed each time, so that the next tap reaches the board.
  const take = async (path: string) => {
    await game.tap(`${TASKS} ${path}`);
    await game.closeRewards();
  };
  await take('img_task1');
  await take('img_task2');
  // With two of three tasks taken, the box shows its details instead of being claimed.
  await game.tap(`${TASKS} img_box123`);
  await game.see('Act_SMKCLookBoxLayer');
  expect(game.text('Act_SMKCLookBoxLayer lab_content')).toBe('完成任务一、二 、三可获得以下奖励');
  expect(game.text('Act_SMKCLookBoxLayer lab_prg')).toBe('2/3');
  await game.tap('Act_SMKCLookBoxLayer btn_ok');
  // The third task completes the line, and the same box can now be claimed.
  await take('img_task3');
  await take('img_box123');
  // Three tasks and one line box give 1 here, so the number is not a count of tasks.
  expect(game.text(`${TASKS} lab_qmdj_tasknum`)).toBe('1');
  expect(game.find(`${TASKS} img_type2 img_red`)).toBeUndefined();
  await game.see(`${HOST} list_type[0] img_red`);

  await game.tap(`${TASKS} img_type1`);
  await game.tap(`${TASKS} list_array[0] btn_go`);
  await game.tap(`${POOL} btn_summon1`);
  // Without a favourite the tap ends in a toast, and no request leaves the client.
  expect(game.toasts).toContain('请先选择一个心仪英雄！');
  expect(game.sent(ActGhostGachaHeroRequest)).toEqual([]);
  await game.tap(`${POOL} img_select1`);
  // The first choice needs no prompt; the one further down does.
  await game.tap('Act_SMKCSettingLayer list_array[4] img_bg');
  await game.tap('Act_SMKCSettingLayer btn_ok');
  await game.tap(`${POOL} btn_summon1`);
  await game.closeRewards();
  // The single token is spent, so the label is back at 0.
  expect([game.text(`${POOL} lab_name`), game.text(`${POOL} lab_value`)]).toEqual(['蚩尤', '0']);
  // One summon out of a guarantee of 40 leaves 39.
  expect(game.find<RichText>(`${POOL} html_tip2`)?.innerHTML).toContain('>39<');
  expect(game.find(`${HOST} list_type[0] img_red`)).toBeUndefined();

  await game.tap(`${POOL} img_select1`);
  await game.tap('Act_SMKCSettingLayer list_array[0] img_bg');
  await game.tap('Act_SMKCSettingLayer btn_ok');
  await game.tap('PromptBoardLayer btn_ok');
  // The name changes with a later reply, so the test waits for it.
  await game.until(() => game.text(`${POOL} lab_name`) === '女娲');

  await game.tap(`${HOST} list_type[${GhostTab.TASKS}]`);
  // The one summon met the first goal. After the claim the row reads 1/5, with the same summon
  // counted towards 5.
  await take('list_array[0] btn_get');
  expect(game.text(`${TASKS} list_array[0] lab_progress`)).toBe('1/5');
});

test('a count box opens before it is claimed, once for any number of taps', async () => {
  const game = await inTheEvent();
  game.onServer((player) => {
    // Brings each task of the board to its target without playing it.
    for (const { goal, target } of boardTasks) did(player, Deed[goal], target);
  });
  // Tasks are claimed before the line boxes, since a box counts only tasks already taken.
  for (const { id } of boardTasks) await game.ask(ActGhostActiveTaskDrawRewardRequest, { id });
  for (const id of [1, 2, 3, 4, 5]) await game.ask(ActGhostActiveTaskGroupBoxDrawRewardRequest, { id });
  await game.open(HOST, [GhostTab.TASKS]);
  await game.tap(`${TASKS} img_type2`);
  const chest = await game.see(`${TASKS} box_1`);
  expect(game.find<ProgressBar>(`${TASKS} prg_boxes`)?.value).toBe(0.25);
  await game.tap(chest, 2);
  // Straight after two taps nothing has been sent; the claim goes out before the reward popup
  // appears.
  expect(game.sent(ActGhostActiveTaskNumDrawRewardRequest)).toHaveLength(0);
  await game.see('RewardLayer');
  await game.closeRewards();
  await game.tap(chest);
  await game.see('PublicReceiveLayer');
  // Three taps made one request: the last one opened `PublicReceiveLayer` instead.
  expect(game.sent(ActGhostActiveTaskNumDrawRewardRequest)).toHaveLength(1);
});

test.for([
  [1, 'NewWarLayer'],
  [3, 'JinBiLayer'],
  [4, 'SummonLayer'],
  [5, 'ArenaLayer'],
  [6, 'GongFangLayer'],
  [7, 'XiuLianTaLayer'],
  [8, 'DungeonLayer'],
  [9, 'ShopLayer'],
] as const)('task %i of the board leads to %s, and nothing covers that', async ([position, view]) => {
  const game = await inTheEvent();
  await game.open(HOST, [GhostTab.TASKS]);
  await game.tap(`${TASKS} img_type2`);
  await game.tap(`${TASKS} img_task${position}`);
  await game.tap('Act_SMKCLookTaskLayer btn_ok');
  // A tap rather than a look, because it must reach the view and would fail if a popup still lay
  // over it.
  await game.tap(view);
});
