import { onReset } from '../../engine/base/reset';
import { loader } from '../../engine/loading/loader';
import { CfgTable } from './CfgTable';

const tables = new Map<string, CfgTable>();
onReset(() => tables.clear());

/** The keyed tables by their address. */
export const CfgLoader = {
  /** Wraps what was loaded under the addresses. A file that failed to load stays without a table. */
  markLoadedTable(urls: string | readonly string[]): void {
    for (const url of [urls].flat()) {
      const content = loader.get<CfgTable['data']>(url);
      if (content) tables.set(url, new CfgTable(content, url));
    }
  },

  getTable(url: string): CfgTable | undefined {
    return tables.get(url);
  },
};
