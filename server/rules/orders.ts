/*
 * Follows a purchase from the order to the end of its payment. Placing one stores it under a fresh
 * id and notes that id on the player's open list. The report of the payment later finds the order
 * by the id, closes it, strikes it from the list, grants the goods if it was paid and tells the
 * player. The order's state ties the two together, as goods are granted only on leaving 'open'.
 */
import { randomUUID } from 'node:crypto';
import { type ChargeRow, charges } from '../../content/tables/charges';
import { diamonds, type ItemValue, money } from '../../content/tables/values';
import type { Draft } from '../../protocol/codec';
import { Result } from '../../protocol/enums/result';
import { RewardType } from '../../protocol/enums/reward';
import { GoodsOrderNotify, type RewardRecord } from '../../protocol/messages';
import type { Game } from '../game/game';
import type { Player } from '../game/player';
import type { Turn } from '../game/turn';
import { grant } from './goods';

export interface Order {
  id: string;
  player: string;
  goodsid: number;
  state: 'open' | 'paid' | 'failed';
  /** The goods that were handed out. */
  display: Draft<RewardRecord>[];
}

export const orderOf = (turn: Turn, id: string): Order | undefined => turn.find(`orders/${id}`);

/** The orders of a player whose payment is awaited. */
export const openOrders = (player: Player) => player.doc('orders', (): { ids: string[] } => ({ ids: [] }));

export function placeOrder(turn: Turn, player: Player, goods: ChargeRow): Order {
  const id = randomUUID();
  openOrders(player).ids.push(id);
  return turn.doc(
    `orders/${id}`,
    (): Order => ({ id, player: player.code, goodsid: goods.id, state: 'open', display: [] }),
  );
}

/**
 * The bonus is added to the bought diamonds as one item: 60 with 6 given makes a single entry of
 * 66.
 */
const content = ({ diamond, give, vipexp }: ChargeRow): ItemValue[] => [
  diamonds(diamond + give),
  money(RewardType.TYPE_VIP经验, vipexp),
];

/** How a payment can end, as the payer's side reports it. */
export interface PaymentReport {
  orderid: string;
  outcome: 'pay' | 'cancel' | 'fail';
}

/** Ends the payment of an order: hands out the goods or the refusal, once. */
export function endPayment(game: Game, { orderid, outcome }: PaymentReport): { result: number } {
  return game.turn((turn) => {
    const order = orderOf(turn, String(orderid));
    // An unknown id and an order already ended get the same answer, so a report that comes twice
    // grants nothing the second time.
    if (order?.state !== 'open') return { result: Result.PayOrderInfoFinish };
    const player = turn.player(order.player);
    const paid = outcome === 'pay';
    order.state = paid ? 'paid' : 'failed';
    const open = openOrders(player);
    open.ids = open.ids.filter((id) => id !== order.id);
    // The contents are looked up only now, by the stored goodsid, so that row must still be in the
    // table. After a failure the display stays empty.
    if (paid) order.display = grant(player, content(charges.find(order.goodsid)!), turn.now);
    const number = paid ? Result.Success : Result.PayFail;
    turn.push([player.code], GoodsOrderNotify, { result: { number }, orderid: order.id, display: order.display });
    // This answers the payer's side that the report was taken, even for a cancelled payment; the
    // player learns of that through PayFail above.
    return { result: Result.Success };
  });
}
