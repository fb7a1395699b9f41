/*
 * Shows the clears of enemy 1 after winning against it, and an empty list for enemy 2.
 */
import { tour } from '../../../ui/view/tour';
import type { ActXSTZLookLayer } from './ActXSTZLookLayer';
import { winFirstChallenge } from './tourChallenge';

export default tour<ActXSTZLookLayer>({
  account: 'middle',
  prepare: winFirstChallenge,
  args: [[1]],
  ready: ({ info }) => info !== undefined,
  states: { empty: { args: [[2]] } },
});
