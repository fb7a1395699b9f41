/*
 * Lays out the hero list that both pickers share, four cells to a row: 4 times 126 fills the width
 * of 504. The lock and the chosen mark lie over the item grid with the mouse turned off, so a tap
 * on them reaches the hero. img_add covers the same square and starts hidden, as just one of the
 * pickers has a row for it.
 */
import { img } from '../../../../../../engine/pages/elements';
import { cell, list } from '../../../../../../engine/pages/page';
import { itemGrid } from '../../../../../../ui/parts/goods/itemCell';
import { Kit } from '../../../../../../ui/tables/Kit';
import { UISkin } from '../../../../../../ui/tables/UISkin';

/**
 * One size for the add frame and the circle in it, so the two stay aligned.
 */
const square = { width: 100, height: 100 };

/** Heroes to choose from, for a frame of 580; `showPickable` fills a cell. */
export const pickerList = () =>
  list(
    'list_array',
    { x: 38, y: 64, width: 504, height: 492, repeatX: 4 },
    cell(
      { width: 126, height: 114 },
      itemGrid({ x: 13, y: 12 }),
      img('img_lock', { ...Kit.lock, x: 39, y: 36, mouseEnabled: false }),
      img('img_select', { ...Kit.cell_chosen, x: 13, y: 12, mouseEnabled: false }),
      img(
        'img_add',
        { ...square, skin: UISkin.COLOR_FRAME[0], x: 13, y: 12, visible: false },
        img('', { ...square, skin: UISkin.COLOR_CIRCLE[0] }),
        img('', { skin: 'tongyong/img_jia.png', width: 56, height: 56, centerX: 0, centerY: 0 }),
      ),
    ),
  );
