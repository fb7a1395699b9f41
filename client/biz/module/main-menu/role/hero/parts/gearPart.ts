/*
 * Places six item cells and two hidden locks in a box of 640 x 540 that lets the mouse through to
 * what lies behind.
 */
import { box, img, lab } from '../../../../../../engine/pages/elements';
import { itemGrid } from '../../../../../../ui/parts/goods/itemCell';
import { Words } from '../../../../../../ui/parts/Words';

/**
 * Mirrored about the middle of the 640: a cell of 96 at 526 ends at 622, 18 from the edge.
 */
const [LEFT, RIGHT] = [18, 526];
/**
 * Rows 0, 1 and 2 start at 212, 324 and 436, with 16 between cells.
 */
const slot = (x: number, row: number) => ({ size: 96, x, y: 212 + row * 112, scripts: [], mouseEnabled: true });

/**
 * Takes its height from `slot`, so it covers the soul cell of row 2 exactly.
 */
const lock = <const N extends 1 | 2>(place: N, x: number) =>
  img(
    `img_soullock${place}`,
    { skin: 'tongyong/pingzhi_suo.png', x, y: slot(x, 2).y, width: 96, height: 96, visible: false },
    lab(`lab_soultip${place}`, { ...Words.art, fontSize: 18, stroke: 4, centerX: 0, bottom: 6 }),
  );

/** Two columns beside the hero: its four pieces of equipment, and below them its two soul jades. */
export const gearPart = () =>
  box(
    '',
    { width: 640, height: 540, mouseThrough: true },
    itemGrid(slot(LEFT, 0), 'item_equip1'),
    itemGrid(slot(LEFT, 1), 'item_equip2'),
    itemGrid(slot(RIGHT, 0), 'item_equip3'),
    itemGrid(slot(RIGHT, 1), 'item_equip4'),
    itemGrid(slot(LEFT, 2), 'item_soul1'),
    itemGrid(slot(RIGHT, 2), 'item_soul2'),
    lock(1, LEFT),
    lock(2, RIGHT),
  );
