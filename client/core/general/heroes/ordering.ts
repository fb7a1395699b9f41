import { CfgUtil } from '../../cfg/CfgUtil';
import { Res } from '../../res/Res';
import { campOf, IsHeroInFormat, lineOf } from './heroes';

/** Sorts in place by several values of each element: the smaller first, and the next value where one is equal. */
function sortBy<T>(list: T[], valuesOf: (element: T) => readonly number[]): void {
  const sorted = list.map((element) => ({ element, values: valuesOf(element) }));
  sorted.sort((a, b) => {
    const first = a.values.findIndex((value, index) => value !== b.values[index]);
    return first < 0 ? 0 : a.values[first]! - b.values[first]!;
  });
  for (const [index, { element }] of sorted.entries()) list[index] = element;
}

const signOf = (descending: boolean): number => (descending ? -1 : 1);
const numberOf = (value: unknown): number => Number(value) || 0;

interface SortedHero {
  code?: string;
  /** The form; records made only to be shown may say `id`. */
  dataId?: number;
  id?: number;
  star: number;
  level: number;
}

/** By star, level, camp and line. */
export function CompareHero(heroes: SortedHero[], formationFirst = false, descending = true): void {
  const sign = signOf(descending);
  const lineSign = formationFirst ? sign : 1;
  sortBy(heroes, (hero) => {
    const id = hero.dataId ?? hero.id ?? 0;
    const first = formationFirst && IsHeroInFormat(hero.code ?? '') ? 0 : 1;
    return [first, sign * hero.star, sign * hero.level, sign * (campOf(id) ?? 0), lineSign * lineOf(id)];
  });
}

export function CompareEquip(equipment: { dataId: number }[]): void {
  sortBy(equipment, ({ dataId }) => {
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_EquipData, 'id', dataId);
    return row ? [-row.quality, -row.star, row.position] : [0, 0, 0];
  });
}

export function CompareSuiPian(shards: { dataId: number }[], descending = true): void {
  const sign = signOf(descending);
  sortBy(shards, ({ dataId }) => {
    const row = CfgUtil.getJsonDataById(Res.Json.JSON_Debris, 'id', dataId);
    return [sign * (row?.star ?? 0), sign * (row?.power ?? 0)];
  });
}

export function CompareGoods(goods: { id: number }[]): void {
  sortBy(goods, ({ id }) => [id]);
}

/** What can be claimed comes first, what was claimed last. */
const CLAIMABLE = 1;
const CLAIMED = 2;
const placeOf = (state: number): number => (state === CLAIMABLE ? 0 : state === CLAIMED ? 2 : 1);

export function CompareActShow(rows: { id: number; canget: number }[]): void {
  sortBy(rows, ({ id, canget }) => [placeOf(canget), id]);
}

/** The same for rows that hold a free reward and a paid one. */
export function CompareActShowEx(rows: { id: number; canget: number; paycanget: number }[]): void {
  sortBy(rows, ({ id, canget, paycanget }) => {
    if (canget === CLAIMABLE || paycanget === CLAIMABLE) return [placeOf(CLAIMABLE), id];
    return [placeOf(canget === paycanget ? canget : 0), id];
  });
}

export function CompareKey<T>(list: T[], key: keyof T, descending = true): void {
  sortBy(list, (element) => [signOf(descending) * numberOf(element[key])]);
}

/** By a field of the record that lies in a field. */
export function CompareKeyEx<T, K extends keyof T>(list: T[], key: K, subKey: keyof T[K], descending = true): void {
  sortBy(list, (element) => [signOf(descending) * numberOf(element[key][subKey])]);
}

/** By a field of the row that each element names. */
export function CompareKeyEx2<T, Row>(
  list: T[],
  key: keyof T,
  rows: readonly Row[],
  field: keyof Row,
  descending = true,
): void {
  sortBy(list, (element) => [signOf(descending) * numberOf(CfgUtil.getDataById(rows, 'id', element[key])?.[field])]);
}
