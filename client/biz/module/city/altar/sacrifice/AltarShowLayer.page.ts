/*
 * Lays out the dialog that lists what a sacrifice returns: a title plate, a line of explanation, a
 * grid of item cells with a hint for when it is empty, and the red button that confirms. It holds
 * no behaviour. The view class built on it reaches the parts by the names given here, fills in the
 * title picture, text and list, and shortens the board when the button is hidden.
 */
import { UIText } from '../../../../../core/text/UIText';
import { html, img } from '../../../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../../../engine/pages/page';
import { btnClose, btnRed } from '../../../../../ui/parts/controls/buttons';
import { itemGrid } from '../../../../../ui/parts/goods/itemCell';
import { emptyHint } from '../../../../../ui/parts/layout/hints';
import { frame } from '../../../../../ui/parts/layout/panel';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

export const UI_xianji = DialogPage(
  'view/zhucheng/jitan/UI_xianji',
  {},
  frame(
    'img_board',
    { width: 560, height: 530 },
    img('', { ...Kit.plate, width: 340, centerX: 0, top: -38 }, img('img_title', { centerX: 0, centerY: 0 })),
    btnClose(),
    html('html_content', { ...Words.note, x: 34, y: 58, width: 492, align: 'center', wordWrap: true }),
    img('', { ...Kit.field, x: 34, y: 126, width: 492, height: 284 }),
    list(
      'list_array',
      { centerX: 0, y: 132, width: 472, height: 272 },
      cell({ width: 118, height: 112 }, itemGrid({ size: 96, x: 11, y: 8 })),
    ),
    emptyHint('box_empty', UIText.TEXT_ALTAR_TIP1, { x: 80, y: 176 }),
    btnRed('btn_xianji', UIText.TEXT_ALTAR_INFO6, { centerX: 0, y: 424, width: 220 }),
  ),
);
