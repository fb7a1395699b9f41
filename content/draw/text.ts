/** Texts in pictures. Each takes one of the roles; the pages use the same ones for their labels. */
import { partsIn } from './brushLetters';
import { colours } from './colour';

const SANS = 'Noto Sans SC';
const BRUSH = 'Ma Shan Zheng';
const SERIF = 'Noto Serif SC';

export interface Letters {
  font: string;
  size: number;
  fill: string;
  stroke?: string;
  /** Of the stroke, both sides together. */
  width?: number;
  spacing?: number;
  align?: 'start' | 'middle' | 'end';
}

export const roles = {
  /** On a title plate. */
  title: { font: BRUSH, size: 42, fill: '#fff3c8', stroke: '#0b3326', width: 7 },
  /** Reward, victory, the start of a fight. */
  banner: { font: BRUSH, size: 64, fill: '#ffe9a0', stroke: '#6a1a0c', width: 11 },
  /** Hero names on pictures. */
  name: { font: SERIF, size: 28, fill: '#fff6dc', stroke: colours.rim, width: 6 },
  head: { font: SANS, size: 26, fill: colours.ink },
  body: { font: SANS, size: 22, fill: colours.ink },
  note: { font: SANS, size: 20, fill: colours.brown },
  button: { font: SANS, size: 30, fill: '#fffbe8', stroke: '#3a1d08', width: 5.5 },
  smallButton: { font: SANS, size: 24, fill: '#fffbe8', stroke: '#3a1d08', width: 5 },
  /** Amounts on cells. */
  count: { font: SANS, size: 20, fill: '#ffffff', stroke: '#1c0f0a', width: 5 },
  /** Labels that lie on pictures. */
  art: { font: SANS, size: 20, fill: '#fff6dc', stroke: '#2a1410', width: 5 },
  /** Battle power and other proud numbers. */
  power: { font: SANS, size: 26, fill: '#ffd95a', stroke: '#4a1d08', width: 6 },
} as const satisfies Record<string, Letters>;

/** Good enough to size plates: Chinese characters are square, Latin ones a little over half. */
export function textWidth(text: string, size: number): number {
  let width = 0;
  for (const letter of text) {
    if (letter.codePointAt(0)! > 0x2e80) width += 1;
    else if (letter === ' ') width += 0.26;
    else width += /[.,:;|!il1'()/]/.test(letter) ? 0.42 : 0.6;
  }
  return width * size;
}

const escaped = (text: string) => text.replace(/&/g, '&amp;').replace(/</g, '&lt;');

/** y is the line that the letters stand on. */
export function label(text: string, x: number, y: number, role: keyof typeof roles, change: Partial<Letters> = {}) {
  const { font, size, fill, stroke, width = 0, spacing, align = 'middle' }: Letters = { ...roles[role], ...change };
  const weight = font === SERIF ? 900 : font === SANS ? 800 : 400;
  const parts = font === BRUSH ? partsIn(text) : '';
  const at = (lower: number, attributes: string) =>
    `<text x="${x}" y="${y + lower}" font-size="${size}" font-family="${font}" font-weight="${weight}" ` +
    `text-anchor="${align}"${spacing ? ` letter-spacing="${spacing}"` : ''}${parts} ${attributes}>${escaped(text)}</text>`;
  if (!stroke) return at(0, `fill="${fill}"`);
  const outline = `stroke="${stroke}" stroke-width="${width}"`;
  // Large letters stand on a little shadow of their own.
  const shadow = size >= 26 ? at(size * 0.07, `fill="${stroke}" opacity=".6" ${outline}`) : '';
  return shadow + at(0, `fill="${fill}" ${outline} paint-order="stroke"`);
}
