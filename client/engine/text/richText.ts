/*
 * Shows parsed markup as placed runs and finds the link under a touch. `layOut` parses the markup
 * and passes the pieces on to `layoutPieces`; drawing and link search both use the resulting runs.
 * Those runs count from the top of the text, so each of the two has to reckon with `shift` by
 * itself. Pictures that are not loaded yet cause a second layout when they arrive.
 */
import type { PointerEvent } from '../input/pointer';
import { loader } from '../loading/loader';
import type { RichDrawing, TextStyle } from '../nodes/drawing';
import type { Node } from '../nodes/node';
import type { Size } from '../nodes/placed';
import { parseMarkup } from './markup';
import { layoutPieces, type RichRun } from './richLayout';
import type { Measure } from './textLayout';
import { TextNode } from './textNode';

/**
 * Text with span, br and img. It is never page markup: unknown tags show as text, and pictures come from our own
 * addresses only. Event: link, with the `href` text of the span that was tapped.
 */
export class RichText extends TextNode<Size & { runs: readonly RichRun[] }> {
  private _markup = '';

  constructor() {
    super(true);
  }

  get innerHTML(): string {
    return this._markup;
  }
  set innerHTML(markup: string) {
    const set = `${markup ?? ''}`;
    if (set === this._markup) return;
    this._markup = set;
    this.renew();
  }
  /** The room that the text itself takes. */
  get contextWidth(): number {
    return this.layout.width;
  }
  get contextHeight(): number {
    return this.layout.height;
  }

  override drawing(): RichDrawing | null {
    const { runs } = this.layout;
    if (runs.length === 0) return null;
    const { shift, width, height } = this;
    // Runs are copied, since the layout is kept: adding the shift in place would move them again
    // with each drawing.
    return {
      kind: 'rich',
      runs: runs.map((run) => ({ ...run, y: run.y + shift, style: this.shaded(run.style) })),
      width,
      height,
    };
  }

  /** Its links take touches, the rest only when somebody listens. */
  override hit(x: number, y: number): Node | null {
    const found = super.hit(x, y);
    if (found || !this.visible || !this.mouseEnabled) return found;
    const own = this.fromParent(x, y);
    return this._linkAt(own.x, own.y) ? this : null;
  }
  override handlePointer(event: PointerEvent): void {
    // The place is looked up again, because a click may also land beside the links when the whole
    // text takes touches.
    if (event.type !== 'click') return;
    const own = this.fromStage(event.stageX, event.stageY);
    const link = this._linkAt(own.x, own.y);
    if (link) this.event('link', link);
  }
  private _linkAt(x: number, y: number): string {
    const top = y - this.shift;
    // Right and lower edges are excluded, so of two runs side by side only one matches. Linked
    // pictures count too, though they have no underline.
    const at = this.layout.runs.find(
      (run) => run.href && x >= run.x && x < run.x + run.width && top >= run.y && top < run.y + run.height,
    );
    return at?.href ?? '';
  }

  protected layOut(style: TextStyle, measure: Measure): Size & { runs: readonly RichRun[] } {
    const pieces = parseMarkup(this._markup, style, this.align);
    const width = this.hasWidth ? this.width : null;
    return layoutPieces(pieces, width, this.wordWrap, style.leading, measure, (address) => this._imageSize(address));
  }

  private _imageSize(address: string): Size {
    const frame = loader.frame(address);
    if (frame) return { width: frame.fullWidth, height: frame.fullHeight };
    // Remembers which markup asked: if it has changed by the time the picture comes, the newer
    // layout has made its own requests.
    const markup = this._markup;
    void loader.load(address).then(({ failed }) => {
      if (failed.length === 0 && markup === this._markup && !this.destroyed) this.renew();
    });
    // Takes no room until it is loaded, except where the markup gives a width or height, which
    // goes before this size.
    return { width: 0, height: 0 };
  }
}
