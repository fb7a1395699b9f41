/*
 * Tours the details of a line box, taking the first box of the board's reply and passing the board
 * along for its tasks.
 */
import { ActGhostActiveTaskInfoRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import { GODS_AND_DEMONS } from '../../host/events';
import { during } from '../../host/eventTour';

export default tour({
  account: 'middle',
  prepare: during(GODS_AND_DEMONS),
  async args(hand) {
    const board = await hand.ask(ActGhostActiveTaskInfoRequest);
    return [[board.zbs[0], board]];
  },
});
