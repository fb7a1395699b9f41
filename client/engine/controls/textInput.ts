import type { PointerEvent } from '../input/pointer';
import type { TextStyle } from '../nodes/drawing';
import { stage } from '../nodes/stage';
import { Label } from '../text/label';
import type { Measure } from '../text/textLayout';
import { timers } from '../time/timers';
import { textField } from './textField';

/** A field to type into. Events: change, blur, enter. */
export class TextInput extends Label {
  editable = true;
  kind: 'text' | 'password' | 'number' = 'text';
  /** 0 is without a limit. */
  maxChars = 0;
  private _prompt = '';
  private _promptColor = '#a67c4a';
  private _multiline = false;
  private _focus = false;

  constructor() {
    super();
    this.mouseEnabled = true;
    this.valign = 'middle';
  }

  /** Stands there while nothing was typed. */
  get prompt(): string {
    return this._prompt;
  }
  set prompt(prompt: string) {
    this._prompt = prompt;
    this.renew();
  }
  get promptColor(): string {
    return this._promptColor;
  }
  set promptColor(color: string) {
    this._promptColor = color;
    this.renew();
  }
  get multiline(): boolean {
    return this._multiline;
  }
  set multiline(multiline: boolean) {
    this._multiline = multiline;
    this.wordWrap = multiline;
    this.valign = multiline ? 'top' : 'middle';
  }
  override get text(): string {
    return super.text;
  }
  override set text(text: string) {
    super.text = text;
    if (this._focus) textField().write(super.text);
  }

  get focus(): boolean {
    return this._focus;
  }
  set focus(focus: boolean) {
    if (focus === this._focus || (focus && (!this.editable || !this.onStage))) return;
    this._focus = focus;
    this.renew();
    if (focus) {
      textField().open(this);
      timers.frameLoop(1, this, this._follow);
      return;
    }
    timers.clear(this, this._follow);
    textField().close();
    this.event('blur');
  }
  /** The family that its letters really have. */
  get fontFamily(): string {
    return this.layout.style.font;
  }
  /** All of its text, which the next letter replaces. */
  select(): void {
    this.focus = true;
    textField().select();
  }

  /** The page's field tells what stands in it now, and is told what may stay. */
  type(text: string): string {
    const allowed = this.kind === 'number' ? text.replace(/\D/g, '') : text;
    const kept = this.maxChars > 0 ? [...allowed].slice(0, this.maxChars).join('') : allowed;
    if (kept === super.text) return kept;
    super.text = kept;
    this.event('change');
    return kept;
  }
  enter(): void {
    this.event('enter');
  }

  override handlePointer({ type }: PointerEvent): void {
    if (type === 'click') this.focus = true;
  }
  override destroy(): void {
    this.focus = false;
    super.destroy();
  }

  /** The field of the page lies above everything, so it has to go when something covers the input. */
  private _follow(): void {
    const { x, y } = this.toStage(this.width / 2, this.height / 2);
    if (this.onStage && stage.hit(x, y) === this) textField().follow(this);
    else this.focus = false;
  }
  protected override get shown(): string {
    if (this._focus) return '';
    if (this.text === '') return this._prompt;
    return this.kind === 'password' ? '●'.repeat([...this.text].length) : this.text;
  }
  protected override layOut(style: TextStyle, measure: Measure): ReturnType<Label['layOut']> {
    const laid = super.layOut(this.text === '' ? { ...style, color: this._promptColor } : style, measure);
    if (this._multiline || !this.hasWidth || laid.width <= this.width) return laid;
    // What has no room is left out, as the page's field does.
    let text = laid.lines[0]!.text;
    while (text !== '' && measure(text, style) > this.width) text = text.slice(0, -1);
    return { ...laid, lines: [{ text, width: measure(text, style) }] };
  }
}
