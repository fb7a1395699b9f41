import { Result } from '../protocol/enums/result';
import { accountByName, playerCode } from './accounts/account';
import type { Game } from './game/game';
import { FAULTS, type Fault, type Mischief } from './game/misbehaviour';
import { runGmOrder } from './rules/gmOrders';

/** What can be ordered from outside while the server runs, in a development build. */
export type OperatorOrder =
  | ({ order: 'misbehave'; fault: Fault } & Mischief)
  | { order: 'behave' }
  | { order: 'kickOut'; player: string }
  | { order: 'ban'; name: string; until: number; reason: string }
  | { order: 'gm'; player: string; text: string };

export function operate(game: Game, order: OperatorOrder): { result: number } {
  const done = carryOut(game, order);
  return { result: done ? Result.Success : Result.ParamError };
}

function carryOut(game: Game, order: OperatorOrder): boolean {
  switch (order.order) {
    case 'misbehave':
      if (!FAULTS.includes(order.fault)) return false;
      game.mischief.start(order.fault, order);
      return true;
    case 'behave':
      game.mischief.stop();
      return true;
    case 'kickOut':
      game.kickOut(order.player);
      return true;
    case 'ban':
      return game.turn((turn) => {
        const account = accountByName(turn, order.name);
        if (!account) return false;
        Object.assign(account, { banEnds: order.until, banReason: order.reason });
        for (const serverId of account.servers) game.kickOut(playerCode(account.id, serverId));
        return true;
      });
    case 'gm':
      return game.turn((turn) => runGmOrder(turn.player(order.player), turn, order.text));
    default:
      return false;
  }
}
