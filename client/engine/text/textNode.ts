import { onReset } from '../base/reset';
import { Changed } from '../nodes/backend';
import type { TextStyle } from '../nodes/drawing';
import { Node } from '../nodes/node';
import type { Size } from '../nodes/placed';
import { stage } from '../nodes/stage';
import { type Align, type Measure, shares } from './textLayout';

const SYSTEM_FONT = 'sans-serif';
let defaultFont = SYSTEM_FONT;
/** Counts what changes the widths of letters: texts laid out before are laid out again. */
let edition = 0;

/** The font of all texts that name none. */
export function setDefaultFont(family: string): void {
  defaultFont = family || SYSTEM_FONT;
  renewTexts();
}

/** It also stands in for the letters that another font lacks. */
export const getDefaultFont = (): string => defaultFont;

/** A font came, so letters have other widths now. */
export function renewTexts(): void {
  edition++;
  const renew = (node: Node) => {
    if (node instanceof TextNode) node.renew();
    for (const child of node.children) renew(child);
  };
  renew(stage);
}
onReset(() => {
  defaultFont = SYSTEM_FONT;
});

const PLAIN: Readonly<Record<string, string>> = {};

/** What all texts have in common: their style, and a layout that is made when somebody asks for it. */
export abstract class TextNode<L extends Size = Size> extends Node {
  /** By a colour of the letters or their rim: what stands in for it where it would be lost, or clash with the ground. */
  shades = PLAIN;
  private readonly _style: TextStyle = {
    font: '',
    fontSize: 22,
    color: '#ffffff',
    bold: false,
    stroke: 0,
    strokeColor: '#000000',
    leading: 0,
    letterSpacing: 0,
  };
  private _align: Align = 'left';
  private _valign: 'top' | 'middle' | 'bottom' = 'top';
  private _wordWrap: boolean;
  private _layout: L | null = null;
  private _edition = 0;

  constructor(wordWrap: boolean) {
    super();
    this._wordWrap = wordWrap;
  }

  /** The default one when it is empty. */
  get font(): string {
    return this._style.font;
  }
  set font(font: string) {
    this._restyle('font', font);
  }
  get fontSize(): number {
    return this._style.fontSize;
  }
  set fontSize(fontSize: number) {
    this._restyle('fontSize', fontSize);
  }
  get color(): string {
    return this._style.color;
  }
  set color(color: string) {
    this._restyle('color', color);
  }
  get bold(): boolean {
    return this._style.bold;
  }
  set bold(bold: boolean) {
    this._restyle('bold', bold);
  }
  /** Width of the outline, which takes no room. */
  get stroke(): number {
    return this._style.stroke;
  }
  set stroke(stroke: number) {
    this._restyle('stroke', stroke);
  }
  get strokeColor(): string {
    return this._style.strokeColor;
  }
  set strokeColor(strokeColor: string) {
    this._restyle('strokeColor', strokeColor);
  }
  /** Room between lines. */
  get leading(): number {
    return this._style.leading;
  }
  set leading(leading: number) {
    this._restyle('leading', leading);
  }
  get letterSpacing(): number {
    return this._style.letterSpacing;
  }
  set letterSpacing(letterSpacing: number) {
    this._restyle('letterSpacing', letterSpacing);
  }
  get align(): Align {
    return this._align;
  }
  set align(align: Align) {
    if (align === this._align) return;
    this._align = align;
    this.renew();
  }
  get valign(): 'top' | 'middle' | 'bottom' {
    return this._valign;
  }
  set valign(valign: 'top' | 'middle' | 'bottom') {
    if (valign === this._valign) return;
    this._valign = valign;
    this.touch(Changed.drawing);
  }
  /** Breaks lines at the width that was set. */
  get wordWrap(): boolean {
    return this._wordWrap;
  }
  set wordWrap(wordWrap: boolean) {
    if (wordWrap === this._wordWrap) return;
    this._wordWrap = wordWrap;
    this.renew();
  }

  /** Lays the text out again, at once if somebody needs it and else with the next drawing. */
  renew(): void {
    this._layout = null;
    super.resized();
  }

  protected shaded(style: TextStyle): TextStyle {
    const { [style.color]: color, [style.strokeColor]: strokeColor } = this.shades;
    if (!color && !strokeColor) return style;
    return { ...style, color: color ?? style.color, strokeColor: strokeColor ?? style.strokeColor };
  }
  protected abstract layOut(style: TextStyle, measure: Measure): L;

  protected get layout(): L {
    if (!this._layout || this._edition !== edition) {
      this._edition = edition;
      const style = { ...this._style, font: this._style.font || defaultFont };
      this._layout = this.layOut(style, (text, of) => stage.backend.measure(text, of));
    }
    return this._layout;
  }
  /** How far below the node's upper edge the text begins. */
  protected get shift(): number {
    return (this.height - this.layout.height) * shares[this._valign];
  }
  protected override contentSize(): Readonly<Size> {
    return this.layout;
  }
  protected override resized(): void {
    this.renew();
  }

  private _restyle<K extends keyof TextStyle>(key: K, value: TextStyle[K]): void {
    if (value === this._style[key]) return;
    this._style[key] = value;
    this.renew();
  }
}
