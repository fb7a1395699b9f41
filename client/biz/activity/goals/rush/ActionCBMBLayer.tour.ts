/*
 * Stages the race page for a tour inside the activity hub, first for the gold race and then for
 * three others, each reached by a leap in time.
 */
import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { type TourStop, tour } from '../../../../ui/view/tour';
import { inHub } from '../../hub/hubTour';
import type { ActionCBMBLayer } from './ActionCBMBLayer';
import { convertGold } from './tourRush';

/**
 * Leaps whole days in milliseconds, 86,400,000 to a day, as the races follow one another daily.
 */
const later = (days: number, type: ActType): TourStop => ({
  prepare: (hand) => hand.leap(days * 86_400_000),
  open: inHub(ActHubType.TYPE_活动, type),
});

export default tour<ActionCBMBLayer>({
  account: 'middle',
  prepare: convertGold,
  open: inHub(ActHubType.TYPE_活动, ActType.TYPE_点金冲榜),
  ready: ({ info }) => info !== undefined,
  states: {
    dungeons: later(1, ActType.TYPE_副本冲榜),
    missions: later(2, ActType.TYPE_剿匪冲榜),
    sweeps: later(3, ActType.TYPE_扫荡冲榜),
  },
});
