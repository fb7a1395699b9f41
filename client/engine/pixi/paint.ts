/*
 * Takes what a node shows (fills, pictures, parts, words) and lays it out as quads on that node's
 * view. NodeView.refresh empties the view's list and then calls the painter, which adds quads in
 * painting order. Pictures go through a lookup that may find nothing yet, then through one routine
 * that fits a piece of the picture to a piece of the node. Words and round shapes are drawn by a
 * pen and shown as entries of the shared letters store.
 */
import type { Texture } from 'pixi.js';
import type { Frame } from '../loading/atlas';
import { loader } from '../loading/loader';
import type { Drawing, Part, PartsDrawing, PictureDrawing, Shape } from '../nodes/drawing';
import type { Letters } from './letters';
import type { NodeView } from './nodeView';
import type { Pictures } from './pictures';
import type { Quad } from './quad';
import { fillRect, showEntry, wordsOf, writeWords } from './words';

/**
 * Exchanges the outer two bytes and keeps the middle one: 0xff8000 becomes 0x0080ff.
 */
const swapped = (rgb: number) => ((rgb & 0xff) << 16) | (rgb & 0xff00) | (rgb >> 16);

/** The three stretches of a picture's side and where they go: the margins keep their size, the middle fills the rest. */
function slices(
  full: number,
  size: number,
  start: number,
  end: number,
): [from: number, of: number, to: number, on: number][] {
  // Too small for both margins, it shrinks them together.
  const fit = Math.min(1, size / (start + end || 1));
  const [first, last] = [start * fit, end * fit];
  // Each row pairs a stretch of the picture with one of the node. A side of 30 with margins of 10,
  // shown at 100, gives 10 to 10, 10 to 80 and 10 to 10. Shown at 10, fit is 0.5, so the margins
  // get 5 each and the middle 0.
  return [
    [0, start, 0, first],
    [start, full - start - end, first, size - first - last],
    [full - end, end, size - last, last],
  ];
}

/** A picture, and the texture on which it lies. */
interface Cut {
  frame: Frame;
  texture: Texture;
}

/** Turns what nodes show into rectangles of textures. */
export class Painter {
  readonly pictures: Pictures;
  readonly letters: Letters;

  constructor(pictures: Pictures, letters: Letters) {
    this.pictures = pictures;
    this.letters = letters;
  }

  /**
   * Shapes take the view's first quads and the drawing adds its own after them, so swapping the
   * two would change the order of the quads.
   */
  paint(view: NodeView): void {
    const shapes = view.node.shapes;
    if (shapes) this._draw(view, shapes);
    const drawing = view.node.drawing();
    if (drawing) this._draw(view, drawing);
  }

  private _draw(view: NodeView, drawing: Drawing): void {
    if (drawing.kind === 'picture') this._picture(view, drawing);
    else if (drawing.kind === 'parts') this._parts(view, drawing);
    else if (drawing.kind === 'text') writeWords(view, this.letters, wordsOf(drawing));
    else if (drawing.kind === 'rich') {
      // All words are handed over together before the first image is cut.
      writeWords(
        view,
        this.letters,
        drawing.runs.filter((run) => !run.image),
      );
      for (const { image, x, y, width, height } of drawing.runs) {
        const cut = image ? this._cut(image, view) : null;
        if (cut) this._area(view, cut, 0, 0, cut.frame.fullWidth, cut.frame.fullHeight, x, y, width, height);
      }
    } else for (const shape of drawing.shapes) this._shape(view, shape);
  }

  /** None until it has come. */
  private _cut(skin: string, view: NodeView): Cut | null {
    const frame = loader.frame(skin);
    // While the page is missing, this call also notes the view as waiting, and Pictures repaints
    // it once the page is decoded. Skipping such a picture is therefore enough.
    const texture = frame && this.pictures.get(frame.page, view);
    return texture ? { frame, texture } : null;
  }

  /** A part of a picture on a part of the node; the empty margin that was cut off an atlas picture stays empty. */
  private _area(
    view: NodeView,
    { frame, texture }: Cut,
    fromX: number,
    fromY: number,
    fromWidth: number,
    fromHeight: number,
    x: number,
    y: number,
    width: number,
    height: number,
  ): Quad | null {
    const { scale, left, top } = frame;
    // The frame's width counts pixels of the page, while left and right count units of the full
    // picture: 50 pixels at a scale of 0.5 from a left of 10 end at 110.
    const right = left + frame.width / scale;
    const bottom = top + frame.height / scale;
    // Light may reach out of the picture's own size.
    const minX = fromX <= 0 ? left : Math.max(fromX, left);
    const minY = fromY <= 0 ? top : Math.max(fromY, top);
    const maxX = fromX + fromWidth >= frame.fullWidth ? right : Math.min(fromX + fromWidth, right);
    const maxY = fromY + fromHeight >= frame.fullHeight ? bottom : Math.min(fromY + fromHeight, bottom);
    // The part lies wholly in the margin that was cut off, or is empty.
    if (minX >= maxX || minY >= maxY) return null;
    const across = width / fromWidth;
    const down = height / fromHeight;
    const quad = view.quad(
      texture,
      x + (minX - fromX) * across,
      y + (minY - fromY) * down,
      x + (maxX - fromX) * across,
      y + (maxY - fromY) * down,
    );
    const page = texture.source;
    // Page pixels become fractions of the page: a frame at 200 with scale 0.5, begun 20 units past
    // its left, gives 210, or 0.21 of a page 1000 wide. All four must be set, since a reused quad
    // keeps its old ones.
    quad.u0 = (frame.x + (minX - left) * scale) / page.pixelWidth;
    quad.v0 = (frame.y + (minY - top) * scale) / page.pixelHeight;
    quad.u1 = (frame.x + (maxX - left) * scale) / page.pixelWidth;
    quad.v1 = (frame.y + (maxY - top) * scale) / page.pixelHeight;
    return quad;
  }

  private _picture(view: NodeView, { skin, width, height, grid, tiled }: PictureDrawing): void {
    const cut = this._cut(skin, view);
    if (!cut) return;
    const { fullWidth, fullHeight } = cut.frame;
    if (tiled) {
      for (let y = 0; y < height; y += fullHeight) {
        for (let x = 0; x < width; x += fullWidth) {
          // The last tile is cut, not squeezed: with tiles of 40 on a width of 100, the third
          // takes only 20 units of the picture.
          const across = Math.min(fullWidth, width - x);
          const down = Math.min(fullHeight, height - y);
          this._area(view, cut, 0, 0, across, down, x, y, across, down);
        }
      }
    } else if (grid) {
      const [top, right, bottom, left] = grid;
      const columns = slices(fullWidth, width, left, right);
      for (const [fromY, fromHeight, y, tall] of slices(fullHeight, height, top, bottom))
        for (const [fromX, fromWidth, x, wide] of columns)
          this._area(view, cut, fromX, fromY, fromWidth, fromHeight, x, y, wide, tall);
    } else {
      this._area(view, cut, 0, 0, fullWidth, fullHeight, 0, 0, width, height);
    }
  }

  private _parts(view: NodeView, { parts, texts }: PartsDrawing): void {
    let skin = '';
    let cut: Cut | null = null;
    for (const part of parts) {
      // Those of a skeleton or a number all lie on one picture.
      if (part.skin !== skin) cut = this._cut((skin = part.skin), view);
      // A missing picture stays null for all following parts with the same skin, so they are
      // passed over without another lookup.
      if (cut) this._part(view, cut, part);
    }
    if (texts) writeWords(view, this.letters, texts);
  }
  private _part(view: NodeView, cut: Cut, { region, matrix, color, alpha, add }: Part): void {
    // By indexes, since taking a region apart all at once makes an object for each of its numbers.
    const width = region?.[2] ?? cut.frame.fullWidth;
    const height = region?.[3] ?? cut.frame.fullHeight;
    const quad = this._area(view, cut, region?.[0] ?? 0, region?.[1] ?? 0, width, height, 0, 0, width, height);
    if (!quad) return;
    // The quad was laid out from 0, 0 at the region's own size, so the matrix alone puts it in its
    // place.
    quad.matrix = matrix;
    quad.color = swapped(color);
    quad.alpha = alpha;
    quad.light = add;
  }

  private _shape(view: NodeView, shape: Shape): void {
    const { x, y, fill } = shape;
    if (shape.form === 'rect') {
      fillRect(view, this.letters, fill, x, y, shape.width, shape.height);
      return;
    }
    const { radius } = shape;
    const [from, to, line] = shape.form === 'pie' ? [shape.from, shape.to, shape.line] : [0, 360];
    if (to <= from || radius <= 0) return;
    const reach = radius + 2;
    // The key names everything that the pen's work depends on; whatever else comes to alter the
    // drawing must join it. The place is left out, so equal shapes can share one.
    const round = this.letters.take(`${radius} ${from} ${to} ${fill} ${line}`, reach * 2, reach * 2, (pen) => {
      const turn = Math.PI / 180;
      pen.beginPath();
      // Starting at the centre gives a pie its two straight sides; a full circle would get a stray
      // line from there.
      if (to - from < 360) pen.moveTo(reach, reach);
      pen.arc(reach, reach, radius, from * turn, Math.min(to, from + 360) * turn);
      pen.closePath();
      pen.fillStyle = fill;
      pen.fill();
      if (line) {
        pen.strokeStyle = line;
        pen.stroke();
      }
    });
    // The centre lies at reach within the entry, so a radius of 20 at x 50 starts at 28.
    showEntry(view, round, x - reach, y - reach);
  }
}
