/*
 * Plays guide steps against a test game and checks where they lead. Each way runs its steps in
 * order, written actions through perform and numbered steps through actionOnTaskId, and ends in a
 * view or in a request. The other tests cover actions whose view or data is absent, the reuse of
 * pooled actions, and a task button that leaves its view. Between steps the game has to settle,
 * because an action does not wait for its view.
 */
import { expect, test } from 'vitest';
import type { MessageClass } from '../../../../../../../protocol/codec';
import * as m from '../../../../../../../protocol/messages';
import { testGame } from '../../../../../../../tests/testGame';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import type { GuideActionText } from '../../../../../../ui/tables/guideCodes';
import { perform } from './GuideActionTable';
import { actionOnTaskId } from './legacySteps';

/** The first of the gold dungeon that "middle" has not won. */
const NEXT_STAGE = 4;
/**
 * The "xlt" way needs a floor that can be fought in this state, or saving the formation would not
 * send its request.
 */
const NEXT_FLOOR = 1;

/** Actions that no lesson uses, or the ids of steps without actions; then the request or the view that they lead to. */
const WAYS: [steps: (GuideActionText | number)[], end: MessageClass | string][] = [
  [['op|market', 'market|item@0', 'market|buy'], m.MerchantBuyRequest],
  [['op|buzhen', 'buzhen|item@0', 'buzhen|save'], m.FormatSaveRequest],
  [['nav|4', 'dungeon|type@16', `dungeon|daily@${NEXT_STAGE}`, 'buzhen|save'], m.DungeonChanllengeRequest],
  [['op|qiyu', 'qiyu|receive@3', 'qiyu|auto', 'qiyu|dispatch'], m.BanditTaskDeliverRequest],
  [['op|task', 'task|type@1', 'task|taskget@0'], m.AchievementBonusReceiveRequest],
  [['nav|6', 'shenqi|taskget@0'], m.NiuBeeTaskBonusRequest],
  [['op|tenlian', 'tenlian|summon@0'], 'SummonShowLayer'],
  [['op|bcsd', 2001], 'RewardLayer'],
  [['op|action@1&10', 'bcsd|get@0'], 'RewardLayer'],
  [[1800, 'action|type@0', 1802], 'RewardLayer'],
  [[1500, 1501, 1502], m.TowerChanllengeRequest],
  [[20100, 20101, 20102, 20103], 'RoleBagLayer'],
  [[800, 'sweep|close', 1101], 'SanxiaoDesLayer'],
  [['op|xlt', `xlt|challenge@${NEXT_FLOOR}`, 'buzhen|save'], m.TowerChanllengeRequest],
  [['op|arena', 'arena|challenge@2'], 'ArenaFightLayer'],
  [[1300, 1301], 'ArenaFightLayer'],
  [['op|rolebag', 601, 602, 603], m.HeroEquipChangeFastRequest],
  [['op|bag', 501, 502], 'JiangHunMixLayer'],
  [['op|action', 'cp', 2500, 2501], m.ActSevenLoginDrawRewardRequest],
  [[2300, 2303], 'SummonShowLayer'],
  [[2000, 2002, 2400], 'ActXSTZLayer'],
  [[2200], 'ActGYXSLayer'],
  [[700, 2800, 2801, 2802], m.AchievementBonusReceiveRequest],
  [[700, 1200], 'JiaoFeiLayer'],
  [[1000, 1001, 2700, 2701], 'GongFangLayer'],
];

test.each(WAYS)('%j leads on', async (steps, end) => {
  const game = await testGame('middle');
  for (const step of steps) {
    // The step is compared along with its outcome so that a failure names it. Only true passes:
    // undefined, for a cell without data, fails just as false does.
    expect([step, typeof step === 'number' ? actionOnTaskId(step) : perform(step)]).toEqual([step, true]);
    await game.settle();
    await game.pass(600);
  }
  // A text names the view that must appear; otherwise the end is a message class, which must have
  // been sent exactly once.
  if (typeof end === 'string') await game.see(end);
  else expect(game.sent(end)).toHaveLength(1);
  // The steps must also have closed these helper views behind them, as "market|buy" does with its
  // prompt.
  expect(['PromptBoardLayer', 'SweepLayer', 'BuZhenLayer'].filter((name) => game.find(name))).toEqual([]);
});

test('an action without its view does nothing, and a step whose cell has no data yet stays', async () => {
  const game = await testGame('middle');
  // The first three name known operations, so they count as done although nothing is open. The
  // last three are an unknown target, a malformed argument and an unknown kind, and the one
  // warning is for that kind.
  const told = ['cp', 'role|up', 'action|check@0', 'op|nowhere', 'sd|any@id:1', 'dance|now'].map(perform);
  expect([told, game.warnings.length]).toEqual([[true, true, true, false, false, false], 1]);

  perform('op|buzhen');
  // Right after opening, the list has no data, so the step is not done and the guide would stay on
  // it; the same step succeeds below once the game has settled.
  expect([perform('buzhen|item@0'), actionOnTaskId(202)]).toEqual([undefined, false]);
  await game.settle();
  await game.pass(600);
  expect(actionOnTaskId(202)).toBe(true);
});

test('the arena that the guide opens is challenged as its own, by an action from the pool', async () => {
  const game = await testGame('middle');
  const action = ServiceHub.guide.getGuideAction('arena', 'open')!;
  action.exec();
  await game.view('ArenaLayer');
  await game.settle();
  // exec has put the first action back into the pool, so asking for the same kind with another
  // argument gives the same object.
  expect(ServiceHub.guide.getGuideAction('arena', 'challenge@2')).toBe(action);
  action.exec();
  await game.settle();
  // The operation counts from 0, so "challenge@2" must reach the third opponent that the server
  // listed.
  const { playerCode: code } = game.received(m.ArenaChanllengeUIResponse)[0]!.oppo[2]!.playerInfo!;
  expect(game.sent(m.ArenaChanllengeStartRequest)).toMatchObject([{ code, guide: true }]);
});

test("an artifact's task leads where its own button does", async () => {
  const game = await testGame('middle');
  perform('nav|6');
  const view = await game.view('ShenQiLayer');
  await game.settle();
  // The index depends on the state of the tasks, so the first cell that shows its go button is
  // looked for.
  const index = view.list_task.cells.findIndex(({ btn_go }) => btn_go.visible);
  expect(perform(`shenqi|taskgo@${index}`)).toBe(true);
  await game.seeNoMore('ShenQiLayer');
});
