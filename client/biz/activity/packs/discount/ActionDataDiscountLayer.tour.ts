/*
 * Opens the material packs page inside the hub for a tour, which counts as ready once `info` is
 * there.
 */
import { ActHubType, ActType } from '../../../../../protocol/enums/activity';
import { tour } from '../../../../ui/view/tour';
import { inHub } from '../../hub/hubTour';
import type { ActionDataDiscountLayer } from './ActionDataDiscountLayer';

export default tour<ActionDataDiscountLayer>({
  account: 'middle',
  open: inHub(ActHubType.TYPE_礼包, ActType.TYPE_材料特惠),
  ready: ({ info }) => info !== undefined,
});
