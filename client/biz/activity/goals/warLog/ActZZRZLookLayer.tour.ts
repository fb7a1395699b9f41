import { ActWarLogInfoRequest } from '../../../../../protocol/messages';
import { tour } from '../../../../ui/view/tour';
import { WarLogLookType } from './WarLogLookType';

export default tour({
  account: 'middle',
  args: async (hand) => [[WarLogLookType.TOKENS, (await hand.ask(ActWarLogInfoRequest)).exprewards]],
  states: {
    recharge: { args: async (hand) => [[WarLogLookType.RECHARGE, (await hand.ask(ActWarLogInfoRequest)).payrewards]] },
  },
});
