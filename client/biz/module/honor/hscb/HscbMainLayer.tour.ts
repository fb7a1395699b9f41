/*
 * Sets up the camp map on a Wednesday and on a Saturday, ready once the first server state is in.
 */
import { tour } from '../../../../ui/view/tour';
import type { HscbMainLayer } from './HscbMainLayer';

export default tour<HscbMainLayer>({
  account: 'rich',
  ready: ({ infoJson }) => infoJson !== undefined,
  states: {
    wednesday: { prepare: (hand) => hand.leapToWeekday(2) },
    weekend: { prepare: (hand) => hand.leapToWeekday(5) },
  },
});
