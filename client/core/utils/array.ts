import { sameValue } from './equal';

/** The place of the first element with this value; -1 when there is none. */
export function indexOfObject(list: readonly unknown[], value: unknown): number {
  return list.findIndex((element) => sameValue(element, value));
}

/** A shallow copy; of a keyed object, its values. */
export function cloneArray<T>(list: readonly T[] | Readonly<Record<string, T>>): T[] {
  return Object.values(list);
}

/** Removes the last element with this value and tells whether there was one. */
export function removeObject(list: unknown[], value: unknown): boolean {
  const index = list.findLastIndex((element) => sameValue(element, value));
  if (index >= 0) list.splice(index, 1);
  return index >= 0;
}

/** Removes elements by their places and returns them, the highest place first. Sorts the given places. */
export function removeIndices<T>(list: T[], positions: number[]): T[] | null {
  if (!list?.length || !positions?.length) return null;
  positions.sort((a, b) => a - b);
  return positions.toReversed().flatMap((position) => list.splice(position, 1));
}

/** Removes the first element for each of the values, as `removeIndices` does. */
export function rmArrayValues<T>(list: T[], values: readonly T[]): T[] | null | undefined {
  if (!list?.length || !values?.length) return undefined;
  return removeIndices(
    list,
    values.map((value) => list.indexOf(value)).filter((position) => position >= 0),
  );
}

export function randomPick<T>(list: readonly T[] | null | undefined): T | null {
  return list?.length ? list[Math.floor(Math.random() * list.length)]! : null;
}
