/*
 * Opens the flash sale inside the hub for a tour; its `sold` state pays for goods 92106 and
 * scrolls to index 5.
 */
import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { tour } from '../../../../ui/view/tour';
import { inHub } from '../../hub/hubTour';
import type { ActionXSQGLayer } from './ActionXSQGLayer';

export default tour<ActionXSQGLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_礼包, ActType.TYPE_限时抢购),
  ready: ({ info }) => info !== undefined,
  states: { sold: { prepare: (hand) => hand.pay(92106), act: ({ list_array }) => list_array.scrollTo(5) } },
});
