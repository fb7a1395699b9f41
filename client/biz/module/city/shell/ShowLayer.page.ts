/*
 * Lays out a dialog with one picture, arrows to turn it and a box to tick beneath. The arrows are
 * centred on the picture's height: 406 + 32 and 36 + 804 / 2 both give 438.
 */
import { check, img, lab } from '../../../../engine/pages/elements';
import { DialogPage } from '../../../../engine/pages/page';
import { arrowLeft, arrowRight, btnClose } from '../../../../ui/parts/controls/buttons';
import { Words } from '../../../../ui/parts/Words';
import { Kit } from '../../../../ui/tables/Kit';

export const UI_gonggaotu = DialogPage(
  'view/zhucheng/UI_gonggaotu',
  { width: 640, height: 1000 },
  img('imgbg', { x: 52, y: 36, width: 536, height: 804 }),
  btnClose({ right: 38, top: 20 }),
  arrowLeft('btn_left', { x: 0, y: 406, width: 64, height: 64 }),
  arrowRight('btn_right', { x: 576, y: 406, width: 64, height: 64 }),
  check('chk_today', { ...Kit.check_off, selectedSkin: Kit.check_on.skin, x: 210, y: 842 }),
  lab('', { ...Words.art, text: '今日不再显示', x: 274, y: 842, height: 64, valign: 'middle' }),
);
