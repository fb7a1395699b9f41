/*
 * Sets up the sweep dialog in three conditions: as the middle account finds it, with the privilege
 * after three sweeps, and with the sweeps used up. The sweeps are real requests, so the server's
 * own counts produce each state.
 */
import { ConquestSweepOnceRequest } from '../../../../../../protocol/messages';
import type { Hand } from '../../../../../app/dev/play/Hand';
import { tour } from '../../../../../ui/view/tour';
import { currentDrops } from '../../progress';

/**
 * Each request is awaited before the next, so the server counts them one by one.
 */
async function sweep(hand: Hand, times: number): Promise<void> {
  for (let done = 0; done < times; done++) await hand.ask(ConquestSweepOnceRequest, {});
}

export default tour({
  account: 'middle',
  // The list holds the constructor's arguments, here the one row of drops.
  args: () => [currentDrops()],
  states: {
    privileged: {
      account: 'all',
      async prepare(hand) {
        // The privilege comes first, so all three sweeps are made under it.
        await hand.gm('sweepPrivilege_30');
        await sweep(hand, 3);
      },
    },
    usedUp: { account: 'all', prepare: (hand) => sweep(hand, 4) },
  },
});
