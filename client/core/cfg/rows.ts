import type { tables } from '../../../content/tables/all';
import type { parameters } from '../../../content/tables/parameters';

type Table = (typeof tables)[number];

/** The plain names lead to the keyed tables. */
type File<Url> = Url | (Url extends `cfg/${infer Stem}.json` ? `cfg/${Stem}-new.json` : never);
type Row<Url> = string extends Url ? never : Extract<Table, { file: File<Url> }>['rows'][number];

/** A row of any table, or of one that `content/tables` does not fill. */
// biome-ignore lint/suspicious/noExplicitAny: its fields are known to the reader only
export type AnyRow = Readonly<Record<string, any>>;

/** What the table of this path holds: `Res.CONFIG.HERO_DATA` and `Res.Json.JSON_HeroData` both give hero rows. */
export type RowOf<Url extends string> = Url extends 'cfg/globalParameter.json'
  ? // Its "rows" are single values, each of another type; getJsonDataById knows them by name.
    // biome-ignore lint/suspicious/noExplicitAny: see above
    any
  : [Row<Url>] extends [never]
    ? AnyRow
    : Readonly<Row<Url>>;

/** What a look-up of a value in the table of this path gives; of the parameter sheet, the parameter itself. */
export type Found<Url extends string, Value> = Url extends 'cfg/globalParameter.json'
  ? Value extends keyof typeof parameters
    ? Readonly<(typeof parameters)[Value]>
    : RowOf<Url>
  : RowOf<Url> | undefined;
