/*
 * Opens the limited exchange within its hub; the extra state leaps three rounds of two weeks, 42
 * days, to reach the fourth.
 */
import { ActHubType, ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import { inHub } from '../hub/hubTour';
import type { ActionXSDHLayer } from './ActionXSDHLayer';

const TWO_WEEKS = 14 * 86_400_000;

export default tour<ActionXSDHLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_活动, ActType.TYPE_限时兑换),
  ready: ({ info }) => info !== undefined,
  states: { fourthRound: { prepare: (hand) => hand.leap(3 * TWO_WEEKS) } },
});
