/** What changed in a document, so that not all of it has to be saved again. */

type Parts = Record<string, unknown>;

/** The way to a part of a document, and what stands there now. */
export type Difference = [way: string[], part: unknown];

const isNested = (value: unknown): value is Parts => typeof value === 'object' && value !== null;

const isSameRow = (some: readonly string[], others: readonly string[]): boolean =>
  some.length === others.length && some.every((name, place) => name === others[place]);

/** The parts can be compared one by one; a list may have grown. */
function areAlike(former: Parts, next: Parts): boolean {
  if (Array.isArray(former)) return Array.isArray(next) && next.length >= former.length;
  const [names, formerNames] = [Object.keys(next), Object.keys(former)];
  return !Array.isArray(next) && isSameRow(names, formerNames);
}

/** Of frozen documents, in which `next` shares with `former` all parts that are the same. */
export function differences(former: unknown, next: unknown, way: string[] = [], found: Difference[] = []) {
  if (!isNested(former) || !isNested(next) || !areAlike(former, next)) found.push([way, next]);
  else
    for (const name in next)
      if (former[name] !== next[name]) differences(former[name], next[name], [...way, name], found);
  return found;
}

/** Carries them out on the document as it was. */
export function carriedOut(document: unknown, changes: readonly Difference[]): unknown {
  const whole: Parts = { document };
  for (const [way, part] of changes) {
    const names = ['document', ...way];
    const last = names.pop()!;
    const holder = names.reduce((place, name) => place[name] as Parts, whole);
    holder[last] = part;
  }
  return whole.document;
}
