import type { TextStyle } from '../nodes/drawing';

export type Measure = (text: string, style: TextStyle) => number;
export type Align = 'left' | 'center' | 'right';

/** How high a line of text is; the back end puts the letters in its middle. */
export const lineHeight = (style: TextStyle): number => Math.ceil(style.fontSize * 1.2);

/** Where the letters stand in it; Chinese ones fill their square from 0.88 above this line to 0.12 below. */
export const baseline = (style: TextStyle): number => (lineHeight(style) - style.fontSize) / 2 + style.fontSize * 0.88;

/** How much of the free room stands before the text. */
export const shares = { left: 0, center: 0.5, right: 1, top: 0, middle: 0.5, bottom: 1 } as const;

// A line may end after any Chinese character and after a word elsewhere. Closing marks stay with what is before them,
// opening ones with what follows.
const wide = '\\u2e80-\\u9fff\\uac00-\\ud7af\\uf900-\\ufaff\\uff00-\\uffef';
const opening = '（《【「『“‘(\\[';
const closing = '，。、！？；：）》】」』”’…％,.!?;:)\\]%';
const parts = new RegExp(
  `\\s+|[${opening}]*(?:[${wide}]|[^\\s${wide}${opening}${closing}]+)[${closing}]*|[${opening}${closing}]+`,
  'gu',
);

const lonely = new RegExp(`^[${wide}][${closing}]*$`, 'u');
const endsClause = new RegExp(`[${closing}]$`, 'u');

/** A longer one would leave a gap in the line that it comes from. */
const SHORT_CLAUSE = 4;

/**
 * A single character does not stand alone on the last line: the rest of its clause comes down to it, if that is short,
 * and else one more character.
 */
export function withoutOrphan(lines: string[], width: number, measure: (text: string) => number): string[] {
  const [before, last] = lines.slice(-2);
  if (!before || !last || !lonely.test(last)) return lines;
  const words = before.match(parts)!;
  const clause = words.findLastIndex((word) => endsClause.test(word)) + 1;
  if (clause === words.length) return lines;
  const cuts = words.length - clause <= SHORT_CLAUSE ? [clause, words.length - 1] : [words.length - 1];
  for (const cut of cuts) {
    const joined = words.slice(cut).join('') + last;
    if (cut >= 2 && measure(joined) <= width) return [...lines.slice(0, -2), words.slice(0, cut).join(''), joined];
  }
  return lines;
}

/**
 * Breaks a text without line breaks into lines no wider than `width`. The first line may have less room; it comes out
 * empty when nothing fits there.
 */
export function breakLines(text: string, width: number, measure: (text: string) => number, room = width): string[] {
  const lines: string[] = [];
  let line = '';
  let used = 0;
  const end = () => {
    lines.push(line.trimEnd());
    line = '';
    used = 0;
    room = width;
  };
  for (const [part] of text.matchAll(parts)) {
    const size = measure(part);
    const blank = part.trim() === '';
    if (used + size > room && !blank && (line || room < width)) end();
    if (used + size > room && !blank) {
      // Wider than a whole line: it breaks anywhere.
      for (const letter of part) {
        const step = measure(letter);
        if (used + step > room && line) end();
        line += letter;
        used += step;
      }
    } else if (!blank || line || lines.length === 0) {
      line += part;
      used += size;
    }
  }
  lines.push(line);
  return lines;
}
