/*
 * Opens the offer for each of its three kinds. The window hides itself until it has an offer, so
 * `visible` tells when it is ready.
 */
import { ActType } from '../../../../protocol/enums/activity';
import { tour } from '../../../ui/view/tour';
import type { ActRecommendLayer } from './ActRecommendLayer';

export default tour<ActRecommendLayer>({
  account: 'middle',
  args: [{ acttype: ActType.TYPE_等级礼包限时 }],
  ready: ({ visible }) => visible,
  states: {
    material: { args: [{ acttype: ActType.TYPE_材料特惠 }] },
    growth: { args: [{ acttype: ActType.TYPE_养成礼包 }] },
  },
});
