import { sameValue } from '../utils/equal';
import { deepClone, deepFreeze } from '../utils/object';
import type { AnyRow } from './rows';

export type CfgKey = string | number;

/** One table by the keys of its rows. Rows are shared and frozen: ask for a copy, or take one, before a change. */
export class CfgTable<Row = AnyRow> {
  readonly url: string;
  readonly data: Readonly<Record<string, Row>>;
  /** The first row by field and value, as found so far. */
  private readonly found = new Map<string, Map<unknown, Row | undefined>>();
  private _rows: readonly Row[] | undefined;

  constructor(data: Record<string, Row>, url: string) {
    this.data = deepFreeze(data);
    this.url = url;
  }

  /** All rows: numeric keys rising, then the others as they stand in the file. */
  get rows(): readonly Row[] {
    this._rows ??= Object.freeze(Object.values(this.data));
    return this._rows;
  }

  /** Copies of them, to be sorted and changed. */
  getArray(): Row[] {
    return deepClone(this.rows) as Row[];
  }

  /** By key; with a field, the first row that has this value there. */
  getCfg(key: CfgKey | null | undefined, field?: string, clone?: boolean): Row | undefined {
    const row = field ? this.first(field, key) : this.byKey(key);
    return clone ? deepClone(row) : row;
  }

  getCfgs(field: string, value: unknown): Row[] {
    return this.rows.filter((row) => sameValue(row[field as keyof Row], value));
  }

  private byKey(key: CfgKey | null | undefined): Row | undefined {
    const row = this.data[String(key)];
    if (row !== undefined && row !== null) return row;
    console.warn(`在配置表（${this.url}）中没找到键为 ${key} 的值`);
    return undefined;
  }

  private first(field: string, value: unknown): Row | undefined {
    let values = this.found.get(field);
    if (!values) this.found.set(field, (values = new Map()));
    if (!values.has(value)) {
      values.set(
        value,
        this.rows.find((row) => sameValue(row[field as keyof Row], value)),
      );
    }
    return values.get(value);
  }
}
