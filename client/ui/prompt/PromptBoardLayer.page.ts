import { box, btn, check, html, img, lab } from '../../engine/elements';
import { DialogPage } from '../../engine/page';
import { Kit } from '../tables/Kit';

const title = { font: 'Ma Shan Zheng', fontSize: 42, color: '#fff3c8', stroke: 7, strokeColor: '#0b3326' };
const word = { fontSize: 30, color: '#fffbe8', stroke: 5, align: 'center', valign: 'middle' } as const;
const button = { width: 210, height: 72, anchorX: 0.5, bottom: 30 };

/** Everything below the text hangs on the lower edge, since the board grows with the text. */
export const UI_xiaoxiban = DialogPage(
  'view/UI_xiaoxiban',
  {},
  img('imgbg', { centerX: 0, centerY: 0 }),
  box(
    'box_board',
    { width: 640, height: 360, centerX: 0, centerY: 0 },
    img('', { ...Kit.panel, x: 50, top: 0, bottom: 0, width: 540, height: 0 }),
    img('', { ...Kit.plate, width: 244, x: 198, y: -38 }),
    lab('lab_title', { ...title, width: 244, height: 76, x: 198, y: -38, align: 'center', valign: 'middle' }),
    img('img_inner_frame', { ...Kit.sheet, x: 84, y: 53, width: 472, height: 128 }),
    html('html_desc', { fontSize: 24, color: '#522f09', align: 'center' }),
    check('chk_Onekey', { ...Kit.check_off, selectedSkin: Kit.check_on.skin, x: 148, bottom: 112 }),
    lab('lab_onekey', { fontSize: 20, color: '#855332', x: 208, height: 64, bottom: 112, valign: 'middle' }),
    btn(
      'btn_no',
      { ...Kit.btn_wood, ...button, x: 198 },
      lab('lab_no', { ...word, strokeColor: '#4a2814', width: 210, height: 70 }),
    ),
    btn(
      'btn_ok',
      { ...Kit.btn_gold, ...button, x: 442 },
      lab('lab_ok', { ...word, strokeColor: '#8a4a0c', width: 210, height: 70 }),
    ),
    btn('btn_close', { visible: false }),
  ),
);
