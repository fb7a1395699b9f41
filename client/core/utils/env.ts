import { onReset } from '../../engine/base/reset';
import { deepClone } from './object';
import { isIP } from './string';

export type UrlParams = Record<string, string | number>;

let params: UrlParams | undefined;
onReset(() => {
  params = undefined;
});

/** Publishes a value under a dotted name of the page: "a.b" is member b of the global a. */
export function addGlobal(name: string, value: unknown): void {
  const path = name.split('.');
  const last = path.pop()!;
  let holder = globalThis as unknown as Record<string, unknown>;
  for (const part of path) holder = (holder[part] ??= {}) as Record<string, unknown>;
  holder[last] = value;
}

/** The parameters of the page's address; a new copy each time, null where there is no page. */
export function getUrlParam(): UrlParams | null {
  if (!params) {
    const address = globalThis.location?.href;
    if (!address) return null;
    params = parse(address.split('?')[1] ?? '');
  }
  return deepClone(params);
}

function parse(query: string): UrlParams {
  const entries = query
    .split('&')
    .map((piece) => piece.split('='))
    .filter((piece) => piece.length > 1)
    .map(([key, value]) => [key, typed(value!)] as const);
  return Object.fromEntries(entries);
}

/** Whatever begins with a number is one, but an address such as 10.0.0.1 stays a text. */
function typed(value: string): string | number {
  // biome-ignore lint/correctness/useParseIntRadix: "0x10" is read as well
  const number = isIP(value) ? Number.NaN : Number.parseInt(value);
  return Number.isNaN(number) ? value : number;
}
