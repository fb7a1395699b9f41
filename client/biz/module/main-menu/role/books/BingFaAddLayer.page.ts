/*
 * Lays out the dialog in which a hero learns a book: a shelf of books, a card for the chosen one,
 * its price and the learn button. It holds only layout and fixed texts; `BingFaAddLayer` extends
 * it and fills the list, the card and the price.
 */
import { UIText } from '../../../../../core/text/UIText';
import { img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnGold } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { panel } from '../../../../../ui/parts/layout/panel';
import { BROWN, Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';
import { bookCard, bookShelf } from './bookParts';

/**
 * The two marks become part of the shelf's cell template, so each cell has its own pair for
 * `showBook` to show or hide.
 */
export const UI_bingfalingwu = DialogPage(
  'view/bingfa/UI_bingfalingwu',
  {},
  panel(
    '领悟功法',
    { height: 664 },
    bookShelf(
      54,
      img('img_select', { ...Kit.cell_chosen, x: 18, y: 14 }),
      img(
        'img_can',
        { ...Kit.tag, x: 10, y: 6, width: 78 },
        lab('', { ...Words.art, fontSize: 17, stroke: 3, text: UIText.TEXT_BINGFA_ADD_INFO3, x: 9, centerY: -2 }),
      ),
    ),
    bookCard('img_detail', { x: 26, y: 390 }),
    lab('', { ...Words.body, color: BROWN, text: UIText.TEXT_BINGFA_ADD_INFO1, x: 42, y: 564 }),
    itemGrid({ size: 80, x: 104, y: 538, scripts: [] }),
    lab('lab_costname', { ...Words.body, x: 196, y: 546 }),
    lab('lab_cost', { ...Words.body, x: 196, y: 582 }),
    btnGold('btn_learn', UIText.TEXT_BINGFA_ADD_INFO2, { x: 386, y: 544 }),
  ),
);
