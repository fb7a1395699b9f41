/*
 * Places orders for goods and reports how they stand; the goods are not handed out here. Placing
 * returns the order's id and price as JSON text, and the client later asks with that id for the
 * outcome.
 */
import { Result } from '../../../protocol/enums/result';
import { DealOrderRequest, GoodsOrderRequest, OrderRequest } from '../../../protocol/messages';
import { answer } from '../../game/answer';
import { reward } from '../../rules/goods/goods';
import { isOpen, orderOf, placeOrder } from '../../rules/goods/orders';

answer(OrderRequest, ({ req: { goodsid }, player }) => {
  const { id, price, acttype } = placeOrder(player, goodsid);
  return { orderinfo: JSON.stringify({ myorderid: id, goodsid, goodsprice: price, playercode: player.code, acttype }) };
});

answer(GoodsOrderRequest, ({ req: { orderid }, player, turn, refuse }) => {
  const order = orderOf(player, orderid) ?? refuse(Result.PayNotfinishOrderNull);
  // Must come before the test for 'paid': an open order is not paid either and would be reported
  // as failed.
  if (isOpen(turn, order)) refuse(Result.PayNullOrderInfo);
  // What is neither open nor paid has failed, a cancelled order for example.
  if (order.end !== 'paid') refuse(Result.PayFail);
  return { orderid, display: order.goods.map(reward) };
});

// What a channel tells about an order is only noted: the payment itself ends it.
answer(DealOrderRequest, () => {});
