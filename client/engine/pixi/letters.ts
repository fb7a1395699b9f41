import type { WebGLRenderer } from 'pixi.js';
import { LetterPage } from './letterPage';
import type { NodeView } from './nodeView';
import { newPen, type Pen } from './pen';
import { screen } from './screen';
import type { Spot } from './shelves';
import { type Area, isInSight } from './sight';

/** A small drawing on one of the common pages. */
export interface Entry {
  readonly page: LetterPage;
  readonly spot: Spot;
  /** In pixels, and how many of them a unit of the stage has. */
  readonly width: number;
  readonly height: number;
  readonly scale: number;
  /** Who takes an entry gives it back. */
  release(): void;
}

interface Kept extends Entry {
  key: string;
  users: number;
}

/**
 * Empty room on each side of a drawing. Shown smaller or between two pixels it takes in what lies beside it, and that may
 * be left of drawings that are long gone.
 */
const GAP = 1;

/** Sizes that were rounded to whole pixels before miss them by this much. */
const HAIR = 0.001;
const pageSize = () => (screen.scale > 1.5 ? 2048 : 1024);

/**
 * Texts, digits and shapes drawn on common textures: equal ones are drawn once, and a page full of texts costs hardly
 * more draw calls than one text.
 */
export class Letters {
  private readonly _renderer: WebGLRenderer;
  private readonly _kept = new Map<string, Kept>();
  /** Shown by nobody, the longest left one in front. They stay until their room is needed. */
  private readonly _idle = new Set<Kept>();
  private readonly _pen = newPen();
  private readonly _canvas = this._pen.canvas;
  private _pages: LetterPage[] = [];
  /** Views whose texts were put off, and whether this frame has drawn anything new yet. */
  private readonly _waiting = new Map<NodeView, Area>();
  private _isBusy = false;

  constructor(renderer: WebGLRenderer) {
    this._renderer = renderer;
  }

  /** The longest side that a drawing can have and still be sharp, in units of the stage like all sizes here. */
  get limit(): number {
    return (pageSize() - GAP * 2) / screen.scale;
  }

  /** Draws it unless it is there. */
  take(key: string, width: number, height: number, draw: (pen: Pen) => void): Entry {
    const entry = this._kept.get(key) ?? this._add(key, width, height, draw);
    entry.users++;
    this._idle.delete(entry);
    return entry;
  }

  /** A row that enters a list brings several new texts at once. Those not yet in sight come one a frame. */
  putsOff(key: string, view: NodeView, area: Area): boolean {
    if (!this._isBusy || this._kept.has(key) || isInSight(view.node, area)) return false;
    this._waiting.set(view, area);
    return true;
  }
  /** Has those painted again whose turn it is; tells whether there are any. */
  beginFrame(): boolean {
    this._isBusy = false;
    let any = false;
    for (const [view, area] of this._waiting) {
      if (any && !view.destroyed && !isInSight(view.node, area)) continue;
      this._waiting.delete(view);
      if (view.destroyed) continue;
      view.repaint();
      any = true;
    }
    return any;
  }

  /** After a font came, the screen's scale changed, or the graphics chip forgot everything. */
  clear(): void {
    for (const page of this._pages) page.destroy();
    this._pages = [];
    this._kept.clear();
    this._idle.clear();
  }

  private _add(key: string, width: number, height: number, draw: (pen: Pen) => void): Kept {
    const scale = screen.scale * Math.min(1, this.limit / width, this.limit / height);
    this._isBusy = true;
    // A new size empties the canvas.
    const across = Math.ceil(width * scale - HAIR);
    const down = Math.ceil(height * scale - HAIR);
    const wide = (this._canvas.width = across + GAP * 2);
    const high = (this._canvas.height = down + GAP * 2);
    this._pen.setTransform(scale, 0, 0, scale, GAP, GAP);
    draw(this._pen);
    this._pen.resetTransform();
    this._pen.clearRect(0, 0, wide, GAP);
    this._pen.clearRect(0, 0, GAP, high);
    this._pen.clearRect(0, GAP + down, wide, GAP);
    this._pen.clearRect(GAP + across, 0, GAP, high);
    const [page, place] = this._room(wide, high);
    page.incoming = { canvas: this._canvas, ...place };
    page.update();
    const spot = { x: place.x + GAP, y: place.y + GAP };

    const release = () => this._release(entry);
    const entry: Kept = { key, page, spot, width: across, height: down, scale, users: 0, release };
    this._kept.set(key, entry);
    return entry;
  }

  private _release(entry: Kept): void {
    if (--entry.users === 0 && this._kept.get(entry.key) === entry) this._idle.add(entry);
  }

  private _room(width: number, height: number): [LetterPage, Spot] {
    for (;;) {
      for (const page of this._pages) {
        const spot = page.shelves.take(width, height);
        if (spot) return [page, spot];
      }
      if (this._idle.size > 0) this._forget(32);
      else this._addPage();
    }
  }
  private _forget(count: number): void {
    for (const entry of this._idle) {
      if (count-- === 0) return;
      this._idle.delete(entry);
      this._kept.delete(entry.key);
      const { x, y } = entry.spot;
      entry.page.shelves.give({ x: x - GAP, y: y - GAP }, entry.width + GAP * 2);
    }
  }
  private _addPage(): void {
    const page = new LetterPage(pageSize());
    this._renderer.texture.initSource(page);
    this._pages.push(page);
  }
}
