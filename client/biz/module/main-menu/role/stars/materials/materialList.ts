/*
 * Builds the row of cells that shows what a star costs, with room for four side by side. The names
 * of the nodes in a cell are what `showMaterial` fills, so both must change together. The tick and
 * the wanted mark lie over the goods and take no mouse, which lets a tap reach the grid beneath.
 */
import type { List } from '../../../../../../engine/controls/list';
import { img, lab } from '../../../../../../engine/pages/elements';
import { cell, list, type Props } from '../../../../../../engine/pages/page';
import { redDot } from '../../../../../../ui/parts/controls/marks';
import { itemGrid } from '../../../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../../../ui/parts/Words';
import { Kit } from '../../../../../../ui/tables/Kit';

/**
 * Four cells make the list 4 * 98 = 392 wide, unless `props`, which is spread last, says
 * otherwise.
 */
const SLOT = { width: 98, height: 152 };

/** The slots of a star's price, side by side; `showMaterial` fills each. */
export const materialList = <const N extends string>(name: N, props: Props<List>) =>
  list(
    name,
    { width: 4 * SLOT.width, height: SLOT.height, repeatX: 4, repeatY: 1, ...props },
    cell(
      SLOT,
      itemGrid({ size: 80, x: 9, y: 10 }),
      img('img_full', { ...Kit.tick, x: 62, y: 2, width: 34, height: 34, mouseEnabled: false }),
      img('img_wanted', { x: 9, y: 10, width: 80, height: 80, mouseEnabled: false }, redDot({ visible: true })),
      lab('lab_material', { ...Words.note, fontSize: 18, color: '#7d4040', centerX: 0, y: 99 }),
      img(
        '',
        { ...Kit.field, x: 1, y: 122, width: 96, height: 30 },
        lab('lab_count', { ...Words.body, fontSize: 17, centerX: 0, centerY: 0 }),
      ),
    ),
  );
