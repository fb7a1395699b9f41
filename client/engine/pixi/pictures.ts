import { ImageSource, Texture, type WebGLRenderer } from 'pixi.js';
import { loader } from '../loading/loader';
import type { Size } from '../nodes/placed';
import { Decoder } from './decoder';
import type { NodeView } from './nodeView';
import { ROOM } from './room';

interface Page {
  texture: Texture;
  width: number;
  height: number;
  /** Freed by its address, and still shown by somebody. */
  leaving: boolean;
  /** When it was last seen in use. */
  used: number;
}

/** A page that did not come is not asked for again at once. */
const PATIENCE = 10_000;

/** Picture files as textures, by address. */
export class Pictures {
  private readonly _renderer: WebGLRenderer;
  private readonly _decoder = new Decoder();
  private readonly _pages = new Map<string, Page>();
  private readonly _waiting = new Map<string, Set<NodeView>>();
  private _bytes = 0;

  constructor(renderer: WebGLRenderer) {
    this._renderer = renderer;
  }

  /** None until it has come; then the view is painted again. */
  get(address: string, view: NodeView): Texture | null {
    const page = this._pages.get(address);
    if (page) return page.texture;
    const waiting = this._waiting.get(address);
    if (waiting) waiting.add(view);
    else {
      this._waiting.set(address, new Set([view]));
      void this._ask(address);
    }
    return null;
  }
  /** Now and then, until it has come or those who wait for it are gone. */
  private async _ask(address: string): Promise<void> {
    // The loader may have it among those that came, while it was forgotten here.
    await loader.load(address, { ignoreCache: true });
    if (this._waiting.has(address)) setTimeout(() => this._askAgain(address), PATIENCE);
  }
  private _askAgain(address: string): void {
    const waiting = [...(this._waiting.get(address) ?? [])];
    if (waiting.some((view) => !view.destroyed)) void this._ask(address);
    else this._waiting.delete(address);
  }

  /** Decoded beside the main thread and handed over at once, so that no second copy stays in memory. */
  async decode(address: string, bytes: ArrayBuffer): Promise<Size> {
    const known = this._pages.get(address);
    if (known) {
      known.leaving = false;
      return known;
    }
    const bitmap = await this._decoder.decode(bytes);
    const { width, height } = bitmap;
    // Smaller copies, for figures that are shown at a fraction of their size.
    const source = new ImageSource({
      resource: bitmap,
      alphaMode: 'premultiplied-alpha',
      autoGenerateMipmaps: true,
      mipmapFilter: 'nearest',
    });
    this._renderer.texture.initSource(source);
    source.resource = null!;
    bitmap.close();
    const texture = new Texture({ source });
    this._pages.set(address, { texture, width, height, leaving: false, used: performance.now() });
    this._bytes += width * height * 4;
    for (const view of this._waiting.get(address) ?? []) if (!view.destroyed) view.repaint();
    this._waiting.delete(address);
    return { width, height };
  }

  get isOverfull(): boolean {
    return this._bytes > ROOM;
  }

  /** It goes with the next sweep that finds nobody showing it. */
  free(address: string): void {
    const page = this._pages.get(address);
    if (page) page.leaving = true;
  }

  /** Looks which pages the views still show, and drops those that should go, but not one that has `justCome`. */
  sweep(root: NodeView, justCome?: string): void {
    const now = performance.now();
    const shown = new Set<Texture>();
    const look = (view: NodeView) => {
      for (let i = 0; i < view.used; i++) shown.add(view.quads[i]!.texture);
      for (const child of view.children) look(child);
    };
    look(root);
    for (const page of this._pages.values()) if (shown.has(page.texture)) page.used = now;
    const idle = [...this._pages].filter(([, page]) => page.used < now).sort(([, a], [, b]) => a.used - b.used);
    for (const [address, { leaving }] of idle) if (leaving) this._drop(address);
    for (const [address] of idle) if (this.isOverfull && address !== justCome) this._drop(address);
  }

  /** After the graphics chip forgot everything. */
  clear(): void {
    for (const address of [...this._pages.keys()]) this._drop(address);
  }

  private _drop(address: string): void {
    const page = this._pages.get(address);
    if (!page) return;
    page.texture.destroy(true);
    this._bytes -= page.width * page.height * 4;
    this._pages.delete(address);
  }
}
