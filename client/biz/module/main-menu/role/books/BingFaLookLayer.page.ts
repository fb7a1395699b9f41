/*
 * Lays out the preview of all books: a row of tabs, the shelf and a hint below it. The shelf
 * starts at 116 and is 324 high, so it ends at 440, just above the hint at 452. No marks are
 * passed to it, as nothing is selected here.
 */
import { UIText } from '../../../../../core/text/UIText';
import { lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { panel } from '../../../../../ui/parts/layout/panel';
import { tabRow } from '../../../../../ui/parts/layout/tabs';
import { Words } from '../../../../../ui/parts/Words';
import { bookShelf } from './bookParts';

export const UI_bingfayulan = DialogPage(
  'view/bingfa/UI_bingfayulan',
  {},
  panel(
    UIText.TEXT_ROLE_BINGFA_INFO1,
    { height: 516 },
    tabRow('tab_level', UIText.TEXT_BINGFA_LOOK_INFO1, { x: 26, y: 54 }),
    bookShelf(116),
    lab('', { ...Words.note, text: '点击功法可查看技能效果', centerX: 0, y: 452 }),
  ),
);
