import { img, lab } from '../../engine/elements';
import { DialogPage } from '../../engine/page';
import { Kit } from '../tables/Kit';

export const UI_tishiban = DialogPage(
  'view/UI_tishiban',
  { width: 640, height: 72 },
  img('img_bg', { ...Kit.glass_line, width: 640, height: 72 }),
  lab('lab_tip', { width: 600, height: 72, x: 20, align: 'center', valign: 'middle', fontSize: 24 }),
);
