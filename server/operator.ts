import { Result } from '../protocol/enums/result';
import { accountByName, playerCode } from './accounts/account';
import type { Game } from './game/game';
import { FAULTS, type Fault, type Mischief } from './game/misbehaviour';
import { DAY, daily, monthly, weekly } from './game/time/periods';
import { rewardShare } from './rules/hero/heroShares';
import { runGmOrder } from './rules/player/gmOrders';

/** What can be ordered from outside while the server runs, in a development build. */
export type OperatorOrder =
  | ({ order: 'misbehave'; fault: Fault } & Mischief)
  | { order: 'behave' }
  /** Moves the clock on for good: by milliseconds, or to the start of the next day, week or month. */
  | { order: 'pass'; ms?: number; to?: 'day' | 'week' | 'month' }
  | { order: 'kickOut'; player: string }
  | { order: 'ban'; name: string; until: number; reason: string }
  /** The channel tells that a player has shown a hero to friends. */
  | { order: 'heroShared'; player: string; heroid: number }
  | { order: 'gm'; player: string; text: string };

const CYCLES = new Map([
  ['day', daily],
  ['week', weekly],
  ['month', monthly],
]);
/** All that falls due is worked off at once, and nobody is answered meanwhile. */
const LONGEST_PASS = 400 * DAY;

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
    case 'pass': {
      const { ms = -1, to = '' } = order;
      const span = Number.isInteger(ms) && ms >= 0 && ms <= LONGEST_PASS ? ms : CYCLES.get(to);
      if (span !== undefined) game.pass(span);
      return span !== undefined;
    }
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
    case 'heroShared':
      return game.turn((turn) => rewardShare(turn.player(order.player), order.heroid));
    case 'gm':
      return game.turn((turn) => runGmOrder(turn.player(order.player), turn, order.text));
    default:
      return false;
  }
}
