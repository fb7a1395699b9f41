import { randomUUID } from 'node:crypto';
import { type ItemValue, money } from '../../../content/tables/values';
import { Result } from '../../../protocol/enums/result';
import { RewardType } from '../../../protocol/enums/reward';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { MINUTE } from '../../game/time/periods';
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

const LIFE = 10 * MINUTE;
const MAX_OPEN = 10;

/** All that a player ever paid for and what is open, the oldest first. Failed and lapsed orders go with the next. */
const bookOf = (player: Player) => player.doc('orderBook', (): { orders: Order[] } => ({ orders: [] }));

export const isOpen = (turn: Turn, { end, placed }: Order): boolean => !end && !turn.reached(placed + LIFE);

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
  offer.check?.(player);
  const { open, left } = salesOf(player, goodsid);
  if (left === 0) refuse(open > 0 ? Result.PayDuplicate : Result.PayCannotBuy);
  if (openOrders(player).length >= MAX_OPEN) refuse(Result.PayCannotBuy);

  const { acttype, charge } = offer;
  const goods = [...offer.goods(player), money(RewardType.TYPE_VIP经验, charge.vipexp)];
  checkCounts(goods);
  const heroes = goods.reduce((sum, { type, count }) => sum + (type === RewardType.TYPE_HERO ? count : 0), 0);
  if (heroes > heroRoom(player)) refuse(Result.HeroCountUpper);

  const order = {
    id: `${player.code}-${randomUUID()}`,
    goodsid,
    acttype,
    price: charge.money,
    goods,
    placed: turn.now,
  };
  const book = bookOf(player);
  book.orders = [...book.orders.filter((one) => one.end === 'paid' || isOpen(turn, one)), order];
  return order;
}
