import { randomUUID } from 'node:crypto';
import { type ItemValue, money } from '../../../content/tables/values';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { DAY, MINUTE } from '../../game/time/periods';
import type { Turn } from '../../game/turn';
import { heroRoom } from '../hero/heroes';
import { checkCounts } from './goods';
import { offerOf } from './offers';

export interface Order {
  id: string;
  goodsid: number;
  acttype: number;
  /** In fen. */
  price: number;
  goods: readonly ItemValue[];
  placed: number;
  /** How its payment ended, once it has. */
  end?: 'paid' | 'failed';
  paidAt?: number;
}

/** So long an order counts against limits. */
const LIFE = 10 * MINUTE;
/** Whatever is paid for by then arrives. */
const PAYABLE = 7 * DAY;
const MAX_OPEN = 10;

/** All that a player ever paid for and what can still be paid, the oldest first. The others go with the next order. */
const bookOf = (player: Player) => player.doc('orderBook', (): { orders: Order[] } => ({ orders: [] }));

export const isOpen = (turn: Turn, { end, placed }: Order): boolean => !end && !turn.reached(placed + LIFE);
const isPayable = (turn: Turn, { end, placed }: Order): boolean => !end && !turn.reached(placed + PAYABLE);

export const openOrders = (player: Player): Order[] =>
  bookOf(player).orders.filter((order) => isOpen(player.turn, order));

export const paidOrders = (player: Player): Order[] => bookOf(player).orders.filter(({ end }) => end === 'paid');

export const orderOf = (player: Player, id: string): Order | undefined =>
  bookOf(player).orders.find((order) => order.id === id);

/** The payer's side knows an order by its id alone. */
export function buyerOf(turn: Turn, orderid: string): Player | undefined {
  const player = turn.player(orderid.split('-')[0]!);
  return player.exists ? player : undefined;
}

/** How a player stands with the limit of an offer: what is paid, what awaits its payment, what may still be ordered. */
export function salesOf(player: Player, goodsid: number) {
  const { limit = Number.POSITIVE_INFINITY, since } = offerOf(goodsid) ?? refuse(Result.PayNoGoods);
  const start = since?.(player) ?? 0;
  const count = (orders: Order[]) => orders.filter((one) => one.goodsid === goodsid && one.placed >= start).length;
  const [paid, open] = [count(paidOrders(player)), count(openOrders(player))];
  return { paid, open, left: Math.max(limit - paid - open, 0) };
}

/** Everything that can speak against a purchase is asked here, before any money moves. */
export function placeOrder(player: Player, goodsid: number): Order {
  const { turn } = player;
  const offer = offerOf(goodsid) ?? refuse(Result.PayNoGoods);
  const book = bookOf(player);
  // Its payment may have been closed without a word, or still be on its way: the same order can be paid only once.
  const waiting = book.orders.find((order) => order.goodsid === goodsid && isPayable(turn, order));
  book.orders = book.orders.filter((order) => order !== waiting && (order.end === 'paid' || isPayable(turn, order)));
  offer.check?.(player);
  if (salesOf(player, goodsid).left === 0) refuse(Result.PayCannotBuy);
  if (openOrders(player).length >= MAX_OPEN) refuse(Result.PayCannotBuy);

  const { acttype, charge } = offer;
  const goods = [...offer.goods(player), money(RewardType.TYPE_VIP经验, charge.vipexp)];
  checkCounts(goods);
  const heroes = goods.reduce((sum, { type, count }) => sum + (type === RewardType.TYPE_HERO ? count : 0), 0);
  if (heroes > heroRoom(player)) refuse(Result.HeroCountUpper);

  const order = {
    id: waiting?.id ?? `${player.code}-${randomUUID()}`,
    goodsid,
    acttype,
    price: charge.money,
    goods,
    placed: turn.now,
  };
  book.orders.push(order);
  return order;
}
