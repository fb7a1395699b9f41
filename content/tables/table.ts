import type { CONFIG } from '../../client/core/res/configTables';
import type { Json } from '../../client/core/res/jsonTables';

/** One configuration file as the client loads it, with its rows at hand for the server and the content proof. */
export interface Table<Row extends object = object, File extends string = string> {
  /** Its logical name, such as "cfg/item-new.json". */
  readonly file: File;
  readonly rows: readonly Row[];
  find(key: string | number): Row | undefined;
  /** What the file holds. */
  readonly content: object;
}

function table<Row extends object, File extends string>(
  file: File,
  key: keyof Row,
  rows: readonly Row[],
  content: object,
): Table<Row, File> {
  const byKey = new Map<string | number, Row>();
  for (const row of rows) {
    const text = String(row[key]);
    if (byKey.has(text)) throw new Error(`${file} has two rows with ${String(key)} ${text}`);
    byKey.set(text, row);
    // Under its number too, which spares making a text at each look.
    if (String(Number(text)) === text) byKey.set(Number(text), row);
  }
  return { file, rows, content, find: (wanted) => byKey.get(wanted) };
}

/** Start-up loads the files that the client lists. A table can have one of them, so a new file is listed there first. */
type Listed<List, End extends string> = List[keyof List] extends infer File
  ? File extends `cfg/${infer Stem}${End}`
    ? Stem
    : never
  : never;

/** A table whose file is one object, from the text of the key to the row. */
export function keyed<Row extends object, Stem extends Listed<typeof CONFIG, '-new.json'>>(
  stem: Stem,
  key: keyof Row,
  rows: readonly Row[],
) {
  const content = Object.fromEntries(rows.map((row) => [String(row[key]), row]));
  return table<Row, `cfg/${Stem}-new.json`>(`cfg/${stem}-new.json`, key, rows, content);
}

/** A table whose file is the list of its rows. */
export function listed<Row extends { id: number }, Stem extends Listed<typeof Json, '.json'>>(
  stem: Stem,
  rows: readonly Row[],
) {
  return table<Row, `cfg/${Stem}.json`>(`cfg/${stem}.json`, 'id', rows, rows);
}
