import { Node } from './node';
import type { ScrollBar } from './scrollBar';
import { unbuilt } from './unbuilt';

/** A cell carries the nodes of its template as fields, and the row it shows. */
export type Cell<V = object, R = unknown> = Node & V & { dataSource: R; index: number };

/**
 * Shows an array through a few reused cells. The array is held, never copied; cells are rendered at the end of the
 * update, and at once when somebody reads one. Events: scrollEnd, and those of its scroll bar.
 */
export class List<V = object> extends Node {
  // biome-ignore lint/suspicious/noExplicitAny: rows are the view's business
  declare array: readonly any[] | null;
  declare repeatX: number;
  declare repeatY: number;
  declare spaceX: number;
  declare spaceY: number;
  declare direction: 'vertical' | 'horizontal';
  declare readonly scrollBar: ScrollBar;
  /** The cells that exist now. */
  declare readonly cells: readonly Cell<V>[];
  /** The first index in sight. */
  declare readonly startIndex: number;

  // biome-ignore lint/suspicious/noExplicitAny: the caller knows what its rows are
  onRender<T>(_owner: T, _method: (this: T, cell: Cell<V, any>, index: number) => void): this {
    return unbuilt();
  }
  refresh(): void {
    unbuilt();
  }
  /** None when that row is out of sight. */
  cell(_index: number): Cell<V> | null {
    return unbuilt();
  }
  /** At once without a time. An index out of range is held in it. */
  scrollTo(_index: number, _ms = 0): void {
    unbuilt();
  }
}
