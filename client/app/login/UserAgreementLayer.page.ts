/*
 * Lays out the dialog for a long text: the view fills in the title, and the label wraps at a width
 * of 512, so a longer text grows downwards inside the scroll panel.
 */
import { img, lab, scroll } from '../../engine/pages/elements';
import { DialogPage } from '../../engine/pages/page';
import { panelNamed } from '../../ui/parts/layout/panel';
import { Words } from '../../ui/parts/Words';
import { Kit } from '../../ui/tables/Kit';

export const UI_yonghuxieyi = DialogPage(
  'view/login/UI_yonghuxieyi',
  {},
  panelNamed(
    'lab_title',
    420,
    { height: 850 },
    img('', { ...Kit.sheet, left: 24, right: 24, top: 52, bottom: 26 }),
    scroll(
      'panel_text',
      { left: 44, right: 28, top: 64, bottom: 38 },
      lab('lab_text', { ...Words.body, y: 10, width: 512, leading: 8, wordWrap: true }),
    ),
  ),
);
