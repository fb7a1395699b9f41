import { Color } from 'pixi.js';
import type { TextDrawing, TextStyle } from '../nodes/drawing';
import { lineHeight } from '../text/textLayout';
import type { Entry, Letters } from './letters';
import type { NodeView } from './nodeView';
import { measure, overhang, type Words, write } from './pen';
import type { Quad } from './quad';
import { screen } from './screen';
import type { Area } from './sight';

const colors = new Map<string, { bgr: number; alpha: number }>();

/** Any colour that pages write, as the buffer has it. */
function colorOf(text: string): { bgr: number; alpha: number } {
  let color = colors.get(text);
  if (!color) {
    const read = Color.shared.setValue(text);
    colors.set(text, (color = { bgr: read.toBgrNumber(), alpha: read.alpha }));
  }
  return color;
}

/** Puts a drawing on the view, which gives it back when it shows something else. */
export function showEntry(view: NodeView, entry: Entry, x: number, y: number): Quad {
  view.entries.push(entry);
  const { spot, page, scale } = entry;
  const quad = view.quad(page.texture, x, y, x + entry.width / scale, y + entry.height / scale);
  quad.u0 = spot.x / page.size;
  quad.v0 = spot.y / page.size;
  quad.u1 = (spot.x + entry.width) / page.size;
  quad.v1 = (spot.y + entry.height) / page.size;
  return quad;
}

function tint(quad: Quad, color: string): void {
  const { bgr, alpha } = colorOf(color);
  quad.color = bgr;
  quad.alpha = alpha;
}

export function fillRect(
  view: NodeView,
  letters: Letters,
  fill: string,
  x: number,
  y: number,
  width: number,
  height: number,
) {
  const white = letters.take('white', 4, 4, (pen) => {
    pen.fillStyle = '#ffffff';
    pen.fillRect(0, 0, 4, 4);
  });
  const quad = showEntry(view, white, x, y);
  quad.maxX = x + width;
  quad.maxY = y + height;
  // Its middle only, since the edges run into what lies beside them.
  quad.u0 = quad.u1 = (quad.u0 + quad.u1) / 2;
  quad.v0 = quad.v1 = (quad.v0 + quad.v1) / 2;
  tint(quad, fill);
}

/** Counts and times change all the time; their few letters are drawn once for all of them. */
const isNumber = ({ text }: Words) => /^[\d\s+\-.,:/%×万亿]*$/.test(text);
/** Longer texts would take more room than all their letters. */
const LONG = 400;

/** The next line between pixels to the left, so that the letters of a drawing lie on those of the screen. */
const wholePixels = (place: number) => Math.floor(place * screen.scale) / screen.scale;

/** How words become one drawing; none for those that are spelled. */
function asOneDrawing(letters: Letters, words: readonly Words[]) {
  let [left, top, right, bottom] = [Number.MAX_VALUE, Number.MAX_VALUE, -Number.MAX_VALUE, -Number.MAX_VALUE];
  let length = 0;
  for (const { text, x, y, style } of words) {
    const reach = overhang(style);
    left = Math.min(left, x - reach);
    top = Math.min(top, y - reach);
    right = Math.max(right, x + measure(text, style) + reach);
    bottom = Math.max(bottom, y + lineHeight(style) + reach);
    length += text.length;
  }
  const { limit } = letters;
  if (length > LONG || right - left > limit || bottom - top > limit || words.every(isNumber)) return null;
  const x = wholePixels(left);
  const y = wholePixels(top);
  const placed = words.map((word) => ({ ...word, x: word.x - x, y: word.y - y }));
  const key = keyOf(placed);
  const area: Area = [left, top, right, bottom];
  const take = () =>
    letters.take(key, right - x, bottom - y, (pen) => {
      for (const word of placed) write(pen, word);
    });
  return { key, x, y, area, take };
}

export function writeWords(view: NodeView, letters: Letters, words: readonly Words[]): void {
  if (words.length === 0) return;
  const one = asOneDrawing(letters, words);
  if (!one) for (const word of words) spell(view, letters, word);
  else if (!letters.putsOff(one.key, view, one.area)) showEntry(view, one.take(), one.x, one.y).sharp = true;
}

export const wordsOf = ({ lines, style }: TextDrawing): Words[] => lines.map((line) => ({ ...line, style }));

/** Draws a text that nobody shows yet; it is kept as long as there is room. */
export function keepReady(letters: Letters, text: TextDrawing): void {
  asOneDrawing(letters, wordsOf(text))?.take().release();
}

const styleKey = (style: TextStyle) => `${style.font}|${style.fontSize}|${style.bold}|${style.stroke}`;
const keyOf = (words: readonly Words[]) =>
  words
    .map(({ text, x, y, style, underline }) =>
      [text, x, y, styleKey(style), style.color, style.strokeColor, style.letterSpacing, underline].join('|'),
    )
    .join('\n');

/** Puts a text together from single letters: first all outlines, then what they surround. */
function spell(view: NodeView, letters: Letters, { text, x, y, style, underline }: Words): void {
  const key = styleKey(style);
  const reach = -wholePixels(-overhang(style));
  const height = lineHeight(style) + reach * 2;
  const pass = (outline: boolean) => {
    let at = x;
    for (const letter of text) {
      const step = measure(letter, style);
      if (letter.trim()) {
        const entry = letters.take(`${key}|${outline}|${letter}`, step + reach * 2, height, (pen) =>
          write(pen, { text: letter, x: reach, y: reach, style: stencil(style, outline) }),
        );
        const quad = showEntry(view, entry, at - reach, y - reach);
        tint(quad, outline ? style.strokeColor : style.color);
        quad.sharp = true;
      }
      at += step;
    }
  };
  if (style.stroke > 0) pass(true);
  pass(false);
  const thick = style.fontSize / 18;
  if (underline) fillRect(view, letters, style.color, x, y + lineHeight(style) - thick, measure(text, style), thick);
}

/** White, to be coloured on the way to the screen. */
const stencil = (style: TextStyle, outline: boolean): TextStyle => ({
  ...style,
  letterSpacing: 0,
  color: outline ? 'transparent' : '#ffffff',
  stroke: outline ? style.stroke : 0,
  strokeColor: '#ffffff',
});
