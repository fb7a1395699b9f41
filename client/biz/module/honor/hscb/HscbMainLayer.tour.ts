import { tour } from '../../../../ui/view/tour';
import type { HscbMainLayer } from './HscbMainLayer';
import { leapToWeekday } from './tourCliff';

export default tour<HscbMainLayer>({
  account: 'rich',
  ready: ({ infoJson }) => infoJson !== undefined,
  states: {
    wednesday: { prepare: (hand) => leapToWeekday(hand, 2) },
    weekend: { prepare: (hand) => leapToWeekday(hand, 5) },
  },
});
