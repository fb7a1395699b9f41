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
const PATIENCE = 60_000;

const FOREIGN = '订单不属于当前角色，未发起支付';
const UNKNOWN_END = '暂未收到支付结果，到账后会自动发放';

/** One purchase at a time: from the order to the goods. The waiting layer stays up for as long as one is current. */
export class PayOrderMgr extends BaseMgr {
  private static current: { readonly order: PayOrder; queryTimes: number } | null = null;

  /** Asks the server for an order, and hands its answer to whoever starts the payment. */
  static payOrder(
    fields: OrderFields,
    thisObj: object,
    callback: (response: OrderResponse) => void,
    once = true,
  ): void {
    logStep('info', '获取预支付订单信息', 'pay-get-order-info', fields);
    // An answer that never came would otherwise be awaited with the goods of that time.
    ServiceHub.net.rmListener(thisObj, OrderResponse.proto);
    const func = (response: OrderResponse) => {
      if (PayOrderMgr.takeOrder(response)) callback.call(thisObj, response);
    };
    ServiceHub.net.sendMsg({ req: OrderRequest, ...fields }, OrderResponse, { thisObj, once, func });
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
  }
  /** The player has left, and with the player the order. */
  override onDisable(): void {
    ServiceHub.net.rmListener(PayOrderMgr);
    if (PayOrderMgr.current) PayOrderMgr.currOrder = null;
  }

  /** How an order ended. Its goods are shown whenever they come. */
  private static report({ orderid, display, result }: GoodsOrderNotify | GoodsOrderResponse): void {
    if (!orderid) return;
    const current = PayOrderMgr.current?.order;
    const order = current?.myorderid === orderid ? current : undefined;
    PayOrderMgr.tellResult(result, orderid, order);
    if (display.length > 0) {
      ServiceHub.ui.showRewardPanel(display);
      if (order) DataEvents.emit(GameEvent.Event_GOODS_ORDER, order.acttype);
    }
    if (order) PayOrderMgr.currOrder = null;
  }
  private static tellResult({ number: result }: ResultInfo, orderid: string, order: PayOrder | undefined): void {
    const msg = ServiceHub.common.getCmdResultMsg(result);
    logStep('info', '订单支付结果', 'pay-order-result', { result, msg, order: orderid });
    SystemEvents.event(PayEvent.PAY_RESULT, { result, order });
  }

  private static giveUp(): void {
    PayOrderMgr.currOrder = null;
    ServiceHub.ui.floatTips(UNKNOWN_END);
  }

  private static query(): void {
    const { myorderid: orderid } = PayOrderMgr.current!.order;
    const options = { func: PayOrderMgr.report, onError: PayOrderMgr.queryFailed, thisObj: PayOrderMgr, once: true };
    ServiceHub.net.sendMsg({ req: GoodsOrderRequest, orderid }, GoodsOrderResponse, options, false);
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
    });
  }
}
