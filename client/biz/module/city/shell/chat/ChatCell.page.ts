import { box, html, img, lab } from '../../../../../engine/pages/elements';
import { Page } from '../../../../../engine/pages/page';
import { btnSmallGreen } from '../../../../../ui/parts/controls/buttons';
import { Words } from '../../../../../ui/parts/Words';
import { Kit } from '../../../../../ui/tables/Kit';

/** One message. What stands where depends on who wrote it. */
export const UI_liaotianCell = Page(
  'view/liaotian/UI_liaotianCell',
  { width: 536, height: 100 },
  box(
    'img_headBg',
    { y: 6, width: 76, height: 76, mouseEnabled: true },
    img('img_head', { x: 6, y: 6, width: 64, height: 64 }),
    img('img_frame', { width: 76, height: 76 }),
    img(
      'img_vip',
      { ...Kit.vip, x: 5, y: 58, width: 66, height: 26 },
      lab('lab_vip', { ...Words.power, fontSize: 16, stroke: 4, centerX: 0, centerY: -1 }),
    ),
  ),
  html('html_name', { ...Words.note, wordWrap: false }),
  img('img_bubble', { ...Kit.sheet, y: 34 }),
  html('html_text', { ...Words.body, y: 43, leading: 5 }),
  btnSmallGreen('btn_join', '', { y: 34, width: 110, height: 56, labelSize: 22 }),
);
