/*
 * Breaks a text into measured lines and places them for drawing. A changed text calls `renew`;
 * `layOut` then gives lines with their widths, and `drawing` adds alignment and vertical shift to
 * them. Both start from `shown` instead of the stored text, so a subclass that overrides it
 * changes measuring and drawing together.
 */
import type { TextDrawing, TextStyle } from '../nodes/drawing';
import type { Size } from '../nodes/placed';
import { breakLines, lineHeight, type Measure, shares, withoutOrphan } from './textLayout';
import { TextNode } from './textNode';

interface Lines extends Size {
  lines: readonly { text: string; width: number }[];
  style: TextStyle;
}

/** Text in one style. Its width and height are right in the same call that sets the text. */
export class Label extends TextNode<Lines> {
  private _text = '';

  constructor() {
    super(false);
  }

  get text(): string {
    return this._text;
  }
  set text(text: string) {
    // Numbers and missing values arrive here too.
    const set = `${text ?? ''}`;
    if (set === this._text) return;
    this._text = set;
    this.renew();
  }

  override drawing(): TextDrawing | null {
    const shown = this.shown;
    if (shown === '') return null;
    const { lines, style } = this.layout;
    const { width, height, shift } = this;
    const step = lineHeight(style) + style.leading;
    return {
      kind: 'text',
      lines: lines.map((line, index) => ({
        text: line.text,
        x: (width - line.width) * shares[this.align],
        y: shift + index * step,
      })),
      style: this.shaded(style),
      width,
      height,
    };
  }

  /** What stands there: a password shows other letters than it has. */
  protected get shown(): string {
    return this._text;
  }
  protected layOut(style: TextStyle, measure: Measure): Lines {
    const wide = (text: string) => measure(text, style);
    const paragraphs = this.shown.split(/\r?\n/);
    const wrap = this.wordWrap && this.hasWidth;
    const broken = (text: string) => withoutOrphan(breakLines(text, this.width, wide), this.width, wide);
    // Line ends in the text hold either way. Wrapping also needs a width that was set, as
    // otherwise the width follows from these lines.
    const texts = wrap ? paragraphs.flatMap(broken) : paragraphs;
    const lines = texts.map((text) => ({ text, width: wide(text) }));
    // Leading stands only between lines: two lines of 24 with a leading of 5 take 53.
    const height = lines.length * lineHeight(style) + (lines.length - 1) * style.leading;
    return { lines, style, width: Math.max(...lines.map((line) => line.width)), height };
  }
}
