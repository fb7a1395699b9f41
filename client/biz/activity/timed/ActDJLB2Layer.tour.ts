/*
 * Shows the level packs with index 2 wanted, once `info` is there.
 */
import { tour } from '../../../ui/view/tour';
import type { ActDJLB2Layer } from './ActDJLB2Layer';

export default tour<ActDJLB2Layer>({
  account: 'middle',
  args: [2],
  ready: ({ info }) => info !== undefined,
});
