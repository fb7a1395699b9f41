import type { List } from '../../../../../../engine/controls/list';
import { img } from '../../../../../../engine/pages/elements';
import { cell, list, type Props } from '../../../../../../engine/pages/page';

/** A mark for each stage of a hero, each so wide; `showStagePips` fills them. */
export const stagePips = <const N extends string>(name: N, size: number, props: Props<List>) =>
  list(
    name,
    { height: size, direction: 'horizontal', mouseEnabled: false, ...props },
    cell({ width: size, height: size }, img('img_pip', { x: 1, y: 1, width: size - 2, height: size - 2 })),
  );
