/*
 * Builds a tour of popups that show the flip card pool. It enters the event, asks the server for
 * the panel and takes the prizes from the tables; the second state chooses a favourite beforehand.
 */
import { ActFlopCardGachaHeroPanelRequest, ActFlopCardGachaHeroSelectRequest } from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { tour } from '../../../../ui/view/tour';
import { FLIP_CARDS } from '../host/events';
import { during } from '../host/eventTour';
import { LuckDrawActType, offerOf, POOLS } from './pools';

/** The preview and the choice are visited alike: without a favourite, and with one. */
export const popupTour = () =>
  tour({
    account: 'middle',
    prepare: during(FLIP_CARDS),
    async args(hand: Hand) {
      const mode = LuckDrawActType.FpLuckDraw;
      // Read inside `args`, because the offer depends on the player's level.
      const { grand, routine } = offerOf(POOLS[mode].kind);
      return [[mode, await hand.ask(ActFlopCardGachaHeroPanelRequest), grand, routine]];
    },
    states: { chosen: { prepare: (hand) => hand.ask(ActFlopCardGachaHeroSelectRequest, { selectedIndex: 1 }) } },
  });
