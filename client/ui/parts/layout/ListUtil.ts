import type { List } from '../../../engine/controls/list';

/** Where the page has put a list; a view remembers it before the list is first moved. */
export interface ListPlace {
  x: number;
  width?: number;
}

export const ListUtil = {
  /** Moves a list whose cells don't fill one row, so that they stand in the middle of its place. Others stay. */
  centerList<V>(list: List<V>, { x, width = list.width * list.scaleX }: ListPlace): List<V> {
    const count = list.array?.length ?? 0;
    if (count === 0 || count >= list.repeatX) return list;
    const filled = count * (list.cellWidth + list.spaceX) - list.spaceX;
    list.x = x + (width - filled * list.scaleX) / 2;
    return list;
  },
};
