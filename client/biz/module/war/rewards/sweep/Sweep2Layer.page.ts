/*
 * Lays out the dialog that offers the sweep privilege. Picture and texts are fixed here, so the
 * class that extends the page has only `btn_go` to wire up.
 */
import { img, lab } from '../../../../../engine/pages/elements';
import { DialogPage } from '../../../../../engine/pages/page';
import { btnRed } from '../../../../../ui/parts/controls/buttons';
import { popup } from '../../../../../ui/parts/layout/panel';
import { GOOD, Words } from '../../../../../ui/parts/Words';

/**
 * The second line of text states the offer in figures: three free sweeps a day and eight more for
 * sale.
 */
export const UI_saodangtequan = DialogPage(
  'view/guaji/UI_saodangtequan',
  {},
  popup(
    '扫荡特权',
    { height: 560 },
    img('', { skin: 'res/ui/saodang_tequan.png', width: 480, height: 300, x: 30, y: 50 }),
    lab('', { ...Words.body, text: '今日的扫荡已经用完，激活特权后', centerX: 0, y: 366 }),
    lab('', { ...Words.head, fontSize: 24, color: GOOD, text: '每天免费3次，还可多购买8次', centerX: 0, y: 402 }),
    btnRed('btn_go', '去购买', { width: 230, centerX: 0, bottom: 32 }),
  ),
);
