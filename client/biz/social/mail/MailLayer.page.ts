/*
 * Lays out the mailbox: a row template for one mail, and a dialog with two tabs, the list, an
 * empty hint and the buttons for the whole tab. The names given to the elements are the fields
 * that MailLayer fills and switches.
 */
import { UIText } from '../../../core/text/UIText';
import { box, img, lab } from '../../../engine/pages/elements';
import { cell, DialogPage, list } from '../../../engine/pages/page';
import { btnGold, btnSmallGreen, btnWood } from '../../../ui/parts/controls/buttons';
import { emptyHint } from '../../../ui/parts/layout/hints';
import { panel } from '../../../ui/parts/layout/panel';
import { tabRow } from '../../../ui/parts/layout/tabs';
import { Words } from '../../../ui/parts/Words';
import { Kit } from '../../../ui/tables/Kit';

const [UNREAD = '', READ] = UIText.TEXT_MAIL_INFO2;

/**
 * The button, the chest and the stamp share the right-hand side, so the view must show just one at
 * a time. The button takes no pointer input, because a tap anywhere on the row's background opens
 * the mail. The letter has a box of its own so that it can fade while the stamp stays strong.
 */
const mailRow = () =>
  cell(
    { width: 548, height: 112 },
    img(
      'img_bg',
      { ...Kit.row, width: 548, height: 104 },
      box(
        'box_letter',
        { width: 420, height: 104 },
        img('', { ...Kit.pictab_on, x: 14, y: 12, width: 80, height: 80 }),
        img('img_icon', { x: 22, y: 22, width: 63, height: 56 }),
        lab('lab_title', { ...Words.head, fontSize: 24, x: 108, y: 22 }),
        lab('lab_time', { ...Words.note, x: 108, y: 60 }),
        img(
          'img_read',
          { ...Kit.name_plate, x: 330, y: 56, width: 60, height: 28 },
          lab('', { ...Words.art, fontSize: 17, stroke: 3, text: READ, centerX: 0, centerY: 0 }),
        ),
      ),
      btnSmallGreen('btn_get', UNREAD, { x: 428, y: 20, width: 104, mouseEnabled: false }),
      img('img_waiting', { ...Kit.chest_ready, x: 440, y: 10, width: 80, height: 80 }),
      img('img_complete', { ...Kit.stamp_got, x: 426, y: 20 }),
    ),
  );

/**
 * Rows are 112 high, so 560 / 112 = 5 fit without scrolling. The field behind the list is 4 larger
 * each way and starts 2 earlier, which leaves an even rim.
 */
export const UI_youjian = DialogPage(
  'view/youjian/UI_youjian',
  {},
  panel(
    '邮件',
    { height: 832 },
    tabRow('tab_type', UIText.TEXT_MAIL_INFO1, { x: 28, y: 44, width: 304 }),
    img('', { ...Kit.field, x: 24, y: 104, width: 552, height: 564 }),
    list('list_array', { x: 26, y: 106, width: 548, height: 560, repeatX: 1 }, mailRow()),
    emptyHint('img_none', '暂时没有新的消息', { centerX: 0, y: 320 }),
    lab('lab_tip', { ...Words.note, centerX: 0, y: 678 }),
    btnWood('btn_alldelete', UIText.TEXT_MAIL_INFO4, { x: 50, y: 724, width: 236 }),
    btnGold('btn_allreceive', UIText.TEXT_MAIL_INFO3, { x: 314, y: 724, width: 236 }),
  ),
);
