/**
 * Keeps a page cut into rows that cover it from top to bottom without holes. Taking a spot prefers
 * a row in use that fits closely, and otherwise cuts a new one from an empty row; giving it back
 * widens the row's gaps, or joins the row with its empty neighbours once nothing stands on it.
 */
interface Row {
  y: number;
  height: number;
  /** How many pictures stand on it. */
  count: number;
  /**
   * From left to right. One that is filled exactly stays with a width of 0 until a later `give` or
   * an emptied row clears it away.
   */
  gaps: { x: number; width: number }[];
}

export interface Spot {
  x: number;
  y: number;
}

/** Finds room for small pictures on a page, on shelves that are as high as what stands there first. */
export class Shelves {
  private readonly _rows: Row[];
  private readonly _size: number;

  constructor(size: number) {
    this._size = size;
    this._rows = [this._empty(0, size)];
  }

  take(width: number, height: number): Spot | null {
    let free: Row | undefined;
    for (const row of this._rows) {
      if (row.count === 0) {
        // The lowest empty row that is high enough wins, which spares the higher ones.
        if (row.height >= height && !(free && free.height <= row.height)) free = row;
      } else if (row.height >= height && row.height <= height * 1.25) {
        // A height of 20 goes on rows from 20 to 25 high, so little is wasted above it.
        const spot = this._stand(row, width);
        if (spot) return spot;
      }
    }
    // Checked before the cut below, so a refused picture leaves the rows as they were.
    if (!free || width > this._size) return null;
    if (free.height > height) {
      // A height of 30 from an empty row of 256 leaves one of 226 at y + 30. This needs the old
      // height, so it comes before the next line.
      this._rows.splice(this._rows.indexOf(free) + 1, 0, this._empty(free.y + height, free.height - height));
      free.height = height;
    }
    return this._stand(free, width);
  }

  /**
   * Needs a spot that still stands and the width it was taken with; its `y` finds the row.
   */
  give({ x, y }: Spot, width: number): void {
    const index = this._rows.findIndex((row) => row.y === y);
    const row = this._rows[index]!;
    row.count--;
    if (row.count === 0) {
      this._join(index);
      return;
    }
    row.gaps.push({ x, width });
    // Joining looks only at the gap before, so the order matters: 0 to 10, 10 to 30 and 30 to 256
    // become one.
    row.gaps.sort((a, b) => a.x - b.x);
    row.gaps = row.gaps.reduce<Row['gaps']>((joined, gap) => {
      const before = joined[joined.length - 1];
      if (before && before.x + before.width === gap.x) before.width += gap.width;
      else joined.push({ ...gap });
      return joined;
    }, []);
  }

  private _empty(y: number, height: number): Row {
    return { y, height, count: 0, gaps: [{ x: 0, width: this._size }] };
  }
  private _stand(row: Row, width: number): Spot | null {
    const gap = row.gaps.find((each) => each.width >= width);
    if (!gap) return null;
    const spot = { x: gap.x, y: row.y };
    gap.x += width;
    gap.width -= width;
    row.count++;
    return spot;
  }
  /** Empty shelves next to each other become one. */
  private _join(index: number): void {
    let from = index;
    let to = index;
    while (this._rows[from - 1]?.count === 0) from--;
    while (this._rows[to + 1]?.count === 0) to++;
    const first = this._rows[from]!;
    const last = this._rows[to]!;
    this._rows.splice(from, to - from + 1, this._empty(first.y, last.y + last.height - first.y));
  }
}
