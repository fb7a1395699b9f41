/*
 * Lays out the preview of the rankings as a single column of cards, each a picture with the
 * holder's head, name and value below it. The panel gives the title and the edge; the list scrolls
 * within it.
 */
import { img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { panel } from '../../../ui/parts/layout/panel';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';
import { holderHead } from './holder';

/**
 * The picture covers 0 to 118 and the row 80 to 184, so they overlap by 38 and the text starts
 * below the picture.
 */
const card = () =>
  cell(
    { width: 548, height: 192 },
    img('img_row', { ...Kit.row, x: 4, y: 80, width: 540, height: 104 }),
    img('img_bg', { width: 548, height: 118 }),
    holderHead(26, 118, 58),
    lab('lab_name', { ...Words.head, x: 100, y: 133 }),
    lab('lab_info', { ...Words.score, right: 26, y: 133 }),
    img('img_red', { ...Kit.dot, right: 0, top: 0 }),
  );

/**
 * Four cards of 192 take 768 of the list's 770. The list ends at 824, which leaves 26 below it, as
 * on the left.
 */
export const UI_paihangbangyulan = DialogPage(
  'view/UI_paihangbangyulan',
  {},
  panel('排行榜', { height: 850 }, list('list_preview', { x: 26, y: 54, width: 548, height: 770, repeatX: 1 }, card())),
);
