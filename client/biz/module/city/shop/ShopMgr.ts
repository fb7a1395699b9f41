/*
 * Gives typed access to the two shop tables, either as a whole or by a single row. The key chosen
 * decides the row type that comes back.
 */
import type { CfgKey, CfgTable } from '../../../../core/cfg/CfgTable';
import { CfgTables } from '../../../../core/cfg/CfgTables';
import type { RowOf } from '../../../../core/cfg/rows';
import { Res } from '../../../../core/res/Res';

type TableKey = 'SHOP' | 'ITEM_SHOP';
type Row<Key extends TableKey> = RowOf<(typeof Res.CONFIG)[Key]>;

/** The tables of the shops. */
export const ShopMgr = {
  getTable: <Key extends TableKey>(key: Key): CfgTable<Row<Key>> => CfgTables.getTable(Res.CONFIG[key]),

  // Looks in the item shop unless told otherwise. The result may be undefined, so callers have to
  // allow for a missing row.
  getCfg: <Key extends TableKey = 'ITEM_SHOP'>(
    value: CfgKey,
    key: Key = 'ITEM_SHOP' as Key,
    field?: string,
  ): Row<Key> | undefined => ShopMgr.getTable(key).getCfg(value, field),
};
