/*
 * Shows the layer for the tour once its info has arrived, on the default tab and on tab 1.
 */
import { tour } from '../../../ui/view/tour';
import type { ActCollectLayer } from './ActCollectLayer';

export default tour<ActCollectLayer>({
  account: 'middle',
  ready: ({ info }) => info !== undefined,
  states: { collect: { args: [[1]] } },
});
