/*
 * Plays the camps through a test game with a server behind it: a fight with its resumption, the
 * buying of tries, and the change of day. `onMap` does the common opening, from the weekday and
 * the cleared levels on the server to the settled map.
 */
import { expect, test } from 'vitest';
import { ChibiChanllengeRequest, ChibiMainRequest } from '../../../../../protocol/messages';
import { clearLevel, cliffTries } from '../../../../../server/rules/contest/redCliff';
import { type TestGame, testGame } from '../../../../../tests/testGame';

const MAP = 'HscbMainLayer';
const LIST = 'HscbDetailLayer';

/**
 * `finish` counts the levels cleared in camp 1. The list starts at 0, so with 8 the last cleared
 * level is `list_level[7]` and the next to fight is `list_level[8]`.
 */
async function onMap(account: string, day: number, finish = 0): Promise<TestGame> {
  const game = await testGame(account);
  await game.leapToWeekday(day);
  game.onServer((player) => clearLevel(player, { type: 1, rank: finish }));
  await game.open('HonorMainLayer');
  await game.tap('HonorMainLayer list_modes[3] img_bg');
  await game.view(MAP);
  await game.settle();
  return game;
}

test('a level is fought, left, taken up again and won; then it is swept and the next one is offered', async () => {
  const game = await onMap('all', 0);
  await game.tap(`${MAP} img_1 img_bg`);
  await game.tap(`${LIST} list_level[0] btn_fight`);
  await game.tap('BuZhenLayer btn_save');
  const fight = await game.view('ChibiFightLayer');
  await game.pass(2000);
  fight.close();
  (await game.view(LIST)).close();
  (await game.view(MAP)).close();
  // Opening the map anew calls `resumeFight`, which brings the fight back without another tap.
  await game.tap('HonorMainLayer list_modes[3] img_bg');
  await game.view('ChibiFightLayer');
  (await game.view('XiuLianTaWinLayer', 120_000)).close();

  await game.tap(`${MAP} img_1 img_bg`);
  await game.see(`${LIST} list_level[1] btn_fight`);
  await game.see(`${LIST} list_level[2] img_lock`);
  await game.tap(`${LIST} list_level[0] btn_sweep`);
  await game.closeRewards();
  // The fight and the sweep together took two of 20 tries, and list and map agree on it.
  expect([game.text(`${LIST} lab_times`), game.text(`${MAP} lab_times`)]).toEqual(['18/20', '18/20']);
});

test('a sweep without a try offers one; a formation without the camp is not sent into battle', async () => {
  const game = await onMap('rich', 0, 8);
  game.onServer((player) => {
    // Uses up the tries on the server, so that the sweep has to end in an offer.
    while (cliffTries.left(player).times > 0) cliffTries.use(player);
  });
  await game.tap(`${MAP} img_1 img_bg`);
  await game.tap(`${LIST} list_level[7] btn_sweep`);
  await game.tap('PromptBoardLayer btn_ok');
  expect([game.text(`${LIST} lab_times`), game.text(`${MAP} lab_buytimes`)]).toEqual(['1/20', '4']);

  await game.tap(`${LIST} list_level[8] btn_fight`);
  await game.tap('BuZhenLayer btn_save');
  expect(game.toasts).toContain('本关需上阵 4 名人族英雄');
  // The formation is turned down on the client: the toast appears and no request goes out.
  expect(game.sent(ChibiChanllengeRequest)).toEqual([]);
});

test('at midnight the map asks once, and the next camp opens', async () => {
  const game = await onMap('rich', 2);
  // The head is visible on open camps alone, so finding it tells which ones are open.
  const open = () => [1, 2, 3, 5, 6].filter((type) => game.find(`${MAP} img_${type} img_head`));
  expect(open()).toEqual([3]);
  expect(game.text(`${MAP} img_5 lab_open`)).toBe('周四、周末开启');

  await game.leap('day');
  await game.pass(125_000);
  expect(open()).toEqual([5]);
  expect(game.find(`${MAP} img_3 img_bg`)!.gray).toBe(true);
  // One request for the opening and one for midnight. The 125 seconds cover two ticks of the
  // countdown, which send nothing.
  expect(game.sent(ChibiMainRequest)).toHaveLength(2);
});
