/*
 * Shows the floor dialog twice: as a challenge to floor 43, and as a sweep of floor 10.
 */
import { TowerUIRequest } from '../../../../protocol/messages';
import { tour } from '../../../ui/view/tour';
import { TowerMgr } from './TowerMgr';
import { spendFreeSweeps, winFloor } from './tourTower';
import { DetailMode } from './XiuLianTaDetailLayer';

export default tour({
  account: 'middle',
  args: async (hand) => [[TowerMgr.getCfg(43), await hand.ask(TowerUIRequest)]],
  states: {
    sweep: {
      // The floor is won first and the free sweeps are spent after that, so the button shows what
      // follows them.
      prepare: (hand) => winFloor(hand, 10).then(() => spendFreeSweeps(hand)),
      args: async (hand) => [[TowerMgr.getCfg(10), await hand.ask(TowerUIRequest), DetailMode.SWEEP]],
    },
  },
});
