/*
 * Builds the book tab of the hero view: three scrolls in a row and three buttons under them. The
 * tab starts hidden. Its slots are told apart only by their order in `box_bookslots`, which
 * `BookPanel` reads as the slot number.
 */
import { UIText } from '../../../../../core/text/UIText';
import { box, img, lab } from '../../../../../engine/pages/elements';
import { btnHelp, btnSmallGreen, btnSmallWood } from '../../../../../ui/parts/controls/buttons';
import { Words } from '../../../../../ui/parts/Words';
import { ROLE_SHEET } from '../hero/roleSheet';
import { bookIcon } from './bookParts';

/**
 * Slots stand 180 apart and are 168 wide, which leaves gaps of 12: they start at 20, 200 and 380.
 */
const slot = (index: number) =>
  img(
    '',
    { skin: 'view_assets/books/img_juanzhou.png', x: 20 + index * 180, width: 168, height: 216 },
    bookIcon('', { x: 34, y: 38 }),
    lab('', { ...Words.count, name: 'lab_level', centerX: 0, y: 120 }),
    lab('', { ...Words.body, name: 'lab_name', fontSize: 18, centerX: 0, y: 152 }),
  );

/** The book tab of the hero view. `BookPanel` fills it. */
export const bookPanelPart = () =>
  box(
    'img_book',
    { ...ROLE_SHEET, visible: false },
    box('box_bookslots', { y: 8, width: ROLE_SHEET.width, height: 216 }, ...[0, 1, 2].map(slot)),
    btnHelp('btn_bookhelp', { x: 32, y: 236 }),
    btnSmallWood('btn_booklook', UIText.TEXT_ROLE_BINGFA_INFO1, { x: 204, y: 236, width: 160 }),
    btnSmallGreen('btn_bookshop', UIText.TEXT_ROLE_BINGFA_INFO2, { x: 384, y: 236, width: 160 }),
  );
