/*
 * Lays out a picture over a backdrop, with a title, a scrolling panel for the text and a close
 * button. The picture takes the mouse itself, so a tap on it does not close the dialog.
 */
import { img, lab, scroll } from '../../../engine/pages/elements';
import { DialogPage } from '../../../engine/pages/page';
import { btnClose } from '../../../ui/parts/controls/buttons';
import { Words } from '../../../ui/parts/Words';
import { backdrop, POSTER } from './posterParts';

export const UI_haopingjiaqun = DialogPage(
  'view/UI_haopingjiaqun',
  POSTER,
  backdrop(),
  img(
    'img_poster',
    { ...POSTER, skin: 'res/ui/shequ_jiaqun.png', mouseEnabled: true },
    lab('lab_title', { ...Words.banner, fontSize: 74, centerX: 0, y: 44 }),
    scroll('panel_text', { x: 64, y: 500, width: 432, height: 216 }),
    btnClose(),
  ),
);
