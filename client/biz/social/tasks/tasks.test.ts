/*
 * Checks the task dialog in a running test game: how daily tasks move through the list, how a
 * claimed achievement is replaced, and where the go buttons lead. The first two tests follow one
 * claim from start to end. The last one runs once per tab and tries each kind of goal that the
 * task table holds for it, with PLACES as the expected destinations.
 */
import { expect, test } from 'vitest';
import { Goal, type TaskRow, tasks } from '../../../../content/tables/tasks';
import { ConquestSweepOnceRequest, DailyTaskVitalityBonusReceiveRequest } from '../../../../protocol/messages';
import { achievementRows, claimedAchievements, isEarned } from '../../../../server/rules/task/taskLists';
import { testGame } from '../../../../tests/testGame';
import { TaskTabType } from '../../../core/enums/tabs';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UI_SHOW_TYPE } from '../../../ui/tables/UIConst';

test('a finished task rises, sinks when claimed, and its vitality opens a chest once', async () => {
  const game = await testGame('middle');
  await game.ask(ConquestSweepOnceRequest);
  const view = await game.open('TaskLayer');
  // Reads the goals from the current rows at each call, so it follows the reordering after a
  // claim.
  const goals = () => view.list_array.array!.map(({ finish }: TaskRow) => finish);
  // The sweep was done before the view opened, so its task is already finished and stands first.
  expect(goals()[0]).toBe(Goal.sweep);
  await game.tap('TaskLayer list_array[0] btn_get');
  await game.closeRewards();
  // One claim moves the task from the first row to the last and raises the vitality to 10.
  expect([goals().at(-1), view.lab_num.text]).toEqual([Goal.sweep, '10']);

  const claims = () => game.sent(DailyTaskVitalityBonusReceiveRequest).map(({ id }) => id);
  await game.tap('TaskLayer box_1 img_box', 2);
  // The tap alone has not sent the claim yet; it has gone out once the rewards are closed, and
  // then just once for box 101.
  expect(claims()).toEqual([]);
  await game.closeRewards();
  expect([claims(), game.find('TaskLayer tab_list[0] img_red')]).toEqual([[101], undefined]);
  // With the box already claimed, the same tap opens the layer that shows its contents.
  await game.tap('TaskLayer box_1 img_box');
  await game.see('PublicReceiveLayer');
});

test('a claimed achievement makes way for the next step of its ladder', async () => {
  const game = await testGame('middle');
  const view = await game.open('TaskLayer', [TaskTabType.TYPE_CHENGJIU]);
  const first: TaskRow = view.list_array.array![0];
  // Called directly, as the guide does, and not through the row's button.
  view.ButtonGet(first);
  await game.closeRewards();
  // The steps of a ladder have consecutive ids, and the next one takes over the first row.
  expect(view.list_array.array![0].id).toBe(first.id + 1);
});

/** Where the deeds of the listed tasks are done. */
const PLACES: Partial<Record<Goal, string>> = {
  [Goal.passFloor]: 'XiuLianTaLayer',
  [Goal.claimIdleRewards]: 'NewWarLayer btnFight',
  [Goal.summon]: 'SummonLayer',
  [Goal.winStages]: 'NewWarLayer btnFight',
  [Goal.raiseHeroes]: 'RoleBagLayer',
  [Goal.sweep]: 'NewWarLayer btnFight',
  [Goal.fuseEquipment]: 'GongFangLayer',
  [Goal.fightArena]: 'ArenaLayer',
  [Goal.fightTower]: 'XiuLianTaLayer',
  [Goal.fightDungeons]: 'DungeonLayer',
  [Goal.giveFriendship]: 'FriendLayer',
  [Goal.buyInShop]: 'ShopLayer',
  [Goal.convertGold]: 'JinBiLayer',
  [Goal.reachStage]: 'NewWarLayer btnFight',
  [Goal.ownHeroes]: 'SummonLayer',
  [Goal.playerLevel]: 'NewWarLayer btnFight',
  [Goal.reachArenaPlace]: 'ArenaLayer',
  [Goal.finishMissions]: 'JiaoFeiLayer',
  [Goal.payInAll]: 'ChongZhiLayer',
  [Goal.payInADay]: 'ChongZhiLayer',
};

test.each(Object.entries(TaskTabType))('the go buttons of %s land where their tasks are done', async (_, tab) => {
  const game = await testGame('middle');
  // Marks the achievements already earned as claimed, since a finished task offers the claim
  // button and could hide the go button this test taps.
  game.onServer((player) => {
    const earned = achievementRows.filter((task) => isEarned(player, task));
    claimedAchievements(player).push(...earned.map(({ id }) => id));
  });
  // Several tasks may share a goal, so the set tries each goal once.
  const goals = new Set(tasks.rows.filter(({ type }) => type === tab).map(({ finish }) => finish));
  for (const goal of goals) {
    // A goal used in the table needs an entry in PLACES, so adding a new kind of task means adding
    // its destination here too.
    const place = PLACES[goal]!;
    // As by the banner of a finished task, which can be tapped anywhere.
    ServiceHub.ui.showView({ name: 'TaskLayer', args: [tab], showType: UI_SHOW_TYPE.TYPE_SHOW_TRUE });
    await game.settle();
    const { list_array } = await game.view('TaskLayer');
    // Takes the first row with this goal, whose position depends on the sorting and so is looked
    // up each time.
    await game.tap(`TaskLayer list_array[${list_array.array!.findIndex(({ finish }) => finish === goal)}] btn_go`);
    await game.see(place);
    // The go button also has to close the task view, which is why each round opens it anew.
    await game.seeNoMore('TaskLayer');
  }
});
