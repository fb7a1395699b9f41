/*
 * Shows the layer for the tour once its info is there, both as it opens and, with a reward drawn
 * beforehand, while it waits.
 */
import { WeiXinOnlineDrawRewardRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import type { ActShareLayer } from './ActShareLayer';

export default tour<ActShareLayer>({
  account: 'middle',
  ready: ({ info }) => info !== undefined,
  states: { waiting: { prepare: (hand) => hand.ask(WeiXinOnlineDrawRewardRequest) } },
});
