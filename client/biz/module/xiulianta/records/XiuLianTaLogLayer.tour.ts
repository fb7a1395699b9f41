/*
 * Shows the records of floor 10, which is won first so that there is something to list.
 */
import { TowerFloorRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { winFloor } from '../tourTower';

export default tour({
  account: 'middle',
  prepare: (hand) => winFloor(hand, 10),
  args: async (hand) => [await hand.ask(TowerFloorRequest, { floor: 10 })],
});
