/*
 * Prepares the board of face-down cards for a tour in two states, one with a card in the middle of
 * its turn and one with the grand prize found.
 */
import { FlipTab } from '../../../../../protocol/enums/cardEvents';
import {
  ActFlopCardLuckDrawInfoRequest,
  ActFlopCardLuckDrawRequest,
  ActFlopCardSelectDrawRequest,
} from '../../../../../protocol/messages';
import type { Hand } from '../../../../app/dev/play/Hand';
import { tour } from '../../../../ui/view/tour';
import { FLIP_CARDS } from '../host/events';
import { inEvent } from '../host/eventTour';
import type { Act_FPChouJiangLayer } from './Act_FPChouJiangLayer';

/**
 * The page refuses to turn a card while no grand prize is chosen, so both states begin with this.
 */
const choose = (hand: Hand) => hand.ask(ActFlopCardSelectDrawRequest, { id: 1 });

/**
 * Turns cards from position 1 upwards and asks for the board after each, as the loop ends only
 * when a turned card is the grand one.
 */
async function win(hand: Hand): Promise<void> {
  await choose(hand);
  for (let position = 1; ; position++) {
    await hand.ask(ActFlopCardLuckDrawRequest, { position });
    if ((await hand.ask(ActFlopCardLuckDrawInfoRequest)).fcs.some(({ grand }) => grand)) return;
  }
}

export default tour<Act_FPChouJiangLayer>({
  account: 'middle',
  ...inEvent(FLIP_CARDS, FlipTab.BOARD),
  ready: ({ info }) => info !== undefined,
  states: {
    turning: {
      prepare: choose,
      act: (_view, hand) => hand.tap('Act_FPChouJiangLayer list_array[7] img_base'),
      frames: [80, 330],
    },
    won: { prepare: win },
  },
});
