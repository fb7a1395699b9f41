/*
 * Plays the goal pages of several activities through a test game: a race, the week's practice, the
 * seven days and the log. Progress is made either by real requests or by noting deeds straight on
 * the server, and then claimed by taps. The tests look at the rows and badges after a claim, and
 * at the requests sent, to show that a page updates itself without paying or asking too often. The
 * last ones follow the links from goals to other views.
 */
import { expect, it } from 'vitest';
import { warLogTasks } from '../../../../content/tables/activity/goals/warLog';
import { ACTIVITY_TASK, tasks } from '../../../../content/tables/tasks';
import { ActHubType, ActType, CanGet } from '../../../../protocol/enums/activity';
import * as m from '../../../../protocol/messages';
import { Deed, did } from '../../../../server/game/deeds';
import { testGame } from '../../../../tests/testGame';
import { LinkGo } from '../../../ui/helper/LinkGo';

it('leads from a race to the gold, pays its goal once, and shows what the place would bring', async () => {
  const game = await testGame('middle');
  const RACE = [ActHubType.TYPE_活动, ActType.TYPE_点金冲榜] as const;
  await game.open('ActionBgLayer', RACE);
  await game.tap('ActionCBMBLayer list_array[0] btn_go');
  const gold = await game.view('JinBiLayer');
  // This one conversion is the deed that the race's first goal counts.
  await game.ask(m.CoinConversionRequest, { dataId: 101 });
  gold.close();
  await game.open('ActionBgLayer', RACE);
  // Polled by its label, because the same button says go before the goal is reached and claim
  // afterwards.
  await game.until(() => game.text('ActionCBMBLayer list_array[0] btn_go lab_text') === '领取');
  await game.tap('ActionCBMBLayer list_array[0] btn_go', 2);
  await game.closeRewards();
  expect(game.sent(m.ActRushRankPersonalDrawRewardRequest)).toHaveLength(1);
  // The claimed goal has given up the first row to the next one, which stands at one of three.
  expect(game.text('ActionCBMBLayer list_array[0] lab_num')).toBe('（1/3）');

  await game.tap('ActionCBMBLayer btn_reward');
  const rewards = await game.view('ActionCBMB_RewardLayer');
  // The pop-up gets its rows from a reply of its own, so the list is awaited before a row is read.
  await game.until(() => rewards.list_ownReward.array?.length);
  expect(game.text('ActionCBMB_RewardLayer list_array[3] lab_rank')).toBe('4~10');
});

it('sinks a claimed task of the practice', async () => {
  const game = await testGame('middle');
  // Notes ten summons on the server directly, so that no summoning view has to be played.
  game.onServer((player) => did(player, Deed.summon, 10));
  await game.open('ActionBgLayer', [ActHubType.TYPE_活动, ActType.TYPE_修行达标]);
  const { list_array } = await game.view('ActionPracticeAchieveLayer');
  // Remembered before the claim, as the list is sorted anew afterwards and index 1 may then hold
  // another task.
  const { dataId } = await game.until(() => list_array.array?.[1] as m.TaskRecord);
  await game.tap('ActionPracticeAchieveLayer list_array[1] btn_get');
  await game.closeRewards();
  // The claim makes the page ask again; only that second reply moves the task to the end.
  await game.until(() => list_array.array!.at(-1).reward);
  expect(list_array.array!.at(-1)).toMatchObject({ dataId, reward: true });
});

it('patches the seven days by their replies, up to the first box', async () => {
  const game = await testGame('middle');
  // With one day passed, the days at index 0 and 1 are open, and the one at index 2 is not.
  await game.leap('day');
  const view = await game.open('ActQRMBLayer');
  await game.until(() => view.info);
  await game.tap('ActQRMBLayer list_day[2] img_reward');
  // The tap on the closed day changed nothing: the page stays on the second day.
  expect(view.selectDay).toBe(1);

  for (const day of [1, 0]) {
    await game.tap(`ActQRMBLayer list_day[${day}] img_reward`);
    await game.tap('ActQRMBLayer tab_type[1]');
    for (let goal = 0; goal < 6; goal++) {
      // Always row 0, since a claimed goal sinks and the next one takes its place.
      await game.tap('ActQRMBLayer list_array[0] btn_get');
      await game.closeRewards();
    }
    // The tab's badge goes out once the last of its six goals is claimed.
    expect(game.find('ActQRMBLayer tab_type[1] img_red')).toBeUndefined();
  }
  await game.tap('ActQRMBLayer tab_type[3]');
  await game.tap('ActQRMBLayer list_array[0] btn_buy');
  await game.closeRewards();
  // Two days of six goals make 12, and the bought pack brings the count to 13. The pack itself has
  // none left.
  expect([view.lab_num.text, game.text('ActQRMBLayer list_array[0] lab_num')]).toEqual(['13', '剩余:0']);

  await game.tap('ActQRMBLayer box_1 img_box', 2);
  await game.closeRewards();
  // The box is paid by a single request, though the tap was given a 2.
  expect(game.sent(m.ActSevenGoalDrawBoxRewardRequest)).toHaveLength(1);
  // At the opening, and once more since the day had just begun.
  expect(game.sent(m.ActSevenGoalInfoRequest)).toHaveLength(2);
  // A box already taken opens a view of its contents instead.
  await game.tap('ActQRMBLayer box_1 img_box');
  await game.see('PublicReceiveLayer');
});

it('tells a newcomer of the VIP level that a pack needs, and sends nothing', async () => {
  const game = await testGame('new');
  const view = await game.open('ActQRMBLayer');
  await game.until(() => view.info);
  await game.tap('ActQRMBLayer tab_type[3]');
  // Brings the row into view before it is tapped.
  view.list_array.scrollTo(3);
  await game.tap('ActQRMBLayer list_array[3] btn_buy');
  await game.until(() => game.toasts.includes('VIP1才能购买'));
  // The page itself turns the purchase down, so the server never hears of it.
  expect(game.sent(m.ActSevenGoalBuyGiftRequest)).toEqual([]);
});

it("pays the log's tokens, and shows a claim of the pop-up on the page behind it", async () => {
  const game = await testGame('middle');
  game.onServer((player) => {
    // Meets every goal of the log at its full target, so that each can be claimed.
    for (const { goal, target } of warLogTasks) did(player, Deed[goal], target);
  });
  // All but the first are claimed by request; the first is left for the tap on the page.
  for (const { id } of warLogTasks.slice(1)) await game.ask(m.ActWarLogTaskDrawRewardRequest, { id });
  const log = await game.open('ActZZRZLayer');
  await game.until(() => log.info);
  await game.tap('ActZZRZLayer list_ml[0] btn_get');
  await game.closeRewards();
  const badge = log.btn_lookML.find('img_red')!;
  // The tokens now reach 50, and the badge tells that the pop-up has something to claim.
  expect([log.lab_mlnum.text, badge.visible]).toEqual(['50', true]);

  await game.tap('ActZZRZLayer btn_lookML');
  await game.tap('ActZZRZLookLayer lst_array[0] btn_get');
  await game.view('RewardLayer');
  await game.closeRewards();
  // The page behind must hear of the pop-up's claim, or its badge would stay lit.
  await game.until(() => !badge.visible);
  expect((await game.view('ActZZRZLookLayer')).lst_array.array!.at(-1)).toMatchObject({
    id: 101,
    canget: CanGet.TAKEN,
  });
});

// The daily tasks' test walks the ways that these share with them.
it.each(['JiaoFeiLayer', 'JinBiLayer'])('has goals that lead to %s', async (view) => {
  const game = await testGame('middle');
  // Takes the first activity task that links to the view; a table without one fails here.
  LinkGo(tasks.rows.find(({ type, linktype }) => type === ACTIVITY_TASK && linktype === view)!);
  await game.see(view);
});

it.each(['ActQRMBLayer', 'ActZZRZLayer'] as const)('leads from a paying goal of %s to the flash sale', async (name) => {
  const game = await testGame('middle');
  const view = await game.open(name);
  await game.until(() => view.info);
  // One page has a go button of its own, the other has one in each row.
  await game.tap('btn_go' in view ? view.btn_go : `${name} list_array[0] btn_go`);
  await game.see('ActionXSQGLayer');
});
