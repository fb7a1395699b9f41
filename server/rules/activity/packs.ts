import { charges } from '../../../content/tables/goods/charges';
import type { ItemValue } from '../../../content/tables/values';
import { CanGet } from '../../../protocol/enums/activity';
import { Result } from '../../../protocol/enums/result';
import type { Player } from '../../game/player';
import { refuse } from '../../game/refusal';
import type { Cycle } from '../../game/time/periods';
import { reward } from '../goods/goods';
import { offer } from '../goods/offers';
import { type Order, salesOf } from '../goods/orders';
import type { Activity } from './activity';

export interface PackRow {
  /** A row of the charge table, which has the price. */
  goodsid: number;
  itemValue: readonly ItemValue[];
  limit: number;
}

interface Terms<Row> {
  /** When the limits begin anew; in each round without it. */
  per?: Cycle;
  /** Whether a pack is listed and sold now. */
  onSale?(player: Player, row: Row): boolean;
  /** The result code that keeps a listed pack from being bought, if there is one. */
  barred?(player: Player, row: Row): number | undefined;
  /** What a payment does besides bringing the goods. It may come after the activity's end. */
  paid?(player: Player, row: Row, order: Order): void;
}

/** Sells packs for money while an activity is open. The list and the order read the same rows. */
export function packs<Row extends PackRow>(
  activity: Activity,
  rows: readonly Row[],
  { per, onSale = () => true, barred, paid }: Terms<Row> = {},
) {
  for (const row of rows) {
    const charge = charges.find(row.goodsid);
    if (!charge) throw new Error(`The goods ${row.goodsid} have no price`);
    offer(charge, {
      acttype: activity.type,
      goods: () => row.itemValue,
      limit: row.limit,
      since: (player) => (per ? player.turn.period(per) : activity.run(player)).start,
      check(player) {
        activity.check(player);
        const code = onSale(player, row) ? barred?.(player, row) : Result.PayCannotBuy;
        if (code) refuse(code);
      },
      paid: (player, order) => paid?.(player, row, order),
    });
  }

  function entry(player: Player, row: Row) {
    const sales = salesOf(player, row.goodsid);
    // An order that was never paid makes no pack look sold out.
    const canbuynum = Math.max(row.limit - sales.paid, 0);
    const state = barred?.(player, row) ? CanGet.NOT_YET : CanGet.OPEN;
    const curs = row.itemValue.map(reward);
    return {
      ...row,
      limitnum: row.limit,
      buynum: sales.paid,
      locknum: sales.open,
      canbuynum,
      canget: canbuynum > 0 ? state : CanGet.TAKEN,
      curs,
      cur: curs,
    };
  }

  return {
    /** What is on sale, under all names that the pages' messages have for it: each takes its own. */
    list: (player: Player) => rows.filter((row) => onSale(player, row)).map((row) => entry(player, row)),
    /** How often a pack was paid for within its limit's period. */
    bought: (player: Player, goodsid: number): number => salesOf(player, goodsid).paid,
  };
}
