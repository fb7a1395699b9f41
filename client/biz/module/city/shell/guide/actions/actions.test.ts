import { expect, test, vi } from 'vitest';
import type { MessageClass } from '../../../../../../../protocol/codec';
import * as m from '../../../../../../../protocol/messages';
import { testGame } from '../../../../../../../tests/testGame';
import { ServiceHub } from '../../../../../../core/hub/ServiceHub';
import { Node } from '../../../../../../engine/nodes/node';
import { stage } from '../../../../../../engine/nodes/stage';
import type { GuideActionText } from '../../../../../../ui/tables/guideCodes';
import { perform } from './GuideActionTable';
import { actionOnTaskId } from './legacySteps';

/** The first of the gold dungeon that "middle" has not won. */
const NEXT_STAGE = 4;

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
];

test.each(WAYS)('%j leads on', async (steps, end) => {
  const game = await testGame('middle');
  for (const step of steps) {
    expect([step, typeof step === 'number' ? actionOnTaskId(step) : perform(step)]).toEqual([step, true]);
    await game.settle();
    await game.pass(600);
  }
  if (typeof end === 'string') await game.see(end);
  else expect(game.sent(end)).toHaveLength(1);
  expect(['PromptBoardLayer', 'SweepLayer', 'BuZhenLayer'].filter((name) => game.find(name))).toEqual([]);
});

test('an action without its view does nothing, and a step whose cell has no data yet stays', async () => {
  const game = await testGame('middle');
  const told = ['cp', 'role|up', 'action|check@0', 'op|nowhere', 'sd|any@id:1', 'dance|now'].map(perform);
  expect([told, game.warnings.length]).toEqual([[true, true, true, false, false, false], 1]);

  perform('op|buzhen');
  expect([perform('buzhen|item@0'), actionOnTaskId(202)]).toEqual([undefined, false]);
  await game.settle();
  await game.pass(600);
  expect(actionOnTaskId(202)).toBe(true);
});

test('the arena is challenged at the index of the step, by an action that comes from the pool again', async () => {
  await testGame('middle');
  const challengeAt = vi.fn();
  const arena = stage.addChild(Object.assign(new Node(), { name: 'ArenaLayer', challengeAt }));
  const action = ServiceHub.guide.getGuideAction('arena', 'challenge@2')!;
  action.exec();
  actionOnTaskId(1301);
  arena.destroy();
  expect(challengeAt.mock.calls).toEqual([[2, true], [0]]);
  expect(ServiceHub.guide.getGuideAction('arena', 'open')).toBe(action);
});
