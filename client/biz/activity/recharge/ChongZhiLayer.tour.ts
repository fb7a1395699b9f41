/*
 * Tours the recharge window at the default tab, the VIP tab and the privilege shop. Two states
 * first send a purchase to the server, so the window is seen with something already bought.
 */
import { ActPrerogativeBuyRequest, ActVipBuyItemRequest } from '../../../../protocol/messages';
import { RechargeTabType } from '../../../core/enums/tabs';
import { tour } from '../../../ui/view/tour';

export default tour({
  account: 'middle',
  states: {
    vip: { args: [[RechargeTabType.TYPE_VIP]] },
    highest: {
      account: 'all',
      args: [[RechargeTabType.TYPE_VIP]],
      // The purchase must be answered before the window opens, so that its first reply already
      // counts it.
      prepare: (hand) => hand.ask(ActVipBuyItemRequest, { viplvgoods: 16 }),
    },
    privileges: {
      args: [[RechargeTabType.TYPE_TQSC]],
      prepare: (hand) => hand.ask(ActPrerogativeBuyRequest, { csid: 103 }),
    },
  },
});
