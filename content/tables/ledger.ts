/** What tables pay and ask. A table's module exports these, and `npm run check` holds the one against the other. */
import type { ItemValue } from './values';

/** Rows are looked through only when the check asks. */
type Goods = () => readonly ItemValue[];

export interface Source {
  ledger: 'source';
  /** The view that `jumps` leads to for these goods. */
  view: string;
  goods: Goods;
}

export interface Costs {
  ledger: 'costs';
  name: string;
  goods: Goods;
}

/** Goods that a rule of the server pays, and that a player can go on earning. A preview or a single gift is no source. */
export const source = (view: string, goods: Goods): Source => ({ ledger: 'source', view, goods });

/** For costs in a field whose name does not tell so. The check finds `costValue`, `consume` and their like by itself. */
export const costs = (name: string, goods: Goods): Costs => ({ ledger: 'costs', name, goods });

/** What the rows of tables have in `itemValue`. */
export const goodsIn = (...tables: { rows: readonly { itemValue?: ItemValue | readonly ItemValue[] }[] }[]) =>
  tables.flatMap(({ rows }) => rows.flatMap(({ itemValue }) => itemValue ?? []));
