/*
 * Opens the daily packs page inside the hub for a tour, with a `sold` state in which goods 92001
 * are paid for.
 */
import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { tour } from '../../../../ui/view/tour';
import { inHub } from '../../hub/hubTour';
import type { ActMRLBLayer } from './ActMRLBLayer';

export default tour<ActMRLBLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_礼包, ActType.TYPE_每日礼包),
  ready: ({ info }) => info !== undefined,
  states: { sold: { prepare: (hand) => hand.pay(92001) } },
});
