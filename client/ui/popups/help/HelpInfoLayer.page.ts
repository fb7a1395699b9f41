/*
 * Lays out a panel of fixed height in which the text scrolls over a sheet. The scroll area keeps
 * 18 free above and below within the sheet's 440.
 */
import { html, img, scroll } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { panel } from '../../parts/layout/panel';
import { Words } from '../../parts/Words';
import { Kit } from '../../tables/Kit';

export const UI_huodongshuoming = DialogPage(
  'view/UI_huodongshuoming',
  {},
  panel(
    '活动说明',
    { height: 514 },
    img('', { ...Kit.sheet, x: 24, y: 48, width: 552, height: 440 }),
    scroll(
      'pal_help',
      { x: 48, y: 66, width: 508, height: 404 },
      html('html_content', { ...Words.note, width: 500, leading: 5 }),
    ),
  ),
);
