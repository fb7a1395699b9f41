/*
 * Stages the practice page for a tour, opened inside the activity hub, and waits until its list
 * has rows.
 */
import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { SummonPoolType } from '../../../../../protocol/enums/shop';
import { GachaHeroRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { inHub } from '../../hub/hubTour';
import type { ActionPracticeAchieveLayer } from './ActionPracticeAchieveLayer';

export default tour<ActionPracticeAchieveLayer>({
  account: 'rich',
  // Ten summons beforehand give the tasks some progress to show.
  prepare: (hand) => hand.ask(GachaHeroRequest, { type: SummonPoolType.TYPE_NORMAL, times: 10 }),
  open: inHub(ActHubType.TYPE_活动, ActType.TYPE_修行达标),
  ready: ({ list_array }) => Boolean(list_array.array?.length),
});
