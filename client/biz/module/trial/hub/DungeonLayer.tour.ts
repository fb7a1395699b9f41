/*
 * Shows the hub of the trials at its top, scrolled to index 4, and with a new account.
 */
import { tour } from '../../../../ui/view/tour';
import type { DungeonLayer } from './DungeonLayer';

export default tour<DungeonLayer>({
  account: 'middle',
  states: {
    end: { act: (view) => view.list_trials.scrollTo(4) },
    locked: { account: 'new', prepare: (hand) => hand.gm('levelUp_22') },
  },
});
