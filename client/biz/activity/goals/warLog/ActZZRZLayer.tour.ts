import { ConquestSweepOnceRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { convertGold } from '../rush/tourRush';
import type { ActZZRZLayer } from './ActZZRZLayer';

export default tour<ActZZRZLayer>({
  account: 'middle',
  async prepare(hand) {
    await convertGold(hand);
    await hand.ask(ConquestSweepOnceRequest);
  },
  ready: ({ info }) => info !== undefined,
});
