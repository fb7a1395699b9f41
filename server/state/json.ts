/** Copies and compares what `JSON.parse` made, several times as fast as by the way of its text. */

type Fields = Record<string, unknown>;

const isNested = (value: unknown): value is object => typeof value === 'object' && value !== null;

const isRecord = (value: unknown): value is Fields => isNested(value) && value.constructor === Object;

/** Through and through, so that a change of it throws. */
export function frozen<T extends object>(value: T): T {
  for (const part of Array.isArray(value) ? value : Object.values(value)) if (isNested(part)) frozen(part);
  return Object.freeze(value);
}

export function copyOf<T extends object>(original: T): T {
  if (Array.isArray(original)) {
    const list: unknown[] = [...original];
    for (let i = 0; i < list.length; i++) {
      const value = list[i];
      if (isNested(value)) list[i] = copyOf(value);
    }
    return list as T;
  }
  const copy = { ...original } as Fields;
  for (const key in copy) {
    const value = copy[key];
    if (isNested(value)) copy[key] = copyOf(value);
  }
  return copy as T;
}

/** Puts copies in the place of all its frozen parts. */
export function thaw(value: object): void {
  const parts = value as Fields;
  for (const key in parts) {
    const part = parts[key];
    if (!isNested(part)) continue;
    if (Object.isFrozen(part)) parts[key] = copyOf(part);
    else thaw(part);
  }
}

/** What the text of `value` would be parsed to, frozen. All parts that are as in `former` are taken from there. */
export function following(former: unknown, value: unknown): unknown {
  if (isSame(former, value)) return former;
  const next = Array.isArray(value)
    ? nextList(former, value)
    : isRecord(value)
      ? nextRecord(former, value)
      : plain(value);
  // What has no text may have been all that differed.
  return isSame(former, next) ? former : next;
}

function nextList(former: unknown, value: unknown[]): readonly unknown[] {
  const parts = Array.isArray(former) ? former : [];
  return Object.freeze(Array.from(value, (part, i) => following(parts[i], part) ?? null));
}

function nextRecord(former: unknown, value: Fields): Fields {
  const next: Fields = {};
  for (const key in value) {
    const part = following(isRecord(former) && Object.hasOwn(former, key) ? former[key] : undefined, value[key]);
    if (part !== undefined) next[key] = part;
  }
  return Object.freeze(next);
}

function plain(value: unknown): unknown {
  const text = JSON.stringify(value);
  const parsed: unknown = text && JSON.parse(text);
  return isNested(parsed) ? frozen(parsed) : parsed;
}

/** True only if both have the same text; the order of fields counts, since `Object.keys` shows it. */
const isSame = (one: unknown, other: unknown): boolean => one === other || (isNested(one) && isCopyOf(one, other));

function isCopyOf(original: object, copy: unknown): boolean {
  if (Array.isArray(original)) {
    if (!Array.isArray(copy) || copy.length !== original.length) return false;
    for (let i = 0; i < copy.length; i++) if (!isSame(original[i], copy[i])) return false;
    return true;
  }
  if (!isNested(copy) || Array.isArray(copy)) return false;
  const [keys, values] = [Object.keys(original), Object.values(original)];
  let at = 0;
  for (const key in copy) if (key !== keys[at] || !isSame(values[at++], (copy as Fields)[key])) return false;
  return at === keys.length;
}
