import { CfgLoader } from './CfgLoader';
import { CfgTable } from './CfgTable';
import { keyedTable, listOf } from './findRows';
import type { AnyRow, RowOf } from './rows';

const ofLists = new WeakMap<readonly AnyRow[], CfgTable>();

/** A table that is not loaded is told of, and answers as an empty one. */
function byIds(url: string): CfgTable {
  const rows = listOf(url) ?? [];
  const table = ofLists.get(rows) ?? new CfgTable(Object.fromEntries(rows.map((row) => [row.id, row])), url);
  ofLists.set(rows, table);
  return table;
}

export const CfgTables = {
  onCfgLoaded(catalogue: Readonly<Record<string, string>>): void {
    CfgLoader.markLoadedTable(Object.values(catalogue));
  },

  /** Any table by any of its names; one that is a list goes by the ids of its rows. */
  getTable<Url extends string>(url: Url): CfgTable<RowOf<Url>> {
    return (CfgLoader.getTable(url) ?? keyedTable(url) ?? byIds(url)) as CfgTable<RowOf<Url>>;
  },
};
