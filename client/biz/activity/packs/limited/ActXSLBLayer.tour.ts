/*
 * Opens the limited packs dialog for a tour, after a gm command for its activity.
 */
import { ActType } from '../../../../../protocol/enums/activity';
import { tour } from '../../../../ui/view/tour';
import type { ActXSLBLayer } from './ActXSLBLayer';

export default tour<ActXSLBLayer>({
  account: 'middle',
  prepare: (hand) => hand.gm(`activity_${ActType.TYPE_限时礼包}_1`),
  ready: ({ info }) => info !== undefined,
});
