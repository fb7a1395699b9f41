/*
 * Turns a picture into a button with two looks, plain and selected. Setters of skins, colours and
 * state keep their value and call _show, which passes the matching picture to the parent class and
 * the matching colour to the label. Settings of the word go through the text getter, which may
 * create the label.
 */
import { Picture } from '../nodes/picture';
import { Label } from '../text/label';

/** A picture with a word on it that answers a tap. */
export class Button extends Picture {
  private _plainSkin = '';
  private _selectedSkin = '';
  private _colors: readonly string[] = [];
  private _ownText: Label | null = null;
  private _selected = false;

  constructor() {
    super();
    this.mouseEnabled = true;
  }

  override get skin(): string {
    return this._plainSkin;
  }
  override set skin(skin: string) {
    this._plainSkin = skin ?? '';
    this._show();
  }
  /** Shown instead while it is selected. */
  get selectedSkin(): string {
    return this._selectedSkin;
  }
  set selectedSkin(skin: string) {
    this._selectedSkin = skin;
    this._show();
  }
  get selected(): boolean {
    return this._selected;
  }
  set selected(selected: boolean) {
    if (selected === this._selected) return;
    this._selected = selected;
    this._show();
  }

  /** The child "lab_text", or a label of its own in the middle. */
  get text(): Label {
    // Looked up on every read, so a child added later takes over from a label made here before.
    const child = this.find('lab_text');
    if (child instanceof Label) return child;
    this._ownText ??= this._addText();
    return this._ownText;
  }
  get label(): string {
    // Asks first whether there is a label, because reading text would create one.
    return this._ownText || this.find('lab_text') ? this.text.text : '';
  }
  set label(label: string) {
    this.text.text = label;
  }
  /** One colour, or one for each state: "plain,selected". */
  get labelColors(): string {
    return this._colors.join();
  }
  set labelColors(colors: string) {
    this._colors = colors.split(',');
    this._show();
  }
  get labelSize(): number {
    return this.text.fontSize;
  }
  set labelSize(size: number) {
    this.text.fontSize = size;
  }
  get labelStroke(): number {
    return this.text.stroke;
  }
  set labelStroke(width: number) {
    this.text.stroke = width;
  }
  get labelStrokeColor(): string {
    return this.text.strokeColor;
  }
  set labelStrokeColor(color: string) {
    this.text.strokeColor = color;
  }

  override get hearsClicks(): boolean {
    return true;
  }

  private _show(): void {
    const chosen = this._selected ? 1 : 0;
    // Goes to the parent's setter, since this class's own would overwrite the plain skin and call
    // _show again.
    super.skin = (chosen && this._selectedSkin) || this._plainSkin;
    // A single colour serves both states; an empty one leaves the label's colour alone and creates
    // no label.
    const color = this._colors[chosen] ?? this._colors[0];
    if (color) this.text.color = color;
  }
  private _addText(): Label {
    const text = this.addChild(new Label());
    text.align = 'center';
    text.centerX = 0;
    text.centerY = 0;
    return text;
  }
}
