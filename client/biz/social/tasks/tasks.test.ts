import { expect, test } from 'vitest';
import { Goal, type TaskRow } from '../../../../content/tables/tasks';
import { ConquestSweepOnceRequest, DailyTaskVitalityBonusReceiveRequest } from '../../../../protocol/messages';
import { testGame } from '../../../../tests/testGame';
import { TaskTabType } from '../../../core/enums/tabs';
import { ServiceHub } from '../../../core/hub/ServiceHub';
import { UI_SHOW_TYPE } from '../../../ui/tables/UIConst';

type Game = Awaited<ReturnType<typeof testGame>>;

async function closeRewards(game: Game): Promise<void> {
  (await game.view('RewardLayer')).close();
  await game.seeNoMore('RewardLayer');
}

test('a finished task rises, sinks when claimed, and its vitality opens a chest once', async () => {
  const game = await testGame('middle');
  await game.ask(ConquestSweepOnceRequest);
  const view = await game.open('TaskLayer');
  const goals = () => view.list_array.array!.map(({ finish }: TaskRow) => finish);
  expect(goals()[0]).toBe(Goal.sweep);
  await game.tap('TaskLayer list_array[0] btn_get');
  await closeRewards(game);
  expect([goals().at(-1), view.lab_num.text]).toEqual([Goal.sweep, '10']);

  const claims = () => game.sent(DailyTaskVitalityBonusReceiveRequest).map(({ id }) => id);
  await game.tap('TaskLayer box_1 img_box', 2);
  expect(claims()).toEqual([]);
  await closeRewards(game);
  expect([claims(), game.find('TaskLayer tab_list[0] img_red')]).toEqual([[101], undefined]);
  await game.tap('TaskLayer box_1 img_box');
  await game.see('PublicReceiveLayer');
});

test('a claimed achievement makes way for the next step of its ladder', async () => {
  const game = await testGame('middle');
  const view = await game.open('TaskLayer', [TaskTabType.TYPE_CHENGJIU]);
  const first: TaskRow = view.list_array.array![0];
  view.ButtonGet(first);
  await closeRewards(game);
  expect(view.list_array.array![0].id).toBe(first.id + 1);
});

test('the go buttons land where their tasks are done', async () => {
  const game = await testGame('middle');
  for (const [goal, place] of [
    [Goal.summon, 'SummonLayer'],
    [Goal.raiseHeroes, 'RoleBagLayer'],
    [Goal.fuseEquipment, 'GongFangLayer'],
    [Goal.fightTower, 'XiuLianTaLayer'],
    [Goal.giveFriendship, 'FriendLayer'],
    [Goal.buyInShop, 'ShopLayer'],
    [Goal.fightDungeons, 'DungeonLayer'],
    [Goal.winStages, 'NewWarLayer btnFight'],
  ] as const) {
    // As by the banner of a finished task, which can be tapped anywhere.
    ServiceHub.ui.showView({ name: 'TaskLayer', showType: UI_SHOW_TYPE.TYPE_SHOW_TRUE });
    await game.settle();
    const { list_array } = await game.view('TaskLayer');
    await game.tap(`TaskLayer list_array[${list_array.array!.findIndex(({ finish }) => finish === goal)}] btn_go`);
    await game.see(place);
    await game.seeNoMore('TaskLayer');
  }
});
