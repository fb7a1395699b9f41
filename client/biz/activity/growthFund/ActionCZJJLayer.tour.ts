/*
 * Opens the growth fund through the hub, with a second state where the fund has been paid for.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import type { ActionCZJJLayer } from './ActionCZJJLayer';

export default tour<ActionCZJJLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_福利, ActType.TYPE_成长基金),
  // Rows and button depend on the reply, so the picture waits for it.
  ready: ({ info }) => info !== undefined,
  states: { bought: { prepare: (hand) => hand.pay(90032) } },
});
