/*
 * Shows the world map for three accounts, and once with a tap on chapter 9.
 */
import { tour } from '../../../../ui/view/tour';
import type { WorldMapLayer } from './WorldMapLayer';

export default tour<WorldMapLayer>({
  account: 'middle',
  states: {
    first: { account: 'new' },
    ahead: { act: (_view, hand) => hand.tap('WorldMapLayer img_9') },
    last: { account: 'all' },
  },
});
