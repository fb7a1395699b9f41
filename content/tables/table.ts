/** One configuration file as the client loads it, with its rows at hand for the server and the content proof. */
export interface Table<Row extends object = object> {
  /** Its logical name, such as "cfg/item-new.json". */
  readonly file: string;
  readonly rows: readonly Row[];
  find(key: string | number): Row | undefined;
  /** What the file holds. */
  readonly content: object;
}

function table<Row extends object>(file: string, key: keyof Row, rows: readonly Row[], content: object): Table<Row> {
  const byKey = new Map<string, Row>();
  for (const row of rows) {
    const text = String(row[key]);
    if (byKey.has(text)) throw new Error(`${file} has two rows with ${String(key)} ${text}`);
    byKey.set(text, row);
  }
  return { file, rows, content, find: (wanted) => byKey.get(String(wanted)) };
}

/** A table whose file is one object, from the text of the key to the row. */
export function keyed<Row extends object>(stem: string, key: keyof Row, rows: readonly Row[]): Table<Row> {
  return table(`cfg/${stem}-new.json`, key, rows, Object.fromEntries(rows.map((row) => [String(row[key]), row])));
}

/** A table whose file is the list of its rows. */
export function listed<Row extends { id: number }>(stem: string, rows: readonly Row[]): Table<Row> {
  return table(`cfg/${stem}.json`, 'id', rows, rows);
}
