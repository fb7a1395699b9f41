/*
 * Tours the grand-prize choice while the event runs: the board asked from the server becomes the
 * dialog's one argument, then the second choice is tapped.
 */
import { ActFlopCardLuckDrawInfoRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { FLIP_CARDS } from '../host/events';
import { during } from '../host/eventTour';

export default tour({
  account: 'middle',
  prepare: during(FLIP_CARDS),
  args: async (hand) => [[await hand.ask(ActFlopCardLuckDrawInfoRequest)]],
  act: (_view, hand) => hand.tap('Act_FPSettingLayer list_array[1] box_choice'),
});
