import { Picture } from '../nodes/picture';

/** A bar in a trough, which is the picture itself. */
export class ProgressBar extends Picture {
  private readonly _bar = this.addChild(new Picture());
  private _value = 0;

  constructor() {
    super();
    // Its picture may come later.
    this._bar.on('resize', this, this._fillUp);
  }

  /** Held in 0..1; "not a number" counts as 0. */
  get value(): number {
    return this._value;
  }
  set value(value: number) {
    this._value = Math.min(1, Math.max(0, value || 0));
    this._fillUp();
  }
  /** The picture of the filled part. */
  get barSkin(): string {
    return this._bar.skin;
  }
  set barSkin(skin: string) {
    this._bar.skin = skin;
  }
  get barGrid(): string {
    return this._bar.sizeGrid;
  }
  set barGrid(sizeGrid: string) {
    this._bar.sizeGrid = sizeGrid;
  }

  protected override resized(): void {
    super.resized();
    this._fillUp();
  }
  /** The same rim all round, as wide as the bar's picture leaves it above and below. */
  private _fillUp(): void {
    const rim = Math.max(0, (this.height - this._bar.height) / 2);
    this._bar.x = this._bar.y = rim;
    this._bar.width = (this.width - 2 * rim) * this._value;
    this._bar.visible = this._value > 0;
  }
}
