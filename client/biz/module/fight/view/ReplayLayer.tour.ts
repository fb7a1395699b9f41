import { TestFightRequest } from '../../../../../protocol/messages';
import { ServiceHub } from '../../../../core/hub/ServiceHub';
import { tour } from '../../../../ui/view/tour';
import type { ReplayLayer } from './ReplayLayer';

export default tour<ReplayLayer>({
  account: 'all',
  args: async (hand) => [[(await hand.ask(TestFightRequest, { id: '200' })).battleResp!.playback]],
  ready: ({ ctrl, boxTotalDamage }) => ctrl.curRound > 1 && boxTotalDamage.visible,
  frames: [150],
  states: {
    opening: { ready: () => true, frames: [100, 400, 700, 1500, 2600] },
    fast: {
      act: (_view, hand) => hand.tap('btnSpeedup'),
      ready: ({ ctrl }) => ctrl.curRound > 2 && ServiceHub.fight.playRate === 2,
      frames: [0, 500, 1000, 1500, 2000],
    },
  },
});
