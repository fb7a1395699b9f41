/*
 * Lays out the message board: a backdrop, a framed box with title and text, a check with its
 * label, and the buttons. Frame and sheet are placed from the top, check and visible buttons by
 * their distance from the bottom of `box_board`, so they move down when that box gets taller.
 */
import { box, btn, check, html, img, lab, skeleton } from '../../engine/pages/elements';
import { DialogPage } from '../../engine/pages/page';
import { btnGold, btnWood } from '../parts/controls/buttons';
import { frame, titlePlate } from '../parts/layout/panel';
import { Words } from '../parts/Words';
import { Kit } from '../tables/Kit';

/**
 * Shared by both buttons. At x 93 and 337 they leave 34 between them and 93 on either side of the
 * 640 wide box.
 */
const button = { width: 210, bottom: 30 };

/** Everything below the text hangs on the lower edge, since the board grows with the text. */
export const UI_xiaoxiban = DialogPage(
  'view/UI_xiaoxiban',
  {},
  img('imgbg', { centerX: 0, centerY: 0 }),
  box(
    'box_board',
    { width: 640, height: 360, centerX: 0, centerY: 0 },
    skeleton('sk_guest', { x: 488, y: 150, scaleX: 1.1, scaleY: 1.1 }),
    frame('img_frame', { x: 50, width: 540, height: 360 }, titlePlate('消息', 244, 'lab_title')),
    img('img_inner_frame', { ...Kit.sheet, x: 84, y: 53, width: 472, height: 128 }),
    html('html_desc', { ...Words.head, fontSize: 24, leading: 5, align: 'center' }),
    check('chk_Onekey', { ...Kit.check_off, selectedSkin: Kit.check_on.skin, x: 184, bottom: 112 }),
    lab('lab_onekey', { ...Words.note, x: 244, height: 64, bottom: 112, valign: 'middle' }),
    btnWood('btn_no', '取消', { ...button, x: 93 }),
    btnGold('btn_ok', '确定', { ...button, x: 337 }),
    btn('btn_close', { visible: false }),
  ),
);
