import type { TextStyle } from '../nodes/drawing';

const NARROW = /[ !'(),.:;I[\]`fijlrt|]/;
const WIDE = /[\u1100-\u11ff\u2014\u2026\u2460-\u27bf\u2e80-\uffdc]/;

/** Widths that are the same on every machine: a Chinese character is as wide as its size. */
export function textWidth(text: string, { fontSize }: Pick<TextStyle, 'fontSize'>): number {
  let width = 0;
  for (const character of text) width += WIDE.test(character) ? 1 : NARROW.test(character) ? 0.3 : 0.55;
  return width * fontSize;
}
