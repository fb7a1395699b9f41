/*
 * Prepares the task dialog for the tour in three states: a partly played day, the same day
 * scrolled down to its claimed tasks, and the achievements tab. busyMorning plays the day through
 * requests before the view is shown, and two of the states share it.
 */
import {
  ConquestSweepOnceRequest,
  DailyTaskProgressAcquireRequest,
  DailyTaskProgressBonusReceiveRequest,
  DailyTaskVitalityBonusReceiveRequest,
  DungeonSweepOneButtonRequest,
  EquipementFusionOneButtonCheckRequest,
  GachaHeroRequest,
} from '../../../../protocol/messages';
import type { Hand } from '../../../app/dev/play/Hand';
import { TaskTabType } from '../../../core/enums/tabs';
import { tour } from '../../../ui/view/tour';
import type { TaskLayer } from './TaskLayer';

/** Four tasks are done, three of them and the first box are claimed. */
async function busyMorning(hand: Hand): Promise<void> {
  await hand.ask(ConquestSweepOnceRequest);
  await hand.ask(GachaHeroRequest, { type: 1, times: 1 });
  await hand.ask(DungeonSweepOneButtonRequest, { type: 1 });
  await hand.ask(EquipementFusionOneButtonCheckRequest, { type: 1 });
  const { tasks } = await hand.ask(DailyTaskProgressAcquireRequest);
  // Claims one after another, and only finished tasks, leaving the fourth for its claim button to
  // be seen.
  for (const { code } of tasks.filter(({ finish }) => finish).slice(0, 3))
    await hand.ask(DailyTaskProgressBonusReceiveRequest, { code });
  // Comes after the task claims, since these bring the vitality that the box requires.
  await hand.ask(DailyTaskVitalityBonusReceiveRequest, { id: 101 });
  await hand.pass(15_000);
}

/**
 * Claimed tasks are sorted to the end of the list, which is why the claimed state scrolls to a
 * late row.
 */
export default tour<TaskLayer>({
  account: 'rich',
  states: {
    busy: { prepare: busyMorning },
    claimed: { prepare: busyMorning, act: (view) => view.list_array.scrollTo(11) },
    achievements: { account: 'middle', args: [TaskTabType.TYPE_CHENGJIU] },
  },
});
