import type { CurrencyRow } from '../../../content/tables/currencies';
import type { DebrisRow } from '../../../content/tables/debris';
import type { EquipmentRow, EquipmentSetRow } from '../../../content/tables/equipment';
import type { FunctionRow } from '../../../content/tables/functions';
import type { HeroRow } from '../../../content/tables/heroData';
import type { ChoiceRow, ItemRow, RewardListRow } from '../../../content/tables/items';
import type { parameters } from '../../../content/tables/parameters';

/** The row types by the stem of the table's file. A table brings its line here with its module in `content/tables`. */
interface Rows {
  currency: CurrencyRow;
  debris: DebrisRow;
  equipdata: EquipmentRow;
  equipfetterdata: EquipmentSetRow;
  function: FunctionRow;
  herodata: HeroRow;
  item: ItemRow;
  optionaldate: ChoiceRow;
  packagedata: RewardListRow;
  randomdrop: RewardListRow;
  // Its "rows" are single values.
  // biome-ignore lint/suspicious/noExplicitAny: each is of another type; getJsonDataById knows them by name
  globalParameter: any;
}

/** A row whose table has no line above. */
// biome-ignore lint/suspicious/noExplicitAny: its fields are known to the reader only
export type AnyRow = Readonly<Record<string, any>>;

type Stem<Url> = Url extends `cfg/${infer S}-new.json` ? S : Url extends `cfg/${infer S}.json` ? S : never;

/** What the table of this path holds: `Res.CONFIG.HERO_DATA` and `Res.Json.JSON_HeroData` both give hero rows. */
export type RowOf<Url extends string> = Stem<Url> extends keyof Rows ? Readonly<Rows[Stem<Url>]> : AnyRow;

/** What a look-up of a value in the table of this path gives; of the parameter sheet, the parameter itself. */
export type Found<Url extends string, Value> = Url extends 'cfg/globalParameter.json'
  ? Value extends keyof typeof parameters
    ? Readonly<(typeof parameters)[Value]>
    : RowOf<Url>
  : RowOf<Url> | undefined;
