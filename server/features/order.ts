/*
 * Places an order for goods and later tells the client how it ended. The first reply carries the
 * order as JSON text, and its id is what the second request asks about.
 */
import { charges } from '../../content/tables/charges';
import { Result } from '../../protocol/enums/result';
import { DealOrderRequest, GoodsOrderRequest, OrderRequest } from '../../protocol/messages';
import { answer } from '../game/answer';
import { orderOf, placeOrder } from '../rules/orders';

answer(OrderRequest, ({ req: { goodsid }, player, turn, refuse }) => {
  const goods = charges.find(goodsid) ?? refuse(Result.PayNoGoods);
  const { id } = placeOrder(turn, player, goods);
  const order = { myorderid: id, goodsid, goodsprice: goods.money, playercode: player.code, acttype: goods.type };
  return { orderinfo: JSON.stringify(order) };
});

answer(GoodsOrderRequest, ({ req: { orderid }, player, turn, refuse }) => {
  const order = orderOf(turn, orderid);
  // An unknown order and one of another player get the same answer.
  if (order?.player !== player.code) return refuse(Result.PayNotfinishOrderNull);
  // What was bought is shown only when the order is neither open nor failed.
  if (order.state === 'open') refuse(Result.PayNullOrderInfo);
  if (order.state === 'failed') refuse(Result.PayFail);
  return { orderid, display: order.display };
});

// What a channel tells about an order is only noted: the payment itself ends it.
answer(DealOrderRequest, () => {});
