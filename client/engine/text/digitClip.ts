/*
 * Turns a value into pieces of one strip picture, in which each character of `sheet` owns an
 * equally wide cell. The setters store a changed property and call `resized`, which drops the
 * cached layout; the next `drawing` or `contentSize` builds it again through `_letters`. Both read
 * that one layout, so the size told and the places drawn agree. Characters that `sheet` lacks are
 * measured by the stage's backend, which must be there before such a value is laid out.
 */
import type { Part, PartsDrawing, TextStyle } from '../nodes/drawing';
import type { Size } from '../nodes/placed';
import { Skinned } from '../nodes/skinned';
import { stage } from '../nodes/stage';
import { type Align, lineHeight, shares } from './textLayout';

interface Letter {
  text: string;
  /** Its place in the strip; -1 when the strip lacks it. */
  cell: number;
  width: number;
}

interface Letters extends Size {
  letters: readonly Letter[];
  cellWidth: number;
}

/** Letters that a strip lacks, as units after a shortened number, are written beside its own. */
const written = (height: number): TextStyle => ({
  font: '',
  fontSize: Math.round(height * 0.75),
  color: '#fff6dc',
  bold: true,
  stroke: Math.round(height / 8),
  strokeColor: '#2a1408',
  leading: 0,
  letterSpacing: 0,
});

/** A number drawn from one strip picture that holds the characters of `sheet` side by side. */
export class DigitClip extends Skinned {
  private _sheet = '0123456789+-.';
  private _value = '';
  private _spaceX = 0;
  private _align: Align = 'left';
  private _layout: Letters | null = null;

  get sheet(): string {
    return this._sheet;
  }
  set sheet(sheet: string) {
    if (sheet === this._sheet) return;
    this._sheet = sheet;
    this.resized();
  }
  get value(): string {
    return this._value;
  }
  set value(value: string | number) {
    // Null and undefined become an empty text, and 5 equals a stored '5', so setting the same
    // number again costs no new layout.
    const set = `${value ?? ''}`;
    if (set === this._value) return;
    this._value = set;
    this.resized();
  }
  /** The same as `value`: callers treat it as a label too. */
  get text(): string {
    return this._value;
  }
  set text(text: string | number) {
    this.value = text;
  }
  /** Room between the digits; below 0 they overlap. */
  get spaceX(): number {
    return this._spaceX;
  }
  set spaceX(spaceX: number) {
    if (spaceX === this._spaceX) return;
    this._spaceX = spaceX;
    this.resized();
  }
  get align(): Align {
    return this._align;
  }
  set align(align: Align) {
    if (align === this._align) return;
    this._align = align;
    this.resized();
  }

  override drawing(): PartsDrawing | null {
    const { letters, width, height, cellWidth } = this._letters();
    const { skin } = this;
    const parts: Part[] = [];
    const texts: NonNullable<PartsDrawing['texts']>[number][] = [];
    // The alignment shares out the room left beside the letters: at a width of 100 with 57 taken,
    // 'right' starts at 43.
    let x = (this.width - width) * shares[this._align];
    for (const letter of letters) {
      if (letter.cell >= 0) {
        const region = [letter.cell * cellWidth, 0, cellWidth, height] as const;
        parts.push({ skin, region, matrix: [1, 0, 0, 1, x, 0], color: 0xffffff, alpha: 1, add: false });
      } else if (letter.text.trim()) {
        const style = written(height);
        texts.push({ text: letter.text, x, y: (height - lineHeight(style)) / 2, style });
      }
      // A blank that the strip lacks reaches neither list above, yet it still moves what follows.
      x += letter.width + this._spaceX;
    }
    return letters.length === 0 ? null : { kind: 'parts', parts, texts };
  }

  protected override contentSize(): Readonly<Size> {
    return this._letters();
  }
  protected override resized(): void {
    this._layout = null;
    super.resized();
  }

  private _letters(): Letters {
    this._layout ??= this._layOut();
    return this._layout;
  }
  private _layOut(): Letters {
    const { frame } = this;
    if (!frame) return { letters: [], width: 0, height: 0, cellWidth: 0 };
    const cellWidth = frame.fullWidth / [...this._sheet].length;
    const height = frame.fullHeight;
    // Spreading splits by code points, so a character of two UTF-16 units counts once, here as in
    // `sheet`.
    const letters = [...this._value].map((text): Letter => {
      const cell = [...this._sheet].indexOf(text);
      if (cell >= 0) return { text, cell, width: cellWidth };
      return { text, cell, width: text.trim() ? stage.backend.measure(text, written(height)) : cellWidth / 2 };
    });
    // Starts at minus one space, because each letter adds one and the last needs none: widths 10,
    // 10, 10, 5 and 30 with a `spaceX` of -2 give 2 + 65 - 10 = 57.
    const width = letters.reduce((sum, letter) => sum + letter.width + this._spaceX, -this._spaceX);
    return { letters, width: Math.max(0, width), height, cellWidth };
  }
}
