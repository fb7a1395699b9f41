/*
 * Brings the campaign tab into the states of its tour, from the idle field to stage fights, with
 * three accounts.
 */
import type { Hand } from '../../../app/dev/play/Hand';
import { tour } from '../../../ui/view/tour';
import type { NewWarLayer } from './NewWarLayer';

/**
 * Takes the player's way: the button, then saving the line-up. It returns only when the fight
 * script reports a running fight, so the unwatched state can close a fight that has really begun.
 */
async function fight(view: NewWarLayer, hand: Hand): Promise<void> {
  await hand.tap('NewWarLayer btnFight');
  await hand.tap('BuZhenLayer btn_save');
  await hand.until(() => view.fightCtrl.isFighting);
}

export default tour<NewWarLayer>({
  account: 'middle',
  standing: true,
  open: (hand) => hand.tap('btn_war'),
  states: {
    bigWave: { act: (_view, hand) => hand.pass(14_400), frames: [0, 500, 750, 1000] },
    first: { account: 'new' },
    harvest: { prepare: (hand) => hand.leap(5 * 3_600_000) },
    world: { account: 'all', act: (_view, hand) => hand.tap('NewWarLayer btnWorld'), frames: [300] },
    fight: { act: fight, frames: [0, 1500, 6000] },
    firstFight: { account: 'new', act: fight },
    lastFight: { account: 'all', act: fight },
    unwatched: {
      async act(view, hand) {
        await fight(view, hand);
        view.fightCtrl.close();
      },
    },
  },
});
