import { CfgLoader } from './CfgLoader';
import type { CfgTable } from './CfgTable';
import type { RowOf } from './rows';

export const CfgTables = {
  onCfgLoaded(catalogue: Readonly<Record<string, string>>): void {
    CfgLoader.markLoadedTable(Object.values(catalogue));
  },

  /** Start-up does not go on without all tables, so whoever runs later finds each of them here. */
  getTable<Url extends string>(url: Url): CfgTable<RowOf<Url>> {
    return CfgLoader.getTable(url) as CfgTable<RowOf<Url>>;
  },
};
