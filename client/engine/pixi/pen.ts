import type { TextStyle } from '../nodes/drawing';
import { baseline, lineHeight } from '../text/textLayout';
import { getDefaultFont } from '../text/textNode';

export interface Words {
  text: string;
  x: number;
  y: number;
  style: TextStyle;
  underline?: boolean;
}

export type Pen = OffscreenCanvasRenderingContext2D | CanvasRenderingContext2D;

/** Apart from the document where the browser can, since an element has its styles worked out for each new font. */
export function newPen(): Pen {
  const settings = { willReadFrequently: true };
  const apart = globalThis.OffscreenCanvas && new OffscreenCanvas(1, 1).getContext('2d', settings);
  return (apart ?? document.createElement('canvas').getContext('2d', settings)) as Pen;
}

type FontStyle = Pick<TextStyle, 'font' | 'fontSize' | 'bold'>;

/** What a font lacks comes from the game's common one, then from the system's own. */
function fontOf({ font, fontSize, bold }: FontStyle): string {
  const common = getDefaultFont();
  return `${bold ? 'bold ' : ''}${fontSize}px ${listed(font)}${font === common ? '' : listed(common)}sans-serif`;
}
const listed = (family: string) => (family === 'sans-serif' ? '' : `"${family}", `);

let ruler = newPen();
let widths = new Map<string, number>();
let known = '';

/** Letters have other widths after a font came. */
export function forgetWidths(): void {
  widths = new Map();
  ruler = newPen();
  known = '';
}

/** Words are measured again and again while lines are broken, so their widths are kept. */
export function measure(text: string, style: TextStyle): number {
  // Most labels begin empty, and the first use of a font is dear.
  if (text === '') return 0;
  const font = fontOf(style);
  const key = `${font}|${text}`;
  let width = widths.get(key);
  if (width === undefined) {
    if (font !== known) ruler.font = known = font;
    width = ruler.measureText(text).width;
    if (widths.size > 20_000) widths.clear();
    widths.set(key, width);
  }
  return style.letterSpacing === 0 ? width : width + [...text].length * style.letterSpacing;
}

/** How far letters may reach out of their box. */
export const overhang = ({ fontSize, stroke }: TextStyle): number => stroke / 2 + fontSize * 0.15;

/** Writes a text; the outline lies below all letters, or it would cut into their neighbours. */
export function write(pen: Pen, { text, x, y, style, underline }: Words): void {
  pen.font = fontOf(style);
  pen.textBaseline = 'alphabetic';
  const base = y + baseline(style);
  const each = (put: (part: string, x: number) => void) => {
    if (style.letterSpacing === 0) {
      put(text, x);
      return;
    }
    let at = x;
    for (const letter of text) {
      put(letter, at);
      at += measure(letter, style);
    }
  };
  if (style.stroke > 0) {
    pen.lineWidth = style.stroke;
    pen.lineJoin = 'round';
    pen.strokeStyle = style.strokeColor;
    each((part, at) => pen.strokeText(part, at, base));
  }
  pen.fillStyle = style.color;
  each((part, at) => pen.fillText(part, at, base));
  if (underline)
    pen.fillRect(x, y + lineHeight(style) - style.fontSize * 0.08, measure(text, style), style.fontSize / 18);
}
