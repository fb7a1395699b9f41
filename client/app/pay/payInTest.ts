import { GameConfig } from '../../core/config/GameConfig';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { HttpUtil } from '../../ui/facade/HttpUtil';
import { isNearby } from '../sdk/address';
import { type PayOrder, PayOrderMgr } from './PayOrderMgr';
import { askOutcome, type PaymentOutcome } from './paymentPrompt';

const FAILED = '支付失败，请重新支付';

/** Plays a payment at the local server. Where real money is taken, there is no such thing. */
export function payInTest(goods: string, order: PayOrder): void {
  const address = GameConfig.host.pay?.url ?? '';
  if (isNearby(address)) askOutcome(goods, order.goodsprice, (outcome) => endPayment(address, order, outcome));
  else giveUp();
}

/** The game server tells the player, as it does after a real payment. */
function endPayment(address: string, { myorderid: orderid }: PayOrder, outcome: PaymentOutcome): void {
  HttpUtil.send(address, { orderid, outcome }, { method: 'post', onError: { func: giveUp } });
}

function giveUp(): void {
  ServiceHub.ui.floatTips(FAILED);
  PayOrderMgr.currOrder = null;
}
