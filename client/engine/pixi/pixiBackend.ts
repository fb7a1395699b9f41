// The renderer makes its shaders' code at run time unless it is told how to do without.
import 'pixi.js/unsafe-eval';
import { extensions, Ticker, WebGLRenderer } from 'pixi.js';
import { type Backend, Changed } from '../nodes/backend';
import type { TextStyle } from '../nodes/drawing';
import { isHidden } from '../nodes/isHidden';
import type { Node } from '../nodes/node';
import type { Size } from '../nodes/placed';
import { nextAhead } from '../text/writeAhead';
import { Composer } from './composer';
import { letterUploader } from './letterPage';
import { Letters } from './letters';
import { NodeView } from './nodeView';
import { Painter } from './paint';
import { forgetWidths, measure } from './pen';
import { Pictures } from './pictures';
import { screen } from './screen';
import { keepReady } from './words';

extensions.add(letterUploader);

/** Drawings between two looks for pictures that nobody shows any more. */
const SWEEP = 600;

/** Draws the node tree with WebGL, and only when something changed. */
export class PixiBackend implements Backend {
  readonly canvas: HTMLCanvasElement;
  private readonly _renderer: WebGLRenderer;
  private readonly _painter: Painter;
  private readonly _composer: Composer;
  private _root: NodeView | null = null;
  private _changed = true;
  private _untilSweep = SWEEP;

  /** More textures a batch mean fewer draw calls, but software renderers in tests are faster with four. */
  static async start(texturesPerBatch = 16): Promise<PixiBackend> {
    // The stage has a frame loop of its own, and what is shown decides what is kept.
    Ticker.system.autoStart = false;
    const renderer = new WebGLRenderer();
    await renderer.init({ skipExtensionImports: true, gcActive: false });
    (renderer.limits as { maxBatchableTextures: number }).maxBatchableTextures = texturesPerBatch;
    return new PixiBackend(renderer);
  }
  private constructor(renderer: WebGLRenderer) {
    this._renderer = renderer;
    this.canvas = renderer.canvas as HTMLCanvasElement;
    this._painter = new Painter(new Pictures(renderer), new Letters(renderer));
    this._composer = new Composer(renderer, this._painter);
    renderer.runners.contextChange.add({ contextChange: () => this._forget() });
  }

  create(node: Node): NodeView {
    this._changed = true;
    const view = new NodeView(node);
    if (!node.parent) this._root = view;
    return view;
  }
  update(node: Node, changed: number): void {
    const view = node.peer as NodeView;
    // What goes on behind a view that fills the screen is no reason to draw.
    this._changed ||= !isHidden(node.holder) && (node.visible || view.visible);
    if (changed & Changed.place) view.place();
    if (changed & Changed.children) view.order();
    if (changed & Changed.drawing) view.repaint();
    else view.stir();
  }
  draw(): void {
    if (this._painter.letters.beginFrame()) this._changed = true;
    if (!this._changed || !this._root) return;
    this._changed = false;
    this._composer.draw(this._root);
    if (--this._untilSweep <= 0) this._sweep();
  }
  private _sweep(justCome?: string): void {
    this._untilSweep = SWEEP;
    if (this._root) this._painter.pictures.sweep(this._root, justCome);
  }

  /** Does what will be needed later, up to a time of the page's clock. */
  workAhead(until: number): void {
    while (performance.now() < until) {
      const text = nextAhead();
      if (!text) return;
      keepReady(this._painter.letters, text);
    }
  }

  measure(text: string, style: TextStyle): number {
    return measure(text, style);
  }
  async decode(address: string, bytes: ArrayBuffer): Promise<Size> {
    const size = await this._painter.pictures.decode(address, bytes);
    this._changed = true;
    if (this._painter.pictures.isOverfull) this._sweep(address);
    return size;
  }
  free(address: string): void {
    this._painter.pictures.free(address);
    this._untilSweep = 1;
  }
  async addFont(family: string, bytes: ArrayBuffer): Promise<void> {
    // Each file is one weight for all texts; told less, browsers would thicken what pages call bold.
    document.fonts.add(await new FontFace(family, bytes, { weight: '100 900' }).load());
    forgetWidths();
    this._painter.letters.clear();
    this._repaintAll();
  }

  /** The stage's size, and how many pixels of the screen one of its units has. */
  resize(width: number, height: number, scale: number): void {
    this._renderer.resize(width, height, scale);
    this._changed = true;
    if (scale === screen.scale) return;
    screen.scale = scale;
    this._painter.letters.clear();
    this._repaintAll();
  }
  set background(color: string) {
    this._renderer.background.color = color;
    this._changed = true;
  }

  /** The graphics chip lost everything, as it does when a phone needs the memory elsewhere. */
  private _forget(): void {
    this._painter.pictures.clear();
    this._painter.letters.clear();
    this._repaintAll();
  }
  private _repaintAll(): void {
    this._changed = true;
    const repaint = (view: NodeView) => {
      view.moved = true;
      view.repaint();
      for (const child of view.children) repaint(child);
    };
    if (this._root) repaint(this._root);
  }
}
