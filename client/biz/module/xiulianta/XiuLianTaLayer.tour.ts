/*
 * Shows the tower screen as the middle account sees it and in three further states: a new account
 * raised to level 16, free sweeps spent, and the top of the tower.
 */
import { tour } from '../../../ui/view/tour';
import { spendFreeSweeps } from './tourTower';
import type { XiuLianTaLayer } from './XiuLianTaLayer';

export default tour<XiuLianTaLayer>({
  account: 'middle',
  // Holds the tour back until the counter has been filled in.
  ready: ({ lab_times }) => lab_times.text !== '',
  states: {
    gate: { account: 'new', prepare: (hand) => hand.gm('levelUp_16') },
    paid: { account: 'rich', prepare: spendFreeSweeps },
    roof: {
      account: 'all',
      act: async ({ list_floor }, hand) => {
        // The list is given a second before it is scrolled to its first row.
        await hand.pass(1000);
        list_floor.scrollTo(0);
      },
    },
  },
});
