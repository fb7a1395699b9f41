/*
 * Sets up the one-yuan gift dialog for a tour, ready once `info` is there.
 */
import { tour } from '../../../ui/view/tour';
import type { ActOneYuanGiftLayer } from './ActOneYuanGiftLayer';

export default tour<ActOneYuanGiftLayer>({
  account: 'middle',
  prepare: (hand) => hand.gm('activity_122_1'),
  ready: ({ info }) => info !== undefined,
});
