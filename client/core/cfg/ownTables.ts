/** `getTable` and `getCfg` of a service, which knows its tables by short names. */

import type { CfgKey, CfgTable } from './CfgTable';
import { CfgTables } from './CfgTables';
import type { RowOf } from './rows';

type Paths = Readonly<Record<string, string>>;

export const tableGetter =
  <Own extends Paths>(paths: Own) =>
  <Key extends keyof Own>(key: Key): CfgTable<RowOf<Own[Key]>> =>
    CfgTables.getTable(paths[key]);

/** Without a name it looks into the usual table. */
export const rowGetter =
  <Own extends Paths, Usual extends keyof Own>(paths: Own, usual: Usual) =>
  <Key extends keyof Own = Usual>(id: CfgKey | null | undefined, key?: Key, field?: string, copy?: boolean) =>
    tableGetter(paths)((key ?? usual) as Key).getCfg(id, field, copy);

/** The same for a service whose callers know a missing row as null. */
export const rowOrNullGetter =
  <Own extends Paths, Usual extends keyof Own>(paths: Own, usual: Usual) =>
  <Key extends keyof Own = Usual>(id: CfgKey, key?: Key, field?: string) =>
    rowGetter(paths, usual)(id, key, field) ?? null;
