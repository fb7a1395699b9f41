import type { TextStyle } from '../nodes/drawing';
import { baseline, lineHeight } from '../text/textLayout';
import { getDefaultFont } from '../text/textNode';
import { sharpen } from './screen';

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

function setFont(pen: Pen, font: string): void {
  pen.font = font;
  // Fitting outlines to the pixels takes a third of a letter's time, and phones have pixels enough.
  pen.textRendering = 'geometricPrecision';
}

let ruler = newPen();
let widths = new Map<string, number>();
let known = '';

/** Letters have other widths after a font came. */
export function forgetWidths(): void {
  widths = new Map();
  ruler = newPen();
  known = '';
}

/** A Chinese letter by itself, or all that stands between two. */
const PARTS = /[\u4e00-\u9fff]|[^\u4e00-\u9fff]+/g;
const isChinese = (part: string) => part >= '\u4e00' && part <= '\u9fff';

/** They are measured again and again while lines are broken, so their widths are kept. */
function widthOf(others: string, style: TextStyle): number {
  const font = fontOf(style);
  const key = `${font}|${others}`;
  let width = widths.get(key);
  if (width === undefined) {
    if (font !== known) setFont(ruler, (known = font));
    width = ruler.measureText(others).width;
    if (widths.size > 20_000) widths.clear();
    widths.set(key, width);
  }
  return width;
}

/** Chinese letters fill their square in every font, which spares asking the browser. */
export function measure(text: string, style: TextStyle): number {
  let width = 0;
  for (const part of text.match(PARTS) ?? []) width += isChinese(part) ? style.fontSize : widthOf(part, style);
  return style.letterSpacing === 0 ? width : width + [...text].length * style.letterSpacing;
}

/** How far letters may reach out of their box. */
export const overhang = ({ fontSize, stroke }: TextStyle): number => stroke / 2 + fontSize * 0.15;

/** Writes a text; the outline lies below all letters, or it would cut into their neighbours. */
export function write(pen: Pen, { text, x, y, style, underline }: Words): void {
  setFont(pen, fontOf(style));
  pen.textBaseline = 'alphabetic';
  const base = y + baseline(style);
  const parts = style.letterSpacing === 0 ? (text.match(PARTS) ?? []) : [...text];
  const each = (put: (part: string, x: number) => void) => {
    let at = x;
    for (const part of parts) {
      // The browser keeps the letters that it drew, but draws one anew for each place between two pixels.
      put(part, isChinese(part) ? sharpen(at) : at);
      at += measure(part, style);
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
