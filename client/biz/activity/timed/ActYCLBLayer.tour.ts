/*
 * Shows the growth packs of a rich account, once `info` is there.
 */
import { tour } from '../../../ui/view/tour';
import type { ActYCLBLayer } from './ActYCLBLayer';

export default tour<ActYCLBLayer>({
  account: 'rich',
  ready: ({ info }) => info !== undefined,
});
