/**
 * Fills the placeholders of a text: "{0}" by position, else "%s", "%d", "%f" and "%2f" (two decimals) one after the
 * other. A placeholder without an argument stays as it is.
 */
export function format(text: string, ...args: unknown[]): string {
  if (args.length === 0) return text;
  if (/\{\d\}/.test(text)) {
    return text.replace(/\{(\d+)\}/g, (placeholder, index) => String(args[Number(index)] ?? placeholder));
  }
  let next = 0;
  return text.replace(/%(s|d|(\d?)f)/g, (placeholder, kind: string, decimals: string | undefined) => {
    if (next >= args.length) return placeholder;
    const arg = args[next++];
    if (kind === 'd') return String(Number.parseInt(String(arg), 10));
    return decimals ? Number(arg).toFixed(Number(decimals)) : String(arg);
  });
}

/** Objects as JSON, all else as its own text. */
// biome-ignore lint/suspicious/noShadowRestrictedNames: read as Utils.string.toString
export function toString(value: unknown): string {
  if (typeof value !== 'object') return String(value);
  try {
    return JSON.stringify(value);
  } catch {
    return String(value);
  }
}

/** The content of a text that is one tag pair as a whole; any other text as it is. */
export function parseInnerHTML(text: string): string {
  const [, tag, content] = /^<(\w+)>(.+)<\/\1>$/.exec(text) ?? [];
  if (content === undefined) return text;
  // Of several pairs side by side, the first ends before another begins.
  const [next] = new RegExp(`</?${tag}>`).exec(content) ?? [];
  return next === `</${tag}>` ? text : content;
}

export function isIP(text: string): boolean {
  return /\d+\.\d+\.\d+\.\d+/.test(text);
}
