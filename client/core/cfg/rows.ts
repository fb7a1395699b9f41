import type { HeroRow } from '../../../content/tables/heroData';

/** The row types by the stem of the table's file. A table brings its line here with its module in `content/tables`. */
export interface Rows {
  herodata: HeroRow;
}

/** A row whose table has no line above. */
// biome-ignore lint/suspicious/noExplicitAny: its fields are known to the reader only
export type AnyRow = Readonly<Record<string, any>>;

type Stem<Url> = Url extends `cfg/${infer S}-new.json` ? S : Url extends `cfg/${infer S}.json` ? S : never;

/** What the table of this path holds: `Res.CONFIG.HERO_DATA` and `Res.Json.JSON_HeroData` both give hero rows. */
export type RowOf<Url extends string> = Stem<Url> extends keyof Rows ? Readonly<Rows[Stem<Url>]> : AnyRow;
