import type { Script } from '../../../engine/nodes/script';

// biome-ignore lint/suspicious/noExplicitAny: the record's type is known to the class and its callers
type CellClass = new (...args: any[]) => Script & { setData(record: any, ...rest: any[]): void };

/**
 * Makes `setData` safe at any time: lists render their cells before the scripts wake, so an early call waits for the
 * start. The cell remembers its record as `data` and its place as `idx`.
 */
export function itemRender<C extends CellClass>(of: C, _context: ClassDecoratorContext<C>): C {
  return class extends (of as CellClass) {
    data: unknown;
    idx: unknown;
    cacheData: [record: unknown, ...rest: unknown[]] | null = null;

    override onStart(): void {
      super.onStart();
      const cached = this.cacheData;
      this.cacheData = null;
      if (cached) this.setData(...cached);
    }
    override setData(...args: [record: unknown, ...rest: unknown[]]): void {
      // Between waking and the start, a newer record must take the place of the one that waits.
      if (!this.awaked || this.cacheData) this.cacheData = args;
      if (!this.awaked) return;
      this.data = args[0];
      this.idx = args[1];
      super.setData(...args);
    }
  } as unknown as C;
}
