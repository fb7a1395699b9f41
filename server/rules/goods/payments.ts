/*
 * Settles an order once the payer's side reports how its payment ended. `endPayment` runs `settle`
 * in a turn that grants the goods directly; if that is refused, it runs `settle` again in a new
 * turn that sends them by letter. The order's `end` field is what keeps a repeated report from
 * delivering twice.
 */
import type { ItemValue } from '../../../content/tables/values';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import { GoodsOrderNotify } from '../../../protocol/messages';
import { Deed, did } from '../../game/deeds';
import type { Game } from '../../game/game';
import type { Player } from '../../game/player';
import { Refusal } from '../../game/refusal';
import type { Turn } from '../../game/turn';
import { sendLetter } from '../social/letters';
import { grant, reward } from './goods';
import { offerOf } from './offers';
import { buyerOf, orderOf } from './orders';

/** How a payment can end, as the payer's side reports it. */
export interface PaymentReport {
  orderid: string;
  outcome: 'pay' | 'cancel' | 'fail';
}

type Delivery = (player: Player, goods: readonly ItemValue[]) => void;

const atOnce: Delivery = (player, goods) => void grant(player, goods);

const isVipExp = ({ type }: ItemValue) => type === RewardType.TYPE_VIP经验;

const byLetter: Delivery = (player, goods) => {
  // VIP experience is credited even on this path; only the remaining goods wait in the letter.
  atOnce(player, goods.filter(isVipExp));
  sendLetter(player.turn, player.code, {
    title: '购买的物品',
    content: '您购买的物品暂时放不下，特以飞书奉上。请腾出位置后及时领取。',
    goods: goods.filter((one) => !isVipExp(one)),
  });
};

/** Ends the payment of an order, once. What is paid for always arrives. */
export function endPayment(game: Game, report: PaymentReport): { result: number } {
  // `buyerOf` splits the id as a string, so any other type has to be turned away first.
  if (typeof report.orderid !== 'string') return { result: Result.ParamError };
  try {
    return { result: game.turn((turn) => settle(turn, report, atOnce)) };
  } catch (error) {
    // Only a refusal leads to the second attempt. Other errors, such as the one `grant` throws for
    // an unknown type, go on to the caller.
    if (!(error instanceof Refusal)) throw error;
    // The room that the goods had when they were ordered is taken by now.
    return { result: game.turn((turn) => settle(turn, report, byLetter)) };
  }
}

function settle(turn: Turn, { orderid, outcome }: PaymentReport, deliver: Delivery): number {
  const player = buyerOf(turn, orderid);
  const order = player && orderOf(player, orderid);
  if (!order) return Result.PayNullOrderInfo;
  // Must come before any delivery. A failed order is finished too, so a later 'pay' for it brings
  // nothing.
  if (order.end) return Result.PayOrderInfoFinish;
  const paid = outcome === 'pay';
  // Set before delivery, so the second attempt depends on the refused turn not having kept this
  // change; otherwise it would stop at the check above.
  order.end = paid ? 'paid' : 'failed';
  if (paid) {
    order.paidAt = turn.now;
    deliver(player, order.goods);
    offerOf(order.goodsid)?.paid?.(player, order);
    did(player, Deed.pay, order.price, order.goodsid);
  }
  player.tell(GoodsOrderNotify, {
    result: { number: paid ? Result.Success : Result.PayFail },
    orderid,
    display: paid ? order.goods.map(reward) : [],
  });
  // Success means that the report was handled, and is also the answer to a cancelled or failed
  // payment.
  return Result.Success;
}
