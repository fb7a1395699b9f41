/*
 * Fills lines with runs from left to right, then fixes their places in two passes. `put` adds a
 * run at the line's present width; `end` closes the line, and only then can `settle` set the
 * heights, as the largest letter or picture must be known. The horizontal shift comes last,
 * because without a given width it depends on the longest of all lines.
 */
import type { RichDrawing } from '../nodes/drawing';
import type { Size } from '../nodes/placed';
import type { Piece } from './markup';
import { type Align, baseline, breakLines, lineHeight, type Measure, shares, withoutOrphan } from './textLayout';

export type RichRun = RichDrawing['runs'][number] & { href: string };

interface Line {
  runs: RichRun[];
  width: number;
  align: Align;
}

/** Puts letters of all sizes on one base, pictures in the middle of the line; tells the line's height. */
function settle(line: Line, top: number, empty: Piece): number {
  const sizes = line.runs.filter((run) => !run.image).map((run) => run.style);
  const largest = sizes.reduce((a, b) => (b.fontSize > a.fontSize ? b : a), sizes[0] ?? empty.style);
  // Pictures alone make a line as high as the tallest of them. A line without runs gets its height
  // from the style of the piece that ended it.
  const text = line.runs.length > 0 && sizes.length === 0 ? 0 : lineHeight(largest);
  const height = Math.max(text, ...line.runs.map((run) => run.height));
  const base = (height - text) / 2 + baseline(largest);
  for (const run of line.runs) run.y = top + (run.image ? (height - run.height) / 2 : base - baseline(run.style));
  return height;
}

/** Places the pieces in lines. Without a width they are aligned to the longest line. */
export function layoutPieces(
  pieces: readonly Piece[],
  width: number | null,
  wrap: boolean,
  leading: number,
  measure: Measure,
  imageSize: (address: string) => Size,
): Size & { runs: RichRun[] } {
  const limit = wrap && width !== null ? width : Number.POSITIVE_INFINITY;
  const lines: Line[] = [];
  let line: Line | null = null;
  let bottom = 0;

  const end = (piece: Piece) => {
    // No line is open after a break, so a second break in a row adds an empty one.
    const ended = line ?? { runs: [], width: 0, align: piece.align };
    const top = lines.length > 0 ? bottom + leading : 0;
    bottom = top + settle(ended, top, piece);
    lines.push(ended);
    line = null;
  };
  const put = (piece: Piece, text: string, size: Size) => {
    // The first piece on a line decides the alignment of the whole line.
    line ??= { runs: [], width: 0, align: piece.align };
    const image = piece.kind === 'image' ? piece.text : '';
    const { style, href } = piece;
    const underline = href !== '' && text !== '';
    line.runs.push({ text, image, x: line.width, y: 0, ...size, style, underline, href });
    line.width += size.width;
  };
  const used = () => line?.width ?? 0;

  for (const [at, piece] of pieces.entries()) {
    if (piece.kind === 'break') {
      end(piece);
    } else if (piece.kind === 'image') {
      const own = imageSize(piece.text);
      const size = { width: piece.width || own.width, height: piece.height || own.height };
      // A picture too wide for any line stays on an empty one, instead of leaving a blank line
      // above it.
      if (used() > 0 && used() + size.width > limit) end(piece);
      put(piece, '', size);
    } else {
      const wordWidth = (text: string) => measure(text, piece.style);
      const broken =
        limit === Number.POSITIVE_INFINITY ? [piece.text] : breakLines(piece.text, limit, wordWidth, limit - used());
      // A piece followed by more on its line may end in a single letter; only the true end of a
      // paragraph is protected from that.
      const endsParagraph = (pieces[at + 1]?.kind ?? 'break') === 'break';
      const texts = endsParagraph ? withoutOrphan(broken, limit, wordWidth) : broken;
      texts.forEach((text, index) => {
        // The first text continues the open line. If it is empty, nothing is put, and the next
        // text starts below.
        if (index > 0) end(piece);
        if (text) put(piece, text, { width: wordWidth(text), height: lineHeight(piece.style) });
      });
    }
  }
  if (line) end(pieces[pieces.length - 1]!);

  const widest = Math.max(0, ...lines.map((each) => each.width));
  for (const each of lines) {
    const shift = ((width ?? widest) - each.width) * shares[each.align];
    for (const run of each.runs) run.x += shift;
  }
  return { runs: lines.flatMap((each) => each.runs), width: widest, height: bottom };
}
