/*
 * Finds table rows by path, whether the table is keyed or a plain list. Paths registered by
 * injectJsonData lead to a CfgTable, which does its own look-ups; for others the list from the
 * merged tables or the loader is scanned. The registrations are shared by the whole module and
 * cleared on reset, so injectJsonData must run again before keyed tables are found.
 */
import { onReset } from '../../engine/base/reset';
import { loader } from '../../engine/loading/loader';
import { Res } from '../res/Res';
import { sameValue } from '../utils/equal';
import { deepFreeze } from '../utils/object';
import { CfgLoader } from './CfgLoader';
import type { CfgTable } from './CfgTable';
import type { AnyRow, Found, RowOf } from './rows';

/** The name of the field that holds the key. */
const KEY = 'id';

const keyedUrls = new Map<string, string>();
onReset(() => keyedUrls.clear());

/** Lets keyed tables be found by their plain names too: "cfg/item.json" is "cfg/item-new.json". */
export function injectJsonData(catalogue: Readonly<Record<string, string>>): void {
  for (const url of Object.values(catalogue)) {
    const plain = url.replace('-new', '');
    // An exact path beats a derived one in either order: this line never replaces an entry, while
    // the next one always does.
    if (!keyedUrls.has(plain)) keyedUrls.set(plain, url);
    keyedUrls.set(url, url);
  }
}

export function keyedTable(path: string): CfgTable | undefined {
  const url = keyedUrls.get(path);
  return url === undefined ? undefined : CfgLoader.getTable(url);
}

/** The whole table as a list. Its rows are shared and frozen, like all that tables hold. */
export function getJsonRes<Path extends string>(path: Path): readonly RowOf<Path>[] | undefined {
  const rows = Res.mergeJson?.[path] ?? keyedTable(path)?.rows ?? loader.get<AnyRow[]>(path);
  return deepFreeze(rows) as readonly RowOf<Path>[] | undefined;
}

export function listOf(path: string): readonly AnyRow[] | undefined {
  const rows = getJsonRes(path);
  if (!rows) console.error(`can not find json!!!  path = ${path}`);
  return rows;
}

export function getJsonDataById<Path extends string, Value extends string | number | null | undefined>(
  path: Path,
  field: string,
  value: Value,
): Found<Path, Value> {
  const table = keyedTable(path);
  const row = table ? table.getCfg(value, field === KEY ? undefined : field) : getDataById(listOf(path), field, value);
  return row as Found<Path, Value>;
}

export function getJsonDatasById<Path extends string>(path: Path, field: string, value: unknown): RowOf<Path>[] {
  // An empty list from the keyed table is an answer too; only null or undefined leads on to the
  // plain list.
  const rows = keyedTable(path)?.getCfgs(field, value) ?? getDatasById(listOf(path), field, value);
  return rows as RowOf<Path>[];
}

/**
 * With duplicates the first row wins; a missing list gives undefined.
 */
export function getDataById<Row>(rows: readonly Row[] | undefined, field: string, value: unknown): Row | undefined {
  return rows?.find((row) => sameValue(row[field as keyof Row], value));
}

/**
 * A missing list gives an empty array, so callers can loop without a check.
 */
export function getDatasById<Row>(rows: readonly Row[] | undefined, field: string, value: unknown): Row[] {
  return rows?.filter((row) => sameValue(row[field as keyof Row], value)) ?? [];
}
