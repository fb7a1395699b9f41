/*
 * Sets up the daily specials for a tour, and adds a `page` state inside the hub with goods 92301
 * paid for.
 */
import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { tour } from '../../../../ui/view/tour';
import { inHub } from '../../hub/hubTour';
import type { ActJRTHLayer } from './ActJRTHLayer';

export default tour<ActJRTHLayer>({
  account: 'middle',
  ready: ({ info }) => info !== undefined,
  states: {
    page: { open: inHub(ActHubType.TYPE_礼包, ActType.TYPE_每日特惠), prepare: (hand) => hand.pay(92301) },
  },
});
