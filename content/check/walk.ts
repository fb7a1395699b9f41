import { tables } from '../tables/all';

/** A value somewhere in a table. */
export interface Place {
  /** File, key of the row and field, such as `cfg/item-new.json 1002 icon`. */
  where: string;
  field: string;
  value: unknown;
  row: object;
}

function* within(where: string, field: string, value: unknown, row: object): Generator<Place> {
  yield { where, field, value, row };
  if (typeof value !== 'object' || value === null) return;
  for (const [name, inner] of Object.entries(value)) yield* within(`${where}.${name}`, field, inner, row);
}

/** Every value of every table, the lists and records within the fields too. */
export function* everyValue(): Generator<Place> {
  for (const table of tables)
    for (const row of table.rows as readonly object[]) {
      const [key] = Object.values(row);
      for (const [field, value] of Object.entries(row))
        yield* within(`${table.file} ${key} ${field}`, field, value, row);
    }
}
