import type { Game } from '../../game/game';
import { Refusal } from '../../game/refusal';
import { placeOrder } from '../goods/orders';
import { endPayment } from '../goods/payments';

/** Orders goods and pays for them, without a client. Returns the result code. */
export function buy(game: Game, code: string, goodsid: number): number {
  try {
    const { id } = game.turn((turn) => placeOrder(turn.player(code), goodsid));
    return endPayment(game, { orderid: id, outcome: 'pay' }).result;
  } catch (error) {
    if (error instanceof Refusal) return error.code;
    throw error;
  }
}
