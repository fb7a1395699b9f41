/*
 * Sets the arena up in several states for a tour: after many fights, and on each of the other
 * tabs. The requests of the busy state go straight through the hand, without the view's buttons.
 */
import {
  ArenaChanllengePurchaseRequest,
  ArenaChanllengeStartRequest,
  ArenaChanllengeUIRequest,
  ArenaTreasureChestRequest,
} from '../../../../protocol/messages';
import type { Hand } from '../../../app/dev/play/Hand';
import { tour } from '../../../ui/view/tour';
import type { ArenaLayer } from './ArenaLayer';

/**
 * Yields part of a state, to be spread beside an account. It selects the tab and waits until the
 * hand has settled.
 */
const tab = (index: number) => ({
  act(view: ArenaLayer, hand: Hand) {
    view.tab_page.selectedIndex = index;
    return hand.settle();
  },
});

/** One chest is opened, the next is ready, and the free tries are gone. */
async function fightAWhile(hand: Hand): Promise<void> {
  await hand.ask(ArenaChanllengePurchaseRequest, { itemNum: 20 });
  // The list is asked for anew before each fight, so the code is taken from the opponents offered
  // at that moment.
  for (let fights = 0; fights < 22; fights++) {
    const { oppo } = await hand.ask(ArenaChanllengeUIRequest);
    await hand.ask(ArenaChanllengeStartRequest, { code: oppo[1]!.playerInfo!.playerCode, skip: true });
  }
  await hand.ask(ArenaTreasureChestRequest, { weekbox: 101 });
}

export default tour<ArenaLayer>({
  account: 'middle',
  states: {
    busy: { prepare: fightAWhile },
    ranking: { ...tab(1), account: 'all' },
    daily: tab(2),
    season: { ...tab(3), account: 'rich' },
  },
});
