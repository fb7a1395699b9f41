/** So many tries a day are free, and so many more are sold for diamonds. */
import { diamonds } from '../../../content/tables/values';
import { priceAt } from '../../../protocol/enums/prices';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import { type Cycle, daily } from '../../game/time/periods';
import { pay } from '../goods/goods';

interface Allowance {
  /** Of the player's document. */
  name: string;
  free: number;
  /** The refusal when none is left. */
  lack: number;
  sale?: {
    limit: number | ((player: Player) => number);
    prices: readonly number[] | ((bought: number) => number);
    /** The refusal when no more are sold. */
    soldOut: number;
  };
  cycle?: Cycle;
}

export function tries({ name, free, lack, sale, cycle = daily }: Allowance) {
  const { limit = 0, prices = [0], soldOut = lack } = sale ?? {};
  const countsOf = (player: Player) => player.doc(name, () => ({ used: 0, bought: 0 }), cycle);

  /** Tries and purchases that are left, and the price of the next. */
  function left(player: Player) {
    const { used, bought } = countsOf(player);
    return {
      times: free + bought - used,
      buytimes: (typeof limit === 'number' ? limit : limit(player)) - bought,
      buycost: typeof prices === 'function' ? prices(bought) : priceAt(prices, bought),
    };
  }

  function buy(player: Player, count = 1): void {
    if (count < 1) refuse(Result.ParamError);
    if (count > left(player).buytimes) refuse(soldOut);
    for (let bought = 0; bought < count; bought++) {
      pay(player, [diamonds(left(player).buycost)]);
      countsOf(player).bought++;
    }
  }

  function use(player: Player): void {
    if (left(player).times <= 0) refuse(lack);
    countsOf(player).used++;
  }

  return {
    left,
    /** The same for a reply that tells no price. */
    counts(player: Player) {
      const { times, buytimes } = left(player);
      return { times, buytimes };
    },
    buy,
    use,
    /** With none left it buys one, as long as any is sold. */
    useOrBuy(player: Player): void {
      const { times, buytimes } = left(player);
      if (times <= 0 && buytimes > 0) buy(player);
      use(player);
    },
  };
}
