/*
 * Opens the tower view on a real battle from the server, and counts it as ready once a round has
 * begun.
 */
import { TowerChanllengeRequest } from '../../../../../../protocol/messages';
import { tour } from '../../../../../ui/view/tour';
import type { XiuLianTaFightLayer } from './XiuLianTaFightLayer';

export default tour<XiuLianTaFightLayer>({
  account: 'middle',
  // The battle is for floor 43 with 42 as the highest passed, so it is one the player has not yet
  // won.
  args: async (hand) => [
    (await hand.ask(TowerChanllengeRequest, { floor: 43 })).battle,
    false,
    { floor: 42, onceFight: true },
  ],
  ready: ({ ctrl }) => ctrl.curRound > 0,
});
