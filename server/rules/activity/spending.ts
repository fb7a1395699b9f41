/** What a player has paid, for diamonds and packs alike. All amounts are in fen. */
import type { Player } from '../../game/player';
import { daily } from '../../game/time/periods';
import { paidOrders } from '../goods/orders';

export interface Payment {
  time: number;
  fen: number;
  goodsid: number;
}

/** The payments from a time on, in the order in which they were made. */
export const paymentsOf = (player: Player, since = 0): Payment[] =>
  paidOrders(player)
    .map(({ paidAt, placed, price, goodsid }) => ({ time: paidAt ?? placed, fen: price, goodsid }))
    .filter(({ time }) => time >= since)
    .sort((a, b) => a.time - b.time);

/** In the player's whole life without a time. */
export const spent = (player: Player, since = 0): number =>
  paymentsOf(player, since).reduce((sum, { fen }) => sum + fen, 0);

export const spentToday = (player: Player): number => spent(player, player.turn.period(daily).start);
