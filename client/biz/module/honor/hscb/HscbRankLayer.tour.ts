/*
 * Shows the ranking after a leap of a week, and with its reward tab tapped.
 */
import { tour } from '../../../../ui/view/tour';
import type { HscbRankLayer } from './HscbRankLayer';

export default tour<HscbRankLayer>({
  account: 'rich',
  states: {
    unranked: { prepare: (hand) => hand.leap('week') },
    bands: { act: ({ tab_kind }, hand) => hand.tap(tab_kind.tab(1)!) },
  },
});
