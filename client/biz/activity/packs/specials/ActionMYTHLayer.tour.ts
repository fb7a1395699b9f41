/*
 * Opens the monthly packs for a tour through the gift hub on the `middle` account, and counts the
 * page as ready once its `info` is set.
 */
import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { tour } from '../../../../ui/view/tour';
import { inHub } from '../../hub/hubTour';
import type { ActionMYTHLayer } from './ActionMYTHLayer';

export default tour<ActionMYTHLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_礼包, ActType.TYPE_每月特惠),
  ready: ({ info }) => info !== undefined,
});
