import { Result } from '../../../protocol/enums/result';
import {
  DealOrderRequest,
  GoodsOrderNotify,
  GoodsOrderRequest,
  GoodsOrderResponse,
  OrderRequest,
  OrderResponse,
  type ResultInfo,
} from '../../../protocol/messages';
import { DataEvents } from '../../core/events/DataEvents';
import { GameEvent, PayEvent } from '../../core/events/GameEvent';
import { SystemEvents } from '../../core/events/SystemEvents';
import { ServiceHub } from '../../core/hub/ServiceHub';
import { GameData } from '../../core/state/GameData';
import { onReset } from '../../engine/base/reset';
import { timers } from '../../engine/time/timers';
import { BaseMgr } from '../../net/BaseMgr';
import { outdate } from '../../net/live';
import { logStep } from '../sdk/logStep';

/** An order as the game server writes it. */
export interface PayOrder {
  myorderid: string;
  goodsid: number;
  goodsprice: number;
  playercode: string;
  /** The activity that sells the goods. */
  acttype: number;
}

interface OrderFields {
  channel: string;
  goodsid: number;
  system: number;
}

const QUERY_INTERVAL = 2000;
const MAX_QUERY_TIMES = 4;
/** Whoever closes the payment of a channel may never be told of. Goods that come later are shown all the same. */
const PATIENCE = 20_000;

const FOREIGN = '订单不属于当前角色，未发起支付';
const UNKNOWN_END = '暂未收到支付结果，到账后会自动发放';

/** One purchase at a time: from the order to the goods. The waiting layer stays up for as long as one is current. */
export class PayOrderMgr extends BaseMgr {
  private static current: { readonly order: PayOrder; queryTimes: number } | null = null;
  /** Whatever was ordered and is not reported yet, also when nobody waits for it any more. */
  private static readonly open = new Map<string, PayOrder>();

  /** Asks the server for an order, and hands its answer to whoever starts the payment. */
  static payOrder(fields: OrderFields, thisObj: object, callback: (response: OrderResponse) => void): void {
    logStep('info', '获取预支付订单信息', 'pay-get-order-info', fields);
    const func = (response: OrderResponse) => {
      if (PayOrderMgr.takeOrder(response)) callback.call(thisObj, response);
    };
    ServiceHub.net.sendMsg({ req: OrderRequest, ...fields }, OrderResponse, { thisObj, func });
  }

  /** False when nobody may pay for it. */
  private static takeOrder({ result, orderinfo }: OrderResponse): boolean {
    const order = JSON.parse(orderinfo) as PayOrder;
    logStep('info', '预支付订单信息结果', 'pay-get-order-info-result', { result: result.number, info: order });
    if (order.playercode !== ServiceHub.player.info.code) {
      console.warn('[pay]', `玩家ID不匹配 - ${order.playercode}`);
      ServiceHub.ui.floatTips(FOREIGN);
      return false;
    }
    PayOrderMgr.open.set(order.myorderid, order);
    PayOrderMgr.currOrder = order;
    return true;
  }

  /** A second order is paid as well, but not waited for. */
  static set currOrder(order: PayOrder | null) {
    const { current } = PayOrderMgr;
    if (current && order) {
      const { goodsid, myorderid } = current.order;
      console.warn('[pay]', `已有订单正在处理中，商品ID：${goodsid}，订单ID：${myorderid}`);
      return;
    }
    PayOrderMgr.current = order && { order, queryTimes: 0 };
    timers.clearAll(PayOrderMgr);
    if (order) {
      timers.once(PATIENCE, PayOrderMgr, PayOrderMgr.giveUp);
      if (ServiceHub.sdk.loopQueryAfterPay) timers.loop(QUERY_INTERVAL, PayOrderMgr, PayOrderMgr.query);
    }
    SystemEvents.event(PayEvent.ORDER_INFO, order);
  }

  /** Hands in what the app shell knows of earlier payments. */
  static updateGoodsOrders(): void {
    const { name: channel } = ServiceHub.sdk.currChannel;
    for (const extension of GameData.OrderExtList.splice(0)) {
      ServiceHub.net.sendMsg({ req: DealOrderRequest, channel, info: JSON.stringify(extension) }, null, null, false);
    }
  }

  protected override onInit(): void {
    SystemEvents.on(GameEvent.GAME_START_LATER, PayOrderMgr, PayOrderMgr.updateGoodsOrders);
  }
  override onEnable(): void {
    const options = { func: PayOrderMgr.report, thisObj: PayOrderMgr, onError: null };
    ServiceHub.net.listenResponse(GoodsOrderNotify, options);
    SystemEvents.on(GameEvent.OUTDATED, PayOrderMgr, PayOrderMgr.askOpen);
  }
  /** The player has left, and with the player the order. */
  override onDisable(): void {
    ServiceHub.net.rmListener(PayOrderMgr);
    SystemEvents.off(GameEvent.OUTDATED, PayOrderMgr, PayOrderMgr.askOpen);
    PayOrderMgr.open.clear();
    if (PayOrderMgr.current) PayOrderMgr.currOrder = null;
  }

  /** How an order ended. Its goods are shown whenever they come. */
  private static report({ orderid, display, result }: GoodsOrderNotify | GoodsOrderResponse): void {
    if (!orderid) return;
    const order = PayOrderMgr.open.get(orderid);
    PayOrderMgr.open.delete(orderid);
    PayOrderMgr.tellResult(result, orderid, order);
    if (display.length > 0) {
      ServiceHub.ui.showRewardPanel(display);
      if (order) DataEvents.emit(GameEvent.Event_GOODS_ORDER, order.acttype);
    }
    if (PayOrderMgr.current?.order.myorderid === orderid) PayOrderMgr.currOrder = null;
  }

  /** A payment may have ended while the line was down, as when it is made in another app. */
  private static askOpen(isBack = false): void {
    if (isBack) for (const orderid of PayOrderMgr.open.keys()) PayOrderMgr.askOrder(orderid, () => {});
  }
  private static askOrder(orderid: string, onError: (reply: GoodsOrderResponse) => void): void {
    // The push may have come first, and shown the goods.
    const func = (reply: GoodsOrderResponse) => PayOrderMgr.open.has(orderid) && PayOrderMgr.report(reply);
    const options = { func, onError, thisObj: PayOrderMgr, isQuestion: true };
    ServiceHub.net.sendMsg({ req: GoodsOrderRequest, orderid }, GoodsOrderResponse, options, false);
  }
  private static tellResult({ number: result }: ResultInfo, orderid: string, order: PayOrder | undefined): void {
    const msg = ServiceHub.common.getCmdResultMsg(result);
    logStep('info', '订单支付结果', 'pay-order-result', { result, msg, order: orderid });
    SystemEvents.event(PayEvent.PAY_RESULT, { result, order });
    // Much counts payments, and every page that sells something shows what is left.
    if (result === Result.Success) outdate();
  }

  private static giveUp(): void {
    PayOrderMgr.currOrder = null;
    ServiceHub.ui.floatTips(UNKNOWN_END);
  }

  private static query(): void {
    PayOrderMgr.askOrder(PayOrderMgr.current!.order.myorderid, PayOrderMgr.queryFailed);
  }
  private static queryFailed({ result }: GoodsOrderResponse): void {
    const { current } = PayOrderMgr;
    if (!current) return;
    current.queryTimes = result.number === Result.PayNullOrderInfo ? current.queryTimes + 1 : MAX_QUERY_TIMES;
    if (current.queryTimes < MAX_QUERY_TIMES) return;
    PayOrderMgr.tellResult(result, current.order.myorderid, current.order);
    PayOrderMgr.currOrder = null;
    SystemEvents.event(GameEvent.RESP_ERROR, result);
  }

  static {
    onReset(() => {
      PayOrderMgr.current = null;
      PayOrderMgr.open.clear();
    });
  }
}
