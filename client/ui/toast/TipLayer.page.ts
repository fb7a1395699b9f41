/*
 * Lays out a toast: a glass strip as wide as the page, with centred text that wraps 80 pixels from
 * either side.
 */
import { img, lab } from '../../engine/pages/elements';
import { DialogPage } from '../../engine/pages/page';
import { Words } from '../parts/Words';
import { Kit } from '../tables/Kit';

export const UI_tishiban = DialogPage(
  'view/UI_tishiban',
  { width: 640, height: 72 },
  img('img_bg', { ...Kit.glass_line, width: 640 }),
  lab('lab_tip', { ...Words.art, fontSize: 24, width: 480, x: 80, align: 'center', wordWrap: true, leading: 4 }),
);
