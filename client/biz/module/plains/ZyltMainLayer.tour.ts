/*
 * Shows the page for a rich account in a state reached by climbing first and then claiming a box.
 */
import { PlainsArenaBoxRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import { climbTo } from './tourPlains';

export default tour({
  account: 'rich',
  states: {
    king: {
      async prepare(hand) {
        await climbTo(hand, 5, 7);
        await hand.ask(PlainsArenaBoxRequest, { box: 501 });
      },
    },
  },
});
